import type { Id } from '@/services/types';
import { slice } from '../slice';

/** What the four sections of the settings page "Edit" hold. A change replaces the values that it names. */
const personalDetails = slice({
  /** 2 is a passport. */
  idType: '' as Id,
  idNumber: '',
  lazerCode: '',
  gender: '',
  dateOfBirth: '',
  mobileNumber: '',
  nationality: '',
  maritalStatus: '',
  taxDeduction: true,
  typeCode: '',
});
export const personalDetailsReducer = personalDetails.reducer;
export const changePersonalDetails = personalDetails.merge('CHANGE_PERSONAL_DETAILS');

const contactDetails = slice({
  contactCountry: '',
  contactAddrsLine1: '',
  contactAddrsLine2: '',
  subdistrict: '',
  district: '',
  province: '',
  postcode: '',
  correspondenceMatchesResidence: true,
});
export const contactDetailsReducer = contactDetails.reducer;
export const changeContactDetails = contactDetails.merge('CHANGE_CONTACT_DETAILS');

const occupationDetails = slice({
  occupation: '',
  monthlyIncome: '',
  sourceOfIncome: '',
  sourceOfFund: '',
});
export const occupationDetailsReducer = occupationDetails.reducer;
export const changeOccupationDetails = occupationDetails.merge('CHANGE_OCCUPATION_DETAILS');

const workplaceDetails = slice({
  companyName: '',
  workPlaceAddrsLine1: '',
  workPlaceAddrsLine2: '',
  workplaceCountry: '',
});
export const workplaceDetailsReducer = workplaceDetails.reducer;
export const changeWorkplaceDetails = workplaceDetails.merge('CHANGE_WORKPLACE_DETAILS');
