import { go } from '@/navigation/go';
import { customerPaths } from '@/services/customerPaths';
import { get, put as save } from '@/services/http';
import { profilePaths } from '@/services/profilePaths';
import type { Answer, CustomerProgress, VerificationRecord } from '@/services/types';
import { text } from '@/shared/language';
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
import { setErrorMessage } from '@/store/slices/profile';
import { errorDetailsAlert } from './alerts';
import { aside, call, put } from './effects';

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

/** A page that asks waits behind the loader. */
function* behindLoader(work: () => unknown) {
  yield* put(toggleLoader(true));
  try {
    yield* call(work);
  } finally {
    yield* put(toggleLoader(false));
  }
}

/**
 * How far the account opening has come. A customer without a record gets one; a failed answer is no missing record, and an
 * empty one tells nothing.
 */
export function* readProgress() {
  const { data, error, errorCode, message } = yield* call(get<Answer<CustomerProgress>>, customerPaths.getUserProgress);
  if (data && Object.keys(data).length > 0) yield* put(receiveUserProgress(data));
  else if (!data && !error && !errorCode && !message) {
    yield* call(save, customerPaths.putUserProgress, { params: { progress: '0' } });
    yield* put(receiveUserProgress(nothingDone));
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

/** The text that belongs to an error of the identity network, and the code under which it has a page of its own. */
async function ndidError(code: number | string) {
  const { mapOnboarding } = await import('@/shared/texts/onboarding');
  if (code === 'ENC') return { words: text(mapOnboarding.errorCode30500) };
  const known = typeof code === 'number' && `errorCode${code}` in mapOnboarding ? code : 30000;
  const words = text(mapOnboarding[`errorCode${known}` as 'errorCode30000']);
  // Those in between ask for another provider, on the page that shows.
  return { words, page: known < 31100 || known > 31600 ? known : undefined };
}

/** The request to an identity provider to vouch for the customer. `quietly` its errors open no page and no alert. */
export function* getVerificationStatus(quietly = false) {
  const { data, errorCode, message } = yield* call(get<Answer<VerificationRecord>>, profilePaths.getreferenceCode);
  const refusal = data?.verificationErrors?.[0]?.errorCode;
  if (refusal) {
    const { words, page } = yield* call(ndidError, refusal);
    if (page && !quietly) go('NDID_Error_Message_All', { message: page });
    yield* put(setErrorMessage(words));
  } else if (!data && errorCode && !quietly) {
    yield* errorDetailsAlert(String(message ?? ''), (yield* call(ndidError, errorCode)).words);
  }
  return data;
}

function* followVerification(quietly = false) {
  const { referenceCode, verifyAttemptAt, verificationStatus, selectedIdpId } =
    (yield* getVerificationStatus(quietly)) ?? {};
  if (referenceCode) yield* put(receiveReferenceCode(referenceCode));
  if (verifyAttemptAt) yield* put(receiveVerifyAttempt(verifyAttemptAt));
  if (verificationStatus) yield* put(receiveVerificationStatus(verificationStatus));
  if (selectedIdpId) yield* put(receiveSelectedBank(selectedIdpId));
  if (verificationStatus === 'ACCEPTED') yield* saveIdentityProgress(true);
  if (verificationStatus === 'CLOSING' || verificationStatus === 'CANCELLED') yield* startAgain();
}

export const requestUserProgressSaga = () => behindLoader(readProgress);
export const verificationStatusSaga = () => behindLoader(followVerification);

/** A sign-in learns both and shows nothing of it. An identity that has just been confirmed goes into the record. */
export function* loadProgress() {
  yield* readProgress();
  yield* aside(followVerification, true);
}
