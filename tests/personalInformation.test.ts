import { readFile } from 'node:fs/promises';
import { expect, test } from 'vitest';
import { laterOn, type Phone, phones, troubles } from './browser.ts';

const phone = phones();

/** By the code that the profile asks for, to all that was sent in. */
async function overview(name: string, prepare?: Parameters<typeof phone>[1]) {
  const opened = await phone('', prepare);
  const { server, shows, signIn } = opened;
  await signIn(name);
  await shows('Feed');
  const person = server.world.person(name);
  await enter(opened);
  return { ...opened, person, ...tools(opened) };
}
async function enter({ page, server, shows }: Phone) {
  server.world.tell({ type: 'open', name: 'Profile' });
  await shows('Profile');
  const known = server.world.inbox.length;
  await laterOn(page);
  await page.getByText('ใบสมัครของคุณ').click();
  await expect.poll(() => server.world.inbox.length).toBeGreaterThan(known);
  await shows('Otp');
  const code = JSON.stringify(server.world.inbox[0]).match(/\b\d{6}\b/)?.[0] ?? '';
  await page.getByRole('textbox').last().fill(code);
  await shows('PersonalInformationSetting');
}

function tools({ page, server, shows }: Phone) {
  const press = async (name: string) => {
    await laterOn(page);
    await page.getByRole('button', { name, exact: true }).click();
  };
  return {
    press,
    async edit(section: string, step: number) {
      await press(`แก้ไขข้อมูล ${section}`);
      await shows(`EditProfileStep_${step}`);
    },
    async choose(list: string, choice: string) {
      await page.getByRole('combobox', { name: list }).click();
      const search = page.getByPlaceholder('ค้นหา');
      if (await search.count()) await search.fill(choice);
      await page.getByRole('option', { name: choice, exact: true }).click();
      await expect.poll(() => page.getByRole('option').count()).toBe(0);
    },
    field: (name: string) => page.getByRole('textbox', { name }),
    /** What was written to the service since the last time, by its last words. */
    written: (() => {
      let from = server.world.calls.length;
      return () => {
        const calls = server.world.calls.slice(from);
        from = server.world.calls.length;
        const told = /Status$|Acknowledgement$|activityLog/i;
        return calls
          .filter(({ method, path }) => method === 'PUT' && !told.test(path))
          .map(({ path }) => path.split('/').at(-1));
      };
    })(),
  };
}

test('a new current address takes the mail along, and the company waits while it is typed', async () => {
  const { page, person, shows, press, edit, field, written } = await overview('orawan');
  await expect.poll(() => person.reports?.at(-1)).toBe('KYC 7/7');
  await edit('ที่อยู่ปัจจุบัน', 4);
  await expect.poll(() => person.reports?.at(-1)).toBe('EDITING');
  await field('ที่อยู่').fill('1 ถนนใหม่');
  written();
  await press('ตกลง');
  await shows('PersonalInformationSetting');
  await page.getByText('1 ถนนใหม่').first().waitFor();
  expect(written()).toEqual(['contactAddress', 'mailingAddress']);
  expect(person.profile).toMatchObject({
    contactAddress: { address1: '1 ถนนใหม่', districtCode: '1018' },
    mailingAddress: { address1: '1 ถนนใหม่', mailingAddressType: '2' },
  });
  await expect.poll(() => person.reports?.at(-1)).toBe('KYC 7/7');
});

test('what is not saved stays as it was typed, and arrives with the next try', async () => {
  const { page, person, server, shows, press, edit, field } = await overview('orawan');
  for (const how of troubles.filter((each) => each !== 'hang')) {
    await edit('ข้อมูลคู่สมรส', 2);
    await field('ชื่อคู่สมรส').fill(how === 'fail' ? 'สมชาย' : 'สมศักดิ์');
    server.world.troubles = [{ path: 'PUT /customer/api/v1/me/spouse', how, times: 1 }];
    await press('ตกลง');
    await page.getByText('ไม่สามารถบันทึกการแก้ไขได้').waitFor();
    expect(await field('ชื่อคู่สมรส').inputValue()).toBe(how === 'fail' ? 'สมชาย' : 'สมศักดิ์');
    await press('ตกลง');
    await shows('PersonalInformationSetting');
    expect(person.profile.spouse?.firstName).toBe(how === 'fail' ? 'สมชาย' : 'สมศักดิ์');
  }
});

