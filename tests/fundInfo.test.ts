import { expect, test } from 'vitest';
import { enterOrder, positions } from '../backend/orders.ts';
import { formatMoney } from '../src/shared/formats.ts';
import { laterOn, type Phone, phones, withKeys } from './browser.ts';

const phone = phones();

async function fundOf({ server }: Phone, code: string) {
  const answer = await fetch(`${server.url}/funds/api/v1/searchFundsByFundCode`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ fundCode: `VARNEL ${code}` }),
  });
  return (await answer.json()).data[0];
}

/** What Mali has of a fund. */
const holdingOf = ({ server }: Phone, code: string) =>
  positions(server.world.person('mali')).find(({ fundCode }) => fundCode === `VARNEL ${code}`) ?? expect.fail();

/** Signs somebody in, visits the list, and opens a fund as the portfolio does with one that she holds, or as the list does. */
async function openFund(opened: Phone, code: string, isHeld = false, name?: string) {
  const { page, server, shows, signIn } = opened;
  await shows('Login');
  await signIn(name);
  await page.getByRole('tab', { name: 'กองทุน' }).click();
  await shows('Funds');
  const known = () => {
    const { amount: marketValue, costInvest: costInvested } = holdingOf(opened, code);
    return { marketValue, costInvested, fromDashboard: true, screen: 'dashboard' };
  };
  const params = { fund: await fundOf(opened, code), ...(isHeld && known()) };
  server.world.tell({ type: 'open', name: 'FundInfo', params });
  await shows('FundInfo');
}

/** An alert leaves after four seconds: on a busy machine, whoever looks for it afterwards comes too late. */
const readAlert = (page: Phone['page'], words: string, act: () => Promise<unknown>) =>
  Promise.all([page.getByRole('alert').getByText(words).waitFor(), act()]);

const loads = ({ server }: Phone) =>
  server.world.calls.filter(({ path }) => path.includes('searchFundsByFundCategory')).length;

test('a reload of the funds closes no page, a new language closes only that of the fund', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  await openFund(opened, 'GTECH', true);
  await page.getByText(formatMoney(holdingOf(opened, 'GTECH').unit, 4)).waitFor();
  await page.getByRole('button', { name: 'ขาย' }).click();
  await shows('Pick');
  const before = loads(opened);
  for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
  await expect.poll(() => loads(opened)).toBeGreaterThan(before);
  await page.waitForTimeout(500);
  expect(await page.title()).toBe('Pick');
  await page.getByRole('button', { name: 'ปิด' }).last().click();
  await shows('FundInfo');
  await page.getByRole('heading', { name: 'เทคโนโลยีโลก' }).waitFor();

  server.world.tell({ type: 'open', name: 'Settings', params: { message: 'setting' } });
  await shows('Settings');
  await page.getByRole('tab', { name: 'ENGLISH' }).last().click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await shows('Funds');
});

test('whoever wants to buy while their account is unknown is told so, or goes on', async () => {
  const opened = await phone('', ({ server }) => {
    server.world.troubles = [{ path: 'createdAt', how: 'fail', times: 999 }];
  });
  const { page, server, shows } = opened;
  await openFund(opened, 'CASH');
  const buy = page.getByRole('button', { name: 'ซื้อกองทุนนี้' });
  await readAlert(page, 'มีปัญหาในการเชื่อมต่อกับเซิร์ฟเวอร์', () => buy.click());
  server.world.troubles = [];
  await laterOn(page);
  await buy.click();
  await shows('SpecifyAmount');
});

test.each([
  ['a foreigner whose application is in hears what it waits for', 'lamai', 'กรุณาแสดงหนังสือเดินทางตัวจริง'],
  ['an applicant who was refused hears that', 'wipha', 'ใบสมัครของท่านไม่ได้รับการอนุมัติ'],
])('%s, and is led into no other one', async (_, name, words) => {
  const opened = await phone();
  const { page } = opened;
  await openFund(opened, 'CASH', false, name);
  await readAlert(page, words, () => page.getByRole('button', { name: 'ซื้อกองทุนนี้' }).click());
  expect(await page.title()).toBe('FundInfo');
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
  await expect.poll(() => options.count()).toBe(16);
});

test('under its growing picture the page moves up and down, never sideways', async () => {
  const opened = await phone('', ({ page }) => page.emulateMedia({ reducedMotion: 'no-preference' }));
  const { page } = opened;
  await openFund(opened, 'GTECH');
  const place = () => page.getByRole('button', { name: 'ซื้อกองทุนนี้' }).boundingBox();
  await expect.poll(async () => (await place())?.x).toBeCloseTo(29.25);
  const before = await place();
  await laterOn(page);
  await page.mouse.move(195, 600);
  await page.mouse.wheel(0, 100);
  await expect.poll(async () => (await place())?.y).toBeLessThan(before?.y ?? 0);
  await page.mouse.wheel(150, 0);
  await page.waitForTimeout(300);
  expect((await place())?.x).toBe(before?.x);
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
  await openFund(opened, 'BALINC', true);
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
  const cancel = async () => {
    await page.getByRole('button', { name: 'ยกเลิก' }).first().click();
    await page.getByRole('button', { name: 'ยืนยัน' }).click();
  };
  await readAlert(page, 'ขออภัยเราไม่ได้จัดการยกเลิกการทำธุรกรรม', cancel);
  server.world.troubles = [];
  await page.waitForTimeout(400);
  await cancel();
  await expect.poll(() => page.getByText('Cancelled').count()).toBe(2);
});

