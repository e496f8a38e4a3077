/*
 * Runs the provident fund workers from a confirmed code to the page that opens, against a demo
 * server whose calls can be made to go wrong. A test lists its `troubles`, lets `confirm` run an
 * operation, and then compares the pages opened, the orders the server holds and the number of
 * calls sent. `member`, the server, the store and the mocked navigation are shared, so troubles,
 * calls and mocks have to be reset before the step that is to be measured. The recurring question
 * is whether a lost or odd answer leads to a second order or a wrong message.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { backFrom, go } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { receiptSeen } from '@/services/orders/orderAttempts';
import { firstOrders, ordersOf, recentYears, thisYear } from '@/services/pvd/pvdOrders';
import { runWorkers, store } from '@/store';
import { OTPtransactionId2 } from '@/store/slices/onboarding';
import { membershipOf } from '../../backend/memberships';
import { sendCode } from '../../backend/otp';
import { rowOf } from '../../backend/pensionOrders';
import type { Person } from '../../backend/person';
import type { Trouble } from '../../backend/world';
import { demo, runAllWorkers } from '../../tests/demo';
import { operations } from './operations';

// Vitest lifts this above the imports, so the workers get these stand-still functions too, and
// `go` merely records which pages would open.
vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), back: vi.fn(), backFrom: vi.fn() }));
// `hurried` is imported inside the factory because the lifted call runs before the static imports
// are ready.
vi.mock('./effects', async (original) => (await import('../../tests/hurried')).hurried(await original()));

const server = demo();
let member: Person;
beforeAll(runAllWorkers);
beforeEach(async () => {
  await storage.remove('tradeUnderWay');
  member = server.signIn('anan');
  await sessionCredentials.set(member);
  // The server outlives a test, so the orders are emptied in place; an order left over would be
  // found by the next test as its own.
  membershipOf(member)?.orders.splice(0);
});

/** What follows a right code. */
async function confirm(name: string, request: object) {
  // The number goes from its national to its international form: a leading 081 becomes 6681.
  const reference = sendCode(server.world, member.mobile.replace(/^0/, '66'), member.id, false);
  // Marks the code as entered, without the page where that is done.
  for (const code of server.world.codes) code.used = true;
  // `sendOrder` reads the reference from the store, so it has to be there before the worker
  // starts.
  store.dispatch(OTPtransactionId2(reference));
  const { takes = {}, carryOut } = operations[name] ?? {};
  // The request is spread last, so its `otherMessage` wins over the default of the operation. The
  // promise ends with the worker, so pages and orders can be compared right after it.
  await (carryOut && runWorkers(carryOut, { ...takes, ...request }).toPromise());
}
const order = (newContributionRate = 7) =>
  confirm('changeContributionRate', {
    data_changeContributionRate: { currentContributionRate: 5, newContributionRate },
    otherMessage: 'PVD_deposit_rate',
  });
const cancel = (transNo = '') =>
  confirm('Contribution_Rate_Change_History_Detail', { data_changeInvestment: { transNo } });
/**
 * This asks through the app's own service, so troubles that remain apply here as well, and a list
 * that can't be read counts as empty.
 */
const pending = async () => (await ordersOf('contributionRate'))?.filter(({ statusId }) => statusId === 1) ?? [];
const pages = () => vi.mocked(go).mock.calls.map(([name]) => name);
const sent = (call: string) =>
  server.world.calls.filter(({ path }) => path.endsWith(`contributionRate/${call}`)).length;
const told = () => store.getState().globalReducer.alert?.message;

test('what the fund refuses ends on the page that says so', async () => {
  // One page only: a refusal opens `failed` directly, while success goes to `Main2` first.
  await order(50);
  expect(pages()).toEqual(['errorTransactionChangeCon']);
  expect(await pending()).toEqual([]);
});

const path = 'contributionRate/submit';
const list = 'inquiryChangeContributionRate';
const rates = 'changeContributionRateDetails';
/**
 * Also serves as a marker: the table test below compares with `===`, so a row must use this very
 * array to be checked as a success.
 */
