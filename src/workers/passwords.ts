import { backFrom, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { rememberedSignIn, sessionCredentials } from '@/platform/secrets';
import { changePasswordByToken, tellRefusal } from '@/services/credentials/passwordChange';
import { type ApiResult, get, post, reasonOf, statusOf } from '@/services/http';
import { whyNot } from '@/services/outcome';
import { authPaths } from '@/services/paths/authPaths';
import { gateway } from '@/services/session/gateway';
import { type Grant, identity } from '@/services/session/identity';
import { toBase64 } from '@/shared/base64';
import { text } from '@/shared/language';
import { store } from '@/store';
import { toggleIsPasswordVerified } from '@/store/slices/biometric';
import { showAlert } from '@/store/slices/global';
import {
  failedOTP,
  failedOTPValidation,
  receiveOTP,
  type requestTokenForChangePassword,
  resetPasswordToggleLoader,
  setTokenForChangePassword,
} from '@/store/slices/resetPassword';
import {
  checkPasswordStatus,
  login,
  type PasswordCheck,
  type passwordConfirm,
  type requestChangePassword,
  type setNewPassword,
  setPasswordStatus,
  type softOnboardingPasswordConfirmation,
  toggleAuthLoader,
} from '@/store/slices/session';
import { call, put, select, wait } from './effects';
import { loginOktaSaga, refuse, takeOver } from './signIn';
import { getPDPAInfo } from './userLoading';

const alert = (title: string, message = '') => put(showAlert({ type: 'error', title, message }));

/**
 * A password that the service has accepted replaces the one that the phone keeps, where it keeps one for this customer: by
 * the name, or by the address that signs in as well.
 */
async function keepPassword(username: string, password: string) {
  const remembered = (await rememberedSignIn.get())?.username;
  const names = [username, store.getState().auth.email].map((name) => name?.toLowerCase());
  const isRemembered = remembered && names.includes(remembered.toLowerCase());
  await Promise.allSettled([
    sessionCredentials.set({ username, password }),
    isRemembered && rememberedSignIn.set({ username: remembered, password }),
  ]);
}

/** Who can say whether a password is right, and whose it is. */
interface Authority {
  signIn: typeof gateway.signIn;
  customerOf: (grant: ApiResult<Grant>) => string | undefined | Promise<string | undefined>;
  revoke: (grant: ApiResult<Grant>) => unknown;
}

/** Asks about a password. Session and phone stay as they are until it was right. */
function* confirmPassword(authority: Authority, check: PasswordCheck) {
  const { username, password, done } = check;
  let right = false;
  yield* put(toggleAuthLoader(true));
  yield* put(toggleIsPasswordVerified(false));
  try {
    const grant = yield* call(authority.signIn, username, password);
    if (!grant.access_token) return yield* refuse(check, grant);
    right = true;
    yield* put(checkPasswordStatus(false));
    yield* call(keepPassword, username, password);
    if (check.checkForBiometric) {
      authority.revoke(grant);
      return yield* put(toggleIsPasswordVerified(true));
    }
    yield* takeOver(grant);
    if (check.check) return;
    const id = yield* call(authority.customerOf, grant);
    if (id) yield* call(getPDPAInfo, { id, userId: id, username, email: username });
  } finally {
    yield* put(toggleAuthLoader(false));
    done?.(right);
  }
}

export function* passwordConfirmSaga({ payload }: ReturnType<typeof passwordConfirm>) {
  yield* call(confirmPassword, gateway, payload);
}

/** The roads of an account opening ask the provider. */
export function* softOnboardingPasswordConfirmSaga({ payload }: ReturnType<typeof softOnboardingPasswordConfirmation>) {
  yield* call(confirmPassword, identity, payload);
}

const subjects: Readonly<Record<string, string>> = {
  forgotpassword: 'Reset password',
  changepassword: 'Change password',
};

type Known = { customerId: string };

/** Has the service send a link to an address that it knows, and shows where it went. */
function* sendResetLink(request: ReturnType<typeof requestChangePassword>['payload']) {
  const { email, message = '', refcode, forgotusernamePvd, forgot_setting } = request;
  if (!email) return;
  const isHere = noteHere();
  const address = encodeURIComponent(email);
  const known = yield* call(
    get<{ isDBPresent: string; isOktaPresent: string }>,
    authPaths.oktaCheckIfEmailExists + address,
  );
  if (!known.isDBPresent) return yield* alert('', reasonOf());
  if (known.isDBPresent !== 'true' || known.isOktaPresent !== 'true') {
    if (!forgot_setting && isHere()) go('nomigrate');
    return;
  }
  let { customerId } = yield* call(get<Known>, authPaths.oktaGetUserId + address);
  const isEarlier = !customerId;
  if (isEarlier) {
    ({ customerId } = yield* call(get<Known>, authPaths.getUsernameByEmail + encodeURIComponent(toBase64(email))));
  }
  if (!customerId) return yield* alert('', reasonOf());
  const colon = isEarlier && forgotusernamePvd ? '::' : ':';
  const answer = yield* call(
    post<{ status: string; result: { Success: string } }>,
    authPaths.oktaCreateTokenForResetPassword,
    { params: { customerId, subject: `${subjects[message] ?? ''} (Reference Code ${colon} VR${refcode})` } },
  );
  if (answer.status !== 'Token Inserted Succesfully' && answer.result?.Success !== 'true') {
    return yield* alert(answer.status ?? '', 'Service Error, Please try again later.');
  }
  const data = 'SendResetPasswordToken';
  go('SuccessEmail', { email, data, message, refcode, forgotusernamePvd: isEarlier && forgotusernamePvd });
  const title = text({
    english: 'Link is sent to reset your password.',
    thai: 'เราได้ส่งลิ้งก์ยืนยันการเปลี่ยนรหัสผ่าน ไปที่อีเมลของท่าน',
  });
  yield* put(showAlert({ type: 'info', title, message: '' }));
}

export function* changePasswordOktaSaga({ payload }: ReturnType<typeof requestChangePassword>) {
  yield* put(resetPasswordToggleLoader(true));
  yield* put(toggleAuthLoader(true));
  try {
    yield* call(sendResetLink, payload);
    // The next page has arrived before this one shows again.
    yield* wait(300);
  } finally {
    yield* put(toggleAuthLoader(false));
    yield* put(resetPasswordToggleLoader(false));
  }
}

/** Has a code sent to the number on record. Where none went out, the one before stays good. */
export function* sendOTPSaga() {
  const { auth, globalReducer, resetPasswordReducer } = yield* select((state) => state);
  const language = globalReducer.selectedLanguage === 'english' ? 'EN' : 'TH';
  const answer = yield* call(post, `${authPaths.getOTPToken + encodeURIComponent(auth.id)}?lang=${language}`);
  const isSent = (statusOf(answer) ?? 500) < 300;
  yield* put(isSent ? receiveOTP(answer) : failedOTP(resetPasswordReducer.otpResponse));
  if (!isSent) yield* alert('', whyNot(answer));
}

/** Exchanges the code for a token that allows one change of the password. */
export function* getTokenForChangePasswordSaga({ payload: code }: ReturnType<typeof requestTokenForChangePassword>) {
  yield* put(toggleAuthLoader(true));
  try {
    const id = yield* select(({ auth }) => auth.id);
    const path = `${authPaths.resetPasswordWithMobile + encodeURIComponent(id)}/${encodeURIComponent(code)}/1`;
    const { response } = yield* call(post<{ response: { access_token?: string } }>, path);
    const token = response?.access_token;
    yield* put(token ? setTokenForChangePassword(token) : failedOTPValidation(['false']));
  } finally {
    yield* put(toggleAuthLoader(false));
  }
}

/** Changes a password by the token that allows it: of a link, or of the code that a signed-in customer has typed. */
export function* setNewPasswordOktaSaga({ payload }: ReturnType<typeof setNewPassword>) {
  const { password, accessToken } = payload;
  const fromLink = Boolean(accessToken);
  const { auth, resetPasswordReducer } = yield* select((state) => state);
  yield* put(toggleAuthLoader(true));
  yield* put(setPasswordStatus({ status: false }));
  go('Loader');
  try {
    const token = accessToken || resetPasswordReducer.access_token;
    const outcome = token
      ? yield* call(changePasswordByToken, token, password, { staysSignedIn: !fromLink })
      : yield* call(tellRefusal, {});
    // Left under the next page, it would be what its back arrow leads to.
    backFrom('Loader');
    if (outcome !== 'changed') return go('Email');
    if (fromLink) return go('Success');
    yield* put(setPasswordStatus({ status: true, afterSuccess: 'CheckPassword' }));
    yield* call(loginOktaSaga, login({ username: auth.username, password, check: true }));
    yield* call(keepPassword, auth.username, password);
  } finally {
    backFrom('Loader');
    yield* put(setTokenForChangePassword(undefined));
    yield* put(toggleAuthLoader(false));
  }
}
