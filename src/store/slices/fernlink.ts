import type { Id } from '@/services/types';
import { endWith, slice } from '../slice';
import type { Unitholder } from './session';

/** What a customer of the web platform is known by. The day is written as it was picked. */
export interface PlatformIdentity {
  unitHolderIDValue: string;
  nationalID: string;
  dateOfBirth: string;
}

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
    unitHolderAll?: (Unitholder & {
      RiskLevel?: Id | null;
      Email?: string;
      Email_Dummy_Flag?: string;
      /** Its place in the list. */
      id?: number;
      /** Comes along. */
      checked?: boolean;
      /** A new risk level counts for it. */
      applied_risk_lvl?: boolean;
      /** That level, which takes the place of the one on record once the conversion is done. */
      newRiskLevel?: Id | null;
    })[];
    inquiry?: { email?: string; email_dummy_flag?: string; mobile?: string };
  } | null;
  loading_otpVerification: boolean;
  requestOTPVerificationResponse: unknown;
  loading_accountCreation: boolean;
  /** The code waits here until there is a password, too; or how it was refused. */
  requestAccountCreationResponse: { otp?: string; errorCode?: string } | null;
  transactionID_Fernlink: string | null;
  loading_otpRequest: boolean;
}

const fernlink = slice<FernlinkState>({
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

export const fernlinkReducer = fernlink.reducer;

const data = <Data>(value: Data) => ({ data: value });

/** Another identification ends the one before, with its password and its codes. */
export const setInitialDetailsFernlink = fernlink.on(
  'SET_INITIAL_DETAILS_FERNLINK',
  data<PlatformIdentity>,
  (_, { data: { unitHolderIDValue, nationalID, dateOfBirth } }) => ({
    unitHolderID_Fernlink: unitHolderIDValue,
    nationalID_Fernlink: nationalID,
    dateOfBirth_Fernlink: dateOfBirth,
    password_Fernlink: null,
    requestAccountCreationResponse: null,
    transactionID_Fernlink: null,
  }),
);
export const setUserPasswwordFernlink = fernlink.on('SET_USER_PASSWORD', data<{ password: string }>, (_, action) => ({
  password_Fernlink: action.data.password,
}));

export const requestFernlinkUserDetails = fernlink.on('GET_USER_DETAILS_FERNLINK', data<PlatformIdentity>, () => ({
  loading_requestUserDetails: true,
}));
export const receiveFernlinkUserDetails = fernlink.on(
  'RECEIVE_USER_DETAILS_FERNLINK',
  data<FernlinkState['userDetails_Fernlink']>,
  (_, action) => ({ loading_requestUserDetails: false, userDetails_Fernlink: action.data }),
);
export const failedFernlinkUserDetails = fernlink.on('FAILED_USER_DETAILS_FERNLINK', data<unknown>, () => ({
  loading_requestUserDetails: false,
  userDetails_Fernlink: null,
}));
endWith(requestFernlinkUserDetails, () => failedFernlinkUserDetails(undefined));

/** The code before stays good until another one is on its way. */
export const requestFernlinkOTP = fernlink.on(
  'REQUEST_OTP_FERNLINK',
  () => ({}),
  () => ({ loading_otpRequest: true }),
);
export const receiveFernlinkOTP = fernlink.on(
  'RECEIVE_OTP_FERNLINK',
  data<{ transactionId: string[] }>,
  (_, action) => ({
    loading_otpRequest: false,
    transactionID_Fernlink: action.data.transactionId[0] ?? null,
    requestAccountCreationResponse: null,
  }),
);
export const failedFernlinkOTP = fernlink.on('FAILED_OTP_FERNLINK', data<unknown>, () => ({
  loading_otpRequest: false,
}));
endWith(requestFernlinkOTP, () => failedFernlinkOTP(undefined));

/** Each of its pages knows one half: the code, or the password. */
export const requestAccountCreationAndOTPVerificationFernlink = fernlink.on(
  'REQUEST_ACCOUNT_CREATION_FERNLINK ',
  (given?: { otp: string }) => ({ data: given }),
  (state, action) => ({
    loading_otpVerification: true,
    requestAccountCreationResponse: action.data ?? state.requestAccountCreationResponse,
  }),
);
export const receiveAccountCreationFernlink = fernlink.on(
  'RECEIVE_ACCOUNT_CREATION_FERNLINK ',
  data<object>,
  (_, action) => ({
    loading_otpVerification: false,
    requestAccountCreationResponse: action.data,
    password_Fernlink: null,
  }),
);
export const failedAccountCreationFernlink = fernlink.on(
  'FAILED_ACCOUNT_CREATION_FERNLINK ',
  data<FernlinkState['requestAccountCreationResponse']>,
  (_, action) => ({ loading_otpVerification: false, requestAccountCreationResponse: action.data }),
);
endWith(requestAccountCreationAndOTPVerificationFernlink, () => failedAccountCreationFernlink(null));
