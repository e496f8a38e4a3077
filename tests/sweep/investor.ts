import { inFiveYears } from '../../backend/wallTime.ts';
import { dayInWords } from '../../src/shared/dates.ts';
import { laterOn, type Phone } from '../browser.ts';
import { applicationSteps, choose, field, next, tick } from './application.ts';
import { typeCode } from './signIn.ts';
import { button, type Road } from './sweep.ts';

/** Brings two accounts of mutual funds along from the earlier systems, and a provident fund. */
export const investor = ({ server }: Pick<Phone, 'server'>) => server.world.person('kwan');

async function pick({ page }: Phone, name: string, ...parts: string[]) {
  const day = page.getByRole('combobox', { name: new RegExp(`^${name}`) }).filter({ visible: true });
  if ((await day.textContent())?.match(/\d/)) return;
  await day.click();
  for (const part of parts) await page.getByRole('button', { name: part, exact: true }).last().click();
}

const details = {
  ชื่อภาษาไทย: 'ขวัญ',
  นามสกุลภาษาไทย: 'อินทรา',
  ชื่อภาษาอังกฤษ: 'Kwan',
  นามสกุลภาษาอังกฤษ: 'Intara',
  เลขบัตรประชาชน: '1100000000237',
  'เลขหลังบัตรประชาชน 12 หลัก': 'JT0123456789',
  หมายเลขโทรศัพท์: '0845550237',
};

/** What an investor from the earlier systems does on each page, from the accounts to the last word. */
export const investorSteps = {
  async Disclaimer(it) {
    const box = it.page.getByRole('checkbox');
    await it.page.mouse.move(195, 400);
    await it.page.mouse.wheel(0, 9000);
    await laterOn(it.page);
    if (!(await box.isChecked())) await box.click();
    if (await box.isChecked()) await next(it);
  },
  async Select_acc(it) {
    const all = it.page.getByRole('checkbox', { name: 'เลือกบัญชีทั้งหมด' }).last();
    if (!(await all.isChecked())) await all.click();
    await next(it);
  },
  async Confirm_acc(it) {
    await it.page.getByRole('radio').last().click();
    await next(it);
  },
  Otp: typeCode,
  Check_your_acc: next,
  async Converted_step_1(it) {
    await choose(it, { คำนำหน้าชื่อ: 'นางสาว', โปรดเลือกสถานภาพของท่าน: 'โสด' });
    for (const [name, value] of Object.entries(details)) await field(it, name).fill(value);
    await pick(it, 'วันเกิด', '2530', 'มีนาคม', '21 มีนาคม 2530');
    const expiry = dayInWords(inFiveYears('08-15'));
    await pick(it, 'วันหมดอายุ', expiry.slice(-4), 'สิงหาคม', expiry);
    await next(it);
  },
  async PersonalAdd(it) {
    await choose(it, { จังหวัด: 'กรุงเทพมหานคร', 'เขต / อำเภอ': 'คลองสาน', 'แขวง / ตำบล': 'บางลำภูล่าง' });
    await field(it, 'ที่อยู่').fill('214/7 ถนนเจริญนคร');
    await tick(it);
    await next(it);
  },
  PersonalOcc: applicationSteps.PersonalOcc,
  Converted_step_4_change_all: applicationSteps.PersonalAddforDoc,
  Converted_step_5: applicationSteps.Poll,
  Converted_step_6: next,
  async Converted_step_7(it) {
    await tick(it);
    await next(it);
  },
  Risk_level_your_accept: (it) => button(it, 'ใช้ความเสี่ยงเดิม').click(),
  Status_done: next,
  Modal: applicationSteps.Modal,
  RetryProcessModal: applicationSteps.RetryProcessModal,
} satisfies Road['steps'];
