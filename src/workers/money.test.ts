/*
 * Plays purchases, payments and cancellations through the real store and workers against a demo
 * server, and checks that trouble on the way neither loses an order nor makes or charges it twice.
 * Only navigation is mocked; its recorded calls tell which pages were opened. Before each test the
 * customer signs in and fills a cart of two funds, and the test then lists in
 * server.world.troubles which request goes wrong, and how. Server, store and phone storage are
 * shared by all tests, so what beforeEach doesn't reset is carried over.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { config } from '@/platform/config';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { put } from '@/services/http';
import { checkAmount, checkCart } from '@/services/orders/orderCheck';
import { billOf, isBankPage, paymentOrder } from '@/services/orders/payments';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Fund, Id, PendingOrder, Transaction } from '@/services/types';
import { persistor, runWorkers, store } from '@/store';
import { getBankWait } from '@/store/selectors';
import {
  type Bank,
  type CartItem,
  cancelTransaction,
  changeFundAmount,
  getEffectiveDate,
  getRemoteCart,
  getTransactionHistory,
  requestPortfolio,
  requestPortfolioSummary,
  requestSelectFund,
  unselectFund,
} from '@/store/slices/dashboard';
import { requestFunds } from '@/store/slices/funds';
import { internetConnectionChanged, resetAlert, returnedToApp } from '@/store/slices/global';
import { navigated } from '@/store/slices/navigation';
import { checkOnBoardingOTP_Transaction, getOnBoardingOTP_Transaction } from '@/store/slices/onboarding';
import {
  changePayment,
  checkPaymentStatusKBank,
  checkPaymentStatusVud,
  checkRegistrationKBank,
  followPaidOrder,
  handleKBankPendingPayment,
  makeAtsPayment,
  type PaymentChannel,
  receivePendingOrders,
  removePendingPaymentByTransactionId,
  requestPendingOrders,
  vudRegistrationSuccess,
} from '@/store/slices/payment';
import { receiveData } from '@/store/slices/profile';
import { setToken, setUser } from '@/store/slices/session';
import { bookOf, enterOrder } from '../../backend/orders';
import { startServer } from '../../backend/server';
import type { Trouble } from '../../backend/world';
import { watcherSaga, workerFiles } from '.';
import { getHTML } from './bankRequests';
import { operations } from './operations';

/** The page in front, where it is none of the tabs. */
let page: { name: string; params?: object } | undefined;
// vitest hoists this call above the imports, so the workers get the mock as well. getCurrentRoute
// reads the variable page each time it is called, which lets show() change the page in front later
// without a new mock.
vi.mock('@/navigation/go', () => ({
  go: vi.fn(),
  reset: vi.fn(),
  home: vi.fn(),
  back: vi.fn(),
  backFrom: vi.fn(),
  ref: { getCurrentRoute: () => page },
}));
/**
 * Sets the page in both places where it can be read: the mocked ref and the navigation slice.
 * show('SelectBank') gives the routes Main2 and SelectBank with index 1; show() leaves Main2 alone
 * and no current route, which stands for the tab home.
 */
const show = (name?: string, params?: object) => {
  page = name ? { name, params } : undefined;
  const pages = ['Main2', ...(name ? [name] : [])].map((routeName) => ({ key: routeName, routeName }));
  store.dispatch(navigated({ routes: pages, index: pages.length - 1 }));
};

/** Time runs thirty times as fast: nobody waits half a minute for an answer that never comes. */
const real = globalThis.setTimeout;
/** The time for an answer runs out only once the service has left one unanswered: a busy machine is no such service. */
const timeOuts: (() => void)[] = [];
/**
 * Delays of exactly these lengths are taken for the time limit of a request. A limit with another
 * value would be shortened like any other timer, and would run out thirty times too early.
 */
const forAnswers = [30_000, 15_000, 9000, 8000, 4000];
/**
 * A delay of 40,000 ms becomes about 1,333 ms. A delay from forAnswers keeps its full length, but
 * its callback is also noted in timeOuts, so that a request which is left hanging can be given up
 * early.
 */
function quick(work: () => void, time = 0, ...given: []) {
  const waits = forAnswers.includes(time);
  if (waits) timeOuts.push(work);
  return real(work, waits ? time : time / 30, ...given);
}
// real has to be taken before this line: quick calls it, and would call itself without end if it
// looked up the global. Tests use real directly where they mean true milliseconds.
vi.stubGlobal('setTimeout', quick);

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  // Set before the first sign-in, so each list of funds that the tests load has this size.
  server.world.fundCount = 60;
  // The method is kept, bound to its object, before it is replaced on the next line. Unbound it
  // would lose its this, and calling the replaced one from inside would never end.
  const troubleAt = server.world.trouble.bind(server.world);
  server.world.trouble = (path) => {
    const trouble = troubleAt(path);
    // Once a request is left hanging, the noted time limits run out after one true second instead
    // of up to thirty. splice(0) empties the list at the same time, so the next hanging request
    // doesn't fire the same callbacks again.
    if (trouble?.how === 'hang') for (const giveUp of timeOuts.splice(0)) real(giveUp, 1000);
    return trouble;
  };
  config.ENDPOINT = server.url;
  // One watcher serves the whole run. The sagas it has started for one test may still be at work
  // in the next, which is why several tests wait for the stored cart or the list of troubles to
  // empty before they end.
  runWorkers(watcherSaga);
  // Loads the worker modules beforehand, so the time a dynamic import takes doesn't fall into the
  // waits of the first tests.
  await Promise.all([...workerFiles].map((load) => load()));
});
afterAll(async () => {
  // The original setTimeout comes back before the server is closed.
  vi.unstubAllGlobals();
  await server.close();
});

const dashboard = () => store.getState().dashboardReducer;
/**
 * Reduces the cart to pairs such as ['VARNEL GTECH', 5000], the form that chosen has, so the two
 * can be compared directly. fund_code is a list, and its first entry is the name.
 */
const cart = () => dashboard().selectedFunds.map(({ fund_code, amount }) => [fund_code[0], amount]);
/**
 * Tries again until the given function returns something truthy, and fails the test when it
 * doesn't in time. The function must therefore only look and change nothing.
 */
const until = (test: () => unknown) => vi.waitFor(() => expect(test()).toBeTruthy());
/**
 * Names the pages in the order they were opened. A nested page counts by its own name:
 * go('Payment', { screen: 'SelectBank' }) gives SelectBank, while go('Cart') gives Cart.
 */
const pages = () => vi.mocked(go).mock.calls.map(([name, params]) => (params as { screen?: string })?.screen ?? name);

/**
 * The customer as the server holds her, looked up anew at each call. Changing what it returns is
 * how a test plays another phone or tab.
 */
const person = () => server.world.person('mali');
const orders = () => bookOf(person()).purchases;
/**
 * The cart as the service stores it, in contrast to cart(), which reads the store of the app. A
 * customer without a stored cart counts as having an empty one.
 */
const storedCart = () => JSON.parse(person().storage.cart ?? '[]');

async function signIn() {
  // Plays the start of the app with nothing persisted. The notes under orderUnderWay and topupflow
  // are not removed here but in beforeEach, so a test can sign in a second time and see what the
  // phone still knows of an order or a payment.
  await persistor.purge();
  const { id, unitholderId, username } = person();
  store.dispatch(setToken(server.world.grant(person())));
  store.dispatch(setUser({ id, userId: id, username }));
  store.dispatch(receiveData({ name: 'unitholderId', data: unitholderId }));
  store.dispatch(getRemoteCart());
  store.dispatch(requestFunds());
  // The funds, the cart to restore and the check of its lines arrive separately. Going on before
  // all three are there would let a test work with a cart that is still changing.
  await until(() => dashboard().allFunds.length && dashboard().cartToRestore && !dashboard().cartLoading.length);
  show();
}

const chosen = [
  ['VARNEL GTECH', 5000],
  ['VARNEL STFI', 2000],
];
/**
 * Chooses the funds one at a time and waits for each to enter the cart, so their order is fixed
 * and can be compared with chosen. The waits count lines, so the cart should be empty at the
 * start.
 */
async function fill() {
  for (const [index, [code, amount]] of chosen.entries()) {
    const fund = dashboard().allFunds.find(({ fund_code }) => fund_code[0] === code);
    if (fund) store.dispatch(requestSelectFund({ ...fund, amount: Number(amount) }));
    await until(() => cart().length > index);
  }
  // The stored copy lags behind the one in the app. A purchase compares the two, so a test must
  // not begin before both hold the same lines.
  await until(() => storedCart().length === chosen.length);
}
/**
 * Runs the operation that follows a confirmed code, without the code, and resolves when it has
 * ended. By default it takes the cart of this moment; a list that was kept earlier plays a
 * confirmation page that was opened before the cart changed.
 */
const buy = (selectedFunds = dashboard().selectedFunds) => {
  const { takes = {}, carryOut } = operations['Confirm-Subscription'] ?? {};
  return carryOut && runWorkers(carryOut, { ...takes, selectedFunds }).toPromise();
};

beforeEach(async () => {
  await persistor.purge();
  // The order matters: troubles left by the test before must be gone before the sign-in, and the
  // server's data is emptied before the app loads it.
  server.world.troubles = [];
  person().storage = {};
  // Empties the server's own array in place. Giving the customer a new one would not reach whoever
  // holds the old.
  orders().length = 0;
  const book = bookOf(person());
  book.orders = book.orders.filter(({ transCode }) => transCode !== 'SUB');
  // Both notes go, or the next purchase would look for an order of the test before and take it for
  // its own.
  await storage.remove('orderUnderWay', 'topupflow');
  await signIn();
  await fill();
  // Comes last, so pages() lists only what the test itself has opened and not the pages of the
  // sign-in.
  vi.mocked(go).mockClear();
});

type Case = [path: string, how: Trouble['how'], after: number, ordered: boolean, page: string];

