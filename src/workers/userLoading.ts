import { go } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { activityLog } from '@/services/activity';
import { confirmPrivacyNotice } from '@/services/consents';
import { get, post, reasonOf } from '@/services/http';
import { authPaths } from '@/services/paths/authPaths';
import { customerPaths } from '@/services/paths/customerPaths';
import { allUnitholders } from '@/services/pvd/providentFund';
import { keepRiskLevel, riskLevelOf } from '@/services/riskLevel';
import { routeAfterSignIn } from '@/services/session/destination';
import { isDeviceRegistered, sendVerificationMail } from '@/services/session/devices';
import { identity } from '@/services/session/identity';
import { giveUpSignIn } from '@/services/session/session';
import { text } from '@/shared/language';
import { isRealNumber } from '@/shared/mobileNumber';
import { forAnswer } from '@/shared/within';
import { getPhoneNumber, getProgress, getRealNumber, getUnitholderId, mustComplete } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { type pLogin, type SessionState, setRegisteredDevice, setUser } from '@/store/slices/session';
import { receiveName } from '@/store/slices/softOnboarding';
import { checkApprovedNotification } from './approval';
import { getUserIsFromFernlink, keepAsking, keepPersonal, loadForAccount, opensAccount } from './customer';
import { all, aside, awhile, call, insist, inTime, put, select, whileOnline } from './effects';
import {
  getExistingUserProfile,
  getPersonalDetailsSaga,
  getUnitholderIdSaga,
  getUserStatus,
  newGetProfileDataAndDocumentsSaga,
} from './profile';
import { loadProgress } from './progress';

type User = Pick<SessionState, 'id' | 'username' | 'email' | 'userId'>;
/** Shows the first page. */
type Lead = () => unknown;

/**
 * How long a sign-in waits for an answer that decides where it leads. For others it doesn't wait at all. But without some a known
 * phone counts as new, and a customer of the earlier systems as nobody: on a slow morning these come late for everybody at once,
 * and get as long as the client itself waits.
 */
const patience = 10_000;

function* getUserNameWithOktaAuth({ id }: User) {
  const { firstName } = yield* call(get<{ firstName: string }>, authPaths.oktaGetFirstName + encodeURIComponent(id));
  yield* put(receiveName(firstName ?? ''));
}

/** The accounts of a customer. The provident-fund service looks for its member first. */
function* getAllUnitholders({ username }: User) {
  const known = yield* call(sessionCredentials.get);
  const params = { UserName: username, Password: known?.password };
  yield* awhile(1000, post, customerPaths.postUpsertMemberCode, { params });
  return yield* insist(patience, allUnitholders);
}

/** Sends a customer on whose phone the service knows; every other phone is confirmed first, by a code or by mail. */
function* checkDeviceRegister(user: User, registered: boolean, canTakeCode: boolean, lead: Lead) {
  yield* put(setRegisteredDevice(registered));
  if (registered) return yield* call(lead);
  if (canTakeCode) return go('Otp', { message: 'Feed' });
  const email = yield* select(({ auth }) => auth.email);
  const refcode = yield* call(sendVerificationMail, { ...user, email });
  if (!refcode) return yield* call(giveUpSignIn, reasonOf());
  yield* call(storage.write, 'registerDeviceEmail', email);
  go('SuccessEmail', { username: email, data: 'VerifyExistUser', refcode });
  const title = text({
    english: 'A verification link has been sent to your email account.',
    thai: 'เราได้ส่งลิ้งก์ยืนยันบัญชี ไปที่อีเมลของท่าน',
  });
  yield* put(showAlert({ type: 'info', title, message: '' }));
}

/** The level this phone knows is the first guess. That there is none only the service may say, each time anew. */
function* guessRiskLevel({ id }: User) {
  const guess = yield* call(storage.read, riskLevelOf(id));
  if (guess) yield* call(keepRiskLevel, guess);
}

/** The profile, from the service that has it, and what the first pages show of it. */
function* loadProfile(user: User) {
  yield* inTime(patience / 2, () => insist(patience, getUserIsFromFernlink));
  const fromFernlink = yield* select(({ auth }) => auth.fromFernlink);
  const name = fromFernlink && identity.claims()?.name;
  if (name) yield* put(receiveName(name));
  else yield* aside(getUserNameWithOktaAuth, user);

  if (fromFernlink) yield* insist(patience, getUserStatus);
  if (yield* select(mustComplete)) {
    yield* all([() => insist(patience, getUnitholderIdSaga), getExistingUserProfile]);
    yield* insist(patience, getPersonalDetailsSaga);
  } else yield* call(newGetProfileDataAndDocumentsSaga);

  const details = yield* select(({ profileReducer }) => profileReducer.personalDetails);
  yield* call(keepPersonal, details ?? {}, user.email);
  activityLog('log in : log in', JSON.stringify(user.username));
  yield* call(loadForAccount);
}

/** Asks side by side all that decides where a sign-in leads. What doesn't answer in time counts as unknown. */
function* findOut(user: User) {
  const progress = yield* aside(loadProgress);
  const [registered = false, accounts, profile] = yield* all([
    () => inTime(forAnswer, () => insist(forAnswer, isDeviceRegistered)),
    () => inTime(patience, getAllUnitholders, user),
    () => awhile(patience, loadProfile, user),
  ]);
  // Whether an application has been handed in matters only to a new phone.
  if (!registered) yield* inTime(patience / 2, () => progress.toPromise());
  // So does the number that takes its code: whoever can't open their mailbox would stay outside without it.
  const lacksNumber = !registered && (yield* select(getRealNumber)) === undefined;
  if (lacksNumber) yield* inTime(patience, () => profile.toPromise());
  const state = yield* select((current) => current);
  const isKnown =
    state.auth.convertedCustomer ||
    getProgress(state)?.isKycCompleted ||
    getUnitholderId(state) ||
    accounts?.[0]?.unitholderChannel;
  return { registered, canTakeCode: isRealNumber(getPhoneNumber(state)) && Boolean(isKnown) };
}

/** Loads what the app has to know of a customer, and leads them to their first page. */
export function* loadUser(user: User, lead: Lead = routeAfterSignIn) {
  yield* put(setUser(user));
  yield* call(keepPersonal, {}, user.email);
  yield* guessRiskLevel(user);
  const found = yield* whileOnline(findOut, user);
  if (!found) return yield* call(giveUpSignIn, reasonOf());
  yield* aside(keepAsking);
  if (found.registered && (yield* select(opensAccount)) === false) yield* aside(checkApprovedNotification);
  yield* call(checkDeviceRegister, user, found.registered, found.canTakeCode, lead);
}

export function* getPDPAInfo(user: User, lead?: Lead) {
  yield* put(setUser(user));
  yield* aside(confirmPrivacyNotice);
  yield* call(loadUser, user, lead);
}

export function* postLoginSaga({ payload: { user } }: ReturnType<typeof pLogin>) {
  yield* call(loadUser, user as User);
}
