import type { ConsentVersion, CustomerProgress, IdentityProvider } from '@/services/types';
import type { Place } from '@/shared/addresses';
import type { CodePurpose } from '@/shared/codePurposes';
import type { PollAnswer } from '@/shared/pollQuestions';
import { endWith, payload, signal, slice } from '../slice';

type Texts<Key extends string> = Record<Key, string>;

export interface OnboardingState {
  nationality: '' | 'THAI' | 'Other';
  noRedirect: boolean;
  referenceCode: string;
  requestedBanks: boolean;
  /** What the identity provider told of the customer; fills the forms. */
  identityData: Record<string, unknown>;
  showAlertText: Partial<Texts<'title' | 'message'>>;
  /** The text on show has been read to its end. */
  ScrollDown: boolean;
  cartLoadingUnable: boolean;
  /** False when the identity providers could not be loaded. */
  isFinnetBank: boolean;
  fromCartpage: boolean;
  verificationStatus: string;
  /** The same at the counter of a shop. */
  verificationStatusSeven: string;
  /** A verification may take one hour from then. */
  verifyAttempt: string;
  selectedBankIdpId: string;
  banks: IdentityProvider[];
  isfirstTimeValid: boolean;
  selectedBank: Partial<IdentityProvider>;
  finnet: '' | 'success' | 'fail';
  finish: boolean;
  /** Address of the picture just taken. */
  avatar: string | null;
  loading: boolean;
  loadingTransaction: boolean;
  /** Names of the forms that are being saved. */
  editLoading: string[];
  pollAnswers: PollAnswer[];
  /** What was typed in the steps of the application that were left unsent. */
  typed: Readonly<Record<string, object | undefined>>;
  isProgressBarVisible: boolean;
  /** Compare `channel` in lower case. */
  progress: CustomerProgress;
  /** The service has told it. */
  progressKnown?: boolean;
  /** Addresses of the pictures taken. */
  documents: Texts<'thaiCardfront' | 'thaiCardback' | 'passportFront' | 'creditCard' | 'bankBook'>;
  isOTPInvalid: boolean;
  isOTP_Transaction_Invalid: boolean;
  /** A code is being asked for. */
  requestOTP: boolean;
  requestOTP_Transaction: boolean;
  /** "error" when the service could not be asked about the code. */
  validateOTP: string;
  validateOTP_Transaction: string;
  /** Names the code that was sent, or says why none was. */
  OTPtransactionId: string;
  OTPtransactionId2: string;
  /** No code was sent: the customer has no number on record. */
  hasNoNumber: boolean;
  /** Its places are entries of their lists in Thailand, words elsewhere. */
  mailingAddress: Texts<'type' | 'address1' | 'address2' | 'subDistrict'> &
    Record<'country' | 'district' | 'province' | 'zipcode', Place>;
  uploadSelfie: boolean;
  uploadIdCard: boolean;
  uploadImageOnIdCard: boolean;
  verificationSanctionList: unknown;
  convertLoading: boolean;
  /** The answer about marketing given while signing up: "1" yes, "2" no. */
  consentMktRegister: '' | '1' | '2';
  /** The consent of type N stands at N - 1. */
  consentVersion: ConsentVersion[];
}

const { reducer, on, set, fix } = slice<OnboardingState>({
  nationality: '',
  noRedirect: false,
  referenceCode: '',
  requestedBanks: false,
  identityData: {},
  showAlertText: {},
  ScrollDown: true,
  cartLoadingUnable: false,
  isFinnetBank: true,
  fromCartpage: false,
  verificationStatus: '',
  verificationStatusSeven: '',
  verifyAttempt: '2020-01-01T09:16:32.423Z',
  selectedBankIdpId: '',
  banks: [],
  isfirstTimeValid: false,
  selectedBank: {},
  finnet: '',
  finish: false,
  avatar: null,
  loading: false,
  loadingTransaction: false,
  editLoading: [],
  pollAnswers: [],
  typed: {},
  isProgressBarVisible: true,
  progress: {
    isRiskCompleted: false,
    isIdentityVerified: false,
    isKycCompleted: false,
    isApproved: false,
    channel: '',
    progress: 0,
  },
  documents: { thaiCardfront: '', thaiCardback: '', passportFront: '', creditCard: '', bankBook: '' },
  isOTPInvalid: false,
  isOTP_Transaction_Invalid: false,
  requestOTP: false,
  requestOTP_Transaction: false,
  validateOTP: '',
  validateOTP_Transaction: '',
  OTPtransactionId: '',
  OTPtransactionId2: '',
  hasNoNumber: false,
  mailingAddress: {
    type: '',
    address1: '',
    address2: '',
    country: '',
    district: '',
    province: '',
    zipcode: '',
    subDistrict: '',
  },
  uploadSelfie: false,
  uploadIdCard: false,
  uploadImageOnIdCard: false,
  verificationSanctionList: '',
  convertLoading: false,
  consentMktRegister: '',
  consentVersion: [],
});

