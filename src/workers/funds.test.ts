/*
 * Drives the real store and its workers against a demo server, and checks funds, filters, cart,
 * portfolio and orders. Each test dispatches what a page would, waits until the state shows the
 * result, and compares the state or the customer's stored data. Troubles pushed into the server's
 * world make chosen calls fail, answer oddly or lose their answer. The workers are started once,
 * before the first test, and must run before anything is dispatched.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import type { Id } from '@/services/types';
import { fundCategoryTable } from '@/shared/texts/fundCategories';
import { store } from '@/store';
import { fundsAreUnavailable, isFilterActiveSelector } from '@/store/selectors';
import * as dashboard from '@/store/slices/dashboard';
import * as funds from '@/store/slices/funds';
import { changeLanguage } from '@/store/slices/global';
import { navigated } from '@/store/slices/navigation';
import { receiveData } from '@/store/slices/profile';
import { saveRiskLevel } from '@/store/slices/riskQuiz';
import { demo, runAllWorkers } from '../../tests/demo';

// Pages don't open here; a test can ask instead whether go was called.
vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();
beforeAll(async () => {
  // Set before the workers start, so that the first list already has this size. Tests below rely
  // on more than 50 funds.
  server.world.fundCount = 60;
  await runAllWorkers();
});

const state = () => store.getState();
const list = () => state().fundsReducer;
const cart = () => state().dashboardReducer;
/**
 * Looks again and again until the value is truthy, and fails the test if that takes too long.
 */
const until = (test: () => unknown) => vi.waitFor(() => expect(test()).toBeTruthy());
/**
 * By default one call fails, so the next one to the same path succeeds.
 */
const fail = (path: string, times = 1) => server.world.troubles.push({ path, how: 'fail', times });
/** The service does its work, and answers something else. */
const answer = (path: string, body?: object) =>
  server.world.troubles.push({ path, how: 'answer', status: body ? 200 : 204, body, times: 1 });
/**
 * Counts the alert that is shown together with those that wait behind it. With none shown, the
 * empty place is filtered out.
 */
const alerts = () => {
  const { alert, waitingAlerts } = state().globalReducer;
  return [alert, ...waitingAlerts].filter(Boolean).length;
};

const signIn = (name: string) => {
  const person = server.signIn(name);
  // The server's sign-in alone doesn't tell the store who the customer is.
  store.dispatch(receiveData({ name: 'unitholderId', data: person.unitholderId }));
  return person;
};
const load = async () => {
  store.dispatch(funds.requestFunds());
  // This works only because the request raises the flag during the dispatch. Raised later, the
  // first look would already pass.
  await until(() => !list().requestingFunds);
};
const fundNamed = (code: string) => {
  const fund = cart().allFunds.find((each) => each.fund_code[0] === `VARNEL ${code}`);
  // A wrong code ends the test with its name, not with an undefined fund somewhere further on.
  if (!fund) throw new Error(`There is no ${code}.`);
  return fund;
};
const option = (id: string) => {
  const found = fundCategoryTable.find((each) => each.id === id);
  if (!found) throw new Error(`There is no option ${id}.`);
  return found;
};
/** What the filter page does when its choice is applied. */
const applyFilter = async (dividend: string) => {
  const chosen = [option(dividend)];
  store.dispatch(funds.setDividendFilterList(chosen));
  // The choice goes to the store and to the request alike. The wait below ends with filterLoading,
  // whether the filter worked or failed.
  store.dispatch(funds.requestFundsFromFilter({ categories: chosen }));
  store.dispatch(funds.setFilteredCategories(chosen));
  await until(() => !list().filterLoading);
};

test('one bad moment takes no fund away, and a first load that fails says so', async () => {
  // Only the first load meets the failure; the second one brings the funds.
  fail('searchFundsByFundCategory');
  await load();
  expect(fundsAreUnavailable(state())).toBe(true);
  await load();
  expect(fundsAreUnavailable(state())).toBe(false);
  const all = list().funds.length;
  expect(all).toBeGreaterThan(50);
  // Without a body this is a 204: the call succeeds but carries no list, and the known funds have
  // to stay.
  answer('searchFundsByFundCategory');
  await load();
  expect([list().funds.length, cart().allFunds.length]).toEqual([all, all]);
});

test('a customer sees the oldest fund first, and what they hold', async () => {
  signIn('mali');
  // The list doesn't wait long for what is held. On a busy machine that comes with another load.
  await vi.waitFor(async () => {
    await load();
    expect(cart().portfolio.map(({ fundCode }) => fundCode)).toContain('VARNEL GTECH');
  });
  // A fund without a date counts as an empty text, which sorts before every date.
  const began = list().funds.map(({ inception_date }) => inception_date ?? '');
  // Sorts a copy, because sort changes the array it is called on and the comparison would then
  // prove nothing.
  expect(began).toEqual([...began].sort());
});