// after is the number of matching requests that pass before the trouble begins: with after 2, the
// first two questions for the unpaid list are answered and the third goes wrong. drop differs from
// fail and hang in that the server has carried out the request and only its answer is lost, hence
// one order and the page SelectBank in that row.
test.each<Case>([
  // Before the order: it isn't sent.
  ['PendingPayment_V2', 'fail', 0, false, 'unsuccessfuly'],
  ['PendingPayment_V2', 'drop', 0, false, 'unsuccessfuly'],
  ['PendingPayment_V2', 'hang', 0, false, 'unsuccessfuly'],
  // The order itself: refused, never arrived, or done with the answer lost.
  ['subscriptionMultiple', 'fail', 0, false, 'unsuccessfuly'],
  ['subscriptionMultiple', 'hang', 0, false, 'unsuccessfuly'],
  ['subscriptionMultiple', 'drop', 0, true, 'SelectBank'],
  // After it: the order stands and waits in the list. That nothing waited before was asked twice.
  ['PendingPayment_V2', 'fail', 2, true, 'Cart'],
  ['PendingPayment_V2', 'hang', 2, true, 'Cart'],
  ['remoteStorage/cart', 'fail', 0, true, 'SelectBank'],
  ['remoteStorage/cart', 'drop', 0, true, 'SelectBank'],
  ['remoteStorage/cart', 'hang', 1, true, 'SelectBank'],
])('%s: %s after %i: one order in the end', async (path, how, after, ordered, page) => {
  // A trouble that has struck as often as times says leaves the list. An empty list therefore also
  // tells a test that the request in question has reached the server.
  server.world.troubles = [{ path, how, after, times: 1 }];
  await buy();
  expect(orders()).toHaveLength(ordered ? 1 : 0);
  expect(pages().at(-1)).toBe(page);
  // The customer is sent to the cart with the number of the order in the alert, because the order
  // exists although its payment page could not be opened.
  if (page === 'Cart') expect(store.getState().globalReducer.alert?.message).toContain(orders()[0]?.orderId);
  // The cart has lost what was bought, and nothing else.
  expect(cart()).toEqual(ordered ? [] : chosen);

  // The trouble is used up, so where nothing was ordered the same cart goes out now. Both kinds of
  // row end with exactly one order, with both lines and their amounts.
  if (!ordered) await buy();
  expect(orders()).toHaveLength(1);
  expect(orders()[0]?.lines.map(({ fundCode, amount }) => [fundCode, amount])).toEqual(chosen);
  // The trouble is meant for this purchase, not for the next sign-in.
  await until(() => storedCart().length === 0 && server.world.troubles.length === 0);
  // The purchase must have left the stored cart as well. Otherwise a new sign-in would bring back
  // what was bought.
  await signIn();
  expect(cart()).toEqual([]);
});

test.each([
  ['nothing', { status: 204 }],
  ['no data', { body: { data: {} } }],
  ['empty lists', { body: { data: { orderNo: '', successes: null, errors: null } } }],
])(
  'an order that is answered with %s is no refusal: it is looked up, and its payment comes next',
  async (_, answer) => {
    // The fields of the row are spread over the trouble, so one test covers an answer without a
    // body, one without data and one whose lists are null. None of them says that the order was
    // refused.
    server.world.troubles = [{ path: 'subscriptionMultiple', how: 'answer', times: 1, ...answer }];
    await buy();
    expect(pages().at(-1)).toBe('SelectBank');
    expect(orders()).toHaveLength(1);
    await until(() => storedCart().length === 0 && cart().length === 0);
  },
);

test.each([
  ['arrives', 2, [], ['SelectBank']],
  // Whether it has arrived can't be told from a record that isn't there.
  ['gets no answer', 99, [{ path: 'subscriptionMultiple', how: 'drop', times: 1 }], ['Cart', 'Cart']],
  [
    'is answered with a friendly word alone',
    99,
    [{ path: 'subscriptionMultiple', how: 'answer', body: { message: 'Success', data: { orderNo: null } }, times: 1 }],
    ['Cart', 'Cart'],
  ],
] as const)(
  'where there is no record of unpaid orders, the first one that %s goes out once',
  async (_, times, lost, opened) => {
    // A 404 for the list of unpaid orders. With times 2 it goes away during the first purchase,
    // which then finds the order and opens SelectBank. With 99 it stays for both purchases, and
    // each ends in the cart while the server still holds the one order.
    const body = { message: 'No such record.' };
    server.world.troubles = [{ path: 'PendingPayment_V2', how: 'answer', status: 404, body, times }, ...lost];
    for (const page of opened) {
      await buy();
      expect(pages().at(-1)).toBe(page);
      expect(orders()).toHaveLength(1);
    }
  },
);

test('an order whose answer is lost is found, though the list names neither its funds nor its amount', async () => {
  // Reads the orders when it is called, and leaves out what a search could compare: just the
  // number of the order remains, so it can be recognised only as one that was not in the list
  // before.
  const row = () => orders().map(({ orderId }) => ({ OrderId: orderId, OrderDetail: null }));
  server.world.troubles = [
    { path: 'subscriptionMultiple', how: 'drop', times: 1 },
    {
      path: 'PendingPayment_V2',
      how: 'answer',
      after: 2,
      times: 9,
      // A getter, because the list has to hold the order that is placed after this object is made.
      // A plain value would be worked out now and stay empty.
      get body() {
        return { InquirySubscriptionOrder_Pending_V2Result: row() };
      },
    },
  ];
  await buy();
  // Nothing is said to be left in the cart.
  expect(go).toHaveBeenLastCalledWith('Payment', {
    screen: 'SelectBank',
    params: expect.objectContaining({ left: [], item: expect.objectContaining({ OrderId: orders()[0]?.orderId }) }),
  });
  expect(cart()).toEqual([]);
});

test('the late answer to an earlier amount changes nothing', async () => {
  const [fund] = dashboard().selectedFunds as [CartItem];
  // Holds back the answer for 7,000, so the one for 6,000 overtakes it. The wait for the empty
  // list makes sure that the first question has gone out before the second amount is chosen.
  server.world.troubles = [{ path: 'orderEffectiveDate', how: 'hang', times: 1 }];
  store.dispatch(requestSelectFund({ ...fund, amount: 7000 }));
  await until(() => server.world.troubles.length === 0);
  store.dispatch(requestSelectFund({ ...fund, amount: 6000 }));
  await until(() => cart().some(([, amount]) => amount === 6000));
  expect(dashboard().cartLoading).toEqual([]);
  // 40,000 is none of the request limits, so this lasts about 1,333 ms: longer than the 1,000 ms
  // after which the hanging question is given up. Its end falls within the test, where it could
  // still do harm.
  await new Promise((resolve) => setTimeout(resolve, 40_000));
  expect(cart().at(-1)).toEqual([fund.fund_code[0], 6000]);
});

test('a cart that could not be saved is saved when the app comes back, and the customer is told', async () => {
  const [first] = chosen;
  // The saving fails repeatedly, so the customer is told while the service still holds both funds.
  // returnedToApp then starts another save, and a new sign-in proves that the service has it and
  // not just this phone.
  server.world.troubles = [{ path: 'remoteStorage/cart', how: 'fail', times: 5 }];
  store.dispatch(unselectFund(dashboard().selectedFunds[1]?.fund_no ?? ''));
  await until(() => store.getState().globalReducer.alert);
  expect(storedCart()).toHaveLength(2);
  store.dispatch(returnedToApp());
  await until(() => storedCart().length === 1);
  await signIn();
  expect(cart()).toEqual([first]);
});

test('one odd answer at the sign-in is no empty cart', async () => {
  // A single 204 in place of the cart. If it were taken for an empty cart, the next save would
  // write that emptiness over the two funds.
  server.world.troubles = [{ path: 'remoteStorage/cart', how: 'answer', status: 204, times: 1 }];
  await signIn();
  expect(cart()).toEqual(chosen);
});

test('what another phone has bought is not ordered again, and what it has added stays', async () => {
  const [, second] = storedCart();
  const other = { fundNo: 6, amount: 1000 };
  const confirmed = dashboard().selectedFunds;
  // The service now holds STFI and a fund that this phone has never seen, while the confirmed list
  // still has GTECH and STFI. GTECH is gone, so it may have been bought elsewhere: the purchase
  // stops and the alert names it.
  person().storage.cart = JSON.stringify([second, other]);
  await buy(confirmed);
  expect(orders()).toHaveLength(0);
  expect(store.getState().globalReducer.alert?.message).toContain('VARNEL GTECH');
  await until(() => cart().length === 2);
  // A change on this phone must save the merged cart. If it wrote its own old lines, the fund from
  // the other phone would be lost or GTECH would return.
  store.dispatch(changeFundAmount(other.fundNo, 1500));
  await until(() => storedCart()[1]?.amount === 1500);
  expect(storedCart()).toEqual([second, { ...other, amount: 1500 }]);
});

test('an amount that another phone has changed is confirmed anew', async () => {
  const confirmed = dashboard().selectedFunds;
  const [first, second] = storedCart();
  // The customer confirmed 5,000 and the service holds 9,000. Neither is ordered; the confirmation
  // opens again with 9,000 in the cart.
  person().storage.cart = JSON.stringify([{ ...first, amount: 9000 }, second]);
  await buy(confirmed);
  expect(orders()).toHaveLength(0);
  expect(pages()).toEqual(['ConfirmSubscription']);
  expect(cart()).toContainEqual(['VARNEL GTECH', 9000]);
});

test('an order that another tab is sending at this moment is waited for', async () => {
  const lines = storedCart();
  const { id: userId } = person();
  // The note that a tab writes when it sends an order, with the same lines and the present time.
  // There is no order yet, so the purchase can't know whether one will come, and has to look
  // again.
  const note = { userId, at: Date.now(), known: [], lines, fromCart: true };
  await storage.write('orderUnderWay', JSON.stringify([note]));
  // Emptied so that the wait below sees a question asked by this purchase and not one of the
  // sign-in.
  server.world.calls = [];
  const second = buy();
  await until(() => server.world.calls.some(({ path }) => path.includes('PendingPayment_V2')));
  // The order of the other tab arrives while this purchase is waiting. It is taken over, which
  // wasFound tells the payment page, instead of being made a second time.
  enterOrder(
    person(),
    lines.map((line: object) => ({ ...line, effectiveDate: '2026-12-28' })),
  );
  await second;
  expect(orders()).toHaveLength(1);
  expect(payment()).toMatchObject({ wasFound: true });
});

