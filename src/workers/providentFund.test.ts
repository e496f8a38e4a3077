import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { config } from '@/platform/config';
import { sessionCredentials } from '@/platform/secrets';
import { persistor, runWorkers, store } from '@/store';
import { requestPortfolioSummary } from '@/store/slices/dashboard';
import { setToken, setUser, setUserRefNo } from '@/store/slices/session';
import { startServer } from '../../backend/server';
import { getPortfolioToken, portfolioSummarySaga } from './providentFund';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
});
afterAll(() => server.close());
beforeEach(() => persistor.purge());

async function signIn(name: string) {
  const person = server.world.people.find(({ username }) => username.startsWith(name));
  if (!person) throw new Error(`Nobody is called ${name}.`);
  store.dispatch(setToken(server.world.grant(person)));
  store.dispatch(setUser({ id: person.id, username: person.username }));
  await sessionCredentials.set(person);
}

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
