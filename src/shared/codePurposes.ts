/** What a code of an account can be asked for. Nobody gets one for anything else. */
export const codePurposes = [
  'Feed',
  'NewPassword',
  'Change-Password',
  'Forgot-Password',
  '7-11',
  'Delete-Device',
  'PrivacyPolicy',
  'AccountList',
] as const;
export type CodePurpose = (typeof codePurposes)[number];
