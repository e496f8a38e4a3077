/*
 * Drives the real store and its workers against a backend started on this machine, and checks how
 * a customer with a unitholder number gets an account for the app. Dispatched actions pass through
 * the workers to the server, and the tests read the outcome from the state, the server's own
 * record of calls and codes, and the mocked navigation. Store and server are shared by all the
 * tests, so each one begins with the customer's details already looked up. The language is not set
 * back between tests.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go, reset } from '@/navigation/go';
import { config } from '@/platform/config';
import { webPlatformPaths } from '@/services/conversion/webPlatform';
import { identity } from '@/services/session/identity';
import { runWorkers, store, until } from '@/store';
import {
  requestAccountCreationAndOTPVerificationFernlink as create,
  requestFernlinkOTP,
  requestFernlinkUserDetails,
  setInitialDetailsFernlink,
  setUserPasswwordFernlink,
} from '@/store/slices/fernlink';
import { changeLanguage, resetAlert } from '@/store/slices/global';
import { navigated } from '@/store/slices/navigation';
import { setUser } from '@/store/slices/session';
import { startServer } from '../../backend/server';
import type { Trouble } from '../../backend/world';
import { watcherSaga } from '.';

// Vitest lifts this above the imports, so the workers get these mocks too, and their page changes
// can be read as plain calls.
vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const lek = { unitHolderIDValue: '1100098517', nationalID: '1100000000245', dateOfBirth: '14 March 1984' };

let server: Awaited<ReturnType<typeof startServer>>;
const known = () => store.getState().fernlinkReducer;
const pages = () => vi.mocked(go).mock.calls.map(([page]) => page);
/**
 * Waits until all three flags are down at the same moment. It can only tell a finished request
 * from one not yet begun if the dispatch itself raises the flag.
 */
const isQuiet = () =>
  until(
    ({ fernlinkReducer: now }) =>
      !now.loading_requestUserDetails && !now.loading_otpRequest && !now.loading_otpVerification,
  );
/**
 * The actions go out back to back with one wait at the end, so a later one can meet the worker of
 * an earlier one still running.
 */
const does = async (...actions: Parameters<typeof store.dispatch>[0][]) => {
  for (const action of actions) store.dispatch(action);
  await isQuiet();
};
const lastCode = () => server.world.codes.at(-1)?.digits ?? '';
/**
 * Puts the digits in the spaced form, so 1234 becomes "1 - 2 - 3 - 4". The table of lost answers
 * sends them plain, so both forms are tried.
 */
const inGroups = (code: string) => [...code].join(' - ');

beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
  runWorkers(watcherSaga);
});
afterAll(() => server.close());
beforeEach(async () => {
  server.world.counted.clear();
  server.world.troubles = [];
  server.world.calls = [];
  store.dispatch(navigated({ routes: [{ key: 'F', routeName: 'Fernlink' }], index: 0 }));
  // The last test makes this customer active, so the status is put back before the details are
  // asked for.
  Object.assign(server.world.person('lek'), { status: 'User not found' });
  await does(setInitialDetailsFernlink(lek), requestFernlinkUserDetails(lek));
  while (store.getState().globalReducer.alert) store.dispatch(resetAlert());
  // Cleared last, so that page changes made by the setup itself don't count in a test.
  vi.mocked(go).mockClear();
  vi.mocked(reset).mockClear();
});

test('another day or card is told as wrong, and so are too many tries', async () => {
  store.dispatch(changeLanguage('thai'));
  for (const wrong of [{ dateOfBirth: '15 มีนาคม 1984' }, { nationalID: '1100000000067' }]) {
    await does(requestFernlinkUserDetails({ ...lek, ...wrong }));
    // The setup had already filled these details in, so null shows that a failed lookup also
    // removes the earlier answer.
    expect(known().userDetails_Fernlink).toBeNull();
    expect(store.getState().globalReducer.alert?.title).toMatch(/^ข้อมูลไม่ตรงกับที่มีอยู่ในระบบ/);
  }
  for (let tries = 0; tries < 10; tries++)
    await does(requestFernlinkUserDetails({ ...lek, dateOfBirth: '1 May 1984' }));
  // Even the right details are refused now, after the two wrong lookups above and ten more.
  await does(requestFernlinkUserDetails(lek));
  expect(known().userDetails_Fernlink).toBeNull();
  expect(pages()).toEqual([]);
});

test('nobody gets the account by signing up with its address', async () => {
  const ask = (path: string, init?: RequestInit) => fetch(server.url + path, init);
  const known = await ask('/thB2C/CheckIfEmailExists?email=lek@example.com');
  expect(await known.json()).toEqual({ isDBPresent: 'true', isOktaPresent: 'true' });
  const body = JSON.stringify({ email: 'lek@example.com', password: 'Thief2026', firstName: 'Lek', subject: '' });
  expect((await ask('/thB2C/v2/CreateUserEmailNotification', { method: 'POST', body })).status).toBe(400);
});

