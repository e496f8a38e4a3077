import { again, insisted, once } from './paths';

const gateway = '/gateway/api/user';
const me = '/customer/api/v1/me';
const mail = '/email/api/emailNotifications/user';

// The customer's record may be saved twice. That says nothing of the paths below it.
once(`${me}/`);

/** The paths of the identity, account and notification services. */
export const authPaths = {
  introspect: again('/gateway/api/token/introspect'),
  userNameEndpoint: again(`${gateway}/`),
  verificationEmail: once(`${gateway}/confirm?uid=`),
  loginEndpoint: once('/gateway/oauth/token'),
  createUserEndpoint: once(gateway),
  checkIfEmailExists: again(`${gateway}/ifEmailExists?email=`),
  resetPassword: once(`${gateway}/reset`),
  getOTPToken: once(`${gateway}/getOTPToken/`),
  resetPasswordWithMobile: once(`${gateway}/resetPasswordWithMobile/`),
  verificationOTPOnboarding: once(`${gateway}/verifyOtpOnOnboarding/`),
  resetPasswordWithNewPassword: once(`${gateway}/reset-password`),
  logoutEndpoint: once(`${gateway}/logout`),

  putRiskAnswers: again(`${me}/riskAnswers`),
  checkApprovedNotificationEndPoint: again(`${me}?fields=reviewAt%2CstatusCode%2CstatusCodeReadAt`, 'record'),
  patchStatusCodeReadAtEndpoint: again(me),
  isFernlinkUserEndpoint: again(`${me}?fields=fromFernlink`, 'record'),
  riskProfileFernlinkUserEndpoint: again(
    `${me}/existingRiskProfile?fields=expireDate%2Canswers%7Banswers%7Bflag%2Cid%7D%2CquestionId%7D`,
  ),
  pdpaVerify: again(`${me}/pdpa?fields=status`, 'record'),
  pdpaSet: again(`${me}/pdpa?fields=success`),
  OTPGetMobileNo: again(`${me}/personalDetails?fields=mobile`, 'record'),
  putRegisterDevice: once(`${me}/registerDevice`),
  getRegisterDeviceStatus: again(`${me}/registerDevice/`),
  getRegisterDevices: again(`${me}/registerDevice?fields=deviceName%2CfirebaseFid%2CloggedInAt%2CverifyAt`, 'list'),
  putDeRegisterDevice: once(`${me}/deregisterDevice`),
  getUsernameByEmail: again(`${me}/usernameByEmail/`),
  putSearchEmailByAccessToken: again(`${me}/putSearchEmailByAccessToken`),
  /** What kind of customer has an address. */
  putCheckMobile: again(`${me}/checkmobile`),
  putUpdateClientUserPassword: once(`${me}/customer/updatePassword/clientUser`),
  /** Deletes the account of the app, for good. */
  deleteAccount: once('/customer/api/v1/admin/userAccountMobileDel'),
  isConvertedUserExists: again(`${me}/customer/isUserExists`),
  consentVersion: again(`${me}/consentVersion`, 'list'),

  fundExistEndpoint: again(
    '/order/api/v1/me/portfolio?fields=unitholderId%2CfundNo%2CfundCode%2CnavDate%2CnavPrice%2CcostInvest%2CaverageCost%2Camount%2Cunit%2CprofitLoss%2CprofitPercent%2CfirstSubscription',
    'list',
    'data',
    { isHeld: true },
  ),

  oktaGetUserId: again('/sdkService/customerId?userName='),
  oktaGetLastLogin: again('/sdkService/lastLoginDetails?username='),
  oktaGetUserStatus: again('/sdkService/customerAccountStatus?email='),
  oktaChangePassword: once('/sdkService/changeUserPassword'),

  oktaCreateUserWithNotification: once('/thB2C/CreateUserEmailNotification'),
  oktaCreateUserWithNotification_v2: once('/thB2C/v2/CreateUserEmailNotification'),
  /** Whom the earlier systems know by another number. Takes the password. */
  isUserExists: again(`${me}/customer/isUserExists`),
  oktaCreateExistingUser: once('/thB2C/CreateExistingUser'),
  oktaCheckIfEmailExists: again('/thB2C/CheckIfEmailExists?email='),
  oktaVerificationEmail: once('/thB2C/VerifyTokenForUserConfirmation'),
  oktaGetFirstName: again('/thB2C/userDetails?userId='),
  oktaCreateTokenForResetPassword: once('/thB2C/CreateTokenForResetPassword'),
  oktaVerifyTokenForResetPassword: once('/thB2C/VerifyTokenForResetPassword'),

  getOTPCode: once('/otp/api/OtpService/requestOTPVerifyAccount'),
  validateOTPCode: once('/otp/api/OtpService/validateOTP'),

  /** Codes for changes that a signed-in customer makes. */
  requestCode: once('/otp/api/v2/sms/request'),
  checkCode: once('/otp/internal/api/v2/sms/authenticate/'),
  requestNewNumber: once('/customer/api/v2/change-requests/mobile-number/create'),
  putChangeUsername: once(`${me}/changeUsername`),
  getContacts: again(`${me}/personalDetails?fields=mobile%2Cemail`, 'record'),

  sendLoginNotification: once(`${mail}/login`),
  sendVerifyByEmail: once(`${mail}/verifyEmail`),
  sendVerifyEmailForConvertCustomer: once(`${mail}/verifyEmailForConvertCustomer`),
  sendAccountNotificationEmail: once(`${mail}/accountNotification`),
  sendNewAddress: once('/email/api/emailNotifications/templates/change-email-and-username'),
  changeUsernameMigrate: once(`${mail}/changeUsernameMigrate`),
  sendPasswordChanged: once(`${mail}/changePassword`),
  sendPasswordChangedMigrate: once(`${mail}/changeUsernameSuccessMigrate`),

  /** Finds a member by the three codes on the papers of the fund. */
  verifyMember: once('/pvd/api/v1/B2cPvd/Member/Verify_V2'),
  getCustomerIdByUsername: again(`${me}/usernamegetcustomerid`),
  changeMemberEmail: once('/thB2C/PvdChangeEmail'),
  putChangeEmail: once(`${me}/changeEmail`),
  putPortfolio_token: once('/pvd/api/v1/B2cPvd/token'),
} as const;

/** Paths that other features own and the frame calls. */
export const framePaths = {
  activityLog: again(`${me}/activityLog`),
  mobileNumber: again(`${me}/mobileNumber/`),
  checkUserType: again(`${me}/checkUserType`),
  consentByConsentType: again(`${me}/consentByConsentType`),
  customerUnitholders: insisted(`${me}/customerUnitholders`),
  searchFundsByFundCode: again('/funds/api/v1/searchFundsByFundCode', 'list'),
} as const;
