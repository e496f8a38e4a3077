/*
 * Drives the account and password workers against a backend started in the same process, with the
 * real store and only navigation mocked. A test usually dispatches an action, then polls the
 * store, the recorded pages or the server's world until the outcome shows. Entries in
 * world.troubles make chosen requests go wrong, which is how lost and refused answers are played
 * through. One server and one store serve the whole file, so a test that changes a shared
 * customer's password may have to put it back for those after it.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { config } from '@/platform/config';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { toldBirthDateKey } from '@/services/account-opening/onboardingStorage';
import { changePasswordOf } from '@/services/credentials/passwordChange';
import { runWorkers, store } from '@/store';
import { resetAlert } from '@/store/slices/global';
import { requestTokenForChangePassword } from '@/store/slices/resetPassword';
import {
  checkEmail,
  createUser,
  login,
  passwordConfirm,
  requestChangePassword,
  sendOTPAction,
  setNewPassword,
  setToken,
  setUser,
  softOnboardingPasswordConfirmation,
} from '@/store/slices/session';
import { prove } from '../../backend/proofs';
import { startServer } from '../../backend/server';
import { watcherSaga } from '.';

// Vitest hoists this above the imports, so the workers get the mocks too. No page really opens; go
// only records its name and parameters.
vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn(), backFrom: vi.fn() }));

let server: Awaited<ReturnType<typeof startServer>>;
// The endpoint is known only once the server listens, so it is set before the workers start.
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
  runWorkers(watcherSaga);
});
afterAll(() => server.close());
// A page recorded by the test before would satisfy opened() at once, and an old alert would pass
// for a new one.
beforeEach(() => {
  vi.mocked(go).mockClear();
  while (store.getState().globalReducer.alert) store.dispatch(resetAlert());
});

const known = (name: string) => server.world.people.find(({ email }) => email === name);
const alerted = () => store.getState().globalReducer.alert;
/**
 * Finds the page anywhere among the calls since the last mockClear, not just as the latest one.
 */
const opened = (page: string) =>
  vi.waitFor(() => expect(vi.mocked(go).mock.calls.map(([name]) => name)).toContain(page));
/**
 * A page can open before its saga has lowered the loaders in its finally block. Tests wait here
 * before they dispatch again or check that nothing more was said.
 */
const idle = () =>
  vi.waitFor(() => {
    const { auth, resetPasswordReducer, onboardingReducer } = store.getState();
    expect([auth.loading, resetPasswordReducer.loading, onboardingReducer.loading]).toEqual([false, false, false]);
  });

test('an account is made once, its mail confirms it, and too many mails are refused', async () => {
  const account = { email: 'new@example.com', password: 'Varnel2026' };
  // Written without an address; after the creation it has to be found under the key of this
  // account's address.
  await storage.write('birthDate', '05-03-1990');
  store.dispatch(createUser(account));
  await opened('SuccessEmail');
  expect(await storage.read(toldBirthDateKey(account.email))).toBe('05-03-1990');
  const [, shown] = vi.mocked(go).mock.calls.find(([page]) => page === 'SuccessEmail') ?? [];
  const [mail] = server.world.inbox;
  expect(mail?.title).toContain(`VR${(shown as { refcode: string }).refcode})`);
  // Covers the parameters of every recorded page, so the password can't travel along with any of
  // them.
  expect(JSON.stringify(vi.mocked(go).mock.calls)).not.toContain(account.password);
  // Consent and device may be recorded after the page has opened, hence the polling.
  await vi.waitFor(() => expect(known(account.email)?.consents).toEqual({ 1: '1' }));
  await vi.waitFor(() => expect(known(account.email)?.devices).toHaveLength(1));

  store.dispatch(createUser(account));
  await opened('SecureYourAccount');
  await idle();
  // The creation sent mail 1, so four repeats bring the inbox to 5. The request after those has to
  // end at Rate_Limit.
  for (let mails = 2; mails <= 5; mails++) {
    store.dispatch(createUser({ ...account, action: 'RESEND_CREATE_ACCOUNT_EMAIL' }));
    await vi.waitFor(() => expect(server.world.inbox).toHaveLength(mails));
    await idle();
  }
  store.dispatch(createUser({ ...account, action: 'RESEND_CREATE_ACCOUNT_EMAIL' }));
  await opened('Rate_Limit');
});

