/*
 * Fetches the lists that forms offer for choice and puts them in the store. Most workers come from
 * listWorker, which asks for one path and puts either the entries or a failure. Districts and post
 * codes wrap it, because their path depends on the codes of an address, taken from the request or
 * from the values of a form. A table links form fields to the list that hangs on them, and another
 * pairs lists in the store with their loaders, for loading them all or just the empty ones.
 */
import { citizenNumber } from '@/services/account-opening/ndid';
import { type ApiResult, get, reasonOf } from '@/services/http';
import { referenceDataPaths as paths } from '@/services/paths/referenceDataPaths';
import type { Answer, IdentityProvider, PersonalDetails } from '@/services/types';
import type { Language } from '@/shared/language';
import type { RootState } from '@/store';
import { receiveBanks } from '@/store/slices/onboarding';
import * as lists from '@/store/slices/reference';
import { call, put, select, sideBySide } from './effects';

type Items = lists.ReferenceItem[];
interface Request {
  selectedLanguage?: Language | null;
  provinceCode?: string;
  districtCode?: string;
  /** The form whose province counts where none is named. */
  form?: string;
}
/**
 * The list is optional because the document types are emptied by calling this without one.
 */
type Receive = (list?: Items) => { type: string };
type Failed = (error: string) => { type: string };

/** Fetches one list. Whatever comes back, the request has ended: without entries to choose from the old list stays. */
const listWorker = (path: string, receive: Receive, failed?: Failed) =>
  function* ({ selectedLanguage }: Request = {}) {
    // The default request lets a worker run without an action, as the loaders in formLists do; the
    // language is then undefined.
    const answer: ApiResult<{ data: Items }> = yield* call(get<{ data: Items }>, path, {
      language: selectedLanguage,
    });
    // Null, a missing field and an empty array all count as no entries, since each makes the
    // length falsy. A worker built without a failure action then puts nothing at all.
    if (answer.data?.length) yield* put(receive(answer.data));
    else if (failed) yield* put(failed(reasonOf(answer)));
  };

export const countriesWorkerSaga = listWorker(paths.getCountries, lists.receiveCountries, lists.failedCountries);
export const countriesSanctionWorkerSaga = listWorker(
  paths.getCountriesSanction,
  lists.receiveCountriesSanction,
  lists.failedCountriesSanction,
);
export const nationalitiesWorkerSaga = listWorker(paths.getNationalities, lists.receiveNationalities);
export const nationalitiesSanctionWorkerSaga = listWorker(
  paths.getNationalitiesSanction,
  lists.receiveNationalitiesSanction,
);
export const gendersWorkerSaga = listWorker(paths.getGenders, lists.receiveGenders, lists.failedGenders);
/** The one list that a failure empties. */
export const doctypesWorkerSaga = listWorker(paths.getDocumentTypes, lists.receiveDoctypes, () =>
  lists.receiveDoctypes(),
);
export const maritalStatusesWorkerSaga = listWorker(
  paths.getMaritalStatuses,
  lists.receiveMaritalStatus,
  lists.failedMaritalStatus,
);
export const provincesWorkerSaga = listWorker(paths.getProvinces, lists.receiveProvinces, lists.failedProvinces);
export const occupationsWorkerSaga = listWorker(
  paths.getOccupations,
  lists.receiveOccupations,
  lists.failedOccupations,
);
export const monthlyIncomesWorkerSaga = listWorker(
  paths.getMonthlyIncomes,
  lists.receiveMonthlyIncomes,
  lists.failedMonthlyIncomes,
);
export const incomeSourcesWorkerSaga = listWorker(
  paths.getSourceOfIncomes,
  lists.receiveIncomeSources,
  lists.failedIncomeSources,
);