export { reducer as onboardingReducer };

export const whatIsYourNationality = on(
  'WHAT_IS_YOUR_NATIONALITY',
  (nationality: OnboardingState['nationality']) => ({ nationality }),
  (_, { nationality }) => ({ nationality }),
);
export const loadAvatar = set('LOAD_AVATAR', 'avatar');
export const loadDocument = on(
  'LOAD_DOCUMENT',
  payload<Partial<OnboardingState['documents']>>,
  ({ documents }, action) => ({ documents: { ...documents, ...action.payload } }),
);
export const toggleLoader = set('TOGGLE_LOADER', 'loading');
export const toggleLoaderTransaction = set('TOGGLE_LOADER_TRANSACTION', 'loadingTransaction');
export const toggleConvertLoading = set('SET_CONVERT_LOADING', 'convertLoading');
const ofForm = (form: string) => payload({ form });
export const showEditLoading = on('SHOW_EDIT_LOADING', ofForm, ({ editLoading }, action) => ({
  editLoading: [...editLoading, action.payload.form],
}));
export const hideEditLoading = on('HIDE_EDIT_LOADING', ofForm, ({ editLoading }, action) => ({
  editLoading: editLoading.filter((form) => form !== action.payload.form),
}));
export const savePollAnswers = on(
  'SAVE_POLL_ANSWER',
  (answers: PollAnswer[]) => payload({ answers }),
  (_, action) => ({ pollAnswers: action.payload.answers }),
);
export const keepTyped = on('KEEP_TYPED', payload<OnboardingState['typed']>, ({ typed }, action) => ({
  typed: { ...typed, ...action.payload },
}));
export const clearPollAnswers = fix('CLEAR_POLL_ANSWERS', { pollAnswers: [] });
export const scrollDown = set('SCROLL_DOWN', 'ScrollDown');
export const showAlertText = set('SHOW_ALERT_TEXT', 'showAlertText');
export const isFirstTimeValid = set('IS_FIRST_TIME_VALID', 'isfirstTimeValid');
export const cartLoadingFromUnable = set('CART_LOAD_FROM_UNABLE', 'cartLoadingUnable');
export const fromCartPage = set('FROM_CART_PAGE', 'fromCartpage');
export const noRedirectToReference = set('NO_REDIRECT_REFERENCE', 'noRedirect');
export const displayProgressBar = set('DISPLAY_PROGRESS_BAR', 'isProgressBarVisible');
export const uploadSelfie = set('UPLOAD_SELFIE', 'uploadSelfie');
export const uploadIdCard = set('UPLOAD_ID_CARD', 'uploadIdCard');
export const uploadImageOnIdCard = set('UPLOAD_IMAGE_ON_ID_CARD', 'uploadImageOnIdCard');
export const verificationSanctionList = set('REQUEST_VERIFICATION_SANCTION_LIST', 'verificationSanctionList');
export const finishOnboarding = fix('FINISH_ONBOARDING', { finish: true });
export const sendMailingAddress = on(
  'SEND_MAILING_ADDRESS',
  (address: Partial<OnboardingState['mailingAddress']>, key?: string) => ({ payload: address, key }),
  ({ mailingAddress }, action) => ({ mailingAddress: { ...mailingAddress, ...action.payload } }),
);

// Consents

export const saveConsentMktRegister = set('SAVE_CONSENT_MKT_REGISTER', 'consentMktRegister');
export const saveConsentVersion = set('SAVE_CONSENT_VERSION', 'consentVersion');

// One-time codes: of the account, and of an order

