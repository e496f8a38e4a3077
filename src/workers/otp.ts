import { backFrom, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { tellRefusal } from '@/services/credentials/passwordChange';
import { asBearer, get, post, type RequestOptions, reasonOf, put as send } from '@/services/http';
import { givesReason, outcomeOf, whyNot } from '@/services/outcome';
import { authPaths } from '@/services/paths/authPaths';
import { customerPaths } from '@/services/paths/customerPaths';
import type { Answer, CodeChecked, CodeSent } from '@/services/types';
import { type CodeRequest, isBeforeSignIn, startOfRoad } from '@/shared/codePurposes';
import { text } from '@/shared/language';
import { isRealNumber, withCountryCode } from '@/shared/mobileNumber';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { type RootState, store } from '@/store';
import { showAlert } from '@/store/slices/global';
import { getActiveRouteName } from '@/store/slices/navigation';
import {
  type getOnBoardingOTP_Transaction,
  type getOnBoardingOtp,
  missNumber,
  OTPtransactionId,
  OTPtransactionId2,
  requestOTP,
  toggleLoaderTransaction,
  type updateMobileNo,
  validateOTP_Request,
  validateOTP_TransactionRequest,
} from '@/store/slices/onboarding';
import { receiveMobile } from '@/store/slices/profile';
import { call, inTime, put, select, whileOnline } from './effects';
import { behindLoader } from './progress';

/** The code of an account and that of a transaction stand apart, so that neither is right for the other. */
export const ofAccount = {
  setReference: OTPtransactionId,
  reference: ({ onboardingReducer }: RootState) => onboardingReducer.OTPtransactionId,
  setVerdict: validateOTP_Request,
  tooSoon: (code: string) => code === '302' && codeTexts.tooSoon,
};
export const ofTransaction = {
  setReference: OTPtransactionId2,
  reference: ({ onboardingReducer }: RootState) => onboardingReducer.OTPtransactionId2,
  setVerdict: validateOTP_TransactionRequest,
  tooSoon: (code: string) => code !== '' && code !== '301' && codeTexts.tooSoonForTransaction,
};
type Code = typeof ofAccount | typeof ofTransaction;

const alert = (message: string) => put(showAlert(message));

/** The page has no way out while it waits, so it doesn't wait for a lost network to come back. */
export const patience = 10_000;

/** Test services send no second code within five seconds, and the first one stays good. */
const keepsFirstCode = ['uat', 'sit', 'dev'].includes(config.ENV);

/** The service tells each thing as a list of one, in words or as a figure. */
const only = (told: unknown) => String([told].flat()[0] ?? '');

/** What the page shows of a code that was asked for: its reference, or why none was sent. */
function referenceOf({ tooSoon }: Code, answer: CodeSent['res'], mobile: string) {
  const [code, id] = [only(answer.strResponseCode), only(answer.strTransactionID)];
  if (id && (code === '300' || (code === '302' && keepsFirstCode))) return id;
  const why = tooSoon(code);
  return why ? text(why) : `ERROR CODE:${code},${mobile}`;
}
/** Such a text has blanks, a reference never does. */
const namesCode = (reference: string) => /^\S+$/.test(reference);

/** A used code is no page to come back to. */
export function leadOn(...page: Parameters<typeof go>) {
  backFrom('Otp');
  go(...page);
}
/** The right to a code has run out, for whoever still waits for one. */
function beginAnew(message?: string) {
  const waits = getActiveRouteName(store.getState()) === 'Otp';
  if (waits && isBeforeSignIn(message)) leadOn(startOfRoad[message]);
}

/** A code whose reference got lost may have come all the same. The one before it may be good no more. */
let isNameless = false;

function* requestCode(params: object, headers?: RequestOptions['headers']) {
  const answer = yield* call(post<Answer & CodeSent>, authPaths.getOTPCode, { headers, params });
  isNameless = !answer.res && !givesReason(answer);
  return answer;
}

interface Asked {
  mobile?: string;
  userId?: string;
  message?: string;
  accessToken?: string;
}

/** Has a code sent to somebody who can't sign in. The service knows their number, and the phone keeps nothing of it. */
function* sendCodeBeforeSignIn({ mobile: known = '', userId, message, accessToken }: Asked) {
  const language = yield* select(({ globalReducer }) => globalReducer.selectedLanguage);
  const mobile = withCountryCode(known);
  const params = { mobile, CountryCode: 'TH', LangCode: language === 'english' ? 'EN' : 'TH', refId: userId };
  const answer = yield* requestCode(params, asBearer(accessToken));
  if (answer.res) return yield* put(OTPtransactionId(referenceOf(ofAccount, answer.res, mobile)));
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
  const answer = yield* requestCode({
    mobile,
    CountryCode: 'TH',
    LangCode: globalReducer.selectedLanguage === 'english' ? 'EN' : 'TH',
    refId: auth.id || userId || (yield* call(storage.read, 'FID')),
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
    const isNo = ['false', '0'].includes(String(answer.status));
    const isSaved = outcomeOf(answer, () => !isNo) === 'saved';
    const why = errorMessage && givesReason(answer) ? { errorCode, errorMessage } : {};
    if (!isSaved) go('Modal', { error: 'error', ...why });
    else go('Otp7', { mobile: mobileNumber });
  });

/** The service takes a code once. Where what it was for has failed, the same one can try that again. */
let accepted = { path: '', userToken: '' };
/** Where the answer got lost it may have done so as well, and says no to the same one from then on. */
let unanswered = '';

/**
 * Asks the service about a code. Anything but a clear yes counts as wrong. A yes may bring a token that allows a new
 * password.
 */
export function* isRight(
  code: Code,
  digits: string,
  { message, userId = '', uuid, accessToken }: Partial<CodeRequest> = {},
) {
  const headers = isBeforeSignIn(message) ? asBearer(accessToken) : undefined;
  const id = headers ? (uuid ?? userId) : (yield* select(({ auth }) => auth.id)) || userId;
  const reference = yield* select(code.reference);
  yield* put(code.setVerdict(''));
  if (!reference) return void (yield* alert(text(codeTexts.anotherCode)));
  if (namesCode(reference)) {
    const path = [reference, digits, id].map((part) => `/${encodeURIComponent(part)}`).join('');
    if (path === accepted.path) return accepted;
    const answer = yield* call(post<CodeChecked>, authPaths.validateOTPCode + path, { headers });
    const { res, userToken = '' } = answer;
    const verdict = res?.[0];
    if (only(verdict?.fncValidateOTPResult) === 'true' && only(verdict?.strResponseCode) === '200') {
      if (code === ofAccount && !headers) accepted = { path, userToken };
      return { userToken };
    }
    if (verdict && (path === unanswered || isNameless)) return void (yield* alert(text(codeTexts.anotherCode)));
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
