import { createRequire } from 'node:module';
import { expect, test } from 'vitest';
import type { Purchase } from '../backend/book.ts';
import { bookOf, enterOrder } from '../backend/orders.ts';
import { laterOn, type Phone, phones, tapOnAndOn } from './browser.ts';

const phone = phones();

const unitholder = '1100254871';

const customer = ({ server }: Pick<Phone, 'server'>) => server.world.person('mali');

/** The order that waits for its payment from the start. */
const firstOrder = (it: Pick<Phone, 'server'>) => bookOf(customer(it)).purchases[0]?.orderId ?? '';

/** Signs in, and opens the order that waits for its payment. */
async function openOrder(it: Phone) {
  const { server, page, shows, signIn } = it;
  await shows('Login');
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'Main2', params: { screen: 'Cart', params: { frompage: 'selectbank' } } });
  await page.getByRole('button', { name: new RegExp(`BALINC.*20,000\\.00.*${firstOrder(it)}`) }).click();
  await shows('SelectBank');
}

/** Opens the page of a bank for the order; the bank's reference. */
async function openBank({ page, shows }: Phone) {
  await page.getByText('แอปธนาคารวีอุด').click();
  await shows('Bank');
  const begun = page.waitForResponse(/initPaymentRequest/);
  await page.getByRole('button', { name: 'ตกลง' }).click();
  await shows('WebViewPayment');
  return (await (await begun).json()).data.refNo as string;
}

const inBankApp = ({ server }: Phone, ref: string) =>
  fetch(`${server.url}/demo/payments/${ref}/pay`, { method: 'POST' });

test('a link alone pays nothing, and a payment whose way back was lost is found at the next sign-in', async () => {
  const it = await phone();
  const { server, page, shows, signIn } = it;
  const orderId = firstOrder(it);
  const { access_token } = server.world.grant(customer(it));
  const ask = async (path: string, order: object) => {
    const answer = await fetch(`${server.url}/order/api/v1/Orders/${path}`, {
      method: 'PUT',
      headers: { Authorization: `Bearer ${access_token}`, 'Content-Type': 'application/json' },
      body: JSON.stringify({ order: { UnitholderId: unitholder, OrderId: orderId, Amount: 20000, ...order } }),
    });
    return (await answer.json()).Code;
  };
  const forged = { type: 'link', url: 'zolmapp://payment?response=success' };

  await shows('Login');
  server.world.tell(forged);
  await page.waitForTimeout(300);
  await signIn();
  await page.getByText('รายละเอียดเพิ่มเติม').waitFor();
  server.world.tell(forged);
  await page.waitForTimeout(500);
  expect(await page.title()).toBe('Cart');
  expect(await ask('Subscription/ConfirmPayment_V2', { ConfirmPayment: 'Y' })).toBe('failure');

  await page.getByText('รายละเอียดเพิ่มเติม').click();
  await shows('SelectBank');
  await inBankApp(it, await openBank(it));
  await page.reload();
  await shows('Login');
  await laterOn(page);
  await signIn();
  await shows('SuccessPayment');
  await page.getByRole('button', { name: 'ตกลง' }).click();
  await shows('Portfolio');
  server.world.tell({ type: 'open', name: 'Main2', params: { screen: 'Cart', params: { frompage: 'selectbank' } } });
  await page.getByText('ไม่มีรายการรอการชำระเงิน').waitFor();
  expect(bookOf(customer(it)).purchases.map(({ paid, booked }) => [paid, booked])).toEqual([[true, true]]);
  expect(await ask('ChangePaymentV2', { Channel: '1' })).toBe('failure');
});

// On a busy machine the taps can come so late that they mean the next page.
test('the payment page shows the order, not the cart, and draws the code that the banks read', {
  retry: 2,
}, async () => {
  const it = await phone('', (it) => {
    customer(it).storage.cart = JSON.stringify([{ fundNo: 3, amount: 7000 }]);
  });
  const { page, shows } = it;
  await openOrder(it);
  const shown = (text: string) => page.getByText(text).filter({ visible: true });
  await shown('VARNEL BALINC').waitFor();
  await shown(firstOrder(it)).waitFor();
  expect(await shown('20,000.00').count()).toBe(2);
  expect(await shown('7,000.00').count()).toBe(0);

  await page.getByText('QR Code').first().click();
  await shows('payment_channel');
  const bill = page.waitForResponse(/qrcode\?orderId/);
  expect(await tapOnAndOn(page, 'ยืนยันชำระเงิน')).toBe('thaiqr_payment');
  const { taxpayerIdentificationNo } = await (await bill).json();

  // The same text makes the same squares.
  const { create } = createRequire(import.meta.url)('qrcode') as {
    create(text: string, options: object): { modules: { size: number; data: ArrayLike<number> } };
  };
  const text = `|${taxpayerIdentificationNo}\r${unitholder}\r${firstOrder(it)}\r20000.00`;
  const { size, data } = create(text, { errorCorrectionLevel: 'H' }).modules;
  const code = page.locator('svg path[stroke-linecap=butt]');
  const lines = ((await code.getAttribute('d')) ?? '').matchAll(/M(\S+) (\S+) L(\S+)/g);
  const cell = Number(await code.getAttribute('stroke-width'));
  const drawn = new Set<number>();
  for (const [, from, y, to] of lines) {
    const [first, row, end] = [Number(from), Number(y) - cell / 2, Number(to)].map((at) => Math.round(at / cell));
    for (let column = first ?? 0; column < (end ?? 0); column++) drawn.add((row ?? 0) * size + column);
  }
  expect([...drawn]).toEqual(Array.from(data, (dark, at) => (dark ? at : -1)).filter((at) => at >= 0));
});

