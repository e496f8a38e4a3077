/*
 * Keeps the lists behind the forms' drop-downs in one slice, together with flags for requests
 * under way. `simple`, `districts` and `postcodes` each build a request, receive and failed action
 * for one list, and `shown` fills in the display text as a list arrives. The contact and
 * occupation forms share one generic set of actions whose payload names the field to fill.
 * Districts and postcodes from both routes also accumulate in `globalDistricts` and
 * `globalPostCodes`, so an entry remains there after its own list has been replaced.
 */
import type { Language } from '@/shared/language';
import { endWith, payload, requestFamily, signal, slice } from '../slice';

/** An entry of a reference list. `value` is what a drop-down shows. */
export interface ReferenceItem {
  /**
   * The identity of an entry. `union` keeps one entry per code, so codes must be unique across
   * everything gathered in one global list, for instance across the districts of different
   * provinces.
   */
  code: string;
  name?: string;
  abbr?: string;
  value?: string;
  provinceCode?: string;
}
type List = ReferenceItem[];

/**
 * The one source of the list fields: `as const` keeps the literal names, from which both
 * `ListField` and the empty starting lists are derived. A name added here therefore gets its type
 * and its initial value together.
 */
const simpleLists = [
  'countries',
  'countriesSanction',
  'nationalities',
  'nationalitiesSanction',
  'genders',
  'doctypes',
  'maritalStatuses',
  'provinces',
  'occupations',
  'monthlyIncomes',
  'incomeSources',
  'districts',
  'postcodes',
  'currentDistrict',
  'currentPostcodes',
  'workplaceDistrict',
  'workplacePostcodes',
  'mailingDistrict',
  'mailingPostcodes',
  'contactDistrict',
  'contactPostCodes',
  'occupationsDistrict',
  'occupationsPostCodes',
  'globalDistricts',
  'globalPostCodes',
  'banks',
] as const;
/**
 * Typed and initialised in the same way as the lists. The endings 2, 3 and 4 must match the
 * suffixes that `districts` and `postcodes` put into their flag names.
 */
const flags = [
  'retrievingCountries',
  'retrievingCountriesSanction',
  'retrievingGenders',
  'retrievingDoctypes',
  'retrievingMaritalStatuses',
  'retrievingProvinces',
  'retrievingOccupations',
  'retrievingMonthlyIncomes',
  'retrievingIncomeSources',
  'retrievingDistricts',
  'retrievingDistricts2',
  'retrievingDistricts3',
  'retrievingDistricts4',
  'retrievingPostcodes',
  'retrievingPostcodes2',
  'retrievingPostcodes3',
  'retrievingPostcodes4',
] as const;
export type ListField = (typeof simpleLists)[number];
type Flag = (typeof flags)[number];

export interface ReferenceState extends Record<ListField, List>, Record<Flag, boolean> {
  numberId: string;
  /** The drop-down of a form whose list is on its way. */
  loading?: string | false;
}

/**
 * The value is not copied for each key, so the lists start out as one shared empty array. Reducers
 * must replace a list and not push into it. The cast restores the key names, which
 * `Object.fromEntries` loses.
 */
const filled = <Key extends string, Value>(keys: readonly Key[], value: Value) =>
  Object.fromEntries(keys.map((key) => [key, value])) as Record<Key, Value>;

const lists = slice<ReferenceState>({
  ...filled(simpleLists, [] as List),
  ...filled(flags, false),
  numberId: '',
});
export const editReducer = lists.reducer;

/**
 * Copies each entry and overwrites `value`: code "10" with name "Bangkok" shows "Bangkok", or "10"
 * when the key is `code`. An undefined list becomes an empty one, but the default does not cover
 * null.
 */
const shown = (list: List = [], key: 'name' | 'code' = 'name') => list.map((item) => ({ ...item, value: item[key] }));

/** Adds what is new by its code; what was there stays, in the language in which it came. */
const union = (known: List, more: List = []) => {
  // A Map keeps insertion order, so known entries come first and new ones follow: A, B joined with
  // B, C gives A, B, C with the old B. The result is a new array even when nothing was added.
  const all = new Map(known.map((item) => [item.code, item]));
  for (const item of more) if (!all.has(item.code)) all.set(item.code, item);
  return [...all.values()];
};