test('whoever leaves a correction that was saved in part has changed nothing', async () => {
  const { page, person, server, shows, press, edit, field, written } = await overview('orawan');
  const before = structuredClone(person.profile);
  await edit('ที่อยู่ปัจจุบัน', 4);
  await field('ที่อยู่').fill('1 ถนนใหม่');
  server.world.troubles = [{ path: 'PUT /customer/api/v1/me/mailingAddress', how: 'fail', times: 1 }];
  written();
  await press('ตกลง');
  await page.getByText('ไม่สามารถบันทึกการแก้ไขได้').waitFor();
  expect(person.profile.contactAddress?.address1).toBe('1 ถนนใหม่');
  await laterOn(page);
  await page.goBack();
  await shows('PersonalInformationSetting');
  await expect.poll(() => person.reports?.at(-1)).toBe('KYC 7/7');
  expect(written()).toEqual(['contactAddress', 'mailingAddress', 'contactAddress', 'mailingAddress']);
  expect(person.profile).toMatchObject(before);
  await expect.poll(() => page.getByText('1 ถนนใหม่').count()).toBe(0);
});

test('whoever has married tells of both in one go', async () => {
  const { page, person, shows, press, edit, choose, field, written } = await overview('chanida');
  await edit('ข้อมูลส่วนตัว', 1);
  await choose('คำนำหน้าชื่อ', 'นาง');
  await choose('สถานภาพ', 'สมรส');
  written();
  await press('ตกลง');
  await shows('EditProfileStep_2');
  await field('นามสกุลคู่สมรส').fill('ผลดี');
  await laterOn(page);
  await page.goBack();
  await shows('EditProfileStep_1');
  expect(await page.getByRole('combobox', { name: 'คำนำหน้าชื่อ' }).innerText()).toContain('นาง');
  expect(written()).toEqual([]);
  await press('ตกลง');
  await shows('EditProfileStep_2');
  await field('ชื่อคู่สมรส').fill('ธนา');
  await press('ตกลง');
  await shows('PersonalInformationSetting');
  expect(written()).toEqual(['personalDetails', 'spouse']);
  expect(person.profile).toMatchObject({
    personalDetails: { title: '03', maritalStatusCode: 'M', identification: { no: '1100000000326' } },
    spouse: { firstName: 'ธนา', lastName: 'ผลดี' },
  });
});

test('an occupation is saved with its workplace, or empties it', async () => {
  const { person, shows, press, edit, choose, field, written } = await overview('orawan');
  await edit('แหล่งที่มารายได้', 5);
  await field('ตำแหน่งงาน').fill('ผู้อำนวยการ ');
  await choose('รายได้ต่อเดือน', '100,001–500,000 บาท');
  written();
  await press('ตกลง');
  await shows('EditProfileStep_6');
  expect(written()).toEqual([]);
  await press('ตกลง');
  await shows('PersonalInformationSetting');
  expect(written()).toEqual(['occupationDetails', 'workplaceAddress']);
  const work = { position: 'ผู้อำนวยการ', incomeCode: '305', totalAssetValue: '1500000' };
  expect(person.profile.occupationDetails).toMatchObject(work);

  await edit('แหล่งที่มารายได้', 5);
  await choose('อาชีพ', 'เกษียณอายุ');
  await press('ตกลง');
  await shows('PersonalInformationSetting');
  await expect.poll(() => person.profile.workplaceAddress?.address1).toBe('');
});

test('addresses that were declared the same change together until one of them goes its own way', async () => {
  const opened = await phone();
  const { page, server, shows, signIn } = opened;
  await signIn('manop');
  await shows('Feed');
  server.world.tell({ type: 'fill', step: '8' });
  await expect
    .poll(() => server.world.calls.some(({ method, path }) => method === 'GET' && path.endsWith('/spouse')))
    .toBe(true);
  await enter(opened);
  const { press, edit, field, written } = tools(opened);
  const correct = async (section: string, step: number, address: string) => {
    await edit(section, step);
    await field('ที่อยู่').fill(address);
    written();
    await press('ตกลง');
    await shows('PersonalInformationSetting');
    await page.getByText(address).first().waitFor();
    return written();
  };
  expect(await correct('ที่อยู่ตามบัตรประชาชน', 3, '1 ถนนหนึ่ง')).toEqual([
    'residentialAddress',
    'contactAddress',
    'mailingAddress',
  ]);
  expect(await correct('ที่อยู่ปัจจุบัน', 4, '2 ถนนสอง')).toEqual(['contactAddress']);
  expect(await correct('ที่อยู่ตามบัตรประชาชน', 3, '3 ถนนสาม')).toEqual(['residentialAddress', 'mailingAddress']);
});

