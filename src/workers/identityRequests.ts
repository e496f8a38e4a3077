import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { isHandedIn, tellHandedIn } from '@/services/account-opening/handedIn';
import { askProviderRecord } from '@/services/account-opening/identityRecord';
import { isWithdrawn, openRequest } from '@/services/account-opening/ndid';
import { get, reasonOf, put as send } from '@/services/http';
import { customerPaths } from '@/services/paths/customerPaths';
import { profilePaths } from '@/services/paths/profilePaths';
import type { Answer, VerificationRecord } from '@/services/types';
import { text } from '@/shared/language';
import { connectionError } from '@/shared/texts/errors';
import { isOffline, showAlert } from '@/store/slices/global';
import {
  getFinnetResponse,
  isFinnetBanks,
  receiveVerificationStatus,
  type requestBanks,
  saveProgress,
  type sendIdpValue,
} from '@/store/slices/onboarding';
import { setErrorMessage } from '@/store/slices/profile';
import { errorDetailsAlert } from './alerts';
import { call, insist, put, select, whileOnline } from './effects';
import { behindLoader, followVerification, ndidError, startAgain } from './progress';
import { banksWorkerSaga, getNumberIdSaga } from './reference';

const isRunning = ({ verificationStatus = '' }: VerificationRecord = {}) =>
  ['CREATED', 'PENDING', 'ACCEPTED'].includes(verificationStatus);

/**
 * Asks the provider that the customer has chosen. It is asked once: where the answer is lost, the request itself tells
 * whether it runs since. Only one page opens, after both have been heard. Who comes back to ask after a withdrawal needs a
 * new request.
 */
function* askProvider({ idpId, bypassIdentityCheck }: ReturnType<typeof sendIdpValue>['payload']) {
  const isHere = noteHere();
  if (yield* call(isHandedIn)) return yield* call(tellHandedIn);
  yield* put(setErrorMessage(null));
  if (isWithdrawn(yield* select(({ onboardingReducer }) => onboardingReducer.verificationStatus))) {
    yield* call(openRequest);
  }
  const before = yield* select(({ onboardingReducer }) => onboardingReducer.verifyAttempt);
  const identifier = yield* whileOnline(getNumberIdSaga);
  if (!identifier && (yield* select(isOffline))) {
    return yield* put(showAlert(reasonOf()));
  }
  // On another phone the card isn't known yet: no provider is asked about nobody.
  if (!identifier) return isHere() ? go('VerifyByNDID') : undefined;
  const params = { namespace: 'citizen_id', identifier, idpId, bypassIdentityCheck };
  const answer = yield* call(send<Answer<VerificationRecord>>, customerPaths.putVerifyIdentity, { params });
  const record = yield* insist(10_000, followVerification, 'nobody');

  const error = record?.verificationErrors?.[0]?.errorCode;
  const page = error && (yield* call(ndidError, error)).page;
  if (page) return go('NDID_Error_Message_All', { message: page });
  const isLost = !answer.data && !answer.errorCode;
  const runsSince = isRunning(record) && record?.verifyAttemptAt !== before;
  const isAsked = !error && (answer.data || (isLost && runsSince));
  yield* put(getFinnetResponse(isAsked ? 'success' : 'fail'));
  yield* put(saveProgress({ milestone: isAsked ? 10 : 9, nationality: 'THAI' }));
  go(isAsked ? 'VerifyBank' : 'UnableToProceed', isAsked ? undefined : { error: '', step: '' });
}
export const sendIdpValueSaga = ({ payload }: ReturnType<typeof sendIdpValue>) =>
  behindLoader(() => askProvider(payload));

/** The list of providers, when it is wanted. */
export const requestBanksSaga = ({ payload: isWanted }: ReturnType<typeof requestBanks>) =>
  behindLoader(function* () {
    const answer = isWanted && (yield* call(banksWorkerSaga));
    if (answer && !answer.data && (answer.message || answer.errorCode)) yield* put(isFinnetBanks(false));
  });

function* closeRequest() {
  const answer = yield* call(get<Answer<VerificationRecord>>, profilePaths.getCloseVerificationRequest);
  const { data, message } = answer;
  if (message) yield* errorDetailsAlert(reasonOf(answer));
  const status = data?.verificationStatus;
  if (!status) return;
  yield* put(receiveVerificationStatus(status));
  if (isWithdrawn(status)) yield* startAgain();
}
export const closeVerificationRequestSaga = () => behindLoader(closeRequest);

const unavailable = {
  english: 'Server Unavailable ...Request failed',
  thai: connectionError.thai,
};

/** What the identity provider has told of the customer; it fills the forms. */
export function* readIdentityData(quietly = false) {
  const { errorCode } = yield* call(askProviderRecord);
  if (errorCode === 'ENC' && !quietly) yield* errorDetailsAlert(text(unavailable));
}
/** Nobody waits for it: the customer goes on to the photographs, and the forms ask by themselves for what is missing. */
export const requestIdentityDataSaga = () => readIdentityData();