test.each<Partial<Trouble>>([
  { how: 'fail', times: 1 },
  { how: 'answer', status: 204, times: 4 },
])('an order whose answer was lost, and every question about it too (%j), is found by the next one', async (unread) => {
  // unread is spread last, so its status and times replace those written before it: the list of
  // unpaid orders either fails once or comes back as 204 four times. In both rows the first
  // purchase ends without knowing whether the order stands.
  server.world.troubles = [
    { path: 'subscriptionMultiple', how: 'drop', times: 1 },
    { path: 'PendingPayment_V2', how: 'fail', times: 1, after: 2, ...unread },
  ];
  await buy();
  // Nobody knows: it isn't said to have failed.
  expect(pages()).toEqual(['Cart']);
  // The Thai words say that the order has not yet been confirmed. The cart keeps its funds, since
  // removing them would claim a success that nobody has seen.
  expect(store.getState().globalReducer.alert?.message).toContain('ยังไม่ได้รับการยืนยัน');
  expect(cart()).toEqual(chosen);
  await signIn();
  expect(cart()).toEqual(chosen);
  // The second purchase finds the first order by the note on the phone, which has outlived the
  // sign-in. It opens the payment and sends nothing new.
  await buy();
  expect(pages().at(-1)).toBe('SelectBank');
  expect(orders()).toHaveLength(1);
  await until(() => storedCart().length === 0 && cart().length === 0);
});

test('an order whose answer was lost is waited for where the list is a moment behind: the next try would miss it, too', async () => {
  // An older unpaid order, known to the app before the purchase. It must not be mistaken for the
  // one whose answer is lost.
  const known = enterOrder(person(), [{ fundNo: 6, amount: 1000, effectiveDate: '2026-12-28' }]);
  store.dispatch(requestPendingOrders());
  await until(unpaidOrder);
  const body = { InquirySubscriptionOrder_Pending_V2Result: [unpaidOrder()] };
  // The first question for the list is answered truly. The second gets the list as it was before,
  // without the new order, and only a further one shows it. Whoever gave up after the stale answer
  // would report a failure.
  server.world.troubles = [
    { path: 'subscriptionMultiple', how: 'drop', times: 1 },
    { path: 'PendingPayment_V2', how: 'answer', body, after: 1, times: 1 },
  ];
  await buy();
  expect(pages()).toEqual(['Main2', 'SelectBank']);
  // false, although the answer was lost: the order was made by this very purchase, and not found
  // as the remains of an earlier one.
  expect(payment()).toMatchObject({ wasFound: false });
  expect(orders().filter((order) => order !== known)).toHaveLength(1);
});

/** What the page of the payment was given. */
const payment = () =>
  vi
    .mocked(go)
    .mock.calls.map(([, params]) => params as { screen?: string; params?: object })
    .findLast((params) => params?.screen === 'SelectBank')?.params;

test('a lost order that is found says so, and what was changed since stays in the cart', async () => {
  server.world.troubles = [
    { path: 'subscriptionMultiple', how: 'drop', times: 1 },
    { path: 'PendingPayment_V2', how: 'fail', times: 1, after: 2 },
  ];
  await buy();
  const [first] = dashboard().selectedFunds;
  // Changed after the lost order. The old order was for 5,000 + 2,000, so OrderAmount must be
  // 7,000 and not 8,000, and the 6,000 that the customer wants now must not vanish with the funds
  // that were bought.
  store.dispatch(changeFundAmount(first?.fund_no ?? '', 6000));
  await buy();
  expect(payment()).toMatchObject({ wasFound: true, left: [], item: { OrderAmount: 7000 } });
  expect(orders()).toHaveLength(1);
  expect(cart()).toEqual([['VARNEL GTECH', 6000]]);
});

test('what the service leaves out of an order is named, and stays in the cart', async () => {
  const [first] = dashboard().selectedFunds as [CartItem];
  // hang keeps the server from making the order, which lets the test enter one with the first fund
  // only while the app still waits.
  server.world.troubles = [{ path: 'subscriptionMultiple', how: 'hang', times: 1 }];
  const placed = buy();
  await until(() => server.world.troubles.length === 0);
  enterOrder(person(), [{ fundNo: Number(first.fund_no), amount: first.amount, effectiveDate: '2026-12-28' }]);
  await placed;
  // left names the fund that the order lacks, and the same fund is all that remains in the cart.
  // Removing both lines would lose STFI without a purchase.
  expect(payment()).toMatchObject({ wasFound: false, left: ['VARNEL STFI'] });
  expect(cart()).toEqual(chosen.slice(1));
});

test('the unpaid list alone takes a lost order out of the cart, before it is paid', async () => {
  server.world.troubles = [
    { path: 'subscriptionMultiple', how: 'drop', times: 1 },
    { path: 'PendingPayment_V2', how: 'fail', times: 1, after: 2 },
  ];
  const confirmed = dashboard().selectedFunds;
  await buy();
  // Nothing but the list of unpaid orders is asked for. Seeing the lost order in it is enough to
  // clear its funds from both carts.
  store.dispatch(requestPendingOrders());
  await until(() => storedCart().length === 0 && cart().length === 0);
  // Meanwhile the customer had confirmed the same cart again, and now types the code.
  await vi.waitFor(async () => expect(await storage.read('orderUnderWay')).toBe('[]'));
  // The confirmation is older than the clearing and still holds both funds. As the note has been
  // settled, only the cart can show that they were bought: they are no longer in it, so no order
  // goes out.
  await buy(confirmed);
  expect(orders()).toHaveLength(1);
  expect(pages().at(-1)).toBe('Cart');
});

test('what was bought and paid while the cart could not be stored comes back with it, but is not ordered again', async () => {
  server.world.troubles = [{ path: 'remoteStorage/cart', how: 'fail', times: 100 }];
  // The order is made, but the service keeps the old cart, because no save gets through.
  await buy();
  await fetch(`${server.url}/demo/bills/${orders()[0]?.orderId}`, { method: 'POST' });
  // A last try that is still on its way must fail, too.
  server.world.expireTokens();
  // The tokens have expired before the troubles are lifted, so a late save from the old session
  // can't clean up the cart unnoticed and make the test pass for the wrong reason.
  await persistor.purge();
  server.world.troubles = [];
  await signIn();
  expect(cart()).toEqual(chosen);
  // The cart has come back with both funds although they are paid. The purchase recognises them,
  // places nothing and clears the cart.
  await buy();
  expect(orders()).toHaveLength(1);
  await until(() => storedCart().length === 0 && cart().length === 0);
  // Who chooses the same again means it.
  await fill();
  // Funds chosen anew after that are a new wish. This proves that the recognition is used up and
  // doesn't block the same cart for good.
  await buy();
  expect(orders()).toHaveLength(2);
});

test('a refused fund leaves the whole order unmade, and the page learns which one', async () => {
  // Sets GTECH to 1, an amount the service refuses. STFI alone would be acceptable, but an order
  // is made as a whole or not at all.
  store.dispatch(changeFundAmount(dashboard().selectedFunds[0]?.fund_no ?? '', 1));
  const { selectedFunds } = dashboard();
  await buy(selectedFunds);
  expect(orders()).toHaveLength(0);
  // The error carries the number of the fund, by which the confirmation page can mark the line
  // concerned.
  expect(go).toHaveBeenCalledWith('Payment', {
    screen: 'ConfirmSubscription',
    params: { errors: [expect.objectContaining({ resultValue1: selectedFunds[0]?.fund_no })] },
  });
  expect(cart()).toEqual([['VARNEL GTECH', 1], chosen[1]]);
});

test.each([[{ errorCode: 'EFL' }], [{}]])(
  'an order is refused with the reason in detail, with a code (%j) or without',
  async (code) => {
    const body = { ...code, message: 'Refused.', errorDetails: [{ errorCode: 'E1', errorDesc: 'Closed for today.' }] };
    // An answer with status 400 that gives a reason is a refusal, unlike silence: the order isn't
    // looked up, and the text of errorDetails is shown under both language keys. The errorCode
    // makes no difference to that.
    server.world.troubles = [{ path: 'subscriptionMultiple', how: 'fail', status: 400, body, times: 1 }];
    await buy();
    expect(orders()).toHaveLength(0);
    const reason = { ResultDesc_TH: 'Closed for today.', ResultDesc_EN: 'Closed for today.' };
    expect(go).toHaveBeenLastCalledWith('unsuccessfuly', {
      data: { CreateNewOrderSubscription_Multiple_V2Result: reason },
    });
  },
);

test('a second code, typed while the order is being placed, makes no second one', async () => {
  store.dispatch(getOnBoardingOTP_Transaction(''));
  await until(() => store.getState().onboardingReducer.OTPtransactionId2);
  // The code is read from the message that the demo server has sent, the first six digits in a
  // row.
  const code = /\d{6}/.exec(server.world.inbox[0]?.text ?? '')?.[0] ?? '';
  const confirm = checkOnBoardingOTP_Transaction(code, 'Confirm-Subscription', {
    selectedFunds: dashboard().selectedFunds,
  });
  store.dispatch(confirm);
  // The second code is dispatched only when the order is already on its way. That is the moment at
  // which giving up the first run would leave an order without its payment page.
  await until(() => server.world.calls.some(({ path }) => path.includes('subscriptionMultiple')));
  store.dispatch(confirm);
  await until(() => pages().includes('SelectBank'));
  expect(store.getState().onboardingReducer.validateOTP_Transaction).toBe('');
  expect(orders()).toHaveLength(1);
});

