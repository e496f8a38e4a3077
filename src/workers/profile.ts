import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { fromPlatform, type PlatformProfile } from '@/services/conversion/fromPlatform';
import { get } from '@/services/http';
import { profilePaths as paths } from '@/services/paths/profilePaths';
import { keepRiskLevel } from '@/services/riskLevel';
import type { Address, CustomerDocument, CustomerRecord, PersonalDetails, RiskAnswer } from '@/services/types';
import { text } from '@/shared/language';
import { bringsFunds, getRiskLevel, getStatusCode, getUnitholderId, isConverting } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { toggleLoader } from '@/store/slices/onboarding';
import {
  type getProfileData,
  type ProfileOptions,
  type ProfileState,
  profileReloaded,
  receiveData,
  receiveDocuments,
} from '@/store/slices/profile';
import { saveRiskFXStatus, toggleRiskLevelLoader } from '@/store/slices/riskQuiz';
import { saveEmail } from '@/store/slices/session';
import { aside, call, insist, put, select, sideBySide } from './effects';
import * as lists from './reference';

const fernlinkFailed = {
  english: "Failed to get Fernlink user's profile.",
  thai: 'ไม่สามารถโหลดโปรไฟล์ของลูกค้า Fernlink ได้',
};

const keep = <Name extends keyof ProfileState>(name: Name, data: ProfileState[Name]) =>
  put(receiveData({ name, data } as Parameters<typeof receiveData>[0]));

/** How often each section was corrected here. */
const corrections = new Map<keyof ProfileState, number>();
const correctionsOf = (name: keyof ProfileState) => corrections.get(name) ?? 0;

/** Keeps what was just saved. What was asked before tells the old, and comes too late. */
export function* keepSaved(saved: Partial<ProfileState>) {
  for (const name of Object.keys(saved) as (keyof ProfileState)[]) {
    corrections.set(name, correctionsOf(name) + 1);
    yield* keep(name, saved[name]);
  }
}

/**
 * What a section of the profile holds; undefined when the service doesn't tell. That there is nothing counts once it has been
 * said twice: one odd answer would hide what there is, and a correction would overwrite it.
 */
function* ask<Data>(path: string) {
  const first = yield* call(get<{ data: Data | null }>, path);
  if (first.data !== null) return first.data;
  const { data } = yield* call(get<{ data: Data | null }>, path);
  return data === null ? ({} as Data) : data;
}

/** Loads one section of the profile, and gives it. Without an answer the section stays as it was. */
const section = <Name extends keyof ProfileState>(
  path: string,
  name: Name,
  read: (data: never) => ProfileState[Name] = (data) => data,
) =>
  function* () {
    const before = correctionsOf(name);
    const data = yield* ask<never>(path);
    if (data && correctionsOf(name) === before) yield* keep(name, read(data));
    return data;
  };

// A record without the field says that there is none.
export const getUserStatus = section(paths.getStatus, 'statusCode', (data: CustomerRecord) => data.statusCode ?? '');
export const getOccupationDetailsSaga = section(paths.getOccupationDetails, 'occupationDetails');
export const getOnboardingSurveySaga = section(paths.getOnboardingSurveyDetails, 'onboardingSurvey');
export const getSpouseSaga = section(paths.getSpouseDetails, 'spouse');
export const getChildrenSaga = section(paths.getChildrenDetails, 'children', (children) => ({
  children: Array.isArray(children) ? children : [],
}));
export const getBusinessTypesSaga = section(paths.getBusinessTypesData, 'businessTypesData');
export const getBankDetailsSaga = section(paths.getBankDetails, 'bankDetails');

export function* getUnitholderIdSaga() {
  const { data } = yield* call(get<{ data: CustomerRecord }>, paths.getUnitholderId);
  if (!data) return;
  yield* keep('unitholderId', data.unitholderId ?? '');
  yield* keep('zuzaziveUserCreatedAt', data.createdAt ?? '');
  return data;
}

type ListWorker = (place: { provinceCode?: string; districtCode?: string }) => unknown;

type AddressName = `${string}Address` & keyof ProfileState;

