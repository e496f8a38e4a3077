/*
 * Follows one-time codes from the request to what they confirm, with the store and workers talking
 * to a started server and only navigation mocked. The tests run in order on one server, one store
 * and mostly one signed-in customer, and the workers also remember codes between checks. Whatever
 * a test leaves behind reaches the next one, hence the resets of codes, references, alerts and
 * mocked calls along the way.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { reasonOf } from '@/services/http';
import { text } from '@/shared/language';
import { codeTexts } from '@/shared/texts/oneTimeCode';
import { runWorkers, store } from '@/store';
import { resetAlert } from '@/store/slices/global';
import { navigated } from '@/store/slices/navigation';
import { checkOnBoardingOtp, getOnBoardingOtp, OTPtransactionId, updateMobileNo } from '@/store/slices/onboarding';
import { setToken, setUser } from '@/store/slices/session';
import { prove } from '../../backend/proofs';
import { startServer } from '../../backend/server';
import { watcherSaga } from '.';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn(), backFrom: vi.fn() }));

/**
 * An unknown key fails the test at once, so callers always get a person.
 */
const customer = (key: string) => server.world.people.find((each) => each.key === key) ?? expect.fail();
let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  server.world.isLimited = false;
  // The address is known only once the server has started, and has to be set before the first
  // request.
  config.ENDPOINT = server.url;
  runWorkers(watcherSaga);
  const niran = customer('D');
  store.dispatch(setToken(server.world.grant(niran)));
  store.dispatch(setUser({ id: niran.id }));
  // This is the number "typed before". It is used only where the service has none on record, so
  // the first case below has to reach 0812345678 and not this one.
  await storage.write(`${niran.id}_mobile_no`, '66899999999');
});
afterAll(() => server.close());

const state = () => store.getState().onboardingReducer;
const ask = async (mobile: string) => {
  // A code of the test before would go on confirming things.
  server.world.codes = [];
  // Emptied so that the wait below cannot end on an earlier reference. A text about a code that
  // was not sent ends it too, but a lost answer never does; tests that lose it must not use `ask`.
  store.dispatch(OTPtransactionId(''));
  store.dispatch(getOnBoardingOtp(mobile));
  await vi.waitFor(() => expect(state().OTPtransactionId).not.toBe(''));
};

test.each([
  ['', '0812345678'],
  ['0823456789', '0823456789'],
])('a code asked for with "%s" goes to %s, whatever was typed before', async (given, to) => {
  await ask(given);
  // The inbox has the newest message first, while the newest of the `codes` is last.
  expect(server.world.inbox[0]?.to).toBe(to);
});

test('where no code was sent, none is right, and the service is not asked', async () => {
  await ask('0812');
  // '0812' becomes 66812 with its country code, and 301 has no text of its own for an account. The
  // blank in the result marks it as no reference, so the check ends in 'error' without a request.
  expect(state().OTPtransactionId).toBe('ERROR CODE:301,66812');
  store.dispatch(checkOnBoardingOtp('123456', 'Feed'));
  await vi.waitFor(() => expect(state().validateOTP).toBe('error'));
  // The calls are not emptied here, so this holds only as long as no test above has checked a
  // code.
  expect(server.world.calls.some(({ path }) => path.includes('validateOTP'))).toBe(false);
});

test.each([
  [{ how: 'drop' }, reasonOf()],
  [{ how: 'answer', status: 400, body: { message: 'Too many codes' } }, 'Too many codes'],
] as const)('after %j a code is not called wrong: the reason is told', async (trouble, message) => {
  await ask('0812345678');
  server.world.troubles = [{ path: 'validateOTP', times: 1, ...trouble }];
  store.dispatch(checkOnBoardingOtp('123456', 'Feed'));
  await vi.waitFor(() => expect(store.getState().globalReducer.alert?.message).toBe(message));
  // The alert comes before the check has ended; only after that is the verdict final.
  await vi.waitFor(() => expect(state().convertLoading).toBe(false));
  expect(state().validateOTP).toBe('');
  // An alert left standing could satisfy the next test's wait.
  store.dispatch(resetAlert());
});