// Paying

/** What a page of the bank does with the customer's answer: it leads back by a link, which the app may never hear. */
const answerBank = async (how: string) => {
  const attempt = orders()
    .flatMap(({ attempts }) => attempts)
    .at(-1);
  // Plays the customer's answer on the bank's page for the newest attempt of all orders. The app
  // learns nothing from it until comeBack or another question to the bank.
  await fetch(`${server.url}/demo/payments/${attempt?.ref}/${how}`, { method: 'POST' });
};
const comeBack = async (bank: Bank) => {
  // Cleared first, so the wait ends with a page that this return has opened and not with one from
  // before.
  vi.mocked(go).mockClear();
  store.dispatch(bank === 'kb' ? checkPaymentStatusKBank() : checkPaymentStatusVud());
  await until(() => pages().length);
};
const loadPortfolio = async () => {
  store.dispatch(requestPortfolio());
  await until(() => !dashboard().loading);
};
const unpaidOrder = () => store.getState().paymentReducer.pendingOrders?.[0] as PendingOrder;
/** The thumb is impatient: it taps twice. */
const choose = async (channel: PaymentChannel, order = unpaidOrder()) => {
  // Only ats debits an account, so only there is one passed on. The payment must begin once in
  // spite of the two dispatches, which the 'first' mode in index.ts provides for.
  const account = channel === 'ats' ? bookOf(person()).accounts[0] : undefined;
  for (const _ of 'II') store.dispatch(changePayment({ order, channel, account }));
  await until(() => !store.getState().paymentReducer.changingPayment);
};
/**
 * booked means that the order service has accepted the payment. It is later than paid, which tells
 * that the bank has the money, and the tests below keep the two apart.
 */
const isPaid = () => orders()[0]?.booked;

test.each<[Bank, path: string, how: Trouble['how']]>([
  ['vud', 'nothing', 'fail'],
  ['kb', 'nothing', 'fail'],
  ['vud', 'ChangePaymentV2', 'fail'],
  ['vud', 'ChangePaymentV2', 'drop'],
  ['kb', 'InquiryOrdersV2', 'fail'],
  ['vud', 'initPaymentRequest', 'fail'],
  ['kb', 'initPaymentRequest', 'drop'],
  ['kb', 'initPaymentRequest', 'hang'],
  ['vud', 'inquiryPaymentByRefNo', 'fail'],
  ['kb', 'inquiryPaymentByRefNo', 'hang'],
  ['vud', 'ConfirmPayment_V2', 'fail'],
  ['kb', 'ConfirmPayment_V2', 'drop'],
  ['vud', 'ConfirmPayment_V2', 'hang'],
])('%s, where %s goes wrong (%s): paid once, and known to be', async (bank, path, how) => {
  await buy();
  // Kept for the end: once it is paid, the order leaves the unpaid list, and the last step needs
  // it to try a second payment from an outdated page.
  const order = unpaidOrder();
  server.world.troubles = [{ path, how, times: 1 }];
  await choose(bank);
  // What could not be begun is begun again, by the customer.
  if (!pages().includes('WebViewPayment')) await choose(bank);
  // Counts over both attempts. A failed beginning followed by a new one may not open the bank's
  // page twice, since either page could take the money.
  expect(pages().filter((name) => name === 'WebViewPayment')).toHaveLength(1);
  await answerBank('pay');
  await comeBack(bank);
  // A receipt is only allowed when the bank has the money. Where confirming went wrong the receipt
  // may not have come yet, so it isn't demanded here.
  if (pages().includes('SuccessPayment')) expect(orders()[0]?.paid).toBe(true);
  // Loading the portfolio gives the app another occasion to confirm what the return could not.
  // After that the order must be booked, whichever request was hit.
  await loadPortfolio();
  await until(isPaid);
  expect(orders()).toHaveLength(1);
  // An attempt to pay the same order by QR, with the old copy of it, must not open a code.
  await choose('qr', order);
  expect(pages()).not.toContain('thaiqr_payment');
});

test('whoever closes the app before the bank has answered has paid all the same, even after a log-out', async () => {
  await buy();
  await choose('kb');
  await answerBank('pay');
  // Nothing has told the app of the payment before this. It knows only from the note on the phone
  // that there is something to ask the bank about.
  await signIn();
  store.dispatch(requestPendingOrders());
  await until(isPaid);
  await until(() => store.getState().paymentReducer.pendingOrders?.length === 0);
});

test('what was paid with another phone is held, though no message tells of it', async () => {
  await buy();
  await loadPortfolio();
  // The money invested over the whole portfolio. It can only rise if the purchase is shown as
  // held, so the test needs no page and no message.
  const invested = () => dashboard().portfolio.reduce((total, { costInvest }) => total + costInvest, 0);
  const before = invested();
  await fetch(`${server.url}/demo/bills/${unpaidOrder().OrderId}`, { method: 'POST' });
  store.dispatch(requestPendingOrders());
  await until(() => invested() > before);
});

test('a forged way back pays nothing', async () => {
  await buy();
  // The return is dispatched without a payment under way, as anybody could do with a link. It
  // leads to the cart.
  await comeBack('vud');
  expect(pages()).toEqual(['Cart']);
  await choose('vud');
  // Now a payment has begun but the bank has no answer yet: the customer is shown the wait, and a
  // success is not assumed.
  await comeBack('vud');
  expect(pages()).toEqual(['VudLoading']);
  await answerBank('refuse');
  await comeBack('vud');
  expect(pages()).toEqual(['FailedPayment']);
  const order = paymentOrder(unpaidOrder(), 'vud');
  // Goes past the app and asks the order service directly to confirm. It refuses, so the booking
  // doesn't depend on the app being honest.
  expect(await put(ordersPaths.confirmPayment, { params: { order } })).toMatchObject({ Code: 'failure' });
  expect(isPaid()).toBe(false);
});

test('while the bank’s app waits for the customer, the order takes no other payment', async () => {
  await buy();
  await choose('kb');
  await answerBank('wait');
  await comeBack('kb');
  expect(pages()).toEqual(['KBankApprovePayment']);
  store.dispatch(requestPendingOrders());
  await until(() => getBankWait(unpaidOrder().OrderId)(store.getState()));
  await choose('qr');
  // comeBack cleared the earlier calls, so this is the page it opened and nothing was added: the
  // choice of QR ended in an alert alone.
  expect(pages()).toEqual(['KBankApprovePayment']);
  expect(store.getState().globalReducer.alert?.message).toContain('K PLUS');
});

/** Cancels the first of the two funds that were ordered together. */
const cancelFirst = async () => {
  const line = orders()[0]?.lines[0];
  store.dispatch(cancelTransaction({ transNo: line?.transNo ?? '', transCode: 'SUB' }));
  // The wait ends either way, when the app has finished with the request or when the server has
  // cancelled the line. The result says which, read from the server and not from the app.
  await until(() => !dashboard().cancellingTransactionNo || line?.statusCode === 4);
  return line?.statusCode === 4;
};

test('nothing of an order is cancelled while the bank’s app asks for the money of all of it', async () => {
  await buy();
  await choose('kb');
  await answerBank('wait');
  expect(await cancelFirst()).toBe(false);
  expect(store.getState().globalReducer.alert?.message).toContain('K PLUS');
  // Another phone may not know of the payment, but the service does.
  await storage.remove('topupflow');
  expect(await cancelFirst()).toBe(false);
  await answerBank('refuse');
  // The bank's refusal ends the payment, and the same cancellation goes through.
  expect(await cancelFirst()).toBe(true);
});

test('a QR code of before a cancellation takes no money; the new one takes the new amount', async () => {
  await buy();
  await choose('qr');
  const { OrderId } = unpaidOrder();
  // Creates the bill over 7,000. Cancelling GTECH takes 5,000 off, so the old code would collect
  // too much and gets a 409. Asking for the bill again gives one over 2,000.00, which is accepted.
  await billOf(OrderId);
  expect(await cancelFirst()).toBe(true);
  const pay = async () => (await fetch(`${server.url}/demo/bills/${OrderId}`, { method: 'POST' })).status;
  expect(await pay()).toBe(409);
  expect(await billOf(OrderId)).toMatch(/\r2000\.00$/);
  expect(await pay()).toBe(200);
});

/** The pages before an order have asked for its date. */
const askForDate = async (fundNo: Id, transCode = 'SUB') => {
  store.dispatch(getEffectiveDate({ fundNo, transCode }));
  // The dates are kept by fund number, so the wait can't end with the date of another fund.
  await until(() => dashboard().effectiveDates[fundNo]);
};
/** Orders more of a fund, and chooses the bank for it. */
async function topUpWith(bank: Bank, amount: string) {
  const topUp = { fund: dashboard().allFunds[0] as Fund, amount };
  // Comes before the operation, which needs the date, just as the pages do it. The amount stays a
  // text with commas, as a customer types it.
  await askForDate(topUp.fund.fund_no);
  const { takes = {}, carryOut } = operations['Confirm-Topup'] ?? {};
  await (carryOut && runWorkers(carryOut, { ...takes, ...topUp }).toPromise());
  // The order has been made by the operation and is the first in the unpaid list. topUp goes along
  // with the choice of the bank, and this choice is dispatched once only.
  store.dispatch(changePayment({ order: unpaidOrder(), channel: bank, topUp }));
  await until(() => !store.getState().paymentReducer.changingPayment);
}
const register = async () => {
  // Takes the address from the page opened last and posts the consent to it, as the form on that
  // page would.
  const page = vi.mocked(go).mock.calls.at(-1)?.[1] as { source: { uri: string } };
  await fetch(page.source.uri, { method: 'POST', body: 'how=yes' });
};

/** The bank debits the account, which may have to be registered before. */
async function payByDebit() {
  // One satang above 200,000. The test with exactly 200,000.00 is led to the bank's own page for
  // paying, so this is the smallest amount that takes the way through a registered account.
  await topUpWith('vud', '200,000.01');
  // No page means that the account is already known to the bank and the debit has gone ahead, so
  // there is nothing to register.
  if (!pages().includes('WebViewPayment')) return;
  await register();
  store.dispatch(vudRegistrationSuccess());
}