/** The lists behind an address come first: a form that shows it finds its district and post code in them. */
function* loadPlaces({ provinceCode, districtCode }: Address, works: ListWorker[]) {
  if (provinceCode) yield* sideBySide(works.map((work) => () => work({ provinceCode, districtCode })));
}
const addressSection = (path: string, name: AddressName, ...works: ListWorker[]) =>
  function* () {
    const before = correctionsOf(name);
    const data = yield* ask<Address>(path);
    if (!data) return undefined;
    yield* loadPlaces(data, works);
    if (correctionsOf(name) === before) yield* keep(name, data);
    return data;
  };

export const getContactAddressSaga = addressSection(
  paths.getContactAddressDetails + paths.addressQuery,
  'contactAddress',
  lists.districtsCurrentWorkerSaga,
  lists.postcodesCurrentSaga,
);
export const getResidentialAddressSaga = addressSection(
  paths.getResidentialAddressDetails + paths.addressQuery,
  'residentialAddress',
  lists.districtsWorkerSaga,
  lists.postcodesWorkerSaga,
);
export const getWorkplacelAddressSaga = addressSection(
  paths.getWorkplaceAddressDetails,
  'workplaceAddress',
  lists.districtsWorkplaceWorkerSaga,
  lists.postcodesWorkplaceSaga,
);
export const getMailingAddressSaga = addressSection(
  paths.getMailingAddressDetails,
  'mailingAddress',
  lists.districtsMailingSaga,
);

/**
 * The risk level in the customer's own record, "" without one, undefined when the service could not say. Where the web
 * platform still keeps the record, a level that is missing here says nothing: the one that it knows stays.
 */
export function* getRiskLevelSaga() {
  yield* put(toggleRiskLevelLoader(true));
  try {
    const { data } = yield* call(get<{ data: CustomerRecord }>, paths.getRiskLevel);
    if (!data) return;
    const level = String(data.risk?.level ?? '');
    if (!level && (yield* select(getStatusCode)) === undefined) yield* call(getUserStatus);
    const status = yield* select(getStatusCode);
    if (level || (status !== undefined && status !== '6')) yield* call(keepRiskLevel, level);
    return level;
  } finally {
    yield* put(toggleRiskLevelLoader(false));
  }
}

/** The twelfth question of the risk profile asks about foreign currencies; its answer 2 accepts their risk. */
export function* getRiskFXStatusSaga() {
  const { data } = yield* call(get<{ data: { answers: RiskAnswer[] } }>, paths.oktagetRiskAnswers);
  const accepted = data?.answers?.[11]?.answers[0];
  if (accepted) yield* put(saveRiskFXStatus(Number(accepted.id) === 2 ? 'Y' : 'N'));
}

/** The passport comes first, and the proof of income before the bank book. */
const place = ({ typeCode }: CustomerDocument) => ({ 7: 0, 5: 3.5 })[Number(typeCode)] ?? Number(typeCode);

export function* getDocumentsSaga() {
  const { data } = yield* call(get<{ data: CustomerDocument[] }>, paths.getDocumentsDetails);
  if (data) yield* put(receiveDocuments([...data].sort((one, other) => place(one) - place(other))));
  return data;
}

/** A picture that has just gone up shows at once: the list of documents may come late, or not at all. */
export function* keepDocument(typeCode: string, url: string) {
  const documents = yield* select(({ profileReducer }) => profileReducer.documents);
  const document = { typeCode, statusCode: '1', url };
  const isNew = documents.every((each) => each.typeCode !== typeCode);
  const all = documents.map((each) => (each.typeCode === typeCode ? document : each));
  yield* put(receiveDocuments(isNew ? [...all, document] : all));
}

/** The record of somebody who has yet to come along begins with their login name in place of an address. */
const isAddress = (email: string) =>
  select((state) => !isConverting(state) || email.toLowerCase() !== state.auth.username.toLowerCase());

interface AfterSignature {
  isFromSendSignature?: boolean;
  /** Whether the page where it was signed is still in front: whoever has gone on is not called back. */
  isHere?: () => boolean;
  isSave?: boolean;
}

