import { expect, test } from 'vitest';
import { productOf } from '../backend/catalogue.ts';
import { bookOf, effectiveDate } from '../backend/orders.ts';
import type { Transaction } from '../src/services/types.ts';
import { laterOn, phones } from './browser.ts';
import { agree, answerRisks, openOrders, personOf, says, tap, type, typeCode } from './held.ts';

const phone = phones();

async function signIn(name: string) {
  const it = await phone();
  await it.shows('Login');
  await it.signIn(name);
  await it.shows('Feed');
  return it;
}
/** Each kind of order has a day of its own, whichever one the app has asked for. */
function expectOwnDay(order?: Transaction) {
  const product = productOf(order?.fundNo);
  expect(order?.effectiveDate).toBe(product && effectiveDate(product, order?.transCode));
}

test('units, an amount and all of a fund are sold, each on the day that was shown', async () => {
  const it = await signIn('chatri');
  const { page, server, shows } = it;
  const { holdings, orders } = bookOf(personOf(it, 'chatri'));
  const sales: [code: string, figure: RegExp, choose: () => Promise<unknown>][] = [
    [
      'VARNEL STFI',
      /ตราสารหนี้ระยะสั้น\s10\.0000\s/,
      async () => {
        await tap(it, 'ระบุจำนวนหน่วย');
        await shows('HowManyUnits');
        await type(it, '100000');
      },
    ],
    [
      'VARNEL GQUALITY',
      /หุ้นคุณภาพทั่วโลก\s1,000\.00\s/,
      async () => {
        await tap(it, 'ระบุจำนวนเงิน');
        await shows('HowMuch');
        await type(it, '100000');
      },
    ],
    // Nothing of a fund is left behind.
    ['VARNEL GROWTH', /สมดุลเติบโต\s5,120\.2044\s/, () => tap(it, /ขายคืนทั้งหมด \(5120.2044 หน่วย\)/)],
  ];
  const days: string[] = [];
  for (const [code, figure, choose] of sales) {
    await openOrders(it, code);
    await tap(it, 'ขาย');
    await shows('Pick');
    await choose();
    await shows('Confirm');
    await page.getByText('VUD BANK PUBLIC COMPANY LTD.').filter({ visible: true }).waitFor();
    await says(it, figure);
    days.unshift(
      (await page
        .getByText(/^\d\d-\d\d-\d{4}$/)
        .filter({ visible: true })
        .last()
        .textContent()) ?? '',
    );
    await agree(it);
    // Who reads the SMS comes back to the same page.
    for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
    await typeCode(it);
    await shows('SuccessPayment');
    await tap(it, 'ตกลง');
    await shows('Portfolio');
  }
  expect(orders.map(({ fundCode, unit, amount }) => [fundCode, unit, amount])).toEqual([
    ['VARNEL GROWTH', holdings[1]?.unit, null],
    ['VARNEL GQUALITY', null, 1000],
    ['VARNEL STFI', 10, null],
  ]);
  expect(orders.map(({ effectiveDate = '' }) => effectiveDate.split('-').reverse().join('-'))).toEqual(days);
  expectOwnDay(orders[0]);
});

test('targets are searched and ordered; a switch goes out once both risks are accepted', async () => {
  const it = await signIn('duangjai');
  const { page, server, shows } = it;
  const { orders } = bookOf(personOf(it, 'duangjai'));
  server.world.troubles = [{ path: 'getSwitchFundsList', how: 'fail', times: 1 }];
  await openOrders(it, 'VARNEL BOND');
  await tap(it, 'สับเปลี่ยน');
  await shows('SelectFundToSwitch');
  await tap(it, 'ลองอีกครั้ง');
  const first = page
    .getByText(/^VARNEL /)
    .filter({ visible: true })
    .first();
  await expect.poll(() => first.textContent()).toBe('VARNEL GOLD');
  const search = page.getByRole('searchbox').filter({ visible: true });
  await search.fill('(a+');
  await page.getByText("'ท่านค้นหา (a+'").waitFor();
  await search.fill('oil ');
  await page.getByRole('tab', { name: '5 ปี', exact: true }).click();
  expect(await search.inputValue()).toBe('oil ');
  await tap(it, /VARNEL OIL/);
  await shows('FundInfoSwitch');
  for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
  await tap(it, 'ถัดไป');
  await shows('PickSwitch');
  await tap(it, 'ระบุจำนวนหน่วย');
  await shows('HowManyUnitsSwitch');
  // Nobody is asked for a code before the risks are known.
  server.world.troubles = [{ path: 'me/validateRiskLevel', how: 'fail', times: 1 }];
  await type(it, '100000');
  await shows('ConfirmSwitch');
  await page.getByRole('alert').first().waitFor();
  await says(it, /พันธบัตรไทย\s10\.0000\sหน่วย\s.*น้ำมัน/);
  await agree(it);
  await expect
    .poll(() => server.world.calls.filter(({ path }) => path.endsWith('me/validateRiskLevel')).length)
    .toBe(2);
  await laterOn(page);
  await tap(it, 'ถัดไป');
  await answerRisks(it, 'ปฏิเสธ');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(server.world.codes).toEqual([]);
  await tap(it, 'ถัดไป');
  await answerRisks(it);
  await typeCode(it);
  await shows('SuccessPayment');
  expect(orders.map(({ transCode, fundCode, unit }) => [transCode, fundCode, unit])).toEqual([
    ['SWO', 'VARNEL BOND', 10],
    ['SWI', 'VARNEL OIL', null],
  ]);
  expectOwnDay(orders[0]);
});