const done = ['Main2', 'PVD_complete_deposit_rate'];
/** How often the app asks for a list before an order, while it is empty. */
const looks = () => 2 * recentYears().length;
/** The orders of the member, as their list tells them now. */
const rows = () => membershipOf(member)?.orders.map(rowOf) ?? [];
const listNow = () => ({ value: 200, data: { [rates]: rows() } });
/** What the fund decides of the latest one. */
const decide = (state: 'refused' | 'cancelled') => Object.assign(membershipOf(member)?.orders[0] ?? {}, { state });
/** What is told as it stands when the call comes. */
const telling = (path: string, body: () => unknown, more?: Partial<Trouble>): Trouble => ({
  path,
  how: 'answer',
  times: 1,
  ...more,
  // A getter is read at each call, so the list includes orders placed after the trouble was set
  // up. A plain value would freeze it. Spreading the object freezes it too.
  get body() {
    return body();
  },
});
/** The fund says yes, and no more. */
const noList = (data: object, times: number): Partial<Trouble> => ({
  path: list,
  how: 'answer',
  body: { value: 200, data },
  times,
});
/** The same list with what it says of plans: for which money an order is. */
const withMoney = () => ({
  value: 200,
  data: { [rates]: rows().map((row) => ({ ...row, changeMoneySelection: 'F' })) },
});
// A contribution rate has no `moneySelection`, so `fits` must not hold the 'F' of the row against
// it. Otherwise the lost order would not be recognised.
test('an order whose answer is lost is found, also where its list names money that was not chosen', async () => {
  server.world.troubles = [{ path, how: 'drop', times: 1 }, telling(list, withMoney, { times: 9 })];
  await order();
  expect(pages()).toEqual(done);
});

type Case = [what: string, troubles: Partial<Trouble>[], orders: number, pages: string[]];

// The counts show what `how` means: after 'drop' and 'answer' the order exists and only the reply
// is spoilt, while 'cut' and 'fail' leave no order. A missing list or a 404 passes for no orders,
// but a `totalRecord` of 1 without its list doesn't, and then nothing is sent.
test.each<Case>([
  ['all goes well', [], 1, done],
  ['its answer is lost', [{ path, how: 'drop' }], 1, done],
  ['its answer is lost, and its list lags', [{ path, how: 'drop' }, noList({ [rates]: [] }, 4)], 1, done],
  ['its answer says nothing', [{ path, how: 'answer', body: { data: {} } }], 1, done],
  ['it never arrives', [{ path, how: 'cut' }], 0, []],
  ['it is forbidden', [{ path, status: 403 }], 0, ['errorTransactionChangeCon']],
  ['there is no list as long as there is no order', [noList({}, 2)], 1, done],
  ['no list is known as long as there is no order', [{ path: list, how: 'answer', status: 404, times: 2 }], 1, done],
  ['there is no list of what there is', [noList({ inquiryResult: { totalRecord: 1 } }, 2)], 0, []],
  ['nobody knows the orders of before', [{ path: list, how: 'fail', times: 2 }], 0, []],
])('an order where %s: never twice, and the member knows', async (_, troubles, count, opened) => {
  server.world.troubles = troubles.map((each) => ({ path, how: 'fail', times: 1, ...each }));
  // Calls of earlier tests would otherwise count as submits of this one.
  server.world.calls = [];
  await order();
  expect(await pending()).toHaveLength(count);
  expect(pages()).toEqual(opened);
  expect(sent('submit')).toBeLessThanOrEqual(1);
  if (opened === done) {
    // The list spells the day `effectivedate`, the page gets `effectiveDate`; the worker accepts
    // either.
    const [{ effectivedate: effectiveDate } = {}] = await pending();
    expect(go).toHaveBeenLastCalledWith(
      done[1],
      expect.objectContaining({ effectiveDate, fromPage: 'PVD_deposit_rate' }),
    );
    return;
  }
  // Without a page of its own, the failure is told by an alert alone.
  if (opened.length === 0) expect(told()).toBeTruthy();
  expect(backFrom).toHaveBeenCalledWith('OTP_Transaction');
  // The troubles are used up by now. The same order must go out and stand once, so the failed
  // attempt may not block it.
  await order();
  expect(await pending()).toHaveLength(1);
});

