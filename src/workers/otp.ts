import { backFrom, go, removePages } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { config } from '@/platform/config';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { authPaths } from '@/services/authPaths';
import { contactsOf, openConversionMail } from '@/services/conversion';
import { customerPaths } from '@/services/customerPaths';
import { routeAfterSignIn } from '@/services/destination';
import { isDeviceRegistered, removeDevice } from '@/services/devices';
import { asBearer, get, post, reasonOf, put as send } from '@/services/http';
import { givesReason, outcomeOf, whyNot } from '@/services/outcome';
import { tellRefusal } from '@/services/passwordChange';
import type { Answer, CodeChecked, CodeSent } from '@/services/types';
import { type CodePurpose, type CodeRequest, isBeforeSignIn, startOfRoad } from '@/shared/codePurposes';
import { text } from '@/shared/language';
import { isRealNumber, withCountryCode } from '@/shared/mobileNumber';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { type RootState, store } from '@/store';
import { showAlert } from '@/store/slices/global';
import { getActiveRouteName } from '@/store/slices/navigation';
import {
  type checkOnBoardingOTP_Transaction,
  type checkOnBoardingOtp,
  type getOnBoardingOTP_Transaction,
  type getOnBoardingOtp,
  missNumber,
  OTPtransactionId,
  OTPtransactionId2,
  requestOTP,
  toggleConvertLoading,
  toggleLoaderTransaction,
  type updateMobileNo,
  validateOTP_Request,
  validateOTP_TransactionRequest,
} from '@/store/slices/onboarding';
import { receiveMobile } from '@/store/slices/profile';
import { setRegisteredDevice } from '@/store/slices/session';
import { aside, call, inTime, put, select, whileOnline } from './effects';
import { operations } from './operations';
import { getPersonalDetailsSaga } from './profile';
import { behindLoader } from './progress';
import { submitApplicationSaga } from './submission';

/** The code of an account and that of a transaction stand apart, so that neither is right for the other. */
const ofAccount = {
  setReference: OTPtransactionId,
  reference: ({ onboardingReducer }: RootState) => onboardingReducer.OTPtransactionId,
  setVerdict: validateOTP_Request,
  tooSoon: (code: string) => code === '302' && codeTexts.tooSoon,
};
const ofTransaction = {
  setReference: OTPtransactionId2,
  reference: ({ onboardingReducer }: RootState) => onboardingReducer.OTPtransactionId2,
  setVerdict: validateOTP_TransactionRequest,
  tooSoon: (code: string) => code !== '' && code !== '301' && codeTexts.tooSoonForTransaction,
};
type Code = typeof ofAccount | typeof ofTransaction;

const alert = (message: string) => put(showAlert({ type: 'error', title: '', message }));

/** The page has no way out while it waits, so it doesn't wait for a lost network to come back. */
const patience = 10_000;

/** Test services send no second code within five seconds, and the first one stays good. */
const keepsFirstCode = ['uat', 'sit', 'dev'].includes(config.ENV);

/** What the page shows of a code that was asked for: its reference, or why none was sent. */
function referenceOf({ tooSoon }: Code, answer: CodeSent['res'], mobile: string) {
  const [code = ''] = answer.strResponseCode;
  const [id] = answer.strTransactionID;
  if (id && (code === '300' || (code === '302' && keepsFirstCode))) return id;
  const why = tooSoon(code);
  return why ? text(why) : `ERROR CODE:${code},${mobile}`;
}
/** Such a text has blanks, a reference never does. */
const namesCode = (reference: string) => /^\S+$/.test(reference);

interface Asked {
  mobile?: string;
  userId?: string;
  message?: string;
  accessToken?: string;
}