test.each<[Bank, () => UnknownAction]>([
  ['vud', vudRegistrationSuccess],
  ['kb', checkRegistrationKBank],
])('%s: a large top-up registers the account, then pays the order that stands', async (bank, goOn) => {
  await topUpWith(bank, '250,000.00');
  await register();
  store.dispatch(goOn());
  await until(() => pages().includes('SuccessPayment'));
  expect(isPaid()).toBe(true);
  // The registration interrupts the payment of an order that already stands. Going on must pay
  // that one and not order again.
  expect(orders()).toHaveLength(1);
  // The cart holds what was not bought.
  expect(cart()).toEqual(chosen);
  vi.mocked(go).mockClear();
  await until(() => !store.getState().paymentReducer.loading);
  // The same link a second time finds nothing left to pay and only leads back to the tabs, without
  // another receipt.
  store.dispatch(goOn());
  await until(() => pages().length);
  expect(pages()).toEqual(['Main2']);
});

test('a top-up of 200,000 is paid on the bank’s page: one order, paid', async () => {
  await topUpWith('vud', '200,000.00');
  expect(go).toHaveBeenLastCalledWith('WebViewPayment', expect.objectContaining({ isSSO: false }));
  await answerBank('pay');
  await comeBack('vud');
  expect(pages()).toEqual(['SuccessPayment']);
  // Reads the amount from the server, which shows that '200,000.00' has become the number 200,000
  // and didn't break off at the comma.
  expect(orders().map(({ booked, lines }) => [booked, lines[0]?.amount])).toEqual([[true, 200_000]]);
  expect(cart()).toEqual(chosen);
});

test.each<[what: string, trouble: Partial<Trouble>, paid: boolean]>([
  ['nothing', { how: 'fail' }, false],
  [
    'words that are neither yes nor no',
    { how: 'answer', status: 408, body: { message: 'Your payment is being processed' } },
    true,
  ],
  ['a lost answer', { how: 'drop' }, true],
])('a debit that the bank answers with %s counts as paid only when the money has come', async (_, trouble, paid) => {
  // The row is spread last and overrides how and times. paid says whether the bank took the money
  // in spite of its odd answer, which the app can't tell at this point.
  server.world.troubles = [{ path: 'vud-sso/api/v1/pay', how: 'fail', times: 1, ...trouble }];
  // The order service hears of the money later.
  const body = { Code: 'failure' };
  // Only needed where the money was taken: the order service declines to confirm twice, so the
  // first page has to be the one that calls the payment unconfirmed.
  if (paid) server.world.troubles.push({ path: 'ConfirmPayment_V2', how: 'fail', status: 200, body, times: 2 });
  await payByDebit();
  await until(() => pages().includes('FailedPayment'));
  expect(go).toHaveBeenLastCalledWith('FailedPayment', { why: 'unconfirmed' });
  vi.mocked(go).mockClear();
  // As long as the debit may still come through, no other way to pay is opened, and the alert
  // names the bank in Thai.
  await choose('qr');
  expect(pages()).toEqual([]);
  expect(store.getState().globalReducer.alert?.message).toContain('วีอุด');
  // Moves the note back by 900,000 ms, a quarter of an hour. For a debit that never happened this
  // ends the wait, and the QR code opens. A debit that did happen leads to its receipt without it.
  if (!paid) await backdate(900_000);
  await choose('qr');
  await until(() => pages().at(-1) === (paid ? 'SuccessPayment' : 'thaiqr_payment'));
  expect(isPaid()).toBe(paid);
});

test('what has its receipt is paid, though the order service says “ERR” and goes on listing the order', async () => {
  await buy();
  const order = unpaidOrder();
  await choose('kb');
  await answerBank('pay');
  const body = { UpdateSubscriptionOrder_ConfirmPayment_V2Result: { ResultSatus: 'ERR' } };
  // The bank has confirmed, and only the order service answers ERR. The customer sees a receipt
  // all the same, while the order stays unbooked for the moment.
  server.world.troubles = [{ path: 'ConfirmPayment_V2', how: 'fail', status: 200, body, times: 1 }];
  await comeBack('kb');
  expect(pages()).toEqual(['SuccessPayment']);
  await signIn();
  // An answer without the result books nothing.
  server.world.troubles = [{ path: 'ConfirmPayment_V2', how: 'fail', status: 200, body: {}, times: 1 }];
  await loadPortfolio();
  await until(() => server.world.troubles.length === 0);
  // Puts the paid order back into the unpaid list, as a service that lags behind would. The app
  // must then go by its own note of the payment.
  store.dispatch(receivePendingOrders([order]));
  server.world.calls = [];
  await choose('qr', order);
  expect(store.getState().globalReducer.alert?.message).toBe('รายการนี้ชำระเงินแล้ว');
  // The refusal happens on the phone: the alert says in Thai that this order is already paid, and
  // not one request to change its payment goes out.
  expect(server.world.calls.filter(({ path }) => path.includes('ChangePayment'))).toEqual([]);
  await loadPortfolio();
  await until(isPaid);
  // Its page may be open at that moment: there is no second receipt.
  show('SelectBank', { item: order });
  vi.mocked(go).mockClear();
  // The order is followed again although its receipt has been shown, so the customer is led to the
  // cart and not to a second receipt.
  store.dispatch(followPaidOrder(order));
  await until(() => pages().length);
  expect(pages()).toEqual(['Cart']);
});

test('what the version before has noted of an order and its payment is found, and the next order goes out', async () => {
  const { id, unitholderId } = person();
  const whose = `"userId":"${id}","at":${Date.now()}`;
  const lines = '[{"fundNo":23,"amount":5000},{"fundNo":5,"amount":2000}]';
  // Written as text on purpose, like the payment note below. Both fix the form in which notes may
  // already lie on a phone, so a change of the fields in the code can't quietly alter the test
  // along with it.
  await storage.write('orderUnderWay', `[{${whose},"known":["1"],"lines":${lines},"fromCart":true}]`);
  const date = '2026-12-29';
  const ordered = JSON.parse(lines).map((line: object) => ({ ...line, effectiveDate: date }));
  const { orderId } = enterOrder(person(), ordered);
  await buy();
  // The order entered on the server has the same lines as the note, 5,000 and 2,000, which is how
  // the purchase recognises it.
  expect(payment()).toMatchObject({ wasFound: true });
  await choose('kb');
  await answerBank('pay');
  const { ref } = orders()[0]?.attempts[0] ?? {};
  const order =
    `"UnitholderId":"${unitholderId}","OrderType":"SUB","OrderDate":"${date} 07:58:31","Amount":7000,"Unit":0,` +
    `"PaymentType":"T","BankAccountNo":"","BankCode":"","ModifiedBy":"DORU","Channel":"4",` +
    `"PaymentDate":"${date} 07:58:31","ConfirmPayment":"Y","OrderId":"${orderId}","OrderRefNo":""`;
  // Replaces the note that choose has just written by the literal one, with the reference of the
  // real attempt. The portfolio must be able to confirm the payment from these fields alone.
  await storage.write('topupflow', `[{${whose},"bank":"kb","refNo":"${ref}","order":{${order}}}]`);
  await loadPortfolio();
  await until(isPaid);
  await fill();
  await buy();
  // A settled note must not hold up what follows: the same cart, filled again, makes a second
  // order.
  expect(orders()).toHaveLength(2);
});

test('whoever closes the app while the bank debits the account has paid all the same', async () => {
  // The server carries out the debit but waits with its answer for a promise that never resolves,
  // so the app is left in the middle of the request.
  const never = new Promise(() => {});
  server.world.troubles = [{ path: 'vud-sso/api/v1/pay', how: 'late', until: never, times: 1 }];
  // Not awaited: the test goes on as soon as the server has the money, and signs in anew while the
  // first debit is still without an answer.
  payByDebit();
  await until(() => orders()[0]?.paid);
  await signIn();
  store.dispatch(requestPendingOrders());
  await until(isPaid);
});

// Two answers decide the page. With a debit that went well, an order service that is unclear still
// gives a receipt, while a plain refusal (an errorCode, or success 0) leads to the page with the
// call centre. With a debit whose answer is lost, the page is FailedPayment whatever the order
// service says.
test.each<[debit: Trouble['how'] | 'fine', confirmation: object, page: string]>([
  ['fine', { message: 'Success' }, 'SuccessPayment'],
  ['fine', { UpdateSubscriptionOrder_ConfirmPayment_V2Result: { ResultSatus: 'ERR' } }, 'SuccessPayment'],
  ['fine', { errorCode: 'E1' }, 'unsuccessfully_call_center'],
  ['fine', { data: { success: 0 } }, 'unsuccessfully_call_center'],
  ['drop', { message: 'Success' }, 'FailedPayment'],
  ['drop', { UpdateSubscriptionOrder_ConfirmPayment_V2Result: { ResultSatus: 'ERR' } }, 'FailedPayment'],
])('a debit (%s) that the order service answers with %j ends on %s', async (debit, body, page) => {
  server.world.troubles = [{ path: 'ConfirmPayment_V2', how: 'answer', body, times: 1 }];
  if (debit !== 'fine') server.world.troubles.push({ path: 'vud-sso/api/v1/pay', how: debit, times: 1 });
  await payByDebit();
  await until(() => pages().includes(page));
});

test('a bank that is silent when the order leaves the unpaid list is asked again', async () => {
  await buy();
  await choose('vud');
  await answerBank('pay');
  // Two failures in a row. A paid order no longer stands in the unpaid list, so if the app took
  // the silence for a “no” and dropped its note, nobody would book it any more.
  server.world.troubles = [{ path: 'inquiryPaymentByRefNo', how: 'fail', times: 2 }];
  store.dispatch(requestPendingOrders());
  await until(isPaid);
});

