import { expect } from 'vitest';
import { laterOn, type Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, type Road, shown } from './sweep.ts';

export const applicant = ({ server }: Pick<Phone, 'server'>) => server.world.person('manop');

export const next = (it: Phone) => button(it, /^(ตกลง|ถัดไป|ยืนยัน)$/).click();
export const field = ({ page }: Phone, name: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true }).first();

/** Chooses from lists, where that hasn't been done yet. */
export async function choose({ page }: Phone, choices: Record<string, string>) {
  for (const [name, option] of Object.entries(choices)) {
    const list = page.getByRole('combobox', { name: new RegExp(`^${name}(,|$)`) }).filter({ visible: true });
    if ((await list.first().textContent())?.endsWith(option)) continue;
    await list.first().click();
    await page.getByRole('option', { name: option, exact: true }).click();
    await page.getByRole('option').first().waitFor({ state: 'detached' });
  }
}
export async function tick({ page }: Phone) {
  const box = page.getByRole('checkbox').filter({ visible: true }).last();
  if (!(await box.isChecked())) await box.click();
}
const pictureOn = async ({ page }: Phone) => {
  const picture = page.locator('img[src^="data:image/jpeg"]').filter({ visible: true }).first();
  return (await picture.count()) ? picture.getAttribute('src') : null;
};
/** Comes back when the page has the new picture. */
export async function choosePicture(it: Phone, name: string) {
  const before = await pictureOn(it);
  const [chooser] = await Promise.all([it.page.waitForEvent('filechooser'), button(it, 'เลือกรูปภาพ').click()]);
  await chooser.setFiles(`backend/files/photos/${name}.jpg`);
  await expect.poll(() => pictureOn(it)).not.toBe(before);
}

export const account = { accountName: 'มานพ เดชา', accountNo: '4017000172', bankCode: '014' };

/** What an applicant does on each page from the proven identity to the code. */
export const applicationSteps = {
  newCongratulation: next,
  async Password(it) {
    await field(it, 'รหัสผ่าน').fill('Varnel2026');
    await laterOn(it.page);
    await next(it);
  },
  idcard_front_example: next,
  async take_photo(it) {
    await it.page.waitForFunction(() => (document.querySelector('video')?.videoWidth ?? 0) > 0);
    await laterOn(it.page);
    await button(it, 'ถ่ายภาพ').click();
  },
  idcard_front_action: next,
  selfie_idcard_example: next,
  selfie_idcard_action: next,
  async NDID_Personal_Details(it) {
    await choose(it, { โปรดเลือกสถานภาพของท่าน: 'โสด' });
    await next(it);
  },
  async PersonalAdd(it) {
    await tick(it);
    await next(it);
  },
  async PersonalOcc(it) {
    await choose(it, {
      อาชีพ: 'พนักงานบริษัทเอกชน',
      ประเภทธุรกิจ: 'เทคโนโลยีสารสนเทศ',
      รายได้ต่อเดือน: '50,001–100,000 บาท',
      แหล่งที่มาของรายได้: 'เงินเดือน',
      'ประเทศของแหล่งที่มารายได้/เงินทุน': 'ไทย',
      วัตถุประสงค์การลงทุน: 'เพื่อการเกษียณ',
      จังหวัด: 'กรุงเทพมหานคร',
      'เขต / อำเภอ': 'บางรัก',
      'แขวง / ตำบล': 'สีลม',
    });
    await field(it, 'ตำแหน่งงาน').fill('วิศวกร');
    await field(it, 'มูลค่าทรัพย์สิน').fill('1500000');
    await field(it, 'ที่อยู่').fill('999 ถนนพระราม 4');
    await next(it);
  },
  async PersonalAddforDoc(it) {
    await press(it, 'ที่อยู่ที่ทำงาน');
    await next(it);
  },
  async Poll(it) {
    const noes = it.page.getByRole('radio', { name: 'ไม่', exact: true });
    await noes.last().waitFor();
    for (const no of await noes.all()) await no.click();
    await next(it);
  },
  async crsFormList(it) {
    await tick(it);
    await next(it);
  },
  async crsCondition(it) {
    await press(it, 'ไปที่ท้ายข้อความ');
    await tick(it);
    await next(it);
  },
  async UploadBankDetails(it) {
    await choose(it, { ธนาคาร: 'ธนาคารวีอุด' });
    await field(it, 'ชื่อบัญชี (ชื่อ-นามสกุล)').fill(account.accountName);
    await field(it, 'เลขบัญชี').fill(account.accountNo);
    if (!(await pictureOn(it))) await choosePicture(it, 'bankbook');
    await next(it);
  },
  async AllDetails(it) {
    await shown(it, 'สรุปข้อมูลและยืนยัน').waitFor();
    await tick(it);
    await next(it);
  },
  Otp: typeCode,
  Modal: (it) => press(it, 'ลองอีกครั้ง', 'รับทราบ'),
  RetryProcessModal: (it) => press(it, 'ปิด'),
} satisfies Road['steps'];

