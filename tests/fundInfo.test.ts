import { expect, test } from 'vitest';
import { type Phone, phones } from './browser.ts';

const phone = phones();

async function fundOf({ server }: Phone, code: string) {
  const answer = await fetch(`${server.url}/funds/api/v1/searchFundsByFundCode`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ fundCode: `VARNEL ${code}` }),
  });
  return (await answer.json()).data[0];
}

/** Signs mali in, visits the list, and opens a fund as the portfolio does with one that she holds, or as the list does. */
async function openFund(opened: Phone, code: string, held?: object) {
  const { page, server, shows, signIn } = opened;
  await shows('Login');
  await signIn();
  await page.getByRole('tab', { name: 'กองทุน' }).click();
  await shows('Funds');
  const params = {
    fund: await fundOf(opened, code),
    ...(held && { ...held, fromDashboard: true, screen: 'dashboard' }),
  };
  server.world.tell({ type: 'open', name: 'FundInfo', params });
  await shows('FundInfo');
}

const loads = ({ server }: Phone) =>
  server.world.calls.filter(({ path }) => path.includes('searchFundsByFundCategory')).length;

test('a reload of the funds closes no page, a new language closes only that of the fund', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  await openFund(opened, 'GTECH', { marketValue: 201628.37, costInvested: 205000 });
  await page.getByText('10,941.7105').waitFor();
  await page.getByRole('button', { name: 'ขาย' }).click();
  await shows('Pick');
  const before = loads(opened);
  for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
  await expect.poll(() => loads(opened)).toBeGreaterThan(before);
  await page.waitForTimeout(500);
  expect(await page.title()).toBe('Pick');
  await page.getByRole('button', { name: 'ย้อนกลับ' }).last().click();
  await shows('FundInfo');
  await page.getByRole('heading', { name: 'เทคโนโลยีโลก' }).waitFor();

  server.world.tell({ type: 'open', name: 'Settings', params: { message: 'setting' } });
  await shows('Settings');
  await page.getByRole('tab', { name: 'ENGLISH' }).last().click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await shows('Funds');
});

test('a fund that a link has left opens once and stays, and the list behind it is complete', async () => {
  const opened = await phone();
  const { page, shows, signIn } = opened;
  await shows('Login');
  const fund = JSON.stringify(await fundOf(opened, 'GOLD'));
  await page.evaluate((text) => localStorage.setItem('deeplink_fund', text), fund);
  await signIn();
  await shows('Feed');
  await page.getByRole('tab', { name: 'กองทุน' }).click();
  await shows('FundInfo');
  await page.waitForTimeout(1000);
  expect(await page.title()).toBe('FundInfo');
  await page.getByRole('button', { name: 'ปิด' }).last().click();
  await shows('Funds');
  await page.getByRole('button', { name: 'ตัวกรอง' }).click();
  await shows('Filter');
  const options = page.getByRole('group').getByRole('checkbox').filter({ hasNotText: 'ทั้งหมด' });
  expect(await options.count()).toBe(16);
});

test('the returns turn three columns at a time, by their arrows alone', async () => {
  const opened = await phone();
  const { page } = opened;
  await openFund(opened, 'GTECH');
  await page.getByRole('tab', { name: 'ผลการดำเนินงาน' }).click();
  await page.getByRole('button', { name: 'ผลการดำเนินงานกองทุน' }).click();
  const next = page.getByRole('button', { name: 'คอลัมน์ถัดไป' });
  for (let turn = 0; turn < 3; turn++) await next.click();
  expect(await next.count()).toBe(0);
  const inView = async () => {
    const titles = ['3 ปี (%)*', '5 ปี (%)*', 'ตั้งแต่เริ่มก่อตั้ง', 'NAV (บาท)', 'ขนาดกองทุน (ล้านบาท)'];
    const places = await Promise.all(titles.map((title) => page.getByText(title, { exact: true }).boundingBox()));
    return titles.filter((_, index) => Number(places[index]?.x) > 0 && Number(places[index]?.x) < 390);
  };
  const last = ['ตั้งแต่เริ่มก่อตั้ง', 'NAV (บาท)', 'ขนาดกองทุน (ล้านบาท)'];
  await expect.poll(inView).toEqual(last);
  await page.getByText('NAV (บาท)').hover();
  await page.mouse.wheel(-400, 0);
  await page.waitForTimeout(300);
  expect(await inView()).toEqual(last);
});

test('a chart that fails says so and can be asked for again; an order that could not be cancelled still can be', async () => {
  const opened = await phone();
  const { page, server } = opened;
  await openFund(opened, 'BALINC', { marketValue: 296728.33 });
  server.world.troubles = [{ path: '/getFundGraph', how: 'fail', times: 9 }];
  await page.getByRole('tab', { name: 'ผลการดำเนินงาน' }).click();
  await page.getByRole('button', { name: 'ผลการดำเนินงานกองทุน' }).click();
  await page.getByText('ขออภัยยังไม่มีข้อมูลประสิทธิภาพสำหรับกองทุนนี้').waitFor();
  server.world.troubles = [];
  await page.getByRole('radio', { name: '3 ปี' }).click();
  await page
    .getByRole('button', { name: /^\d+\.\d+, \d{4}-/ })
    .first()
    .click();

  server.world.troubles = [{ path: '/cancelOrder', how: 'fail', times: 9 }];
  await page.getByRole('button', { name: 'ประวัติการทำรายการ' }).click();
  const cancel = page.getByRole('button', { name: 'ยกเลิก' }).first();
  await cancel.click();
  await page.getByText('ขออภัยเราไม่ได้จัดการยกเลิกการทำธุรกรรม').waitFor();
  server.world.troubles = [];
  await page.waitForTimeout(400);
  await cancel.click();
  await expect.poll(() => page.getByText('Cancelled').count()).toBe(2);
});