test.each([
  ['the tab home', undefined, 'pay', 'SuccessPayment'],
  ['the wait for the bank', 'KBankApprovePayment', 'pay', 'SuccessPayment'],
  ['the wait for the bank', 'KBankApprovePayment', 'refuse', 'FailedPayment'],
  ['the page of the order', 'SelectBank', 'pay', 'SuccessPayment'],
  ['the page of another order', 'Bank', 'pay', undefined],
  ['a fund', 'FundInfo', 'pay', undefined],
])('who comes back by hand to %s (%s, %s) finds %s, once', async (_, name, how, receipt) => {
  await buy();
  const order = unpaidOrder();
  await choose('kb');
  await answerBank('wait');
  // The parameters are looked up by the name of the page, and pages without an entry get none.
  // SelectBank shows this very order, Bank another one, which decides whether a receipt may take
  // the place of the page.
  show(name, { SelectBank: { item: order }, Bank: { data: { OrderId: '1' } } }[name ?? '']);
  await answerBank(how);
  vi.mocked(go).mockClear();
  // The link comes at the same moment, and the portfolio is loaded, too.
  store.dispatch(returnedToApp());
  store.dispatch(requestPortfolio());
  // Up to three occasions fall together here: the return, the portfolio and the link. Each could
  // discover the payment, and still one receipt has to come out.
  if (receipt) store.dispatch(checkPaymentStatusKBank());
  await until(() => (receipt ? pages().length : store.getState().globalReducer.alert));
  await until(() => !store.getState().paymentReducer.pendingOrdersLoading);
  // Compared without repetitions, because a refusal may open its page more than once. For a
  // payment that came through, the exact number is checked after that.
  expect([...new Set(pages())]).toEqual(receipt ? [receipt] : []);
  if (how === 'refuse') return;
  expect(pages().length).toBe(receipt ? 1 : 0);
  await until(isPaid);
  if (receipt) {
    // The receipt shows the details that were loaded for it, so both funds with their amounts must
    // be in the store by then.
    const lines = Object.values(dashboard().transactionDetails).map(({ fundCode, amount }) => [fundCode, amount]);
    expect(lines.sort()).toEqual(chosen);
  } else expect(store.getState().globalReducer.alert?.message).toContain(order.OrderId);
});

test('a payment that came through while the app was closed shows as soon as the tab home stands', async () => {
  await buy();
  await choose('kb');
  await answerBank('pay');
  await signIn();
  await loadPortfolio();
  await until(() => pages().includes('SuccessPayment'));
  vi.mocked(go).mockClear();
  store.dispatch(checkPaymentStatusKBank());
  // A true half second. As nothing is expected to happen, there is no condition to wait for, and
  // the late link gets its time to do something wrong.
  await new Promise((done) => real(done, 500));
  expect(pages()).toEqual([]);
});

test('a paid order that nobody could read yet gets the receipt that asks for its funds again', async () => {
  await buy();
  await choose('vud');
  await answerBank('pay');
  // The bank says yes, but the details of the order can't be read. The customer gets another kind
  // of receipt, which carries the order itself so that the page can ask again.
  server.world.troubles = [{ path: 'InquiryOrdersV2', how: 'fail', times: 2 }];
  await signIn();
  await loadPortfolio();
  await until(() => pages().includes('successfuly_bank'));
  const order = { OrderId: orders()[0]?.orderId, Channel: '3' };
  expect(go).toHaveBeenLastCalledWith('successfuly_bank', { body: { order: expect.objectContaining(order) } });
});

test('an answer of the bank that says nothing is no “no”', async () => {
  await buy();
  await choose('kb');
  await answerBank('pay');
  // One empty answer, then the truth. Since the money was taken, reading the 204 as a refusal
  // would show a failed payment and invite a second one.
  server.world.troubles = [{ path: 'inquiryPaymentByRefNo', how: 'answer', status: 204, times: 1 }];
  await comeBack('kb');
  expect(pages()).toEqual(['SuccessPayment']);
});

// The values are given in odd types, such as the text 'false' or null, because the reading must
// not rest on their being truthy. For kb the responseCode tells a wait (2) from a refusal (5); for
// vud a status of null means that nothing is known yet.
test.each<[Bank, object, page: string]>([
  ['kb', { success: 'false', responseCode: 2 }, 'KBankApprovePayment'],
  ['kb', { success: 0, responseCode: 5 }, 'FailedPayment'],
  ['vud', { sipStatus: 3 }, 'FailedPayment'],
  ['vud', { sipStatus: null }, 'VudLoading'],
])('%s says %j of a payment: the customer sees %s', async (bank, data, page) => {
  await buy();
  await choose(bank);
  server.world.troubles = [{ path: 'inquiryPaymentByRefNo', how: 'answer', body: { data }, times: 9 }];
  await comeBack(bank);
  expect(pages()).toEqual([page]);
});

test('after a “no” the customer pays on the same page of the bank, and the order is booked', async () => {
  await buy();
  await choose('kb');
  // The bank's page is still open in front. A refusal may not push a page over it, as the customer
  // can try again right there, and the payment has to stay noted for that.
  show('WebViewPayment');
  vi.mocked(go).mockClear();
  const body = { data: { responseCode: '05' } };
  server.world.troubles = [{ path: 'inquiryPaymentByRefNo', how: 'answer', body, times: 1 }];
  store.dispatch(returnedToApp());
  await until(() => server.world.troubles.length === 0 && !store.getState().paymentReducer.pendingOrdersLoading);
  expect(pages()).toEqual([]);
  await answerBank('pay');
  // The second return finds the money taken. Had the first “no” removed the note, the order would
  // remain unpaid in the app.
  store.dispatch(returnedToApp());
  await until(() => isPaid() && pages().length);
  expect(pages()).toEqual(['SuccessPayment']);
});

/** What the phone has noted of payments under way. */
const notes = async (): Promise<{ at: number }[]> => JSON.parse((await storage.read('topupflow')) ?? '[]');
/** They began so much earlier. */
const backdate = async (time: number) =>
  storage.write('topupflow', JSON.stringify((await notes()).map((note) => ({ ...note, at: note.at - time }))));

test('a payment that the order service refuses to confirm is told as that, once, and its receipt follows', async () => {
  await buy();
  await choose('kb');
  await answerBank('pay');
  // A day back, so the refusal isn't met as something that may settle in the next minutes.
  await backdate(24 * 60 * 60_000);
  const refusal = { path: 'ConfirmPayment_V2', how: 'answer', body: { Code: 'failure' }, times: 99 } as const;
  server.world.troubles = [refusal];
  // Each look is a fresh start of the app. The first one reports the refusal, the second stays
  // silent, so the telling must be remembered beyond a sign-in.
  const look = async () => {
    await signIn();
    vi.mocked(go).mockClear();
    store.dispatch(requestPendingOrders());
    await until(() => !store.getState().paymentReducer.pendingOrdersLoading);
    return pages();
  };
  expect(await look()).toEqual(['unsuccessfully_call_center']);
  expect(await look()).toEqual([]);
  // The payment hasn't been forgotten after the report: once the service accepts it, the order is
  // booked and the receipt follows.
  server.world.troubles = [];
  await look();
  await until(() => isPaid() && pages().includes('SuccessPayment'));
});

test('two payments that came through while the app was closed: a receipt, and an alert for the other one', async () => {
  await buy();
  await fill();
  await buy();
  // The list is read once before the loop, so both orders are paid even if it is replaced
  // meanwhile.
  for (const order of store.getState().paymentReducer.pendingOrders ?? []) await choose('kb', order);
  for (const { attempts } of orders())
    await fetch(`${server.url}/demo/payments/${attempts[0]?.ref}/pay`, { method: 'POST' });
  await signIn();
  vi.mocked(go).mockClear();
  // The receipt is a page: the other payment is told there.
  vi.mocked(go).mockImplementationOnce((name) => show(name));
  store.dispatch(requestPendingOrders());
  await until(() => pages().length && store.getState().globalReducer.alert);
  expect(pages()).toEqual(['SuccessPayment']);
  // One payment is told by a page and the other by an alert, but both have to be booked.
  expect(orders().map(({ booked }) => booked)).toEqual([true, true]);
});

test('both banks may take their time: who has just paid gets a receipt', async () => {
  await buy();
  await fill();
  await buy();
  const [first, second] = store.getState().paymentReducer.pendingOrders ?? [];
  await choose('kb', first);
  await choose('vud', second);
  for (const { attempts } of orders())
    await fetch(`${server.url}/demo/payments/${attempts[0]?.ref}/pay`, { method: 'POST' });
  const slow = {
    path: 'inquiryPaymentByRefNo',
    how: 'late',
    times: 99,
    // A getter, so that each question waits for 5,500 true milliseconds of its own. A single
    // promise would delay the first question, and the later ones would find it already resolved.
    get until() {
      return new Promise((answer) => real(answer, 5500));
    },
  } as const;
  server.world.troubles = [slow];
  await comeBack('kb');
  // The customer comes back from one bank while the other is just as slow, and must still get the
  // receipt and not a page for a payment that failed.
  expect([...new Set(pages())]).toEqual(['SuccessPayment']);
  await until(() => orders().every(({ booked }) => booked));
});

test('a page of a bank that was left holds nothing up; a silent bank does, for a quarter of an hour', async () => {
  await buy();
  await choose('vud');
  // The bank answers that nothing was paid on the page that was left, so the QR code opens at
  // once.
  await choose('qr');
  expect(pages().at(-1)).toBe('thaiqr_payment');
  vi.mocked(go).mockClear();
  const silence = () => {
    // The path names one bank only, so the other keeps answering. It is set again further down,
    // because the failures may be used up by then.
    server.world.troubles = [{ path: 'vud-dso/api/v1/me/inquiryPaymentByRefNo', how: 'fail', times: 9 }];
  };
  silence();
  await choose('qr');
  expect(pages()).toEqual([]);
  const [note] = await notes();
  // The time of day at which the wait ends, in hours and minutes: a payment begun at 10:00 gives
  // 10:15. The alert must name the bank and, after it, this time.
  const end = new Date(Number(note?.at) + 900_000).toTimeString().slice(0, 5);
  expect(store.getState().globalReducer.alert?.message).toMatch(new RegExp(`วีอุด.*${end}`));
  await backdate(900_000);
  silence();
  await choose('qr');
  expect(pages()).toEqual(['thaiqr_payment']);
});

