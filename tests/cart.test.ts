/*
 * These tests order funds through the app's own pages and compare what shows with what the back
 * end holds for the same person: the cart, kept as JSON text in `storage.cart`, the calls and the
 * orders. A cart is written there before the app loads, `order` adds to it by way of a fund's
 * page, and `changeElsewhere` rewrites it behind the app's back. Page titles tell where the app
 * stands, so a test waits for one before it taps on.
 */
import { expect, test } from 'vitest';
import { products } from '../backend/catalogue.ts';
import { bookOf } from '../backend/orders.ts';
import { laterOn, type Phone, phones } from './browser.ts';

const phone = phones();

/**
 * Takes the short name, as CASH for the code VARNEL CASH. A name that isn't found gives undefined,
 * which `JSON.stringify` leaves out, so the cart would get an item without a `fundNo`.
 */
const numberOf = (name: string) => products(50).find(({ code }) => code === `VARNEL ${name}`)?.no;
/**
 * Without `exact` the name also matches as part of a longer one. Of several matches the last in
 * the document is taken.
 */
const tap = ({ page }: Phone, name: string) => page.getByRole('button', { name }).last().click();

/** Signs somebody in who has these funds in the cart, and opens it. */
async function withCart(name: string, cart: Record<string, number>) {
  // The items keep the order in which the funds are written in the call, and the tests that
  // compare stored amounts count on it.
  const items = Object.entries(cart).map(([fund, amount]) => ({ fundNo: numberOf(fund), amount }));
  // The cart is written in the `prepare` step, which runs before the app is loaded, so that its
  // first read finds the funds.
  const opened = await phone('', ({ server }) => {
    const person = server.world.person(name);
    person.storage.cart = JSON.stringify(items);
  });
  await opened.shows('Login');
  await opened.signIn(name);
  await opened.shows('Feed');
  await openCart(opened, items.length);
  return opened;
}

async function openCart({ page, shows }: Phone, count: number) {
  await page.getByRole('tab', { name: 'ทำรายการ' }).click();
  await shows('Cart');
  // The number of funds shows that the stored cart has arrived. An empty cart has no such line to
  // wait for, so there the title has to do.
  if (count > 0) await page.getByText(`${count} กองทุน`, { exact: true }).waitFor();
}

/** Asks for an amount of a fund on its own page. */
async function order(opened: Phone, fund: string, amount: string, how: 'เพิ่มลงตะกร้า' | 'ซื้อทันที') {
  const { page, server, shows } = opened;
  // The link leads to the fund from wherever the app stands: the tests call this on Feed as well
  // as on Cart.
  server.world.tell({ type: 'link', url: `zolmapp://fundInfo?fund_code=VARNEL%20${fund}` });
  await shows('FundInfo');
  await tap(opened, 'ซื้อกองทุน');
  await shows('SpecifyAmount');
  await page.getByLabel('จำนวน', { exact: true }).fill(amount);
  await tap(opened, how);
}

test('a fund in the cart is there again after a new start, and more of it adds up', async () => {
  const opened = await withCart('mali', {});
  const { page, server, shows, signIn } = opened;
  await order(opened, 'CASH', '5,000', 'เพิ่มลงตะกร้า');
  await shows('Cart');
  await page.getByText('5,000.00 บาท').last().waitFor();
  const mali = server.world.person('mali');
  // The page can show the amount before it is stored. A reload before that could find the old,
  // empty cart.
  await expect.poll(() => mali.storage.cart).toContain('5000');
  await page.reload();
  await shows('Login');
  // localStorage outlives the reload, and with it `lastSigninAttempt`, which would hold up the
  // second sign-in.
  await laterOn(page);
  await signIn();
  await shows('Feed');
  await openCart(opened, 1);
  await order(opened, 'CASH', '2000.01', 'เพิ่มลงตะกร้า');
  await shows('Cart');
  // 5,000 and 2,000.01 make 7,000.01, in one entry: the cart still counts 1 fund, not 2.
  await page.getByText('7,000.01 บาท').last().waitFor();
  await page.getByText('1 กองทุน', { exact: true }).last().waitFor();
});

