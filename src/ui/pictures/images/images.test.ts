import { expect, test, vi } from 'vitest';
import images from '.';

vi.mock('react-native-svg', () => ({ default: 'svg', Path: 'path', Rect: 'rect' }));

/** Every area with its keys, by which pages, services and stored records name a picture. */
const keys = {
  generic: 'torvikLogo toolTipWhite',
  arrows: 'down right',
  biometrics: 'face touch',
  topPanel: 'menuBlack menuWhite userImageNoneBlack userImageNoneWhite cartWhite cartBlack userImageBlue bell',
  riskQuiz: 'quizHeader resultHeader checkIcon redoQuizIcon 1 2 3 4 5',
  resetPassword: 'resendOTP',
  rsp: 'cancelRSPBackGround completeRSPBackground',
  ats: 'finishATSBackGround setRSPButton',
  faq: 'search close',
  mainTabBar: 'feed feedWhite funds fundsWhite dashboard dashboardWhite cart cartWhite menu menuWhite',
  fundInfo: 'cartWhite menuWhite',
  security: 'hideEye eye',
  funds: 'slider document defaultImage indicatorOn indicatorOff rsp userInCircle cycleDollar',
  banks: 'bankVud bankVudEng bankKasikornthai bankKasikornthaiEng bankBangkokBank bankKrungthaibank thaiqrpayment',
  banksLogo: `002 bankBangkokBank idp4 004 bankKasikornthai 006 bankKrungthaibank idp2 idp3 idp5 idp6 idp1
    D1F1532B-19AF-4A88-86AC-79693EC158C1 0408B855-ED60-4F3A-B972-C5D55B5B6B6F 7ED9E82B-CCC0-419E-B7F2-9008C9925534
    0F5A378A-FF19-4C00-A549-EA208A1C120A 6DDF80BD-FCF8-45A6-AB5D-0AA27586501E E8AF34C5-A948-4F5C-AD71-998D097FFAAD
    5B0E2C1A-6D4F-4C0B-9A57-1F3E8D2B7C60 9C7A1D54-2E8B-4F36-B0D1-6A5C3E9F8241 C366AC66-B24A-4E3D-9C26-2C454B7DD16D
    41D9EF13-115D-47A2-81AA-E1DE1FFD654D 3E118E73-6243-4E23-BE0D-5CF709B760A0 3687BF5E-B31B-4FDE-8F5A-DFC15CC6FC27
    D3443131-514B-427F-98B7-B772691D8DD9 DC9E1ACB-D450-438F-9558-FE7672F3F3EB B6586FFF-1D30-4C50-AA9C-D1C7565C2B5A
    B9F384A9-E06D-4AAD-8B1A-EFBDB564E161 99219B66-CD00-43F8-B061-2F605CF6DF2A 6804AF2A-10F9-448B-91D7-3D53FD4D5C8C
    C404EFA8-A245-42A9-A8B6-2BBF1BCC9906 771C7E10-0CA6-4CE5-9F95-B91DDCC22000 1FE5750E-6A77-492E-A792-A7E9DF73C96D
    1676B7D4-A03B-4383-8DE7-059647417430 ats Qr vudbank`,
  payment: 'success',
  investmentSteps: `step1 step2 step3 step3_foreign step4 step1_completed step2_completed step3_completed
    step4_completed verifyDocument info`,
  errors: 'generic internetLost',
  alert: 'tickWhite',
  privacy_policy: 'shield',
  settings: 'payments faq contact feedback history about settings language engFlag thaiFlag creditCard new_camera',
  transactionHistory: 'emptyState',
  fernlink: 'phone',
  icons: 'arrow_back radio_active radio_inactive',
};

const areas = images as unknown as Record<string, Record<string, unknown>>;

test('every area gives a picture for each of its keys, and nothing for another', () => {
  const missing = Object.entries(keys).flatMap(([area, names]) =>
    names
      .split(/\s+/)
      .filter((name) => !areas[area]?.[name])
      .map((name) => `${area}.${name}`),
  );
  expect(missing).toEqual([]);
  expect(areas.watermark).toBeDefined();
  expect(areas.riskQuiz?.[0]).toBeUndefined();
  expect(areas.banksLogo?.['004']).toBe(areas.banksLogo?.bankKasikornthai);
});
