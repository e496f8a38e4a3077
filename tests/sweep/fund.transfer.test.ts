import { expect } from 'vitest';
import { membershipOf } from '../../backend/memberships.ts';
import type { Phone } from '../browser.ts';
import { personOf } from '../held.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, type Road, sweep } from './sweep.ts';

const transfer = 'PVD_Change_Investment_Transfer';
const veera = (it: Pick<Phone, 'server'>) => membershipOf(personOf(it, 'veera')) ?? { orders: [] };

const again = 'ลองอีกครั้ง';
const choose = (words: string | RegExp) => async (it: Phone) => {
  if (!(await press(it, again, 'ปิด'))) await button(it, words).click();
};
const accept = (it: Phone) => press(it, 'ตกลง');
const open = (it: Phone) => press(it, again, 'จัดการแผนการลงทุน');

/** A member takes back the transfer that is in the way, and orders another one. */
const moving: Road = {
  async prepare(it) {
    const member = veera(it);
    member.orders = member.orders.filter(({ area }) => area === 'switchingFund');
  },
  async begin(it) {
    await it.shows('Login');
    await it.signIn('veera');
    await it.shows('Portfolio');
    await button(it, 'จัดการแผนการลงทุน').waitFor();
  },
  steps: {
    ...signInSteps('veera'),
    Feed: ({ page }) => page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click(),
    Portfolio: open,
    PVD_Change_Investment_Multiple_Manage_Investment: choose(/^โอนย้ายเงิน/),
    async [`${transfer}_step_1`](it) {
      if (!(await press(it, 'ดูรายละเอียดรายการ'))) await choose(/โฟกัส/)(it);
    },
    async [`${transfer}_Transaction_Pending`](it) {
      if (await press(it, again, 'ยืนยัน')) return;
      await button(it, /^(ยกเลิกการทำรายการ|ย้อนกลับ)$/).click();
    },
    OTP_Transaction: typeCode,
    [`${transfer}_Cancel_Success`]: accept,
    [`${transfer}_Transaction_Fail`]: accept,
    [`${transfer}_step_2`]: choose('โอนย้ายออกทั้งหมด'),
    async [`${transfer}_step_3_select_plan`](it) {
      if (await press(it, again)) return;
      const next = button(it, 'ถัดไป');
      if (await next.count()) return next.click();
      await it.page.getByRole('combobox').filter({ visible: true }).click();
      await it.page.getByRole('option').first().click();
    },
    [`${transfer}_step_4_contribution_allocation`]: choose('ใช้สัดส่วนเงินเข้ากองทุนเดิม'),
    [`${transfer}_step_5_confirm_transferring_between_funds`]: choose('ยืนยัน'),
  },
  spoils: /switchingFund|_Pending|mainFundName/,
  async hasEnded(it, seen) {
    const states = veera(it).orders.map(({ state }) => state);
    expect(states.filter((state) => state !== 'cancelled').length, 'number of orders').toBeLessThan(2);
    if (seen.at(-1) !== `${transfer}_Transaction_Success`) return false;
    expect(states).toContain('waiting');
    expect(states).toContain('cancelled');
    return true;
  },
};

sweep('money moves between main funds', moving);
