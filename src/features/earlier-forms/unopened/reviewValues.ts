import { createSelector } from '@reduxjs/toolkit';
import type { profileSections } from '@/services/account-opening/profileSections';
import { addressAs } from '@/shared/addresses';
import type { Language } from '@/shared/language';
import { normalizeLazerCode } from '@/shared/normalizers';
import { mapProfileDataToValues, normalizeData } from '@/shared/profileValues';
import type { RootState } from '@/store';
import { dropDownData } from '@/store/selectors';
import type { ReferenceItem } from '@/store/slices/reference';

type Values = Readonly<Record<string, unknown>>;

/** The customer, with the Thai names that they typed in the form of the application. */
const getPerson = createSelector(
  [
    ({ profileReducer }: RootState) => profileReducer.personalDetails,
    ({ form }: RootState) => form['Personal Details']?.values,
  ],
  (known, { firstNameTh, lastNameTh }: Values = {}) =>
    known && {
      ...known,
      firstNameTh: firstNameTh || known.firstNameTh,
      lastNameTh: lastNameTh || known.lastNameTh,
      lazerCode: known.lazerCode && normalizeLazerCode(known.lazerCode),
    },
);

/** All that the company has of the application, by the names that forms have for it. */
export const getRecord = createSelector(
  [getPerson, ({ profileReducer }: RootState) => profileReducer],
  (person, profile): Values => ({
    ...normalizeData(person, 'personalDetails'),
    ...normalizeData(profile.residentialAddress, 'residentialAddress'),
    ...normalizeData(profile.workplaceAddress, 'workplaceAddress'),
    ...normalizeData(profile.occupationDetails, 'occupationDetails'),
    ...normalizeData(profile.contactAddress, 'contactAddress'),
    ...normalizeData(profile.bankDetails, 'bankDetails'),
    ...normalizeData({ ...profile.spouse, ...profile.children }, 'familyDetails'),
  }),
);

/** What the choices of the sections offer. */
export const getLists = createSelector(
  [dropDownData('Personal Details'), dropDownData('Occupation Details')],
  (person, work): Readonly<Record<string, readonly ReferenceItem[]>> => ({ ...person, ...work }),
);

type Sections = Pick<ReturnType<typeof profileSections>, 'card' | 'home' | 'workplace'>;

/** The record with choices and places as entries that have names, and days in words. */
export function namedValues(
  record: Values,
  lists: ReturnType<typeof getLists>,
  { card, home, workplace }: Sections,
  language: Language,
): Values {
  const { country, contactCountry, companyCountry, ...values } = mapProfileDataToValues(record, lists, language);
  const addresses = {
    ...addressAs(card, ''),
    ...addressAs(home, 'contact'),
    ...addressAs(workplace.address, 'company'),
  };
  return { ...values, ...addresses, country, contactCountry, companyCountry };
}
