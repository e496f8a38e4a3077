/*
 * Plays chains of orders in which a customer changes their mind while answers get lost and the
 * lists of orders lag behind the truth. The steps go through the app's own workers to a demo
 * server, and behind() makes three of its lists show a change only after a number of reads. After
 * the last step the test counts what stands in the server's own books, which don't lag, and looks
 * at the message or page the customer was left with. Store and server are shared between the
 * tests, so what stands is cleared before each.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { receiptSeen } from '@/services/orders/orderAttempts';
import { runWorkers, store } from '@/store';
import { changeLanguage, resetAlert } from '@/store/slices/global';
import { OTPtransactionId2 } from '@/store/slices/onboarding';
import { requestCancelRSP, requestCreateRSP } from '@/store/slices/orderWizards';
import { membershipOf } from '../../backend/memberships';
import { bookOf, enterOrder } from '../../backend/orders';
import { sendCode } from '../../backend/otp';
import { rowOf } from '../../backend/pensionOrders';
import type { Person } from '../../backend/person';
import type { Trouble } from '../../backend/world';
import { demo, runAllWorkers } from '../../tests/demo';
import { operations } from './operations';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), back: vi.fn(), backFrom: vi.fn() }));
vi.mock('./effects', async (original) => (await import('../../tests/hurried')).hurried(await original()));

const server = demo();
let investor: Person;
let member: Person;
beforeAll(async () => {
  server.world.fundCount = 60;
  await runAllWorkers();
});
// Whatever an earlier test left behind has to go, the stored tradeUnderWay as well as the orders
// and plans, or the counts at the end would include old rows.
beforeEach(async () => {
  await storage.remove('tradeUnderWay');
  store.dispatch(changeLanguage('english'));
  investor = server.person('chatri');
  member = server.person('yuttana');
  // Each list has something in it, and nothing that stands.
  bookOf(investor).orders.length = 0;
  enterOrder(investor, [{ fundNo: 1, amount: 1000, effectiveDate: '2022-04-18' }]);
  for (const each of bookOf(investor).plans) each.StatusDesc = 'Cancel';
  for (const each of membershipOf(member)?.orders ?? []) each.state = 'cancelled';
});

/**
 * The rows come from a function because the lists below are made when the module loads, before
 * investor and member have a value. The other function wraps the rows in the shape in which that
 * path answers.
 */
interface List {
  path: string;
  rows: () => object[];
  tell: (rows: object[]) => object;
}
const trades: List = { path: 'me/orders', rows: () => bookOf(investor).orders, tell: (data) => ({ data }) };
const plans: List = { path: 'getAllRSPAccounts', rows: () => bookOf(investor).plans, tell: (data) => ({ data }) };
const fundPlans: List = {
  path: 'rebalance/inquiryRebalanceAndReallocate',
  rows: () => membershipOf(member)?.orders.map(rowOf) ?? [],
  tell: (inqRebalanceDetails) => ({ value: 200, data: { inqRebalanceDetails } }),
};
/**
 * Read from the server's books and not through the lagging lists, so a step such as cancelTrade
 * finds an order that the app's own list may not show yet.
 */
const standing = {
  // Sales and switches count, by RED or SWO in their code. The order entered before each test must
  // not, or the rows that expect 0 could not hold.
  trades: () => bookOf(investor).orders.filter((each) => /RED|SWO/.test(each.transCode) && each.statusCode !== 4),
  plans: () => bookOf(investor).plans.filter(({ StatusDesc }) => StatusDesc !== 'Cancel'),
  fundPlans: () => membershipOf(member)?.orders.filter(({ state }) => state === 'waiting') ?? [],
};

/** What has changed shows in such a list only to whoever has looked so many times since. */
function behind({ path, rows, tell }: List, looks: number): Trouble {
  // The state at the start counts as looked at often enough, so there is a version to show from
  // the first look on.
  const versions = [{ text: JSON.stringify(rows()), seen: looks }];
  return {
    path,
    how: 'answer',
    times: Number.POSITIVE_INFINITY,
    // A getter, so that each reading of the body is one look. With looks at 2, a changed list
    // enters with seen at 0: the first two looks still give the old rows and raise it to 2, and
    // the third gives the new ones.
    get body() {
      const text = JSON.stringify(rows());
      // Kept as text because the books are changed in place: kept rows would change along with
      // them. Two changes between two looks become one version.
      if (text !== versions.at(-1)?.text) versions.push({ text, seen: 0 });
      const shown = versions.findLast(({ seen }) => seen >= looks)?.text ?? '[]';
      for (const each of versions) each.seen++;
      return tell(JSON.parse(shown));
    },
  };
}

