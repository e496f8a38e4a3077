import { home } from '@/navigation/go';
import { persistor, store } from '@/store';
import { authPaths } from './authPaths';
import { post } from './http';
import { identity } from './identity';

/** Ends the session. The service has two seconds to hear of it; then, also offline, everything is wiped in any case. */
export async function signOut() {
  const { access_token } = store.getState().auth;
  if (access_token) {
    const told = post(authPaths.logoutEndpoint, { headers: { Authorization: `Bearer ${access_token}` } });
    await Promise.race([told, new Promise((resolve) => setTimeout(resolve, 2000))]);
  }
  identity.forget();
  await persistor.purge();
  home();
}
