/*
 * Signs strangers and half-registered customers up through terms, consent, password and mail, and
 * checks on the server what was really stored. Mails are read from `server.world.inbox`, newest
 * first, and their links are followed from outside the page. Several tests go back, refuse or tap
 * twice, since a consent or a password must not survive or arise by accident. Where a page is not
 * reached by tapping, `server.world.tell` opens it.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { laterOn, phones, tapOnAndOn } from './browser.ts';

const phone = phones();

/**
 * The name has to match as a whole, because the button that refuses contains the word of the one
 * that agrees: ไม่ยินยอม and ยินยอม.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** Reads the terms to their end, which is what they can be agreed to after. */
async function agreeToTerms(page: Page) {
  const box = page.getByRole('checkbox');
  // A tap before the text was read must leave the box empty.
  await box.click();
  expect(await box.isChecked()).toBe(false);
  await page.getByText('ข้อตกลงนี้อยู่ภายใต้บังคับแห่งกฎหมายไทย').scrollIntoViewIfNeeded();
  await page.mouse.wheel(0, 5000);
  // Taps again until the box takes it, since the end of the scrolling may be noticed a moment
  // later. It stops at the first tick, so no further tap takes the tick away.
  await expect
    .poll(async () => {
      await box.click();
      return box.isChecked();
    })
    .toBe(true);
  // Tapping on and on must stop at the question about marketing and not answer it by the way.
  expect(await tapOnAndOn(page, 'ตกลง')).toBe('ConsentMarketing');
}

test('a stranger becomes a customer, also one who signs in before following the link', async () => {
  const { page, server, shows } = await phone();
  const email = 'new@example.com';
  // Types both fields itself, because the address is a new one and belongs to none of the
  // customers of the server.
  const signIn = async () => {
    await shows('Login');
    await laterOn(page);
    await page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill(email);
    await page.getByLabel('รหัสผ่าน', { exact: true }).fill('Varnel2026');
    await press(page, 'เข้าสู่ระบบ');
  };
  /** The page names the mail that came last. */
  const tellsOfMail = async (count: number) => {
    await shows('SuccessEmail');
    expect(server.world.inbox).toHaveLength(count);
    const [code = ''] = server.world.inbox[0]?.title.match(/VR\d{4}/) ?? [];
    await page.getByText(code).waitFor();
  };
  await shows('Login');
  await press(page, 'ลงทะเบียนผู้ใช้งานใหม่');
  await shows('Register_Condition');
  await agreeToTerms(page);
  await press(page, 'ยินยอม');
  await shows('SecureYourAccount');
  await page.getByLabel('อีเมล', { exact: true }).fill(email);
  const password = page.getByLabel('รหัสผ่าน 8-12 ตัวอักษร');
  await password.fill('Varnel2026');
  await page.getByLabel('ยืนยันรหัสผ่าน').fill('Varnel2026');
  // What is typed or pasted beyond the last sign is told, and nobody goes on with the rest of it.
  await password.fill('Varnel202612');
  // The text already has twelve signs, so the 13th is refused and told. Backspace leaves eleven,
  // which is within 8 to 12, and the message goes.
  await password.press('3');
  expect(await password.inputValue()).toBe('Varnel202612');
  await page.getByRole('alert').getByText('ความยาวอย่างน้อย 8-12').waitFor();
  await password.press('Backspace');
  await page.getByRole('alert').getByText('ความยาวอย่างน้อย 8-12').waitFor({ state: 'detached' });
  // Nine signs are long enough, so what is refused here is the difference from the repeated
  // password.
  await password.fill('Varnel202');
  await press(page, 'ตกลง');
  await page.getByRole('alert').getByText('รหัสผ่านไม่ตรงกัน').first().waitFor();
  await password.fill('Varnel2026');
  await laterOn(page);
  await press(page, 'ตกลง');
  await page.getByRole('dialog').getByText(email).waitFor();
  await press(page, 'ตกลง');
  await tellsOfMail(1);
  await press(page, 'ตกลง');
  // The link of the first mail was not followed, so this sign-in ends on the page about the mail
  // again, with a second one sent.
  await signIn();
  await tellsOfMail(2);
  await press(page, 'ตกลง');
  await shows('Login');
  await fetch(`${server.url}/demo/inbox/${server.world.inbox[0]?.id}`, { method: 'POST' });
  await signIn();
  await shows('NewRiskAssessment');
  // Two mails with a link, one from the registration and one from the early sign-in: the last
  // sign-in sent no third. Both consents are stored, and there is one device despite the repeated
  // sign-ins.
  expect(server.world.inbox.filter(({ link }) => link)).toHaveLength(2);
  const customer = server.world.people.find((person) => person.email === email);
  expect([customer?.consents, customer?.devices.length]).toEqual([{ 1: '1', 2: '1' }, 1]);
});

