import { expect, test } from 'vitest';
import { phones } from './phone.ts';

const phone = phones();

test('an investor from the earlier systems reads everything once more, and comes along', async () => {
  const it = await phone();
  await it.signIn('kwan');
  await it.shows('Disclaimer');
  it.open('Select_acc', { data_params: '' });
  await it.press('เลือกบัญชีทั้งหมด');
  await it.press('ตกลง');
  await it.shows('Confirm_acc');
  await it.press(/^หมายเลขโทรศัพท์/);
  await it.press('ตกลง');
  await it.typeCode();
  await it.shows('Check_your_acc');
  it.server.world.tell({ type: 'fill', step: '6' });
  await it.shows('Converted_step_6');
  await it.says('4010002376');
  await it.press('ตกลง');
  await it.shows('Converted_step_7');
  await it.press('ที่อยู่ในการจัดส่งเอกสาร');
  await it.says('7981604');
  await it.press('ข้าพเจ้ายอมรับเงื่อนไขข้อตกลง');
  await it.press('ตกลง');
  await it.says('ระดับความเสี่ยง 3');
  await it.press('ใช้ความเสี่ยงเดิม');
  await it.shows('Status_done');
  await it.press('ตกลง');
  await it.shows('Portfolio');
  expect(it.person('kwan').unitholderId).toBe('1100958832');
});