test.each([
  ['fail', 'Loader', undefined],
  ['drop', 'SuccessEmail', { 1: '1' }],
] as const)('a creation that would %s ends as it went, and no address counts as taken', async (how, page, consents) => {
  server.world.troubles = [{ path: 'CreateUserEmailNotification', how, times: 1 }];
  const email = `${how}@example.com`;
  store.dispatch(createUser({ email, password: 'Varnel2026' }));
  // The consents column doubles as the expected result: undefined means that no account came
  // about, so the alert is an error.
  await vi.waitFor(() => expect(alerted()?.type).toBe(consents ? 'info' : 'error'));
  expect(vi.mocked(go).mock.lastCall?.[0]).toBe(page);
  // In the 'fail' row nobody has this address, and the optional chain yields the expected
  // undefined.
  await vi.waitFor(() => expect(known(email)?.consents).toEqual(consents));
  // The first row already shows an error, which would otherwise satisfy the next wait before
  // checkEmail has answered.
  store.dispatch(resetAlert());

  server.world.troubles = [{ path: 'ifEmailExists', how, times: 1 }];
  store.dispatch(checkEmail({ email: 'free@example.com' }));
  await vi.waitFor(() => expect(alerted()?.type).toBe('error'));
  expect(alerted()?.message).toContain('มีปัญหาในการเชื่อมต่อ');
});

test.each([
  [400, 'This address is blocked.'],
  [500, 'มีปัญหาในการเชื่อมต่อ'],
])('a new account refused with %i is told with "%s"', async (status, words) => {
  // Both rows send the same body: its words reach the customer with a 400, while a 500 gives the
  // general connection message.
  const body = { message: 'This address is blocked.' };
  server.world.troubles = [{ path: 'CreateUserEmailNotification', how: 'fail', status, body, times: 1 }];
  store.dispatch(createUser({ email: 'blocked@example.com', password: 'Varnel2026' }));
  await vi.waitFor(() => expect(alerted()?.message).toContain(words));
  await idle();
});

test('where nobody can tell whether an account was made, the next try goes on with it, and records all that belongs to it', async () => {
  const account = { email: 'lost@example.com', password: 'Varnel2026' };
  // The answer to the creation is lost and a check of the address fails as well, so the first try
  // can't tell what happened. The other three entries each fail once, and what they concern must
  // still be recorded in the end.
  server.world.troubles = [
    { path: 'CreateUserEmailNotification', how: 'drop', times: 1 },
    { path: 'CheckIfEmailExists', how: 'fail', times: 1, after: 1 },
    { path: 'registerDevice', how: 'fail', times: 1 },
    { path: 'consentVersion', how: 'fail', times: 1 },
    { path: 'pdpa_v3', how: 'fail', times: 1 },
  ];
  store.dispatch(createUser(account));
  await vi.waitFor(() => expect(alerted()?.type).toBe('error'));
  await idle();
  store.dispatch(createUser(account));
  await opened('SuccessEmail');
  // Exactly one person shows that the second try went on with the account instead of making
  // another.
  expect(server.world.people.filter(({ email }) => email === account.email)).toHaveLength(1);
  const { consents, devices } = known(account.email) ?? expect.fail();
  expect([consents, devices.length]).toEqual([{ 1: '1' }, 1]);
});