test('a filter outlives a reload and a change of period, and leaves the catalogue whole', async () => {
  await load();
  const all = cart().allFunds.length;
  await applyFilter('9');
  const paying = list().fundsFromFilter.length;
  expect(paying).toBeGreaterThan(0);
  expect(paying).toBeLessThan(all);
  // Both the new period and the load after it must keep the filtered list as it was.
  store.dispatch(funds.filterByYear(4));
  await load();
  expect([list().fundsFromFilter.length, cart().allFunds.length]).toEqual([paying, all]);

  store.dispatch(funds.setDividendFilterList([]));
  // A request without categories brings the whole catalogue back into the filtered list.
  store.dispatch(funds.requestFundsFromFilter());
  await until(() => !list().filterLoading);
  expect(list().fundsFromFilter).toHaveLength(all);
});

test('a filter that fails gives way to the one before it', async () => {
  await load();
  await applyFilter('9');
  // What the first filter gave is remembered, because the second one is going to fail.
  const { fundsFromFilter } = list();
  fail('searchFundsByFundCategory');
  await applyFilter('10');
  expect(list().fundsFromFilter).toEqual(fundsFromFilter);
  // The chosen option has to go back as well as the list, or the page would show option 10 over
  // the funds of option 9.
  expect(list().fundDividendFilterList).toEqual([option('9')]);
  expect(list().filteredValue).toEqual([option('9')]);
  expect(alerts()).toBe(1);
});

// Each row has a mode, a risk level and the check that applies. Mode 3 follows the risk level:
// with level 2 the riskiest fund listed has 4, and with level 0 nothing is listed.
test.each([
  [2, 0, ['recommended']],
  [3, 2, ['up to 4']],
  [3, 0, ['none']],
])('mode %i with risk level %i lists the same after a reload', async (mode, level, [shown]) => {
  store.dispatch(saveRiskLevel(level));
  store.dispatch(funds.setFundListMenu(mode));
  await load();
  const { fundsFromFilter } = list();
  if (shown === 'none') expect(fundsFromFilter).toEqual([]);
  else expect(fundsFromFilter.length).toBeGreaterThan(0);
  if (shown === 'recommended') expect(fundsFromFilter.every(({ recommend }) => recommend === 1)).toBe(true);
  // Asks for exactly 4, so a list that stops short of the limit fails as well as one that exceeds
  // it.
  if (shown === 'up to 4') expect(Math.max(...fundsFromFilter.map(({ risk_level }) => risk_level))).toBe(4);
});

test('a search finds names and codes, whole names in Thai too, and stays within the filter', async () => {
  await load();
  const found = async (text: string) => {
    store.dispatch(funds.requestFundsFromSearch(text));
    // The last result stays undefined if no search list was ever set, which the comparisons below
    // would catch.
    await until(() => !list().searchLoading);
    return list().fundsFromSearch?.map(({ fund_code }) => fund_code[0]);
  };
  expect(await found('gtech')).toEqual(['VARNEL GTECH']);
  expect(await found('วาร์เนล เทคโนโลยี')).toEqual(['VARNEL GTECH']);
  // An empty text finds nothing, not everything.
  expect(await found('')).toEqual([]);
  await applyFilter('9');
  // The same search found the fund a moment ago. It isn't among those of filter 9, so now nothing
  // is found.
  expect(await found('gtech')).toEqual([]);
});

test('a chart or holdings that fail end their wait and touch no list', async () => {
  await load();
  fail('getFundGraph');
  fail('getTopHolding');
  store.dispatch(funds.getPerformanceChartData(23, funds.chartRange.sinceInception));
  store.dispatch(funds.receiveFundHoldings(23));
  // The flag must come down after a failure too, or the chart would wait for ever.
  await until(() => !list().chartLoading);
  expect(list().funds.length).toBeGreaterThan(50);
  // The failure was for one call only, so the same fund gets its chart on the second request.
  store.dispatch(funds.getPerformanceChartData(23, funds.chartRange.threeYears));
  await until(() => list().chartData[23]?.length === 37);
});

