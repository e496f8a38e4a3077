import { go, reset } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { authPaths } from '@/services/authPaths';
import { post, reasonOf, put as send } from '@/services/http';
import { givesReason } from '@/services/outcome';
import type { Answer } from '@/services/types';
import { webPlatformPaths as paths, type VerifiedCustomer } from '@/services/webPlatform';
import { formatToIso } from '@/shared/dates';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import * as fernlink from '@/store/slices/fernlink';
import { showAlert } from '@/store/slices/global';
import { call, put, select } from './effects';

const texts = textTable({
  details: ['Something went wrong when requesting user details', 'เกิดข้อผิดพลาดในการตรวจสอบข้อมูลลูกค้า'],
  code: ['Something went wrong when requesting OTP', 'เกิดข้อผิดพลาดในการขอรหัส OTP'],
  account: ['Something went wrong when creating account', 'เกิดข้อผิดพลาดในการสร้างบัญชีผู้ใช้งาน'],
});
const alert = (title: string) => put(showAlert({ type: 'error', title, message: '' }));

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
  const answer = yield* call(send<VerifiedCustomer>, paths.verifyCustomer, { params });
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

export function* requestOTPFernlinkWorker() {
  const isHere = noteHere();
  const lang = (yield* select(({ globalReducer }) => globalReducer.selectedLanguage)) === 'thai' ? 'th' : 'en';
  const params = { ...(yield* identity()), lang };
  const answer = yield* call(post<{ response: { transactionId?: string[] } }>, paths.requestCode, { params });
  const transactionId = answer.response?.transactionId;
  if (transactionId) {
    yield* put(fernlink.receiveFernlinkOTP({ transactionId }));
    if (isHere()) go('VerifyFernlink');
    return;
  }
  yield* alert(text(texts.code));
  yield* put(fernlink.failedFernlinkOTP(answer));
}

/**
 * Makes the account once there are both a code and a password. The terms lie between the two, and after a refusal only
 * another code is asked for.
 */
export function* requestAccountCreationAndOTPVerificationFernlinkWorker() {
  const { fernlinkReducer: known } = yield* select((state) => state);
  const { password_Fernlink: password, requestAccountCreationResponse: kept } = known;
  if (!kept?.otp) {
    yield* put(fernlink.failedAccountCreationFernlink({}));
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
  const answer = yield* call(post<Answer & { payload: object }>, authPaths.createUserEndpoint, { params });
  if (answer.payload) {
    yield* put(fernlink.receiveAccountCreationFernlink({}));
    return reset('SuccessFernlink');
  }
  if (answer.errorCode === 'USER_EXISTS') {
    // The answer to an earlier request was lost.
    yield* put(fernlink.receiveAccountCreationFernlink({}));
    return reset('Login');
  }
  yield* alert(text(texts.account));
  yield* put(fernlink.failedAccountCreationFernlink({}));
  go('VerifyFernlink');
}