test('an order that the fund has refused is told as that, and neither stands nor holds another one back', async () => {
  // The refusal happens while the list is being asked, after the order has arrived and its answer
  // is lost.
  const refusedMeanwhile = () => {
    decide('refused');
    return listNow();
  };
  // `after` lets the looks before the order pass untouched, so the first list read after it is the
  // one with the refusal.
  server.world.troubles = [{ path, how: 'drop', times: 1 }, telling(list, refusedMeanwhile, { after: looks() })];
  await order();
  expect(pages()).toEqual(['errorTransactionChangeCon']);

  server.world.troubles = [
    { path, how: 'drop', times: 1 },
    // This year's list has an order by now: it is asked once.
    { path: list, how: 'fail', times: looks(), after: looks() - 1 },
  ];
  await order();
  expect(pages().at(-1)).toBe('Contribution_Rate_Change_History');
  // The attempt is still unsettled for the app. Once the list shows it as refused, it must stop
  // holding back the next order.
  decide('refused');
  server.world.troubles = [];
  await order();
  expect(pages().at(-1)).toBe(done[1]);
  expect(await pending()).toHaveLength(1);
});

test.each<[what: string, how: 'drop' | 'cut', isNamed: boolean]>([
  ['has arrived', 'drop', true],
  ['never arrives, where the list names no fund', 'cut', false],
])(
  'a lost plan for one main fund that %s: that for the other goes out, and passes for no other one',
  async (_, how, isNamed) => {
    member = server.signIn('veera');
    await sessionCredentials.set(member);
    membershipOf(member)?.orders.splice(0);
    const plans = 'rebalance/inquiryRebalanceAndReallocate';
    // The plan lines are an array, so `orderIn` puts them under `subFundDetails` and takes
    // `fund_No` and `moneySelection` from `otherData`.
    const change = (fund_No: number) =>
      confirm('PVD_Change_Investment_Multiple_Fund', {
        data_changeInvestment: [{ subFund_No: 1, subFund_InvestPercent: 100 }],
        otherData: { moneySelection: 'F', fund_No, planId: '-1' },
      });
    // The looks before the order succeed and those after it fail, so its fate stays unknown and
    // the history opens.
    server.world.troubles = [
      { path: 'rebalance/submit', how, times: 1 },
      { path: plans, how: 'fail', times: looks(), after: looks() },
    ];
    await change(101);
    expect(pages()).toEqual(['Main2', 'Switching_History']);
    const unnamed = () => rows().map((row) => ({ ...row, fund_No: undefined }));
    const listUnnamed = () => ({ value: 200, data: { inqRebalanceDetails: unnamed() } });
    // `fits` lets a row without `fund_No` pass for either fund. The order for 102 must therefore
    // be known as another one, or it would be taken for the lost 101.
    server.world.troubles = isNamed ? [] : [telling(plans, listUnnamed, { times: 99 })];
    for (const fund of [102, 101]) {
      await change(fund);
      expect(pages().at(-1)).toBe('PVD_Change_Investment_Multiple_Transaction_Success');
    }
    // The newest comes first. If 101 had arrived, 102 follows and 101 is found, not sent again:
    // [102, 101]. If it was cut, 102 goes out first and 101 after it: [101, 102].
    expect(rows()).toEqual((isNamed ? [102, 101] : [101, 102]).map((fund_No) => expect.objectContaining({ fund_No })));
  },
);

/**
 * Judged as saved, but with no `transNo` in it, so only the list could supply the number.
 */
const yes = { value: 200, data: { resultSatus: 'SUC' } };
/**
 * No verdict can be read from this, yet its `value` of 200 makes `judge` say 'saved' rather than
 * 'unanswered'.
 */
