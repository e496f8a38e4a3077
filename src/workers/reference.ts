import { type ApiResult, get } from '@/services/http';
import { referenceDataPaths as paths } from '@/services/referenceDataPaths';
import type { Language } from '@/shared/language';
import * as lists from '@/store/slices/reference';
import { all, call, put, select } from './effects';

type Items = lists.ReferenceItem[];
interface Request {
  selectedLanguage?: Language | null;
  provinceCode?: string;
  districtCode?: string;
  /** The form whose province counts where none is named. */
  form?: string;
}
type Receive = (list?: Items) => { type: string };
type Failed = () => { type: string };

/** Fetches one list. Whatever comes back, the request has ended: without data the old list stays. */
const listWorker = (path: string, receive: Receive, failed?: Failed) =>
  function* ({ selectedLanguage }: Request = {}) {
    const { data }: ApiResult<{ data: Items }> = yield* call(get<{ data: Items }>, path, {
      language: selectedLanguage,
    });
    if (data) yield* put(receive(data));
    else if (failed) yield* put(failed());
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
export const doctypesWorkerSaga = listWorker(paths.getDocumentTypes, lists.receiveDoctypes, lists.failedDoctypes);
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
export const banksDetailsWorkerSaga = listWorker(paths.getBanksDetails, lists.receiveBanksDetails);

const districtsOf = (receive: Receive, failed: Failed) =>
  function* (request: Request = {}) {
    const path = paths.getDistricts + encodeURIComponent(request.provinceCode ?? '');
    yield* call(listWorker(path, receive, failed), request);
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
const provinceIn = (form?: string) =>
  select(({ form: forms }) => (forms[form ?? '']?.values.province as { code?: string } | undefined)?.code);

const postcodesOf = (receive: Receive, failed: Failed) =>
  function* (request: Request = {}) {
    const { districtCode = '', form } = request;
    const province = request.provinceCode || (form ? yield* provinceIn(form) : '');
    if (form && !province) return yield* put(failed());
    const path = `${paths.getPostCodes}${encodeURIComponent(province ?? '')}&districtCode=${encodeURIComponent(districtCode)}`;
    yield* call(listWorker(path, receive, failed), request);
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

/** Every list that the account-opening forms offer, in the chosen language. */
export function* onBoardingLoading() {
  yield* all([
    countriesWorkerSaga,
    countriesSanctionWorkerSaga,
    gendersWorkerSaga,
    doctypesWorkerSaga,
    maritalStatusesWorkerSaga,
    districtsWorkerSaga,
    districtsCurrentWorkerSaga,
    districtsWorkplaceWorkerSaga,
    districtsMailingSaga,
    postcodesWorkerSaga,
    postcodesCurrentSaga,
    postcodesWorkplaceSaga,
    postcodesMailngSaga,
    provincesWorkerSaga,
    occupationsWorkerSaga,
    monthlyIncomesWorkerSaga,
    incomeSourcesWorkerSaga,
    nationalitiesWorkerSaga,
    nationalitiesSanctionWorkerSaga,
    banksDetailsWorkerSaga,
  ]);
}
