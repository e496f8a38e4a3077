import { expect, test } from 'vitest';
import { laterOn, phones } from './browser.ts';

const phone = phones();

/** What the fields and buttons of the road are called. */
const names = {
  thai: {
    codes: ['รหัสบริษัท', 'รหัสพนักงาน', 'เลขที่อ้างอิง'],
    paper: ['ชื่อ', 'นามสกุล', 'หมายเลขหลังบัตรประชาชน 12 หลัก'],
    number: 'เลขบัตรประชาชน',
    birthday: 'วันเกิด',
    day: ['2543', 'กุมภาพันธ์', '29 กุมภาพันธ์ 2543'],
    mobile: 'หมายเลขโทรศัพท์',
    code: 'รหัส OTP 6 หลัก',
    next: 'ถัดไป',
    ok: 'ตกลง',
  },
  english: {
    codes: ['Company Code', 'Employee Code', 'Reference Number'],
    paper: ['Name', 'Surname', 'Laser Code'],
    number: 'ID Card',
    birthday: 'Date of Birth',
    day: ['2000', 'February', '29 February 2000'],
    mobile: 'Mobile Number',
    code: '6-digit OTP',
    next: 'Next',
    ok: 'Ok',
  },
} as const;

/** Somebody who speaks one of both, and is signed in. What is `unread` fails until the troubles end. */
async function open(name: string, language: keyof typeof names = 'thai', unread?: string) {
  const it = await phone('', ({ page, server }) => {
    if (unread) server.world.troubles = [{ path: unread, how: 'fail', times: 99 }];
    return page.addInitScript((chosen) => localStorage.setItem('_LANGUAGE_KEY', chosen), language);
  });
  const { page, server, shows } = it;
  const words = names[language];
  await shows('Login');
  server.world.tell({ type: 'signIn', username: `${name}@example.com`, password: 'Varnel2026' });
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'Portfolio' });
  const press = (button: string | RegExp) => page.getByRole('button', { name: button, exact: true }).last().click();
  const fill = async (fields: readonly string[], values: readonly string[]) => {
    for (const [index, field] of fields.entries()) {
      await page
        .getByRole('textbox', { name: field, exact: true })
        .last()
        .fill(values[index] ?? '');
    }
  };
  const pickBirthday = async () => {
    await page.getByRole('combobox', { name: words.birthday }).click();
    for (const part of words.day) await press(part);
  };
  const typeCode = async () => {
    await shows('Otp');
    await expect.poll(() => server.world.codes.length).toBe(1);
    const [{ reference = '-', digits = '', mobile = '' } = {}] = server.world.codes;
    await page.getByText(reference).waitFor();
    await fill([words.code], [digits]);
    return mobile;
  };
  return { ...it, words, press, fill, pickBirthday, typeCode };
}

test.each([
  ['thai', '1001', '1100000000164', /กองทุนสำรองเลี้ยง/, 'แก้ไขข้อมูล', 'เปลี่ยนอัตราเงินสะสม', / - 15\//],
  ['english', '1002', '1100000000172', /Provident Fund/, 'Edit', 'Change Contribution Rate', /already pending/],
] as const)('a newcomer joins the fund in %s', async (language, employee, card, door, edit, change, refusal) => {
  const { page, server, shows, words, press, fill, pickBirthday, typeCode } = await open('nalin', language);
  await press(door);
  await shows('PVDOnboadingVerifyMember');
  await fill(words.codes, ['DEMO', employee, `R${employee}`]);
  await press(words.next);
  await shows('PVDOnboardingChooseNationality');
  await press(/^(ไทย|Thai)$/);
  await shows('PVDOnboardingDOPA');
  await fill(words.paper, ['นลิน', 'สุขสวัสดิ์', 'JT0123456789']);
  await pickBirthday();
  await press(words.next);
  await page
    .getByText(/13 หลัก$|13-digit/)
    .first()
    .waitFor();
  await laterOn(page);

  // Another card's data come back as they were typed. Who has had reports until now learns where they go.
  const submit = async (number: string) => {
    await fill([words.number], [number]);
    await press(words.next);
    if (employee !== '1002') return;
    await page.getByText('Member Code: 7981002').waitFor();
    await press(words.ok);
  };
  await submit('1100000000199');
  await shows('Modal');
  await press(edit);
  await submit(card);
  await shows('Otp_form');
  await fill([words.mobile], ['0871112222']);
  await press(words.ok);
  expect(await typeCode()).toBe('66871112222');
  await shows('PVDOnboardingComplete');
  await press(words.ok);
  await shows('RiskResultPVDwithNewPVDMF');
  // The result has to have taken the place of the page before it.
  await laterOn(page);
  await page.goBack();
  await shows('Portfolio');
  await page.getByText(`798${employee}`).waitFor();
  // The one may change the rate on certain days, the other has done so.
  await press(change);
  await page.getByText(refusal).waitFor();
  const nalin = server.world.person('nalin');
  expect(nalin).toMatchObject({ mobile: '0871112222', card: { birthDate: '2000-02-29' } });
});

test.each([
  ['mali', '1004', 'PVDOnboardingDOPA', 'เลขบัตรประชาชน', '1 1000 00000 01 6', ['มะลิ', 'ศรีสุข', 'JT0123456789']],
  ['emma', '1005', 'PVDOnboardingPassport', 'เลขหนังสือเดินทาง', '210441753', ['เอ็มม่า', 'ลาร์เซน']],
] as const)('%s joins with the paper and the number on record', async (name, employee, form, label, number, paper) => {
  const { page, server, shows, words, press, fill, pickBirthday, typeCode } = await open(
    name,
    'thai',
    'personalDetails',
  );
  await press(/^ลงทะเบียนใช้งาน/);
  await shows('add_account_pvd');
  await press(words.ok);
  await shows('PVDOnboadingVerifyMember');
  await fill(words.codes, ['DEMO', employee, `R${employee}`]);
  server.world.troubles = [];
  await press(words.next);
  await shows(form);
  const onRecord = page.getByRole('textbox', { name: label });
  await expect.poll(() => onRecord.inputValue()).toBe(number);
  expect(await onRecord.isEditable()).toBe(false);
  await fill(words.paper.slice(0, paper.length), paper);
  await pickBirthday();
  // The office knows no passports: whatever it answers, it decides nothing.
  if (name === 'emma') server.world.troubles = [{ path: '/me/dopa', how: 'fail', times: 9 }];
  await press(words.next);
  expect(await typeCode()).toBe('66812345678');
  await shows('PVDOnboardingComplete');
  await press(words.ok);
  await shows('RiskResultPVDwithMF');
  // The result has to have taken the place of the page before it.
  await laterOn(page);
  await page.goBack();
  await shows('Portfolio');
  await page.getByText(`798${employee}`).waitFor();
});