type How = Trouble['how'];
const spoil = (path: string, how?: How) => {
  // Goes in front of the lasting troubles of the lists, since a step may spoil the very path of a
  // list, and is meant for one call.
  if (how) server.world.troubles.unshift({ path, how, times: 1 });
};
/** What follows the right code. */
async function confirm(name: string, request: object) {
  const { takes = {}, carryOut } = operations[name] ?? {};
  // The request is laid over what the operation takes by default. A name without an operation does
  // nothing here, which would show only in the checks at the end.
  await (carryOut && runWorkers(carryOut, { ...takes, ...request }).toPromise());
}

/**
 * The fund is picked by its place among the investor's holdings, so 0 and 1 give sales of two
 * different funds.
 */
async function trade(name: 'Redeem' | 'Switch', how?: How, holding = 0) {
  server.signIn('chatri');
  spoil(name === 'Redeem' ? 'me/redemption' : 'me/switching', how);
  const fundNo = bookOf(investor).holdings[holding]?.fundNo;
  const path = `/order/api/v1/orderEffectiveDate?fundNo=${fundNo}&transCode=${name === 'Redeem' ? 'RED' : 'SWO'}`;
  const { effectiveDate } = (await (await fetch(server.url + path)).json()).data;
  await confirm(`Confirm-${name}`, { callback: { fundNo, toFundNo: 1, amount: 1000 }, effectiveDate });
}
async function cancelTrade(how?: How) {
  spoil('me/cancelOrder', how);
  // The empty default keeps this from throwing when nothing stands; the request then carries no
  // number.
  const [{ transNo, transCode } = {}] = standing.trades();
  await confirm('cancle_pending', { data: { transNo, transCode } });
}

const savings = () => store.getState().rspReducer;
async function plan(Amount: string, how?: How, FundNo = 6) {
  server.signIn('chatri');
  spoil('createRSPTopUp', how);
  const account = { BankAccountNo: '4051872296', BankCode: '014' };
  const when = { TimeFreqCode: 'QUA', EveryDate: '3', StartDate: '2027-03-03' };
  store.dispatch(requestCreateRSP({ FundNo, TransCode: 'SUB', Amount, Unit: 0, ...account, ...when }));
  // A savings plan goes through the store and the workers already running, so there is no promise
  // to await and the flag tells when it has ended.
  await vi.waitFor(() => expect(savings().requestingCreateRSP).toBe(false));
  // So does its page.
  if (savings().createRSPResponse) go('Completion');
}
async function endPlan(how?: How) {
  spoil('cancelRSPTopUp', how);
  for (const each of standing.plans()) store.dispatch(requestCancelRSP(each));
  // The mocks are cleared before each step, so this is a page opened by this one. The second wait
  // lets a reading of the list end before the next step begins.
  await vi.waitFor(() => expect(go).toHaveBeenCalled());
  await vi.waitFor(() => expect(savings().requestingRSPList).toBe(false));
}

async function atFund(name: string, request: object) {
  server.signIn('yuttana');
  await sessionCredentials.set(member);
  // The code is sent to the number with its country code: a leading 0 becomes 66, so 081 turns
  // into 6681.
  const reference = sendCode(server.world, member.mobile.replace(/^0/, '66'), member.id, false);
  // These steps start after the code was typed in, so the server has to hold it as used already.
  for (const code of server.world.codes) code.used = true;
  store.dispatch(OTPtransactionId2(reference));
  await confirm(name, request);
}
function changePlan(moneySelection: 'F' | 'C', how?: How) {
  spoil('rebalance/submit', how);
  return atFund('PVD_Change_Investment_Multiple_Fund', {
    data_changeInvestment: [{ subFund_No: 1, subFund_InvestPercent: 100 }],
    otherData: { moneySelection, fund_No: 101, planId: '-1' },
  });
}
const keepPlan = () =>
  atFund('Switching_Transactions_History_Setting', { otherData: { transNo: standing.fundPlans()[0]?.no } });

