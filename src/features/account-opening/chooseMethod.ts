/*
 * Wipes the registration channel, the saved progress channel and the identity status, then opens
 * VerifyMethod for another try.
 */
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { mayStillSend } from '@/services/account-opening/handedIn';
import { store } from '@/store';
import { saveProgressChannel, setIdentityStatusApi, setRegistrationChannel } from '@/store/slices/onboarding';

/** Nothing of the way that has failed stays. */
export function giveUpMethod() {
  store.dispatch(setRegistrationChannel(''));
  store.dispatch(saveProgressChannel(''));
  store.dispatch(setIdentityStatusApi(false));
}

export async function chooseMethod() {
  // Noted before the wait, so a customer who leaves during it keeps their state and isn't moved.
  const isHere = noteHere();
  if (!(await mayStillSend()) || !isHere()) return;
  giveUpMethod();
  go('VerifyMethod', { message: 'opening_account' });
}
