import { backFrom, go, reset } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { toldBirthDateKey } from '@/services/account-opening/onboardingStorage';
import { type ApiResult, get, post, reasonOf, put as send, statusOf } from '@/services/http';
import { referenceCode } from '@/services/mail';
import { outcomeOf, whyNot } from '@/services/outcome';
import { authPaths } from '@/services/paths/authPaths';
import { customerPaths } from '@/services/paths/customerPaths';
import { createRegisterDeviceRecord } from '@/services/session/devices';
import { gateway } from '@/services/session/gateway';
import type { ConsentVersion } from '@/services/types';
import { text } from '@/shared/language';
import { getName } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { toggleLoader } from '@/store/slices/onboarding';
import {
  type checkEmail,
  type createUser,
  login,
  type sendEmailCreateUser,
  toggleAuthLoader,
} from '@/store/slices/session';
import { awhile, call, insist, put, select, sideBySide, whileOnline } from './effects';
import { loginOktaSaga, refuse } from './signIn';

const texts = {
  taken: { english: 'Email already exists.', thai: 'อีเมลนี้ถูกใช้แล้ว' },
  sent: {
    english: 'A verification link has been sent to your email account.',
    thai: 'เราได้ส่งลิ้งก์ยืนยันบัญชี ไปที่อีเมลของท่าน',
  },
};
const alert = (message: string) => put(showAlert(message));

/** An address that is free leads on to the consents. */
export function* checkEmailSaga({ payload: { email } }: ReturnType<typeof checkEmail>) {
  const isHere = noteHere();
  yield* put(toggleAuthLoader(true));
  try {
    const path = authPaths.checkIfEmailExists + encodeURIComponent(email);
    const isKnown = (yield* whileOnline(get<{ response: boolean }>, path))?.response;
    if (isKnown !== false) yield* alert(isKnown ? text(texts.taken) : reasonOf());
    // Whatever else was typed stays where it is: a password is no business of another page.
    else if (isHere()) go('PDPASoftonboarding', { payload: { email } });
  } finally {
    yield* put(toggleAuthLoader(false));
  }
}

/** Shows where the mail with the link went. */
function* showMail(email: string, refcode?: string, waits = false) {
  go('SuccessEmail', { email, data: 'CreateNewUser', refcode, waits });
  yield* put(showAlert({ type: 'info', title: text(texts.sent), message: '' }));
}

/** What fails here would cost the new customer a second mail, or the same question once more: it is tried twice. */
const surely = <Body>(ask: () => Promise<ApiResult<Body>>) =>
  insist(10_000, async () => {
    const answer = await ask();
    return outcomeOf(answer, () => true) === 'saved' ? answer : undefined;
  });

/** What a new customer agreed to on the way. */
function* recordConsents(headers: { userid: string }) {
  const marketing = yield* select(({ onboardingReducer }) => onboardingReducer.consentMktRegister);
  const versions = yield* surely(() => get<{ data: ConsentVersion[] }>(authPaths.consentVersion, { headers }));
  const [privacy, ofMarketing] = versions?.data ?? [];
  const consent = (consentType: string, status: string, version = '') => {
    const params = { version, consentType, status, consentBy: 'MOB' };
    return surely(() => send(customerPaths.putUserPdpa, { headers, params }));
  };
  yield* consent('1', '1', privacy?.consentVersion);
  if (marketing !== '') yield* consent('2', marketing, ofMarketing?.consentVersion);
}

/** The first phone of a new customer, and the consents. Where the answer to the creation got lost, the id is asked for. */
function* recordNewCustomer(email: string, id?: string) {
  const path = authPaths.oktaGetUserId + encodeURIComponent(email);
  const userid = id || (yield* call(get<{ customerId?: string }>, path)).customerId;
  if (!userid) return;
  const headers = { userid };
  yield* sideBySide([
    () => surely(() => createRegisterDeviceRecord('email', email, headers)),
    () => recordConsents(headers),
  ]);
}

/** Who knows an address. An account that waits for its link is known to the app's own database alone. */
function* lookUp(email: string) {
  const path = authPaths.oktaCheckIfEmailExists + encodeURIComponent(email);
  const known = yield* whileOnline(get<{ isDBPresent: string; isOktaPresent: string }>, path);
  if (!known?.isDBPresent) return undefined;
  if (known.isOktaPresent !== 'false') return 'taken';
  return known.isDBPresent === 'false' ? 'free' : 'waits';
}