/** Has a code sent to somebody who can't sign in. The service knows their number, and the phone keeps nothing of it. */
function* sendCodeBeforeSignIn({ mobile, userId, message, accessToken }: Asked) {
  const language = yield* select(({ globalReducer }) => globalReducer.selectedLanguage);
  const params = { mobile, CountryCode: 'TH', LangCode: language === 'english' ? 'EN' : 'TH', refId: userId };
  const headers = asBearer(accessToken);
  const answer = yield* call(post<CodeSent>, authPaths.getOTPCode, { headers, params });
  if (answer.res) return yield* put(OTPtransactionId(referenceOf(ofAccount, answer.res, mobile ?? '')));
  if (tellRefusal(answer) === 'tooLate') beginAnew(message);
}

/** Has a code sent to the number given, else to the one on record. What went wrong is told by its text, or by the page. */
function* sendCode(code: Code, { mobile: given, userId }: Asked) {
  const { auth, globalReducer } = yield* select((state) => state);
  const typed = `${auth.id}_mobile_no`;
  let number = given;
  if (!number) {
    const data = (yield* inTime(patience, get<{ data: { mobile?: string } }>, authPaths.OTPGetMobileNo))?.data;
    if (!data) return reasonOf();
    // A newcomer's number may not be on record yet.
    const onRecord = isRealNumber(data.mobile) && data.mobile;
    number = onRecord || (code === ofAccount && (yield* call(storage.read, typed))) || '';
    if (!number) return yield* put(missNumber());
    yield* call(storage.write, 'ON_PROCESS_OTP', 'true');
  }
  const mobile = withCountryCode(number);
  yield* put(receiveMobile(mobile));
  if (auth.id) {
    yield* call(storage.write, `${auth.id}_raw_mobile_no`, number);
    yield* call(storage.write, typed, mobile);
  }
  const answer = yield* call(post<CodeSent>, authPaths.getOTPCode, {
    params: {
      mobile,
      CountryCode: 'TH',
      LangCode: globalReducer.selectedLanguage === 'english' ? 'EN' : 'TH',
      refId: auth.id || userId || (yield* call(storage.read, 'FID')),
    },
  });
  if (!answer.res) return whyNot(answer);
  yield* put(code.setReference(referenceOf(code, answer.res, mobile)));
}

export function* getOnBoardingOTPSaga(asked: ReturnType<typeof getOnBoardingOtp>) {
  const { message } = asked;
  yield* put(requestOTP(true));
  try {
    if (isBeforeSignIn(message)) return yield* call(sendCodeBeforeSignIn, asked);
    const trouble = yield* call(sendCode, ofAccount, asked);
    // Whoever has left the page by now, also by the end of the session, needs no word of it.
    if (!trouble || !/^Otp7?$/.test((yield* select(getActiveRouteName)) ?? '')) return;
    if (message === 'Feed' && trouble === reasonOf()) go('Modal', { errorCode: 'EPC', message });
    else yield* alert(trouble);
  } finally {
    yield* put(requestOTP(false));
  }
}

export function* getOnBoardingOTPTransactionSaga(request: ReturnType<typeof getOnBoardingOTP_Transaction>) {
  yield* put(toggleLoaderTransaction(true));
  try {
    const trouble = yield* call(sendCode, ofTransaction, request);
    if (trouble) yield* alert(trouble);
  } finally {
    yield* put(toggleLoaderTransaction(false));
  }
}

/** Nothing has changed before a code that went to the new number comes back. */
export const updateMobileNoSaga = ({ mobileNumber }: ReturnType<typeof updateMobileNo>) =>
  behindLoader(function* () {
    const isHere = noteHere();
    const params = { mobileNumber };
    const answer =
      (yield* whileOnline(send<Answer & { status: boolean }>, customerPaths.putUpdateMobileNo, { params })) ?? {};
    if (!isHere()) return;
    const { errorCode, message: errorMessage } = answer;
    const isSaved = outcomeOf(answer, ({ status }: { status?: boolean }) => status !== false) === 'saved';
    const why = errorMessage && givesReason(answer) ? { errorCode, errorMessage } : {};
    if (!isSaved) go('Modal', { error: 'error', ...why });
    else go('Otp7', { mobile: mobileNumber });
  });

type Given = Partial<CodeRequest>;

