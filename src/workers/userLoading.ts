import { go } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { activityLog } from '@/services/activity';
import { authPaths, framePaths } from '@/services/authPaths';
import { customerPaths } from '@/services/customerPaths';
import { riskLevelOf, routeAfterSignIn } from '@/services/destination';
import { isDeviceRegistered, sendVerificationMail } from '@/services/devices';
import { get, patch, post, put as send } from '@/services/http';
import { identity } from '@/services/identity';
import { signOut } from '@/services/session';
import type { ConsentVersion, RiskAnswer } from '@/services/types';
import { text } from '@/shared/language';
import { isRealNumber } from '@/shared/mobileNumber';
import { requestPortfolio } from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { displayProgressBar, saveConsentVersion } from '@/store/slices/onboarding';
import { requestATSList } from '@/store/slices/orderWizards';
import { requestOnBoarding } from '@/store/slices/reference';
import { setFernlinkRiskProfile } from '@/store/slices/riskQuiz';
import {
  type pLogin,
  receive_unitholderMF,
  receive_unitholderPVD,
  type SessionState,
  setFernlinkFlag,
  setPdpa,
  setRegisteredDevice,
  setUser,
} from '@/store/slices/session';
import { receiveName } from '@/store/slices/softOnboarding';
import { all, aside, call, put, select } from './effects';
import {
  getExistingUserProfile,
  getPersonalDetailsSaga,
  getUnitholderIdSaga,
  getUserStatus,
  keepRiskLevel,
  newGetProfileDataAndDocumentsSaga,
} from './profile';
import { requestUserProgressSaga, verificationStatusSaga } from './progress';
import { remoteStorageSaga } from './session';

type User = Pick<SessionState, 'id' | 'username' | 'email' | 'userId'>;

function* getUserIsFromFernlink() {
  const { data } = yield* call(get<{ data: Partial<SessionState> }>, authPaths.isFernlinkUserEndpoint);
  if (data) yield* put(setFernlinkFlag(data));
}

function* getUserNameWithOktaAuth({ id }: User) {
  const { firstName } = yield* call(get<{ firstName: string }>, authPaths.oktaGetFirstName + encodeURIComponent(id));
  yield* put(receiveName(firstName ?? ''));
}

function* loadConsentVersions() {
  const versions = yield* call(get, authPaths.consentVersion);
  if (Array.isArray(versions)) yield* put(saveConsentVersion(versions as ConsentVersion[]));
}

interface Unitholder {
  unitholderType: string;
  unitholderNo: string;
  unitholderId: string;
  unitholderChannel?: string;
}

/** The accounts of a customer, by their kind. The provident-fund service looks for its member first. */
export function* getAllUnitholders({ username }: Pick<User, 'username'>) {
  const known = yield* call(sessionCredentials.get);
  yield* call(post, customerPaths.postUpsertMemberCode, { params: { UserName: username, Password: known?.password } });
  const { data } = yield* call(get<{ data: Unitholder[] }>, framePaths.customerUnitholders);
  const last = (type: string) => data?.findLast(({ unitholderType }) => unitholderType === type);
  const found = { pvd: last('PVD')?.unitholderNo ?? '', mf: last('MF')?.unitholderId ?? '' };
  if (data) {
    yield* put(receive_unitholderPVD(found.pvd));
    yield* put(receive_unitholderMF(found.mf));
  }
  return { ...found, hasChannel: Boolean(data?.[0]?.unitholderChannel) };
}

/** The profile that a customer of the web platform brings along. */
function* getUserRiskProfile() {
  if (!(yield* select(({ auth }) => auth.fromFernlink))) return;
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
    yield* put(showAlert({ type: 'error', title: '', message: title }));
  }
}

