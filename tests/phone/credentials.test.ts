import { expect, test } from 'vitest';
import { phones } from './phone.ts';

const phone = phones();

test('who has forgotten the password gets in with a new one, takes another number and English, and leaves', async () => {
  const it = await phone();
  const password = 'Abcdef12';
  await it.press(/^ลืมรหัส/);
  await it.press('บัญชีกองทุนรวม');
  await it.press('ถัดไป');
  await it.press('ลืมรหัสผ่าน');
  await it.press('ถัดไป');
  await it.type('อีเมล', 'mali@example.com');
  await it.press('ถัดไป');
  await it.typeCode();
  await it.shows('NewPassword');
  await it.type('รหัสผ่าน', password);
  await it.type('ยืนยันรหัสผ่าน', password);
  await it.press('ตกลง');
  // The app starts anew.
  await it.press('ลงชื่อเข้าใช้');
  await it.shows('Login');
  await it.signIn('mali', password);

  await it.press('เมนู');
  await it.press('ตั้งค่าแอปพลิเคชัน');
  await it.press('เปลี่ยนหมายเลขโทรศัพท์');
  await it.type('รหัสผ่าน', password);
  await it.press('ถัดไป');
  await it.type('หมายเลขโทรศัพท์', '0823456789');
  await it.press('บันทึก');
  await it.typeCode();
  await it.shows('confirmChangeEmail');
  await fetch(it.server.world.inbox[0]?.link?.url ?? '', { method: 'POST' });
  await it.shows('changeMobileSuccess');
  expect(it.person('mali').mobile).toBe('0823456789');
  await it.press('ตกลง');

  await it.press('เมนู');
  await it.press('ENGLISH');
  await it.press('Log out');
  await it.press('Confirm');
  await it.press('Back to the log-in page');
  await it.says('Register new account');
});

test('who takes back the removal of a lost phone is asked for no code, however late the number is known', async () => {
  const it = await phone();
  const { world } = it.server;
  const path = 'GET /customer/api/v1/me/personalDetails';
  world.troubles = [{ path, how: 'fail', times: 99 }];
  await it.signIn();
  await it.shows('Feed');
  const known = Promise.withResolvers<void>();
  world.troubles = [{ path, how: 'late', times: 99, until: known.promise }];
  it.open('ManageDevice');
  await it.press('ลบอุปกรณ์ Office phone');
  await it.press('ตกลง');
  await it.press('ยกเลิก');
  known.resolve();
  await it.rests();
  expect(it.page()).toBe('ManageDevice');
  await it.press('ลบอุปกรณ์ Office phone');
  await it.press('ตกลง');
  await it.shows('Otp');
});
