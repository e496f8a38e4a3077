import { config } from '@/platform/config';
import type { Tokens } from '@/store/slices/session';
import { authPaths } from './authPaths';
import { type ApiResult, post } from './http';

/** What the identity provider says of the person who signed in. */
export interface Claims {
  preferred_username: string;
  customerId?: string;
  name?: string;
  exp: number;
}
export type Grant = Tokens & { id_token: string; error_description: string };

let known: Claims | undefined;

/** The middle part of a signed token is Base64 of UTF-8 text, in the form that addresses may carry. */
function readClaims(idToken: string): Claims {
  const bytes = atob(idToken.split('.')[1]?.replace(/-/g, '+').replace(/_/g, '/') ?? '');
  return JSON.parse(new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0))));
}

/** The identity provider. It remembers who signed in until it is told to forget. */
export const identity = {
  claims: () => known,
  forget() {
    known = undefined;
  },
  /** Asks the gateway for tokens with a name and a password. The running session stays as it is until the answer is kept. */
  signIn: (username: string, password: string): Promise<ApiResult<Grant>> =>
    post<Grant>(authPaths.loginEndpoint, {
      params: {
        grant_type: 'password',
        client_id: config.GATEWAY_CLIENT_ID,
        client_secret: config.GATEWAY_CLIENT_SECRET,
        username,
        password,
        scope: 'openid profile offline_access',
      },
    }),
  keep({ id_token }: ApiResult<Grant>) {
    if (id_token) known = readClaims(id_token);
    return known;
  },
  /** Ends a token at the service. */
  revoke: (access_token: string) =>
    post(authPaths.logoutEndpoint, { headers: { Authorization: `Bearer ${access_token}` } }),
};