/** The signature has arrived, but not what leads on from it. */
const tellUnsigned = () => go('RetryProcessModal', { errorCode: '!!..' });

/** Loads the personal details, and gives them. After the signature it leads on to the page that comes next. */
export function* getPersonalDetailsSaga({ isFromSendSignature, isSave, isHere }: AfterSignature = {}) {
  const before = correctionsOf('personalDetails');
  const { data } = yield* call(get<{ data: PersonalDetails }>, paths.getPersonalDetails);
  if (data && correctionsOf('personalDetails') === before) yield* keep('personalDetails', data);
  if (data?.email && (yield* isAddress(data.email))) yield* put(saveEmail(data.email));
  if (!isFromSendSignature || !isHere?.()) return data;
  if (!data) return void tellUnsigned();
  if (isSave) go('Feed');
  else if (yield* select(bringsFunds)) go('Risk_level_your_accept');
  else go('Otp', { message: '' });
  return data;
}

/** One signed application opens the notice once, however often its data is loaded. */
let dopaModalShown = false;

/** The same for an application that the civil register has a say in. */
export function* getPersonalDetailsWithDopaCheckSaga({ isFromSendSignature, isSave, isHere }: AfterSignature = {}) {
  const { data, errorCode } = yield* call(get<{ data: PersonalDetails; errorCode: string }>, paths.getPersonalDetails);
  const refused = data?.dopaSuccess === false;
  if (errorCode === 'EDOPAR' || (refused && data.dopaRunAt)) return go('UnableToProceed');
  if (errorCode === 'EDOPAF' || refused) {
    if (!dopaModalShown) go('Modal');
    dopaModalShown = true;
    return;
  }
  if (data) yield* keep('personalDetails', data);
  if (!isFromSendSignature || !isHere?.()) return;
  if (!data) tellUnsigned();
  else if (isSave) go('Feed');
  else go('Otp', { message: '' });
}

const family = [getSpouseSaga, getChildrenSaga];
const addresses = [getContactAddressSaga, getResidentialAddressSaga, getWorkplacelAddressSaga, getMailingAddressSaga];
const account = [getUserStatus, getBankDetailsSaga, getUnitholderIdSaga, getDocumentsSaga];
const answers = [getOccupationDetailsSaga, getOnboardingSurveySaga, getBusinessTypesSaga];

/** What an application goes on from. Its forms ask for the lists of their places by themselves. */
export const applicationSections = [
  getUserStatus,
  getPersonalDetailsSaga,
  addressSection(paths.getContactAddressDetails + paths.addressQuery, 'contactAddress'),
  addressSection(paths.getResidentialAddressDetails + paths.addressQuery, 'residentialAddress'),
  addressSection(paths.getWorkplaceAddressDetails, 'workplaceAddress'),
  addressSection(paths.getMailingAddressDetails, 'mailingAddress'),
  ...family,
  getOccupationDetailsSaga,
  getOnboardingSurveySaga,
  getBankDetailsSaga,
  getDocumentsSaga,
];

/** Loads the sections side by side, then the personal details, and clears the loader that it switched on. */
export function* getProfileDataAndDocumentsSaga(action?: ReturnType<typeof getProfileData>) {
  const { withDopaCheck, fromSendSignature, isSave }: ProfileOptions = action?.payload ?? {};
  const { profileReducer, personalDetailsReducer } = yield* select((state) => state);
  const { disableLoaderProfile, personalDetails } = profileReducer;
  const hasPassport = Number(personalDetailsReducer.idType) === 2 || personalDetails?.identification?.typeCode === '2';
  const isHere = noteHere();
  try {
    yield* sideBySide([...account, ...addresses, ...family, ...answers, getRiskLevelSaga, getRiskFXStatusSaga]);
    if (!disableLoaderProfile) yield* put(toggleLoader(true));
    yield* keep('lastLoad', new Date().toISOString());
    const next = { isFromSendSignature: fromSendSignature, isSave, isHere };
    if (withDopaCheck && !hasPassport) yield* call(getPersonalDetailsWithDopaCheckSaga, next);
    else yield* call(getPersonalDetailsSaga, next);
  } finally {
    if (!disableLoaderProfile || fromSendSignature) yield* put(toggleLoader(false));
    if (fromSendSignature) dopaModalShown = false;
  }
}