const noWord = { value: 200, data: null };
const emptyList = { value: 200, data: { [rates]: [] } };
test.each<[what: string, answer: Partial<Trouble>, list: Partial<Trouble>]>([
  ['a yes without its number', { how: 'answer', body: yes }, { body: emptyList }],
  ['no word', { how: 'answer', body: noWord }, { body: emptyList }],
  ['nothing, and its list is left out', { how: 'drop' }, { body: noWord }],
  ['nothing, and no list is known', { how: 'drop' }, { status: 404 }],
])('an order that gets %s is none that failed: no other one goes out until it shows', async (_, answer, unlisted) => {
  // In January two lists are asked.
  const start = Date.parse(`${thisYear() + 1}-01-10T12:00:00+07:00`);
  // Only `Date` is faked; real timers keep running, so waits still end. The member signs in
  // afterwards, so that the session begins on the same clock.
  vi.useFakeTimers({ toFake: ['Date'], now: start });
  try {
    server.signIn('anan');
    server.world.troubles = [
      { path, how: 'drop', times: 1, ...answer },
      { path: list, how: 'answer', times: 99, ...unlisted },
    ];
    server.world.calls = [];
    await order();
    vi.setSystemTime(start + 14 * 60_000);
    await order();
    // Hides the function `looks` from here on: these are the pages of one attempt.
    const looks = ['Main2', 'Contribution_Rate_Change_History'];
    // Nothing is reset between the two attempts, so the pages of both add up to four, against a
    // single submit.
    expect([pages(), sent('submit')]).toEqual([[...looks, ...looks], 1]);
    // It shows, and the member has taken it back.
    server.world.troubles = [];
    decide('cancelled');
    await order();
    expect([pages().at(-1), sent('submit')]).toEqual([done[1], 2]);
  } finally {
    // Runs even when an expectation fails; otherwise the later tests would stay in January.
    vi.useRealTimers();
  }
});

// With `how` left at 'fail', the empty 200 comes from a call that was not carried out, so the
// order stands. With 'answer' it was carried out, and the list shows the cancellation.
test.each<Case>([
  ['all goes well', [], 0, ['Contribution_Rate_Change_History_Success']],
  ['its answer has no word', [{ how: 'answer', body: noWord }], 0, ['Contribution_Rate_Change_History_Success']],
  [
    'its answer has no word, and the order stands',
    [{ status: 200, body: noWord }],
    1,
    ['Contribution_Rate_Change_History'],
  ],
  ['its answer is lost', [{ how: 'drop' }], 0, ['Contribution_Rate_Change_History_Success']],
  [
    'its answer is lost, and the list lags',
    // That of before the order is taken back.
    [{ how: 'drop' }, telling(list, listNow, { after: 1 })],
    0,
    ['Contribution_Rate_Change_History_Success'],
  ],
  ['it never arrives', [{ how: 'cut' }], 1, ['Contribution_Rate_Change_History']],
  ['the list can’t be read', [{ path: list, how: 'fail', times: 2 }], 1, []],
  [
    'its answer and the list after it are lost',
    [{ how: 'drop' }, { path: list, how: 'fail', times: 2, after: 1 }],
    0,
    ['Contribution_Rate_Change_History'],
  ],
])('a cancellation where %s is told as what it is', async (_, troubles, left, opened) => {
  await order();
  receiptSeen();
  const [{ transNo = '' } = {}] = await pending();
  // Drops the pages that placing the order has opened, so only those of the cancellation are
  // compared.
  vi.clearAllMocks();
  // The spread reads the getter of `telling` here, while the order still stands. That fixes the
  // lagging list in its old state: the first look after the cancellation sees 'stands', and the
  // second sees the real list.
  server.world.troubles = troubles.map((each) => ({ path: 'contributionRate/cancel', how: 'fail', times: 1, ...each }));
  await cancel(transNo);
  expect(pages()).toEqual(opened);
  // Cleared before counting, so that `pending` reports what the server really holds.
  server.world.troubles = [];
  expect(await pending()).toHaveLength(left);
  vi.clearAllMocks();
  // What is cancelled already isn't cancelled again.
  await cancel(transNo);
  // Where an order was left, this is its first cancellation that succeeds. Where none was,
  // `askList` already says 'cancelled' and no call goes out. The page is the same.
  expect(pages()).toEqual(['Contribution_Rate_Change_History_Success']);
});

