import { expect, test } from 'vitest';
import { bookOf } from '../backend/orders.ts';
import { laterOn, phones, withKeys } from './browser.ts';
import { agree, openOrders, personOf, tap, type, typeCode } from './held.ts';

const phone = phones();

/** The wizard serves builds that don't buy through the cart. */
async function startTopUp(name: string, code: string) {
  const it = await phone('', ({ page }) => withKeys(page, { NEW_TRANSACTION: 'false' }));
  await it.shows('Login');
  await it.signIn(name);
  await it.shows('Feed');
  await openOrders(it, code);
  await tap(it, 'ซื้อ');
  await it.shows('Amount');
  return it;
}

test('more of a held fund is bought to the last satang, once', async () => {
  const it = await startTopUp('chatri', 'VARNEL STFI');
  const { page, shows } = it;
  const { purchases } = bookOf(personOf(it, 'chatri'));
  await type(it, '1250050');
  await shows('ConfirmTopUp');
  await tap(it, 'ย้อนกลับ');
  await shows('Amount');
  await page.getByText('12,500.50').filter({ visible: true }).waitFor();
  await tap(it, 'ถัดไป');
  await shows('ConfirmTopUp');
  await agree(it);
  await typeCode(it);
  await shows('SelectBank');
  expect(purchases.map(({ lines }) => lines.map(({ amount }) => amount))).toEqual([[12_500.5]]);
  await page.getByText('12,500.50').filter({ visible: true }).waitFor();
});

test('a foreigner tops up by 200,000 baht and not a satang more', async () => {
  const it = await startTopUp('emma', 'VARNEL GOLD');
  const { page, shows } = it;
  // The service would refuse it, too, in fewer words.
  const refusal = page.getByText('ลูกค้าชาวต่างชาติลงทุนได้ไม่เกิน 200,000 บาทต่อครั้ง');
  await Promise.all([refusal.waitFor(), type(it, '20000001')]);
  expect(await page.title()).toBe('Amount');
  for (const left of ['20,000.00', '2,000.00']) {
    await page.getByRole('button', { name: 'ลบ' }).filter({ visible: true }).click();
    await page.getByText(left).filter({ visible: true }).first().waitFor();
  }
  await laterOn(page);
  await type(it, '00');
  await shows('ConfirmTopUp');
});