export const getOnBoardingOtp = on(
  'GET_ONBOARDING_OTP',
  (mobile: string, userId?: string, message?: string, accessToken?: string) => ({
    mobile,
    userId,
    message,
    accessToken,
  }),
  () => ({ isOTPInvalid: false, hasNoNumber: false, requestOTP: true }),
);
export const checkOnBoardingOtp = on(
  'CHECK_ONBOARDING_OTP',
  (code: string, key: CodePurpose, params?: object) => ({ payload: code, key, params }),
  () => ({ isOTPInvalid: false }),
);
export const failOnboardingOtp = fix('FAIL_ONBOARDING_OTP', { isOTPInvalid: true });
export const validateOTP_Request = set('VALIDATE_OTP_REQUEST', 'validateOTP');
export const requestOTP = set('REQUEST_OTP', 'requestOTP');
endWith(getOnBoardingOtp, () => requestOTP(false));
export const missNumber = fix('MISS_NUMBER', { hasNoNumber: true });
export const OTPtransactionId = set('OTP_TRANSACTION_ID', 'OTPtransactionId');

export const getOnBoardingOTP_Transaction = on(
  'GET_ONBOARDING_OTP_TRANSACTION',
  (mobile: string, userId?: string) => ({ mobile, userId }),
  () => ({ isOTP_Transaction_Invalid: false, hasNoNumber: false, loadingTransaction: true }),
);
endWith(getOnBoardingOTP_Transaction, () => toggleLoaderTransaction(false));
export const checkOnBoardingOTP_Transaction = on(
  'CHECK_ONBOARDING_OTP_TRANSACTION',
  (code: string, key: string, data?: unknown, otherMessage?: unknown, otherData?: unknown) => ({
    payload: code,
    key,
    data,
    otherMessage,
    otherData,
  }),
  () => ({ isOTP_Transaction_Invalid: false }),
);
export const fail_Onboarding_Otp_Transaction = fix('FAIL_ONBOARDING_OTP_TRANSACTION', {
  isOTP_Transaction_Invalid: true,
});
export const validateOTP_TransactionRequest = set('VALIDATE_OTP_TRANSACTION_REQUEST', 'validateOTP_Transaction');
export const requestOTP_Transaction = set('REQUEST_OTP_TRANSACTION', 'requestOTP_Transaction');
export const OTPtransactionId2 = set('OTP_TRANSACTION_ID2', 'OTPtransactionId2');

// Who vouches for the customer

export const requestBanks = on('REQUEST_BANKS', payload<boolean>, () => ({ requestedBanks: true }));
export const receiveBanks = set('RECEIVE_BANKS', 'banks');
export const isFinnetBanks = set('IS_FINNET', 'isFinnetBank');
export const selectBank = set('SELECT_BANK', 'selectedBank');
export const receiveSelectedBank = set('RECEIVE_SELECTED_BANK', 'selectedBankIdpId');
export const getFinnetResponse = set('FINNET_RESPONSE', 'finnet');
/** Its type ends in a blank. */
export const receiveReferenceCode = set('RECEIVE_REFERENCE_CODE ', 'referenceCode');
export const receiveVerifyAttempt = set('RECEIVE_VERIFY_ATTEMPT', 'verifyAttempt');
export const receiveVerificationStatus = set('RECEIVE_VERIFICATION_STATUS', 'verificationStatus');
export const receiveVerificationStatusSeven = set('RECEIVE_VERIFICATION_STATUS_SEVEN', 'verificationStatusSeven');
export const receiveNDIDIdentityData = set('RECEIVE_IDENTITY_DATA', 'identityData');
export const requestVerificationStatus = signal('REQUEST_VERIFICATION_STATUS');
export const requestIdentityData = signal('REQUEST_IDENTITY_DATA');

// How far the account opening has come

const progressOf = <Field extends keyof CustomerProgress>(type: string, field: Field) =>
  on(type, payload<CustomerProgress[Field]>, ({ progress }, action) => ({
    progress: { ...progress, [field]: action.payload },
  }));
const reached = (type: string, field: keyof CustomerProgress) =>
  on(
    type,
    () => ({}),
    ({ progress }) => ({ progress: { ...progress, [field]: true } }),
  );

const flags = ['isRiskCompleted', 'isIdentityVerified', 'isKycCompleted', 'isApproved'];
/** The service answers 1 and 0 as well as true and false. */
const asFlag = (value: unknown) => (value === null ? value : Boolean(Number(value)));