const openPortfolio = ({ page }: Phone) => page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();

/** Tells who they are, where they live, what they live on and where they pay taxes, up to the bank account. */
export const fillingIn: Road = {
  isMain: true,
  async begin(it) {
    await it.shows('Login');
    await it.signIn('manop');
    await it.shows('Feed');
    it.server.world.tell({ type: 'fill', step: '1' });
    await it.shows('NDID_Personal_Details');
  },
  steps: {
    ...signInSteps('manop'),
    ...applicationSteps,
    Feed: (it) => press(it, 'กรอกข้อมูลใบสมัคร'),
    Modal: ({ page }) => page.getByRole('dialog').getByRole('button').first().click(),
    crsFormError: (it) => press(it, 'ลองอีกครั้ง'),
  },
  /** What the steps themselves ask and send. */
  spoils: /PUT .*(avatar|personalDetails|detailRes|occupation|workplace|mailing|amla|Survey)|FATCA/,
  async hasEnded(it, seen) {
    if (seen.at(-1) !== 'UploadBankDetails') return false;
    const home = { districtCode: '1039', postCode: '10110' };
    expect(applicant(it)).toMatchObject({
      profile: {
        personalDetails: { maritalStatusCode: 'S' },
        residentialAddress: home,
        contactAddress: home,
        occupationDetails: { occupationCode: '010' },
        mailingAddress: { mailingAddressType: '3', districtCode: '1004' },
        onboardingSurvey: { holdUsPerson: 'N' },
      },
      taxRecord: { CRS_US_Flag: 'Y', CRS_Tax_Residence: [{ CRS_TIN: '1100000000172' }] },
    });
    return true;
  },
};

/** Reads an application once more and hands it in. */
export const handingIn: Road = {
  isMain: true,
  async begin(it) {
    await it.shows('Login');
    await it.signIn('manop');
    await it.shows('Feed');
    it.server.world.tell({ type: 'fill', step: '7' });
    await it.shows('AllDetails');
  },
  steps: {
    ...signInSteps('manop'),
    ...applicationSteps,
    Feed: openPortfolio,
    Portfolio: (it) => press(it, 'กรอกข้อมูลใบสมัคร', 'ลองอีกครั้ง'),
  },
  /** All pictures go the same way, codes are asked for elsewhere, too, and nobody waits for what is noted after the end. */
  spoils: /PUT .*(bankDetails|SignaturePre|Acknowledgement)|documents$/,
  /** "Submitted" is only said when it is true, and it is said in the end. */
  async hasEnded(it, seen) {
    const { record, progress } = applicant(it);
    if (seen.at(-1) === 'StartFunding') {
      expect([record.statusCode, progress?.isKycCompleted]).toEqual(['1', true]);
      return true;
    }
    return seen.at(-1) === 'Portfolio' && (await shown(it, 'ส่งใบสมัครของท่านเรียบร้อยแล้ว').count()) > 0;
  },
};
