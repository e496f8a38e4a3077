import { go, reset } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { openKeptDestination } from '@/services/destination';
import { isDeviceRegistered } from '@/services/devices';
import { identity } from '@/services/identity';
import { signOut } from '@/services/session';
import { text } from '@/shared/language';
import { showAlert } from '@/store/slices/global';
import {
  checkPasswordStatus,
  type login,
  setRegisteredDevice,
  setToken,
  setUser,
  toggleAuthLoader,
} from '@/store/slices/session';
import { call, put } from './effects';

const wrongPassword = { english: 'Invalid username or password.', thai: 'รหัสผู้ใช้งานหรือรหัสผ่านไม่ถูกต้อง' };

/** Signs a customer in with name and password, and leads on once the service knows this phone as theirs. */
export function* loginOktaSaga({ payload: { username, password } }: ReturnType<typeof login>) {
  yield* put(toggleAuthLoader(true));
  try {
    const answer = yield* call(identity.signIn, username, password);
    const id = identity.claims()?.customerId;
    if (!answer.access_token || !id) {
      yield* put(checkPasswordStatus(true));
      const refused = answer.error_description !== undefined;
      const title = refused ? text(wrongPassword) : (answer.error ?? '');
      return yield* put(showAlert({ type: 'error', title, message: '' }));
    }
    const { access_token, token_type, refresh_token } = answer;
    yield* put(setToken({ access_token, token_type, refresh_token }));
    yield* put(setUser({ id, userId: id, username, email: username }));
    yield* call(sessionCredentials.set, { username, password });

    const registered = yield* call(isDeviceRegistered);
    yield* put(setRegisteredDevice(registered));
    if (!registered) return go('Otp', { message: 'Feed' });
    reset('Main2');
    yield* call(openKeptDestination);
  } finally {
    yield* put(toggleAuthLoader(false));
  }
}

export function* logOutSaga() {
  yield* call(signOut);
}
