import { expect, test } from 'vitest';
import { inFiveYears } from '../backend/wallTime.ts';
import { dayInWords } from '../src/shared/dates.ts';
import { laterOn, type Phone, phones } from './browser.ts';

/** Somebody far away fills in their application. */
const phone = phones({ timezoneId: 'America/New_York' });

function tools({ page }: Phone) {
  const press = async (name: string) => {
    await laterOn(page);
    await page.getByRole('button', { name, exact: true }).click();
  };
  const choose = async (list: string, choice: string, place = 0) => {
    await page.getByRole('combobox', { name: list }).nth(place).click();
    const search = page.getByPlaceholder('ค้นหา');
    if (await search.count()) await search.fill(choice);
    await page.getByRole('option', { name: choice, exact: true }).click();
    await expect.poll(() => page.getByRole('option').count()).toBe(0);
  };
  return { press, choose };
}

test('who somebody is and where they live arrives as it was typed, and stands there on another day', async () => {
  const opened = await phone();
  const { page, server, shows, signIn } = opened;
  const { press, choose } = tools(opened);
  // What could not be read on the first visit stands there on the next.
  server.world.troubles = [{ path: 'me/ndid/', how: 'fail', times: 9 }];
  await signIn('manop');
  await shows('Feed');
  server.world.tell({ type: 'fill', step: '1' });
  await shows('NDID_Personal_Details');
  await page.getByRole('combobox', { name: 'วันหมดอายุ', exact: true }).waitFor();
  server.world.troubles = [];
  await press('ย้อนกลับ');
  await shows('selfie_idcard_action');
  server.world.tell({ type: 'open', name: 'NDID_Personal_Details' });
  await shows('NDID_Personal_Details');
  const expiry = page.getByRole('combobox', { name: `วันหมดอายุ, ${dayInWords(inFiveYears('08-15'))}` });
  await expiry.waitFor();
  await choose('คำนำหน้าชื่อ', 'นางสาว');
  await page.getByRole('combobox', { name: 'วันเกิด' }).click();
  for (const part of ['พฤษภาคม 2533', '2543', 'กุมภาพันธ์', '29 กุมภาพันธ์ 2543']) {
    await page.getByRole('button', { name: part, exact: true }).click();
  }
  const isForLife = page.getByRole('checkbox', { name: 'บัตรตลอดชีพ' });
  await isForLife.click();
  await isForLife.click();
  await expiry.waitFor();
  await isForLife.click();
  await choose('สถานภาพ', 'โสด');
  await press('ถัดไป');

  await shows('PersonalAdd');
  await choose('จังหวัด', 'เชียงใหม่', 1);
  await choose('เขต / อำเภอ', 'แม่ริม', 1);
  // Half an address outlives a look at the step before.
  await press('ย้อนกลับ');
  await shows('NDID_Personal_Details');
  await press('ถัดไป');
  await page.getByRole('combobox', { name: 'เขต / อำเภอ, แม่ริม' }).waitFor();
  // The card's own province goes on offering its own districts.
  await choose('เขต / อำเภอ', 'คลองเตย');
  await choose('แขวง / ตำบล', 'คลองตัน');
  await page.getByRole('checkbox', { name: 'ที่อยู่เดียวกับ' }).click();
  await page.context().setOffline(true);
  await press('ถัดไป');
  await shows('Modal');
  await page.getByRole('button', { name: 'ลองอีกครั้ง' }).click();
  await page.context().setOffline(false);
  await shows('PersonalAdd');
  await press('ถัดไป');
  await page.getByRole('combobox', { name: 'อาชีพ' }).waitFor();

  const { profile } = server.world.person('manop');
  expect(profile?.personalDetails).toMatchObject({
    birthDate: '2000-02-29',
    genderCode: 'F',
    identificationExpiryFlag: 'Y',
  });
  const place = { provinceCode: '10', districtCode: '1033', postCode: '10110', subDistrict: 'คลองตัน' };
  expect(profile).toMatchObject({ residentialAddress: place, contactAddress: place });

  await choose('อาชีพ', 'พนักงานบริษัทเอกชน');
  const position = page.getByLabel('ตำแหน่งงาน', { exact: true });
  await position.fill('ช่างภาพ');
  // Another session follows, and then another day.
  server.world.tell({ type: 'signIn', username: 'manop@example.com', password: 'Varnel2026' });
  await shows('Feed');
  await page.reload();
  await signIn('manop');
  await shows('Feed');
  await press('กรอกข้อมูลใบสมัคร');
  await shows('Password');
  await page.getByLabel('รหัสผ่าน', { exact: true }).fill('Varnel2026');
  await press('ถัดไป');
  await shows('PersonalOcc');
  await expect.poll(() => position.inputValue()).toBe('ช่างภาพ');
  await press('ย้อนกลับ');
  await shows('PersonalAdd');
  await press('ย้อนกลับ');
  await shows('NDID_Personal_Details');
  await page.getByRole('combobox', { name: 'วันเกิด, 29 กุมภาพันธ์ 2543' }).waitFor();
  expect(await page.getByRole('checkbox', { name: 'บัตรตลอดชีพ' }).isChecked()).toBe(true);
});

test('a correction in the review of long ago leaves alone what isn’t asked there; signed, it leads to the code', async () => {
  const opened = await phone();
  const { page, server, shows, signIn } = opened;
  const { press, choose } = tools(opened);
  await signIn('somchai');
  await shows('Feed');
  const somchai = server.world.person('somchai');
  const { occupationDetails, personalDetails } = structuredClone(somchai.profile ?? {});
  server.world.tell({ type: 'open', name: 'AllDetails_old' });
  await press('แก้ไขข้อมูล ข้อมูลส่วนตัว');
  await press('บันทึก');
  await press('แก้ไขข้อมูล รายละเอียดอาชีพ');
  await page.getByRole('combobox', { name: 'แหล่งเงินทุน, ในประเทศ' }).waitFor();
  await choose('อาชีพ', 'เจ้าของกิจการ');
  await press('บันทึก');
  await expect
    .poll(() => somchai.profile)
    .toMatchObject({ personalDetails, occupationDetails: { ...occupationDetails, occupationCode: '009' } });

  await press('ลายมือชื่อของลูกค้า');
  await press('เริ่มใหม่');
  await page.mouse.click(195, 560);
  await press('ส่ง');
  await page.getByRole('checkbox').click();
  await press('ถัดไป');
  await shows('Otp');
});
