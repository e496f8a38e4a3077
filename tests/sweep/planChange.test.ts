import { expect } from 'vitest';
import { membershipOf } from '../../backend/memberships.ts';
import type { Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, sweep } from './sweep.ts';

function orders({ server }: Phone) {
  const ploy = server.world.people.find(({ firstName }) => firstName === 'Ploy');
  return (ploy && membershipOf(ploy)?.orders) ?? [];
}
const accept = (it: Phone) => button(it, 'ตกลง').click();
const retry = (it: Phone) => press(it, 'ลองอีกครั้ง');

sweep('a member changes the plan, and takes that back before another change', {
  spoils: /rebalance|inquiryRisk|OTP/i,
  steps: {
    ...signInSteps('ploy'),
    Portfolio: async (it) => (await retry(it)) || press(it, 'กองทุนสำรองเลี้ยงชีพ'),
    PVD_Portfolio: async (it) => (await retry(it)) || press(it, 'จัดการแผนการลงทุน'),
    PVD_Change_Investment_Manage_Investment_Single: (it) => press(it, 'สับเปลี่ยนแผนการลงทุน'),
    // What was ordered is in the way of the next one.
    PVD_Change_Investment_Single_step_1: (it) =>
      press(it, 'ดูรายละเอียดรายการ', 'ลองอีกครั้ง', 'สับเปลี่ยนแผนเงินเข้าใหม่และเงินปัจจุบัน'),
    async PVD_Change_Investment_Single_step_2(it) {
      if (await retry(it)) return;
      const next = button(it, 'ถัดไป');
      if (await next.count()) return next.click();
      await it.page.getByRole('combobox').filter({ visible: true }).click();
      await it.page.getByRole('option', { name: 'ความเสี่ยงสูงมาก' }).click();
    },
    PVD_Change_Investment_Single_step_3: (it) => press(it, 'ลองอีกครั้ง', 'ยืนยัน'),
    OTP_Transaction: typeCode,
    PVD_Change_Investment_Single_Transaction_Fail: accept,
    async PVD_Change_Investment_Single_Transaction_Success(it) {
      expect(orders(it)).toMatchObject([{ state: 'waiting' }]);
      await press(it, 'ไปยังภาพรวมการลงทุน');
    },
    async PVD_Change_Investment_Single_Transaction_Pending(it) {
      if (await retry(it)) return;
      await press(it, 'ยกเลิกการทำรายการ');
      await button(it, 'ยืนยัน').click();
    },
  },
  async hasEnded(it, seen) {
    const [order, ...others] = orders(it);
    expect(others).toEqual([]);
    const isTold = seen.at(-1) === 'PVD_Change_Investment_Single_Cancel_Success';
    if (isTold) expect(order?.state).toBe('cancelled');
    // Whose app has ended meanwhile begins anew.
    return isTold || (order?.state === 'cancelled' && seen.at(-1) === 'Portfolio');
  },
});
