import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { laterOn, phones } from './browser.ts';

const phone = phones();

const section = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const sections = (page: Page) => page.getByRole('region').evaluateAll((all) => all.map((each) => each.ariaLabel));

test.each([
  [
    ['มุมมองการลงทุน', 'แบบสำรวจ', 'กองทุน IPO'],
    ['มุมมองการลงทุน', 'กองทุน IPO'],
  ],
  [
    [],
    [
      'แนะนำ',
      'กองทุน IPO',
      'มุมมองการลงทุน',
      'กองทุนแนะนำ',
      'ข่าวสารและรางวัล',
      'กองทุนผลตอบแทนเด่น',
      'แผนการลงทุนแนะนำ',
      'สาระการลงทุน',
      'คู่มือนักลงทุน',
      'ประกาศกองทุนรวม',
    ],
  ],
])('ordered as %j by the service, the home shows %j', async (order, shown) => {
  const { page, signIn } = await phone('', ({ server }) => {
    server.world.feedOrder = order;
  });
  await signIn();
  await section(page, shown[0] ?? '').waitFor();
  // The lower ones are drawn as they come near the screen.
  await expect
    .poll(async () => {
      await page.getByRole('region').last().scrollIntoViewIfNeeded();
      return sections(page);
    })
    .toEqual(shown);
});

/** The card that stands in the middle. */
const current = (page: Page) =>
  section(page, 'แนะนำ').evaluate((place) => {
    const { top } = place.getBoundingClientRect();
    return document.elementFromPoint(innerWidth / 2, top + 150)?.closest('button')?.textContent ?? '';
  });

test('highlights run in a circle, and the card of the retirement planner waits for what it has to know', async () => {
  let answer = () => {};
  const asked = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const { page, shows, signIn } = await phone('', async ({ page: opened }) => {
    await opened.route('**/Token_GetNew', (route) => asked.then(() => route.continue()));
  });
  await signIn('chatri');
  await section(page, 'แนะนำ').waitFor();
  await expect.poll(() => current(page)).toMatch(/^มุมมองการลงทุนประจำปี/);
  const tap = (x: number) => section(page, 'แนะนำ').click({ position: { x, y: 150 } });
  await tap(3);
  await expect.poll(() => current(page)).toMatch(/^ปฏิทินวันทำการ/);
  await laterOn(page);
  for (const next of [/^มุมมองการลงทุนประจำปี/, /^ชีวิตหลังเกษียณ/]) {
    await tap(387);
    await expect.poll(() => current(page)).toMatch(next);
    await laterOn(page);
  }

  await tap(195);
  await section(page, 'แนะนำ').getByRole('progressbar').waitFor();
  await shows('Feed');
  answer();
  await shows('SNGetStart');
});

test('a filter of the fund list stays in force for all of the recommended funds', async () => {
  const { page, server, shows, signIn } = await phone('', ({ server: { world } }) => {
    world.fundCount = 50;
    world.feedOrder = ['กองทุนแนะนำ'];
  });
  await signIn();
  await page.getByRole('tab', { name: /^กองทุน$/ }).click();
  await page.getByRole('button', { name: /NAV/ }).first().waitFor();
  server.world.tell({ type: 'open', name: 'Filter' });
  await page.getByRole('checkbox', { name: 'ไม่จ่ายเงินปันผล' }).click();
  await page.getByRole('button', { name: 'ตกลง' }).click();
  await page.getByText('แสดงกองทุนตามตัวกรอง').waitFor();
  await page.getByRole('tab', { name: 'หน้าแรก' }).click();
  await page.getByRole('button', { name: 'ดูทั้งหมด กองทุนแนะนำ' }).click();
  await shows('Funds');
  await page.getByText('แสดงกองทุนตามตัวกรอง').waitFor();
  const cards = page.getByRole('button', { name: /NAV/ });
  await expect
    .poll(async () => {
      const texts = await cards.filter({ visible: true }).allTextContents();
      return texts.length > 0 && texts.every((text) => text.includes('แนะนำ'));
    })
    .toBe(true);
  await page.getByRole('tab', { name: 'หน้าแรก' }).waitFor();
});

/** Which of these stands on the page first, for however short a time. */
const firstOf = (page: Page, ...words: string[]) =>
  page.evaluate(
    (wanted) =>
      new Promise<string | undefined>((resolve) => {
        const look = () => {
          const found = wanted.find((each) => document.body.textContent?.includes(each));
          if (found) resolve(found);
        };
        new MutationObserver(look).observe(document.body, { childList: true, subtree: true });
      }),
    words,
  );

test('a home that could not be loaded says so, but not before it has tried, and a later failure takes nothing away', async () => {
  const { page, server, shows, signIn } = await phone('', ({ server: { world } }) => {
    for (const path of ['/feeds/article', 'FundsList', 'simpleAdvisory'])
      world.troubles.push({ path, how: 'fail', times: 9 });
  });
  await shows('Login');
  const first = firstOf(page, 'ขออภัย', 'กำลังโหลดเนื้อหา');
  await signIn();
  expect(await first).toBe('กำลังโหลดเนื้อหา');
  const again = page.getByRole('button', { name: 'ลองอีกครั้ง' });
  await again.waitFor();
  server.world.troubles = [];
  await again.click();
  await section(page, 'แนะนำ').waitFor();

  server.world.troubles.push({ path: '/feeds/article', how: 'fail', times: 9 });
  server.world.tell({ type: 'open', name: 'Settings' });
  await page.getByRole('tab', { name: 'ENGLISH' }).last().click();
  await expect.poll(() => server.world.calls.filter(({ path }) => path.includes('/feeds/article')).length).toBe(3);
  server.world.tell({ type: 'open', name: 'Feed' });
  await section(page, 'Highlights').waitFor();
});