/** The service takes a code once. Where what it was for has failed, the same one can try that again. */
let accepted = { path: '', userToken: '' };
/** Where the answer got lost it may have done so as well, and says no to the same one from then on. */
let unanswered = '';

/**
 * Asks the service about a code. Anything but a clear yes counts as wrong. A yes may bring a token that allows a new
 * password.
 */
function* isRight(code: Code, digits: string, { message, userId = '', uuid, accessToken }: Given = {}) {
  const headers = isBeforeSignIn(message) ? asBearer(accessToken) : undefined;
  const id = headers ? (uuid ?? userId) : (yield* select(({ auth }) => auth.id)) || userId;
  const reference = yield* select(code.reference);
  yield* put(code.setVerdict(''));
  if (namesCode(reference)) {
    const path = [reference, digits, id].map((part) => `/${encodeURIComponent(part)}`).join('');
    if (path === accepted.path) return accepted;
    const answer = yield* call(post<CodeChecked>, authPaths.validateOTPCode + path, { headers });
    const { res, userToken = '' } = answer;
    const verdict = res?.[0];
    if (verdict?.fncValidateOTPResult[0] === 'true' && verdict.strResponseCode[0] === '200') {
      if (code === ofAccount && !headers) accepted = { path, userToken };
      return { userToken };
    }
    if (verdict && path === unanswered) return void (yield* alert(text(codeTexts.anotherCode)));
    if (!verdict) unanswered = path;
    // Without a verdict nobody has said that the code was wrong.
    if (!verdict && !headers) return void (yield* alert(whyNot(answer)));
    if (!verdict) {
      if (tellRefusal(answer) === 'tooLate') beginAnew(message);
      return;
    }
  }
  yield* put(code.setVerdict('error'));
}

/**
 * Makes this phone one of the customer's own. `verifyBy` is the number or address that confirmed it. The headers name a
 * customer who can't sign in yet.
 */
export async function createRegisterDeviceRecord(
  verifyType: 'otp' | 'email',
  verifyBy: string,
  headers?: Record<string, string>,
) {
  const [firebaseFID, fcmToken, registerIpAddress] = await Promise.all([
    storage.read('FID'),
    storage.read('FCM_TOKEN'),
    device.ipAddress(),
  ]);
  return send(authPaths.putRegisterDevice, {
    headers,
    params: {
      firebaseFID,
      appVersion: device.appVersion,
      appPlatform: device.systemName,
      deviceName: device.deviceName,
      registerIpAddress,
      verifyType,
      verifyBy,
      ...(verifyType === 'otp' && { deviceVersion: device.systemVersion, fcmToken }),
    },
  });
}

/** Goes on only when the service knows the phone, whatever became of the answer to the registration. */
function* confirmPhone() {
  const number = yield* select(({ profileReducer }) => profileReducer.mobile);
  yield* call(createRegisterDeviceRecord, 'otp', number);
  if (!(yield* inTime(patience, isDeviceRegistered))) return yield* alert(reasonOf());
  yield* put(setRegisteredDevice(true));
  yield* call(routeAfterSignIn);
}

/** The number on record has just become the one that was typed. Whoever has gone back meanwhile stays there. */
function* goToShop() {
  yield* aside(getPersonalDetailsSaga);
  if ((yield* select(getActiveRouteName)) === 'Otp7') go('qr_code');
}

/** A used code is no page to come back to. */
function leadOn(...page: Parameters<typeof go>) {
  backFrom('Otp');
  go(...page);
}
/** The right to a code has run out, for whoever still waits for one. */
function beginAnew(message?: string) {
  const waits = getActiveRouteName(store.getState()) === 'Otp';
  if (waits && isBeforeSignIn(message)) leadOn(startOfRoad[message]);
}

function* deleteDevice({ firebaseFid = '', deviceName = '' }: Given) {
  if (yield* call(removeDevice, { firebaseFid, deviceName })) leadOn('SuccessDeleteDevice', { deviceName });
  else backFrom('Otp');
}

