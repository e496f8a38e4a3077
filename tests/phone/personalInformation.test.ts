import { expect, test } from 'vitest';
import { phones } from './phone.ts';

const phone = phones();

test('an investor puts the address right, and sends new pictures of the card', async () => {
  const it = await phone();
  await it.signIn('orawan');
  await it.shows('Feed');
  it.open('Profile');
  await it.press(/^ใบสมัครของคุณ/);
  await it.typeCode();
  await it.shows('PersonalInformationSetting');
  await it.rests();
  await it.press('แก้ไขข้อมูล ที่อยู่ปัจจุบัน');
  await it.type('ที่อยู่', '1 ถนนใหม่');
  await it.press('ตกลง');
  await it.says('1 ถนนใหม่');
  expect(it.person('orawan').profile.contactAddress?.address1).toBe('1 ถนนใหม่');

  const arrived = () => it.server.world.uploads.filter(({ isNoted }) => isNoted).map(({ paper }) => paper);
  await it.press('เอกสาร');
  await it.press('เลือกรูปภาพ', 0);
  await expect.poll(arrived).toHaveLength(1);
  await it.press('ถ่ายภาพ', 1);
  await it.shows('CameraScreen');
  await it.press('ถ่ายภาพ');
  await it.press('ใช้รูปนี้');
  await expect.poll(arrived).toEqual(['identification-front', 'identification-selfie']);
});
