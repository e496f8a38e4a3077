import { isSameAddress } from '@/services/account-opening/corrections';
import type { IdentityRecord } from '@/services/account-opening/identityRecord';
import { profileSections } from '@/services/account-opening/profileSections';
import { addressAs } from '@/shared/addresses';
import { genderFrom } from '@/shared/applicantDetails';
import { cardChecks } from '@/shared/cardChecks';
import { formatFromIso, formatToIso } from '@/shared/dates';
import type { Entry, FormValues } from '@/shared/fieldDefinition';
import type { Language } from '@/shared/language';
import { isRealNumber, withCountryCode } from '@/shared/mobileNumber';
import { normalizeLazerCode, normalizePhone } from '@/shared/normalizers';
import { hasWorkplace } from '@/shared/occupation';
import { fundCountry, mapProfileDataToValues } from '@/shared/profileValues';
import type { ProfileState } from '@/store/slices/profile';
import { childValues } from './childFields';

/** What a form begins with: only what somebody knows. */
const filled = (values: object): FormValues =>
  Object.fromEntries(
    Object.entries(values).filter(([, value]) => value !== undefined && value !== null && value !== ''),
  );

/** Whom the company knows, as the form asks for them. */
export function personValues(profile: ProfileState, isThai: boolean): FormValues {
  const { personalDetails: person = {}, residentialAddress, contactAddress } = profile;
  const { details, card, home } = profileSections(profile, [], 'thai');
  const { firstNameTh, lastNameTh, firstName, lastName, numberId, gender, nationality } = details;
  const isSame =
    !contactAddress?.address1 ||
    (isSameAddress(residentialAddress, contactAddress) &&
      (residentialAddress?.address2 || '') === (contactAddress.address2 || ''));
  return filled({
    ...{ firstNameTh, lastNameTh, firstName, lastName, numberId, gender },
    typeId: { code: isThai ? '1' : '2' },
    lazerCode: normalizeLazerCode(details.lazerCode),
    birthday: formatFromIso(details.birthday),
    expireDate: formatFromIso(details.expireDate),
    nationality: isThai ? { code: '0', value: 'THAI' } : nationality,
    phone: isRealNumber(person.mobile) ? normalizePhone(withCountryCode(person.mobile ?? '')) : '',
    maritalStatus: person.maritalStatusCode && details.maritalStatus,
    ...addressAs(card, ''),
    address2: residentialAddress?.address2,
    sameAddress: isSame,
    ...(!isSame && { ...addressAs(home, 'contact'), contactAddress2: contactAddress?.address2 }),
  });
}

export type Places = typeof import('@/shared/thaiAddressTable').placesNamed;

/** The same from whoever has verified the identity. */
export function personTold(record: IdentityRecord, placesNamed: Places): FormValues {
  const { customerInfoEn, identifier, customerContact, customerAddressIdCard: card = {} } = record;
  const { subDistrict: _, ...places } = placesNamed({
    province: card.idCardAddressProvince,
    district: card.idCardAddressDistrict,
    subDistrict: card.idCardAddressSubdistrict,
    zipCode: card.idCardAddressZipcode,
  });
  return filled({
    firstName: customerInfoEn?.enFirstName,
    lastName: customerInfoEn?.enLastName,
    expireDate: formatFromIso(identifier?.cardExpiryDate),
    gender: genderFrom(customerContact?.gender),
    phone: customerContact?.mobileTelNo && normalizePhone(withCountryCode(customerContact.mobileTelNo)),
    address1: card.idCardStreetAddress1,
    address2: card.idCardStreetAddress2,
    subDistrict: card.idCardAddressSubdistrict,
    ...places,
  });
}

/** What the registration office compares. */
export const cardFields = ['firstNameTh', 'lastNameTh', 'numberId', 'lazerCode', 'birthday'] as const;
export type CardField = (typeof cardFields)[number];

/** What is wrong with a field of the card, if anything is. */
export const cardComplaint = (field: CardField, value: unknown) =>
  cardChecks[field](field === 'birthday' ? formatToIso(value) : String(value ?? ''));

