import { expect, test } from 'vitest';
import { bookOf } from '../../backend/orders.ts';
import { type Phone, phones } from './phone.ts';

const phone = phones();

/** Begins an order on the fund whose card is open. Until that is there, only a tab has the same name. */
async function order(it: Phone, kind: string) {
  await it.shows('Portfolio');
  await it.says('VARNEL BOND');
  await it.press('ทำรายการ', 0);
  await it.press(kind);
}
/** Types on the pad, from the smallest part up. */
async function enter(it: Phone, digits: string) {
  for (const digit of digits) await it.press(digit);
  await it.press('ถัดไป');
}
const agree = async (it: Phone) => {
  await it.press(/ยอมรับ/);
  await it.press('ถัดไป');
};

test('a held fund is sold and switched in part, and saved in by direct debit', async () => {
  const it = await phone();
  const { accounts, orders, plans } = bookOf(it.person('duangjai'));
  await it.signIn('duangjai');
  await it.press('พอร์ตลงทุน');
  await it.press('รายละเอียดเพิ่มเติม', 0);
  await order(it, 'ขาย');
  await it.press('ระบุจำนวนเงิน');
  await enter(it, '100050');
  await agree(it);
  await it.typeCode();
  await it.shows('SuccessPayment');
  await it.press('ตกลง');

  await order(it, 'สับเปลี่ยน');
  await it.press(/VARNEL GOLD/);
  await it.shows('FundInfoSwitch');
  await it.press('ถัดไป');
  await it.press('ระบุจำนวนหน่วย');
  await enter(it, '100000');
  await agree(it);
  await it.press('ยอมรับ');
  await it.typeCode();
  await it.shows('SuccessPayment');
  await it.press('ตกลง');
  expect(orders.map(({ transCode, unit, amount }) => [transCode, unit, amount])).toEqual([
    ['SWO', 10, null],
    ['SWI', null, null],
    ['RED', null, 1000.5],
  ]);

  await order(it, 'Regular savings plan');
  await it.press('เพิ่มบัญชี');
  await it.press('เลือกรูปภาพ');
  await it.press('ธนาคาร');
  await it.press('ธนาคารวีอุด');
  await it.type('เลขที่บัญชี', '4051872296');
  await it.type('ชื่อบัญชี', 'ดวงใจ แสงทอง');
  await it.press('ถัดไป');
  await it.shows('ATSComplete');
  expect(it.server.world.uploads.at(-1)?.picture?.subarray(0, 2).toString('hex')).toBe('ffd8');
  await it.press('ตกลง');
  Object.assign(accounts[0] ?? {}, { ApproveCode: 'A', ApproveDesc: 'Approved' });
  await order(it, 'Regular savings plan');
  await enter(it, '500000');
  await it.press('ทุก 6 เดือน');
  await agree(it);
  await it.press('ยอมรับ');
  await it.typeCode();
  await it.press(/4051872296/);
  await it.shows('Completion');
  expect(plans).toMatchObject([{ TimeFreqCode: 'MDY', Amount: 5000 }]);
});
