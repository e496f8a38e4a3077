/*
 * Takes one customer from a new phone number through its code to the code for a shop counter and
 * the congratulation. The page asks for news by its own timers, so the test changes the state on
 * the server first and then runs the clock on. Afterwards it opens another page to see that
 * nothing from the earlier steps still acts.
 */
import { expect, test } from 'vitest';
import { laterOn, phones } from './browser.ts';

const phone = phones();

test('a new number, its code and the counter of a shop lead to the congratulation, and nothing pulls back from there', async () => {
  const { page, server, shows, signIn } = await phone('', ({ page }) => page.clock.install());
  const lalita = server.world.person('lalita');
  const tap = (name: string) => page.getByRole('button', { name }).and(page.locator(':visible')).click();
  await signIn('lalita');
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'SevenEleven' });
  await shows('SevenEleven');
  await tap('ข้าม');
  await shows('otp_form');

  const number = page.getByLabel('หมายเลขโทรศัพท์', { exact: true }).and(page.locator(':visible'));
  // The country code turns into the leading 0, giving 089 876 5432. Backspace then leaves nine
  // digits, which must be refused without a call. Typing 1 at the end makes 0898765431.
  await number.pressSequentially('+66898765432');
  expect(await number.inputValue()).toBe('089 876 5432');
  await number.press('Backspace');
  await tap('ตกลง');
  await page.getByText('กรุณากรอกหมายเลขโทรศัพท์ให้ถูกต้อง').first().waitFor();
  expect(server.world.calls.some(({ path }) => path.endsWith('updateMobileNumber'))).toBe(false);
  await number.press('End');
  await number.pressSequentially('1');
  await laterOn(page);
  await tap('ตกลง');

  await shows('Otp7');
  await page.getByText('089-876-5XXX').waitFor();
  const sms = server.world.inbox[0];
  // The message goes to the new number while the customer still has the old one, which is replaced
  // after the code.
  expect([sms?.to, lalita.mobile]).toEqual(['0898765431', '0812345678']);
  await page.getByLabel('รหัส OTP 6 หลัก').fill(/\d{6}/.exec(sms?.text ?? '')?.[0] ?? '');
  await shows('qr_code');
  await expect.poll(() => lalita.counterCode?.text).toBeTruthy();
  expect(lalita.mobile).toBe('0898765431');

  // Session and counter code run out together, so the page has to renew the one to fetch the
  // other.
  server.world.expireTokens();
  await fetch(`${server.url}/demo/identityChecks/P/expire`, { method: 'POST' });
  const old = lalita.counterCode?.text;
  await page.clock.runFor(5000);
  await expect.poll(() => lalita.counterCode?.text).not.toBe(old);
  await fetch(`${server.url}/demo/identityChecks/P/verify`, { method: 'POST' });
  await page.clock.runFor(5000);
  await shows('newCongratulation');

  server.world.tell({ type: 'open', name: 'Password', params: { nextScreen: 'NDID_Personal_Details' } });
  await shows('Password');
  server.world.calls = [];
  await page.clock.runFor(10_000);
  expect(server.world.calls.filter(({ path }) => path.includes('/feeds/'))).toEqual([]);
  expect(await page.title()).toBe('Password');
});
