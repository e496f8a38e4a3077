/*
 * Confirms redemptions and switches against a demo server whose answers can be lost, delayed or
 * falsified, and checks that no order is placed twice and that the customer learns the outcome. A
 * test sets the troubles, runs the operation through confirm, and then compares three things: the
 * orders in the server's book, the pages opened and the last alert. The operation remembers an
 * attempt in storage until its receipt is seen, so confirming a second time within a test is a
 * retry and not a fresh start. For that reason the stored attempt is removed before each test.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { backFrom, go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { type Attempt, attempts, receiptSeen } from '@/services/orders/orderAttempts';
import { runWorkers, store } from '@/store';
import { requestPortfolio, setEffectiveDate } from '@/store/slices/dashboard';
import { bookOf, enterOrder } from '../../backend/orders';
import type { Person } from '../../backend/person';
import type { Trouble } from '../../backend/world';
import { demo, runAllWorkers } from '../../tests/demo';
import { operations } from './operations';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), back: vi.fn(), backFrom: vi.fn() }));
// Mocks are hoisted above the imports, so the operations already load with these effects.
vi.mock('./effects', async (original) => (await import('../../tests/hurried')).hurried(await original()));

const server = demo();
let chatri: Person;
beforeAll(async () => {
  server.world.fundCount = 60;
  await runAllWorkers();
});
// The customer starts with one earlier order, which is neither a redemption nor a switch. The
// mocks are cleared last, so that nothing called during the loading counts as a page of the test.
beforeEach(async () => {
  await storage.remove('tradeUnderWay');
  chatri = server.signIn('chatri');
  bookOf(chatri).orders.length = 0;
  enterOrder(chatri, [{ fundNo: fundNo(), amount: 1000, effectiveDate: '2022-04-18' }]);
  store.dispatch(requestPortfolio());
  await vi.waitFor(() => expect(store.getState().dashboardReducer.portfolio).toHaveLength(3));
  vi.clearAllMocks();
});

/**
 * A function, because the customer is only known once a test has begun, after the tables of cases
 * are built.
 */
const fundNo = () => bookOf(chatri).holdings[0]?.fundNo ?? 0;
/**
 * Asks the server directly, so the expected day doesn't depend on the app's store.
 */
const day = async (transCode: string) => {
  const path = `/order/api/v1/orderEffectiveDate?fundNo=${fundNo()}&transCode=${transCode}`;
  return (await (await fetch(server.url + path)).json()).data.effectiveDate as string;
};
const kinds = {
  Redeem: { transCode: 'RED', path: 'me/redemption' },
  Switch: { transCode: 'SWO', path: 'me/switching' },
} as const;
type Kind = keyof typeof kinds;

/** What follows the right code. */
async function confirm(kind: Kind, callback: object = { amount: 1000 }) {
  const { takes = {}, carryOut } = operations[`Confirm-${kind}`] ?? {};
  // The target fund is set for a switch only. What the callback holds wins over these defaults.
  const order = { fundNo: fundNo(), toFundNo: kind === 'Switch' ? 1 : undefined, ...callback };
  const effectiveDate = await day(kinds[kind].transCode);
  // A line of the cart has put the day of a purchase under the same fund.
  store.dispatch(setEffectiveDate({ [fundNo()]: { transCode: 'SUB', effectiveDate: '2020-01-01' } }));
  // Waits until the operation has ended, so the tests can check the book and the pages right away.
  await (carryOut && runWorkers(carryOut, { ...takes, callback: order, effectiveDate }).toPromise());
}
const placed = (kind: Kind) => bookOf(chatri).orders.filter(({ transCode }) => transCode === kinds[kind].transCode);
const pages = () => vi.mocked(go).mock.calls.map(([name]) => name);
/**
 * The newest waiting alert comes before the one on display, as it was raised last.
 */
const told = () => {
  const { alert, waitingAlerts } = store.getState().globalReducer;
  return (waitingAlerts.at(-1) ?? alert)?.message;
};

