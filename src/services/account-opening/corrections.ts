import { type Address, addressRecord, emptyAddress } from '@/shared/addresses';
import { type ApplicantDetails, genderOf, hasOwnTitle } from '@/shared/applicantDetails';
import { calendarDay } from '@/shared/dates';
import { normalizeThousands } from '@/shared/normalizers';
import { hasWorkplace, type Occupation } from '@/shared/occupation';
import type { Correction, ProfileState } from '@/store/slices/profile';
import { customerPaths as paths } from '../paths/customerPaths';
import type { Address as AddressRecord, Occupation as OccupationRecord, PersonalDetails } from '../types';
import { profileSections } from './profileSections';
import { spouseRecord } from './spouse';

// Addresses

const addresses = {
  residentialAddress: paths.putResidentialAddress,
  contactAddress: paths.putContactAddress,
  workplaceAddress: paths.putWorkplaceAddress,
  mailingAddress: paths.putMailingAddress,
};

/** Takes the place of one address on record. */
export const addressCorrection = (
  name: keyof typeof addresses,
  body: AddressRecord & { occupation?: string },
): Correction => ({
  path: addresses[name],
  body,
  saved: { [name]: body },
});
/** Mail goes there from now on: "1" the address on the card, "2" the current one, "3" that of the workplace, "4" one of its own. */
export const mailCorrection = (address: Address, mailingAddressType: string) =>
  addressCorrection('mailingAddress', { ...addressRecord(address), mailingAddressType });
export const mailGoesTo = ({ mailingAddress }: ProfileState, ...types: string[]) =>
  types.includes(String(mailingAddress?.mailingAddressType));

const partsOfAddress = ['address1', 'subDistrict', 'districtCode', 'provinceCode', 'postCode', 'countryCode'] as const;
/** One that was never given is null. */
export const isSameAddress = (one?: AddressRecord | null, other?: AddressRecord | null) =>
  partsOfAddress.every((part) => String(one?.[part] ?? '') === String(other?.[part] ?? ''));

/** Emptied for whoever works nowhere. */
export const noWorkplace = addressCorrection('workplaceAddress', {
  ...addressRecord(emptyAddress),
  countryCode: '',
  name: '',
  occupation: '1',
});

/** What the customer lives on. Words that belong to another choice stay as they were. */
export function occupationCorrection(values: Occupation, before: OccupationRecord = {}): Correction {
  const occupationCode = values.occupation?.code;
  const isNew = occupationCode !== String(before.occupationCode);
  const total = String(before.totalAssetValue ?? '');
  const body = {
    businessOther: values.businessOther,
    incomeCode: values.monthlyIncome?.code,
    occupationCode,
    occupationOther: values.occupationOther,
    sourceOfFundCode: values.sourceOfFund?.code,
    sourceOfIncomeCode: values.sourceOfIncome?.code,
    position: isNew && !hasWorkplace(values) ? '-' : values.position,
    totalAssetValue: values.asset_value === normalizeThousands(total) ? total : values.asset_value.replaceAll(',', ''),
    objectiveInvestmentCode: values.purpose_of_investment?.value,
    sourceOfFundOther: '',
    sourceOfIncomeOther: values.sourceOfIncomeOther,
    objectiveInvestmentOther: values.purposeOther,
    businessType: values.businessType?.code,
  };
  return { path: paths.putOccupationDetails, body, saved: { occupationDetails: body } };
}

// Who the customer is

export const spouseCorrection = (firstName: string, lastName: string, known?: ProfileState['spouse']): Correction => {
  const spouse = spouseRecord(firstName.trim() || '-', lastName.trim() || '-', known);
  return { path: paths.putSpouse, body: spouse, saved: { spouse } };
};

/** An address as it goes along with the details of a foreigner. */
const unchanged = ({
  address1,
  countryCode,
  districtCode,
  postCode,
  provinceCode,
  subDistrict,
}: AddressRecord = {}) => ({
  address1,
  address2: '',
  countryCode,
  districtCode,
  postCode,
  provinceCode,
  subDistrict,
  foreignAddress: '',
});

/** What can't be corrected goes out as it is on record now, a foreigner's addresses among it. */
export function detailsCorrection(details: ApplicantDetails, profile: ProfileState, isForeigner: boolean): Correction {
  const known: PersonalDetails = profile.personalDetails ?? {};
  const { typeCode, no } = known.identification ?? {};
  const expireDate = calendarDay(details.expireDate) || null;
  // A title that stays says nothing new.
  const gender = details.valueTitle === known.title ? undefined : genderOf(details)?.code;
  const person = {
    title: details.valueTitle,
    titleOther: hasOwnTitle(details) ? details.titleNameThOther : '',
    birthDate: known.birthDate,
    firstName: details.firstName,
    lastName: details.lastName,
    firstNameTh: known.firstNameTh,
    lastNameTh: known.lastNameTh,
    genderCode: gender ?? known.genderCode,
    maritalStatusCode: details.maritalStatus?.code ?? known.maritalStatusCode,
    mobile: known.mobile,
    nationalityCode: details.nationality?.code,
    email: known.email,
    lazerCode: known.lazerCode,
  };
  const number = isForeigner ? details.numberId || no : no;
  const identification = { expireDate, typeCode, no: number };
  const personalDetails = { ...known, ...person, identification } as PersonalDetails;
  if (!isForeigner) {
    return {
      path: paths.putPersonalDetails,
      body: { ...person, identification, taxOption: known.taxOption },
      saved: { personalDetails },
    };
  }
  return {
    path: paths.putDetailResidentialAddrContactAddr,
    body: {
      detail: {
        ...person,
        identificationExpireDate: expireDate,
        identificationTypeCode: typeCode,
        identificationNo: number,
        taxOption: known.taxOption,
        identificationExpiryFlag: 'N',
        identificationIssuedCountry: known.identificationIssueCountry,
      },
      residentialAddress: unchanged(profile.residentialAddress),
      contactAddress: unchanged(profile.contactAddress),
    },
    saved: { personalDetails },
  };
}

export const aboutPerson: readonly string[] = [paths.putPersonalDetails, paths.putDetailResidentialAddrContactAddr];

/** Puts what a correction changes back to what stood there before. */
export function takenBack({ path, body, saved }: Correction, before: ProfileState): Correction {
  if (aboutPerson.includes(path)) {
    const { details } = profileSections(before, [], 'thai');
    return detailsCorrection(details, before, path !== paths.putPersonalDetails);
  }
  if ('spouse' in saved) {
    return spouseCorrection(before.spouse?.firstName ?? '', before.spouse?.lastName ?? '', before.spouse);
  }
  const [name = ''] = Object.keys(saved);
  const record = { occupation: '1', ...(before[name as keyof ProfileState] as object) } as Record<string, unknown>;
  const former = Object.fromEntries(Object.keys(body).map((key) => [key, record[key] ?? '']));
  return { path, body: former, saved: { [name]: former } };
}
