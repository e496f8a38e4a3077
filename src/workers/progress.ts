import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { milestoneOf } from '@/services/accountOpening';
import { customerPaths } from '@/services/customerPaths';
import { feedsFundsPaths } from '@/services/feedPaths';
import { get, put as save } from '@/services/http';
import { profilePaths } from '@/services/profilePaths';
import { allUnitholders } from '@/services/providentFund';
import type { Answer, CustomerProgress, VerificationRecord } from '@/services/types';
import { text } from '@/shared/language';
import type { RootState } from '@/store';
import { getProgress, getUnitholderId, isBeingVerified } from '@/store/selectors';
import { toggleRemoteStorageLoading } from '@/store/slices/feed';
import {
  displayProgressBar,
  receiveReferenceCode,
  receiveSelectedBank,
  receiveUserProgress,
  receiveVerificationStatus,
  receiveVerificationStatusSeven,
  receiveVerifyAttempt,
  setApproveProgress,
  setIdentityProgress,
  toggleLoader,
} from '@/store/slices/onboarding';
import { askAgain, setErrorMessage } from '@/store/slices/profile';
import { toggleAuthLoader } from '@/store/slices/session';
import { errorDetailsAlert } from './alerts';
import { aside, call, put, select, sideBySide, until, wait } from './effects';
import { remoteStorageSaga } from './session';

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

/** A page that asks waits behind the loader, and may have raised that of the session. */
export function* behindLoader(work: () => unknown) {
  yield* put(toggleLoader(true));
  try {
    yield* call(work);
  } finally {
    yield* put(toggleLoader(false));
    yield* put(toggleAuthLoader(false));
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

/** Keeps how far the account opening has come. */
export function* saveMilestone(milestone: number, nationality: string) {
  yield* put(toggleRemoteStorageLoading(true));
  const path = customerPaths.saveRemoteStorage.replace('{{key}}', 'progress');
  yield* call(save, path, { params: { data: JSON.stringify({ milestone, nationality }) } });
  yield* call(remoteStorageSaga);
}

/** After a request to a bank that came to nothing, the account opening begins again. Who has gone on since stays there. */
function* startAgain() {
  yield* call(remoteStorageSaga);
  const milestone = yield* select(milestoneOf);
  if (milestone === 9 || milestone === 10) yield* saveMilestone(0, 'THAI');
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

/** The same at the counter of a shop. What it doesn't know of says nothing against an identity that is proven. */
function* followCounter() {
  const id = yield* select(({ auth }) => auth.id);
  const { Status } = yield* call(get<{ Status: string }>, feedsFundsPaths.getCounterStatus + id);
  if (!Status) return;
  yield* call(storage.write, `${id}_SAGA_seven_response`, Status);
  yield* put(receiveVerificationStatusSeven(Status));
  if (Status === 'IS SUCCESS') yield* saveIdentityProgress(true);
}

export const requestUserProgressSaga = () => behindLoader(readProgress);
export const verificationStatusSaga = () => behindLoader(followVerification);
export const verificationStatusSevenSaga = () => behindLoader(followCounter);

/** A sign-in learns both and shows nothing of it. An identity that has just been confirmed goes into the record. */
export function* loadProgress() {
  yield* readProgress();
  yield* aside(followVerification, true);
}

/** Who waits for a bank's answer, and has said so, hears of it within seconds. */
const isWaiting = async (id: string) => (await storage.read(`${id}_ndid_confirmation`)) === 'WAITING';

/** Asks whoever verifies the identity, by the way that the customer has chosen. */
function* followIdentity() {
  const { auth, onboardingReducer } = yield* select((state) => state);
  const channel = onboardingReducer.progress.channel ?? '';
  if (channel === 'counter_service') return yield* call(followCounter);
  if (!['NDID', 'ndid', ''].includes(channel)) return;
  while (true) {
    yield* call(followVerification, true);
    const isUnderWay = yield* select(isBeingVerified);
    if (!isUnderWay || !(yield* call(isWaiting, auth.id))) return;
    yield* wait(10_000);
  }
}

/** What has become of the customer's accounts, and of the one that is being opened. Nothing of it shows a loader. */
export function* followOpeningSaga() {
  const isKnown = (state: RootState) => getUnitholderId(state) !== undefined && getProgress(state) !== undefined;
  if (!(yield* select(({ auth }) => auth.id))) return;
  yield* aside(allUnitholders);
  if (!(yield* select(isKnown))) yield* put(askAgain());
  yield* until(isKnown);
  if ((yield* select(getUnitholderId)) === null) yield* sideBySide([remoteStorageSaga, followIdentity]);
}

/** Tells the service of an application that only waits for its approval. */
export function* finishApplicationSaga() {
  const customerUuid = yield* select(({ auth }) => auth.id);
  yield* call(save, customerPaths.updateUnitholderCustomerStatus, {
    params: { customerUuid, customerStatus: 'KYC 7/7' },
  });
}

/** The customer has read that the account is open. */
export function* approvedAcknowledgeSaga() {
  yield* call(save, customerPaths.putUserProgressApprovedAcknowledge, { params: { approveStatus: true } });
  yield* put(displayProgressBar(false));
  yield* put(setApproveProgress(true));
}