test('an amount that is corrected takes the place of the one before, upon what lay in the cart', async () => {
  // CASH begins at 5,000. Ordering 5,000 makes 10,000, and correcting that to 6,000 makes 11,000;
  // were the correction added to the first order, it would be 16,000. BALINC keeps its 1,000
  // throughout.
  const opened = await withCart('mali', { BALINC: 1000, CASH: 5000 });
  const { page, server, shows } = opened;
  await order(opened, 'CASH', '5,000', 'ซื้อทันที');
  const total = (amount: string) => page.getByText(`${amount} บาท`).filter({ visible: true }).first().waitFor();
  await shows('ConfirmTransaction');
  await total('10,000.00');
  await tap(opened, 'ย้อนกลับ');
  await shows('SpecifyAmount');
  await page.getByLabel('จำนวน', { exact: true }).fill('6000');
  await page.getByText('รวมเป็น 11,000.00').waitFor();
  await laterOn(page);
  await tap(opened, 'ซื้อทันที');
  await shows('ConfirmTransaction');
  await total('11,000.00');
  // The fund just chosen comes first, with the day on which it will be bought.
  const funds = page.getByText(/^VARNEL (CASH|BALINC)$/).filter({ visible: true });
  // CASH is first on this page only: the stored cart, checked at the end, still has BALINC before
  // it.
  await expect.poll(() => funds.allTextContents()).toEqual(['VARNEL CASH', 'VARNEL BALINC']);
  // `nth(1)` is the second match, so this waits until at least two dates show, enough for both
  // funds.
  await page
    .getByText(/^\d\d\/\d\d\/\d{4}$/)
    .filter({ visible: true })
    .nth(1)
    .waitFor();
  const mali = server.world.person('mali');
  await expect
    .poll(() => JSON.parse(mali.storage.cart ?? '[]').map(({ amount }: { amount: number }) => amount))
    .toEqual([1000, 11_000]);
});

/** Does something to the stored cart on another phone, and looks at this one again. */
async function changeElsewhere({ page, server }: Phone, name: string, cart: Record<string, unknown>[]) {
  server.world.person(name).storage.cart = JSON.stringify(cart);
  // Counts the reads of the cart that have reached the server. One more than before means that the
  // app has asked again since the change.
  const reads = () => server.world.calls.filter(({ method, path }) => method === 'GET' && path.endsWith('cart')).length;
  const before = reads();
  // Coming back from the background is what makes the app read the cart anew.
  for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
  await expect.poll(reads).toBeGreaterThan(before);
  // The server notes the call before the page has drawn the answer. Some callers then check that a
  // tick is still there, which can't be waited for, so the page gets a moment.
  await page.waitForTimeout(300);
}

test('the terms are accepted for the funds and amounts that stand there, and a risk once', async () => {
  // Holds back each request for the stored cart until `late` is resolved. The confirmation page
  // therefore shows GOLD alone at first, 20,000, and the 10,000 of CASH join it after the terms
  // were accepted.
  const late = Promise.withResolvers<void>();
  const fundNo = numberOf('CASH');
  const opened = await phone('', async ({ page, server }) => {
    server.world.person('mali').storage.cart = JSON.stringify([{ fundNo, amount: 10_000 }]);
    await page.route('**/remoteStorage/cart', (route) => late.promise.then(() => route.continue()));
  });
  const { page, server, shows, signIn } = opened;
  await shows('Login');
  await signIn();
  await shows('Feed');
  await order(opened, 'GOLD', '20000', 'ซื้อทันที');
  await page.getByRole('dialog').getByText('ความเสี่ยงสูงกว่า').waitFor();
  await tap(opened, 'ยอมรับ');
  await shows('ConfirmTransaction');
  const terms = page.getByRole('checkbox').filter({ visible: true });
  const total = (amount: string) => page.getByText(`${amount} บาท`).filter({ visible: true }).first().waitFor();
  await total('20,000.00');
  await terms.check();
  late.resolve();
  await total('30,000.00');
  // The sum has grown from 20,000 to 30,000 under the tick, so the tick has to go.
  expect(await terms.isChecked()).toBe(false);

  await terms.check();
  // The app's own write must be through first, or it could replace the cart that is put there
  // next.
  await expect.poll(() => server.world.person('mali').storage.cart).toContain('20000');
  const other = { fundNo: numberOf('GOLD'), amount: 20_000 };
  // The same cart in another spelling, the number of the fund as text and the amount as
  // '10000.00', is no change, and the acceptance stays.
  await changeElsewhere(opened, 'mali', [{ fundNo: `${fundNo}`, amount: '10000.00' }, other]);
  expect(await terms.isChecked()).toBe(true);
  // 50,000 and 20,000 make 70,000, which takes the tick away. The second round returns to the
  // 30,000 that had been accepted, and yet the tick doesn't come back by itself.
  for (const [amount, sum] of [
    [50_000, '70,000.00'],
    [10_000, '30,000.00'],
  ] as const) {
    await changeElsewhere(opened, 'mali', [{ fundNo, amount }, other]);
    await total(sum);
    expect(await terms.isChecked()).toBe(false);
  }
  await terms.check();
  await tap(opened, 'ชำระเงิน');
  // The code is asked for at once: the risk of GOLD, accepted above, isn't put to the customer
  // again.
  await shows('OTP_Transaction');
});