test('news of another order takes the place of the first, whose late answer changes nothing', async () => {
  const it = await phone();
  const { server, page, shows, signIn } = it;
  const orderId = firstOrder(it);
  const other = enterOrder(customer(it), [{ fundNo: 3, amount: 5000, effectiveDate: '2026-12-28' }]).orderId;
  const purchases: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/demo/analytics') && request.postData()?.includes('"purchase"')) {
      purchases.push(JSON.parse(request.postData() ?? '').values.value);
    }
  });
  let answer = () => {};
  const late = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/InquiryOrdersV2', async (route) => {
    if (route.request().postData()?.includes(orderId) && purchases.length === 0) await late;
    await route.continue();
  });
  const tell = (type: string, order_id: string) =>
    server.world.tell({ type: 'push', how: 'opened', data: { type, order_id, unitholder_id: unitholder } });

  await shows('Login');
  await signIn();
  await shows('Feed');
  tell('qr_code', orderId);
  await shows('successfuly_qrpayment');
  tell('qr_code', other);
  await page.getByText(other, { exact: true }).waitFor();
  answer();
  await page.waitForTimeout(500);
  expect(await page.getByText(other, { exact: true }).count()).toBe(1);
  expect(purchases).toEqual([5000]);

  tell('allotment', orderId);
  await page.getByText(orderId, { exact: true }).waitFor();
  await page.waitForTimeout(300);
  expect(purchases).toEqual([5000]);

  // What has been paid stands, though its funds can't be read.
  server.world.troubles = [{ path: 'InquiryOrdersV2', how: 'fail', times: 2 }];
  tell('allotment', other);
  await page.getByRole('button', { name: 'ลองอีกครั้ง' }).click();
  await page.getByText('5,000.00 บาท').first().waitFor();
});

const comeBack = ({ server }: Phone) => {
  for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
};
async function pass({ page }: Phone, seconds: number) {
  for (let passed = 0; passed < seconds; passed += 2.5) {
    await page.clock.runFor(2500);
    // The answers come in their own time.
    await page.waitForTimeout(60);
  }
}
/** The QR code of the order whose channels are open. */
async function openCode({ page, shows }: Phone) {
  await page.getByText('QR Code').first().click();
  await shows('payment_channel');
  await page.getByRole('button', { name: 'ยืนยันชำระเงิน' }).click();
  await shows('thaiqr_payment');
}

test('who has paid their only order gets the receipt, though the service is a moment behind', async () => {
  const it = await phone('', ({ page }) => page.clock.install());
  const order = bookOf(customer(it)).purchases[0] as Purchase;
  await openOrder(it);
  await openCode(it);
  order.paid = true;
  comeBack(it);
  await pass(it, 7.5);
  for (const line of order.lines) line.statusCode = 1;
  await pass(it, 30);
  await it.shows('successfuly_qrpayment');
});

test.each([
  ['the message of a payment is its receipt', 'qr_code', 'รายการนี้ชำระเงินแล้ว'],
  ['a reminder is none', 'reminder', 'ทำรายการสำเร็จ'],
])('%s: who looks at the order once it is paid reads so', async (_, type, told) => {
  const it = await phone();
  const { page, server, shows, signIn } = it;
  const order = bookOf(customer(it)).purchases[0] as Purchase;
  const data = { type, order_id: order.orderId, unitholder_id: unitholder };
  await page.goto(`${server.url}/app?push=${encodeURIComponent(JSON.stringify(data))}`);
  // As after an expired session, the app starts anew before the customer is back.
  await page.waitForFunction(() => localStorage.getItem('deeplink_to_route'));
  await page.goto(`${server.url}/app`);
  await signIn();
  await shows('successfuly_qrpayment');
  await page.getByRole('button', { name: 'ตกลง' }).click();
  await shows('Portfolio');
  server.world.tell({ type: 'open', name: 'Main2', params: { screen: 'Cart', params: { frompage: 'selectbank' } } });
  await page.getByRole('button', { name: /BALINC/ }).click();
  await shows('SelectBank');
  order.paid = true;
  for (const line of order.lines) line.statusCode = 1;
  comeBack(it);
  await page.getByText(told).filter({ visible: true }).waitFor();
});