test('an order for a fund that isn’t held yet stands on its page, and is cancelled there after a question', async () => {
  const opened = await phone();
  const { page, server } = opened;
  const mali = server.world.person('mali');
  const { fund_no: fundNo } = await fundOf(opened, 'GOLD');
  const [line] = enterOrder(mali, [{ fundNo, amount: 5000, effectiveDate: '2026-12-28' }]).lines;
  await openFund(opened, 'GOLD');
  await page.getByRole('button', { name: 'ประวัติการทำรายการ' }).click();
  const cancel = page.getByRole('button', { name: 'ยกเลิก' });
  await cancel.click();
  await page.getByRole('button', { name: 'กลับ', exact: true }).click();
  await laterOn(page);
  expect(line?.statusCode).toBe(0);
  await cancel.click();
  await page.getByText('5,000.00 บาท').waitFor();
  await page.getByRole('button', { name: 'ยืนยัน' }).click();
  await page.getByText('Cancelled').waitFor();
  expect(line?.statusCode).toBe(4);
});

test('a link to another fund takes nothing over from the held one that is open', async () => {
  const opened = await phone();
  const { page, server } = opened;
  await openFund(opened, 'GTECH', true);
  server.world.tell({ type: 'link', url: 'zolmapp://fundInfo?fund_code=VARNEL%20GOLD' });
  await page.getByText('21.5081 บาท').waitFor();
  expect(
    await page
      .getByText(formatMoney(holdingOf(opened, 'GTECH').amount))
      .filter({ visible: true })
      .count(),
  ).toBe(0);
  await page.getByRole('button', { name: 'ซื้อกองทุนนี้' }).last().click();
  await opened.shows('SpecifyAmount');
});

/** The build in which the page of a fund takes the amount itself. */
async function withAmountOnPage(name: string, storedCart?: string) {
  const opened = await phone('', ({ page }) => withKeys(page, { NEW_TRANSACTION: 'false' }));
  const { page, server, shows, signIn } = opened;
  const storage = server.world.person(name).storage ?? {};
  if (storedCart) storage.cart = storedCart;
  await shows('Login');
  await signIn(name);
  await page.getByRole('tab', { name: 'กองทุน' }).click();
  const tap = async (name: string) => {
    await laterOn(page);
    await page.getByRole('button', { name, exact: true }).last().click();
  };
  return {
    ...opened,
    tap,
    async enter(code: string, amount: string) {
      await page.getByRole('searchbox').fill(`VARNEL ${code}`);
      await page.getByRole('button', { name: `VARNEL ${code}` }).click();
      await page.getByRole('textbox', { name: 'จำนวนเงินลงทุน' }).fill(amount);
    },
    cart: (): { fundNo: number; amount: number }[] => JSON.parse(storage.cart ?? '[]'),
  };
}

test('without an answer about its risk no fund is added; with one each warning is accepted, in its order', async () => {
  const { page, server, shows, tap, enter, cart } = await withAmountOnPage('mali', '[]');
  const checks = () => server.world.calls.filter(({ path }) => path.includes('validateRiskLevel')).length;
  server.world.troubles = [{ path: 'validateRiskLevel', how: 'fail', times: 2 }];
  await readAlert(page, 'ขณะนี้ระบบไม่พร้อมให้บริการ', () => enter('GTECH', '5,000.50'));
  await tap('เพิ่มลงตะกร้า');
  await expect.poll(checks).toBe(2);
  await tap('เพิ่มลงตะกร้า');
  const dialog = page.getByRole('dialog');
  await tap('ปฏิเสธ');
  await dialog.waitFor({ state: 'detached' });
  expect(cart()).toEqual([]);

  await tap('เพิ่มลงตะกร้า');
  expect(await dialog.textContent()).not.toContain('อัตราแลกเปลี่ยน');
  await tap('ยอมรับ');
  await dialog.getByText('อัตราแลกเปลี่ยน').waitFor();
  await tap('ยอมรับ');
  await shows('Funds');
  await expect.poll(cart).toEqual([{ fundNo: 23, amount: 5000.5 }]);

  await enter('GTECH', '7000');
  await tap('บันทึก');
  await expect.poll(cart).toEqual([{ fundNo: 23, amount: 7000 }]);
  await enter('GTECH', '1');
  await tap('ลบกองทุน');
  await expect.poll(cart).toEqual([]);
});

test('a foreigner adds 200,000 baht and no more, and a tenth fund but no eleventh', async () => {
  const { page, shows, tap, enter, cart } = await withAmountOnPage('emma');
  await enter('STATE', '200001');
  await readAlert(page, 'ลูกค้าชาวต่างชาติลงทุนได้ไม่เกิน 200,000 บาทต่อครั้ง', () => tap('เพิ่มลงตะกร้า'));
  await page.getByRole('textbox', { name: 'จำนวนเงินลงทุน' }).fill('200000');
  await tap('เพิ่มลงตะกร้า');
  await shows('Funds');
  await expect.poll(cart).toContainEqual({ fundNo: 7, amount: 200_000 });
  await enter('CORP', '5000');
  await readAlert(page, 'ตะกร้ากองทุนเต็มแล้ว', () => tap('เพิ่มลงตะกร้า'));
  expect(cart()).toHaveLength(10);
});