test('who turns out to have an account by now orders no more than they have agreed to', async () => {
  const opened = await withCart('somchai', {});
  const { page, server, shows } = opened;
  await order(opened, 'CASH', '5000', 'ซื้อทันที');
  await shows('ConfirmTransaction');
  const terms = page.getByRole('checkbox').filter({ visible: true });
  await terms.check();
  const late = Promise.withResolvers<void>();
  // Keeps the payment waiting on this call, so that the cart can change between the tap and the
  // order.
  await page.route('**/me/children*', (route) => late.promise.then(() => route.continue()));
  server.world.person('somchai').record.statusCode = '2';
  // The wait for the request starts before the tap; started after it, it could miss the request.
  await Promise.all([page.waitForRequest('**/me/children*'), tap(opened, 'ชำระเงิน')]);
  await changeElsewhere(opened, 'somchai', [{ fundNo: numberOf('CASH'), amount: 90_000 }]);
  late.resolve();
  await page.getByText('90,000.00 บาท').filter({ visible: true }).first().waitFor();
  // That no page follows can't be waited for. A second gives a wrong step the time to show itself.
  await page.waitForTimeout(1000);
  expect([await page.title(), await terms.isChecked()]).toEqual(['ConfirmTransaction', false]);
  await terms.check();
  await tap(opened, 'ชำระเงิน');
  await shows('OTP_Transaction');
});

test('every fund is checked before the order, and one above its limit holds all of them back', async () => {
  const opened = await withCart('mali', { BALINC: 5000, INFRA: 150_000, GTECH: 5000 });
  const { page, server, shows } = opened;
  // Forgets the calls made so far, so that the count below covers this check alone.
  server.world.calls = [];
  await tap(opened, 'ยืนยันรายการ');
  await tap(opened, 'กลับไปแก้ไขจำนวนเงิน');
  // Three funds, three checks: INFRA with its 150,000 doesn't keep the other two from being asked
  // about. The dialog has been answered by now, so the count needs no polling.
  expect(server.world.calls.filter(({ path }) => path.includes('validatePreOrderSubscription'))).toHaveLength(3);
  expect(await page.title()).toBe('Cart');

  const amount = page.getByLabel('จำนวน', { exact: true });
  await tap(opened, 'แก้ไขจำนวนเงิน VARNEL INFRA');
  await amount.fill('999');
  expect(await page.getByRole('button', { name: 'ตกลง' }).isDisabled()).toBe(true);
  // Closing stores nothing, although the field loses the focus by it.
  await amount.fill('60000');
  await tap(opened, 'ปิด');
  await amount.waitFor({ state: 'detached' });
  // Still 5,000 + 150,000 + 5,000: the 60,000 typed before closing are gone. With INFRA at
  // 100,000, just at its limit, the sum becomes 110,000 and the order may go on.
  await page.getByText('160,000.00 บาท').waitFor();
  await laterOn(page);
  await tap(opened, 'แก้ไขจำนวนเงิน VARNEL INFRA');
  await amount.fill('100000');
  await tap(opened, 'ตกลง');
  await page.getByText('110,000.00 บาท').waitFor();
  await tap(opened, 'ยืนยันรายการ');
  await shows('ConfirmTransaction');
});

test('whose risk profile has expired is asked for a new one, from the cart and when buying at once', async () => {
  const opened = await withCart('nicha', { BALINC: 5000 });
  const { page, shows } = opened;
  // Both ways have to end in this same question. It is cancelled the first time, so that the
  // second way can be tried, and then followed to the questions.
  const asked = page.getByText('กรุณาทำแบบประเมินความเสี่ยงใหม่');
  await tap(opened, 'ยืนยันรายการ');
  await asked.waitFor();
  await tap(opened, 'ยกเลิก');
  await order(opened, 'CASH', '5000', 'ซื้อทันที');
  await shows('ConfirmTransaction');
  await page.getByRole('checkbox').click();
  await tap(opened, 'ชำระเงิน');
  await asked.waitFor();
  await tap(opened, 'ตกลง');
  await shows('Questions');
});

