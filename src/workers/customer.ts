import { CANCEL } from 'redux-saga';
import { onReturn } from '@/platform/onReturn';
import { storage } from '@/platform/storage';
import { get } from '@/services/http';
import { authPaths } from '@/services/paths/authPaths';
import { allUnitholders } from '@/services/pvd/providentFund';
import type { PersonalDetails, RiskAnswer } from '@/services/types';
import { text } from '@/shared/language';
import { isRealNumber } from '@/shared/mobileNumber';
import type { RootState } from '@/store';
import { getProgress, getRiskLevel, getStatusCode, getUnitholderId } from '@/store/selectors';
import { requestPortfolio } from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { displayProgressBar } from '@/store/slices/onboarding';
import { requestATSList } from '@/store/slices/orderWizards';
import { askAgain, askedAgain } from '@/store/slices/profile';
import { requestOnBoarding } from '@/store/slices/reference';
import { setFernlinkRiskProfile } from '@/store/slices/riskQuiz';
import { type SessionState, setFernlinkFlag } from '@/store/slices/session';
import { aside, call, inTime, put, select, sideBySide, until } from './effects';
import { readIdentityData } from './identityRequests';
import * as profile from './profile';
import { readProgress } from './progress';
import { remoteStorageSaga } from './session';

const detailsOf = ({ profileReducer }: RootState) => profileReducer.personalDetails;

/** What the activity log tells of the customer, and where codes go: nothing may stay of the customer before. */
export async function keepPersonal({ firstName, lastName, mobile, email }: PersonalDetails, username: string) {
  await storage.write('Email', email || username);
  await storage.write('NAME', firstName || '-');
  await storage.write('LASTNAME', lastName || '-');
  if (mobile && isRealNumber(mobile)) await storage.write('MOBILE', mobile);
  else await storage.remove('MOBILE');
}

/** Whether the customer has yet to open an account, or to give a number that takes codes. Undefined while nobody knows. */
export function opensAccount(state: RootState) {
  const [account, details] = [getUnitholderId(state), detailsOf(state)];
  if (account === undefined) return undefined;
  return account === null || (details !== undefined && !isRealNumber(details.mobile));
}

/** What is loaded next depends on the account. While nobody knows of it, it waits. */
export function* loadForAccount() {
  const isOpening = yield* select(opensAccount);
  if (isOpening === undefined) return;
  const createdAt = yield* select(({ profileReducer }) => profileReducer.zuzaziveUserCreatedAt);
  yield* put(displayProgressBar(isOpening && Boolean(createdAt)));
  if (yield* select(getUnitholderId)) {
    yield* put(requestPortfolio());
    yield* put(requestATSList());
  }
  if (isOpening) {
    yield* aside(readIdentityData, true);
    yield* put(requestOnBoarding());
    yield* aside(remoteStorageSaga);
  }
}

/** The risk profile that a customer of the web platform brings along. */
function* getUserRiskProfile() {
  const { data, error } = yield* call(
    get<{ data: { expireDate: string | null; answers: RiskAnswer[] } }>,
    authPaths.riskProfileFernlinkUserEndpoint,
  );
  if (data) {
    const { expireDate, answers } = data;
    const riskIsExpired_Fernlink = !expireDate || Date.parse(expireDate) < Date.now();
    yield* put(setFernlinkRiskProfile({ expireDate, answers, riskIsExpired_Fernlink }));
  } else if (error) {
    const title = text({
      english: "Failed to get Fernlink user's risk profile.",
      thai: 'ไม่สามารถโหลดระดับความเสี่ยงของผู้ใช้งานได้',
    });
    yield* put(showAlert(title));
  }
}

export function* getUserIsFromFernlink() {
  const { data } = yield* call(get<{ data: Partial<SessionState> }>, authPaths.isFernlinkUserEndpoint);
  if (!data) return;
  const fromFernlink = Boolean(data.fromFernlink);
  yield* put(setFernlinkFlag({ ...data, fromFernlink }));
  if (fromFernlink) yield* aside(getUserRiskProfile);
  return data;
}

/** While the web platform keeps the customer's record, it knows the level. */
function* findRiskLevel() {
  if ((yield* select(getStatusCode)) === '6') yield* call(profile.getExistingUserProfile, true);
  else yield* call(profile.getRiskLevelSaga);
}

function* findPersonalDetails() {
  const details = yield* call(profile.getPersonalDetailsSaga);
  if (details) yield* call(keepPersonal, details, yield* select(({ auth }) => auth.username));
}

/** What the app has to know of a customer, each with what asks for it. What is undefined is unknown. */
const questions: [read: (state: RootState) => unknown, ask: () => unknown][] = [
  [({ auth }) => auth.fromFernlink, getUserIsFromFernlink],
  [getUnitholderId, profile.getUnitholderIdSaga],
  [getStatusCode, profile.getUserStatus],
  [getRiskLevel, findRiskLevel],
  [getProgress, readProgress],
  [({ auth }) => auth.accounts, allUnitholders],
  [detailsOf, findPersonalDetails],
];
const unanswered = (state: RootState) => (state.auth.id ? questions.filter(([read]) => read(state) === undefined) : []);

/** Asks once for all that is still unknown. */
export function* askAgainSaga() {
  const before = yield* select((state) => state);
  yield* sideBySide(unanswered(before).map(([, ask]) => ask));
  if (getUnitholderId(before) === undefined) yield* call(loadForAccount);
  yield* put(askedAgain());
}

/** The next time that the app comes to the front. */
function nextReturn() {
  let stop = () => {};
  const returned = new Promise<void>((resolve) => {
    stop = onReturn(resolve);
  });
  return Object.assign(returned.finally(stop), { [CANCEL]: stop });
}

const soon = [2000, 8000, 30_000];

/**
 * What a sign-in could not learn is asked again soon, and each time the app comes back. No timer asks for ever: that would
 * keep a session alive that nobody uses.
 */
export function* keepAsking() {
  for (let tries = 0; (yield* select(unanswered)).length > 0; tries++) {
    const pause = soon[tries];
    if (pause) yield* inTime(pause, nextReturn);
    else yield* call(nextReturn);
    yield* put(askAgain());
    yield* until(({ profileReducer }) => !profileReducer.asksAgain);
  }
}