test('what the service tells in figures is understood as well', async () => {
  // Lists of one are unpacked and compared as words: [300] counts as '300', [4711] as '4711' and
  // [true] as 'true'.
  const answers = {
    requestOTPVerifyAccount: { strResponseCode: [300], strTransactionID: [4711] },
    validateOTP: [{ fncValidateOTPResult: [true], strResponseCode: [200] }],
  };
  server.world.troubles = Object.entries(answers).map(([path, res]) => ({
    path,
    how: 'answer',
    body: { res },
    times: 1,
  }));
  await ask('0812345678');
  expect(state().OTPtransactionId).toBe('4711');
  store.dispatch(checkOnBoardingOtp('123456', 'PrivacyPolicy'));
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith('PrivacyPolicy'));
});

test('a code that was spent while its answer got lost is not called wrong: another one is asked for', async () => {
  await ask('0812345678');
  const { digits = '' } = server.world.codes.at(-1) ?? {};
  server.world.troubles = [{ path: 'validateOTP', how: 'drop', times: 1 }];
  // The first try spends the code but its answer is dropped, so only the general reason is told.
  // The second gets a no for the very same code, which is then known to have been unanswered.
  for (const said of [reasonOf(), text(codeTexts.anotherCode)]) {
    store.dispatch(checkOnBoardingOtp(digits, 'Feed'));
    await vi.waitFor(() => expect(store.getState().globalReducer.alert?.message).toBe(said));
    await vi.waitFor(() => expect(state().convertLoading).toBe(false));
    store.dispatch(resetAlert());
  }
  expect(state().validateOTP).toBe('');
});

test.each([
  ['the first', ''],
  ['the second', '0867890123'],
])(
  'where the reference of %s code got lost, the right one is not called wrong: another one is asked for',
  async (_, before) => {
    // Without an earlier code there is no reference at all, and the check stops before the
    // service. With one, the new digits are checked against the old reference, and the no is not
    // believed because the last request got lost.
    if (before) await ask(before);
    else store.dispatch(OTPtransactionId(''));
    server.world.codes = [];
    server.world.troubles = [{ path: 'requestOTPVerifyAccount', how: 'drop', times: 1 }];
    store.dispatch(getOnBoardingOtp('0867890123'));
    // The server has made the code although its answer was dropped; the list was emptied above, so
    // this is the right one.
    await vi.waitFor(() => expect(server.world.codes).toHaveLength(1));
    await vi.waitFor(() => expect(state().requestOTP).toBe(false));
    store.dispatch(checkOnBoardingOtp(server.world.codes[0]?.digits ?? '', 'Feed'));
    await vi.waitFor(() => expect(store.getState().globalReducer.alert?.message).toBe(text(codeTexts.anotherCode)));
    expect(state().validateOTP).toBe('');
    store.dispatch(resetAlert());
  },
);

test('a right code that went to another number than the one on record confirms no phone', async () => {
  const niran = customer('D');
  niran.devices = [];
  await ask('0834567890');
  store.dispatch(checkOnBoardingOtp(server.world.codes.at(-1)?.digits ?? '', 'Feed'));
  await vi.waitFor(() => expect(store.getState().globalReducer.alert?.type).toBe('error'));
  // The digits were right, so the verdict stays empty; it is the phone that gets refused.
  expect(state().validateOTP).toBe('');
  expect(niran.devices).toEqual([]);
  expect(store.getState().auth.registerDeviceStatus).toBe(false);
});

test('a forgotten password is confirmed by its owner, whoever is signed in here, and the phone keeps no number', async () => {
  const nalin = customer('N');
  // The token names the owner. The request goes out under it and not under the session of the
  // customer signed in here.
  const accessToken = prove(server.world, nalin, 'link');
  const [userId, mobile] = ['00000000-0000-0000-0000-000000000000', '0861234xxx'];
  store.dispatch(OTPtransactionId(''));
  store.dispatch(getOnBoardingOtp(mobile, userId, 'Forgot-Password', accessToken));
  await vi.waitFor(() => expect(state().OTPtransactionId).not.toBe(''));
  // The number came in masked, so the service has to take it from its own record.
  expect(server.world.inbox[0]?.to).toBe(nalin.mobile);
  expect(store.getState().profileReducer.mobile).not.toContain('x');

  const page = { accessToken, frompage: 'resetpassemail' };
  const given = { ...page, userId, mobile };
  store.dispatch(checkOnBoardingOtp(server.world.codes.at(-1)?.digits ?? '', 'Forgot-Password', given));
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith('NewPassword', { ...page, username: '', email: '' }));
  expect(server.world.proofs.get(accessToken)?.confirmed).toBe(true);
});

