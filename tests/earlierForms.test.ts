/*
 * Continues an application that was begun long ago and checks in the server's world that corrected
 * values arrive while the others stay. The one test opens three forms in turn, and a form counts
 * as saved once the page after it shows. The profile is prepared before the sign-in and then read
 * again after each form.
 */
import { expect, test } from 'vitest';
import { laterOn, phones } from './browser.ts';
import { personOf, tap } from './held.ts';

const phone = phones();

test('an application begun long ago goes on filled in; a refused card is corrected, and a family grows', async () => {
  const it = await phone();
  const { page, shows } = it;
  const { profile, onPlatform } = personOf(it, 'somchai');
  // Empties the code in both copies of the profile before the sign-in. The fallback to {} lets a
  // person without a profile on the platform pass.
  for (const known of [profile, onPlatform?.profile]) Object.assign(known?.personalDetails ?? {}, { lazerCode: '' });
  // Corrected since: the web platform still has the old name.
  profile.spouse = { ...profile.spouse, firstName: 'สุดา' };
  const open = async (name: string) => {
    it.server.world.tell({ type: 'open', name });
    await shows(name);
  };
  // Takes the last visible match, as fields of the same name can stand several times in a form,
  // such as those for two children.
  const field = (name: string | RegExp, role: 'textbox' | 'combobox' = 'textbox') =>
    page.getByRole(role, { name }).filter({ visible: true }).last();
  const choose = async (list: RegExp, entry: string) => {
    await field(list, 'combobox').click();
    await page.getByRole('option', { name: entry }).click();
  };
  await it.signIn('somchai');
  await shows('Feed');

  await open('PersonalDetails');
  const [card, code] = [field('เลขที่บัตรประชาชน'), field('หมายเลขหลังบัตร(12 หลัก)')];
  // The card number starts out locked, and the code, which is missing, is open. After the refusal
  // below both can be edited, since either may be wrong.
  expect([await card.isEditable(), await code.isEditable()]).toEqual([false, true]);
  await tap(it, 'ถัดไป');
  await page.getByText('หมายเลขหลังบัตร(12 หลัก): ต้องระบุข้อมูล').click();
  await code.fill('JT9999999999');
  await laterOn(page);
  await tap(it, 'ถัดไป');
  await shows('Modal');
  await tap(it, /^แก้ไข/);
  await shows('PersonalDetails');
  expect(await card.isEditable()).toBe(true);
  await code.fill('JT0123456789');
  await laterOn(page);
  await tap(it, 'ถัดไป');
  await shows('PersonalOcc');
  expect(profile.personalDetails?.lazerCode).toBe('JT0123456789');

  await open('FamilyDetails');
  // The first child is removed and a new one added, so the second moves up and the new one comes
  // after it.
  await tap(it, 'ลบ ข้อมูลบุตรคนที่หนึ่ง');
  await tap(it, '+ เพิ่มข้อมูลบุตร');
  await field('ชื่อ').fill('ใบบัว');
  await field('นามสกุล').fill('กิตติศักดิ์');
  await field('หมายเลขบัตรประชาชน').fill('1100000000288');
  await field(/^วันเกิด/, 'combobox').click();
  // The year 2558 of the Buddhist era is 2015, so the day arrives as 2015-03-05. The space in /^5
  // / and its start anchor keep 15 and 25 out.
  for (const part of ['2558', /^มี/, /^5 /]) await tap(it, part);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await tap(it, 'ถัดไป');
  await shows('PersonalAdd');
  expect(profile).toMatchObject({
    spouse: { firstName: 'สุดา' },
    children: [{ firstName: 'ข้าวหอม' }, { firstName: 'ใบบัว', birthDate: '2015-03-05' }],
  });

  await open('OccupationDetails');
  await choose(/^จังหวัด/, 'นนทบุรี');
  // The old postcode belongs to the former province, so a new province must clear it.
  expect(await field(/^รหัสไปรษณีย์/, 'combobox').textContent()).not.toContain('10500');
  await choose(/^อำเภอ/, 'ปากเกร็ด');
  await choose(/^รหัสไปรษณีย์/, '11120');
  // This entry stands for other occupations and brings a field for free text. Both are stored: the
  // code 099 and the words typed.
  await choose(/^อาชีพ/, 'อื่นๆ');
  await field('อาชีพ (โปรดระบุ)').fill('นักมายากล');
  await tap(it, 'ถัดไป');
  await shows('PersonalAddforDoc');
  expect(profile).toMatchObject({
    occupationDetails: { occupationCode: '099', occupationOther: 'นักมายากล', businessType: '08' },
    workplaceAddress: { subDistrict: 'สีลม', districtCode: '1206', postCode: '11120' },
  });
});