/** The banks that an account can be with. */
export const banksDetailsSaga = () => get<Answer<Items>>(paths.getBanksDetails);
export function* receiveBanksDetailsSaga() {
  const { data } = yield* call(banksDetailsSaga);
  // A failure or an empty answer passes without any action, so the banks already loaded stay.
  if (data?.length) yield* put(lists.receiveBanksDetails(data));
}

function* identification() {
  const { data } = yield* call(get<{ data: PersonalDetails }>, paths.getThaiId);
  return data?.identification;
}
export const getNumberIdSaga = citizenNumber;

/** The identity providers that can vouch for a customer. Who has no identification on record gets none. */
export function* banksWorkerSaga() {
  const signedIn = yield* select(({ auth }) => auth.id !== '');
  // The order matters: the identification is asked of the service only once somebody is signed in.
  if (!signedIn || !(yield* identification())) return;
  const answer = yield* call(get<Answer<IdentityProvider[]>>, paths.getBanks);
  // Unlike in listWorker, an empty array is passed on here, as only a missing answer is falsy.
  if (answer.data) yield* put(receiveBanks(answer.data));
  // Whoever calls this gets undefined when no providers were asked for, and otherwise the whole
  // answer, failed or not.
  return answer;
}

/**
 * The code is appended as it stands, so the configured path has to end just where the province's
 * value belongs.
 */
const districtsIn = (province = '') => paths.getDistricts + encodeURIComponent(province);
/**
 * Province 10 and district 1001 give the configured path followed by 10&districtCode=1001.
 * Encoding keeps a stray & or = within a code from starting another parameter.
 */
const postcodesIn = (province = '', district = '') =>
  `${paths.getPostCodes}${encodeURIComponent(province)}&districtCode=${encodeURIComponent(district)}`;

const districtsOf = (receive: Receive, failed: Failed) =>
  function* (request: Request = {}) {
    // The path is known only when the request arrives, so a fresh listWorker is built on each run.
    // The request goes along for its language.
    yield* call(listWorker(districtsIn(request.provinceCode), receive, failed), request);
  };
export const districtsWorkerSaga = districtsOf(lists.receiveDistricts, lists.failedDistricts);
export const districtsCurrentWorkerSaga = districtsOf(
  lists.receiveDistricts_for_Current_Address,
  lists.failedDistricts_for_Current_Address,
);
export const districtsWorkplaceWorkerSaga = districtsOf(
  lists.receiveDistricts_for_Workplace_Address,
  lists.failedDistricts_for_Workplace_Address,
);
export const districtsMailingSaga = districtsOf(
  lists.receiveDistricts_for_Mailing_Address,
  lists.failedDistricts_for_Mailing_Address,
);

/** The code of the province chosen in a form. */
const provinceIn = (form = '', field = 'province') =>
  select(({ form: forms }) => (forms[form]?.values[field] as lists.ReferenceItem | undefined)?.code);

const postcodesOf = (receive: Receive, failed: Failed) =>
  function* (request: Request = {}) {
    const { districtCode, form } = request;
    // A province named in the request wins; the form is read only without one.
    const province = request.provinceCode || (form ? yield* provinceIn(form) : '');
    // With a form but no province chosen in it, the request ends as failed with an empty reason
    // and the service is not asked. A request that names no form goes on, even with an empty
    // province.
    if (form && !province) return yield* put(failed(''));
    yield* call(listWorker(postcodesIn(province, districtCode), receive, failed), request);
  };
export const postcodesWorkerSaga = postcodesOf(lists.receivePostcode, lists.failedPostcode);
export const postcodesCurrentSaga = postcodesOf(
  lists.receivePostcode_for_Current_Address,
  lists.failedPostcode_for_Current_Address,
);
export const postcodesWorkplaceSaga = postcodesOf(
  lists.receivePostcode_for_Workplace_Address,
  lists.failedPostcode_for_Workplace_Address,
);
export const postcodesMailngSaga = postcodesOf(
  lists.receivePostcode_for_Mailing_Address,
  lists.failedPostcode_for_Mailing_Address,
);

