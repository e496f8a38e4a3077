import { beforeAll, expect, test } from 'vitest';
import { bookOf } from '../backend/orders.ts';
import { ended, exportPhonePieces, root } from '../scripts/expo.ts';
import { type Phone, phones } from './browser.ts';

/** The app in a browser, but drawn as on a phone: with its stack, its touches and its layers. */
const app = `${root}dist/phone-pieces`;
beforeAll(() => ended(exportPhonePieces(app)), 600_000);

const phone = phones({ app });
const usual = phones();

const tap = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name, disabled: false }).filter({ visible: true }).last().click();

test('the pieces of a phone lead from the sign-in to the receipt of a purchase', async () => {
  const it = await phone('', ({ page }) => page.emulateMedia({ reducedMotion: 'no-preference' }));
  const { page, server, shows, signIn } = it;
  const mali = server.world.person('mali');
  mali.storage.cart = '[]';
  const orders = bookOf(mali).purchases;
  orders.length = 0;
  await shows('Login');
  await signIn();
  await shows('Feed');
  await page.getByRole('tab', { name: /^กองทุน$/ }).click();
  await shows('Funds');
  await tap(it, /VARNEL GOLD/);
  await shows('FundInfo');
  await tap(it, 'ซื้อกองทุน');
  await shows('SpecifyAmount');
  await page.getByLabel('จำนวน', { exact: true }).fill('5000');
  await tap(it, 'ซื้อทันที');
  await tap(it, 'ยอมรับ');
  await shows('ConfirmTransaction');
  await page.getByRole('checkbox').click();
  await tap(it, 'ชำระเงิน');
  await shows('OTP_Transaction');
  await expect.poll(() => server.world.codes.length).toBe(1);
  await page.getByLabel('รหัส OTP 6 หลัก').fill(server.world.codes[0]?.digits ?? '');
  await shows('SelectBank');
  await page.getByText('QR Code').first().click();
  await shows('payment_channel');
  await tap(it, 'ยืนยันชำระเงิน');
  await shows('thaiqr_payment');
  await fetch(`${server.url}/demo/bills/${orders[0]?.orderId}`, { method: 'POST' });
  await shows('successfuly_qrpayment');
  await page.getByText(String(orders[0]?.orderId)).filter({ visible: true }).first().waitFor();
  expect(orders.map(({ booked, lines }) => [booked, lines.map(({ amount }) => amount)])).toEqual([[true, [5000]]]);
});

test.each([
  ['a phone', phone],
  ['a browser', usual],
])('on %s an alert and the end of the session show over an open sheet', async (_, phone) => {
  const { page, server, shows, signIn } = await phone('', ({ page }) => page.clock.install());
  await shows('Login');
  await signIn();
  await page.clock.runFor(2000);
  await shows('Feed');
  await page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
  await page.getByRole('button', { name: 'รายละเอียดเพิ่มเติม' }).first().click();
  await page.getByRole('button', { name: 'ทำรายการ' }).click();
  await page.getByRole('dialog', { name: 'ทำรายการ' }).waitFor();
  server.world.tell({ type: 'open', name: 'Nothing' });
  await page.getByRole('alert').click();
  await page.getByRole('alert').waitFor({ state: 'detached' });
  await page.clock.runFor(5 * 60_000 + 11_000);
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.clock.runFor(5000);
  await shows('Login');
});