test('the details of a foreigner bring no old address back, and the passport stays one of its country', async () => {
  const { page, person, server, shows, press, edit, field } = await overview('lamai');
  await edit('ที่อยู่ปัจจุบัน', 4);
  await field('ที่อยู่').fill('5 Soi New');
  server.world.troubles = [{ path: 'GET /customer/api/v1/me/contactAddress', how: 'hang', times: 9 }];
  await press('ตกลง');
  await shows('PersonalInformationSetting');
  await page.getByText('5 Soi New').waitFor();
  await edit('ข้อมูลส่วนตัว', 1);
  await field('เลขหนังสือเดินทาง').fill('TR9999999');
  await press('ตกลง');
  await page.getByRole('dialog').getByRole('button', { name: 'ตกลง' }).click();
  await shows('PersonalInformationSetting');
  expect(person.profile).toMatchObject({
    contactAddress: { address1: '5 Soi New' },
    personalDetails: {
      title: '99',
      titleOther: 'Dr.',
      genderCode: 'F',
      identification: { no: 'TR9999999', expireDate: '2030-02-11' },
      identificationIssueCountry: 'JP',
    },
  });
});

const photo = { name: 'card.jpg', mimeType: 'image/jpeg' };

test('pictures go up one after the other; one that is lost gives its place back', async () => {
  const { page, person, server, shows } = await overview('orawan');
  const buffer = await readFile(new URL('../backend/files/photos/card.jpg', import.meta.url));
  await page.getByRole('tab', { name: 'เอกสาร' }).click();
  const replace = async (place: number) => {
    await laterOn(page);
    const asked = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'เลือกรูปภาพ' }).nth(place).click();
    await (await asked).setFiles({ ...photo, buffer });
  };
  const noted = () => server.world.uploads.filter((each) => each.isNoted && each.person === person).length;
  await replace(0);
  await replace(1);
  await expect.poll(noted).toBe(2);
  await expect.poll(() => person.reports?.at(-1)).toBe('KYC 7/7');
  const shown = () =>
    page.locator('img').evaluateAll((all) => all.map((each) => (each as HTMLImageElement).src).join());
  await expect.poll(shown).toContain(server.world.uploads[0]?.id);

  server.world.troubles = [{ path: 'identificationUploadStat', how: 'fail', times: 1 }];
  await replace(0);
  await page.getByText('ไม่สามารถบันทึกเอกสารของท่านได้').waitFor();
  await expect.poll(shown).toContain(server.world.uploads[0]?.id);
  expect(noted()).toBe(2);

  // Whoever goes elsewhere from the camera has changed nothing.
  await page.getByRole('button', { name: 'ถ่ายภาพ' }).first().click();
  await shows('CameraScreen');
  await expect.poll(() => person.reports?.at(-1)).toBe('EDITING');
  server.world.tell({ type: 'open', name: 'Feed' });
  await expect.poll(() => person.reports?.at(-1)).toBe('KYC 7/7');
});

test('another number of the account leaves the picture of its bank book alone', async () => {
  // At first nobody knows whether there is one.
  const { page, person, shows, press, edit, field, written } = await overview('orawan', ({ server }) => {
    server.world.troubles = [{ path: 'GET /customer/api/v1/me/documents', how: 'fail', times: 3 }];
  });
  await press('แก้ไขข้อมูล ข้อมูลธนาคาร');
  await page.getByText('ข้อมูลบางส่วนของท่านยังโหลดไม่เสร็จ').waitFor();
  await page.getByText('สมุดบัญชี').waitFor();
  await edit('ข้อมูลธนาคาร', 8);
  await field('เลขบัญชี').fill('4012345678');
  written();
  await press('ตกลง');
  await shows('PersonalInformationSetting');
  expect(written()).toEqual(['bankDetails']);
  expect(person.profile.bankDetails?.accountNo).toBe('4012345678');
});
