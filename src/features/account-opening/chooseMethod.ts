import { go } from '@/navigation/go';
import { store } from '@/store';
import { saveProgressChannel, setIdentityStatusApi, setRegistrationChannel } from '@/store/slices/onboarding';

/** Nothing of the way that has failed stays. */
export function giveUpMethod() {
  store.dispatch(setRegistrationChannel(''));
  store.dispatch(saveProgressChannel(''));
  store.dispatch(setIdentityStatusApi(false));
}

export function chooseMethod() {
  giveUpMethod();
  go('VerifyMethod', { message: 'opening_account' });
}
