/*
 * Follows a password reset from the one-time code through its validation to the changed password.
 * Two steps start with actions of the session slice, which this slice answers: `sendOTPAction`
 * marks the code as requested, and `setPasswordStatus` brings the outcome.
 */
import { endWith, payload, signal, slice } from '../slice';
import { sendOTPAction, setPasswordStatus } from './session';

export interface ResetPasswordState {
  requestingOTP: boolean;
  otpResponse: unknown;
  requestingOTPValidation: boolean;
  otpValidationResponse: string;
  loading: boolean;
  /** Allows the password to be changed; obtained with a one-time code. */
  access_token?: string;
  passwordIsChanged?: boolean;
  /** The page to open once the password has been changed. */
  afterSuccess?: string;
}

const { reducer, on, set, fix, answer } = slice<ResetPasswordState>({
  requestingOTP: false,
  otpResponse: '',
  requestingOTPValidation: false,
  otpValidationResponse: '',
  loading: false,
});

export { reducer as resetPasswordReducer };

/**
 * Success and failure are reduced alike: the flag is cleared and the data kept, so only the
 * content of `otpResponse` tells them apart.
 */
const codeAnswer = (type: string) =>
  on(
    type,
    (data: unknown) => ({ requestingOTP: false, data }),
    (_, { requestingOTP, data }) => ({ requestingOTP, otpResponse: data }),
  );
export const receiveOTP = codeAnswer('RECEIVE_OTP');
export const failedOTP = codeAnswer('FAILED_OTP');
// A new code makes the last validation result void, so that is emptied at once; `otpResponse`
// stays until the next answer.
answer(sendOTPAction, () => ({ requestingOTP: true, otpValidationResponse: '' }));
endWith(sendOTPAction, () => failedOTP(undefined));

/**
 * Takes the first result of the first row, so an empty array gives an empty text. A row that is
 * present must have its result array.
 */
export const receiveOTPValidation = on(
  'RECEIVE_OTP_VALIDATION',
  (data: { fncValidateOTPResult: string[] }[]) => ({ requestingOTPValidation: false, data }),
  (_, { requestingOTPValidation, data }) => ({
    requestingOTPValidation,
    otpValidationResponse: data[0]?.fncValidateOTPResult[0] ?? '',
  }),
);
export const failedOTPValidation = on(
  'FAILED_OTP_VALIDATION',
  (data: string[]) => ({ requestingOTPValidation: false, data }),
  (_, { requestingOTPValidation, data }) => ({ requestingOTPValidation, otpValidationResponse: data[0] ?? '' }),
);
export const clearOTPResponses = fix('CLEAR_OTP_RESPONSES', {
  requestingOTP: false,
  otpResponse: '',
  requestingOTPValidation: false,
  otpValidationResponse: '',
});
export const resetPasswordToggleLoader = set('RESET_PASSWORD_TOGGLE_LOADER', 'loading');
export const setTokenForChangePassword = set('SET_TOKEN_FOR_CHANGE_PASSWORD', 'access_token');
export const requestTokenForChangePassword = signal('REQUEST_TOKEN_FOR_CHANGE_PASSWORD', payload<string>);

// A status without a page keeps the page named earlier, and so does an empty text, because of
// `||`.
answer(setPasswordStatus, (state, { payload: { status, afterSuccess } }) => ({
  passwordIsChanged: status,
  afterSuccess: afterSuccess || state.afterSuccess,
}));
