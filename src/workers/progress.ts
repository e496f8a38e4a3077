import { customerPaths } from '@/services/customerPaths';
import { get, put as save } from '@/services/http';
import { profilePaths } from '@/services/profilePaths';
import type { Answer, CustomerProgress, VerificationRecord } from '@/services/types';
import { getRemoteStarage } from '@/store/slices/feed';
import {
  receiveReferenceCode,
  receiveSelectedBank,
  receiveUserProgress,
  receiveVerificationStatus,
  receiveVerifyAttempt,
  setIdentityProgress,
  toggleLoader,
} from '@/store/slices/onboarding';
import { call, put } from './effects';

const nothingDone: CustomerProgress = {
  isRiskCompleted: false,
  riskCompletedAt: null,
  isIdentityVerified: false,
  identityVerifiedAt: null,
  isKycCompleted: false,
  kycCompletedAt: null,
  isApproved: false,
  approvedAt: null,
  progress: 0,
  congratulationStatus: 0,
  channel: null,
};

/** How far the account opening has come. A customer without a record gets one; a failed answer is no missing record. */
export function* requestUserProgressSaga() {
  yield* put(toggleLoader(true));
  try {
    const { data, error, errorCode, message } = yield* call(
      get<Answer<CustomerProgress>>,
      customerPaths.getUserProgress,
    );
    if (data) yield* put(receiveUserProgress(data));
    else if (!error && !errorCode && !message) {
      yield* call(save, customerPaths.putUserProgress, { params: { progress: '0' } });
      yield* put(receiveUserProgress(nothingDone));
    }
  } finally {
    yield* put(toggleLoader(false));
  }
}

function* saveIdentityProgress(identityStatus: boolean) {
  yield* call(save, customerPaths.putUserProgressIdentity, { params: { identityStatus } });
  yield* put(setIdentityProgress(identityStatus));
}

/** The account opening begins again from its first step. */
function* startAgain() {
  const path = customerPaths.saveRemoteStorage.replace('{{key}}', 'progress');
  yield* call(save, path, { params: { data: JSON.stringify({ milestone: 0, nationality: 'THAI' }) } });
  yield* put(getRemoteStarage());
}

/** What became of the request to an identity provider to vouch for the customer. */
export function* verificationStatusSaga() {
  yield* put(toggleLoader(true));
  try {
    const { data } = yield* call(get<{ data: VerificationRecord }>, profilePaths.getreferenceCode);
    if (!data) return;
    const { referenceCode, verifyAttemptAt, verificationStatus, selectedIdpId } = data;
    if (referenceCode) yield* put(receiveReferenceCode(referenceCode));
    if (verifyAttemptAt) yield* put(receiveVerifyAttempt(verifyAttemptAt));
    if (verificationStatus) yield* put(receiveVerificationStatus(verificationStatus));
    if (selectedIdpId) yield* put(receiveSelectedBank(selectedIdpId));
    if (verificationStatus === 'ACCEPTED') yield* saveIdentityProgress(true);
    if (verificationStatus === 'CLOSING' || verificationStatus === 'CANCELLED') yield* startAgain();
  } finally {
    yield* put(toggleLoader(false));
  }
}