type Chosen = Language | null;

/**
 * The computed `[field]` lets one function serve every list that needs no more than a language.
 * The request carries null when no language is passed.
 */
const simple = (name: string, field: ListField, flag: Flag) =>
  requestFamily(
    lists,
    name,
    flag,
    field,
    (selectedLanguage: Chosen = null) => ({ selectedLanguage }),
    (list?: List) => ({ [field]: shown(list) }),
  );

export const {
  request: requestCountries,
  receive: receiveCountries,
  failed: failedCountries,
} = simple('COUNTRIES', 'countries', 'retrievingCountries');
export const {
  request: requestCountriesSanction,
  receive: receiveCountriesSanction,
  failed: failedCountriesSanction,
} = simple('COUNTRIES_SANCTION', 'countriesSanction', 'retrievingCountriesSanction');
export const {
  request: requestGenders,
  receive: receiveGenders,
  failed: failedGenders,
} = simple('GENDERS', 'genders', 'retrievingGenders');
export const {
  request: requestDoctypes,
  receive: receiveDoctypes,
  failed: failedDoctypes,
} = simple('DOCTYPES', 'doctypes', 'retrievingDoctypes');
export const {
  request: requestMaritalStatus,
  receive: receiveMaritalStatus,
  failed: failedMaritalStatus,
} = simple('MARITAL', 'maritalStatuses', 'retrievingMaritalStatuses');
export const {
  request: requestProvinces,
  receive: receiveProvinces,
  failed: failedProvinces,
} = simple('PROVINCES', 'provinces', 'retrievingProvinces');
export const {
  request: requestOccupations,
  receive: receiveOccupations,
  failed: failedOccupations,
} = simple('OCCUPATIONS', 'occupations', 'retrievingOccupations');
export const {
  request: requestMonthlyIncomes,
  receive: receiveMonthlyIncomes,
  failed: failedMonthlyIncomes,
} = simple('MONTHLY_INCOMES', 'monthlyIncomes', 'retrievingMonthlyIncomes');
export const {
  request: requestIncomeSources,
  receive: receiveIncomeSources,
  failed: failedIncomeSources,
} = simple('INCOME_SOURCES', 'incomeSources', 'retrievingIncomeSources');

/** The addresses of a customer: each kind has its own lists, told apart by the end of their type strings. */
const districts = (suffix: '' | '2' | '3' | '4', field: ListField) =>
  requestFamily(
    lists,
    `DISTRICTS${suffix}`,
    `retrievingDistricts${suffix}`,
    field,
    (selectedLanguage: Chosen, provinceCode: string) => ({ selectedLanguage, provinceCode }),
    (list: List | undefined, { globalDistricts }) => ({
      [field]: shown(list),
      globalDistricts: union(globalDistricts, shown(list)),
    }),
  );
/**
 * Here the code itself is what the drop-down shows, hence `code` as the key for both the list and
 * the global one. `form` travels with the request only; the received list is stored without regard
 * to it.
 */
const postcodes = (suffix: '' | '2' | '3' | '4', field: ListField) =>
  requestFamily(
    lists,
    `POSTCODE${suffix}`,
    `retrievingPostcodes${suffix}`,
    field,
    (selectedLanguage: Chosen, provinceCode: string, districtCode: string, form = '') => ({
      selectedLanguage,
      provinceCode,
      districtCode,
      form,
    }),
    (list: List | undefined, { globalPostCodes }) => ({
      [field]: shown(list, 'code'),
      globalPostCodes: union(globalPostCodes, shown(list, 'code')),
    }),
  );

export const {
  request: requestDistricts,
  receive: receiveDistricts,
  failed: failedDistricts,
} = districts('', 'districts');
/**
 * The suffix decides both the type strings and the flag, while the field is given separately. The
 * two must be kept in step: 2 goes with the current address, 3 with the workplace and 4 with
 * mailing, for postcodes too.
 */
