import { addressIn, addressRecord } from './addresses';
import { calendarDay, formatFromIso, formatToIso } from './dates';
import { isSameBank } from './isSameBank';
import type { Language } from './language';

/** What each section of a customer's profile calls its fields, and what forms call them. Others have one name. */
const formKeys = {
  personalDetails: {
    birthDate: 'birthday',
    fullName: 'name',
    genderCode: 'gender',
    no: 'numberId',
    typeCode: 'typeId',
    maritalStatusCode: 'maritalStatus',
    mobile: 'phone',
    nationalityCode: 'nationality',
    taxOption: 'taxDeduction',
    url: 'avatar',
  },
  residentialAddress: {
    countryCode: 'country',
    districtCode: 'district',
    postCode: 'zipCode',
    provinceCode: 'province',
  },
  contactAddress: {
    address1: 'contactAddress1',
    address2: 'contactAddress2',
    countryCode: 'contactCountry',
    districtCode: 'contactDistrict',
    postCode: 'contactZipCode',
    provinceCode: 'contactProvince',
    subDistrict: 'contactSubDistrict',
  },
  occupationDetails: {
    incomeCode: 'monthlyIncome',
    occupationCode: 'occupation',
    sourceOfFundCode: 'sourceOfFund',
    sourceOfIncomeCode: 'sourceOfIncome',
  },
  workplaceAddress: {
    address1: 'companyAddress1',
    address2: 'companyAddress2',
    countryCode: 'companyCountry',
    districtCode: 'companyDistrict',
    name: 'companyName',
    postCode: 'companyZipCode',
    provinceCode: 'companyProvince',
    subDistrict: 'companySubDistrict',
  },
  familyDetails: {
    fullName: 'spouseFullName',
    firstName: 'spouseFirstName',
    lastName: 'spouseLastName',
    identificationNo: 'spouseIdentificationNo',
  },
  bankDetails: { accountNo: 'accountNumber', bankCode: 'bank' },
} satisfies Record<string, Record<string, string>>;

type Values = Record<string, unknown>;

/** One section as flat values of a form. Records in it are flattened one level; the list of children stays a list. */
export function normalizeData(record: object | null | undefined, section: keyof typeof formKeys): Values {
  const keys: Readonly<Record<string, string>> = formKeys[section];
  const named = (fields: object) => Object.entries(fields).map(([name, value]) => [keys[name] ?? name, value] as const);
  return Object.fromEntries(
    named(record ?? {}).flatMap(([key, value]) =>
      value && typeof value === 'object' && key !== 'children' ? named(value) : [[key, value] as const],
    ),
  );
}

/** What a form didn't ask for goes out as it is on record. What nobody knows is undefined, and so not sent at all. */
export const overRecord = <Sent extends object>(sent: Sent, record: object = {}) =>
  Object.fromEntries(
    Object.entries(sent).map(([name, value]) => [
      name,
      value === undefined ? ((record as Values)[name] ?? undefined) : value,
    ]),
  ) as Sent;

interface Entry {
  code: string;
  name?: string;
}
type Lists = Readonly<Record<string, readonly Entry[] | undefined>>;

const fundSources = {
  TH: { english: 'Domestic', thai: 'ในประเทศ' },
  OTH: { english: 'Other Country', thai: 'นอกประเทศ' },
};

const fundEntry = (code: keyof typeof fundSources, language: Language = 'english') => {
  const name = fundSources[code][language];
  return { code, name, value: name };
};

const fundFrom = (country: unknown) => (['TH', '77'].includes(String(country)) ? 'TH' : 'OTH');
/** Some forms ask only whether money comes from abroad: as long as that stays true, so does the country on record. */
export const fundCountry = (chosen?: string, known?: string) =>
  known && chosen && chosen in fundSources && chosen === fundFrom(known) ? known : chosen;

