/*
 * Describes the sections of an application as data and fits them to an applicant. Each section is
 * built once from the shared field definitions and hands out copies of its fields on request.
 * Those copies go through modifyFields, which writes names, locks and limits into them, so the
 * shared definitions stay as they were.
 */
import type { FieldDefinition } from '@/shared/fieldDefinition';
import type { Language, TextEntry } from '@/shared/language';
import {
  bankDetailsFields,
  contactFields,
  familyDetailsFields,
  onboardingFields,
  worksPlaceFields,
} from '@/shared/onboardingFields';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { cardFields } from '../formValues';

type Fields = Record<string, FieldDefinition>;

/** Their fields are called otherwise in a form of their own. */
const ownLabels: Readonly<Record<string, TextEntry>> = {
  lastName: texts.lastName,
  numberId: texts.personalDetailsIDNumber,
  occupationOther: texts.occupation_occupationOther,
  spouseFirstName: texts.spouseFirstName,
  spouseLastName: texts.spouseLastName,
  spouseIdentificationNo: texts.spouseIDNO,
};

/**
 * The order of the names is the order of labels and fields. Labels are taken once, while
 * placeholders are still entries for all languages: lastName gets its own label from above,
 * firstName its placeholder. The copies are one level deep, so replace a nested object in a field
 * instead of changing it.
 */
const section = <Name extends string>(
  title: TextEntry,
  fields: Readonly<Record<Name, Readonly<FieldDefinition>>>,
  ...names: Name[]
) => ({
  title,
  labels: Object.fromEntries(
    names.map((name) => [name, ownLabels[name] ?? (fields[name].placeholder as TextEntry)]),
  ) as Readonly<Record<string, TextEntry>>,
  /** Copies, for a page to change. */
  fields: () => Object.fromEntries(names.map((name) => [name, { ...fields[name] }])) as Fields,
});

/**
 * Feeds two sections, Personal Details and Residential Details, which pick different names from
 * it.
 */
const person = onboardingFields['Personal Details'];

/** What an application consists of, each part with what it shows and lets correct. */
export const reviewSections = {
  'Personal Details': section(
    texts.personalDetails,
    person,
    'firstNameTh',
    'lastNameTh',
    'firstName',
    'lastName',
    'numberId',
    'expireDate',
    'lazerCode',
    'gender',
    'birthday',
    'phone',
    'nationality',
    'maritalStatus',
  ),
  'Contact Details': section(
    texts.contactDetails,
    contactFields,
    'contactAddress1',
    'contactAddress2',
    'contactCountry',
    'contactSubDistrict',
    'contactProvince',
    'contactDistrict',
    'contactZipCode',
  ),
  'Residential Details': section(
    texts.residentialDetails,
    person,
    'address1',
    'address2',
    'country',
    'subDistrict',
    'province',
    'district',
    'zipCode',
  ),
  'Occupation Details': section(
    texts.occupationDetails,
    onboardingFields['Occupation Details'],
    'occupation',
    'occupationOther',
    'businessOther',
    'monthlyIncome',
    'sourceOfIncome',
    'sourceOfFund',
  ),
  'Workplace Details': section(
    texts.workplaceDetails,
    worksPlaceFields,
    'companyName',
    'companyAddress1',
    'companyAddress2',
    'companyCountry',
    'companySubDistrict',
    'companyProvince',
    'companyDistrict',
    'companyZipCode',
  ),
  'Family Details': section(
    texts.familyDetails,
    familyDetailsFields,
    'spouseFirstName',
    'spouseLastName',
    'spouseIdentificationNo',
  ),
  'Bank Details': section(texts.bankDetails, bankDetailsFields, 'bank', 'accountName', 'accountNumber'),
};
/**
 * Follows the keys above, so a new section is accepted wherever a name is asked for.
 */
export type SectionName = keyof typeof reviewSections;

/** What its fields are called. */
export function labelsOf(name: SectionName, isThai: boolean) {
  const { labels } = reviewSections[name];
  // The labels are shared by all callers, so the passport wording goes into a new object. Sections
  // without numberId get theirs back unchanged.
  return isThai || !labels.numberId ? labels : { ...labels, numberId: texts.passportId };
}

/** Names the fields of a section, and locks those that a Thai applicant has proven. The fields are changed in place. */
export function modifyFields(
  name: SectionName,
  fields: Fields,
  language: Language,
  isThai: boolean,
  areDopaFieldsEditable: boolean,
  nationality: string,
  comingFromMyProfile = false,
  nationalityCode = '',
  statusCode: string | number = '',
) {
  const labels = labelsOf(name, isThai);
  // All three must hold. From the profile, '48' with status 4 counts as foreign; '48' without a
  // status doesn't, nor does '0' with any status.
  const isForeignProfile = comingFromMyProfile && !['', '0'].includes(nationalityCode) && statusCode !== '';
  // One reason is enough to open the card fields, and isThai isn't among them: it affects only the
  // wording and the limits of the number.
  const isOpen = areDopaFieldsEditable || nationality === 'Other' || isForeignProfile;
  // The labels keep every language and don't depend on the present placeholder, so calling this
  // again in another language works.
  for (const [key, field] of Object.entries(fields)) if (labels[key]) field.placeholder = labels[key][language];
  // Set in both directions, so a second call with other arguments can unlock as well as lock. Card
  // fields that the section doesn't have are skipped.
  for (const key of cardFields) if (fields[key]) fields[key].noEdit = !isOpen;
  if (fields.numberId) {
    Object.assign(
      fields.numberId,
      isThai ? { maxLength: 13, keyboardType: 'numeric' } : { maxLength: 15, keyboardType: 'default' },
    );
  }
}