test('whoever opens their details by a code finds there what was corrected on another phone', async () => {
  const niran = customer('D');
  const contactAddress = { address1: '77/1' };
  // Changed on the server alone, so the store can have it only if the details are fetched after
  // the code.
  niran.profile = { ...niran.profile, contactAddress } as typeof niran.profile;
  await ask('0845678901');
  const page = ['PersonalInformationSetting', { message: 'main edit profile' }];
  store.dispatch(checkOnBoardingOtp(server.world.codes.at(-1)?.digits ?? '', 'AccountList'));
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith(...page));
  expect(store.getState().profileReducer.contactAddress).toMatchObject(contactAddress);
});

test.each([
  ['Otp', 1],
  ['Login', 0],
])('a code that could not be sent is told on its page alone: on %s %i times', async (routeName, times) => {
  vi.mocked(go).mockClear();
  store.dispatch(navigated({ index: 0, routes: [{ key: routeName, routeName }] }));
  server.world.troubles = [{ path: 'requestOTPVerifyAccount', how: 'fail', times: 1 }];
  store.dispatch(getOnBoardingOtp('0812345678', undefined, 'Feed'));
  // The flag is false before the request as well, so it has to be seen rising before its fall
  // means anything.
  await vi.waitFor(() => expect(state().requestOTP).toBe(true));
  await vi.waitFor(() => expect(state().requestOTP).toBe(false));
  expect(vi.mocked(go).mock.calls.filter(([name]) => name === 'Modal')).toHaveLength(times);
});

test('after too many codes the service says so', async () => {
  vi.mocked(go).mockClear();
  // Removing one alert may bring up another, so this goes on until none is left.
  while (store.getState().globalReducer.alert) store.dispatch(resetAlert());
  store.dispatch(navigated({ index: 0, routes: [{ key: 'Otp', routeName: 'Otp' }] }));
  const body = { message: 'Too many requests.' };
  // A reason of the service's own is told by an alert; only the general one opens the 'Modal' for
  // 'Feed', so `go` stays unused.
  server.world.troubles = [{ path: 'requestOTPVerifyAccount', how: 'fail', status: 429, body, times: 1 }];
  store.dispatch(getOnBoardingOtp('0812345678', undefined, 'Feed'));
  await vi.waitFor(() => expect(store.getState().globalReducer.alert?.message).toBe(body.message));
  expect(go).not.toHaveBeenCalled();
});

// Without a trouble the server answers by itself. An answer without a status counts as saved; only
// false or 0, an error code or a failed request stops the number.
test.each([
  [undefined, 'Otp7'],
  [{ how: 'answer', body: {} }, 'Otp7'],
  [{ how: 'answer', body: { status: false } }, 'Modal'],
  [{ how: 'answer', body: { status: 0 } }, 'Modal'],
  [{ how: 'answer', body: { errorCode: 'E1' } }, 'Modal'],
  [{ how: 'fail' }, 'Modal'],
  [{ how: 'drop' }, 'Modal'],
] as const)('a mobile number whose answer is %o leads to %s', async (trouble, page) => {
  vi.mocked(go).mockClear();
  store.dispatch(navigated({ index: 0, routes: [{ key: 'form', routeName: 'otp_form' }] }));
  server.world.troubles = trouble ? [{ path: 'updateMobileNumber', times: 1, ...trouble }] : [];
  store.dispatch(updateMobileNo('66898765432'));
  await vi.waitFor(() => expect(go).toHaveBeenCalledOnce());
  // An error code goes along only with a message, so 'E1' alone leaves the bare error.
  const params = page === 'Modal' ? { error: 'error' } : { mobile: '66898765432' };
  expect(go).toHaveBeenCalledWith(page, params);
});