/** The account was approved: said once on each phone, unless the customer has read it elsewhere. */
function* checkApprovedNotification({ id }: User) {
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

/** What the activity log tells of the customer, and where codes go: nothing may stay of the customer before. */
async function keepPersonal(
  details: { email?: string; mobile?: string; firstName?: string; lastName?: string },
  email: string,
) {
  const { firstName, lastName, mobile } = details;
  await storage.write('Email', details.email || email);
  await storage.write('NAME', firstName || '-');
  await storage.write('LASTNAME', lastName || '-');
  if (mobile && isRealNumber(mobile)) await storage.write('MOBILE', mobile);
  else await storage.remove('MOBILE');
}

/** Sends a customer on whose phone the service knows; every other phone is confirmed first, by a code or by mail. */
function* checkDeviceRegister(user: User, registered: boolean, canTakeCode: boolean) {
  yield* put(setRegisteredDevice(registered));
  if (registered) return yield* call(routeAfterSignIn);
  if (canTakeCode) return go('Otp', { message: 'Feed' });
  const refcode = yield* call(sendVerificationMail, user);
  if (!refcode) {
    yield* call(signOut);
    const title = text({
      english: 'The verification link could not be sent. Please log in again.',
      thai: 'ส่งลิ้งก์ยืนยันไม่สำเร็จ กรุณาเข้าสู่ระบบอีกครั้ง',
    });
    return yield* put(showAlert({ type: 'error', title, message: '' }));
  }
  yield* call(storage.write, 'registerDeviceEmail', user.email);
  go('SuccessEmail', { username: user.email, data: 'VerifyExistUser', refcode });
  const title = text({
    english: 'A verification link has been sent to your email account.',
    thai: 'เราได้ส่งลิ้งก์ยืนยันบัญชี ไปที่อีเมลของท่าน',
  });
  yield* put(showAlert({ type: 'info', title, message: '' }));
}

/** Loads what the app has to know of a customer, side by side where it can, and leads them to their first page. */
export function* loadUser(user: User) {
  yield* put(setUser(user));
  // The level this phone knows is the first guess; the service's own takes its place as it comes.
  const guess = yield* call(storage.read, riskLevelOf(user.id));
  if (guess) yield* keepRiskLevel(guess);
  yield* call(getUserIsFromFernlink);
  const fromFernlink = yield* select(({ auth }) => auth.fromFernlink);
  if (fromFernlink) yield* call(getUserStatus);
  const migrated = fromFernlink && (yield* select(({ profileReducer }) => profileReducer.statusCode)) === '6';

  let registered = false;
  let hasChannel = false;
  yield* all([
    function* () {
      if (!migrated) return yield* call(newGetProfileDataAndDocumentsSaga);
      yield* all([getUnitholderIdSaga, getExistingUserProfile]);
      yield* call(getPersonalDetailsSaga);
    },
    function* () {
      const name = fromFernlink && identity.claims()?.name;
      if (name) yield* put(receiveName(name));
      else yield* call(getUserNameWithOktaAuth, user);
    },
    function* () {
      registered = yield* call(isDeviceRegistered);
    },
    function* () {
      ({ hasChannel } = yield* call(getAllUnitholders, user));
    },
    function* () {
      yield* call(requestUserProgressSaga);
      // An identity that has just been confirmed goes into the progress record.
      yield* call(verificationStatusSaga);
    },
  ]);

  const { profileReducer, onboardingReducer, auth } = yield* select((state) => state);
  const details = profileReducer.personalDetails ?? {};
  const reachable = isRealNumber(details.mobile);
  yield* call(keepPersonal, details, user.email);
  activityLog('log in : log in', JSON.stringify(user.username));
  const hasAccount = reachable && Boolean(profileReducer.unitholderId);
  yield* put(displayProgressBar(!hasAccount && Boolean(profileReducer.zuzaziveUserCreatedAt)));
  if (profileReducer.unitholderId) {
    yield* put(requestPortfolio());
    yield* put(requestATSList());
  }
  if (hasAccount && registered) yield* aside(checkApprovedNotification, user);
  if (!hasAccount) {
    yield* put(requestOnBoarding());
    yield* aside(remoteStorageSaga);
  }
  yield* aside(getUserRiskProfile);

  const isKnown =
    auth.convertedCustomer || onboardingReducer.progress.isKycCompleted || profileReducer.unitholderId || hasChannel;
  yield* call(checkDeviceRegister, user, registered, reachable && Boolean(isKnown));
}

/** The privacy consent counts as given on this phone only where the service has it on record. The feed asks for the rest. */
function* confirmPdpa() {
  if ((yield* call(storage.read, 'isSetPdpa')) === 'true') return;
  const { data } = yield* call(get<{ data: { status?: string } }>, authPaths.pdpaVerify);
  if (!data) return;
  if (data.status !== 'Y') {
    const version = yield* select(({ onboardingReducer }) => onboardingReducer.consentVersion[0]?.consentVersion);
    const consent = yield* call(send<{ data: unknown }>, framePaths.consentByConsentType, {
      params: { version, consentType: '1' },
    });
    if (!consent.data || consent.data === 'No Consent') return;
    yield* put(setPdpa({ agree: true }));
  }
  yield* call(storage.write, 'isSetPdpa', 'true');
}

export function* getPDPAInfo(user: User) {
  yield* all([loadConsentVersions, () => loadUser(user)]);
  yield* aside(confirmPdpa);
}

export function* postLoginSaga({ payload: { user } }: ReturnType<typeof pLogin>) {
  yield* call(loadUser, user as User);
}
