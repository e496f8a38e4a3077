import { expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { runWorkers, store } from '@/store';
import { requestPortfolioSummary } from '@/store/slices/dashboard';
import { setUserRefNo } from '@/store/slices/session';
import { demo } from '../../tests/demo';
import { getPortfolioToken, portfolioSummarySaga } from './providentFund';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();

const signIn = (name: string) => sessionCredentials.set(server.signIn(name));

test.each([
  ['ploy', '', '', ''],
  ['pakorn', '', '', '[PO05]'],
  ['pakorn', 'PVD1', '', '[PO01]'],
  ['ploy', 'PVD1', 'B2cPvd/token', '[PO01-1]'],
  ['ploy', '', 'Verify_V2', '[PO04-1]'],
  ['mali', '', '', '[PO04]'],
])('the token for %s with reference "%s", "%s" dropped, ends with "%s"', async (name, reference, path, code) => {
  await signIn(name);
  store.dispatch(setUserRefNo(reference));
  server.world.troubles = path ? [{ path, how: 'drop', times: 99 }] : [];
  await runWorkers(getPortfolioToken).toPromise();
  const { auth, dashboardReducer } = store.getState();
  expect(dashboardReducer).toMatchObject({ pvd_loading: false, isPvdLoadingFail: code !== '' });
  expect(dashboardReducer.messageErrorPortfolio.match(/\[.*/)?.[0] ?? '').toBe(code);
  expect(Boolean(auth.portfolio_token)).toBe(code === '');
});

test('who has no reference is sent to the call centre, and nothing goes on loading', async () => {
  await signIn('mali');
  store.dispatch(requestPortfolioSummary());
  await runWorkers(portfolioSummarySaga).toPromise();
  expect(go).toHaveBeenCalledWith('unsuccessfully_verify');
  expect(store.getState().dashboardReducer.summaryLoading).toBe(false);
});