test('K PLUS holds up other ways to pay as long as the bank says, and a minute more', async () => {
  await buy();
  await choose('kb');
  await answerBank('wait');
  // Asks for a QR code with the bank's own deadline set to the given moment. Thirty seconds past
  // it the order is still held, and 61 seconds past it is free, which places the limit at sixty
  // seconds after the deadline.
  const chooseAfter = async (timeoutAt: number) => {
    vi.mocked(go).mockClear();
    const body = { data: { responseCode: '02', timeoutAt: new Date(timeoutAt).toISOString() } };
    server.world.troubles = [{ path: 'inquiryPaymentByRefNo', how: 'answer', body, times: 9 }];
    // The order service has a limit of its own.
    for (const attempt of orders()[0]?.attempts ?? []) attempt.until = 0;
    await choose('qr');
    return pages();
  };
  expect(await chooseAfter(Date.now() - 30_000)).toEqual([]);
  expect(await chooseAfter(Date.now() - 61_000)).toEqual(['thaiqr_payment']);
});

// how says what happens to the change itself: with drop it is carried out and its answer lost,
// with cut it never takes effect. The list that is asked afterwards decides what is told: the
// change if it shows there, the lost connection if it doesn't, and in Thai that nobody knows yet
// if the list can't be read.
test.each<[Trouble['how'], list: Trouble['how'] | 'fine', channel: string, told: string | undefined]>([
  ['drop', 'fine', '2', undefined],
  // The list is a moment behind.
  ['drop', 'answer', '2', undefined],
  ['cut', 'fine', '', 'การเชื่อมต่อ'],
  ['drop', 'fail', '2', 'ยังไม่ทราบ'],
])(
  'direct debit whose answer is lost (%s, its list: %s) is told as the order has it',
  async (how, list, channel, told) => {
    await buy();
    vi.mocked(go).mockClear();
    server.world.troubles = [{ path: 'ChangePaymentV2', how, times: 1 }];
    const body = { InquirySubscriptionOrder_Pending_V2Result: [unpaidOrder()] };
    // Only the row with a stale list brings a body, the order as it was before the change. For the
    // other rows this is false, and spreading false adds nothing.
    const late = list === 'answer' && { body };
    if (list !== 'fine') server.world.troubles.push({ path: 'PendingPayment_V2', how: list, ...late, times: 1 });
    await choose('ats');
    expect(pages()).toEqual(told ? [] : ['confirm_payment']);
    expect(orders()[0]?.channel).toBe(channel);
    if (told) expect(store.getState().globalReducer.alert?.message).toContain(told);
  },
);

test.each([
  ['as it is', 'Direct debit ATS'],
  ['as it was before', ''],
])('whether another account will be debited, no list tells (%s): after a lost answer nobody knows', async (_, way) => {
  await buy();
  await choose('ats');
  // The order already says direct debit. After the lost answer the list would read the same
  // whether or not the account has changed, so it proves nothing, and the alert must say so
  // instead of opening the confirmation.
  const order = { ...unpaidOrder(), PaymentChannel_EN: way };
  vi.mocked(go).mockClear();
  server.world.troubles = [{ path: 'ChangePaymentV2', how: 'drop', times: 1 }];
  await choose('ats', order);
  expect(store.getState().globalReducer.alert?.message).toContain('ยังไม่ทราบ');
  expect(pages()).toEqual([]);
});

test('a connection that goes right after an order only delays its payment', async () => {
  server.world.troubles = [{ path: 'PendingPayment_V2', how: 'hang', after: 2, times: 1 }];
  const buying = buy();
  // The order has been made and the question after it is left hanging, so the connection breaks
  // exactly between the order and its payment page.
  await until(() => orders().length > 0 && server.world.troubles.length === 0);
  store.dispatch(internetConnectionChanged(false));
  await new Promise((resolve) => real(resolve, 200));
  store.dispatch(internetConnectionChanged(true));
  await buying;
  // The purchase waits for the connection and then goes on to the payment by itself, because the
  // customer has an order that needs it.
  expect(pages()).toEqual(['Main2', 'SelectBank']);
});

test('what was pressed without a connection is told at once, and neither paid nor ordered when it comes back', async () => {
  const { selectedFunds } = dashboard();
  await buy();
  vi.mocked(go).mockClear();
  const told = () => store.getState().globalReducer.alert?.message;
  server.world.troubles = [{ path: 'ChangePaymentV2', how: 'hang', times: 1 }];
  server.world.calls = [];
  // Not awaited yet: the connection has to go while the request is on its way.
  const choosing = choose('ats');
  await until(() => server.world.calls.some(({ path }) => path.includes('ChangePaymentV2')));
  store.dispatch(internetConnectionChanged(false));
  try {
    await choosing;
    // The direct debit had gone out, so its fate is unknown. The payment chosen afterwards never
    // left the phone, and is told as a matter of the connection.
    expect(told()).toContain('ยังไม่ทราบ');
    store.dispatch(resetAlert());
    await choose('kb');
    expect(told()).toContain('การเชื่อมต่อ');
    expect((await checkAmount(selectedFunds[0] as Fund, 5000)).verdict).toBe('failed');
  } finally {
    // In finally, so a failed expectation doesn't leave the shared store offline for all the tests
    // after it.
    store.dispatch(internetConnectionChanged(true));
  }
  // Gives anything that was kept back a moment to go out after the reconnection. No page and no
  // change of the channel proves that nothing was.
  await new Promise((resolve) => real(resolve, 200));
  expect(pages()).toEqual([]);
  expect(orders()[0]?.channel).toBe('');
});

test('a bank that is refused by the order service says why', async () => {
  await buy();
  // An order number that the server doesn't have, so its refusal arrives with a reason, shown in
  // Thai as an order that can't be found.
  await choose('vud', { ...unpaidOrder(), OrderId: '1' });
  expect(store.getState().globalReducer.alert?.message).toBe('ไม่พบรายการนี้');
  // Cleared once it is told, or the same refusal could show again with the next payment.
  expect(store.getState().paymentReducer.paymentRefusal).toBeNull();
});

test('the service keeps what waits in the bank’s app, is never written unread, and forgets what has ended', async () => {
  const stored = () => JSON.parse(person().storage.payment ?? '{}').pendingPayments as { transactionNo: string }[];
  await buy();
  await choose('kb');
  await answerBank('wait');
  store.dispatch(handleKBankPendingPayment());
  // The payment is stored once for each of the two funds of the order, which gives the test two
  // entries to remove separately.
  await until(() => stored()?.length === 2);
  const [first, second] = stored();
  server.world.troubles = [{ path: 'remoteStorage/payment', how: 'fail', times: 1 }];
  // Two removals at once, and the first reading of the list fails. Without a list nothing may be
  // written, so the first removal is skipped and its entry stays, while the second finds the list
  // readable again.
  store.dispatch(removePendingPaymentByTransactionId(first?.transactionNo ?? ''));
  store.dispatch(removePendingPaymentByTransactionId(second?.transactionNo ?? ''));
  await until(() => stored().length < 2);
  expect(stored()).toEqual([first]);
  // Nor is what other phones have begun written over because of one odd answer.
  server.world.calls = [];
  server.world.troubles = [{ path: 'remoteStorage/payment', how: 'answer', status: 204, times: 1 }];
  store.dispatch(removePendingPaymentByTransactionId(second?.transactionNo ?? ''));
  await until(() => server.world.calls.some(({ method, path }) => method === 'PUT' && path.endsWith('payment')));
  // A 204 isn't an empty list. Writing after it would have erased the entry that is still there,
  // perhaps one of another phone.
  expect(stored()).toEqual([first]);
  await answerBank('pay');
  await loadPortfolio();
  await until(() => isPaid() && stored().length === 0);
});

test('a payment that another phone has begun is confirmed by this one', async () => {
  await buy();
  await choose('kb');
  await answerBank('wait');
  store.dispatch(handleKBankPendingPayment());
  await until(() => person().storage.payment);
  // Leaves only what the service keeps. This phone then has neither a note nor the order in its
  // list, and must confirm the payment from the stored entry and clear it afterwards.
  await storage.remove('topupflow');
  await answerBank('pay');
  // It has never seen the order, and what was paid stands in no list of unpaid ones.
  store.dispatch(receivePendingOrders([]));
  await loadPortfolio();
  await until(() => isPaid() && person().storage.payment === '{"pendingPayments":[]}');
});

test('a direct debit at once pays the order that stands, each fund under its own number', async () => {
  const fund = dashboard().selectedFunds;
  await buy();
  const lines = fund.map(({ fund_no, amount }) => ({ fundNo: fund_no, amount, effectiveDate: '' }));
  // Called first with an account that isn't approved, then with a real one. The refusal must leave
  // the order standing, so that the second call can pay it.
  const debit = async (bankAccountNo: string) => {
    const body = { atsPayment: { bankCode: '014', bankAccountNo }, cart: lines };
    store.dispatch(makeAtsPayment({ body, bankName: 'VUD', fund, fromTopUp: false, isTopup: false }));
    await until(() => store.getState().globalReducer.alert?.message && !store.getState().paymentReducer.isAtsLoading);
  };
  await debit('0');
  expect(store.getState().globalReducer.alert?.message).toContain('ยังไม่ได้รับอนุมัติ');
  await debit(bookOf(person()).accounts[0]?.BankAccountNo ?? '');
  await until(() => pages().includes('SuccessPayment'));
  expect(orders().map(({ booked }) => booked)).toEqual([true]);
  for (const { fundNo, transNo } of orders()[0]?.lines ?? []) {
    // Each fund has to show its own transaction. Pairing the two lists by position could give both
    // the wrong number without anything else failing.
    expect(dashboard().transactionDetails[fundNo]?.transactionNo).toBe(String(transNo));
  }
});