/** Codes as the entries of their lists, and dates as people read them. A code that no list has is left out. */
export function mapProfileDataToValues(values: Values, lists: Lists, language?: Language): Values {
  const find = (list: readonly Entry[] | undefined, code: unknown) =>
    list?.find((entry) => String(entry.code) === String(code));
  const mapped = ([key, value]: [string, unknown]) => {
    if (key === 'sourceOfFund') {
      return value ? fundEntry(fundFrom(value), language) : undefined;
    }
    const list = key === 'contactCountry' ? lists.country : lists[key];
    if (list) {
      if (key === 'bank') return list.find(({ code }) => isSameBank(code, value));
      const everywhere = /district/i.test(key)
        ? lists.globalDistricts
        : /zipcode/i.test(key)
          ? lists.globalPostCodes
          : undefined;
      return find(list, value) ?? find(everywhere, value);
    }
    return (typeof value === 'string' && formatFromIso(value)) || value;
  };
  return Object.fromEntries(
    Object.entries(values)
      .map((field) => [field[0], mapped(field)] as const)
      .filter(([, value]) => value !== undefined),
  );
}

const codeOf = (value: unknown) => (value as Partial<Entry> | undefined)?.code;
/** The code on the back of an ID card, without its dashes. */
const plainCode = (code: unknown) =>
  code === undefined
    ? undefined
    : String(code)
        .replace(/[^A-Za-z\d]/g, '')
        .slice(0, 20);
/** Some forms keep a day in words. */
const dayOf = (date: unknown) => (date === undefined ? undefined : formatToIso(date) || calendarDay(date));

/** The applicant themselves, as far as all calls that send them agree. */
export const personIn = (values: Values) => ({
  title: values.valueTitle,
  birthDate: dayOf(values.birthday),
  email: values.email,
  firstName: values.firstName,
  lastName: values.lastName,
  firstNameTh: values.firstNameTh,
  lastNameTh: values.lastNameTh,
  genderCode: codeOf(values.gender),
  maritalStatusCode: codeOf(values.maritalStatus),
  nationalityCode: codeOf(values.nationality),
  lazerCode: plainCode(values.lazerCode),
  taxOption: 'Y',
});

/** The card or passport that they come with. */
export const paperIn = ({ expireDate, typeId, numberId, issuingCountry }: Values) => ({
  expireDate: expireDate === undefined ? undefined : dayOf(expireDate) || null,
  typeCode: codeOf(typeId) ?? typeId,
  no: numberId,
  issuedCountry: (issuingCountry as { abbr?: string } | undefined)?.abbr,
});

/** Name and both addresses of an applicant as the customer service takes them; {} while something that it needs is missing. */
export function mapPersonalDetailsData(values: Values) {
  const [person, paper] = [personIn(values), paperIn(values)];
  const { genderCode, maritalStatusCode, nationalityCode, birthDate } = person;
  if (!genderCode || !maritalStatusCode || !nationalityCode || !birthDate) return {};
  const home = addressIn(values, '');
  const lives = values.sameAddress ? home : addressIn(values, 'contact');
  const second = values.sameAddress ? values.address2 : values.contactAddress2;
  return {
    detail: {
      ...person,
      titleOther: values.titleNameThOther,
      mobile: String(values.phone ?? '').replace(/\D/g, ''),
      identificationExpireDate: paper.expireDate,
      identificationExpiryFlag: values.expiryFlag,
      identificationNo: paper.no,
      identificationTypeCode: paper.typeCode,
      identificationIssuedCountry: paper.issuedCountry,
    },
    residentialAddress: { ...addressRecord(home), address2: String(values.address2 || '') },
    contactAddress: { ...addressRecord(lives), address2: String(second || '') },
  };
}

/** What holds the place of all that an ID card doesn't tell. */
const placeholders = {
  genderCode: 'M',
  maritalStatusCode: 'S',
  mobile: '0123456789',
  nationalityCode: '0',
  taxOption: 'Y',
};

/** What is on an ID card, before its owner has told anything else. What is `known` of them already stays. */
export function mapIdentityDetailsData(
  { birthday, firstNameTh, lastNameTh, lazerCode, numberId }: Values,
  known: Values = {},
) {
  const birthDate = formatToIso(birthday);
  if (!birthDate) return {};
  const rest = { ...placeholders, firstName: firstNameTh, lastName: lastNameTh };
  return {
    ...Object.fromEntries(Object.entries(rest).map(([name, value]) => [name, known[name] || value])),
    birthDate,
    firstNameTh,
    lastNameTh,
    lazerCode: plainCode(lazerCode),
    identification: { expireDate: '1900-01-01', ...(known.identification as object), no: numberId, typeCode: '1' },
  };
}