test('a change of language clears the filter and renames the cart', async () => {
  // Emptied so that the cart holds nothing but the fund chosen below.
  signIn('mali').storage = {};
  await load();
  store.dispatch(dashboard.requestSelectFund({ ...fundNamed('GOLD'), amount: 5000 }));
  await until(() => cart().selectedFunds.length);
  await applyFilter('9');
  store.dispatch(changeLanguage('english'));
  // Checked without waiting: the filter has to be gone as soon as the language changes. The new
  // names come later, from the server.
  expect(isFilterActiveSelector(state())).toBe(false);
  await until(() => cart().selectedFunds[0]?.fund_name === 'Varnel Gold');
  await until(() => !list().requestingFunds && list().funds[0]?.fund_name.startsWith('Varnel'));
  // Only the name may change; the amount and the effective date belong to the customer's choice.
  expect(cart().selectedFunds[0]).toMatchObject({ amount: 5000, effectiveDate: expect.any(String) });
  // The store is shared by the tests of this file, so the language is put back.
  store.dispatch(changeLanguage('thai'));
});

// Cart

const stored = (person: { storage: Record<string, string> }): { fundNo: Id; amount: number }[] =>
  JSON.parse(person.storage.cart ?? '[]');

test('the stored cart comes back with what was chosen meanwhile; nothing is written before it could be read', async () => {
  const emma = signIn('emma');
  const before = stored(emma);
  // So many failures outlast each attempt to read the cart until the troubles are cleared.
  fail('remoteStorage/cart', 99);
  store.dispatch(dashboard.getRemoteCart());
  await load();
  store.dispatch(dashboard.requestSelectFund({ ...fundNamed('GOLD'), amount: 7000 }));
  await until(() => cart().selectedFunds.length === 1 && !cart().cartLoading.length);
  // The fund chosen meanwhile is in the cart but not stored. Writing it now would replace a stored
  // cart that nobody has read yet.
  expect(stored(emma)).toEqual(before);

  // With the troubles gone, the next load can read the stored cart and join it with the fund
  // chosen meanwhile, hence one more than before.
  server.world.troubles = [];
  await load();
  await until(() => cart().selectedFunds.length === before.length + 1);
  await until(() => stored(emma).length === before.length + 1);
  store.dispatch(dashboard.unselectFund(1));
  await until(() => stored(emma).length === before.length);
  // The count alone would not tell which fund was taken out. This shows that the one chosen during
  // the failure was stored and stays.
  expect(stored(emma)).toContainEqual({ fundNo: fundNamed('GOLD').fund_no, amount: 7000 });
});

test('a fund that only a failed call kept out stays stored, one that is no longer sold does not come back', async () => {
  const ploy = signIn('ploy');
  // Fund 47 is no longer sold. Fund 23 is, but the failing call for its effective date keeps it
  // out for now.
  ploy.storage.cart = JSON.stringify([
    { fundNo: 47, amount: 1000 },
    { fundNo: 23, amount: 2000 },
  ]);
  fail('orderEffectiveDate');
  store.dispatch(dashboard.getRemoteCart());
  await load();
  // One fund is left to restore, and no fund is still being loaded. Only then does the next choice
  // cause a write that can be judged.
  await until(() => cart().cartToRestore?.length === 1 && !cart().cartLoading.length);
  store.dispatch(dashboard.requestSelectFund({ ...fundNamed('BOND'), amount: 3000 }));
  await until(() => stored(ploy).some(({ fundNo }) => fundNo === 6));
  // The write holds the new fund and the one still to be restored, though that isn't in the cart
  // yet. Fund 47 is gone for good.
  expect(stored(ploy)).toEqual([
    { fundNo: 6, amount: 3000 },
    { fundNo: 23, amount: 2000 },
  ]);
  // Another load tries fund 23 again, and this time its date comes.
  await load();
  await until(() => cart().selectedFunds.some(({ fund_no }) => fund_no === 23));
  expect(cart().selectedFunds).toHaveLength(2);
});

test.each([
  ['NODATE', undefined],
  ['GOLD', { data: {} }],
  ['GOLD', { message: 'No.', errorDetails: null }],
  // No worker can do anything with it.
  ['GOLD', { message: 'No.', errorDetails: [null] }],
])('a fund without an effective date, %s with %j, does not enter the cart, and its wait ends', async (code, body) => {
  signIn('mali').storage = {};
  await load();
  // The first row has no body and gets the server's own answer for that fund.
  if (body) answer('orderEffectiveDate', body);
  // Silences what is logged when a worker fails at an answer, which is expected here.
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  store.dispatch(dashboard.requestSelectFund({ ...fundNamed(code), amount: 5000 }));
  await until(() => !cart().cartLoading.length);
  await until(alerts);
  reported.mockRestore();
  // Nothing in the cart and exactly one alert: the customer is told, but not twice.
  expect([cart().selectedFunds, alerts()]).toEqual([[], 1]);
});