test.each([
  ['thaiqr_payment', 'บันทึก QR Code'],
  ['SelectBank', 'ลองอีกครั้ง'],
])(
  '%s: a paid order that still reads unpaid is asked for ever more rarely, and anew on each return',
  async (at, offered) => {
    const it = await phone('', ({ page }) => page.clock.install());
    const { page, server, shows } = it;
    const { calls } = server.world;
    const order = bookOf(customer(it)).purchases[0] as Purchase;
    await openOrder(it);
    if (at === 'thaiqr_payment') await openCode(it);
    // An empty list of unpaid orders would prove nothing.
    enterOrder(customer(it), [{ fundNo: 3, amount: 5000, effectiveDate: '2026-12-28' }]);
    order.paid = true;
    comeBack(it);
    await pass(it, 10);
    // Whatever became of it shows elsewhere, once the customer goes there.
    calls.length = 0;
    server.world.tell({ type: 'open', name: 'About' });
    await expect.poll(() => calls.some(({ path }) => path.endsWith('/me/portfolio'))).toBe(true);
    await shows('About');
    await page.getByRole('button', { name: 'ย้อนกลับ' }).filter({ visible: true }).last().click();
    await shows(at);

    calls.length = 0;
    comeBack(it);
    await pass(it, 240);
    expect(calls.length).toBeLessThan(25);
    expect(await page.title()).toBe(at);
    await page.getByRole('button', { name: offered }).filter({ visible: true }).waitFor();

    for (const line of order.lines) line.statusCode = 1;
    comeBack(it);
    await shows('successfuly_qrpayment');
    // The message comes late, and tells nothing new.
    const data = { type: 'qr_code', order_id: order.orderId, unitholder_id: unitholder };
    server.world.tell({ type: 'push', how: 'foreground', data });
    comeBack(it);
    await page.getByRole('button', { name: 'ตกลง' }).click();
    await shows('Portfolio');
    await pass(it, 10);
    expect(await page.title()).toBe('Portfolio');
  },
);

test.each([
  ['gives up after three minutes', 0, 17, 'FailedPayment'],
  ['ends as soon as the bank has the money', 2, 3, 'SuccessPayment'],
])('the wait for the bank’s app %s', async (_, paidAfter, asked, end) => {
  const it = await phone('', ({ page }) => page.clock.install());
  const { server, page, shows } = it;
  await openOrder(it);
  const ref = await openBank(it);
  await page.frameLocator('iframe').getByRole('button', { name: 'Decide' }).click();
  await shows('VudLoading');
  await page.getByRole('progressbar').last().waitFor();
  // From here on only the test moves the clock, however slow the machine is.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 3000);
  server.world.calls = [];
  const inquiries = () => server.world.calls.filter(({ path }) => path.includes('inquiryPaymentByRefNo')).length;
  for (let polls = 1; polls <= asked; polls++) {
    expect(await page.title()).toBe('VudLoading');
    if (polls === paidAfter + 1 && paidAfter) await inBankApp(it, ref);
    const later = () => page.clock.runFor(2500).then(inquiries);
    const answered = page.waitForResponse(/inquiryPaymentByRefNo/);
    await expect.poll(later, { interval: 150 }).toBe(polls);
    // An answer that the clock overtakes is asked for again.
    await (await answered).finished();
  }
  if (!paidAfter) await page.clock.runFor(10_000);
  await page.clock.resume();
  await shows(end);
  await page.clock.runFor(60_000);
  expect(inquiries()).toBe(asked);
});

test('whoever refuses a payment reads that the order still waits; the browser’s Back leaves the wait at once', async () => {
  const it = await phone();
  const { page, shows } = it;
  const atBank = (name: string) => page.frameLocator('iframe').getByRole('button', { name }).click();
  await openOrder(it);
  await openBank(it);
  await atBank('Refuse');
  await shows('FailedPayment');
  await page.getByText('ยังรอการชำระเงิน').waitFor();
  await page.getByRole('button', { name: 'ตกลง' }).last().click();
  await shows('Cart');
  await page.getByRole('button', { name: /BALINC/ }).click();
  await shows('SelectBank');
  await openBank(it);
  await atBank('Decide');
  await page.getByText('กำลังรอผลการชำระเงิน').waitFor();
  await page.evaluate(() => history.back());
  await shows('SelectBank');
});
