import { go, reset } from '@/navigation/go';
import { analytics } from '@/platform/analytics';
import { push } from '@/platform/push';
import { rememberedSignIn, sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { authPaths } from '@/services/authPaths';
import { chooseBiometry } from '@/services/biometricChoice';
import { type ApiResult, get, getText, renewToken } from '@/services/http';
import { type Grant, identity } from '@/services/identity';
import { sendMail } from '@/services/mail';
import { toBase64 } from '@/shared/base64';
import { type TextEntry, text } from '@/shared/language';
import { lastLoginTexts, thaiTime } from '@/shared/lastLogin';
import { isCustomerUuid } from '@/shared/patterns';
import { store } from '@/store';
import { toggleIsPasswordVerified } from '@/store/slices/biometric';
import { showAlert } from '@/store/slices/global';
import {
  type Credentials,
  checkPasswordStatus,
  createUser,
  type login,
  setToken,
  showPopupEmailVerified,
  toggleAuthLoader,
} from '@/store/slices/session';
import { receiveLastLogin } from '@/store/slices/settings';
import { call, put } from './effects';
import { getPDPAInfo } from './userLoading';

const texts = {
  wrongPassword: { english: 'Invalid username or password.', thai: 'รหัสผู้ใช้งานหรือรหัสผ่านไม่ถูกต้อง' },
  suspended: {
    english: 'Your account is suspended, Please contact Call Center.',
    thai: 'บัญชีของท่านถูกระงับ กรุณาติดต่อ Call Center',
  },
  locked: {
    english: 'Your account is locked, Please contact Call Center.',
    thai: 'บัญชีของท่านถูกระงับ กรุณาติดต่อ Call Center',
  },
  unknown: { english: 'Something went wrong', thai: 'Something went wrong' },
} satisfies Record<string, TextEntry>;

const alert = (title: string) => put(showAlert({ type: 'error', title, message: '' }));

/** A second attempt within five seconds counts as the same tap. */
async function isSameTap() {
  const now = Date.now();
  const last = Number(await storage.read('lastSigninAttempt'));
  if (Math.abs(now - last) < 5000) return true;
  await storage.write('lastSigninAttempt', String(now));
  return false;
}

/** The password was right a moment ago and nothing has changed: the running session is renewed instead of asking again. */
async function renewsSession({ username, password }: Credentials) {
  const known = await sessionCredentials.get();
  const claims = identity.claims();
  if (known?.username !== username || known.password !== password || claims?.preferred_username !== username)
    return false;
  return claims.exp * 1000 - Date.now() >= 6 * 60_000 && (await renewToken());
}

function* accountClosed(message: TextEntry) {
  yield* call(sessionCredentials.clear);
  yield* call(storage.write, 'OKTA_USER', '');
  yield* alert(text(message));
  go('Help', { accountLockedOut: true });
}

/** Tells why nobody is signed in. A lost connection says nothing about the password. */
export function* refuse({ username, password }: Credentials, { error, error_description: reason }: ApiResult<Grant>) {
  if (reason === undefined && error !== 'invalid_grant') return yield* alert(error ?? text(texts.unknown));
  if (error === 'access_denied') {
    if (reason === 'Email Not Verified') yield* put(showPopupEmailVerified());
    else go('Help', { accountLockedOut: true });
    return;
  }
  const status = yield* call(getText, authPaths.oktaGetUserStatus + encodeURIComponent(toBase64(username)));
  if (status === 'SUSPENDED') return yield* accountClosed(texts.suspended);
  if (status === 'LOCKED_OUT') return yield* accountClosed(texts.locked);
  if (status === 'User not found') {
    const path = authPaths.oktaCheckIfEmailExists + encodeURIComponent(username);
    const known = yield* call(get<{ isDBPresent: string; isOktaPresent: string }>, path);
    if (known.isDBPresent === 'true' && known.isOktaPresent === 'false') {
      return yield* put(createUser({ email: username, password, action: 'RESEND_CREATE_ACCOUNT_EMAIL' }));
    }
  }
  yield* put(checkPasswordStatus(true));
  yield* alert(text(texts.wrongPassword));
}

/** When the customer signed in before this time. Where the service doesn't say, it is now. */
const lastLoginDetails = async (username: string) =>
  lastLoginTexts(await getText(authPaths.oktaGetLastLogin + encodeURIComponent(username))) ?? thaiTime(Date.now());

/** The settings show the last sign-in, and a mail tells of this one. Neither holds it up. */
async function tellOfLogin(before: ReturnType<typeof lastLoginDetails>, customerId: string, username: string) {
  const { shown, written } = await before;
  store.dispatch(receiveLastLogin({ english: shown, thai: shown }));
  await sendMail(authPaths.sendLoginNotification, {
    subject: 'Logged in to Varnel TH Mobile app.',
    customerId,
    loginTime: written,
    to: username,
  });
}

/** What the phone keeps of a sign-in. What belonged to somebody else goes. */
async function remember({ username, password }: Credentials, id: string) {
  const before = await storage.read('OKTA_USER');
  if (before && JSON.parse(before) !== username) await chooseBiometry(undefined);
  await Promise.all([
    sessionCredentials.set({ username, password }),
    (await storage.read('IS_REMEMBER_ME')) === 'true' && rememberedSignIn.set({ username, password }),
    storage.write('OKTA_USER', JSON.stringify(username)),
    storage.write('UID', id),
  ]).catch(() => {});
}

/**
 * Signs a customer in with name and password, or only checks the password beside the running session, which stays as it
 * is until the service has said yes.
 */
export function* loginOktaSaga({ payload }: ReturnType<typeof login>) {
  const { username, password, check, checkForBiometric, message, done } = payload;
  let right = false;
  yield* put(toggleAuthLoader(true));
  if (checkForBiometric) yield* put(toggleIsPasswordVerified(false));
  try {
    if (yield* call(isSameTap)) return;
    if (check && (yield* call(renewsSession, payload))) {
      right = true;
      return;
    }
    const before = lastLoginDetails(username);
    const answer = yield* call(identity.signIn, username, password);
    const { access_token, token_type, refresh_token } = answer;
    if (!access_token) return yield* refuse(payload, answer);
    if (checkForBiometric) {
      identity.revoke(access_token);
      yield* put(toggleIsPasswordVerified(true));
      right = true;
      return;
    }
    const id = identity.keep(answer)?.customerId ?? '';
    if (check) {
      yield* put(setToken({ access_token, token_type, refresh_token }));
      right = true;
      return;
    }
    if (!isCustomerUuid(id)) {
      identity.revoke(access_token);
      identity.forget();
      return reset('Not_available_acc');
    }
    right = true;
    yield* call(remember, payload, id);
    yield* put(setToken({ access_token, token_type, refresh_token }));
    analytics.userProperty('customer_uuid', id);
    push.subscribe(id).catch(() => {});
    tellOfLogin(before, id, username);
    yield* call(getPDPAInfo, { id, userId: id, username, email: username });
  } finally {
    if (!right || message !== 'changepassword') yield* put(toggleAuthLoader(false));
    done?.(right);
  }
}
