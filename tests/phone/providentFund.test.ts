import { test } from 'vitest';
import { phones } from './phone.ts';

const phone = phones();

test('a member looks at all that the provident fund shows', async () => {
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
});
