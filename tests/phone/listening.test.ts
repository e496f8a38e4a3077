import { test } from 'vitest';
import { phones } from './phone.ts';

const phone = phones();

test('whoever listens hears what is wrong, and is led to the first field that lacks something', async () => {
  const it = await phone();
  await it.type('อีเมล หรือ รหัสผู้ใช้งาน', '');
  await it.type('รหัสผ่าน', 'Varnel2026');
  await it.hears('ต้องระบุข้อมูล');
  await it.press('ลงทะเบียนผู้ใช้งานใหม่');
  await it.shows('Register_Condition');
  await it.rests();
  await it.press('ตกลง');
  await it.hears('กรุณาอ่านและยอมรับ');
  await it.press('ย้อนกลับ');
  await it.signIn('manop');
  await it.shows('Feed');
  it.open('PersonalAdd');
  await it.shows('PersonalAdd');
  await it.press('ถัดไป');
  await it.writesIn('ที่อยู่');
});
