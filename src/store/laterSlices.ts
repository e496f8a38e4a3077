import type { StateFromReducersMapObject } from '@reduxjs/toolkit';
import { dashboardReducer } from './slices/dashboard';
import { feedReducer } from './slices/feed';
import { fernlinkReducer } from './slices/fernlink';
import { formReducer } from './slices/form';
import { fundsReducer } from './slices/funds';
import {
  contactDetailsReducer,
  occupationDetailsReducer,
  personalDetailsReducer,
  workplaceDetailsReducer,
} from './slices/kycDetails';
import { languageSelectionReducer } from './slices/languageSelection';
import { onboardingReducer } from './slices/onboarding';
import { atsReducer, redeemReducer, rspReducer, switchReducer } from './slices/orderWizards';
import { paymentReducer } from './slices/payment';
import { profileReducer } from './slices/profile';
import { editReducer } from './slices/reference';
import { resetPasswordReducer } from './slices/resetPassword';
import { reducerRiskQuiz } from './slices/riskQuiz';
import { softOnboardingReducer } from './slices/softOnboarding';

/** All tables but those that the first page needs. */
export const later = {
  languageSelectionReducer,
  softOnboardingReducer,
  feedReducer,
  reducerRiskQuiz,
  editReducer,
  workplaceDetailsReducer,
  occupationDetailsReducer,
  contactDetailsReducer,
  personalDetailsReducer,
  onboardingReducer,
  atsReducer,
  fundsReducer,
  profileReducer,
  rspReducer,
  switchReducer,
  redeemReducer,
  dashboardReducer,
  paymentReducer,
  fernlinkReducer,
  resetPasswordReducer,
  form: formReducer,
};
export type LaterState = StateFromReducersMapObject<typeof later>;
