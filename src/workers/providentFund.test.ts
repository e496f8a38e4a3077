/*
 * Runs the provident-fund and summary sagas against a demo backend and checks what they leave in
 * the store. A test signs a customer in, lists in `server.world.troubles` how requests are to go
 * wrong, runs a saga to its end and reads the state. The store and the server are shared by the
 * tests, so several cases build on what an earlier load in the same test left there, and their
 * steps can't be reordered.
 */
import { expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { allUnitholders } from '@/services/pvd/providentFund';
import { runWorkers, store } from '@/store';
import { getMemberCode, getUnitholderMF, getUnitholderPVD } from '@/store/selectors';
import { requestPortfolioSummary } from '@/store/slices/dashboard';
import { navigated } from '@/store/slices/navigation';
import { setUserRefNo } from '@/store/slices/session';
import type { Trouble } from '../../backend/world';
import { demo } from '../../tests/demo';
import { getPVDPortfolioSaga, portfolioSummarySaga } from './providentFund';

// Vitest hoists this above the imports, so the sagas get the mock too: opening a page is only
// recorded.
vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();

const signIn = (name: string) => sessionCredentials.set(server.signIn(name));

type Row = [name: string, reference: string, path: string, code: string, isShown?: boolean, how?: Trouble['how']];

// A dropped connection has no status, and its code ends in `-1`; a request that fails with a
// status keeps the plain code. The last row loses only the history: `getAssetMemberHistory` puts a
// message but leaves `isPvdLoadingFail` alone, so the portfolio still shows beside its error.
test.each<Row>([
  ['ploy', '', '', '', true],
  ['pakorn', '', '', '[PO05]'],
  ['pakorn', 'PVD1', '', '[PO01]'],
  ['ploy', 'PVD1', 'B2cPvd/token', '[PO01-1]'],
  ['ploy', 'PVD1', 'B2cPvd/token', '[PO01]', false, 'fail'],
  ['ploy', '', 'Users/Verify_V2', '[PO04-1]'],
  ['ploy', '', 'Users/Verify_V2', '[PO04]', false, 'fail'],
  ['mali', '', '', '[PO04]'],
  ['ploy', '', 'portfolio_V2', '[PO02-1]'],
  ['ploy', '', 'assetMemberHistory', '[PO03-1]', true],
])('the portfolio of %s with reference "%s", "%s" failing, ends with "%s"', async (...row) => {
  const [name, reference, path, code, isShown = false, how = 'drop'] = row;
  await signIn(name);
  store.dispatch(setUserRefNo(reference));
  server.world.troubles = path ? [{ path, how, times: 99 }] : [];
  await runWorkers(getPVDPortfolioSaga).toPromise();
  const { pvd_portfolio, messageErrorPortfolio, ...flags } = store.getState().dashboardReducer;
  expect(flags).toMatchObject({ pvd_loading: false, isPvdLoadingFail: !isShown });
  expect(messageErrorPortfolio.match(/\[.*/)?.[0] ?? '').toBe(code);
  // The empty string stands for no portfolio at all, which keeps it apart from a total of 0.
  const value = pvd_portfolio ? pvd_portfolio.api_portfolio.data.totalAmount : '';
  expect(value).toBe(isShown ? 1_284_310.42 : '');
});

type Given = [what: string, data: unknown, times: number, totalAmount?: number, others?: 'history' | 'summary'];
// `times` decides how long the odd answer lasts. With 1, asking again gets the real total; with 9,
// the empty answer is believed and counts as 0. Where the history or the summary knows of money,
// the portfolio is there but its total is undefined, since 0 would contradict them.
test.each<Given>([
  ['nothing for once', null, 1, 1_284_310.42],
  ['nothing at all', null, 9, 0],
  ['nothing, where its history knows of money,', null, 9, undefined, 'history'],
  ['nothing, where the summary knows of money,', null, 9, undefined, 'summary'],
  ['empty lists alone', { policy_Current: null, planDetails: [] }, 9, 0],
  ['most of it unknown', { totalAmount: 2, ytdReturn: null, policy_New: null }, 9, 2],
])('a portfolio with %s shows, and nothing takes it away again', async (_, data, times, totalAmount, others) => {
  await signIn('ploy');
  // The summary has to be in the store before the portfolio is asked for, or there is nothing to
  // contradict the empty answer.
  if (others === 'summary') await runWorkers(portfolioSummarySaga).toPromise();
  server.world.troubles = [{ path: 'portfolio_V2', how: 'answer', times, body: { value: 200, data } }];
  if (others !== 'history') {
    server.world.troubles.push({ path: 'assetMemberHistory', how: 'answer', times: 9, body: { value: 200, data: [] } });
  }
  await runWorkers(getPVDPortfolioSaga).toPromise();
  const { isPvdLoadingFail, pvd_portfolio } = store.getState().dashboardReducer;
  expect(isPvdLoadingFail).toBe(false);
  expect(pvd_portfolio ? pvd_portfolio.api_portfolio.data.totalAmount : '').toBe(totalAmount);
  // `after: 1` lets one request through before the empty answers begin. This second load must
  // leave the portfolio of the first as it was.
  server.world.troubles = [{ path: 'B2cPvd/', how: 'answer', times: 9, after: 1, body: { value: 200, data: null } }];
  await runWorkers(getPVDPortfolioSaga).toPromise();
  expect(store.getState().dashboardReducer).toMatchObject({ isPvdLoadingFail: false, pvd_portfolio });
});

test('a portfolio keeps what an answer leaves out, and loses what it says is gone', async () => {
  await signIn('ploy');
  const load = async (...data: object[]) => {
    server.world.troubles = data.map((each) => ({
      path: 'portfolio_V2',
      how: 'answer',
      times: 1,
      body: { value: 200, data: each },
    }));
    await runWorkers(getPVDPortfolioSaga).toPromise();
    const { pvd_portfolio } = store.getState().dashboardReducer;
    return pvd_portfolio ? pvd_portfolio.api_portfolio.data : undefined;
  };
  // Null says nothing about a field, while an empty list says that its content is gone. So the
  // same answer gives only the total at first, but after a full load it changes the total and
  // keeps the rest.
  const silent = { totalAmount: 5, totalBnfAmt: null, policy_Current: null, policy_New: null, planDetails: null };
  expect(await load(silent)).toEqual({ totalAmount: 5 });
  // Without arguments there are no troubles, and the demo's full portfolio comes in.
  const known = await load();
  expect(known?.policy_Current?.length).toBeGreaterThan(0);
  expect(await load(silent)).toEqual({ ...known, totalAmount: 5 });
  expect(await load({ ...silent, policy_New: [] })).toEqual({ ...known, totalAmount: 5, policy_New: [] });
});

test('a summary that leaves out an account, or its worth, takes no known figures away', async () => {
  await signIn('ploy');
  const load = async (worth: Record<string, number | null | undefined>) => {
    const data = Object.entries(worth).map(([accountType, totalAmout]) => ({ accountType, totalAmout }));
    server.world.troubles = [{ path: 'summaryPortfolio', how: 'answer', times: 1, body: { chart: [], data } }];
    await runWorkers(portfolioSummarySaga).toPromise();
    const { portfolioSummary } = store.getState().dashboardReducer;
    return Object.fromEntries(portfolioSummary?.data.map((each) => [each.accountType, each.totalAmout]) ?? []);
  };
  // None of these loses a known worth, so each is stored as it comes. A null for PVD is accepted
  // here because no figure for it was known yet.
  for (const news of [{}, { MF: 1 }, { MF: 1, PVD: null }, { MF: 1, PVD: 2 }]) expect(await load(news)).toEqual(news);
  // An answer that lacks a known worth is dropped whole: `{ MF: 3 }` lacks the 2 of PVD, so MF
  // stays at 1 as well.
  for (const less of [{ MF: 3 }, {}, { MF: 3, PVD: null }]) expect(await load(less)).toEqual({ MF: 1, PVD: 2 });
  // Zero is a worth, unlike null, so nothing is lost and both figures are replaced.
  expect(await load({ MF: 3, PVD: 0 })).toEqual({ MF: 3, PVD: 0 });
});

const funds = { unitholderType: 'MF', unitholderId: '1100300127', unitholderNo: null };
const membership = { unitholderType: 'PVD', unitholderId: '7981311', unitholderNo: '7981311-0157' };
// The three values are the member's number, the member code and the mutual-fund account. Null
// means that the list has no such account; the holes of `Array(3)` match undefined, which means
// not known. One incomplete entry leaves the whole list unused, even the funds beside it.
test.each([
  ['lacks the membership', [funds], [null, null, funds.unitholderId]],
  ['lacks the mutual funds', [membership], [membership.unitholderNo, membership.unitholderId, null]],
  ['lacks the number of a member', [funds, { ...membership, unitholderNo: null }], Array(3)],
  ['lacks a kind', [{ ...funds, unitholderType: null }], Array(3)],
])('a list that %s takes no account away, and the next customer gets none of it', async (_, data, found) => {
  const accounts = async (answers: boolean) => {
    server.world.troubles = answers ? [{ path: 'customerUnitholders', how: 'answer', times: 9, body: { data } }] : [];
    await allUnitholders();
    return [getUnitholderPVD, getMemberCode, getUnitholderMF].map((read) => read(store.getState()));
  };
  await signIn('ploy');
  expect(await accounts(true)).toEqual(found);
  const known = await accounts(false);
  expect(known).toEqual([membership.unitholderNo, membership.unitholderId, funds.unitholderId]);
  // The incomplete list comes again, now against known accounts, and must not remove them. For the
  // next customer it counts as it did at first.
  expect(await accounts(true)).toEqual(known);
  await signIn('mali');
  expect(await accounts(true)).toEqual(found);
});

test('each visit has a token of its own, and another where the fund takes it no more; else its reason stands', async () => {
  await signIn('ploy');
  const visit = async (...troubles: Partial<Trouble>[]) => {
    server.world.troubles = troubles.map((each) => ({
      path: 'portfolio_V2',
      how: 'fail',
      status: 403,
      times: 1,
      ...each,
    }));
    await runWorkers(getPVDPortfolioSaga).toPromise();
    const { isPvdLoadingFail, messageErrorPortfolio } = store.getState().dashboardReducer;
    return isPvdLoadingFail ? messageErrorPortfolio : store.getState().auth.portfolio_token;
  };
  // The empty object takes the defaults, a single 403 from the portfolio. That visit still ends
  // with a token, because a new one is fetched and the question repeated.
  const tokens = [await visit(), await visit(), await visit({})];
  expect(new Set(tokens).size).toBe(3);
  expect(tokens).toEqual(Array(3).fill({ access_token: expect.any(String) }));
  const reason = { times: 9, body: { data: 'Closed today' } };
  // The first token is granted, the portfolio refuses, and the second token fails. The customer
  // then reads the fund's own words, not the code of the failed token.
  expect(await visit(reason, { path: 'B2cPvd/token', after: 1, times: 9 })).toBe('Closed today');
});

test('the history ends with the newest day, whatever order it comes in', async () => {
  await signIn('ploy');
  const [first, last] = ['2026-10-31', '2026-11-30'].map((asofDate) => ({ asofDate, totalAmount: 1 }));
  // Newest first, with a null between: the points must come out by ascending date and without the
  // null.
  const body = { value: 200, data: [last, null, first] };
  server.world.troubles = [{ path: 'assetMemberHistory', how: 'answer', times: 1, body }];
  await runWorkers(getPVDPortfolioSaga).toPromise();
  const { pvd_portfolio } = store.getState().dashboardReducer;
  expect(pvd_portfolio).toMatchObject({ api_assetMemberHistory: { data: [first, last] } });
});

test('who has no reference hears of it once, and only in front of the portfolio; nothing goes on loading', async () => {
  await signIn('mali');
  // The mock is shared with the tests above, whose calls would otherwise be counted here.
  vi.mocked(go).mockClear();
  const told = [];
  // The cart is no home page, so nothing is told there, and the customer isn't noted as told
  // either. The first portfolio visit opens the page and notes them; the second stays silent. That
  // note lives in the saga's module, so an earlier summary for mali on a home page would upset
  // these counts.
  for (const routeName of ['Cart', 'Portfolio', 'Portfolio']) {
    store.dispatch(navigated({ index: 0, routes: [{ key: routeName, routeName }] }));
    store.dispatch(requestPortfolioSummary());
    await runWorkers(portfolioSummarySaga).toPromise();
    told.push(vi.mocked(go).mock.calls.length);
    expect(store.getState().dashboardReducer.summaryLoading).toBe(false);
  }
  expect(told).toEqual([0, 1, 1]);
  expect(go).toHaveBeenCalledWith('unsuccessfully_verify');
});
