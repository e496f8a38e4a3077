/** What a code of an account can be asked for. Nobody gets one for anything else. */
export const codePurposes = [
  'Feed',
  'NewPassword',
  'Change-Password',
  'Forgot-Password',
  'forgotpasswordMF',
  'forgotemailPvd',
  '7-11',
  'Delete-Device',
  'PrivacyPolicy',
  'AccountList',
  // A customer of the earlier systems proves who they are, by what is on record there, or after another proof.
  'VerifyExistUser_cc_mobile_email',
  'VerifyExistUser_cc_email',
  'VerifyExistUser_cc_mobile',
  'VerifyExistUser_cc',
  // An application is handed in.
  '',
] as const;
export type CodePurpose = (typeof codePurposes)[number];

/** The codes by which a provident fund knows its member, as its service takes them. */
export interface MemberVerification {
  member: Record<'InvestorCode' | 'EmployeeId' | 'ReferenceNumber', string>;
}

/** What the page of a code is opened with. Most of it is for what follows once the code was right. */
export interface CodeRequest {
  /** What the code is for. */
  message: string;
  /** Where it goes, if not to the number on record. */
  mobile: string;
  userId: string;
  uuid: string;
  /** Speaks for a customer who can't sign in. */
  accessToken: string;
  frompage: string;
  username: string;
  email: string;
  firebaseFid: string;
  deviceName: string;
  dataUnitholderDetail: object;
  UnitholderDetails: object;
  /** Whose membership the code brings into the app. */
  pvdMemberVerifydata: MemberVerification;
  changeEmail: boolean;
}

/**
 * Where the road begins for people who can't sign in. They are known by the token of a link or of their papers, or by name
 * alone: whoever else is signed in on this phone has no part in it.
 */
export const startOfRoad = {
  'Forgot-Password': 'Email',
  forgotpasswordMF: 'Email',
  forgotemailPvd: 'nouser_pvd',
} as const satisfies Partial<Record<CodePurpose, string>>;
export const isBeforeSignIn = (purpose?: string): purpose is keyof typeof startOfRoad =>
  purpose !== undefined && purpose in startOfRoad;
