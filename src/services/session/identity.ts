import { within } from '@/shared/within';
import type { Tokens } from '@/store/slices/session';
import { type ApiResult, apiErrorRecord } from '../http';
import { askProvider, identityProviderConfig } from './identityProvider';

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

/** The identity provider, which signs customers in. It remembers who it was until it is told to forget. */
export const identity = {
  claims: () => known,
  forget() {
    known = undefined;
  },
  /** Asks for tokens. Like every request it never throws, and nothing of a running session changes. */
  async signIn(username: string, password: string): Promise<ApiResult<Grant>> {
    const grant = { grant_type: 'password', scope: identityProviderConfig().scopes.join(' '), username, password };
    const asked = askProvider('token_endpoint', grant).then((answer) => answer?.json());
    const answer = await within(15_000, asked);
    if (answer) return answer;
    // Tokens that come too late are nobody's.
    asked.then((late) => identity.revoke(late ?? {})).catch(() => {});
    return apiErrorRecord();
  },
  keep({ id_token }: ApiResult<Grant>) {
    if (id_token) known = readClaims(id_token);
    return known;
  },
  customerOf: ({ id_token }: ApiResult<Grant>) => (id_token ? readClaims(id_token).customerId : undefined),
  /** The name on record: an address signs in as well. */
  nameOf: ({ id_token }: ApiResult<Grant>) => (id_token ? readClaims(id_token).preferred_username : undefined),
  /** Ends both tokens of a grant. */
  revoke: ({ access_token = '', refresh_token = '' }: Partial<Tokens>) =>
    Promise.allSettled(
      [refresh_token, access_token].map((token) => token && askProvider('revocation_endpoint', { token })),
    ),
};
