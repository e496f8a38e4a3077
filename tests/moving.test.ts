import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { bookOf } from '../backend/orders.ts';
import { laterOn, phones } from './browser.ts';

const phone = phones();
const back = (page: Page) => page.evaluate(() => history.back());

test('each step back leads where one expects', async () => {
  const { server, shows, signIn, page } = await phone();
  await shows('Login');
  await signIn();
  await shows('Feed');
  const roads: [why: string, names: string[], before: string[]][] = [
    ['a page of a stack that is not open', ['ErrorMessageBack'], ['Questions', 'Feed']],
    ['a page that can be opened alone', ['ConfirmSubscription'], ['Feed']],
    ['a page two stacks deep', ['CancelSavingsPlan'], ['HistoricalTransaction', 'Feed']],
    ['a page while a notice lies over all', ['Modal', 'ErrorMessageBack'], ['Questions', 'Feed']],
    ['a page that is open below', ['FundInfo', 'SelectAccount', 'SpecifyAmount', 'FundInfo'], ['Feed']],
    [
      'the name that the stack around knows, not its namesake',
      ['SetFrequency', 'ErrorMessageBack'],
      ['SetFrequency', 'HistoricalTransaction', 'Feed'],
    ],
    ['what is a tab and a page, over a page', ['FundInfo', 'Cart'], ['FundInfo', 'Feed']],
    ['a tab, from a page over it', ['FundInfo', 'Funds'], []],
    ['a tab from inside the tab home', ['Cart', 'Feed'], []],
  ];
  for (const [why, names, before] of roads) {
    const is = (name: string) => expect.poll(() => page.title(), { message: why }).toBe(name);
    for (const name of names) {
      server.world.tell({ type: 'open', name });
      await is(name);
    }
    for (const name of before) {
      await page
        .getByRole('button', { name: /ย้อนกลับ|ปิด/ })
        .last()
        .click();
      await is(name);
    }
    await page.getByRole('tab', { name: 'หน้าแรก' }).waitFor();
  }
});

test('a page that is opened for something else begins anew, and the way back finds what was typed', async () => {
  const { server, shows, signIn, page } = await phone();
  const link = (fund: string) =>
    server.world.tell({ type: 'link', url: `zolmapp://fundInfo?fund_code=VARNEL%20${fund}` });
  const buy = page.getByRole('button', { name: 'ซื้อกองทุนนี้' }).last();
  const amount = page.getByLabel('จำนวน', { exact: true }).last();
  await shows('Login');
  await signIn();
  await shows('Feed');
  link('CASH');
  await buy.click();
  await shows('SpecifyAmount');
  await amount.fill('80,000');
  link('GTECH');
  await shows('FundInfo');
  await buy.click();
  await shows('SpecifyAmount');
  await expect.poll(() => amount.inputValue()).toBe('');
  await back(page);
  await shows('FundInfo');
  await back(page);
  await shows('SpecifyAmount');
  expect(await amount.inputValue()).toBe('80,000.00');

  // So does a wizard that is told where it was begun.
  const level = page.getByRole('radio', { checked: true });
  const assess = () => server.world.tell({ type: 'open', name: 'RiskAssessment', params: { screen: 'feed' } });
  assess();
  await page.getByRole('radio').first().click();
  await level.waitFor();
  assess();
  await level.waitFor({ state: 'hidden' });
  await back(page);
  await level.waitFor();
});

test('the browser’s Back closes what lies over a page, then does what its arrow does, and never leaves the app', async () => {
  const { server, shows, signIn, page } = await phone();
  await shows('Login');
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'Gallery', params: { sheet: 'Over' } });
  await page.getByRole('button', { name: 'เปิด', exact: true }).first().click();
  const sheet = page.getByRole('dialog');
  await sheet.waitFor();
  await back(page);
  await sheet.waitFor({ state: 'detached' });
  expect(await page.title()).toBe('Gallery');
  await back(page);
  await shows('Feed');
  for (const move of ['back', 'back', 'forward'] as const) {
    await page.evaluate((way) => history[way](), move);
    await page.waitForTimeout(300);
    expect(await page.title()).toBe('Feed');
  }
});