// Each row gives the input, the order in the book and the figures on the receipt. A switch shows
// both figures: at about 12.083 a unit, 10 units make 120.83, and 1,000 make 82.7602 units. A
// redemption shows only the figure that was entered.
test.each<[kind: Kind, callback: object, sent: object, receipt: object]>([
  ['Redeem', { amount: 10, units: true }, { unit: 10, amount: null }, { redeemUnits: '10.0000', redeemAmount: '0.00' }],
  ['Redeem', { amount: '1,000.00' }, { unit: null, amount: 1000 }, { redeemUnits: '', redeemAmount: '1,000.00' }],
  [
    'Switch',
    { amount: 10, units: true },
    { unit: 10, amount: null },
    { switchUnits: '10.0000', switchAmount: '120.83' },
  ],
  ['Switch', { amount: 1000 }, { unit: null, amount: 1000 }, { switchUnits: '82.7602', switchAmount: '1,000.00' }],
])('%s %o: one order, on the day that was confirmed', async (kind, callback, sent, receipt) => {
  await confirm(kind, callback);
  // The day has to be that of the sale or switch. Had the purchase's day under the same fund been
  // taken, it would be 2020-01-01.
  expect(placed(kind)).toEqual([expect.objectContaining({ ...sent, effectiveDate: await day(kinds[kind].transCode) })]);
  expect(pages()).toEqual(['SuccessPayment']);
  expect(Object.values(store.getState().dashboardReducer.transactionDetails)).toMatchObject([receipt]);
});

/**
 * A trouble with this path hits the request that reads the customer's orders.
 */
const list = 'transNo,unit';
type Case = [what: string, troubles: Partial<Trouble>[], placed: number, pages: string[]];
/**
 * The number is how many orders the first try leaves in the book. With drop the order arrives and
 * its answer is lost; with cut it never arrives. The orders are read once before sending, and
 * after: 1 spares that reading, so the trouble meets the one that looks for the order. If the
 * first reading fails, nothing is sent.
 */
const cases: Case[] = [
  ['its answer is lost', [{ how: 'drop' }], 1, ['SuccessPayment']],
  ['its answer says nothing', [{ how: 'answer', body: { data: { transactionNo: '' } } }], 1, ['SuccessPayment']],
  [
    'its answer is lost, and its list lags',
    [{ how: 'drop' }, { path: list, how: 'answer', body: { data: [{ transNo: 1, transCode: 'SUB' }] }, after: 1 }],
    1,
    ['SuccessPayment'],
  ],
  ['it never arrives', [{ how: 'cut' }], 0, []],
  ['the service fails', [{ how: 'fail' }], 0, []],
  ['nobody knows the orders of before', [{ path: list, how: 'fail' }], 0, []],
  [
    'its answer and the orders after it are lost',
    [{ how: 'drop' }, { path: list, how: 'fail', after: 1 }],
    1,
    ['Main2', 'TransactionHistory'],
  ],
  [
    'its answer is lost, and its list comes empty each time',
    [{ how: 'drop' }, { path: list, how: 'answer', status: 204, times: 6 }],
    1,
    ['Main2', 'TransactionHistory'],
  ],
];

// Both kinds go through all eight cases, which makes sixteen tests.
test.each(Object.keys(kinds).flatMap((kind) => cases.map((each) => [kind as Kind, ...each] as const)))(
  '%s, where %s: never twice, and the customer knows',
  async (kind, _, troubles, count, opened) => {
    // A case that names no path strikes the sending of the order itself, once. The case's own
    // values come last and replace these.
    server.world.troubles = troubles.map((each) => ({ path: kinds[kind].path, how: 'fail', times: 1, ...each }));
    await confirm(kind);
    expect(placed(kind)).toHaveLength(count);
    expect(pages()).toEqual(opened);
    if (!opened.includes('SuccessPayment')) {
      expect(told()).toBeTruthy();
      // The code is used up: its page goes, and the confirmation lies below.
      expect(vi.mocked(backFrom).mock.calls).toEqual(opened.length ? [] : [['OTP_Transaction']]);
      // The second try finds the order if the first one arrived, and places it if not. Both ways
      // end with one order and its receipt.
      await confirm(kind);
    }
    expect(pages().at(-1)).toBe('SuccessPayment');
    expect(placed(kind)).toHaveLength(1);
    const { transNo: transactionNo } = placed(kind)[0] ?? {};
    // The receipt must carry the number from the book, also when the answer with that number was
    // lost.
    expect(Object.values(store.getState().dashboardReducer.transactionDetails)).toMatchObject([{ transactionNo }]);
  },
);