function* editProfile() {
  const isHere = noteHere();
  yield* call(getPersonalDetailsSaga);
  if (isHere()) leadOn('PersonalInformationSetting', { message: 'main edit profile' });
}

/** An open page would keep what it isn't given, and with it somebody else's name. */
function openNewPassword({ frompage = '', username = '', email = '' }: Given, accessToken = '') {
  leadOn('NewPassword', { accessToken, frompage, username, email });
}

/** The address on record, or a new one, takes the link that ends the proof. */
function* mailLink({ message, changeEmail }: Given) {
  if (changeEmail) return leadOn('email_pvd', { message });
  const known = yield* select(({ fernlinkReducer }) => fernlinkReducer.userDetails_Fernlink);
  if (yield* call(openConversionMail, contactsOf(known?.inquiry).email)) removePages('Otp');
}
const askAddress = ({ message }: Given) => leadOn('email_pvd', { message });

/** An investor goes on with the steps at once. The phone is theirs from now on, so that they need not begin anew. */
function* proveOwner(given: Given) {
  if ((yield* select(({ auth }) => auth.customerType)) !== 'MF') return yield* mailLink(given);
  const number = yield* select(({ profileReducer }) => profileReducer.mobile);
  yield* call(createRegisterDeviceRecord, 'otp', number);
  leadOn('Check_your_acc');
}

/** What a right code leads to, by what it was asked for. */
const purposes: Readonly<Record<CodePurpose, (given: Given, userToken: string) => unknown>> = {
  Feed: confirmPhone,
  NewPassword: openNewPassword,
  'Change-Password': openNewPassword,
  'Forgot-Password': (given) => openNewPassword(given, given.accessToken),
  forgotpasswordMF: (given, userToken) => openNewPassword({ ...given, frompage: 'forgotpasswordMF' }, userToken),
  forgotemailPvd: ({ dataUnitholderDetail, UnitholderDetails, email: message }) =>
    leadOn('email_pvd', { dataUnitholderDetail, UnitholderDetails, message }),
  '7-11': goToShop,
  'Delete-Device': deleteDevice,
  PrivacyPolicy: () => leadOn('PrivacyPolicy'),
  AccountList: editProfile,
  VerifyExistUser_cc_mobile_email: proveOwner,
  VerifyExistUser_cc_email: mailLink,
  VerifyExistUser_cc_mobile: askAddress,
  VerifyExistUser_cc: askAddress,
  '': submitApplicationSaga,
};
/** What these confirm is done, wherever its customer is by then. The others open a form, for whoever is still here. */
const acts: readonly CodePurpose[] = ['Feed', '7-11', 'Delete-Device', ''];

export function* checkOnBoardingOTPSaga({ payload, key, params }: ReturnType<typeof checkOnBoardingOtp>) {
  const given: Given = params ?? {};
  const isHere = noteHere();
  yield* put(toggleConvertLoading(true));
  try {
    const right = yield* call(isRight, ofAccount, payload, { ...given, message: key });
    if (right && (isHere() || acts.includes(key))) yield* call(purposes[key], given, right.userToken);
  } finally {
    yield* put(toggleConvertLoading(false));
    yield* call(storage.write, 'ON_PROCESS_OTP', '');
  }
}

export function* checkOnBoardingOTPTransactionSaga(request: ReturnType<typeof checkOnBoardingOTP_Transaction>) {
  const { payload, key, data } = request;
  const isHere = noteHere();
  yield* put(toggleLoaderTransaction(true));
  try {
    const operation = operations[key];
    if (!(yield* call(isRight, ofTransaction, payload)) || !operation) return;
    const given = Object.entries((data ?? {}) as object).filter(
      ([name, value]) => name in operation.takes && value !== undefined,
    );
    const asked = { ...operation.takes, ...Object.fromEntries(given) };
    const next = operation.next?.(asked);
    if (next && isHere()) go(next[0], next[1]);
    if (operation.carryOut) yield* call(operation.carryOut, asked);
  } finally {
    yield* put(toggleLoaderTransaction(false));
  }
}