export const requestUserProgress = signal('REQUEST_USER_PROGRESS');
export const receiveUserProgress = on(
  'RECEIVE_USER_PROGRESS',
  payload<Partial<CustomerProgress>>,
  ({ progress }, { payload: record }) => {
    const fields = Object.entries(record).map(([name, value]) => [name, flags.includes(name) ? asFlag(value) : value]);
    return { progress: { ...progress, ...Object.fromEntries(fields) }, progressKnown: true };
  },
);
export const receiveUserRiskProgress = reached('RECEIVE_USER_RISK_PROGRESS', 'isRiskCompleted');
export const receiveUserIdentity = reached('RECEIVE_USER_IDENTITY_PROGRESS', 'isIdentityVerified');
export const receiveUserKyc = reached('RECEIVE_USER_KYC_PROGRESS', 'isKycCompleted');
export const receiveUserChannel = progressOf('RECEIVE_USER_CHANNEL_PROGRESS', 'channel');
export const receiveUserKycStep = progressOf('RECEIVE_USER_KYC_STEP', 'progress');
export const setRegistrationChannel = progressOf('SET_REGISTRATION_CHANNEL', 'channel');
export const setIdentityProgress = progressOf('SET_IDENTITY_PROGRESS', 'isIdentityVerified');
export const setKycProgress = progressOf('SET_KYC_PROGRESS', 'isKycCompleted');
export const setApproveProgress = progressOf('SET_APPROVE_PROGRESS', 'isApproved');

// Requests that change nothing here: the workers of the account opening serve them

type Values = Record<string, unknown>;
/** The key of what an application once asked for on other pages: the phone keeps it only once it is accepted. */
export const earlierForm = 'earlier form';
/** `key` tells from where the form was sent, and so where its worker leads. */
const sends = <Content = Values>(type: string) =>
  signal(type, (content: Content, key?: string) => ({ payload: content, key }));

export const sendPersonalDetails = sends('SEND_PERSONAL_DETAILS');
/** Both types end in a blank. */
export const sendIdentityDetails = signal('SEND_IDENTITY_DETAILS ', payload<Values>);
export const sendIdentityDetailsPVD = signal('SEND_IDENTITY_DETAILS_PVD ', payload<Values>);
export const sendResidentialAddress = signal('SEND_RESIDENTIAL_DETAILS', payload<Values>);
export const sendOccupationDetails = sends('SEND_OCCUPATION_DETAILS');
export const sendObBoardingSurvey = sends<unknown>('SEND_ONBOARDING_SURVEY');
export const sendFamilyDetails = sends('SEND_FAMILY_DETAILS');
export const sendBankDetails = sends('SEND_BANK_DETAILS');
export const sendIdCard = sends('SEND_ID_CARD');
export const sendCreditCard = signal('SEND_CREDIT_CARD', payload<string | Values>);
export const sendSelfie = signal('SEND_SELFIE', (picture: string, fromProfile?: boolean, key?: string) => ({
  payload: picture,
  fromProfile,
  key,
}));
export const cancelSendSelfie = signal('CANCLE_SEND_SELFIE');
export const sendProfilePic = signal('SEND_PROFILE_PIC', payload<string>);
/** The review of a customer from the earlier systems, with the selfie if there is one. */
export const sendReview = signal('SEND_REVIEW', payload<{ selfie: string }>);
export const sendSignature = signal('SEND_SIGNATURE', payload<{ pathName: string; isSave?: boolean }>);
export const updateMobileNo = signal('UPDATE_MOBILE_NO', (mobileNumber: string) => ({ mobileNumber }));
export const requestVerificationStatusSeven = signal('REQUEST_VERIFICATION_STATUS_SEVEN');
export const sendIdpValue = signal('SEND_IDP_VALUE', payload<{ idpId: string; bypassIdentityCheck?: boolean }>);
export const closeVerificationRequest = signal('CLOSE_REQUEST');
export const setIdentityStatusApi = signal('SET_IDENTITY_STATUS_API', payload<boolean>);
export const saveProgressChannel = signal('SAVE_PROGRESS_CHANNEL', payload<string>);
/** With `tells` the customer waits for it, and hears what became of it. */
export const saveProgress = signal(
  'SAVE_PROGRESS',
  payload<{ milestone: number; nationality: string; data?: unknown; tells?: boolean }>,
);
export const editData = signal('EDIT_DATA', payload<{ form: string; data: Values }>);
export const approvedAcknowledge = signal('APPROVED_ACKNOWLEDGE');
/** With `tells` the customer hears when it could not be written. */
export const updateUserPdpa = signal(
  'UPDATE_PDPA_STATUS',
  (record: Texts<'status' | 'consentType' | 'version'>, tells = false) => ({ payload: record, tells }),
);