/** For each field of a form: the list that hangs on it, and for a district where its province is chosen. */
const linkedLists: Record<string, { list: lists.ListField; provinceFields?: string[] }> = {
  contactProvince: { list: 'contactDistrict' },
  province: { list: 'occupationsDistrict' },
  companyProvince: { list: 'occupationsDistrict' },
  contactDistrict: { list: 'contactPostCodes', provinceFields: ['contactProvince'] },
  district: { list: 'occupationsPostCodes', provinceFields: ['companyProvince', 'province'] },
  companyDistrict: { list: 'occupationsPostCodes', provinceFields: ['companyProvince', 'province'] },
};

export function* receiveDataForContactOrOccupationsFormSaga({ payload }: { payload: lists.LinkedListRequest }) {
  const { name, data: code, form, extraData } = payload;
  const linked = linkedLists[name];
  // A field that no list hangs on still ends its request, as a failure.
  if (!linked) return yield* put(lists.failedDataForContactOrOccupationsForm());
  // The province may come as a chosen item or as its bare code; both become the code.
  let province = typeof extraData?.province === 'object' ? extraData.province.code : extraData?.province;
  // The fields are tried in order and the first code found stays, since ||= skips the form once
  // province is set. For companyDistrict, a companyProvince of 10 means that province is never
  // read.
  for (const field of linked.provinceFields ?? []) province ||= yield* provinceIn(form, field);
  // Having provinceFields marks the changed field as a district, so code is a district's and post
  // codes are fetched. Otherwise code is a province's: contactProvince with 10 fetches the
  // districts of 10 for contactDistrict.
  const path = linked.provinceFields ? postcodesIn(province, code) : districtsIn(code);
  const receive = (data: Items = []) => lists.receiveDataForContactOrOccupationsForm({ name: linked.list, data });
  // No request is handed on, so this list is asked for without a language.
  yield* call(listWorker(path, receive, lists.failedDataForContactOrOccupationsForm));
}

/** Every list that the account-opening forms offer, with what loads it. */
const formLists: readonly (readonly [read: (state: RootState) => readonly unknown[], load: () => unknown])[] = [
  [({ editReducer }) => editReducer.countries, countriesWorkerSaga],
  [({ editReducer }) => editReducer.countriesSanction, countriesSanctionWorkerSaga],
  [({ editReducer }) => editReducer.genders, gendersWorkerSaga],
  [({ editReducer }) => editReducer.doctypes, doctypesWorkerSaga],
  [({ editReducer }) => editReducer.maritalStatuses, maritalStatusesWorkerSaga],
  [({ editReducer }) => editReducer.provinces, provincesWorkerSaga],
  [({ editReducer }) => editReducer.occupations, occupationsWorkerSaga],
  [({ editReducer }) => editReducer.monthlyIncomes, monthlyIncomesWorkerSaga],
  [({ editReducer }) => editReducer.incomeSources, incomeSourcesWorkerSaga],
  [({ editReducer }) => editReducer.nationalities, nationalitiesWorkerSaga],
  [({ editReducer }) => editReducer.nationalitiesSanction, nationalitiesSanctionWorkerSaga],
  [({ onboardingReducer }) => onboardingReducer.banks, banksWorkerSaga],
  [({ editReducer }) => editReducer.banks, receiveBanksDetailsSaga],
];

/**
 * Loads all of them in the chosen language. Districts and post codes come with the address that they belong to: asked for
 * without one, they would only be emptied.
 */
export function* onBoardingLoading() {
  yield* sideBySide(formLists.map(([, load]) => load));
}

/** Loads those that are not there yet. */
export function* missingListsSaga() {
  // One snapshot decides what is missing, before any of the loaders starts.
  const state = yield* select((now) => now);
  // Only the length counts: a list that was loaded in another language is taken as present and
  // stays.
  yield* sideBySide(formLists.filter(([read]) => read(state).length === 0).map(([, load]) => load));
}
