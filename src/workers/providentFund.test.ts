import { expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { runWorkers, store } from '@/store';
import { requestPortfolioSummary } from '@/store/slices/dashboard';
import { navigated } from '@/store/slices/navigation';
import { setUserRefNo } from '@/store/slices/session';
import type { Trouble } from '../../backend/world';
import { demo } from '../../tests/demo';
import { getPVDPortfolioSaga, portfolioSummarySaga } from './providentFund';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();

const signIn = (name: string) => sessionCredentials.set(server.signIn(name));

type Row = [name: string, reference: string, path: string, code: string, isShown?: boolean, how?: Trouble['how']];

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
  const value = pvd_portfolio ? pvd_portfolio.api_portfolio.data.totalAmount : '';
  expect(value).toBe(isShown ? 1_284_310.42 : '');
});

test.each([
  ['no figures', {}, false],
  [
    'no lists',
    {
      totalAmount: 2,
      totalContribAmt: 1,
      totalCollectAmt: 1,
      totalPrnAmt: 2,
      totalBnfAmt: 0,
      ytdReturn: 0,
      policy_New: null,
    },
    true,
  ],
])('a portfolio with %s', async (_, data, isShown) => {
  await signIn('ploy');
  server.world.troubles = [{ path: 'portfolio_V2', how: 'answer', times: 1, body: { value: 200, data } }];
  await runWorkers(getPVDPortfolioSaga).toPromise();
  const { isPvdLoadingFail, pvd_portfolio } = store.getState().dashboardReducer;
  expect([!isPvdLoadingFail, Boolean(pvd_portfolio)]).toEqual([isShown, isShown]);
});

test('the history ends with the newest day, whatever order it comes in', async () => {
  await signIn('ploy');
  const [first, last] = ['2026-10-31', '2026-11-30'].map((asofDate) => ({ asofDate, totalAmount: 1 }));
  const body = { value: 200, data: [last, null, first] };
  server.world.troubles = [{ path: 'assetMemberHistory', how: 'answer', times: 1, body }];
  await runWorkers(getPVDPortfolioSaga).toPromise();
  const { pvd_portfolio } = store.getState().dashboardReducer;
  expect(pvd_portfolio).toMatchObject({ api_assetMemberHistory: { data: [first, last] } });
});

test('who has no reference hears of it once, and only in front of the portfolio; nothing goes on loading', async () => {
  await signIn('mali');
  vi.mocked(go).mockClear();
  const told = [];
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
