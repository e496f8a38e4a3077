import { reset } from '@/navigation/go';
import { answerPrivacyNotice } from '@/services/consents';
import { findsNothing, get, getIfAny } from '@/services/http';
import { authPaths } from '@/services/paths/authPaths';
import { customerPaths } from '@/services/paths/customerPaths';
import { isSignedIn } from '@/services/session/destination';
import { gateway } from '@/services/session/gateway';
import { signOut } from '@/services/session/session';
import { getName } from '@/store/selectors';
import { type FeedState, setRemoteStarage, toggleRemoteStorageLoading } from '@/store/slices/feed';
import { requestATSList } from '@/store/slices/orderWizards';
import { getProfileData } from '@/store/slices/profile';
import { requestOnBoarding } from '@/store/slices/reference';
import { type setPdpa, toggleAuthLoader } from '@/store/slices/session';
import { receiveName } from '@/store/slices/softOnboarding';
import { call, put, select } from './effects';

/** Goes on with a session whose token the service still knows. */
export function* checkTokenSaga() {
  yield* put(toggleAuthLoader(true));
  try {
    const auth = yield* select((state) => state.auth);
    if (!auth.access_token) return;
    const customer = yield* call(gateway.customerOf, auth);
    // A phone that waits for its confirmation is not let in by a living token.
    if (!customer || !isSignedIn()) return;
    reset('Main2');
    if (!(yield* select(getName))) yield* call(fetchUserFirstName, customer);
    yield* put(getProfileData());
    yield* put(requestOnBoarding());
    yield* put(requestATSList());
  } finally {
    yield* put(toggleAuthLoader(false));
  }
}

function* fetchUserFirstName(userId: string) {
  const path = authPaths.userNameEndpoint + encodeURIComponent(userId);
  const { response } = yield* call(get<{ response: { firstName?: string } }>, path);
  if (response?.firstName) yield* put(receiveName(response.firstName));
}

export function* logOutSaga() {
  yield* call(signOut);
}

export function* setPdpaSaga({ payload }: ReturnType<typeof setPdpa>) {
  yield* call(answerPrivacyNotice, payload.agree);
}

/** Reads how far the account opening has come. That nothing is stored is an answer as well. */
export function* remoteStorageSaga() {
  const path = customerPaths.saveRemoteStorage.replace('{{key}}', 'progress');
  const answer = yield* call(getIfAny<FeedState['remoteStorageData']>, path);
  const isAnswer = Boolean(answer.data) || findsNothing(answer);
  yield* put(isAnswer ? setRemoteStarage(answer.data ?? {}) : toggleRemoteStorageLoading(false));
  return isAnswer;
}
