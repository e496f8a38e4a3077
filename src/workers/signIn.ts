import { go } from '@/navigation/go';
import { analytics } from '@/platform/analytics';
import { push } from '@/platform/push';
import { type Credentials, rememberedSignIn, sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { type ApiResult, get, getText, reasonOf, renewToken } from '@/services/http';
import { sendMail } from '@/services/mail';
import { authPaths } from '@/services/paths/authPaths';
import { chooseBiometry } from '@/services/session/biometricChoice';
import { type Grant, identity } from '@/services/session/identity';
import { endTokens, forgetSession } from '@/services/session/session';
import { toBase64 } from '@/shared/base64';
import { type TextEntry, text } from '@/shared/language';
import { lastLoginTexts, thaiTime } from '@/shared/lastLogin';
import { isCustomerUuid } from '@/shared/patterns';
import { forAnswer } from '@/shared/within';
import { toggleIsPasswordVerified } from '@/store/slices/biometric';
import { resetAlert, showAlert } from '@/store/slices/global';
import {
  checkPasswordStatus,
  createUser,
  type login,
  type PasswordCheck,
  setToken,
  showPopupEmailVerified,
  toggleAuthLoader,
} from '@/store/slices/session';
import { receiveLastLogin, toggleLastLoginLoader } from '@/store/slices/settings';
import { aside, call, inTime, put, select, until, wait } from './effects';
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
} satisfies Record<string, TextEntry>;

const alert = (message: string) => put(showAlert(message));

