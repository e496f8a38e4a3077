import type { Id } from '@/services/types';
import { slice } from '../slice';

/** What the four sections of the settings page "Edit" hold. */
export const { reducer: personalDetailsReducer } = slice({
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
export const { reducer: contactDetailsReducer } = slice({
  contactCountry: '',
  contactAddrsLine1: '',
  contactAddrsLine2: '',
  subdistrict: '',
  district: '',
  province: '',
  postcode: '',
  correspondenceMatchesResidence: true,
});
export const { reducer: occupationDetailsReducer } = slice({
  occupation: '',
  monthlyIncome: '',
  sourceOfIncome: '',
  sourceOfFund: '',
});
export const { reducer: workplaceDetailsReducer } = slice({
  companyName: '',
  workPlaceAddrsLine1: '',
  workPlaceAddrsLine2: '',
  workplaceCountry: '',
});
