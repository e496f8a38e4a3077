import type { Phone } from './phone.ts';

/** Fills in what stands on Nalin's ID card. */
export async function typeCard(it: Phone) {
  await it.type('เลขบัตรประชาชน', '1100000000164');
  await it.type('ชื่อ', 'นลิน');
  await it.type('นามสกุล', 'สุขสวัสดิ์');
  await it.type('หมายเลขหลังบัตรประชาชน 12 หลัก', 'JT0123456789');
  await it.pickDay('วันเกิด');
  await it.press('ถัดไป');
}

/** Answers the questions like somebody who takes the highest risk. */
export async function assessRisk(it: Phone) {
  await it.press('ทำแบบประเมินความเสี่ยง');
  await it.press('เสี่ยงสูงมาก');
  await it.press('ดำเนินการต่อ');
  await it.press('ต่ำกว่า 35 ปี');
  for (const question of [-2, -1]) await it.press('ไม่ได้', question);
  await it.press('ยืนยัน');
}