test('the link in a mail changes one password, once, and an invented one changes none', async () => {
  store.dispatch(requestChangePassword({ email: 'anan@example.com', message: 'forgotpassword', refcode: '0042' }));
  await opened('SuccessEmail');
  await idle();
  const [mail] = server.world.inbox;
  // 'forgotpassword' selects the words "Reset password", and refcode 0042 becomes VR0042.
  expect(mail?.title).toBe('Reset password (Reference Code : VR0042)');
  const accessToken = new URL(mail?.link?.url ?? '').searchParams.get('access_token') ?? '';

  store.dispatch(setNewPassword({ accessToken, password: 'Changed2026' }));
  await opened('Success');
  expect(known('anan@example.com')?.password).toBe('Changed2026');
  const notices = () => server.world.calls.filter(({ path }) => path.endsWith('Notifications/user/changePassword'));
  await vi.waitFor(() => expect(notices()).toHaveLength(1));
  // The first token is spent by now, the second was never issued. The calls are cleared in each
  // round, or the 'Email' of the first would answer for the second.
  for (const token of [accessToken, 'invented']) {
    vi.mocked(go).mockClear();
    store.dispatch(setNewPassword({ accessToken: token, password: 'Stolen2026' }));
    await opened('Email');
    await idle();
  }
  expect(known('anan@example.com')?.password).toBe('Changed2026');
});

test.each([
  ['VerifyTokenForResetPassword', 'fail', 'Email', 'มีปัญหาในการเชื่อมต่อ'],
  ['VerifyTokenForResetPassword', 'drop', 'Success', undefined],
  ['putSearchEmailByAccessToken', 'fail', 'Email', 'มีปัญหาในการเชื่อมต่อ'],
  ['updatePassword/clientUser', 'fail', 'Success', undefined],
  ['updatePassword/clientUser', 'cut', 'Success', 'ใช้รหัสผ่านใหม่เข้าสู่ระบบได้แล้ว'],
] as const)(
  'where %s would %s, a new password leads to %s: what has changed is said, and nothing else',
  async (...fault) => {
    const [path, how, page, said] = fault;
    const anan = server.world.person('anan');
    // The remainder has at most eight digits and differs from row to row. With a fixed password, a
    // row that must change nothing could find it already set by the row before.
    const password = `New${Date.now() % 1e8}a`;
    server.world.troubles = [{ path, how, times: how === 'cut' ? 2 : 1 }];
    store.dispatch(setNewPassword({ accessToken: prove(server.world, anan, 'link'), password }));
    await opened(page);
    await idle();
    // Only the rows that end at Success may have changed the password on the server.
    expect(anan.password === password).toBe(page === 'Success');
    // Without expected words the message has to be undefined: no alert at all.
    expect(alerted()?.message).toEqual(said && expect.stringContaining(said));
  },
);

test('where nobody can say what has become of a new password, the customer is told to try it first', async () => {
  const anan = server.world.person('anan');
  // The answer to the change is dropped and the token request fails too, so neither settles the
  // outcome. The saga opens 'Email' for whatever is not 'changed'; the alert alone tells this case
  // from a refusal.
  server.world.troubles = [
    { path: 'VerifyTokenForResetPassword', how: 'drop', times: 1 },
    { path: 'oauth/token', how: 'fail', times: 1 },
  ];
  store.dispatch(setNewPassword({ accessToken: prove(server.world, anan, 'link'), password: 'Unknown2026' }));
  await opened('Email');
  expect(alerted()?.message).toContain('กรุณาลองเข้าสู่ระบบด้วยรหัสผ่านใหม่ก่อน');
  // Later tests sign in as this customer with this password.
  anan.password = 'Varnel2026';
});

test('whoever tries again after the answers were lost hears that the password has changed, not that it is too late', async () => {
  const anan = server.world.person('anan');
  const proof = prove(server.world, anan, 'code');
  server.world.troubles = [
    { path: 'changeUserPassword', how: 'drop', times: 1 },
    { path: 'oauth/token', how: 'fail', times: 1 },
  ];
  // All three calls use the same proof. Repeating the same password counts as changed, while a
  // different one comes too late.
  const change = (password: string) => changePasswordOf({ username: anan.username }, password, proof);
  expect(await change('Twice2026')).toBe('unknown');
  expect(await change('Twice2026')).toBe('changed');
  expect(await change('Other2026')).toBe('tooLate');
  anan.password = 'Varnel2026';
});

