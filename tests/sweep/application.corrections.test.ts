import { expect } from 'vitest';
import type { Phone } from '../browser.ts';
import { applicant, applicationSteps, handingIn } from './application.ts';
import { button, type Road, shown, sweep } from './sweep.ts';

const sections = ['ข้อมูลส่วนตัว', 'แหล่งที่มารายได้', 'ที่อยู่ตามบัตรประชาชน', 'ข้อมูลส่วนตัว'];
/** So many things were done: everything typed is new, and who reads of trouble tries again or goes back by turns. */
let count = 0;
let corrected = 0;
let submitted: object;

const field = ({ page }: Phone, name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true });
const next = (it: Phone) => button(it, 'ถัดไป').click();

/** What the review shows, from where it reads it. */
const reviewed = (it: Phone) =>
  it.page.evaluate((id) => {
    const read = (name: string) => JSON.parse(localStorage.getItem(`${id}_${name}`) ?? '{}');
    const { address1 } = read('residential_address');
    const { maritalStatus } = read('personal_detail');
    const { spouseFirstName: spouse } = read('spouse_detail');
    return {
      address1,
      mail: address1,
      marital: maritalStatus.code,
      spouse,
      position: read('occupation_detail').position,
    };
  }, applicant(it).id);
function received(it: Phone) {
  const { residentialAddress, mailingAddress, personalDetails, spouse, occupationDetails } = applicant(it).profile;
  return {
    address1: residentialAddress?.address1,
    mail: mailingAddress?.address1,
    marital: personalDetails?.maritalStatusCode,
    spouse: spouse?.firstName,
    position: occupationDetails?.position,
  };
}

/** Corrects each section on the review, leaves some of it unsent, and hands the application in. */
const correcting: Road = {
  async begin(it) {
    corrected = 0;
    await handingIn.begin?.(it);
  },
  steps: {
    ...handingIn.steps,
    async AllDetails(it) {
      await shown(it, 'สรุปข้อมูลและยืนยัน').waitFor();
      const section = sections[corrected++];
      if (section) return it.page.getByRole('button', { name: `แก้ไขข้อมูล ${section}` }).click();
      submitted = await reviewed(it);
      await applicationSteps.AllDetails(it);
    },
    async NDID_Personal_Details(it) {
      const status = it.page.getByRole('combobox', { name: /^โปรดเลือกสถานภาพ/ }).filter({ visible: true });
      await status.click();
      await it.page.getByRole('option', { name: count++ % 3 ? 'สมรส' : 'โสด' }).click();
      await it.page.getByRole('option').first().waitFor({ state: 'detached' });
      await next(it);
    },
    async SpouseDetail(it) {
      await field(it, 'ชื่อภาษาไทย')
        .last()
        .fill(count++ % 2 ? 'ธนา' : 'ธนพล');
      await field(it, 'นามสกุลภาษาไทย').last().fill('พรหม');
      await next(it);
    },
    async PersonalAdd(it) {
      await field(it, 'ที่อยู่').first().fill(`${count++} ถนนพระราม 4`);
      await next(it);
    },
    async PersonalOcc(it) {
      await field(it, 'ตำแหน่งงาน').fill(`วิศวกร ${count++}`);
      await next(it);
    },
    async PersonalAddforDoc(it) {
      await it.page.getByRole('radio', { name: 'ที่อยู่ตามบัตรประชาชน' }).click();
      await next(it);
    },
    async Modal(it) {
      await it.page.getByRole('dialog').getByRole('button').first().click();
      await it.page.getByRole('dialog').waitFor({ state: 'detached' });
      const isCorrection = !/AllDetails|Otp/.test(await it.page.title()) && !(await button(it, 'ย้อนกลับ').count());
      if (isCorrection && count++ % 2) await it.page.goBack();
    },
  },
  spoils: /(PUT|DELETE) .*(personalDetails\?|detailRes|occupation|workplace|mailing|amla|spouse)/,
  async hasEnded(it, seen) {
    if (seen.at(-1) !== 'StartFunding') return false;
    expect(received(it)).toEqual(submitted);
    return true;
  },
};

sweep('the company gets what the review shows, whatever became of corrections', correcting);
