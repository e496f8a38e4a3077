import { analytics } from '@/platform/analytics';
import { askForNotifications } from '@/platform/permissions';
import { rememberedSignIn } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { recordScreen } from '@/services/activity';
import { signInByBiometry } from './biometricSignIn';

/** Whom the form is filled in for. Where it is nobody the box shows empty, so nobody is kept from now on either. */
export async function getRememberedUser() {
  const known = (await storage.read('IS_REMEMBER_ME')) === 'true' ? await rememberedSignIn.get() : null;
  if (known && known.username !== '_pfo') return known;
  await Promise.allSettled([storage.remove('IS_REMEMBER_ME'), rememberedSignIn.clear()]);
  return null;
}

/** What happens each time the sign-in page opens. The form waits for none of it. */
export async function startLogin() {
  await storage.write('ON_PROCESS_OTP', '');
  askForNotifications().catch(() => {});
  signInByBiometry().catch(() => {});
  const customer = await storage.read('UID');
  if (customer) analytics.userProperty('customer_uuid', customer);
  recordScreen('login flow', 'login');
}
