import { expect } from 'vitest';
import { laterOn, type Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, type Road, shown } from './sweep.ts';

/** Nalin is new here, Kamon waits for a bank's answer. */
type Name = 'nalin' | 'kamon';
const find = ({ server }: Pick<Phone, 'server'>, name: Name) => server.world.person(name);
const answer = (it: Phone, name: Name, how: string) =>
  fetch(`${it.server.url}/demo/identityChecks/${find(it, name).key}/${how}`, { method: 'POST' });

const open = (name: string) => async (it: Phone) => {
  it.server.world.tell({ type: 'open', name });
  await it.shows(name);
};
const openPortfolio = ({ page }: Phone) => page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
const next = (it: Phone) => button(it, /^(ตกลง|ถัดไป|เริ่มกรอกข้อมูล)$/).click();
async function tick(it: Phone) {
  const box = it.page.getByRole('checkbox').filter({ visible: true });
  if (!(await box.isChecked())) await box.click();
}
async function fill(it: Phone, label: string, words: string) {
  await it.page.getByLabel(label, { exact: true }).filter({ visible: true }).fill(words);
}

/** Signs in and waits until the home has all that it asks for: that is no part of these roads. */
const begin = (name: Name, start: (it: Phone) => unknown) => async (it: Phone) => {
  const { page, server, shows, signIn } = it;
  await shows('Login');
  await signIn(name);
  await shows('Feed');
  for (let seen = 0; seen < server.world.calls.length; await page.waitForTimeout(300)) seen = server.world.calls.length;
  await start(it);
};

/** The pages that several ways have in common. */
const stepsOf = (name: Name): Road['steps'] => ({
  ...signInSteps(name),
  Feed: openPortfolio,
  Cart: openPortfolio,
  Portfolio: (it) => press(it, 'กรอกข้อมูลใบสมัคร', 'เริ่มลงทุน', 'ลองอีกครั้ง'),
  async TermsAndCondition(it) {
    await tick(it);
    await next(it);
  },
  AccountOpeningIntro: next,
  WhatIsYourNationality: (it) => press(it, 'ไทย'),
  Modal: (it) => press(it, 'รับทราบ', 'ตรวจสอบข้อมูลอีกครั้ง'),
  newCongratulation: next,
  async Password(it) {
    await fill(it, 'รหัสผ่าน', 'Varnel2026');
    await laterOn(it.page);
    await next(it);
  },
  // The application goes on. What the service has not heard of the proof, the next visit to the home tells it.
  idcard_front_example: open('Feed'),
});

/** Nobody counts as verified before somebody has vouched for them. Then the service knows, and the customer. */
function isVerified(it: Phone, name: Name, isProven: boolean, seen: string[]) {
  const { isIdentityVerified = false } = find(it, name).progress ?? {};
  if (isIdentityVerified) expect(isProven, 'proven').toBe(true);
  return isIdentityVerified && ['newCongratulation', 'Password', 'idcard_front_example'].includes(seen.at(-1) ?? '');
}

/** A newcomer proves who they are at the counter of a shop. */
export const atShop: Road = {
  spoils: /Mobile|otp|Identity|feeds.*(checkExpire|qrcode|getstatus)/,
  begin: begin('nalin', open('SevenEleven')),
  steps: {
    ...stepsOf('nalin'),
    VerifyMethod: (it) => press(it, '7-Eleven'),
    SevenEleven: (it) => button(it, 'ข้าม').click(),
    async otp_form(it) {
      await fill(it, 'หมายเลขโทรศัพท์', '0898765432');
      await laterOn(it.page);
      await next(it);
    },
    Otp7: typeCode,
    async qr_code(it) {
      if (await press(it, 'ลองอีกครั้ง')) return;
      await answer(it, 'nalin', 'verify');
      await it.page.clock.fastForward(5000);
    },
  },
  async hasEnded(it, seen) {
    const { counter, mobile } = find(it, 'nalin');
    if (!isVerified(it, 'nalin', counter === 'IS SUCCESS', seen)) return false;
    expect(mobile).toBe('0898765432');
    return true;
  },
};

/** How often a customer has said that their bank may be asked. */
const orders = new WeakMap<object, number>();

