import { expect, test } from 'vitest';
import { type Phone, phones } from './browser.ts';
import { tap, typeCode } from './held.ts';
import { applicationSteps as steps } from './sweep/application.ts';

const phone = phones();

type Form = [form: string, page: string, params: object, answers: (it: Phone) => Promise<void>, held: RegExp];

/** Answers each page while the service is silent, opens another one, and stays there when the next form could come. */
async function staysAt(elsewhere: string, it: Phone, forms: Form[]) {
  const { page, server, shows } = it;
  for (const [form, name, params, answers, held] of forms) {
    server.world.tell({ type: 'open', name, params });
    await shows(name);
    const silence = Promise.withResolvers<void>();
    await page.route(held, (route) => silence.promise.then(() => route.continue()));
    await Promise.all([page.waitForRequest(held), answers(it)]);
    server.world.tell({ type: 'open', name: elsewhere });
    await shows(elsewhere);
    const answered = page.waitForResponse(held);
    silence.resolve();
    await answered;
    await page.waitForTimeout(1000);
    expect([form, await page.title()]).toEqual([form, elsewhere]);
    await page.unroute(held);
  }
}

const password = async (it: Phone) => {
  await it.page
    .getByLabel(/^รหัสผ่าน/)
    .filter({ visible: true })
    .last()
    .fill('Varnel2026');
  await tap(it, 'ถัดไป');
};

/** The button shows that it works. */
const fillIn = async (it: Phone) => {
  await tap(it, 'กรอกข้อมูลใบสมัคร');
  await it.page.locator('button[aria-busy=true]').filter({ visible: true }).waitFor();
};

test('the next form fetches nobody back who has gone on', async () => {
  const it = await phone();
  await it.shows('Login');
  await it.signIn('chatri');
  await it.shows('Feed');
  await staysAt('FAQ', it, [
    ['newSelfPassword', 'oldSelfPassword', {}, password, /oauth\/token/],
    ['newMobile', 'Password', { nextScreen: 'newMobile' }, password, /oauth\/token/],
    ['newEmail', 'Password', { nextScreen: 'newEmail' }, password, /oauth\/token/],
    [
      'new_otp',
      'newEmail',
      {},
      async (it) => {
        for (const name of ['อีเมล', 'ยืนยันอีเมล'])
          await it.page.getByLabel(name, { exact: true }).fill('new@example.com');
        await tap(it, 'บันทึก');
      },
      /CheckIfEmailExists/,
    ],
    ['BankSelect', 'OTP_Transaction', { message: 'Confirm-RSP' }, (it) => typeCode(it), /validateOTP/],
    ['PrivacyPolicy', 'Otp', { message: 'PrivacyPolicy' }, (it) => typeCode(it, 'Otp'), /validateOTP/],
  ]);
});

test('nor do the next steps of an application', async () => {
  const it = await phone();
  await it.shows('Login');
  await it.signIn('manop');
  await it.shows('Feed');
  it.server.world.tell({ type: 'fill', step: '1' });
  await it.shows('NDID_Personal_Details');
  // The pages of the application are gone by then.
  await staysAt('Funds', it, [
    ['PersonalAdd', 'NDID_Personal_Details', { message: 'id card' }, steps.NDID_Personal_Details, /uploadTypecode/],
    ['UploadBankDetails', 'crsCondition', { message: 'open_mf', body: {} }, steps.crsCondition, /SaveFATCA/],
    ['Password', 'Feed', {}, fillIn, /customerProgress/],
    ['Password', 'Portfolio', {}, fillIn, /customerProgress/],
  ]);
});