export const {
  request: requestDistricts_for_Current_Address,
  receive: receiveDistricts_for_Current_Address,
  failed: failedDistricts_for_Current_Address,
} = districts('2', 'currentDistrict');
export const {
  request: requestDistricts_for_Workplace_Address,
  receive: receiveDistricts_for_Workplace_Address,
  failed: failedDistricts_for_Workplace_Address,
} = districts('3', 'workplaceDistrict');
export const {
  request: requestDistricts_for_Mailing_Address,
  receive: receiveDistricts_for_Mailing_Address,
  failed: failedDistricts_for_Mailing_Address,
} = districts('4', 'mailingDistrict');
export const {
  request: requestPostcode,
  receive: receivePostcode,
  failed: failedPostcode,
} = postcodes('', 'postcodes');
export const {
  request: requestPostcode_for_Current_Address,
  receive: receivePostcode_for_Current_Address,
  failed: failedPostcode_for_Current_Address,
} = postcodes('2', 'currentPostcodes');
export const {
  request: requestPostcode_for_Workplace_Address,
  receive: receivePostcode_for_Workplace_Address,
  failed: failedPostcode_for_Workplace_Address,
} = postcodes('3', 'workplacePostcodes');
export const {
  request: requestPostcode_for_Mailing_Address,
  receive: receivePostcode_for_Mailing_Address,
  failed: failedPostcode_for_Mailing_Address,
} = postcodes('4', 'mailingPostcodes');

/**
 * For lists received by a single action, without a flag of their own. `keep` gets just the
 * payload, so `shown` falls back to `name`, and an undefined payload empties the list.
 */
const plain = (type: string, field: ListField, keep: (list?: List) => List = shown) =>
  lists.on(type, payload<List | undefined>, (_, action) => ({ [field]: keep(action.payload) }));
export const receiveNationalities = plain('RECEIVE_NATIONALITIES', 'nationalities');
export const receiveNationalitiesSanction = plain('RECEIVE_NATIONALITIES_SANCTION', 'nationalitiesSanction');
export const requestBanksDetails = signal('REQUEST_BANKS_DETAILS');
export const receiveBanksDetails = plain('RECEIVE_BANKS_DETAILS', 'banks');
export const receivenumberId = lists.set('RECEIVE_NUMBER_ID', 'numberId');

/** Asks for the list that hangs on what was just chosen in a form, such as the districts of a province. */
export interface LinkedListRequest {
  name: string;
  data: string;
  /**
   * Goes unchanged into the `loading` of the state, where a form can compare it with its own
   * drop-down.
   */
  loading: string;
  form?: string;
  /**
   * The province may be a plain string or a whole entry, so whoever handles the request has to
   * accept both.
   */
  extraData?: { province?: string | ReferenceItem };
}
/**
 * Changes `loading` alone; the old list stays until the new one arrives. There is one such field
 * for all these forms, so it names the latest request.
 */
export const requestDataForContactOrOccupationsForm = lists.on(
  'REQUEST_DATA_FOR_CONTACT_OR_OCCUPATIONS_FORM',
  payload<LinkedListRequest>,
  (_, action) => ({ loading: action.payload.loading }),
);
export const receiveDataForContactOrOccupationsForm = lists.on(
  'RECEIVE_DATA_FOR_CONTACT_OR_OCCUPATIONS_FORM',
  payload<{ name: ListField; data: List }>,
  (state, { payload: { name, data } }) => {
    // The test ignores case because the fields are spelled both ways, as in `currentPostcodes` and
    // `contactPostCodes`. Any other name counts as a district list: `occupationsDistrict` leads to
    // `globalDistricts`.
    const all = /postcodes/i.test(name) ? 'globalPostCodes' : 'globalDistricts';
    // The data is stored as it comes, without `shown`, so its entries must already carry `value`.
    // If `name` is itself the global list, the later key wins and the union is kept.
    return { [name]: data, [all]: union(state[all], data), loading: false };
  },
);
/**
 * Takes away the loading mark and leaves the lists as they were.
 */
export const failedDataForContactOrOccupationsForm = lists.fix('FAILED_DATA_FOR_CONTACT_OR_OCCUPATIONS_FORM', {
  loading: false,
});
endWith(requestDataForContactOrOccupationsForm, failedDataForContactOrOccupationsForm);
/** Puts back the lists that a section's drop-downs had before it was edited. */
export const returnPreviousDropDownValues = lists.merge('RETURN_PREVIOUS_DROPDOWN_VALUES');

/** Loads the lists that the account-opening forms offer, where they are missing. */
export const requestOnBoarding = signal('REQUEST_ONBOARDING_DATA', (code?: string) => ({ code }));
