import type { Credentials } from '@/platform/secrets';
import type { CustomerAccount } from '@/services/types';
import { endWith, payload, signal, slice } from '../slice';

/** One of the accounts that a customer of the earlier systems holds. */
export interface Unitholder {
  AgentNo: string;
  UnitholderId: string;
  UnitholderMain_Flag: string;
  UnitholderName: string;
  UnitholderNo: string;
  UnitholderType: string;
  Mobile?: string;
}

export interface Tokens {
  access_token: string;
  token_type?: string;
  refresh_token?: string;
}

export interface SessionState extends Partial<Tokens> {
  /** Empty while nobody is signed in: the one test for that in the whole app. */
  id: string;
  username: string;
  email: string;
  loading: boolean;
  showPopup: boolean;
  isFunds: boolean;
  /** A customer of the web platform. Absent until the service has said so. */
  fromFernlink?: boolean;
  convertedCustomer: boolean;
  showPopupEmailVerified: boolean;
  customerType: string;
  convertedEmailVerified: boolean;
  portfolio_token: '' | { access_token: string };
  unitholderPVD: string;
  unitholderMF: string;
  /** All accounts, as the service lists them. Absent until it has. */
  accounts?: CustomerAccount[];
  verifyStatus: string;
  userRefNo: string;
  unitholders: Unitholder[];
  firstNameTh: string;
  lastNameTh: string;
  firstNameEn: string;
  lastNameEn: string;
  /** The service knows this phone as one of the customer's own. */
  registerDeviceStatus: boolean;
  pvd_onboarding: boolean;
  wrong_password: boolean;
  userId?: string;
  hasConvertedCustomer?: boolean;
}

const { reducer, on, set, merge, fix } = slice<SessionState>({
  id: '',
  username: '',
  email: '',
  loading: false,
  showPopup: false,
  isFunds: false,
  convertedCustomer: false,
  showPopupEmailVerified: false,
  customerType: '',
  convertedEmailVerified: false,
  portfolio_token: '',
  unitholderPVD: '',
  unitholderMF: '',
  verifyStatus: '',
  userRefNo: '',
  unitholders: [],
  firstNameTh: '',
  lastNameTh: '',
  firstNameEn: '',
  lastNameEn: '',
  registerDeviceStatus: false,
  pvd_onboarding: false,
  wrong_password: false,
});

export { reducer as auth };

export const setToken = merge('SET_TOKEN');
/** What is known of accounts stays with their customer: a late answer may have left it behind. */
export const setUser = on('SET_USER', payload<Partial<SessionState>>, ({ id }, { payload: user }) => ({
  ...(user.id !== id && { accounts: undefined, unitholderPVD: '', unitholderMF: '' }),
  ...user,
}));
export const setFernlinkFlag = merge('SET_FERNLINK_FLAG');
export const toggleAuthLoader = set('TOGGLE_AUTH_LOADER', 'loading');
export const saveEmail = set('SAVE_EMAIL', 'email');
export const showPopup = fix('SHOW_POPUP', { showPopup: true });
export const clearPopup = fix('CLEAR_POPUP', { showPopup: false });
export const showPopupEmailVerified = fix('SHOW_POPUP_EMAIL_VERIFIED', { showPopupEmailVerified: true });
export const clearPopupEmailVerified = fix('CLEAR_POPUP_EMAIL_VERIFIED', { showPopupEmailVerified: false });
export const setIsFunds = set('SET_IS_FUNDS', 'isFunds');
/** The services answer 1 and 0 as well as true and false. */
const setFlag = (type: string, field: keyof SessionState) =>
  on(type, payload<boolean | number>, (_, action) => ({ [field]: Boolean(Number(action.payload)) }));
export const setConvertedCustomer = setFlag('SET_CONVERTED_CUSTOMER', 'convertedCustomer');
export const setHasConvertedCustomer = setFlag('SET_HAS_CONVERTED_CUSTOMER', 'hasConvertedCustomer');
export const setConvertedEmailVerified = set('SET_CONVERTED_EMAILVERIFIED', 'convertedEmailVerified');
export const setCustomerType = set('SET_CUSTOMER_TYPE', 'customerType');
export const setPortfolioToken = set('SET_PORTFOLIO_TOKEN', 'portfolio_token');
export const receive_unitholderPVD = set('RECEIVE_UNITHOLDER_PVD', 'unitholderPVD');
export const receive_unitholderMF = set('RECEIVE_UNITHOLDER_MF', 'unitholderMF');
/**
 * The number of each kind is that of its last account. A list can lag behind, or leave a kind out for once: what is known of
 * that kind stays.
 */