const atProvider = ['/identity/oauth/token', '/identity/oauth/revoke', '/identity/oauth/revoke'];
test.each([
  ['a signed-in customer', login, atProvider],
  ['an account opening', softOnboardingPasswordConfirmation, atProvider],
  ['a confirmation', passwordConfirm, ['/gateway/oauth/token', '/gateway/api/user/logout']],
])('the tokens of a mere check end where they came from: %s', async (_, confirm, paths) => {
  // The spy lets the real grant through and keeps its result, from which the tokens are read
  // below.
  const granted = vi.spyOn(server.world, 'grant');
  server.world.calls = [];
  const kept = { username: 'anan@example.com', password: 'Varnel2026' };
  // The saga calls done from its finally block with whether the password was right, so the promise
  // settles on failure too.
  expect(await new Promise((done) => store.dispatch(confirm({ ...kept, checkForBiometric: true, done })))).toBe(true);
  const asked = () => server.world.calls.map(({ path }) => path).filter((path) => /oauth\/[tr]|logout/.test(path));
  // The saga doesn't wait for the revocation, so these requests may arrive after done. The pattern
  // above drops all paths but those for tokens and logout.
  await vi.waitFor(() => expect(asked()).toEqual(paths));
  const { access_token, refresh_token } = granted.mock.results[0]?.value ?? {};
  await vi.waitFor(() => expect(server.world.bearer(access_token)).toBeUndefined());
  expect(server.world.renew(refresh_token)).toBeUndefined();
});

test('a wrong password changes neither the session nor what the phone keeps', async () => {
  const kept = { username: 'anan@example.com', password: 'Varnel2026' };
  await sessionCredentials.set(kept);
  // A recognisable token stands for the running session: a wrong password must leave it, a right
  // one replaces it.
  store.dispatch(setToken({ access_token: 'running' }));
  const check = (password: string) =>
    new Promise((done) => store.dispatch(passwordConfirm({ ...kept, password, check: true, done })));
  expect(await check('wrong')).toBe(false);
  expect(await sessionCredentials.get()).toEqual(kept);
  expect(store.getState().auth.access_token).toBe('running');
  expect(await check(kept.password)).toBe(true);
  expect(store.getState().auth.access_token).not.toBe('running');
});

test('the gateway says whose password it has confirmed', async () => {
  const { username, password, id } = known('mali@example.com') ?? expect.fail();
  // With neither check nor checkForBiometric the saga goes on to ask whose password it was, and
  // calls done only after that.
  await new Promise((done) => store.dispatch(passwordConfirm({ username, password, done })));
  expect(store.getState().auth.id).toBe(id);
});

test('a signed-in customer changes the password with the code of an SMS, and the phone keeps the new one', async () => {
  const mali = server.world.person('mali');
  const { id, username, email } = mali;
  // The session is set by hand because the saga puts auth.id into the path that requests a code.
  store.dispatch(setToken(server.world.grant(mali)));
  store.dispatch(setUser({ id, username, email }));
  const state = () => store.getState().resetPasswordReducer;
  store.dispatch(sendOTPAction());
  await vi.waitFor(() => expect(state()).toMatchObject({ requestingOTP: false, otpResponse: {} }));
  const { otpResponse } = state();
  // Where no other code goes out, the first one stays good.
  server.world.troubles = [{ path: 'getOTPToken', how: 'fail', times: 1 }];
  store.dispatch(sendOTPAction());
  await vi.waitFor(() => expect(state().requestingOTP).toBe(false));
  // Compared by identity: failedOTP is handed the earlier response itself.
  expect(state().otpResponse).toBe(otpResponse);
  store.dispatch(requestTokenForChangePassword('wrong'));
  await vi.waitFor(() => expect(state().otpValidationResponse).toBe('false'));
  store.dispatch(requestTokenForChangePassword(server.world.codes[0]?.digits ?? ''));
  await vi.waitFor(() => expect(state().access_token).toBeDefined());

  // No accessToken is given, so the saga takes the one that the code has just brought into the
  // store.
  store.dispatch(setNewPassword({ password: 'InApp2026' }));
  // The token is cleared in the finally block, after the new password has been kept, so the phone
  // can be read right away.
  await vi.waitFor(() => expect(state()).toMatchObject({ passwordIsChanged: true, access_token: undefined }));
  expect(mali.password).toBe('InApp2026');
  expect(await sessionCredentials.get()).toEqual({ username, password: 'InApp2026' });
});
