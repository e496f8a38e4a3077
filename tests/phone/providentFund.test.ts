import { test } from 'vitest';
import { phones } from './phone.ts';

const phone = phones();

test('a member looks at all that the provident fund shows, changes the rate, and takes that back', async () => {
  const it = await phone();
  await it.signIn('anan');
  await it.shows('Portfolio');
  await it.says('736,204.18');
  await it.press('ย้อนหลัง');
  await it.says('1,200,000');
  await it.press('ผลประโยชน์');
  await it.says('737,194.18');
  await it.press('แผนการลงทุน');
  await it.press(/ความเสี่ยงปานกลาง/);
  await it.says('60.00%');
  await it.press('กองทุน');
  await it.press('กองทุนสำรองเลี้ยงชีพ');
  await it.says('243,105,276.38');
  await it.press('ข้อมูลบริษัท');
  await it.says('486,210,552.75');

  await it.press('พอร์ตลงทุน');
  await it.press('มูลค่า');
  await it.press('เปลี่ยนอัตราเงินสะสม');
  await it.type('ใหม่', '7,5');
  await it.press('ตกลง');
  await it.typeCode();
  await it.shows('PVD_complete_deposit_rate');
  await it.press('ตกลง');
  await it.press(/7.5%/);
  await it.press('ยกเลิกการทำรายการ');
  await it.press('ยืนยัน');
  await it.typeCode();
  await it.shows('Contribution_Rate_Change_History_Success');
});
