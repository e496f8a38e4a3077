import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { laterOn, type Phone, phones } from './browser.ts';

const phone = phones();

/** Opens the tab of a customer of risk level 3, with the funds that have a story. */
async function openFunds() {
  const opened = await phone('', ({ server }) => {
    server.world.fundCount = 50;
  });
  await opened.shows('Login');
  await opened.signIn();
  await opened.page.getByRole('tab', { name: 'กองทุน' }).click();
  await card(opened.page).first().waitFor();
  return opened;
}
const card = (page: Page) => page.getByRole('button', { name: /NAV/ });
const tap = (page: Page, role: 'button' | 'tab' | 'checkbox', name: string) =>
  page.getByRole(role, { name, exact: true }).click();
const notice = (page: Page) => page.getByText('แสดงกองทุนตามตัวกรอง');

/** The words of every card, from the first to the last: only those near the screen are drawn. */
const read = (page: Page) =>
  card(page)
    .first()
    .evaluate(async (first) => {
      let list = first.parentElement as HTMLElement;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement as HTMLElement;
      const { parentElement: rows, offsetHeight: height } = first.parentElement as HTMLElement;
      const rowAt = (place: number) =>
        [...(rows?.children ?? [])].find((row) => Math.round((row as HTMLElement).offsetTop / height) === place);
      const whole = Number(rows?.offsetHeight);
      const found: string[] = [];
      for (let place = 0; place < Math.round(whole / height); place++) {
        list.scrollTop = Number(rows?.offsetTop) + (place - 2) * height;
        do {
          await new Promise(requestAnimationFrame);
          if (rows?.offsetHeight !== whole) throw new Error('The list has changed.');
        } while (!rowAt(place));
        found.push(rowAt(place)?.textContent ?? '');
      }
      list.scrollTop = 0;
      return found;
    });

/** The same of a list that stands still, once it is shorter than another. */
const listed = (page: Page, longer?: string[]) =>
  vi.waitFor(async () => {
    const cards = await read(page);
    if (longer) expect(cards.length).toBeLessThan(longer.length);
    return cards;
  }, 30_000);

/** The app is put away and comes back, which loads the funds anew. */
async function comeBack({ page, server }: Phone) {
  const answer = page.waitForResponse(/searchFundsByFundCategory/);
  for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
  await answer;
  await page.waitForTimeout(300);
}

test('open offerings come first, then the highest return, what is recommended, and the rest by code', async () => {
  const { page } = await openFunds();
  const cards = await listed(page);
  const open = cards.filter((words) => words.includes('IPO'));
  expect(cards.slice(0, open.length)).toEqual(open);
  expect(open[0]).toContain('แนะนำ');
  expect(open.join()).not.toMatch(/%|ณ วันที่/);

  const others = cards.slice(open.length);
  const returns = others.map((words) => words.match(/([+-][\d.]+)%/)?.[1]).filter((figure) => figure !== undefined);
  expect(returns.map(Number)).toEqual(returns.map(Number).sort((one, other) => other - one));
  expect(returns).toEqual(expect.arrayContaining(['+4.50', '-1.23', '+0']));
  const without = others.slice(returns.length).map((words) => words.match(/VARNEL [A-Z\d-]+/)?.[0]);
  expect(without[0]).toContain('RETIRE35');
  expect(without.slice(1)).toEqual(without.slice(1).sort());
});

test('mode and filter outlive a reload and another period, and clearing the filter brings all funds back', async () => {
  const opened = await openFunds();
  const { page, shows } = opened;
  const all = await listed(page);
  await tap(page, 'tab', 'แนะนำ');
  await comeBack(opened);
  const recommended = await listed(page);
  expect(recommended.length).toBeLessThan(all.length);
  expect(recommended.filter((words) => !words.includes('แนะนำ'))).toEqual([]);

  await tap(page, 'tab', 'ทั้งหมด');
  await tap(page, 'button', 'ตัวกรอง');
  await shows('Filter');
  await tap(page, 'checkbox', 'ไม่จ่ายเงินปันผล');
  await tap(page, 'button', 'ตกลง');
  await notice(page).waitFor();
  const filtered = await listed(page, all);
  await comeBack(opened);
  await tap(page, 'tab', '1 ปี');
  expect(await listed(page)).toHaveLength(filtered.length);
  await notice(page).waitFor();

  await tap(page, 'button', 'ล้างตัวกรอง');
  await notice(page).waitFor({ state: 'detached' });
  expect(await listed(page)).toHaveLength(all.length);
});

test('a search or a filter that fails leaves the list as it was, and a filter says so', async () => {
  const opened = await openFunds();
  const { page, server, shows } = opened;
  const all = await listed(page);
  server.world.troubles = [{ path: 'searchFundsByFundCategory', how: 'fail', times: 1 }];
  await comeBack(opened);
  expect(await listed(page)).toEqual(all);

  // A filter that was cleared is not the one to go back to.
  await tap(page, 'button', 'ตัวกรอง');
  await tap(page, 'checkbox', 'จ่ายเงินปันผล');
  await tap(page, 'button', 'ตกลง');
  await listed(page, all);
  await tap(page, 'button', 'ล้างตัวกรอง');
  await laterOn(page);

  await tap(page, 'button', 'ตัวกรอง');
  await shows('Filter');
  await tap(page, 'checkbox', 'กองทุนผสม');
  server.world.troubles = [{ path: 'searchFundsByFundCategory', how: 'fail', times: 1 }];
  await tap(page, 'button', 'ตกลง');
  await page.getByRole('alert').waitFor();
  expect(await notice(page).count()).toBe(0);
  expect(await listed(page)).toEqual(all);
});

test('a filter that hides every fund of the level says so, and one that is reset but not applied stays', async () => {
  const { page } = await openFunds();
  await tap(page, 'tab', 'ตามระดับความเสี่ยง');
  await tap(page, 'button', 'ตัวกรอง');
  await tap(page, 'checkbox', 'กองทุนทรัพย์สินทางเลือก');
  await tap(page, 'button', 'ตกลง');
  await page.getByText('ไม่พบผลการค้นหา').waitFor();

  await tap(page, 'button', 'แก้ไขตัวกรอง');
  await tap(page, 'checkbox', 'กองทุนตลาดเงิน');
  await tap(page, 'button', 'ตกลง');
  await notice(page).waitFor();
  const filtered = await listed(page);
  await tap(page, 'button', 'ตัวกรอง');
  await tap(page, 'button', 'เริ่มใหม่');
  await tap(page, 'button', 'ย้อนกลับ');
  await notice(page).waitFor();
  expect(await listed(page)).toEqual(filtered);
});

test('a blank behind a word changes nothing, and the cross leads from the search back to the list', async () => {
  const { page } = await openFunds();
  const all = await listed(page);
  await page.getByRole('searchbox').fill('gtech ');
  await expect.poll(() => card(page).count()).toBe(1);
  await tap(page, 'button', 'ล้างข้อความ');
  expect(await listed(page)).toEqual(all);
});

test('a search that a filter keeps from finding a fund offers to clear it, and then finds the fund', async () => {
  const { page } = await openFunds();
  await tap(page, 'button', 'ตัวกรอง');
  await tap(page, 'checkbox', 'กองทุนตลาดเงิน');
  await tap(page, 'button', 'ตกลง');
  await notice(page).waitFor();
  await page.getByRole('searchbox').fill('gtech');
  await page.getByText('ไม่พบผลการค้นหา').waitFor();
  await tap(page, 'button', 'ล้างตัวกรอง');
  await expect.poll(() => card(page).count()).toBe(1);
});