test('an order of New Year’s Eve whose answer got lost is found in January, and doesn’t go out again', async () => {
  const newYear = Date.parse(`${thisYear() + 1}-01-01T00:00:00+07:00`);
  // One minute before midnight in Bangkok, so the order belongs to the old year.
  vi.useFakeTimers({ toFake: ['Date'], now: newYear - 60_000 });
  server.signIn('anan');
  try {
    // The two looks before the order work, the two after it don't: the order exists, but the app
    // can't tell.
    server.world.troubles = [
      { path, how: 'drop', times: 1 },
      { path: list, how: 'fail', times: 2, after: 2 },
    ];
    await order();
    expect(pages()).toEqual(['Main2', 'Contribution_Rate_Change_History']);
    vi.clearAllMocks();
    server.world.troubles = [];
    server.world.calls = [];
    vi.setSystemTime(newYear + 60_000);
    await order();
    // Zero submits: the order is found in last year's list, which is still asked in January.
    expect([pages(), sent('submit')]).toEqual([done, 0]);

    // Its history opens on the year that has it, but not because this year's can't be read.
    const history = () => firstOrders('contributionRate', recentYears());
    expect(await history()).toMatchObject({ year: thisYear() - 1, orders: [{ statusId: 1 }] });
    server.world.troubles = [{ path: list, how: 'fail', times: 2 }];
    // An unreadable list of this year gives undefined instead of falling back to last year's
    // orders.
    expect(await history()).toBeUndefined();
  } finally {
    vi.useRealTimers();
  }
});

test('what became of an order of last year is looked up there', async () => {
  await order();
  const [placed] = membershipOf(member)?.orders ?? [];
  if (!placed) throw new Error('Nothing was ordered.');
  // Months count from zero, so this is 30 June, far enough from New Year that no time zone moves
  // it into another year.
  placed.at = Date.UTC(thisYear() - 1, 5, 30);
  vi.clearAllMocks();
  // With the answer lost, success can only come from the list: `askList` doesn't find the number
  // in this year and goes on to the one before.
  server.world.troubles = [{ path: 'contributionRate/cancel', how: 'drop', times: 1 }];
  await cancel(placed.no);
  expect(pages()).toEqual(['Contribution_Rate_Change_History_Success']);
});

test.each([
  [
    'Transfer_Between_Funds_History_Detail',
    'switchingFund',
    'PVD_Change_Investment_Transfer_Cancel_Success',
    'PVD_Change_Investment_Transfer_Transaction_Fail',
  ],
  [
    'Switching_Transactions_History_Setting',
    'rebalance',
    'Switching_Transacctions_History_Transaction_Success',
    'Switching_Transacctions_History_Transaction_Fail',
  ],
  [
    'Contribution_Allocation_History_Setting',
    'contributionAllocation',
    'Contribution_Allocation_History_Transaction_Success',
    'Contribution_Allocation_History_Transaction_Fail',
  ],
])('%s: takes an order back, or tells why that is too late', async (name, area, done, failed) => {
  member = server.signIn('yuttana');
  await sessionCredentials.set(member);
  const order = membershipOf(member)?.orders.find((each) => each.area === area && each.state === 'waiting');
  const isTransfer = area === 'switchingFund';
  // A transfer passes its number in `data_changeInvestment`, the others in `otherData`;
  // `cancelChange` merges both.
  const cancelIt = () =>
    confirm(name, { [isTransfer ? 'data_changeInvestment' : 'otherData']: { transNo: order?.no } });
  await cancelIt();
  expect(order?.state).toBe('cancelled');
  // The page of a transfer leads back to where it was taken back.
  expect(go).toHaveBeenLastCalledWith(done, expect.objectContaining({ fromPage: isTransfer ? name : undefined }));

  // A finished order isn't cancelled in the list, so the worker still asks the fund, whose refusal
  // carries the reasons.
  Object.assign(order ?? {}, { state: 'done' });
  await cancelIt();
  const reasons = expect.objectContaining({ resultSatus: 'ERR', resultDesc_EN: expect.stringContaining('approved') });
  // The same reasons go out under two names, as the history pages read `message`.
  expect(go).toHaveBeenLastCalledWith(failed, expect.objectContaining({ errorDetails: reasons, message: reasons }));
});
