import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { config } from '@/platform/config';
import { persistor, runWorkers, store } from '@/store';
import { changeLanguage, storeActivityLog } from '@/store/slices/global';
import { requestCountries, requestPostcode } from '@/store/slices/reference';
import { startServer } from '../../backend/server';
import { watcherSaga } from '.';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn() }));

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
  runWorkers(watcherSaga);
});
afterAll(() => server.close());

const lists = () => store.getState().editReducer;
const thailand = () => lists().countries.find(({ code }) => code === '77')?.name;

test('a list arrives, and a failure ends the wait and keeps what was there', async () => {
  store.dispatch(requestCountries());
  expect(lists().retrievingCountries).toBe(true);
  await vi.waitFor(() => expect(thailand()).toBe('ไทย'), 5000);
  server.world.troubles = [{ path: '/countries', how: 'fail', times: 1 }];
  store.dispatch(requestCountries());
  await vi.waitFor(() => expect(lists().retrievingCountries).toBe(false));
  expect(thailand()).toBe('ไทย');
});

test('a worker that fails takes no other one along, and a purge starts them afresh', async () => {
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  store.dispatch(storeActivityLog(undefined as never));
  await vi.waitFor(() => expect(reported).toHaveBeenCalled());
  reported.mockRestore();
  store.dispatch(requestCountries());
  await vi.waitFor(() => expect(thailand()).toBe('ไทย'));
  await persistor.purge();
  expect(lists().countries).toEqual([]);
  store.dispatch(requestCountries());
  await vi.waitFor(() => expect(thailand()).toBe('ไทย'));
});

test('post codes of a form without a province are not asked for', async () => {
  store.dispatch(requestPostcode(null, '', '1001', 'Personal Details'));
  await vi.waitFor(() => expect(lists().retrievingPostcodes).toBe(false));
  expect(server.world.calls.some(({ path }) => path.includes('postCodes'))).toBe(false);
});

test('after a change of language the lists come in the new one', async () => {
  store.dispatch(changeLanguage('english'));
  await vi.waitFor(() => expect(thailand()).toBe('Thailand'));
  await vi.waitFor(() => expect(lists().genders.length).toBeGreaterThan(1));
});