test('a page is the bank’s by its host alone, and the form for it carries no markup of others', () => {
  const before = config.KBANK_HOST;
  config.KBANK_HOST = 'bank.example';
  const own = ['https://bank.example', 'https://pay.BANK.example:8443/a?b'];
  // Each of these contains the bank's name without being its host: as the end of a longer name, as
  // a path, as the user name before the @, and before a backslash, which the URL parser reads as a
  // slash.
  const others = [
    'https://notbank.example/',
    'https://other.example/bank.example',
    'https://bank.example:1@other.example/',
    'https://other.example\\.bank.example/',
  ];
  const found = [...own, ...others].filter(isBankPage);
  // Put back before the expectation, so the changed host doesn't reach other tests when it fails.
  config.KBANK_HOST = before;
  expect(found).toEqual(own);

  // An address with a quotation mark and a value that would close its tag. The form is parsed like
  // a browser would, and must come out with the address unchanged and a single field whose name
  // and value are the text itself.
  const [address, value] = ['https://bank.example/?a=1&b="', '"><script>'];
  const { forms } = new DOMParser().parseFromString(getHTML({ [value]: value }, address), 'text/html');
  expect(forms[0]?.getAttribute('action')).toBe(address);
  expect([...new FormData(forms[0])]).toEqual([[value, value]]);
});

test('a QR bill has three returns and is paid once; direct debits are booked by the bank’s day', async () => {
  await buy();
  await choose('qr');
  const { OrderId, UnitholderId } = unpaidOrder();
  // The four parts are parted by carriage returns, and the amount is 5,000 + 2,000 with two
  // decimals and no comma.
  expect(await billOf(OrderId)).toBe(`|010555500012300\r${UnitholderId}\r${OrderId}\r7000.00`);
  await choose('ats');
  expect(go).toHaveBeenLastCalledWith('confirm_payment', { dataFromPaymentChannel: [UnitholderId, OrderId] });
  const bench = (path: string) => fetch(`${server.url}/demo/${path}`, { method: 'POST' });
  expect((await bench(`bills/${OrderId}`)).status).toBe(200);
  expect((await bench(`bills/${OrderId}`)).status).toBe(409);
  // Direct debit was chosen after the bill was made, but the bill has been paid since. The bank's
  // run must therefore find nothing left to debit.
  expect(await (await bench('directDebits')).json()).toEqual({ debited: 0 });
});

test('the page of a paid bill stays until the service says what became of the order', async () => {
  await buy();
  const order = unpaidOrder();
  await choose('qr');
  show('thaiqr_payment', { data: order });
  vi.mocked(go).mockClear();
  await fetch(`${server.url}/demo/bills/${order.OrderId}`, { method: 'POST' });
  // The payment is known before the order can be read. The page of the code stays during the two
  // failures, and a single receipt follows once the service answers.
  server.world.troubles = [{ path: 'InquiryOrdersV2', how: 'fail', times: 2 }];
  store.dispatch(followPaidOrder(order));
  await until(() => pages().length);
  expect(pages()).toEqual(['successfuly_qrpayment']);
});

test('a list that lacks an unpaid order makes no receipt, however often it comes empty', async () => {
  await buy();
  const order = unpaidOrder();
  show('thaiqr_payment', { data: order });
  vi.mocked(go).mockClear();
  // Empty answers while the order is unpaid. An order that is gone from the list could have been
  // paid, so the app must tell such silence from a real list: the request ends with an error, and
  // the order stays in the store.
  server.world.troubles = [{ path: 'PendingPayment_V2', how: 'answer', status: 204, times: 4 }];
  store.dispatch(returnedToApp());
  await until(() => requestPendingOrders.error(store.getState()));
  expect(unpaidOrder()).toEqual(order);
  // Empties the list by hand. Following the order now has to bring it back from the server, and
  // not take its absence for a payment.
  store.dispatch(receivePendingOrders([]));
  store.dispatch(followPaidOrder(order));
  await until(unpaidOrder);
  expect(pages()).toEqual([]);
});

test('orders are told to their owner alone', async () => {
  const other = server.world.person('ploy');
  const params = { inquiry_orders: { OrderId: '', UnitholderId: other.unitholderId } };
  // Uses fetch directly, so the headers are exactly those given here and the app adds no token.
  const statusWith = async (headers: Record<string, string>) =>
    (await fetch(server.url + ordersPaths.inquiryOrders, { method: 'PUT', headers, body: JSON.stringify(params) }))
      .status;
  expect(await statusWith({})).toBe(401);
  // The token is valid but belongs to somebody else, hence 403, whereas the request without one
  // gets 401.
  expect(await statusWith({ Authorization: `Bearer ${server.world.grant(person()).access_token}` })).toBe(403);
});

test('the cart is checked fund by fund, and an amount before it enters the cart', async () => {
  server.world.calls = [];
  expect(await checkCart()).toBe('fine');
  const [first] = dashboard().selectedFunds;
  store.dispatch(changeFundAmount(first?.fund_no ?? '', 1));
  expect(await checkCart()).toBe('refused');
  // Two checks of a cart with two funds make four questions. The second check doesn't stop the
  // count early, although one fund is refused.
  expect(server.world.calls.filter(({ path }) => path.includes('validatePreOrder'))).toHaveLength(4);
  server.world.troubles = [{ path: 'validatePreOrder', how: 'fail', times: 1 }];
  expect(await checkCart()).toBe('failed');
  server.world.troubles = [{ path: 'validatePreOrder', how: 'answer', times: 1, body: { data: {} } }];
  // An answer without content counts as a failed check and not as consent, just like the failing
  // service before it.
  expect(await checkCart()).toBe('failed');

  const named = (code: string) =>
    dashboard().allFunds.find(({ fund_code }) => fund_code[0] === `VARNEL ${code}`) as Fund;
  const verdict = async (code: string, amount: number) => (await checkAmount(named(code), amount)).verdict;
  expect(await verdict('INFRA', 100_000)).toBe('fine');
  // One satang more than the amount that was fine. The limit itself is still allowed.
  expect(await verdict('INFRA', 100_000.01)).toBe('limit');
  expect(await verdict('OLDCLASS', 5000)).toBe('invalidFund');
  expect(await verdict('NODATE', 5000)).toBe('noDate');
  // The service says what there is to accept, whatever the fund is called.
  const risk = async (code: string) => (await checkAmount(named(code), 5000)).risk;
  expect(await risk('USDCASH')).toMatchObject({ acceptRiskLevelStatus: 'N', acceptRiskFxStatus: 'Y' });
  expect(await risk('STFI')).toMatchObject({ acceptRiskLevelStatus: 'N', acceptRiskFxStatus: 'N' });
});

test('the summary needs the provident fund’s token, and a failure leaves no loader on', async () => {
  // Signs in one person after another and returns whether the summary ended with an error. Each
  // call clears the recorded pages, so a page belongs to the person asked last.
  const ask = async (name: string) => {
    const found = server.world.person(name);
    // Whoever was here before has logged out.
    await persistor.purge();
    await sessionCredentials.set(found);
    store.dispatch(setToken(server.world.grant(found)));
    store.dispatch(setUser({ id: found.id, userId: found.id, username: found.username }));
    show('Portfolio');
    vi.mocked(go).mockClear();
    store.dispatch(requestPortfolioSummary());
    // Waiting for the loader is itself part of the test: if a failure left it on, this would never
    // end.
    await until(() => !dashboard().summaryLoading);
    return requestPortfolioSummary.error(store.getState()) !== undefined;
  };
  expect(await ask('ploy')).toBe(false);
  expect(dashboard().portfolioSummary?.data.map(({ accountType }) => accountType)).toEqual(['MF', 'PVD']);
  expect(await ask('pakorn')).toBe(true);
  // pakorn gets an error but no page, while mali is led to one that says the identity could not be
  // verified. The two cases must not be confused.
  expect(pages()).toEqual([]);
  await ask('mali');
  expect(pages()).toEqual(['unsuccessfully_verify']);
});

test('a cancelled order shows as such only when the service has cancelled it', async () => {
  const order = bookOf(person()).orders.find(({ transCode }) => transCode === 'RED') as Transaction;
  // The day's run of another test has carried it out.
  order.statusCode = 1;
  // Reads the history that the app holds, not the order on the server, since the test is about
  // what the customer is shown.
  const status = () =>
    store.getState().dashboardReducer.transactionHistory?.data.find(({ transNo }) => transNo === order.transNo)
      ?.statusDesc;
  store.dispatch(getTransactionHistory(0));
  await until(status);
  const before = status();
  const cancel = () => {
    const { carryOut } = operations.cancle_pending ?? {};
    // Hands over a copy, so the app doesn't share an object with the demo server, where a change
    // by one would show at the other.
    return carryOut && runWorkers(carryOut, { data: { ...order } }).toPromise();
  };
  // The service fails and the order stays. The text of the status must not change on the mere
  // attempt.
  server.world.troubles = [{ path: 'cancelOrderRedemption', how: 'fail', times: 1 }];
  await cancel();
  expect(status()).toBe(before);
  // Nor does an answer without a word cancel anything: the orders tell.
  server.world.troubles = [{ path: 'cancelOrderRedemption', how: 'fail', status: 200, body: { data: {} }, times: 1 }];
  await cancel();
  expect(status()).toBe(before);
  // Here the service does cancel the order and only its reply is without content. The two answers
  // are alike in saying nothing, so it is the state of the order, asked for afterwards, that
  // decides.
  server.world.troubles = [{ path: 'cancelOrderRedemption', how: 'answer', body: { data: null }, times: 1 }];
  await cancel();
  expect(status()).toBe('Cancel');
});