/** What the company has compared stays as it is, unless it can't be right or the registration office has refused the card. */
export const lockedFields = (known: FormValues, refusal = ''): readonly string[] =>
  ['EDOPAR', 'EDOPAF'].includes(refusal) ? [] : cardFields.filter((field) => !cardComplaint(field, known[field]));

/** What the form says of the applicant, as the steps of an application send and keep it. */
export const personSaid = ({ phone, birthday, expireDate, typeId, ...values }: FormValues) => ({
  ...values,
  typeId: (typeId as { code?: string } | undefined)?.code,
  phone: String(phone ?? '').replace(/\D/g, ''),
  birthday: formatToIso(birthday),
  expireDate: expireDate && formatToIso(expireDate),
});

/** The family on record. Whoever has no spouse may have a dash in their place. */
export function familyValues({ spouse, children }: ProfileState): FormValues {
  const { firstName, lastName, identificationNo: id } = spouse ?? {};
  const isNamed = firstName && firstName !== '-';
  return { ...(isNamed && { firstName, lastName, id }), ...childValues(children?.children) };
}

/** Money comes from Thailand or from elsewhere: more isn't asked here. */
export const fundSources = (language: Language) =>
  ['TH', 'OTH'].map((sourceOfFund) => mapProfileDataToValues({ sourceOfFund }, {}, language).sourceOfFund as object);

/** What somebody lives on and where they work, as the form asks for it. */
export function workValues(profile: ProfileState, language: Language): FormValues {
  const { occupation, workplace } = profileSections(profile, [], language);
  const { occupation: chosen, occupationOther, businessOther, monthlyIncome, sourceOfIncome } = occupation;
  const sourceOfFund = profile.occupationDetails?.sourceOfFundCode;
  const { companySubDistrict, ...company } = addressAs(workplace.address, 'company');
  return filled({
    ...{ occupation: chosen, occupationOther, businessOther, monthlyIncome, sourceOfIncome },
    ...mapProfileDataToValues({ sourceOfFund }, {}, language),
    companyName: workplace.name,
    ...company,
    companyAddress2: profile.workplaceAddress?.address2,
    subDistrict: companySubDistrict,
  });
}

/** The workplace from whoever has verified the identity. */
export function workTold({ customerOccupation, officeAddress: office = {} }: IdentityRecord, placesNamed: Places) {
  const { province, district, zipCode } = placesNamed({
    province: office.officeAddressProvince,
    district: office.officeAddressDistrict,
    subDistrict: office.officeAddressSubdistrict,
    zipCode: office.officeAddressZipcode,
  });
  return filled({
    companyName: customerOccupation?.officeName,
    companyAddress1: office.officeStreetAddress1,
    companyAddress2: office.officeStreetAddress2,
    subDistrict: office.officeAddressSubdistrict,
    ...{ companyProvince: province, companyDistrict: district, companyZipCode: zipCode },
  });
}

/** Occupations that have to be put in words, and those whose business has to. */
const inWords = { occupationOther: ['099', '130101'], businessOther: ['060713'] };
export const isInWords = (field: keyof typeof inWords, occupation: unknown) =>
  inWords[field].includes((occupation as Entry | undefined)?.code ?? '');

/** Until an occupation is chosen, nobody knows that there is no workplace. */
export const worksNowhere = (occupation: unknown) => !!occupation && !hasWorkplace({ occupation: occupation as Entry });

/**
 * What counts of it: words for another choice are left behind, and so is a workplace that there isn't any more. Money still
 * comes from the `stored` country, unless the customer says that this has changed.
 */
export function workSaid(values: FormValues, stored?: string) {
  const { occupation, occupationOther, businessOther, monthlyIncome, sourceOfIncome, sourceOfFund, ...rest } = values;
  const { subDistrict: companySubDistrict, ...workplace } = rest;
  return {
    ...{ occupation, monthlyIncome, sourceOfIncome },
    sourceOfFund: { code: fundCountry((sourceOfFund as Entry | undefined)?.code, stored) },
    occupationOther: isInWords('occupationOther', occupation) ? occupationOther : '',
    // Else it belongs to a kind of business that isn't asked here.
    businessOther: isInWords('businessOther', occupation) ? businessOther : undefined,
    ...(worksNowhere(occupation) ? { position: '' } : { ...workplace, companySubDistrict }),
  };
}
