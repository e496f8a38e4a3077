import { go } from '@/navigation/go';
import type { RouteName } from '@/navigation/routes';
import { storage } from '@/platform/storage';
import { store } from '@/store';

/** Signed in means: on a phone that the service knows as the customer's own. */
export const isSignedIn = () => {
  const { id, registerDeviceStatus } = store.getState().auth;
  return id !== '' && registerDeviceStatus;
};

/** Where a link or a push message leads: at once, or after the next sign-in. Nobody is signed in for it unasked. */
export async function openDestination(route: RouteName, params: object = {}) {
  if (isSignedIn()) return go(route, params);
  await storage.write('params', JSON.stringify(params));
  await storage.write('deeplink_to_route', route);
}

/** Opens what waited for the sign-in. False when nothing did. */
export async function openKeptDestination() {
  const route = await storage.take('deeplink_to_route');
  const params = await storage.take('params');
  if (route) go(route as RouteName, JSON.parse(params || '{}'));
  return route !== null;
}
