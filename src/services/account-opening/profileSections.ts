import { type Address, thailand } from '@/shared/addresses';
import { type ApplicantDetails, genderFrom } from '@/shared/applicantDetails';
import { calendarDay } from '@/shared/dates';
import type { Entry } from '@/shared/fieldDefinition';
import type { Language } from '@/shared/language';
import { localNumber } from '@/shared/mobileNumber';
import { normalizeThousands } from '@/shared/normalizers';
import type { Occupation } from '@/shared/occupation';
import type { ThaiAddress } from '@/shared/thaiAddressTable';
import type { ProfileState } from '@/store/slices/profile';
import type { Address as AddressRecord } from '../types';
import type { BankRecord } from './bankRecord';

export type PersonalSectionData = ApplicantDetails & { email: string; typeId: string };
export interface WorkplaceSectionData {
  name: string;
  address: Address;
}

/** A chosen entry by its code: its name follows from the list. */
const entry = (code?: string | number | null, value = ''): Entry | null =>
  code || code === 0 ? { code: String(code), value } : null;

/** An address on record as forms hold it. Without a country it is a Thai one. */
function addressOf(record: AddressRecord = {}, table: readonly ThaiAddress[], language: Language): Address {
  const { address1, subDistrict, provinceCode, districtCode, postCode, countryCode } = record;
  const country = Number(countryCode || 77) === 77 ? thailand : entry(countryCode);
  const rest = { address1: address1 ?? '', subDistrict: subDistrict ?? '', country };
  if (country !== thailand) {
    return { ...rest, province: provinceCode ?? '', district: districtCode ?? '', zipCode: postCode ?? '' };
  }
  const name = language === 'thai' ? 'th' : 'en';
  const province = table.find((row) => row.province_code === String(provinceCode));
  const district = table.find((row) => row.district_code === String(districtCode));
  return {
    ...rest,
    province: entry(provinceCode, province?.[`province_${name}`]),
    district: entry(districtCode, district?.[`district_${name}`]),
    zipCode: entry(postCode, postCode),
  };
}

/** Some forms have written "TH" for money from Thailand, and "OTH" for that from abroad, which names no country. */
const countryOfFund = (code?: string) => (code === 'TH' ? '77' : code === 'OTH' ? undefined : code);

/**
 * The eight sections of an application that the company has, from the profile, as the forms and the cards of its steps hold
 * them. `table` names the places.
 */
export function profileSections(profile: ProfileState, table: readonly ThaiAddress[], language: Language) {
  const { personalDetails: person = {}, occupationDetails: work = {}, bankDetails: bank, spouse } = profile;
  const { identification, maritalStatusCode, nationalityCode, identificationIssueCountry: abbr } = person;
  const address = (record?: AddressRecord) => addressOf(record, table, language);
  const details: PersonalSectionData = {
    valueTitle: person.title ?? '',
    titleNameThOther: person.titleOther ?? '',
    firstNameTh: person.firstNameTh ?? '',
    lastNameTh: person.lastNameTh ?? '',
    firstName: person.firstName ?? '',
    lastName: person.lastName ?? '',
    numberId: identification?.no ?? '',
    lazerCode: person.lazerCode ?? '',
    birthday: calendarDay(person.birthDate),
    expireDate: calendarDay(identification?.expireDate),
    expiryFlag: person.identificationExpiryFlag === 'Y' ? 'Y' : 'N',
    gender: genderFrom(person.genderCode),
    phone: localNumber(person.mobile ?? ''),
    email: person.email ?? '',
    typeId: identification?.typeCode ?? '',
    maritalStatus: entry(maritalStatusCode || 'S'),
    nationality: entry(nationalityCode),
    issuingCountry: abbr ? { value: '', abbr } : null,
  };
  const occupation: Occupation = {
    occupation: entry(work.occupationCode),
    occupationOther: work.occupationOther ?? '',
    businessType: entry(work.businessType),
    businessOther: work.businessOther ?? '',
    position: work.position ?? '',
    monthlyIncome: entry(work.incomeCode),
    sourceOfIncome: entry(work.sourceOfIncomeCode),
    sourceOfIncomeOther: work.sourceOfIncomeOther ?? '',
    sourceOfFund: entry(countryOfFund(work.sourceOfFundCode)),
    asset_value: normalizeThousands(String(work.totalAssetValue ?? '')),
    purpose_of_investment: work.objectiveInvestmentCode
      ? { value: String(work.objectiveInvestmentCode), label: '' }
      : null,
    purposeOther: work.objectiveInvestmentOther ?? '',
  };
  const account: Omit<BankRecord, 'bank_details'> = {
    accountName: bank?.accountName ?? '',
    accountNumber: bank?.accountNo ?? '',
    bank: entry(bank?.bankCode),
  };
  const workplace: WorkplaceSectionData = {
    name: profile.workplaceAddress?.name ?? '',
    address: address(profile.workplaceAddress),
  };
  return {
    details,
    spouse: {
      spouseFirstName: spouse?.firstName ?? '',
      spouseLastName: spouse?.lastName ?? '',
      spouseIdentificationNo: '' as const,
    },
    card: address(profile.residentialAddress),
    home: address(profile.contactAddress),
    occupation,
    workplace,
    mail: address(profile.mailingAddress),
    account,
  };
}