test('links lead a customer on, a stranger no further than the sign-in, and bad ones nowhere', async () => {
  const { server, shows, signIn, page } = await phone('?link=zolmapp://changeMobile');
  await shows('Login');
  await signIn('kanya');
  await shows('Otp');
  server.world.tell({ type: 'link', url: 'zolmapp://payment#no-back-button' });
  await page.waitForTimeout(500);
  expect(await page.title()).toBe('Otp');
  server.world.tell({ type: 'logOut' });
  await shows('Login');
  await laterOn(page);
  await signIn('mali');
  await shows('Feed');
  server.world.tell({ type: 'link', url: 'zolmapp://fundInfo?fund_code=VARNEL%20GTECH' });
  await shows('FundInfo');
  server.world.calls = [];
  server.world.tell({ type: 'link', url: 'zolmapp://fundInfo?fund_code=%zz' });
  server.world.tell({ type: 'link', url: 'zolmapp://nowhere' });
  await page.waitForTimeout(500);
  expect(await page.title()).toBe('FundInfo');
  expect(JSON.stringify(server.world.calls)).not.toContain('searchFundsByFundCode');
  server.world.tell({ type: 'link', url: 'zolmapp://payment#no-back-button' });
  await shows('Feed');
  await page.getByRole('tab', { name: 'หน้าแรก', selected: true }).waitFor();
});

test('a payment that ends while the phone is put away shows when it comes to the front', async () => {
  const { server, shows, signIn } = await phone();
  await shows('Login');
  await signIn();
  await shows('Feed');
  const order_id = server.world.people.map((each) => bookOf(each).purchases[0]?.orderId).find(Boolean);
  server.world.tell({ type: 'push', how: 'background', data: { type: 'qr_code', order_id } });
  server.world.tell({ type: 'appState', state: 'active' });
  await shows('successfuly_qrpayment');
});

test('a tap on a tab is recorded twice and as a screen, also where taps are not counted', async () => {
  const { page, server, shows, signIn } = await phone();
  await shows('Login');
  await signIn();
  await shows('Feed');
  await page.getByRole('tab', { name: 'ทำรายการ' }).click();
  await shows('Cart');
  const records = () => server.world.activity.filter(({ activityType }) => activityType === 'transaction');
  await expect
    .poll(() => records().map(({ activityData }) => activityData))
    .toEqual(expect.arrayContaining(['""', '"transaction section"']));
  expect(records()[0]).toMatchObject({ userName: 'mali@example.com', firstName: 'Mali', userType: 'user' });
  await expect.poll(() => server.world.analytics.map(({ values }) => values.screen_name)).toContain('transaction');
  expect(server.world.analytics.map(({ name }) => name)).not.toContain('tap_tab');
});

test('a page of the web that fails can be tried again, and a file is never shown', async () => {
  const { page, server, shows } = await phone();
  await shows('Login');
  const show = (source: string) => server.world.tell({ type: 'open', name: 'WebViewPage', params: { source } });
  server.world.troubles = [{ path: '/genders', how: 'fail', times: 1 }];
  show(`${server.url}/customer/api/v1/genders`);
  await page.getByRole('button', { name: 'ลองอีกครั้ง' }).click();
  await page.frameLocator('iframe').getByText('nameEn').waitFor();
  show('file:///etc/passwd');
  await page.locator('iframe').waitFor({ state: 'hidden' });
});

test('with pages that slide, the one in front is known after a reset, and alerts take turns, the same one once', async () => {
  const { page, server, shows, signIn } = await phone('', ({ page }) =>
    page.emulateMedia({ reducedMotion: 'no-preference' }),
  );
  await shows('Login');
  for (const name of ['One', 'Two', 'One', 'Three']) {
    server.world.tell({ type: 'open', name });
    await page.getByRole('alert').waitFor();
  }
  let before = '';
  for (const name of ['One', 'Two', 'Three']) {
    const next = page.getByRole('alert').filter({ hasNotText: `“${before}”` });
    expect(await next.textContent()).toContain(name);
    before = name;
  }
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'logOut' });
  await shows('Login');
});

test('a page slides over the list and away again: the list is out of reach meanwhile, and then where it was', async () => {
  const { page, server, shows, signIn } = await phone('', ({ page }) =>
    page.emulateMedia({ reducedMotion: 'no-preference' }),
  );
  await shows('Login');
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'Funds' });
  // The home has cards of funds, too, and may still be in front.
  await shows('Funds');
  const card = page.getByRole('button', { name: /NAV/ }).filter({ visible: true }).nth(9);
  // Whatever still covers it makes the click scroll.
  await card.click({ trial: true });
  const element = await card.elementHandle();
  const place = await card.boundingBox();
  await card.click();
  await shows('FundInfo');
  const buy = page.getByText('ซื้อกองทุนนี้');
  await buy.waitFor();
  await element?.waitForElementState('hidden');
  expect(await element?.evaluate((each) => each === document.activeElement)).toBe(false);

  await page.getByRole('button', { name: 'ปิด', exact: true }).click();
  await buy.waitFor({ state: 'detached' });
  expect(await element?.boundingBox()).toEqual(place);
  await element?.click();
  await shows('FundInfo');
});
