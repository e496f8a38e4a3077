import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { chooseBiometry } from '@/services/session/biometricChoice';
import { arrive } from '@/services/session/destination';
import { store } from '@/store';
import { recognise } from './biometricSignIn';

const auth = () => store.getState().auth;

/** The flow that led here, as the reports name it. */
export async function flowName() {
  if (auth().convertedCustomer) return 'pvd convert flow';
  return (await storage.read('prevScreen')) === 'login' ? 'login flow' : 'soft onboarding flow';
}

/** Signs in by face or finger from now on, once the phone has recognised its owner. */
export async function accept() {
  const recognised = await recognise();
  await chooseBiometry(recognised);
  if (!recognised) return arrive();
  const { id } = auth();
  const record: object = JSON.parse((await storage.read(id)) || '{}');
  await storage.write(id, JSON.stringify({ ...record, bio: true }));
  go('SettingBiometricSuccess');
}

/** Goes on without. A customer who has just moved here from a provident fund sees that first. */
export async function decline(forgetsMove: boolean) {
  await chooseBiometry(false);
  const hasMoved = (await (forgetsMove ? storage.take : storage.read)('pvdconvertsuccess')) === 'true';
  await arrive(hasMoved ? 'Portfolio' : undefined);
}
