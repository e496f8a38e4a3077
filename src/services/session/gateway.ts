import { config } from '@/platform/config';
import type { Tokens } from '@/store/slices/session';
import { type ApiResult, post } from '../http';
import { authPaths } from '../paths/authPaths';
import type { Grant } from './identity';

/** The gateway before all services. It confirms a password by itself, and renews and ends the sessions of the app. */
export const gateway = {
  signIn: (username: string, password: string): Promise<ApiResult<Grant>> =>
    post<Grant>(authPaths.loginEndpoint, {
      params: {
        grant_type: 'password',
        client_id: config.GATEWAY_CLIENT_ID,
        client_secret: config.GATEWAY_CLIENT_SECRET,
        username,
        password,
        scope: 'basic',
      },
    }),
  /** Whose token it is; undefined for one that is no longer good. */
  async customerOf({ access_token }: Partial<Tokens>) {
    const { response } = await post<{ response: { userId?: string } }>(authPaths.introspect, {
      params: { token: access_token },
    });
    return response?.userId;
  },
  /** Ends a token, and with it the one that renews it. */
  revoke: ({ access_token }: Partial<Tokens>) =>
    post(authPaths.logoutEndpoint, { headers: { Authorization: `Bearer ${access_token}` } }),
};
