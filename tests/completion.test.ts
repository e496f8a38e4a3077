import { expect, test } from 'vitest';
import { phones } from './browser.ts';
import { openOrders, personOf, tap, typeCode } from './held.ts';

const phone = phones();

test('who once began an application finds it filled in at the page where they stopped, and hands it in', async () => {
  const it = await phone();
  const { page, server, shows } = it;
  const person = personOf(it, 'somchai');
  const { children, spouse, personalDetails = {} } = structuredClone(person.profile);
  for (const { profile } of [person, person.onPlatform ?? person]) {
    profile.personalDetails = { ...personalDetails, title: '' };
  }
  await it.signIn('somchai');
  await shows('Feed');

  // What could not be read is not empty.
  server.world.troubles = [{ path: 'GET /customer/api/v1/me/children', how: 'fail', times: 1 }];
  await openOrders(it, 'VARNEL INCOME');
  await tap(it, 'ซื้อ');
  await page.getByText('ไม่สามารถโหลดข้อมูลของท่านได้').waitFor();
  expect(await page.title()).toBe('Portfolio');
  await tap(it, 'ลองอีกครั้ง');
  await shows('UploadBankDetails');
  await tap(it, 'ถัดไป');
  await shows('AllDetails');
  for (const words of ['สมชาย', 'สุภา', 'เมืองชลบุรี', 'พนักงานบริษัทเอกชน', 'ธนาคารวีอุด']) {
    await page.getByText(words, { exact: true }).first().waitFor({ state: 'attached' });
  }

  // The forms of those days did without a title.
  await page.getByRole('checkbox').click();
  await tap(it, 'ตกลง');
  await shows('NDID_Personal_Details');
  await page.getByRole('combobox', { name: 'คำนำหน้าชื่อ' }).click();
  await page.getByRole('option', { name: 'นาย', exact: true }).click();
  await tap(it, 'ถัดไป');
  await shows('SpouseDetail');
  await tap(it, 'ถัดไป');
  await shows('AllDetails');
  await tap(it, 'ตกลง');
  await typeCode(it, 'Otp');
  await shows('StartFunding');
  expect(person.record.statusCode).toBe('1');
  expect(person.profile).toMatchObject({ children, spouse, personalDetails: { title: '01' } });
  expect(server.world.uploads).toEqual([]);

  // From now on a fund is a fund.
  await tap(it, 'กลับสู่หน้าแรก');
  await openOrders(it, 'VARNEL INCOME');
  await tap(it, 'ซื้อ');
  await shows('SpecifyAmount');
});
