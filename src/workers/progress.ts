import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { milestoneOf } from '@/services/account-opening/accountOpening';
import { API_KYC_7_7 } from '@/services/account-opening/applicationStatus';
import { isWithdrawn } from '@/services/account-opening/ndid';
import { findsNothing, get, getIfAny, put as send } from '@/services/http';
import { outcomeOf } from '@/services/outcome';
import { customerPaths } from '@/services/paths/customerPaths';
import { feedsFundsPaths } from '@/services/paths/feedPaths';
import { profilePaths } from '@/services/paths/profilePaths';
import { allUnitholders } from '@/services/pvd/providentFund';
import type { Answer, CustomerProgress, VerificationRecord } from '@/services/types';
import { text } from '@/shared/language';
import { type RootState, store } from '@/store';
import { getProgress, getUnitholderId, isBeingVerified } from '@/store/selectors';
import { toggleRemoteStorageLoading } from '@/store/slices/feed';
import { getActiveRouteName } from '@/store/slices/navigation';
import {
  displayProgressBar,
  receiveReferenceCode,
  receiveSelectedBank,
  receiveUserProgress,
  receiveVerificationStatus,
  receiveVerificationStatusSeven,
  receiveVerifyAttempt,
  type saveProgressChannel,
  setApproveProgress,
  setIdentityProgress,
  type setIdentityStatusApi,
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
  const answer = yield* call(getIfAny<CustomerProgress>, customerPaths.getUserProgress);
  const { data } = answer;
  if (data && Object.keys(data).length > 0) yield* put(receiveUserProgress(data));
  else if (findsNothing(answer)) {
    yield* call(send, customerPaths.putUserProgress, { params: { progress: '0' } });
    yield* put(receiveUserProgress(nothingDone));
  }
}

/** The way in which the customer wants to prove who they are. */
export function* saveProgressChannelSaga({ payload: channel }: ReturnType<typeof saveProgressChannel>) {
  yield* call(send, customerPaths.putUserProgressChannel, { params: { channel } });
}

export const setIdentityStatusSaga = ({ payload }: ReturnType<typeof setIdentityStatusApi>) =>
  saveIdentityProgress(payload);

function* saveIdentityProgress(identityStatus: boolean) {
  yield* call(send, customerPaths.putUserProgressIdentity, { params: { identityStatus } });
  yield* put(setIdentityProgress(identityStatus));
}

/** The application is filled in, and handed in. */
export const noteKyc = () => call(send, customerPaths.putUserProgressKYC, { params: { kycStatus: true } });

/** Keeps how far the account opening has come, and tells whether the service has it. */
export function* saveMilestone(milestone: number | string, nationality: string) {
  yield* put(toggleRemoteStorageLoading(true));
  const path = customerPaths.saveRemoteStorage.replace('{{key}}', 'progress');
  const answer = yield* call(send, path, { params: { data: JSON.stringify({ milestone, nationality }) } });
  yield* call(remoteStorageSaga);
  return outcomeOf(answer as object) === 'saved';
}

/** After a request to a bank that came to nothing, the account opening begins again. Who has gone on since stays there. */
export function* startAgain() {
  yield* call(remoteStorageSaga);
  const milestone = yield* select(milestoneOf);
  if (milestone === 9 || milestone === 10) yield* saveMilestone(0, 'THAI');
}

/** The text that belongs to an error of the identity network, and the code under which it has a page of its own. */
export async function ndidError(code: number | string) {
  const { mapOnboarding } = await import('@/shared/texts/onboarding');
  if (code === 'ENC') return { words: text(mapOnboarding.errorCode30500) };
  const known = typeof code === 'number' && `errorCode${code}` in mapOnboarding ? code : 30000;
  const words = text(mapOnboarding[`errorCode${known}` as 'errorCode30000']);
  // Those in between ask for another provider, on the page that shows.
  return { words, page: known < 31100 || known > 31600 ? known : undefined };
}

/** The page of an error, unless it shows already. Opening it withdraws the request. */
const openError = (message: number) =>
  getActiveRouteName(store.getState()) === 'NDID_Error_Message_All' || go('NDID_Error_Message_All', { message });

/** Who hears of what is wrong with a request: its own page, for a customer who waits; an alert as well, for one who asks. */
type Hearing = 'nobody' | 'waiting' | 'asking';

/** The request to an identity provider to vouch for the customer. */
export function* getVerificationStatus(hearing: Hearing = 'asking') {
  const { data, errorCode, message } = yield* call(get<Answer<VerificationRecord>>, profilePaths.getreferenceCode);
  const refusal = data?.verificationErrors?.[0]?.errorCode;
  if (refusal) {
    const { words, page } = yield* call(ndidError, refusal);
    if (page && hearing !== 'nobody') openError(page);
    yield* put(setErrorMessage(words));
  } else if (!data && errorCode && hearing === 'asking') {
    yield* errorDetailsAlert(String(message ?? ''), (yield* call(ndidError, errorCode)).words);
  }
  return data;
}

export function* followVerification(hearing?: Hearing) {
  const record = yield* getVerificationStatus(hearing);
  const { referenceCode, verifyAttemptAt, verificationStatus, selectedIdpId } = record ?? {};
  const isOver = isWithdrawn(verificationStatus);
  if (referenceCode) yield* put(receiveReferenceCode(referenceCode));
  // Nobody waits any more for the answer to a request that was withdrawn.
  if (verifyAttemptAt) yield* put(receiveVerifyAttempt(isOver ? '' : verifyAttemptAt));
  if (verificationStatus) yield* put(receiveVerificationStatus(verificationStatus));
  if (selectedIdpId) yield* put(receiveSelectedBank(selectedIdpId));
  if (verificationStatus === 'ACCEPTED') yield* saveIdentityProgress(true);
  if (isOver) yield* startAgain();
  return record;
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
export const verificationStatusSaga = () => behindLoader(() => followVerification());
export const verificationStatusSevenSaga = () => behindLoader(followCounter);

/** A sign-in learns both and shows nothing of it. An identity that has just been confirmed goes into the record. */
export function* loadProgress() {
  yield* readProgress();
  yield* aside(followVerification, 'nobody');
}

/** Who waits for a bank's answer, and has said so or watches the countdown, hears of it within seconds. */
const isWaiting = async (id: string) =>
  getActiveRouteName(store.getState()) === 'VerifyBank' ||
  (await storage.read(`${id}_ndid_confirmation`)) === 'WAITING';

/** Asks whoever verifies the identity, by the way that the customer has chosen. */
function* followIdentity() {
  const { auth, onboardingReducer } = yield* select((state) => state);
  const channel = onboardingReducer.progress.channel ?? '';
  if (channel === 'counter_service') return yield* call(followCounter);
  if (!['NDID', 'ndid', ''].includes(channel)) return;
  while (true) {
    yield* call(followVerification, 'waiting');
    const isUnderWay = yield* select(isBeingVerified);
    if (!isUnderWay || !(yield* call(isWaiting, auth.id))) return;
    yield* wait(8000);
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
  yield* call(API_KYC_7_7);
}

/** The customer has read that the account is open. */
export function* approvedAcknowledgeSaga() {
  yield* call(send, customerPaths.putUserProgressApprovedAcknowledge, { params: { approveStatus: true } });
  yield* put(displayProgressBar(false));
  yield* put(setApproveProgress(true));
}
