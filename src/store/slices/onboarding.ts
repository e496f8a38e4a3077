import type { ConsentVersion, CustomerProgress, IdentityProvider } from '@/services/types';
import { slice } from '../slice';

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
  pollAnswers: unknown[];
  isProgressBarVisible: boolean;
  /** Compare `channel` in lower case. */
  progress: CustomerProgress;
  /** Addresses of the pictures taken. */
  documents: Texts<'thaiCardfront' | 'thaiCardback' | 'passportFront' | 'creditCard' | 'bankBook'>;
  isOTPInvalid: boolean;
  isOTP_Transaction_Invalid: boolean;
  requestOTP: boolean;
  requestOTP_Transaction: boolean;
  /** "error" when the service could not be asked about the code. */
  validateOTP: string;
  validateOTP_Transaction: string;
  /** Names the code that was sent, or says why none was. */
  OTPtransactionId: string;
  OTPtransactionId2: string;
  mailingAddress: Texts<
    'type' | 'address1' | 'address2' | 'country' | 'district' | 'province' | 'zipcode' | 'subDistrict'
  >;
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

const { reducer, set } = slice<OnboardingState>({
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

export const toggleLoader = set('TOGGLE_LOADER', 'loading');
export const receiveBanks = set('RECEIVE_BANKS', 'banks');
