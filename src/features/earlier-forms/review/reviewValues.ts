/*
 * Selectors that flatten the profile in the store into one set of values for the review.
 * `getRecord` merges the sections under the names that forms use, and where two give the same
 * name, the later one wins. `getReviewValues` puts that into words, with the lists and the
 * language chosen. Thai names typed in the form replace the recorded ones only if they aren't
 * empty. Results are memoized, so unchanged inputs give the same object and spare components a
 * render.
 */
import { createSelector } from '@reduxjs/toolkit';
import { mapProfileDataToValues, normalizeData } from '@/shared/profileValues';
import type { RootState } from '@/store';
import { dropDownData } from '@/store/selectors';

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

/**
 * A list that both sections have is taken from the occupation's, which is spread later.
 */
export const getLists = createSelector(
  [
    dropDownData('Personal Details'),
    dropDownData('Occupation Details'),
    ({ editReducer }: RootState) => editReducer.globalDistricts,
    ({ editReducer }: RootState) => editReducer.globalPostCodes,
  ],
  (person, work, globalDistricts, globalPostCodes) => ({ ...person, ...work, globalDistricts, globalPostCodes }),
);

/** The same in words. */
export const getReviewValues = createSelector(
  [getRecord, getLists, ({ globalReducer }: RootState) => globalReducer.selectedLanguage],
  mapProfileDataToValues,
);