test('who never confirmed their address has the link sent again from the sign-in page, and from the one after it', async () => {
  const { page, server, shows, signIn } = await phone();
  await shows('Login');
  // The dialog after the sign-in sends the first mail and the page that follows sends the second.
  await signIn('pim');
  await page.getByRole('dialog').getByRole('button', { name: 'ส่งอีเมลอีกครั้ง' }).click();
  await shows('SuccessEmail');
  await laterOn(page);
  await press(page, 'ส่งอีเมลอีกครั้ง');
  await expect.poll(() => server.world.inbox.length).toBe(2);
  await shows('SuccessEmail');
  // Followed on another machine.
  server.world.inbox[0]?.link?.confirm?.();
  await laterOn(page);
  // Who asks once more after all is let in at once: there is nothing left to confirm.
  await press(page, 'ส่งอีเมลอีกครั้ง');
  await shows('Feed');
});

test('who comes back to the question about marketing and closes it has not consented; a double tap confirms no address', async () => {
  const { page, server, shows } = await phone();
  const email = 'twice@example.com';
  await shows('Login');
  await press(page, 'ลงทะเบียนผู้ใช้งานใหม่');
  await shows('Register_Condition');
  await agreeToTerms(page);
  await press(page, 'ยินยอม');
  await shows('SecureYourAccount');
  await press(page, 'ย้อนกลับ');
  await shows('Register_Condition');
  await laterOn(page);
  // The terms were read to the end before, so after coming back one tap on the box is enough.
  await page.getByRole('checkbox').click();
  await press(page, 'ตกลง');
  await shows('ConsentMarketing');
  // Closing the question must not count as a yes, although it was agreed to the first time. The
  // server ends up with consent 1 and without consent 2.
  await press(page, 'ปิด');
  await shows('SecureYourAccount');
  await page.getByLabel('อีเมล', { exact: true }).fill(email);
  await page.getByLabel('รหัสผ่าน 8-12 ตัวอักษร').fill('Varnel2026');
  await page.getByLabel('ยืนยันรหัสผ่าน').fill('Varnel2026');
  // The second tap of the pair falls where the dialog is just opening. It must not confirm the
  // address there: the dialog still has to be open for the tap below.
  await page.getByRole('button', { name: 'ตกลง' }).dblclick();
  await laterOn(page);
  await page.getByRole('dialog').getByRole('button', { name: 'ตกลง' }).click();
  await shows('SuccessEmail');
  expect(server.world.people.find((person) => person.email === email)?.consents).toEqual({ 1: '1' });
});

test('the privacy notice is accepted only after its last page, and a refusal is written down before the log-out', async () => {
  const { page, server, shows, signIn } = await phone();
  await signIn('niran');
  await shows('NewRiskAssessment');
  server.world.tell({ type: 'open', name: 'PDPA' });
  await shows('PDPA');
  // The third sheet. Waiting for it makes sure that the notice is drawn before its end is scrolled
  // to.
  const last = page.locator('canvas').nth(2);
  await last.waitFor();
  expect(await page.getByRole('button', { name: 'กรุณาเลื่อนอ่านให้จบ' }).isDisabled()).toBe(true);
  await last.evaluate((sheet) => sheet.scrollIntoView({ block: 'end' }));
  await page.getByRole('button', { name: 'ยอมรับ', exact: true }).waitFor();
  await press(page, 'ไม่ยินยอม');
  await shows('PDPAPrompt');
  await press(page, 'ตกลง');
  await shows('Login');
  // Read after the sign-in page is back, so the refusal must have reached the server while the
  // session still held.
  expect(server.world.person('niran').pdpa).toBe('N');
});

