import { expect } from 'vitest';
import type { Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, sweep } from './sweep.ts';

const profile = ({ server }: Pick<Phone, 'server'>) => server.world.person('orawan').profile ?? {};

/** What is corrected on each page, and whether the service has it. */
const corrections: readonly (readonly [section: string, isDone: (it: Phone) => boolean])[] = [
  [
    'ข้อมูลส่วนตัว',
    (it) => profile(it).personalDetails?.firstName === 'Orawana' && profile(it).spouse?.firstName === 'ธนากร',
  ],
  ['ที่อยู่ตามบัตรประชาชน', (it) => profile(it).residentialAddress?.address1 === 'สาม'],
  ['ที่อยู่ปัจจุบัน', (it) => profile(it).mailingAddress?.address1 === 'สี่'],
  [
    'แหล่งที่มารายได้',
    (it) => profile(it).occupationDetails?.position === 'ห้า' && profile(it).workplaceAddress?.address1 === 'หก',
  ],
  ['ข้อมูลธนาคาร', (it) => profile(it).bankDetails?.accountNo === '4000000008'],
  ['ที่อยู่ในการจัดส่งเอกสาร', (it) => profile(it).mailingAddress?.address1 === 'เจ็ด'],
];
/** With the last one the fourth is undone. */
const next = (it: Phone) => {
  const [, , , , , mail] = corrections;
  return mail?.[1](it) ? undefined : corrections.find(([, isDone]) => !isDone(it))?.[0];
};

const fill = (name: string, words: string) => async (it: Phone) => {
  await it.page.getByLabel(name, { exact: true }).filter({ visible: true }).first().fill(words);
  await button(it, 'ตกลง').click();
};

sweep('an application that is in is corrected from end to end', {
  async begin(it) {
    await it.shows('Login');
    await it.signIn('orawan');
    await it.shows('Feed');
    it.server.world.tell({ type: 'open', name: 'PersonalInformationSetting' });
    await it.shows('PersonalInformationSetting');
  },
  steps: {
    ...signInSteps('orawan'),
    Otp: typeCode,
    Feed: async ({ server }) => server.world.tell({ type: 'open', name: 'PersonalInformationSetting' }),
    async PersonalInformationSetting(it) {
      const section = next(it);
      if (section) await button(it, `แก้ไขข้อมูล ${section}`).click();
    },
    EditProfileStep_1: fill('ชื่อภาษาอังกฤษ', 'Orawana'),
    EditProfileStep_2: fill('ชื่อคู่สมรส', 'ธนากร'),
    EditProfileStep_3: fill('ที่อยู่', 'สาม'),
    EditProfileStep_4: fill('ที่อยู่', 'สี่'),
    EditProfileStep_5: fill('ตำแหน่งงาน', 'ห้า'),
    EditProfileStep_6: fill('ที่อยู่', 'หก'),
    EditProfileStep_7: fill('ที่อยู่', 'เจ็ด'),
    EditProfileStep_8: fill('เลขบัญชี', '4000000008'),
    Profile: (it) => press(it, 'ใบสมัครของคุณ'),
    UnableToProceed: (it) => press(it, 'กลับไปหน้าแรก'),
    // A card behind it may offer the same.
    Modal: (it) => button(it, /^(ลองอีกครั้ง|รับทราบ)$/).click(),
  },
  spoils: /(GET|PUT) .*me\/(.*Acknowledgement|updateUnitholder|documents|spouse|.*Details|.*Address)/,
  /** Nothing that was on record is emptied on the way. */
  async hasEnded(it, seen) {
    if (seen.at(-1) !== 'PersonalInformationSetting' || next(it)) return false;
    expect(profile(it)).toMatchObject({
      personalDetails: { firstNameTh: 'อรวรรณ', lazerCode: 'JT0123456789' },
      residentialAddress: { districtCode: '5001' },
      contactAddress: { address1: 'สี่', districtCode: '1018' },
      mailingAddress: { districtCode: '1018', mailingAddressType: '4' },
    });
    return true;
  },
});