/**
 * Here stands the address for which an account was asked for last, until its owner has been told of the mail. It may be
 * made before that: an answer can get lost, and the app be closed.
 */
const underWay = 'accountUnderWay';

/**
 * Makes an account and has the link sent that confirms its mail address. Whatever goes wrong is told on the page that
 * asked for it, which still has all that was typed.
 */
export function* createUserOktaSaga({ payload: { email, password, action } }: ReturnType<typeof createUser>) {
  if (!email) return;
  yield* put(toggleLoader(true));
  go('Loader');
  try {
    const found = yield* lookUp(email);
    if (!found) return yield* alert(reasonOf());
    const begins = found === 'free' || (yield* call(storage.read, underWay)) === email;
    const resends = found === 'waits' && (begins || action === 'RESEND_CREATE_ACCOUNT_EMAIL');
    if (found !== 'free' && !resends) {
      yield* alert(text(texts.taken));
      backFrom('Loader');
      return go('SecureYourAccount');
    }
    if (begins) yield* call(storage.write, underWay, email);
    const refcode = referenceCode();
    const firstName = (yield* select(({ softOnboardingReducer }) => softOnboardingReducer.name)) || '-';
    const answer = yield* call(
      post<{ id: string; status: string; statusCode: number | string }>,
      authPaths.oktaCreateUserWithNotification_v2,
      {
        params: {
          username: email,
          email,
          password,
          firstName,
          subject: `แจ้งสถานะบัญชีของท่าน Your Account has been created (Reference Code : VR${refcode})`,
        },
      },
    );
    const { id, status, statusCode = statusOf(answer) } = answer;
    if (Number(statusCode) === 429) return go('Rate_Limit', { afterSuccess: 'error_rate_limit_login' });
    const isMade =
      id ||
      (resends && status === 'Pending_Verify') ||
      // An address that was free a moment ago and is known now is this account's: only the answer got lost.
      (found === 'free' && (yield* lookUp(email)) === 'waits');
    if (!isMade) return yield* alert(whyNot(answer));
    yield* call(sessionCredentials.set, { username: email, password });
    if (begins) {
      yield* call(storage.write, 'softonboarding_name', JSON.stringify(firstName));
      // Others may make an account on this phone before this one is used.
      const birthDate = yield* call(storage.read, 'birthDate');
      if (birthDate) yield* call(storage.write, toldBirthDateKey(email), birthDate);
      // The way on from the mail page starts the app anew, and would cut this off.
      yield* awhile(5000, recordNewCustomer, email, id);
    }
    backFrom('Loader');
    yield* showMail(email, refcode);
    yield* call(storage.remove, underWay);
  } finally {
    backFrom('Loader');
    yield* put(toggleLoader(false));
  }
}

/** Signs in with an account that waits for its mail address: the service answers by sending the link. */
export function* sendEmailCreateUserSaga({ payload }: ReturnType<typeof sendEmailCreateUser>) {
  const { username, password } = payload;
  yield* put(toggleAuthLoader(true));
  go('Loader');
  try {
    yield* call(sessionCredentials.set, payload);
    const answer = yield* call(gateway.signIn, username, password);
    backFrom('Loader');
    if (answer.access_token) {
      // The address is confirmed already: there is no mail to wait for.
      gateway.revoke(answer);
      reset('Login');
      yield* call(loginOktaSaga, login(payload));
    } else if (answer.error_description === 'Email Not Verified') yield* showMail(username, undefined, true);
    else yield* refuse(payload, answer);
  } finally {
    backFrom('Loader');
    yield* put(toggleAuthLoader(false));
  }
}

/** The mail address has been confirmed: signs in again with what the phone keeps, unless somebody is known but not signed in. */
export function* verificationEmailOktaSaga() {
  const id = yield* select(({ auth }) => auth.id);
  if (!id && (yield* select(getName))) return;
  const known = yield* call(sessionCredentials.get);
  reset('Login');
  if (known) yield* call(loginOktaSaga, login(known));
}