test('an account is made with the code of the SMS and a password, which is asked for once', async () => {
  expect(known().userDetails_Fernlink).toEqual({ mobile: '0861234xxx', email: 'le***@example.com' });
  // The day was picked in English.
  store.dispatch(changeLanguage('thai'));
  await does(requestFernlinkOTP());
  const late = server.world.codes.at(-1);
  await does(create({ otp: inGroups(lastCode()) }));
  expect(pages()).toEqual(['VerifyFernlink', 'TermsFernlink']);
  // Confirming the code must not create anything yet: the request for the account waits for the
  // password.
  const requests = () => server.world.calls.filter(({ path }) => path === '/gateway/api/user').length;
  expect(requests()).toBe(0);

  // Makes the code sixteen minutes old in the server's own record, so it has expired by the time
  // the password is there.
  if (late) late.sentAt -= 16 * 60_000;
  await does(setUserPasswwordFernlink({ password: 'Sukjai2026' }), create());
  expect(pages().at(-1)).toBe('VerifyFernlink');
  expect(store.getState().globalReducer.alert?.title).toMatch(/หมดอายุ/);
  expect(reset).not.toHaveBeenCalled();

  await does(requestFernlinkOTP());
  // One that can't be sent leaves the last one good.
  server.world.troubles = [{ path: 'generateOTP', how: 'fail', times: 1 }];
  // Built before the failing request goes out, so it holds the earlier code. No password is set
  // again: the one given before the expiry must still serve. The pair stands for a double press,
  // which may send one request only.
  const twice = [create({ otp: inGroups(lastCode()) }), create()];
  server.world.calls = [];
  await does(requestFernlinkOTP(), ...twice);
  expect(requests()).toBe(1);
  expect(reset).toHaveBeenCalledWith('SuccessFernlink');
  expect(known()).toMatchObject({ password_Fernlink: null, requestAccountCreationResponse: {} });
  // The next customer on this phone finds empty fields.
  expect([known().unitHolderID_Fernlink, known().nationalID_Fernlink, known().dateOfBirth_Fernlink]).toEqual([
    '',
    '',
    '',
  ]);
  // Signing in proves that the server really has the account with this password, whatever the
  // state says.
  expect((await identity.signIn('lek@example.com', 'Sukjai2026')).access_token).toBeDefined();
});

test.each<[string, Omit<Trouble, 'path' | 'times'>, boolean]>([
  ['dropped', { how: 'drop' }, true],
  ['empty', { how: 'answer', status: 204 }, true],
  ['null', { how: 'null' }, true],
  ['none, since nothing was done', { how: 'fail' }, false],
])('whether the account was made is looked up where the answer is %s', async (_, trouble, isMade) => {
  await does(requestFernlinkOTP());
  await does(setUserPasswwordFernlink({ password: 'Sukjai2026' }));
  // It strikes once, so a second attempt reaches the server undisturbed.
  server.world.troubles = [{ path: 'POST /gateway/api/user', times: 1, ...trouble }];
  await does(create({ otp: lastCode() }));
  expect(store.getState().globalReducer.alert?.type).toBe(isMade ? 'info' : 'error');
  // Else the same page tries again with all that it had.
  if (!isMade) await does(create());
  // A made account leads to the sign-in and an unmade one to success after the retry, with a
  // single reset either way.
  expect(vi.mocked(reset).mock.calls).toEqual([[isMade ? 'Login' : 'SuccessFernlink']]);
});

test('who has got an account meanwhile is led to the sign-in, not to another code', async () => {
  // The details were looked up while no account existed, so the change is first noticed when the
  // code is requested.
  Object.assign(server.world.person('lek'), { status: 'ACTIVE' });
  await does(requestFernlinkOTP());
  expect([pages(), vi.mocked(reset).mock.calls]).toEqual([[], [['Login']]]);
  expect(store.getState().globalReducer.alert?.type).toBe('info');
  // Nothing of the customer who is signed in here stays for them.
  store.dispatch(setUser({ id: 'another', access_token: 'theirs' }));
  // The spy only records, and requests still reach the server.
  const asked = vi.spyOn(globalThis, 'fetch');
  store.dispatch(setInitialDetailsFernlink(lek));
  store.dispatch(requestFernlinkOTP());
  await vi.waitFor(() => expect(store.getState().auth.id).toBe(''));
  const request = asked.mock.calls.find(([url]) => String(url).endsWith(webPlatformPaths.requestCode));
  const headers = new Headers(request?.[1]?.headers);
  // Had no request been found, the headers would be empty and the check of userid would fail, so
  // this can't pass by accident.
  expect([headers.get('Authorization'), headers.get('userid')]).toEqual([null, expect.stringMatching(/^[0-]+$/)]);
  asked.mockRestore();
  expect(store.getState().globalReducer.alert?.type).toBe('info');
});
