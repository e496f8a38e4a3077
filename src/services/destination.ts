import { go, reset } from '@/navigation/go';
import type { RouteName } from '@/navigation/routes';
import { biometry } from '@/platform/biometry';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { biometricChoice } from './biometricChoice';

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

/** The risk level as this phone last heard of it: empty text when the service said that there is none. */
export const riskLevelOf = (userId: string) => `${userId}_RISK_LEVEL`;

/**
 * The first page of a signed-in customer: the tab home, and over it what a link or a push message asked for before the
 * sign-in. Who has no risk level yet is asked for it first.
 */
export async function arrive(tab?: 'Feed' | 'Portfolio') {
  const { id, unitholderPVD } = store.getState().auth;
  const route = await storage.take('deeplink_to_route');
  const params = await storage.take('params');
  if (!route && (await storage.read(riskLevelOf(id))) === '') return reset('NewRiskAssessment');
  const first = tab ?? (unitholderPVD ? 'Portfolio' : undefined);
  reset('Main2', first && { screen: first });
  if (route) go(route as RouteName, JSON.parse(params || '{}'));
}

/** Leads a customer on whose phone is registered. A phone with a sensor offers it once. */
export async function routeAfterSignIn() {
  const sensor = (await biometricChoice()) === undefined ? await biometry.sensor().catch(() => null) : null;
  if (sensor) reset(sensor === 'FaceID' ? 'SettingFaceId' : 'SettingFingerprintId');
  else await arrive();
}
