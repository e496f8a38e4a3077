import { storage } from '@/platform/storage';
import { fillsIn } from '@/services/account-opening/accountOpening';
import { get, patch } from '@/services/http';
import { authPaths } from '@/services/paths/authPaths';
import { customerPaths } from '@/services/paths/customerPaths';
import type { Answer, CustomerProgress } from '@/services/types';
import { text } from '@/shared/language';
import type { RootState } from '@/store';
import { getProgress, getStatusCode, getUnitholderId, hasHandedIn, isUserApproved } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { receiveUserProgress, setKycProgress } from '@/store/slices/onboarding';
import { loadForAccount } from './customer';
import { call, put, select } from './effects';
import { getUnitholderIdSaga, getUserStatus } from './profile';
import { noteKyc } from './progress';

/** The account was approved: said once on each phone, unless the customer has read it elsewhere. */
export function* checkApprovedNotification() {
  const id = yield* select(({ auth }) => auth.id);
  const told = `${id}_IS_CHECK_APPROVE_NOTIFICATION`;
  if ((yield* call(storage.read, told)) === 'true') return;
  type Approval = { statusCode: string | number; reviewAt: string | null; statusCodeReadAt: string | null };
  const { data } = yield* call(get<{ data: Approval }>, authPaths.checkApprovedNotificationEndPoint);
  if (String(data?.statusCode) !== '2') return;
  yield* call(storage.write, told, 'true');
  if (data?.statusCodeReadAt && data.statusCodeReadAt >= (data.reviewAt ?? '')) return;
  const message = text({
    english: 'Congratulation! Your account opening application has been approved.',
    thai: 'ยินดีด้วย! ท่านได้รับอนุมัติการเปิดบัญชีเรียบร้อยแล้ว',
  });
  yield* put(showAlert({ type: 'info', title: '', message }));
  const statusCodeReadAt = `${new Date().toISOString().slice(0, 19)}Z`;
  yield* call(patch, authPaths.patchStatusCodeReadAtEndpoint, { params: { statusCodeReadAt } });
}

/**
 * All is handed in, or may be: nobody knows it after a lost answer. Who has come from the web platform has had an account
 * before.
 */
const waits = (state: RootState) =>
  getUnitholderId(state)
    ? hasHandedIn(state) && isUserApproved(state) === false
    : getUnitholderId(state) === null && (getStatusCode(state) !== null || Boolean(getProgress(state)?.isKycCompleted));

/** The last one: the customer has read that the account is open. */
const done = ['isRiskCompleted', 'isIdentityVerified', 'isKycCompleted', 'isApproved'] as const;

/** Another phone may have gone further. What has just been chosen on this one stays as it is. */
function* catchUp() {
  const { data } = yield* call(get<Answer<CustomerProgress>>, customerPaths.getUserProgress);
  const known = yield* select(getProgress);
  if (data && done.some((step) => Number(data[step]) > Number(known?.[step]))) yield* put(receiveUserProgress(data));
}

/** The company may have opened the account since the last look, or said no. Then the app shows all that belongs to one. */
export function* followApprovalSaga() {
  if ((yield* select(getUnitholderId)) === null) yield* call(catchUp);
  if (!(yield* select(waits))) return;
  yield* call(getUnitholderIdSaga);
  yield* call(getUserStatus);
  if ((yield* select(hasHandedIn)) && (yield* select(fillsIn))) {
    yield* put(setKycProgress(true));
    yield* call(noteKyc);
  }
  if (!(yield* select(getUnitholderId)) || (yield* select(waits))) return;
  yield* call(loadForAccount);
  yield* call(checkApprovedNotification);
}
