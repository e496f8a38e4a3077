import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { config } from '@/platform/config';
import { reasonOf } from '@/services/answer';
import { identity } from '@/services/session/identity';
import { persistor, runWorkers, store, until } from '@/store';
import { startForm } from '@/store/slices/form';
import { changeLanguage } from '@/store/slices/global';
import { requestLanguageList } from '@/store/slices/languageSelection';
import { getOnBoardingOTP_Transaction, getOnBoardingOtp } from '@/store/slices/onboarding';
import { requestCancelRSP } from '@/store/slices/orderWizards';
import { changePayment } from '@/store/slices/payment';
import {
  requestCountries,
  requestDataForContactOrOccupationsForm,
  requestDistricts,
  requestPostcode,
} from '@/store/slices/reference';
import { requestChangePassword, setToken, setUser, toggleAuthLoader } from '@/store/slices/session';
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

const whyNot = () => requestCountries.error(store.getState());

test.each<[body: unknown, told: string]>([
  [{ message: 'Closed.' }, 'Closed.'],
  [{ data: {} }, 'เซิร์ฟเวอร์'],
])('a list arrives. After %j the wait ends, the list stays, and the page can tell why', async (body, told) => {
  store.dispatch(requestCountries());
  expect([lists().retrievingCountries, whyNot()]).toEqual([true, undefined]);
  await vi.waitFor(() => expect(lists().retrievingCountries).toBe(false), 5000);
  expect(thailand()).toBe('ไทย');
  server.world.troubles = [{ path: '/countries', how: 'answer', body, times: 1 }];
  store.dispatch(requestCountries());
  await vi.waitFor(() => expect(lists().retrievingCountries).toBe(false));
  expect(whyNot()).toContain(told);
  expect(thailand()).toBe('ไทย');
});

test('a worker that fails ends its request and takes no other one along, and a purge starts them afresh', async () => {
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Half a letter has no place in an address.
  store.dispatch(requestDistricts(null, '\ud800'));
  await vi.waitFor(() => expect(requestDistricts.error(store.getState())).toBeDefined());
  expect([lists().retrievingDistricts, reported.mock.calls.length]).toEqual([false, 1]);
  reported.mockRestore();
  store.dispatch(requestCountries());
  await vi.waitFor(() => expect(thailand()).toBe('ไทย'));
  await persistor.purge();
  expect(lists().countries).toEqual([]);
  store.dispatch(requestCountries());
  await vi.waitFor(() => expect(thailand()).toBe('ไทย'));
});

test('what was pressed while its worker could not be fetched is told at once, and not done later', async () => {
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  const isLost = () => {
    throw new Error('There is no connection.');
  };
  const files = ['./planOrders', './payment', './otp', './passwords'];
  for (const file of files) vi.doMock(file, isLost);
  store.dispatch(requestCancelRSP({ orderNo: '1' } as never));
  await vi.waitFor(() => expect(store.getState().globalReducer.alert?.message).toBe(reasonOf()));
  expect(requestCancelRSP.error(store.getState())).toBeDefined();
  store.dispatch(changePayment({ order: {}, channel: 'kb' } as never));
  await vi.waitFor(() => expect(store.getState().paymentReducer.changingPayment).toBe(false));

  const waits = ({ auth, onboardingReducer } = store.getState()) => [
    onboardingReducer.requestOTP,
    onboardingReducer.loadingTransaction,
    auth.loading,
  ];
  // The page before the mail has left its loader on.
  store.dispatch(toggleAuthLoader(true));
  store.dispatch(requestChangePassword({ email: 'mali@example.com' }));
  store.dispatch(getOnBoardingOtp(''));
  store.dispatch(getOnBoardingOTP_Transaction(''));
  expect(waits()).toEqual([true, true, true]);
  await vi.waitFor(() => expect(waits()).toEqual([false, false, false]));
  for (const file of files) vi.doUnmock(file);
  reported.mockRestore();
});

test('post codes of a form without a province are not asked for', async () => {
  store.dispatch(requestPostcode(null, '', '1001', 'Personal Details'));
  await vi.waitFor(() => expect(lists().retrievingPostcodes).toBe(false));
  expect(server.world.calls.some(({ path }) => path.includes('postCodes'))).toBe(false);
});

test.each([
  [{ name: 'companyProvince', data: '83' }, 'occupationsDistrict', '8301'],
  [{ name: 'contactDistrict', data: '1001', extraData: { province: '10' } }, 'contactPostCodes', '10200'],
  [{ name: 'district', data: '1001', form: 'Work' }, 'occupationsPostCodes', '10200'],
] as const)('the choice %j fills %s', async (request, list, first) => {
  store.dispatch(startForm('Work', { province: { code: '10' } }));
  store.dispatch(requestDataForContactOrOccupationsForm({ ...request, loading: 'field' }));
  await vi.waitFor(() => expect(lists().loading).toBe(false));
  expect(lists()[list][0]?.code).toBe(first);
});

test('the list of languages comes from an address of its own', async () => {
  config.LANGUAGE_LIST = `${server.url}/demo/languages`;
  store.dispatch(requestLanguageList());
  await vi.waitFor(() => expect(store.getState().languageSelectionReducer.language_list).toHaveLength(2));
});

test('after a change of language the lists come in the new one, also those of the addresses, and no wait is left', async () => {
  const answer = await identity.signIn('mali@example.com', 'Varnel2026');
  store.dispatch(setToken(answer));
  store.dispatch(setUser({ id: identity.keep(answer)?.customerId }));
  store.dispatch(changeLanguage('english'));
  await until((state) => state.dashboardReducer.loading);
  await vi.waitFor(() => expect(store.getState().dashboardReducer.loading).toBe(false));
  expect(thailand()).toBe('Thailand');
  expect(lists().districts[0]?.name).toBe('Phra Nakhon');
  expect(lists().banks.length).toBeGreaterThan(1);
  expect(store.getState().onboardingReducer.banks.length).toBeGreaterThan(1);
});
