import { analytics } from '@/platform/analytics';
import { biometry } from '@/platform/biometry';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { activityLog } from '@/services/activity';
import { biometricChoice } from '@/services/session/biometricChoice';
import { isDeviceRegistered } from '@/services/session/devices';
import { text } from '@/shared/language';
import { loginPageTexts, mapLogin } from '@/shared/texts/login';
import { store } from '@/store';
import { login } from '@/store/slices/session';

/** Asks the phone to recognise its owner. A phone that fails to counts as one that does not. */
export const recognise = () =>
  biometry.confirm(text(mapLogin.biometricTitle), text(loginPageTexts.cancel)).catch(() => false);

export const recordLogin = () => analytics.loggedIn('login flow');

/** Offers the customer of the last sign-in to look at the phone instead of typing, where they chose that. */
export async function signInByBiometry() {
  const { biometricreducer, globalReducer } = store.getState();
  // Nobody may be looking: the app asks once the notice has been answered.
  if (globalReducer.sessionEnded) return;
  const { isDeeplink, isBiometricEnabled, supportType } = biometricreducer;
  const wanted = !isDeeplink && supportType.isSupported && isBiometricEnabled;
  if (!wanted && !(await biometricChoice())) return;
  const [userId, credentials] = await Promise.all([storage.read('UID'), sessionCredentials.get()]);
  if (!userId || !credentials || !(await isDeviceRegistered(userId))) return;
  const recognised = await recognise();
  // Whoever typed faster is signed in already.
  const { id, loading } = store.getState().auth;
  if (!recognised || id || loading) return;
  activityLog('login : login', credentials.username);
  recordLogin();
  analytics.recordingUser(credentials.username);
  store.dispatch(login(credentials));
}
