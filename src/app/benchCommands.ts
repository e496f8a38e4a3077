import { go } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import { onDemo } from '@/platform/demo';
import { storage } from '@/platform/storage';
import { signOut } from '@/services/session/session';
import { store } from '@/store';
import { logOut, showAlert } from '@/store/slices/global';
import { login } from '@/store/slices/session';
import { restOfApp } from './restOfApp';

/** Opens pages, signs in, fills in applications and logs out when the bench says so. */
export function obeyBench() {
  onDemo('open', async ({ name, params }) => {
    const { stacks } = await restOfApp;
    if (Object.values(stacks).some((pages) => name in pages)) go(name as RouteName, params);
    else store.dispatch(showAlert({ type: 'warn', title: `No page is called “${name}”.`, message: '' }));
  });
  onDemo('signIn', async ({ username, password }) => {
    await signOut();
    // Whoever tries customers out doesn't wait between two sign-ins.
    await storage.remove('lastSigninAttempt');
    store.dispatch(login({ username, password }));
  });
  onDemo('fill', async ({ step }) => (await import('./filledApplication')).fillIn(step));
  onDemo('logOut', () => store.dispatch(logOut()));
}
