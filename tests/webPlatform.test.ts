import { expect, test } from 'vitest';
import { laterOn, phones } from './browser.ts';

const phone = phones();

test('a customer of the web platform gets an account of the app', async () => {
  const { page, server, shows } = await phone();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
  await shows('Login');
  server.world.tell({ type: 'link', url: 'zolmapp://Fernlink' });
  await shows('Fernlink');
  await page.getByLabel('เลขที่ผู้ถือหน่วยลงทุน').fill('1100-0985 17');
  await page.getByLabel('เลขบัตรประชาชนหรือหนังสือเดินทาง').fill('1100000000245');
  await page.getByRole('combobox', { name: 'วันเกิด' }).click();
  for (const part of ['2527', 'มีนาคม', '14 มีนาคม 2527']) {
    await page.getByRole('button', { name: part, exact: true }).click();
  }
  await press('อังกฤษ');
  await press('Next');
  await shows('FernlinkModal');
  await page.getByText('0861234xxx').waitFor();
  await press('Confirm');
  await shows('VerifyFernlink');
  const code = server.world.codes.at(-1)?.digits ?? '';
  await page.getByRole('textbox').fill(code);
  await press('Next');
  await shows('TermsFernlink');
  await page.getByRole('checkbox').click();
  await press('Next');
  await shows('SecureAccountFernlink');
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('Sukjai 2026');
  await page.getByLabel('Confirm Password').fill('Sukjai 2026');
  await page.getByRole('textbox', { name: 'Password', exact: true }).click();
  await page.getByText("Passwords don't match").waitFor();
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('Sukjai2026');
  await page.getByLabel('Confirm Password').fill('Sukjai2026');
  await page.keyboard.press('Enter');
  await shows('SuccessFernlink');
  const kept = await page.evaluate(() => JSON.stringify([location.href, history.state, localStorage, sessionStorage]));
  expect(kept).not.toMatch(new RegExp(`Sukjai2026|${code}`));
  await press('Next');
  await shows('Login');
  await laterOn(page);
  await page.getByLabel('Email or Username').fill('lek@example.com');
  await page.getByLabel('Password', { exact: true }).fill('Sukjai2026');
  await press('Log in');
  await shows('Feed');
});
