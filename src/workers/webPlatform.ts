import { go, reset } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { webPlatformPaths as paths, type VerifiedCustomer } from '@/services/conversion/webPlatform';
import { asBearer, post, reasonOf, put as send } from '@/services/http';
import { givesReason, whyNot } from '@/services/outcome';
import { authPaths } from '@/services/paths/authPaths';
import { openSignIn } from '@/services/session/session';
import type { Answer } from '@/services/types';
import { formatToIso } from '@/shared/dates';
import { text } from '@/shared/language';
import { mapFernlink } from '@/shared/texts/conversion';
import { textTable } from '@/shared/textTable';
import * as fernlink from '@/store/slices/fernlink';
import { showAlert } from '@/store/slices/global';
import { isOpen } from '@/store/slices/navigation';
import { call, inTime, put, select } from './effects';

const texts = textTable({
  details: ['Something went wrong when requesting user details', 'ตรวจสอบข้อมูลไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'],
  code: ['Something went wrong when requesting OTP', 'ขอรหัส OTP ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'],
  account: ['Something went wrong when creating account', 'สร้างบัญชีผู้ใช้งานไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'],
  wrongCode: ['The OTP is wrong or has expired', 'รหัส OTP ไม่ถูกต้องหรือหมดอายุแล้ว'],
  anotherCode: ['Please check it, or ask for another one.', 'กรุณาตรวจสอบอีกครั้ง หรือขอรหัสใหม่'],
});
const alert = (title: string, message = '') => put(showAlert({ type: 'error', title, message }));

/** Nobody waits longer to learn what a lost answer would have said. */
const patience = 10_000;

/** Whoever is signed in here may be somebody else, and has no part in it. */
const headers = asBearer();

/** How the services know whom the first page has named. */
function* identity() {
  const { unitHolderID_Fernlink, nationalID_Fernlink, dateOfBirth_Fernlink } = yield* select(
    ({ fernlinkReducer }) => fernlinkReducer,
  );
  return {
    birthDate: formatToIso(dateOfBirth_Fernlink),
    identificationNo: nationalID_Fernlink,
    unitholderId: unitHolderID_Fernlink,
  };
}

export function* requestUserDetailsFernlinkWorker({
  data: told,
}: ReturnType<typeof fernlink.requestFernlinkUserDetails>) {
  const isHere = noteHere();
  const { unitHolderIDValue: unitholderId, nationalID: identificationNo, dateOfBirth } = told;
  const params = { birthDate: formatToIso(dateOfBirth), identificationNo, unitholderId };
  const answer = yield* call(send<VerifiedCustomer>, paths.verifyCustomer, { headers, params });
  const { valid, detail, errorDesc, errorDetails } = answer.data ?? {};
  if (valid === true && detail) {
    yield* put(fernlink.receiveFernlinkUserDetails(detail));
    if (isHere()) go('FernlinkModal');
    return;
  }
  yield* alert(
    errorDesc?.lang || errorDetails?.[0]?.errorDesc || (givesReason(answer) ? reasonOf(answer) : text(texts.details)),
  );
  yield* put(fernlink.failedFernlinkUserDetails(answer));
}

/**
 * The account is there, and whoever takes this way next on the same phone finds nothing of its owner. Who has left it by now
 * reads the news wherever they are.
 */
function* end(page: 'SuccessFernlink' | 'Login') {
  yield* put(fernlink.setInitialDetailsFernlink({ unitHolderIDValue: '', nationalID: '', dateOfBirth: '' }));
  yield* put(fernlink.receiveAccountCreationFernlink({}));
  const [title, message] = [text(mapFernlink.fernlink_success), text(mapFernlink.fernlink_youMay)];
  const news = { type: 'info', title, message } as const;
  if (!(yield* select((state) => isOpen(state, 'Fernlink')))) yield* put(showAlert(news));
  else if (page === 'Login') yield* call(openSignIn, news);
  else reset(page);
}

const exists = ({ errorCode }: { errorCode?: string }) => errorCode === 'USER_EXISTS';

/** Whether the account has been made, although the answer that should say so got lost. */
function* isMade() {
  const params = yield* identity();
  const answer = yield* inTime(patience, send<VerifiedCustomer>, paths.verifyCustomer, { headers, params });
  return answer?.data?.errorDetails?.some(exists) === true;
}

export function* requestOTPFernlinkWorker() {
  const isHere = noteHere();
  const lang = (yield* select(({ globalReducer }) => globalReducer.selectedLanguage)) === 'thai' ? 'th' : 'en';
  const params = { ...(yield* identity()), lang };
  const answer = yield* call(post<Answer & { response: { transactionId?: string[] } }>, paths.requestCode, {
    headers,
    params,
  });
  const transactionId = answer.response?.transactionId ?? [];
  if (transactionId[0]) {
    yield* put(fernlink.receiveFernlinkOTP({ transactionId }));
    if (isHere()) go('VerifyFernlink');
    return;
  }
  yield* put(fernlink.failedFernlinkOTP(answer));
  if (exists(answer)) return yield* end('Login');
  yield* alert(text(texts.code), whyNot(answer));
}

/**
 * Makes the account once there are both a code and a password. The terms lie between the two. After a refusal only another
 * code is asked for, and without an answer nothing: the page can try again.
 */
export function* requestAccountCreationAndOTPVerificationFernlinkWorker() {
  const isHere = noteHere();
  const { fernlinkReducer: known } = yield* select((state) => state);
  const { password_Fernlink: password, requestAccountCreationResponse: kept } = known;
  if (!kept?.otp) {
    yield* put(fernlink.failedAccountCreationFernlink(null));
    return go('VerifyFernlink');
  }
  if (!password) {
    yield* put(fernlink.receiveAccountCreationFernlink(kept));
    return go('TermsFernlink');
  }
  const params = {
    email: known.userDetails_Fernlink?.email,
    password,
    payload: yield* identity(),
    transactionId: known.transactionID_Fernlink,
    isExistingCustomer: true,
    otp: kept.otp.replace(/[-\s]/g, ''),
  };
  const answer = yield* call(post<Answer & { payload: object }>, authPaths.createUserEndpoint, { headers, params });
  if (answer.payload) return yield* end('SuccessFernlink');
  const isRefused = givesReason(answer);
  if (exists(answer) || (!isRefused && (yield* isMade()))) return yield* end('Login');
  const { errorCode } = answer;
  if (errorCode === 'INVALID_OTP') yield* alert(text(texts.wrongCode), text(texts.anotherCode));
  else yield* alert(text(texts.account), whyNot(answer));
  yield* put(fernlink.failedAccountCreationFernlink(isRefused ? { errorCode } : kept));
  if (isRefused && isHere()) go('VerifyFernlink');
}