/** The load of a sign-in. It waits only for what decides the first page, and leaves addresses and family to their pages. */
export function* newGetProfileDataAndDocumentsSaga() {
  for (const later of [getRiskFXStatusSaga, getOnboardingSurveySaga, getBankDetailsSaga, getDocumentsSaga]) {
    yield* aside(later);
  }
  const first = [getUserStatus, getRiskLevelSaga, getUnitholderIdSaga, getPersonalDetailsSaga];
  yield* sideBySide(first.map((load) => () => insist<[], unknown>(10_000, load)));
  yield* keep('lastLoad', new Date().toISOString());
}

export function* getUpdateProfileSaga() {
  yield* sideBySide([
    getPersonalDetailsSaga,
    ...addresses,
    ...answers,
    getSpouseSaga,
    getBankDetailsSaga,
    getDocumentsSaga,
  ]);
}

/** The page that asks has switched the loader on. */
export function* getSavedDetailsForFernlinkSaga() {
  try {
    yield* sideBySide([...account, ...addresses, ...family, ...answers, getPersonalDetailsSaga]);
  } finally {
    yield* put(toggleLoader(false));
  }
}

/** The lists that name the codes of an account. */
const namingLists = [
  'nationalities',
  'countries',
  'provinces',
  'occupations',
  'monthlyIncomes',
  'incomeSources',
  'banks',
] as const;
function* loadMissingLists() {
  const account = yield* select(getUnitholderId);
  const isMissing = yield* select(({ editReducer }) => namingLists.some((name) => editReducer[name].length === 0));
  if (account && isMissing) yield* call(lists.onBoardingLoading);
}

export function* getProfileAndWorkPlaceData() {
  yield* sideBySide([
    getUserStatus,
    getUnitholderIdSaga,
    getPersonalDetailsSaga,
    loadMissingLists,
    ...addresses,
    ...family,
    getOccupationDetailsSaga,
    getBusinessTypesSaga,
    getBankDetailsSaga,
  ]);
  yield* put(profileReloaded());
}

/** The web platform learns of no correction: what was read from the customer's own record stays. */
function* keepOld<Name extends keyof ProfileState>(name: Name, data: ProfileState[Name]) {
  const known = yield* select(({ profileReducer }) => profileReducer[name]);
  if (known === undefined) yield* keep(name, data);
}
function* keepOldAddress(name: AddressName, address: Address = {}, works: ListWorker[] = []) {
  yield* loadPlaces(address, works);
  yield* keepOld(name, address);
}

/**
 * What the web platform knows of a customer whose own record is not complete yet. Its risk level counts until the customer
 * has one here. `quietly` it tells nobody that there was none.
 */
export function* getExistingUserProfile(quietly = false) {
  const { data: told } = yield* call(get<{ data: PlatformProfile }>, paths.getExistingPersonalDetails);
  const data = told && fromPlatform(told);
  if (data) {
    yield* keepOld('personalDetails', data.detail);
    yield* keep('personalDetailsFernlink', data.detail);
    yield* keep('onPlatform', data);
    const residentialLists = [lists.districtsWorkerSaga, lists.postcodesWorkerSaga];
    yield* aside(keepOldAddress, 'contactAddress', data.contactAddress);
    yield* aside(keepOldAddress, 'residentialAddress', data.residentialAddress, residentialLists);
    yield* aside(keepOldAddress, 'workplaceAddress', data.workplaceAddress);
    yield* keepOld('occupationDetails', data.occupation);
    yield* keepOld('spouse', data.spouse);
    yield* keepOld('children', { children: data.children });
    yield* keepOld('bankDetails', data.bank);
  }
  if (!data?.risk && !quietly) yield* put(showAlert(text(fernlinkFailed)));
  if ((yield* insist(10_000, getRiskLevelSaga)) !== '' || !data?.risk) return;
  yield* call(keepRiskLevel, String(data.risk.level ?? (yield* select(getRiskLevel)) ?? ''));
}
