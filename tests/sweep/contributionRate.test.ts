import { expect } from 'vitest';
import { membershipOf } from '../../backend/memberships.ts';
import type { Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, sweep } from './sweep.ts';

/** What was ordered on this road. */
function orders({ server }: Phone) {
  const anan = server.world.person('anan');
  const all = membershipOf(anan)?.orders ?? [];
  return all.filter(({ change }) => change.rate === 7.25);
}
const accept = (it: Phone) => button(it, 'ตกลง').click();
const lookAtHistory = ({ server }: Phone) =>
  server.world.tell({ type: 'open', name: 'Contribution_Rate_Change_History' });

sweep('a member changes the rate, and takes that back', {
  spoils: /contributionRate|OTP/i,
  steps: {
    ...signInSteps('anan'),
    async Portfolio(it) {
      // Whoever isn't sure of an order finds it in the history.
      if (orders(it).length) return lookAtHistory(it);
      return (await press(it, 'เปลี่ยนอัตราเงินสะสม')) || press(it, 'ลองอีกครั้ง');
    },
    async PVD_deposit_rate(it) {
      await it.page.getByLabel('ใหม่').fill('7.25');
      await accept(it);
    },
    OTP_Transaction: typeCode,
    async PVD_complete_deposit_rate(it) {
      expect(orders(it)).toMatchObject([{ state: 'waiting' }]);
      await accept(it);
    },
    errorTransactionChangeCon: accept,
    async Contribution_Rate_Change_History(it) {
      const order = button(it, /7.25%/);
      if (await order.count()) return order.click();
      return (await press(it, 'ลองอีกครั้ง')) || button(it, 'ย้อนกลับ').click();
    },
    async Contribution_Rate_Change_History_Detail(it) {
      await press(it, 'ยกเลิกการทำรายการ');
      await button(it, 'ยืนยัน').click();
    },
    Contribution_Rate_Change_History_Fail: accept,
  },
  async hasEnded(it, seen) {
    expect(orders(it).length, 'number of orders').toBeLessThan(2);
    const isCancelled = orders(it)[0]?.state === 'cancelled';
    if (seen.at(-1) === 'Contribution_Rate_Change_History_Success') expect(isCancelled).toBe(true);
    // Who couldn't wait for the answer finds it in the history.
    return isCancelled && /History(_Success)?$/.test(seen.at(-1) ?? '');
  },
});