// Portfolio

test.each([
  ['order/api/v1/me/portfolio', undefined],
  ['order/api/v1/me/portfolio', { data: [null] }],
  ['funds/api/v1/portfolio', undefined],
])('%s with %j: what a customer holds is unknown, not nothing', async (path, body) => {
  signIn('mali');
  const loadPortfolio = async () => {
    store.dispatch(dashboard.requestPortfolio());
    await until(() => !cart().loading);
    // Gives three things: whether loading failed, how many funds are held, and whether the chart
    // has a label.
    return [cart().portfolioFailed, cart().purchasedFunds.length, cart().chartLabel !== null];
  };
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  answer(path, body);
  // The count of 0 comes with the failed flag, which tells it apart from a customer who holds
  // nothing.
  expect(await loadPortfolio()).toEqual([true, 0, false]);
  reported.mockRestore();
  // The trouble was for one call, so a second request recovers: three funds, and the flag is down
  // again.
  expect(await loadPortfolio()).toEqual([false, 3, true]);
});

test.each([
  ['niran', false],
  ['mali', true],
])('404 for the holdings of %s is a failure: %j', async (name, portfolioFailed) => {
  signIn(name);
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The answer is the same for both customers, so the difference must come from what else is known
  // of them. It is repeated so that further attempts meet it too.
  server.world.troubles = [{ path: 'order/api/v1/me/portfolio', how: 'fail', status: 404, times: 9 }];
  store.dispatch(dashboard.requestPortfolio());
  await until(() => !cart().loading);
  expect(cart()).toMatchObject({ portfolioFailed });
  reported.mockRestore();
});

// Checks and orders

test('a failed risk check leaves no answer, and keeps the confirmation of a top-up closed', async () => {
  signIn('mali');
  await load();
  const fund = fundNamed('BALINC');
  store.dispatch(dashboard.requestValidateRiskLevel({ fundNo: 23, transCode: 'SUB' }));
  // A check that passes comes first. Without it, the null expected below could simply be the
  // initial value.
  await until(() => cart().validatedRiskLevelResponse?.acceptRiskLevelStatus === 'Y');

  fail('validateRiskLevel');
  store.dispatch(dashboard.topUpValidation({ fund, amount: '1234.5' }));
  await until(alerts);
  // The alert may come before the loading ends, so both are awaited before the state is compared.
  await until(() => !cart().topUpValidationLoading);
  expect(cart()).toMatchObject({ validatedRiskLevelResponse: null, requestingSwitchValidateRiskLevel: false });
  expect(go).not.toHaveBeenCalled();
  store.dispatch(dashboard.topUpValidation({ fund, amount: '1234.5' }));
  // The second attempt passes the check and opens the confirmation, with the amount 1234.5 written
  // as 1,234.50.
  await vi.waitFor(() =>
    expect(go).toHaveBeenCalledWith('ConfirmTopUp', expect.objectContaining({ fund, amount: '1,234.50' })),
  );
});

test('an order is cancelled when the service says so, and only then', async () => {
  const mali = signIn('mali');
  store.dispatch(navigated({ routes: [{ key: 'home', routeName: 'Main2' }], index: 0 }));
  // Read anew at each call, since the order in the store changes during the test.
  const order = () => cart().transactions[12]?.[0];
  const cancel = () =>
    store.dispatch(dashboard.cancelTransaction({ transNo: order()?.transNo ?? 0, transCode: 'SUB', fundNo: 12 }));
  store.dispatch(dashboard.requestTransactions(12));
  await until(order);
  // A pending payment for this order is stored, to see whether it goes with the order or stays.
  mali.storage.payment = JSON.stringify({
    pendingPayments: [{ bankCode: '004', refNo: 'R1', transactionNo: order()?.transNo }],
  });
  fail('cancelOrderSubscription');
  cancel();
  // The wait for the alert alone could end while the cancellation is still marked as running.
  await until(() => alerts() && !cart().cancellingTransactionNo);
  // A refused cancellation leaves the order's status and its payment as they were.
  expect(order()?.statusCode).toBe(0);
  expect(mali.storage.payment).toContain('R1');
  // It is cancelled, and the answer gets lost.
  server.world.troubles.push({ path: 'cancelOrderSubscription', how: 'drop', times: 1 });
  cancel();
  // Since the answer is lost, the worker learns from the list of orders that this one is
  // cancelled, and only then removes the payment.
  await until(() => order()?.statusCode === 4 && !mali.storage.payment?.includes('R1'));
  // Still the one alert of the first attempt: the lost answer raised none.
  expect(alerts()).toBe(1);
});