test('a password typed before the privacy notice makes the account once that is accepted, and a refusal forgets it', async () => {
  const { page, server, shows } = await phone();
  const email = 'earlier@example.com';
  const accept = async () => {
    await shows('PDPASoftonboarding');
    // Only visible sheets count, since the notice is opened several times in this test and an
    // earlier one may remain hidden.
    const last = page.locator('canvas:visible').nth(2);
    await last.evaluate((sheet) => sheet.scrollIntoView({ block: 'end' }));
    await press(page, 'ยอมรับ');
  };
  const fillIn = async () => {
    server.world.tell({ type: 'open', name: 'OnBoarding', params: { screen: 'SecureYourAccount' } });
    await shows('SecureYourAccount');
    const fields = page.locator('input:visible');
    // Filled by position: address, password, repeated password. Enter in the last field sends the
    // form.
    for (const [place, value] of [email, 'Varnel2026', 'Varnel2026'].entries()) await fields.nth(place).fill(value);
    await fields.nth(2).press('Enter');
    await shows('PDPASoftonboarding');
  };
  await shows('Login');
  await fillIn();
  await press(page, 'ไม่ยินยอม');
  await shows('PDPAPromptSoftonboarding');
  // Opens the notice again with the address alone. Accepting it leads back to the form and not to
  // the mail, which shows that the password typed before the refusal is gone.
  server.world.tell({ type: 'open', name: 'PDPASoftonboarding', params: { payload: { email } } });
  await accept();
  await shows('SecureYourAccount');
  await fillIn();
  await accept();
  await shows('SuccessEmail');
  expect(server.world.people.find((person) => person.email === email)?.password).toBe('Varnel2026');
});

test('a name is taken with the blank of a phone keyboard, and a leap day chosen in Buddhist years kept in Gregorian ones', async () => {
  const { page, server, shows } = await phone();
  await shows('Login');
  server.world.tell({ type: 'open', name: 'SoftOnboardingForm' });
  await shows('SoftOnboardingForm');
  await page.getByLabel('วันเกิด', { exact: true }).click();
  // Year, month and day in turn. 2539 less 543 is 1996, a leap year, so 29 February exists and is
  // kept as 29-02-1996.
  for (const part of ['2539', 'กุมภาพันธ์', '29 กุมภาพันธ์ 2539']) await press(page, part);
  await page.getByText('29 กุมภาพันธ์ 2539').waitFor();
  await page.getByLabel('ชื่อ', { exact: true }).fill('มานพ ');
  await press(page, 'ตกลง');
  await shows('SecureYourAccount');
  // Runs inside the page, where the storage is, so it may use nothing from the test around it.
  const kept = () => ['birthDate', 'inputNameLogin'].map((key) => localStorage.getItem(key));
  expect(await page.evaluate(kept)).toEqual(['29-02-1996', 'มานพ']);
});

test('who takes back a conversion leaves the phone only once the service has removed it', async () => {
  const { page, server, shows, signIn } = await phone();
  await shows('Login');
  await signIn('jakkrit');
  await shows('Disclaimer');
  // The first attempt is cut off, and the customer must stay on Disclaimer with a message. The
  // second gets through and ends on the sign-in page.
  server.world.troubles = [{ path: 'deregisterDevice', how: 'cut', times: 1 }];
  await press(page, 'ย้อนกลับ');
  await page.getByRole('alert').waitFor();
  expect(await page.title()).toBe('Disclaimer');
  await laterOn(page);
  await press(page, 'ย้อนกลับ');
  await shows('Login');
});
