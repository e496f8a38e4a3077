import { test } from 'vitest';
import { phones } from './phone.ts';

const phone = phones();

test('an investor sees how long the savings last, and what spending less would change', async () => {
  const it = await phone();
  await it.signIn();
  await it.shows('Feed');
  it.open('VLScore');
  await it.says('43%');
  await it.press('กราฟ');
  await it.says('เงินออมพอใช้ถึงอายุ 69 ปี');
  await it.press(/^ข้อมูลส่วนบุคคล/);
  await it.type(/^ค่าใช้จ่าย/, '8000');
  for (const page of ['SNVLprovident_fund', 'SNVLinvestment_amount', 'VLScore']) {
    await it.press('ถัดไป');
    await it.shows(page);
  }
  await it.says('เงินออมพอใช้ถึงอายุ 85 ปี');
  await it.says('เงินเดือน 30,000');
});