/** Between two attempts lie five seconds: the second one waits for its turn. */
function* takeTurn() {
  const last = Number(yield* call(storage.read, 'lastSigninAttempt'));
  const rest = 5000 - Math.abs(Date.now() - last);
  if (rest > 0) yield* wait(rest);
  yield* call(storage.write, 'lastSigninAttempt', String(Date.now()));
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

/** An account whose mail address was never confirmed is known to the app's own database alone. */
function* isUnconfirmed(username: string) {
  const path = authPaths.oktaCheckIfEmailExists + encodeURIComponent(username);
  const known = yield* inTime(5000, get<{ isDBPresent: string; isOktaPresent: string }>, path);
  return known?.isDBPresent === 'true' && known.isOktaPresent === 'false';
}

/** Tells why nobody is signed in. A lost connection, or a service that fails, says nothing about the password. */
export function* refuse({ username, password }: Credentials, { error, error_description: reason }: ApiResult<Grant>) {
  if (error === 'access_denied') {
    if (reason === 'Email Not Verified') yield* put(showPopupEmailVerified());
    else go('Help', { accountLockedOut: true });
    return;
  }
  if (error !== 'invalid_grant') {
    const connection = reasonOf();
    return yield* alert(text({ english: reason || connection, thai: connection }));
  }
  const status = yield* call(getText, authPaths.oktaGetUserStatus + encodeURIComponent(toBase64(username)));
  if (status === 'SUSPENDED') return yield* accountClosed(texts.suspended);
  if (status === 'LOCKED_OUT') return yield* accountClosed(texts.locked);
  if (status !== 'User not found') yield* put(checkPasswordStatus(true));
  else if (username && (yield* isUnconfirmed(username))) {
    return yield* put(createUser({ email: username, password, action: 'RESEND_CREATE_ACCOUNT_EMAIL' }));
  }
  yield* alert(text(texts.wrongPassword));
}

/** When the customer signed in before this time. */
const lastLoginDetails = async (username: string) =>
  lastLoginTexts(await getText(authPaths.oktaGetLastLogin + encodeURIComponent(username)));

/**
 * The settings show the sign-in before, where the service knows of one, and a mail tells of this one. Who signs in by a name
 * is written to once their address is known.
 */
function* tellOfLogin(before: ReturnType<typeof lastLoginDetails>, customerId: string) {
  const { shown: now, written } = thaiTime(Date.now());
  yield* put(toggleLastLoginLoader(true));
  const shown = (yield* call(() => before))?.shown ?? now;
  yield* put(receiveLastLogin({ english: shown, thai: shown }));
  yield* put(toggleLastLoginLoader(false));
  yield* until(({ auth }) => auth.email.includes('@'));
  yield* call(sendMail, authPaths.sendLoginNotification, {
    subject: 'Logged in to Varnel TH Mobile app.',
    customerId,
    loginTime: written,
    to: yield* select(({ auth }) => auth.email),
  });
}

/**
 * What the phone keeps of a sign-in. The face or finger of whoever came before doesn't open this account, and their messages
 * come here no more.
 */
async function remember({ username: typed, password }: Credentials, username: string, id: string) {
  const name = JSON.stringify(username);
  const [before, last] = await Promise.all([storage.read('OKTA_USER'), storage.read('UID')]);
  if (before !== null && before !== name) await chooseBiometry(undefined);
  if (last && last !== id) {
    push.unsubscribe(last).catch(() => {});
    // Their yes to the privacy notice is none of this customer's.
    await Promise.all([storage.remove('isSetPdpa'), forgetSession()]);
  }
  await Promise.allSettled([
    sessionCredentials.set({ username, password }),
    (await storage.read('IS_REMEMBER_ME')) === 'true' && rememberedSignIn.set({ username: typed, password }),
    storage.write('OKTA_USER', name),
    storage.write('UID', id),
  ]);
}

/** The tokens that the provider gives for a password. Where it gives none, the customer is told why. */
function* grantFor(credentials: Credentials) {
  const answer = yield* call(identity.signIn, credentials.username, credentials.password);
  if (answer.access_token) return answer as Grant;
  yield* refuse(credentials, answer);
}

/** New tokens take the place of the running session's, which end. */
export function* takeOver(grant: ApiResult<Grant>) {
  const { access_token, token_type, refresh_token } = grant;
  const before = yield* select(({ auth }) => auth);
  identity.keep(grant);
  yield* put(setToken({ access_token, token_type, refresh_token }));
  if (before.access_token) endTokens(before);
}

/** Checks a password beside the running session, which stays as it is until the provider has said yes. */
function* checkPassword(check: PasswordCheck) {
  if (check.check && (yield* call(renewsSession, check))) return true;
  const grant = yield* grantFor(check);
  if (!grant) return false;
  if (check.check) yield* takeOver(grant);
  else {
    identity.revoke(grant);
    yield* put(toggleIsPasswordVerified(true));
  }
  return true;
}

function* signIn(credentials: Credentials) {
  const { username: typed } = credentials;
  // Asked before the provider learns of this sign-in, and never waited for.
  const before = lastLoginDetails(typed);
  const grant = yield* grantFor(credentials);
  if (!grant) return false;
  const customer = identity.customerOf(grant) ?? '';
  // Another number is that of the earlier systems.
  const conversion = isCustomerUuid(customer) ? undefined : yield* call(() => import('./conversion'));
  const earlier = conversion && (yield* inTime(forAnswer, conversion.recognise, credentials, grant));
  if (conversion && !earlier) {
    identity.revoke(grant);
    yield* alert(reasonOf());
    return false;
  }
  const id = earlier?.id ?? customer;
  const username = identity.nameOf(grant) || typed;
  yield* call(remember, credentials, username, id);
  yield* takeOver(grant);
  analytics.userProperty('customer_uuid', id);
  push.subscribe(id).catch(() => {});
  yield* aside(tellOfLogin, before, id);
  // The record tells the address, where it has one.
  const user = { id, userId: id, username, email: earlier?.email || typed };
  if (conversion && earlier) yield* call(conversion.loadEarlier, user, earlier.hasConverted);
  else yield* call(getPDPAInfo, user);
  return true;
}

/** Signs a customer in with name and password, or only checks the password. */
export function* loginOktaSaga({ payload }: ReturnType<typeof login>) {
  const { check, checkForBiometric, message, done } = payload;
  let right = false;
  yield* put(toggleAuthLoader(true));
  yield* put(toggleIsPasswordVerified(false));
  // What was said of the last password would read like the verdict on this one.
  yield* put(resetAlert());
  try {
    yield* call(takeTurn);
    right = yield* call(check || checkForBiometric ? checkPassword : signIn, payload);
  } finally {
    if (!right || message !== 'changepassword') yield* put(toggleAuthLoader(false));
    done?.(right);
  }
}
