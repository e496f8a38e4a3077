import { expect } from 'vitest';
import { membershipOf } from '../../backend/memberships.ts';
import type { Phone } from '../browser.ts';
import { personOf } from '../held.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { press, shown, sweep } from './sweep.ts';

const history = 'Transfer_Between_Funds_History';
const openHistory = async ({ server }: Phone) => server.world.tell({ type: 'open', name: history });
const transfer = (it: Phone) =>
  membershipOf(personOf(it, 'veera'))?.orders.find(({ area }) => area === 'switchingFund');
const accept = (it: Phone) => press(it, 'ตกลง');

sweep('a member takes back what was ordered in the provident fund', {
  spoils: /switchingFund|OTP/i,
  async begin(it) {
    await it.shows('Login');
    await it.signIn('veera');
    await it.shows('Portfolio');
    await openHistory(it);
    await it.shows(history);
  },
  steps: {
    ...signInSteps('veera'),
    Portfolio: openHistory,
    [history]: (it) => press(it, 'ลองอีกครั้ง', 'รายละเอียดเพิ่มเติม'),
    [`${history}_Detail`]: async (it) => (await press(it, 'ยืนยัน')) || press(it, 'ยกเลิกการทำรายการ'),
    OTP_Transaction: typeCode,
    PVD_Change_Investment_Transfer_Cancel_Success: accept,
    PVD_Change_Investment_Transfer_Transaction_Fail: accept,
  },
  async hasEnded(it, seen) {
    const isCancelled = transfer(it)?.state === 'cancelled';
    if (seen.at(-1) === 'PVD_Change_Investment_Transfer_Cancel_Success') expect(isCancelled).toBe(true);
    return isCancelled && seen.at(-1) === history && (await shown(it, 'ยกเลิก').count()) > 0;
  },
});