/** A newcomer has a bank asked to vouch for them. Where something went wrong, they withdraw it and ask once more. */
export const asksBank: Road = {
  spoils: /consent|pdpa|personalDetails|dopa|ndid|remoteStorage|Channel/,
  begin: begin('nalin', openPortfolio),
  steps: {
    ...stepsOf('nalin'),
    async Feed(it) {
      if (!(await press(it, /^ยืนยันตัวตนภายใน/))) await openPortfolio(it);
    },
    VerifyMethod: (it) => press(it, /National Digital ID/),
    async VerifyByNDID(it) {
      await fill(it, 'เลขบัตรประชาชน', '1100000000164');
      await fill(it, 'ชื่อ', 'นลิน');
      await fill(it, 'นามสกุล', 'สุขสวัสดิ์');
      await fill(it, 'หมายเลขหลังบัตรประชาชน 12 หลัก', 'JT0123456789');
      if (await shown(it, '29 กุมภาพันธ์ 2543').count()) return next(it);
      await it.page.getByRole('combobox', { name: 'วันเกิด' }).filter({ visible: true }).click();
      for (const part of ['2543', 'กุมภาพันธ์', '29 กุมภาพันธ์ 2543']) {
        await it.page.getByRole('button', { name: part, exact: true }).click();
      }
    },
    IntroNDID: next,
    async Disclaimer(it) {
      await shown(it, /^9\. เมื่อยอมรับ/).evaluate((end) => end.scrollIntoView());
      await tick(it);
      await button(it, 'ยอมรับ').click();
    },
    ReferenceCode: next,
    ndid_mobile_banking: (it) => button(it, 'เริ่มยืนยันตัวตน').click(),
    ListOfBanks: (it) => press(it, 'VUD Bank'),
    ListOfIdps: (it) => press(it, 'VUD Bank'),
    async ConfirmAccountOpening(it) {
      orders.set(it.server, (orders.get(it.server) ?? 0) + 1);
      await next(it);
    },
    async VerifyBank(it) {
      await button(it, 'ยกเลิก').click();
      await it.shows('Feed');
      await open('VerifyByNDID')(it);
    },
    NDID_Error_Message_All: (it) => button(it, 'ลองอีกครั้งด้วยรหัสอ้างอิงใหม่').click(),
    UnableToProceed: (it) => button(it, 'เลือกวิธียืนยันตัวตนอื่น').click(),
  },
  async hasEnded(it, seen) {
    const { progress, verification } = find(it, 'nalin');
    const asked = it.server.world.calls.filter(({ path }) => path.endsWith('/verifyIdentity')).length;
    expect(asked, 'questions to the bank').toBeLessThanOrEqual(orders.get(it.server) ?? 0);
    expect(progress?.isIdentityVerified ?? false).toBe(false);
    const last = seen.slice(seen.lastIndexOf('VerifyByNDID'));
    if (last.at(-1) !== 'VerifyBank' || last.some((each) => each.startsWith('('))) return false;
    return verification?.verificationStatus === 'PENDING';
  },
};

/** The bank says yes, wherever its customer is in the app. */
export const bankAnswers: Road = {
  spoils: /ndid|remoteStorage|customerProgress/,
  begin: begin('kamon', open('VerifyBank')),
  steps: {
    ...stepsOf('kamon'),
    async Feed(it) {
      const { verification, progress } = find(it, 'kamon');
      // The news comes by itself, once.
      if (verification?.verificationStatus === 'ACCEPTED' && !progress?.congratulationStatus) return;
      if (!(await press(it, /^ยืนยันตัวตนภายใน/))) await openPortfolio(it);
    },
    async VerifyBank(it) {
      await answer(it, 'kamon', 'accept');
      await next(it);
    },
  },
  hasEnded: async (it, seen) =>
    isVerified(it, 'kamon', find(it, 'kamon').verification?.verificationStatus === 'ACCEPTED', seen),
};

/** Presses the shutter, once the camera sees something. */
async function shoot(it: Phone) {
  await it.page.waitForFunction(() => (document.querySelector('video')?.videoWidth ?? 0) > 0);
  await button(it, 'ถ่ายภาพ').click();
}

/** A foreigner photographs their passport, which the service must have, and themselves with it. */
export const photographs: Road = {
  spoils: /identification|documents$/,
  begin: begin('nalin', open('FaceToFaceVerification')),
  steps: {
    ...stepsOf('nalin'),
    WhatIsYourNationality: (it) => press(it, 'ต่างชาติ'),
    FaceToFaceVerification: next,
    Foreigner_passport_ex: next,
    take_photo: shoot,
    Foreigner_passport_action: next,
    Foreigner_selfie_passport_ex: next,
    Foreigner_selfie_passport_action: next,
  },
  async hasEnded({ server }, seen) {
    if (seen.at(-1) !== 'NDID_Personal_Details') return false;
    const arrived = server.world.uploads.filter(({ isNoted }) => isNoted).map(({ paper }) => paper);
    expect(arrived).toContain('identification-passportFront');
    return true;
  },
};
