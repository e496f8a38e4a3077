import type { Id } from '@/services/types';
import { slice } from '../slice';
import type { Unitholder } from './session';

/** A customer of the web platform, or of the earlier systems, on the way to this app. */
export interface FernlinkState {
  unitHolderID_Fernlink: string | null;
  nationalID_Fernlink: string | null;
  dateOfBirth_Fernlink: string | null;
  password_Fernlink: string | null;
  phoneNumber_Fernlink: string | null;
  requestOTPResponse: unknown;
  loading_requestUserDetails: boolean;
  userDetails_Fernlink: {
    mobile?: string;
    email?: string;
    verify?: unknown;
    unitHolderAll?: (Unitholder & { RiskLevel?: Id; Email?: string; Email_Dummy_Flag?: string })[];
    inquiry?: { email?: string; email_dummy_flag?: string; mobile?: string };
  } | null;
  loading_otpVerification: boolean;
  requestOTPVerificationResponse: unknown;
  loading_accountCreation: boolean;
  requestAccountCreationResponse: unknown;
  transactionID_Fernlink: string | null;
  loading_otpRequest: boolean;
}

const { reducer } = slice<FernlinkState>({
  unitHolderID_Fernlink: null,
  nationalID_Fernlink: null,
  dateOfBirth_Fernlink: null,
  password_Fernlink: null,
  phoneNumber_Fernlink: null,
  requestOTPResponse: null,
  loading_requestUserDetails: false,
  userDetails_Fernlink: null,
  loading_otpVerification: false,
  requestOTPVerificationResponse: null,
  loading_accountCreation: false,
  requestAccountCreationResponse: null,
  transactionID_Fernlink: null,
  loading_otpRequest: false,
});

export { reducer as fernlinkReducer };