// The first try is cut off, and its order reaches the server later. A retry for the same 1,000
// takes that order as its own. One for 1,200 is a different wish: nothing is sent, and the
// customer is pointed to the order that exists.
test.each([
  [1000, ['SuccessPayment']],
  [1200, ['Main2', 'TransactionHistory']],
])('an order that arrives late is found by the next try, for %d baht', async (amount, opened) => {
  server.world.troubles = [{ path: kinds.Redeem.path, how: 'cut', times: 1 }];
  await confirm('Redeem');
  const arriving = { params: { amount: 1000, unit: 0, fundNo: fundNo(), effectiveDate: await day('RED') } };
  // Sent past the app, to play the late arrival: the app gets no answer and has to find the order
  // in the list.
  await fetch(`${server.url}/order/api/v1/me/redemption`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${server.world.grant(chatri).access_token}` },
    body: JSON.stringify(arriving.params),
  });
  await confirm('Redeem', { amount });
  expect(placed('Redeem').map((each) => each.amount)).toEqual([1000]);
  expect(pages()).toEqual(opened);
  if (amount !== 1000) expect(told()).toContain(String(placed('Redeem')[0]?.transNo));
});

test.each(Object.keys(kinds) as Kind[])(
  '%s: an app that ends before its receipt orders nothing twice',
  async (kind) => {
    await confirm(kind);
    // Nobody has seen the receipt when the customer starts anew.
    await confirm(kind);
    // The same order while its receipt is unseen counts as a repeat. The customer gets the receipt
    // again, and the alert says that no further transaction was made.
    expect(placed(kind)).toHaveLength(1);
    expect(pages()).toEqual(['SuccessPayment', 'SuccessPayment']);
    expect(told()).toContain('ไม่ได้ทำรายการเพิ่ม');
    // From here on the attempt is settled, so the same figures mean a new order.
    receiptSeen();
    await confirm(kind);
    expect(placed(kind)).toHaveLength(2);
  },
);

test('a sale whose answer is lost is found, though a switch has been told by the same number', async () => {
  // The switch takes the next number but is told the one after it, which the sale then gets. The
  // sale must still be found, though that number has already been given out.
  const next = Number(bookOf(chatri).orders.at(-1)?.transNo) + 2;
  const body = { data: { transactionNo: next } };
  server.world.troubles = [
    { path: kinds.Switch.path, how: 'answer', body, times: 1 },
    { path: kinds.Redeem.path, how: 'drop', times: 1 },
  ];
  await confirm('Switch');
  await confirm('Redeem');
  expect(pages()).toEqual(['SuccessPayment', 'SuccessPayment']);
  expect(placed('Redeem').map(({ transNo }) => transNo)).toEqual([next]);
});

test('a sale that the version before has noted is found, and the next one goes out', async () => {
  await confirm('Redeem');
  const sale = `"subject":"RED ${fundNo()}","figures":{"amount":1000,"unit":0,"toFundNo":""}`;
  // Replaces the stored attempt with one in the earlier form. Its known orders don't include the
  // sale just placed, so the first round has to find that sale instead of selling again. Once the
  // receipt is seen, the second round places another.
  await storage.write('tradeUnderWay', `[{"userId":"${chatri.id}","at":${Date.now()},${sale},"known":["1"]}]`);
  for (const count of [1, 2]) {
    await confirm('Redeem');
    expect(placed('Redeem')).toHaveLength(count);
    expect(pages().at(-1)).toBe('SuccessPayment');
    receiptSeen();
  }
});

test('an attempt from before the clock was put back holds up no other order', async () => {
  // The attempt lies two hours ahead of the clock and has the same subject as the new order, yet
  // it must not hold it up.
  const [userId, at] = [chatri.id, Date.now() + 2 * 3_600_000];
  const lost: Attempt = { userId, at, subject: `RED ${fundNo()}`, figures: {}, known: [] };
  await attempts.change(() => [lost]);
  await confirm('Redeem');
  expect(pages()).toEqual(['SuccessPayment']);
});

test('where the service knows no record of orders the first goes out, and no second one while it may still arrive', async () => {
  const start = Date.now();
  const clock = vi.spyOn(Date, 'now');
  const unfound = { path: list, how: 'answer', status: 404, body: { message: 'No orders.' }, times: 99 } as const;
  server.world.troubles = [unfound, { path: kinds.Redeem.path, how: 'drop', times: 1 }];
  // The first order arrives but its answer is lost, and the list can't show it. After 14 minutes a
  // retry still sends nothing; after 16 the order is no longer awaited, and a second one goes out.
  for (const [minutes, count] of [
    [0, 1],
    [14, 1],
    [16, 2],
  ] as const) {
    // Only the reading of the clock is shifted. Timers run on as usual.
    clock.mockImplementation(() => start + minutes * 60_000);
    await confirm('Redeem');
    expect(placed('Redeem')).toHaveLength(count);
    expect(pages().at(-1)).toBe(count === 1 ? 'TransactionHistory' : 'SuccessPayment');
  }
  clock.mockRestore();
});

test('an earlier order is no receipt for one that never arrived, though the list before it came empty', async () => {
  await confirm('Redeem');
  receiptSeen();
  vi.clearAllMocks();
  // The reading before the order comes empty, so the earlier sale isn't among the known ones. When
  // it turns up in the next reading, it must not pass for the order that was cut off.
  server.world.troubles = [
    { path: list, how: 'answer', status: 204, times: 1 },
    { path: kinds.Redeem.path, how: 'cut', times: 1 },
  ];
  await confirm('Redeem');
  expect(pages()).toEqual([]);
  expect(placed('Redeem')).toHaveLength(1);
});

test.each(Object.keys(kinds) as Kind[])(
  '%s: reasons without a code refuse only an order that is not there',
  async (kind) => {
    const reason = { path: kinds[kind].path, body: { message: 'Closed for today.' }, times: 1 };
    // Here the order isn't placed, and the service's words reach the customer as they are. A
    // redemption opens its own page, while a switch opens none.
    server.world.troubles = [{ ...reason, how: 'fail', status: 400 }];
    await confirm(kind);
    expect(pages()).toEqual(kind === 'Redeem' ? ['FailedPayment'] : []);
    expect(told()).toBe('Closed for today.');
    // The same words now come although the order was placed. The book decides, not the message, so
    // the customer gets a receipt.
    server.world.troubles = [{ ...reason, how: 'answer' }];
    await confirm(kind);
    expect(pages().at(-1)).toBe('SuccessPayment');
    expect(placed(kind)).toHaveLength(1);
  },
);

test('a refused order says why: a switch over its confirmation, a redemption on a page of its own', async () => {
  // The amount is more than the customer holds, and the alert says so in Thai. Neither order may
  // reach the book.
  await confirm('Switch', { amount: 9_000_000 });
  expect(backFrom).toHaveBeenCalledWith('OTP_Transaction');
  expect(told()).toContain('มากกว่าที่ท่านถืออยู่');
  expect(pages()).toEqual([]);
  await confirm('Redeem', { amount: 9_000_000 });
  expect(go).toHaveBeenCalledWith('FailedPayment', { why: 'order' });
  expect(told()).toContain('มากกว่าที่ท่านถืออยู่');
  expect([...placed('Switch'), ...placed('Redeem')]).toEqual([]);
});