export const receiveUnitholders = on(
  'RECEIVE_UNITHOLDERS',
  payload<CustomerAccount[]>,
  (before, { payload: listed }) => {
    const isListed = (known: CustomerAccount) => listed.some((each) => each.unitholderType === known.unitholderType);
    const accounts = [...listed, ...(before.accounts ?? []).filter((known) => !isListed(known))];
    const last = (type: string) => accounts.findLast(({ unitholderType }) => unitholderType === type);
    return {
      accounts,
      unitholderPVD: last('PVD')?.unitholderNo ?? before.unitholderPVD,
      unitholderMF: last('MF')?.unitholderId ?? before.unitholderMF,
    };
  },
);
export const receiveResultStatus = set('RECEIVE_RESULT_STATUS', 'verifyStatus');
export const setUserRefNo = set('SET_USER_REFNO', 'userRefNo');
export const setUnitholders = set('SET_UNITHOLDERS', 'unitholders');
export const setFirstNameTh = set('SET_FIRSTNAME_TH', 'firstNameTh');
export const setFirstNameEn = set('SET_FIRSTNAME_EN', 'firstNameEn');
export const setLastNameTh = set('SET_LASTNAME_TH', 'lastNameTh');
export const setLastNameEn = set('SET_LASTNAME_EN', 'lastNameEn');
export const setRegisteredDevice = set('SET_REGISTERED_DEVICE', 'registerDeviceStatus');
export const setPvdOnboarding = set('SET_PVD_ONBOARDING', 'pvd_onboarding');
export const checkPasswordStatus = set('SET_WRONG_PASSWORD', 'wrong_password');

/** `check` renews the running session's tokens, `checkForBiometric` only tells whether the password is right. */
export interface PasswordCheck extends Credentials {
  check?: boolean;
  checkForBiometric?: boolean;
  message?: string;
  /** Told once, at the end of this very attempt: another one, or a renewal of the tokens, never answers for it. */
  done?: (right: boolean) => void;
}

export const getToken = signal('GET_TOKEN');
export const checkToken = signal('CHECK_TOKEN');
export const login = signal('LOGIN', payload<PasswordCheck>);
endWith(login, () => toggleAuthLoader(false));
export const pLogin = signal('POST_LOGIN', payload<{ user: Partial<SessionState> }>);
export const createUser = signal('CREATE_USER', payload<{ email: string; password: string; action?: string }>);
export const sendEmailCreateUser = signal('SEND_EMAIL_CREATE_USER', payload<Credentials>);
export const verificationEmailAction = signal('VERIFICATION_EMAIL', payload<{ access_token: string; userId: string }>);
export const checkEmail = signal('CHECK_EMAIL', payload<{ email: string } & Record<string, unknown>>);
export const setPdpa = signal('SET_PDPA', payload<{ agree: boolean }>);
export const sendOTPAction = signal('SEND_OTP');
export const requestChangePassword = signal(
  'CHANGE_PASSWORD_REQUEST',
  payload<{
    email: string;
    pop?: unknown;
    message?: string;
    refcode?: string;
    /** The customer has forgotten the user name. */
    forgotusernamePvd?: boolean;
    /** An address that nobody can reset says so by the alert alone. */
    forgot_setting?: boolean;
  }>,
);
endWith(requestChangePassword, () => toggleAuthLoader(false));
export const setNewPassword = signal('SET_NEW_PASSWORD', payload<{ password: string; accessToken?: string }>);
export const passwordConfirm = signal('PASSWORD_CONFIRM', payload<PasswordCheck>);
export const softOnboardingPasswordConfirmation = signal('SOFT_ONBOARDING_PASSWORD_CONFIRM', payload<PasswordCheck>);
/** The outcome of a password change; the password-reset slice keeps it. */
export const setPasswordStatus = signal('SET_PASSWORD_STATUS', payload<{ status: boolean; afterSuccess?: string }>);