/** Of what is "unheard" the answer gets lost. */
const steps = {
  'a sale': () => trade('Redeem'),
  'a sale, unheard': () => trade('Redeem', 'drop'),
  'a sale that never arrives': () => trade('Redeem', 'cut'),
  'a sale while no list can be read': () => {
    // Fails once, before the sale asks. After an unheard sale the app then can't learn what became
    // of it, so the row below expects one order and a message that it is not confirmed yet.
    spoil(trades.path, 'fail');
    return trade('Redeem');
  },
  'a sale of another fund': () => trade('Redeem', undefined, 1),
  'a switch': () => trade('Switch'),
  'a switch, unheard': () => trade('Switch', 'drop'),
  'taken back': () => cancelTrade(),
  'taken back, unheard': () => cancelTrade('drop'),

  'a savings plan': () => plan('5000.00'),
  'a savings plan, unheard': () => plan('5000.00', 'drop'),
  'a bigger savings plan': () => plan('6000.00'),
  'a savings plan for another fund': () => plan('5000.00', undefined, 7),
  ended: () => endPlan(),
  'ended, unheard': () => endPlan('drop'),

  'a plan for what comes in': () => changePlan('F'),
  'a plan for what comes in, unheard': () => changePlan('F', 'drop'),
  'a plan for what is there, which never arrives': () => changePlan('C', 'cut'),
  'the old plan kept': keepPlan,
};

/**
 * This is the name of a page, while the next three are alert messages; the last check takes
 * either.
 */
const sold = 'SuccessPayment';
const notPlaced = 'Your order was not placed. Please try again.';
const earlierOrder = 'Your earlier order went through, so no new one was placed.';
const earlierPlan = 'The savings plan you set up earlier went through, so we did not set up another one.';
// Take a sale, unheard, then a switch at 2 looks: the sale is in the books though its answer was
// lost, and the switch must not be added to it, so 1 stands and the customer hears of the earlier
// order. After an unheard switch and two sales 2 stand: one sale was held back, the other went
// through.
test.each<[steps: (keyof typeof steps)[], looks: number, orders: number, told: string]>([
  [['a sale', 'a sale of another fund'], 1, 2, sold],
  [['a sale that never arrives', 'a switch'], 1, 1, sold],
  [['a sale', 'a sale that never arrives'], 1, 1, notPlaced],
  [['a sale, unheard', 'a switch'], 2, 1, earlierOrder],
  [['a sale, unheard', 'a sale of another fund'], 2, 1, earlierOrder],
  [['a switch, unheard', 'a sale', 'a sale'], 2, 2, sold],
  [['a savings plan, unheard', 'a bigger savings plan'], 2, 1, earlierPlan],
  [['a savings plan, unheard', 'a savings plan for another fund'], 2, 1, earlierPlan],

  [['a sale, unheard', 'taken back', 'a sale'], 2, 1, sold],
  [['a switch, unheard', 'taken back', 'a switch'], 2, 1, sold],
  [['a savings plan, unheard', 'ended', 'a savings plan'], 2, 1, 'Completion'],
  [
    ['a plan for what comes in, unheard', 'the old plan kept', 'a plan for what comes in'],
    2,
    1,
    'PVD_Change_Investment_Multiple_Transaction_Success',
  ],

  [['a sale, unheard', 'taken back, unheard'], 1, 0, 'no alert'],
  [['a savings plan', 'ended, unheard'], 1, 0, 'HasBeenCanceled'],
  [['a sale, unheard', 'a sale while no list can be read'], 2, 1, 'Your order is not confirmed yet.'],
  [['a plan for what comes in, unheard', 'a plan for what is there, which never arrives'], 3, 1, notPlaced],
])('%j, where lists are %d looks behind: %d stand, and the customer knows', async (names, looks, orders, told) => {
  // Made after the reset, because behind() takes the rows of this moment as its first version. The
  // assignment also drops one-time troubles that an earlier test did not use up.
  server.world.troubles = [trades, plans, fundPlans].map((list) => behind(list, looks));
  for (const name of names) {
    vi.clearAllMocks();
    // A loop, since another alert may follow the one that was dismissed. An alert left from an
    // earlier step would be taken for the answer to the last one.
    while (store.getState().globalReducer.alert) store.dispatch(resetAlert());
    await steps[name]();
    receiptSeen();
  }
  expect(Object.values(standing).flatMap((list): object[] => list())).toHaveLength(orders);
  // An alert goes before a page. With neither, the text is "no alert", which the row with an
  // unheard sale taken back expects.
  const page = vi.mocked(go).mock.lastCall?.[0] ?? 'no alert';
  expect(store.getState().globalReducer.alert?.message ?? page).toContain(told);
});
