import { expect, test } from 'vitest';
import { membershipOf } from '../../backend/memberships.ts';
import { phones } from './phone.ts';

const phone = phones();

test('a member looks at all that the provident fund shows, has a statement sent, changes the rate, and takes that back', async () => {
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
  await it.press('เมนู');
  await it.press('รายงานกองทุนสำรองเลี้ยงชีพ');
  await it.press(/^ใบรับรอง/);
  const lastYear = String(new Date().getFullYear() + 542);
  for (const choice of ['ปี', lastYear, 'เดือน', 'ธันวาคม', 'ส่งคำขอ', 'ตกลง']) await it.press(choice);
  await it.shows('Successful_Sent_Email');
  await it.press('ตกลง');
  await it.press('ย้อนกลับ');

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

test('a member spreads the savings by themselves, and takes that back for another plan', async () => {
  const it = await phone();
  const begin = async () => {
    await it.shows('Portfolio');
    await it.press(/^กองทุนสำรองเลี้ยงชีพ/);
    await it.press('จัดการแผนการลงทุน');
    await it.press('สับเปลี่ยนแผนการลงทุน');
  };
  await it.signIn('ploy');
  await begin();
  await it.press('สับเปลี่ยนแผนเงินเข้าใหม่และเงินปัจจุบัน');
  await it.press(/เลือกแผนการลงทุน/);
  await it.press('DIY');
  await it.type('ตราสารหนี้', '96,85');
  await it.type('หุ้นไทย', '0.52');
  await it.says('97.37');
  await it.type('หุ้นต่างประเทศ', '2.63');
  await it.press('ถัดไป');
  await it.says('1,243,854.64');
  await it.press('ยืนยัน');
  await it.typeCode();
  await it.shows('PVD_Change_Investment_Single_Transaction_Success');
  const plan = { mix: { 1: 96.85, 2: 0.52, 3: 2.63 } };
  expect(membershipOf(it.person('ploy'))?.orders).toMatchObject([
    { change: { funds: [{ next: plan, current: plan }] } },
  ]);
  await it.press('ไปยังภาพรวมการลงทุน');

  await begin();
  await it.press('สับเปลี่ยนเฉพาะแผนเงินเข้าใหม่');
  await it.press('ดูรายละเอียดรายการ');
  await it.press('ยกเลิกการทำรายการ');
  await it.press('ยืนยัน');
  await it.typeCode();
  await it.shows('PVD_Change_Investment_Single_Cancel_Success');
  await it.press('ตกลง');
  await it.press('สับเปลี่ยนเฉพาะแผนเงินเข้าใหม่');
  await it.shows('PVD_Change_Investment_Single_step_2');
});

test('a member takes back what is in the way of a new split, which then goes on where it was', async () => {
  const it = await phone();
  const takeBack = async () => {
    await it.press('ดูรายละเอียดรายการ');
    await it.press('ยกเลิกการทำรายการ');
    await it.press('ยืนยัน');
    await it.typeCode();
    await it.shows('PVD_Change_Investment_Multiple_Cancel_Success');
    await it.press('ตกลง');
  };
  await it.signIn('veera');
  await it.shows('Portfolio');
  await it.press('จัดการแผนการลงทุน');
  await it.press('กำหนดสัดส่วนเงินเข้ากองทุน');
  await takeBack();
  await it.press('กำหนดสัดส่วนเงินเข้ากองทุน');
  await it.type(/มาสเตอร์ พูล, ใหม่/, '150');
  await it.says('เกินมา 50.00%');
  await it.type(/มาสเตอร์ พูล, ใหม่/, '100');
  await it.press('ถัดไป');
  await it.press('ใช้แผนการลงทุนเดิม');
  await takeBack();
  // A fund that gets nothing is not asked about.
  await it.shows('PVD_Change_Investment_Specify_Contribution_Allocation_step_3');
  await it.says('100.00%');
  await it.press('ยืนยัน');
  await it.typeCode();
  await it.shows('PVD_Change_Investment_Specify_Contribution_Allocation_Success');
});