test('a foreigner orders up to 200,000 baht and not a satang more', async () => {
  const opened = await withCart('emma', { BALINC: 150_000, BOND: 50_000 });
  const { page, shows } = opened;
  // Stops at the tap on the payment button, because the two uses expect different outcomes: the
  // code, and a refusal.
  const pay = async () => {
    await tap(opened, 'ยืนยันรายการ');
    await shows('ConfirmTransaction');
    await page.getByRole('checkbox').click();
    await tap(opened, 'ชำระเงิน');
  };
  // 150,000 + 50,000 is exactly 200,000 and passes. One satang more on BOND makes 200,000.01,
  // which the cart still lets through and the payment refuses.
  await pay();
  await shows('OTP_Transaction');
  await tap(opened, 'ย้อนกลับ');
  await shows('ConfirmTransaction');
  await tap(opened, 'ย้อนกลับ');
  await shows('Cart');
  await tap(opened, 'แก้ไขจำนวนเงิน VARNEL BOND');
  await page.getByLabel('จำนวน', { exact: true }).fill('50000.01');
  await tap(opened, 'ตกลง');
  await page.getByText('200,000.01 บาท').waitFor();
  await pay();
  await page.getByText('ไม่สามารถทำรายการได้').waitFor();
  expect(await page.title()).toBe('ConfirmTransaction');
});

test('a fund that the order service refuses is put right, as often as it takes, and makes one order', async () => {
  const opened = await withCart('mali', { BALINC: 5000, INFRA: 150_000 });
  const { page, server, shows } = opened;
  const mali = server.world.person('mali');
  const orders = bookOf(mali).purchases;
  // Empties the array in place, so that `orders` goes on showing the person's book and at the end
  // holds just what this test has ordered.
  orders.length = 0;
  const agree = () => page.getByRole('checkbox').filter({ visible: true }).check();
  const typeCode = async () => {
    await shows('OTP_Transaction');
    // Finds the first code not typed yet. Each code sent has to be used up, or the next call would
    // pick the old one and wait in vain for its reference on the page.
    const unused = () => server.world.codes.find(({ used }) => !used);
    await expect.poll(unused).toBeTruthy();
    const { reference = '', digits = '' } = unused() ?? {};
    await page.getByText(reference).waitFor();
    for (const code of server.world.codes) code.sentAt -= 30_000;
    await page.getByLabel('รหัส OTP 6 หลัก').fill(digits);
  };
  const refusal = page.getByRole('alert').getByText('รายการละไม่เกิน 100,000 บาท').filter({ visible: true }).last();
  const next = page.getByRole('button', { name: 'ชำระเงิน' });
  // One round of putting right: the refusal shows, paying again is held up until INFRA is changed,
  // and then a new code is asked for. It ends with that code, so the caller has to check what came
  // of it.
  const correct = async (amount: string) => {
    await shows('ConfirmSubscription');
    await refusal.waitFor();
    await agree();
    await next.click();
    await page.getByText('กรุณาแก้ไขจำนวนเงินหรือลบกองทุนในกรอบสีแดง').waitFor();
    await tap(opened, 'แก้ไขจำนวนเงิน VARNEL INFRA');
    await page.getByRole('dialog').getByLabel('จำนวน', { exact: true }).fill(amount);
    await tap(opened, 'ตกลง');
    await laterOn(page);
    await next.click();
    await typeCode();
  };
  // Buying at once passes the cart's own check by.
  await order(opened, 'CASH', '5000', 'ซื้อทันที');
  await shows('ConfirmTransaction');
  await agree();
  await tap(opened, 'ชำระเงิน');
  // What comes from the stored cart brings no acceptance of its risk along.
  await page.getByRole('dialog').getByText('VARNEL INFRA').waitFor();
  await tap(opened, 'ยอมรับ');
  await typeCode();
  await shows('ConfirmSubscription');
  // One failing check lets 120,000, still above the 100,000 allowed, get as far as the code. The
  // next `correct` begins by waiting for the refusal that follows.
  server.world.troubles = [{ path: 'validatePreOrderSubscription', how: 'fail', times: 1 }];
  await correct('120000');
  await correct('100000');
  await shows('SelectBank');
  // One order with three lines: the attempts that were refused have left none of their own in the
  // book.
  expect(orders.map(({ lines }) => lines.map(({ amount }) => amount))).toEqual([[5000, 100_000, 5000]]);
  await expect.poll(() => mali.storage.cart).toBe('[]');

  // No way leads back into ordering.
  await tap(opened, 'ย้อนกลับ');
  await shows('Cart');
  await page.getByText('รายละเอียดเพิ่มเติม').waitFor();
});
