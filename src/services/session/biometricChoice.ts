import { storage } from '@/platform/storage';
import { store } from '@/store';
import { setIsBiometricEnabled } from '@/store/slices/biometric';

/** Whether the customer signs in by face or finger. Undefined: not chosen yet, and the next sign-in offers it. */
export async function chooseBiometry(choice: boolean | undefined) {
  store.dispatch(setIsBiometricEnabled(choice === true));
  if (choice === undefined) await storage.remove('hasAllowBiometric');
  else await storage.write('hasAllowBiometric', String(choice));
}

/** Undefined until the customer has chosen. */
export async function biometricChoice() {
  const stored = await storage.read('hasAllowBiometric');
  return stored === 'true' ? true : stored === 'false' ? false : undefined;
}
