import { expect, test } from 'vitest';
import { assessRisk, typeCard } from './newcomer.ts';
import { phones } from './phone.ts';

const phone = phones();

test('a stranger signs up, learns the risk level, and is vouched for by a bank', async () => {
  const it = await phone();
  const { url, world } = it.server;
  const email = 'new@example.com';
  await it.press('ลงทะเบียนผู้ใช้งานใหม่');
  await it.shows('Register_Condition');
  await it.rests();
  await it.press(/ยอมรับ/);
  await it.press('ตกลง');
  await it.press('ยินยอม');
  await it.type('อีเมล', email);
  await it.type(/^รหัสผ่าน/, 'Varnel2026');
  await it.type('ยืนยันรหัสผ่าน', 'Varnel2026');
  await it.press('ตกลง');
  await it.says('กรุณาตรวจสอบความถูกต้อง');
  await it.press('ตกลง');
  await it.shows('SuccessEmail');
  await it.press('ตกลง');
  await it.shows('Login');
  await fetch(`${url}/demo/inbox/${world.inbox[0]?.id}`, { method: 'POST' });
  await it.signIn('new');

  await assessRisk(it);
  await it.says('สามารถแก้ไขข้อมูล');
  await it.press('ยืนยัน');
  await it.press('รับทราบ');
  await it.press('ตกลง');
  await it.shows('Feed');
  const stranger = it.person('new');
  expect(stranger.riskLevel).toBe('5');

  await it.press('พอร์ตลงทุน');
  await it.press('เริ่มลงทุน');
  await it.press(/ยอมรับ/);
  await it.press('ถัดไป');
  await it.press('ยินยอม');
  await it.press('เริ่มกรอกข้อมูล');
  await it.press('ไทย');
  await it.press(/NDID/);
  await typeCard(it);
  await it.shows('IntroNDID');
  await it.press('ตกลง');
  await it.shows('Disclaimer');
  await it.rests();
  await it.press(/ยอมรับ/, 0);
  await it.press('ยอมรับ');
  await it.shows('ReferenceCode');
  await it.press('ตกลง');
  await it.press('เริ่มยืนยันตัวตน');
  await it.press(/VUD Bank/);
  await it.shows('ConfirmAccountOpening');
  await it.press('ตกลง');
  await it.shows('VerifyBank');
  await fetch(`${url}/demo/identityChecks/${stranger.key}/accept`, { method: 'POST' });
  await it.shows('newCongratulation');
});

test('whoever signs up on this phone finds nothing of a passport that somebody has copied there', async () => {
  const it = await phone();
  await it.shows('Login');
  for (const form of ['Info_Passport', 'PVDConvertPassportInfo']) {
    it.open(form);
    await it.shows(form);
    await it.type('เลขหนังสือเดินทาง', 'AA7302194');
    await it.type('ชื่อ', 'จักรกฤษณ์');
    await it.type('นามสกุล', 'ภูมิชัย');
    await it.pickDay('วันเกิด');
    await it.press('ถัดไป');
    await it.rests();
  }
  expect(it.stored.get('birthDate')).toBeUndefined();
});
