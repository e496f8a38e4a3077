/*
 * Describes the four sections of the profile form as data: where the values lie, how they are
 * saved, which lists to request and which fields to show. The form reads a section by its key and
 * draws the fields in the order given here. The satisfies at the end checks each section against
 * EditSection, yet keeps the exact keys, from which the form derives its section names.
 */
import type { RootState } from '@/store';
import * as details from '@/store/slices/kycDetails';
import * as lists from '@/store/slices/reference';

/** A text that is typed, or one of a list; `from` names it. */
export interface EditField {
  /**
   * The key of the value in the section's slice, so it has to match the store. The field called
   * name in the personal section is the exception: the form fills it from another slice.
   */
  name: string;
  label: string;
  /**
   * Has to be a list that the section's load requests, or one that follows from another choice, as
   * districts and postcodes do.
   */
  from?: lists.ListField;
  /** Shows once these are chosen. */
  after?: readonly string[];
  /**
   * Allows several lines of typing; it has no effect on a field with a list.
   */
  isLong?: boolean;
  /** Asks a question to be answered by yes or no. */
  isQuestion?: boolean;
}

interface EditSection {
  title: string;
  /**
   * Only keys of the store that end in DetailsReducer are accepted.
   */
  slice: keyof RootState & `${string}DetailsReducer`;
  /**
   * Each section saves values of its own shape. With never as the parameter type, all of these
   * functions fit.
   */
  save: (values: never) => { type: string };
  /**
   * Sent together when the form opens, and again when the language changes.
   */
  load: readonly ((language: null) => { type: string })[];
  fields: readonly EditField[];
}

/** The forms of the page, by the section that it is opened with. In English only. */
export const editSections = {
  personal: {
    title: 'Personal Details',
    slice: 'personalDetailsReducer',
    save: details.changePersonalDetails,
    load: [lists.requestCountries, lists.requestGenders, lists.requestDoctypes, lists.requestMaritalStatus],
    fields: [
      { name: 'name', label: 'Name' },
      { name: 'idType', label: 'Identity Document', from: 'doctypes' },
      { name: 'idNumber', label: 'Thai ID Number' },
      { name: 'lazerCode', label: 'Lazer Code' },
      { name: 'gender', label: 'Gender', from: 'genders' },
      { name: 'nationality', label: 'Country', from: 'countries' },
      { name: 'mobileNumber', label: 'Mobile No.' },
      { name: 'maritalStatus', label: 'Marital Status', from: 'maritalStatuses' },
    ],
  },
  contact: {
    title: 'Contact Details',
    slice: 'contactDetailsReducer',
    save: details.changeContactDetails,
    load: [lists.requestCountries, lists.requestProvinces],
    fields: [
      { name: 'contactCountry', label: 'Country', from: 'countries' },
      { name: 'contactAddrsLine1', label: 'Address Line 1' },
      { name: 'contactAddrsLine2', label: 'Address Line 2' },
      { name: 'subdistrict', label: 'Sub-district/Tamboon' },
      { name: 'district', label: 'District/Amphur', from: 'districts', after: ['province'] },
      { name: 'province', label: 'Province', from: 'provinces' },
      { name: 'postcode', label: 'Zip Code', from: 'postcodes', after: ['province', 'district'] },
      {
        name: 'correspondenceMatchesResidence',
        label: 'Is your correspondence address the same as your residence registration address?',
        isQuestion: true,
      },
    ],
  },
  occupation: {
    title: 'Occupation Details',
    slice: 'occupationDetailsReducer',
    save: details.changeOccupationDetails,
    load: [lists.requestOccupations, lists.requestMonthlyIncomes, lists.requestIncomeSources, lists.requestCountries],
    fields: [
      { name: 'occupation', label: 'Occupation', from: 'occupations' },
      { name: 'monthlyIncome', label: 'Monthly Income', from: 'monthlyIncomes' },
      { name: 'sourceOfIncome', label: 'Source of Income', from: 'incomeSources' },
      { name: 'sourceOfFund', label: 'Source of Fund', from: 'countries' },
    ],
  },
  workplace: {
    title: 'Workplace Details',
    slice: 'workplaceDetailsReducer',
    save: details.changeWorkplaceDetails,
    load: [lists.requestCountries],
    fields: [
      { name: 'companyName', label: 'Company Name', isLong: true },
      { name: 'workPlaceAddrsLine1', label: 'Address Line 1' },
      { name: 'workPlaceAddrsLine2', label: 'Address Line 2' },
      { name: 'workplaceCountry', label: 'Country', from: 'countries' },
    ],
  },
} satisfies Record<string, EditSection>;
