/*
 * Follows customers of the earlier systems through their conversion, with the real store and
 * workers talking to a local server; navigation alone is replaced. A test changes the server's
 * `world` (its people, or troubles that spoil a request), signs in by dispatching, and then judges
 * by the pages opened, the state, the mails and the calls that the server has noted. Server, store
 * and storage are shared by all tests and put back before each one, so the tests can't run side by
 * side. Much of the work goes on beside the sign-in, which is why so many checks poll with
 * `vi.waitFor`.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go, reset } from '@/navigation/go';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { contactsOf, sendConversionMail } from '@/services/conversion/conversion';
import { reasonOf } from '@/services/http';
import { isSignedIn } from '@/services/session/destination';
import { signOut } from '@/services/session/session';
import { runWorkers, store } from '@/store';
import { getAudience, getUnitholderId, getUnitholderPVD, isConverting } from '@/store/selectors';
import { checkOnBoardingOtp, finishOnboarding, getOnBoardingOtp } from '@/store/slices/onboarding';
import { login, setConvertedEmailVerified } from '@/store/slices/session';
import { convert } from '../../backend/earlier';
import { castOfPeople } from '../../backend/people';
import { startServer } from '../../backend/server';
import type { Trouble } from '../../backend/world';
import { watcherSaga } from '.';

// Vitest lifts this above the imports, so the workers get these spies too. They return undefined
// and open nothing: a page exists here only as a recorded call.
vi.mock('@/navigation/go', () => ({
  go: vi.fn(),
  reset: vi.fn(),
  home: vi.fn(),
  backFrom: vi.fn(),
  removePages: vi.fn(),
}));

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  server.world.isLimited = false;
  // The address is known only once the server has started. It is written into the shared config
  // object before the workers run.
  Object.assign(config, { ENDPOINT: server.url, ENDPOINT_WEB: server.url });
  // Started once for the whole run: signing out between tests has to leave the watchers alive.
  runWorkers(watcherSaga);
});
afterAll(() => server.close());
beforeEach(async () => {
  // Signing out comes first, so that whatever it calls, stores or opens is wiped by the steps
  // below and isn't counted in the test.
  await signOut();
  await storage.clear([]);
  // Has to follow the clearing, which would take it away. A test that writes another value here
  // acts as a different phone.
  await storage.write('FID', 'this-phone');
  // Tests alter people in place, so the cast is built anew, and no trouble that is left over
  // reaches the next test.
  Object.assign(server.world, { people: castOfPeople(), calls: [], inbox: [], codes: [], troubles: [] });
  vi.clearAllMocks();
});

const state = () => store.getState();
/**
 * The server's own record, not a copy for reading: what a test assigns to it is what the service
 * answers from then on.
 */
const person = (name: string) => server.world.person(name);
/**
 * Names only, and not in order of time: all pages from `reset` come before those from `go`,
 * whichever was opened first.
 */
const opened = () => [...vi.mocked(reset).mock.calls, ...vi.mocked(go).mock.calls].map(([page]) => page);
async function signIn(name: string) {
  // From here on `opened()` tells of this sign-in alone.
  vi.clearAllMocks();
  await storage.remove('lastSigninAttempt');
  // Settles only when `done` is called, and has no way to reject. Tests in which the sign-in is to
  // fail don't await it but poll for the result.
  await new Promise((done) => store.dispatch(login({ username: `${name}@example.com`, password: 'Varnel2026', done })));
}

/** Has a code sent and types it, for one of the ways to prove oneself. */
async function typeCode(mobile: string, message: 'VerifyExistUser_cc_mobile_email' | 'VerifyExistUser_cc') {
  store.dispatch(getOnBoardingOtp(mobile, '', message));
  // The check needs the transaction of the code just sent. Typing before the store has it would
  // prove nothing about the new code.
  await vi.waitFor(() => expect(state().onboardingReducer.OTPtransactionId).toBe(server.world.codes.at(-1)?.reference));
  const check = checkOnBoardingOtp(server.world.codes.at(-1)?.digits ?? '', message, {});
  store.dispatch(check);
  // The check is only dispatched, not finished, so callers wait for its effect. They get the
  // action back to send the very same one again.
  return check;
}
const mail = () => server.world.inbox.find(({ link }) => link);
/**
 * Goes straight to the server, as a browser would: the app learns of it only at the next sign-in.
 */
const press = () => fetch(mail()?.link?.url ?? '', { method: 'POST' });

test('a member proves who they are with a code, presses the button in the mail, and is in', async () => {
  await signIn('jakkrit');
  // The page is open although nobody counts as signed in: `begin` ends here as long as the service
  // says that the customer hasn't converted.
  expect([opened(), isSignedIn(), isConverting(state())]).toEqual([['Converted_customer'], false, true]);
  expect(await storage.read('NAME')).toBe(person('jakkrit').firstNameTh);
  await typeCode('0845550229', 'VerifyExistUser_cc_mobile_email');
  await vi.waitFor(() => expect(opened()).toEqual(['Converted_customer', 'Converted_customer']));
  // The page that follows the code shows a reference, and the title of the mail has to carry the
  // same one, or the customer couldn't match the two.
  const [, page] = vi.mocked(go).mock.lastCall as unknown as [string, { params: { refcode: string } }];
  expect(mail()?.to).toBe('jakkrit@example.com');
  expect(mail()?.title).toContain(`VR${page.params.refcode}`);

  // A link proves nothing that the service doesn't know.
  store.dispatch(setConvertedEmailVerified(true));
  // The flag is set, yet `loadEarlier` looks at the service's `hasConverted` first and goes to
  // `begin` before it reads the flag.
  await signIn('jakkrit');
  expect(opened()).toEqual(['Converted_customer']);
  await press();
  // Now the service itself says so, and `finish` tells the other systems before it congratulates.
  await signIn('jakkrit');
  expect([opened(), isSignedIn(), isConverting(state())]).toEqual([['Status_done'], true, false]);
  expect([getAudience(state()), getUnitholderPVD(state())]).toEqual(['PVD', '7981603-0157']);

  await signOut();
  person('jakkrit').mobile = '0811111111';
  server.world.calls = [];
  await signIn('jakkrit');
  expect([opened(), isSignedIn()]).toEqual([['Main2'], true]);
  // `followUp` runs beside the way home, so its result is waited for before the calls are looked
  // at.
  await vi.waitFor(() => expect(state().auth.customerType).toBe('PVD'));
  expect(state().profileReducer.personalDetails?.mobile).toBe('0811111111');
  // Only `begin` passes on the number of the earlier systems. Afterwards that would overwrite the
  // one the customer has changed to.
  expect(server.world.calls.filter(({ path }) => path.endsWith('updateMobileNumber'))).toEqual([]);
});

test('without an address on record a new one is asked for, after a right code alone', async () => {
  person('jakkrit').email = '';
  await signIn('jakkrit');
  store.dispatch(getOnBoardingOtp('0845550229', '', 'VerifyExistUser_cc'));
  await vi.waitFor(() => expect(state().onboardingReducer.OTPtransactionId).not.toBe(''));
  store.dispatch(checkOnBoardingOtp('000', 'VerifyExistUser_cc', {}));
  // The error shows that the wrong code has been dealt with. Only then does it mean something that
  // no further page is open.
  await vi.waitFor(() => expect(state().onboardingReducer.validateOTP).toBe('error'));
  expect(opened()).toEqual(['Converted_customer']);
  // Otherwise the wait in `typeCode` would end at once: the store still holds the reference of the
  // first code, which would also be the last one in the list.
  server.world.codes = [];
  await typeCode('0845550229', 'VerifyExistUser_cc');
  await vi.waitFor(() => expect(opened()).toContain('email_pvd'));
});

/**
 * `lookUp` takes any `ResultSatus` but `SUC` for a no, while an answer without that field may
 * merely be lost. The key has to be spelled as it is read there.
 */
const refusal = { ResultSatus: 'ERR' };
test.each<[path: string, trouble: Partial<Trouble>, page: string[]]>([
  ['isUserExists', { how: 'fail' }, []],
  ['Verify_V2', { how: 'fail' }, []],
  ['Verify_V2', { how: 'drop' }, []],
  ['Verify_V2', { how: 'null' }, []],
  ['Verify_V2', { how: 'answer', body: { Verify_UserResult: refusal } }, ['Not_available_acc']],
])('where %s would go wrong (%o), only a plain no turns a customer away', async (path, trouble, pages) => {
  // The row overrides the defaults. The trouble is there nine times, so that asking once more
  // doesn't get round it.
  server.world.troubles.push({ path, how: 'fail', times: 9, ...trouble });
  signIn('jakkrit');
  // Repeated requests take longer than the one second that `waitFor` allows by default.
  await vi.waitFor(
    () =>
      expect([opened(), state().globalReducer.alert?.message]).toEqual([pages, pages.length ? undefined : reasonOf()]),
    5000,
  );
  // Neither identity nor token is left behind, whichever request went wrong.
  expect(state().auth).toMatchObject({ id: '', loading: false });
  expect(state().auth.access_token).toBeUndefined();
});

test('what the earlier systems have as null is empty, and nobody is turned away for it', async () => {
  // The app's own record has to be empty too, or `provedSince` could fill the gap with its number.
  person('jakkrit').mobile = '';
  const [account] = person('jakkrit').earlier?.accounts ?? [];
  const UnitholderDetails = [{ ...account, UnitholderName: null, Email: null, Mobile: null, Email_Dummy_Flag: null }];
  // `ResultValue` is a number here, which `lookUp` turns into text. A name left as null would make
  // `keep` fail when it trims it.
  const body = { Verify_UserResult: { ResultSatus: 'SUC', ResultValue: 1, UserType: 'PVD', UnitholderDetails } };
  server.world.troubles = [{ path: 'Users/Verify_V2', how: 'answer', body, times: 1 }];
  await signIn('jakkrit');
  expect(opened()).toEqual(['Converted_customer']);
  expect(contactsOf(state().fernlinkReducer.userDetails_Fernlink?.inquiry)).toEqual({ email: '', mobile: '' });
});

test('a number that was proved half-way takes the place of the one that the earlier systems have, and not the other way round', async () => {
  const proved = { email: 'new@example.com', mobile: '0877776666' };
  server.world.troubles = [{ path: 'personalDetails?fields=mobile', how: 'answer', body: { data: proved }, times: 9 }];
  await signIn('kwan');
  expect(contactsOf(state().fernlinkReducer.userDetails_Fernlink?.inquiry)).toEqual(proved);
  // The number that is offered is already the one on record, so `begin` has nothing to pass on.
  expect(server.world.calls.filter(({ path }) => path.endsWith('updateMobileNumber'))).toEqual([]);
});

test('number and address that the call centre has put right are offered until others are proved', async () => {
  const offered = async () => {
    await signIn('kwan');
    return contactsOf(state().fernlinkReducer.userDetails_Fernlink?.inquiry);
  };
  // The first sign-in lets the phone remember the number that the earlier systems have, so that it
  // isn't mistaken for a proved one later.
  await offered();
  // Two corrections, because the second meets a record that already holds the first. At 0866665556
  // the record says 0866665555, which this phone has met in the earlier systems: it doesn't count
  // as proved, and the newer correction wins.
  for (const mobile of ['0866665555', '0866665556']) {
    const contacts = { email: 'right@example.com', mobile };
    Object.assign(person('kwan').earlier ?? {}, { contacts });
    expect(await offered()).toEqual(contacts);
    // A code to it proves who they are.
    await vi.waitFor(() => expect(person('kwan').mobile).toBe(mobile));
  }
  expect(await offered()).toMatchObject({ mobile: '0866665556' });
  const proved = { email: 'new@example.com', mobile: '0877776666' };
  // This number was not met in the earlier systems, so it counts as proved and brings its address
  // along.
  Object.assign(person('kwan'), proved);
  expect(await offered()).toEqual(proved);
});

test('the login name in a new record doesn’t take the place of the address that the earlier systems have', async () => {
  const data = { ...person('kwan'), email: 'kwan.i' };
  person('kwan').username = data.email;
  server.world.troubles = [{ path: '/me/personalDetails', how: 'answer', body: { data }, times: 9 }];
  await signIn('kwan');
  // Without this wait the address could be right merely because the record had not arrived yet.
  await vi.waitFor(() => expect(state().profileReducer.personalDetails?.email).toBe(data.email));
  expect(state().auth.email).toBe('kwan@example.com');
});

test('years later a sign-in reports no mutual funds any more', async () => {
  await signIn('suda');
  await vi.waitFor(() => expect(state().auth.customerType).toBe('MF'));
  // Gives `followUp` time to get past the point where it would report funds. She has none but
  // mutual funds, so the list to report is empty.
  await vi.waitFor(() => expect(server.world.calls.some(({ path }) => path.endsWith('B2cPvd/token'))).toBe(true));
  expect(server.world.calls.filter(({ path }) => path.endsWith('convertCustomerComplete'))).toEqual([]);
});

test('an investor goes on where the proof was given, and at the end all funds are there', async () => {
  await signIn('kwan');
  expect(opened()).toEqual(['Converted_customer']);
  await typeCode('0845550237', 'VerifyExistUser_cc_mobile_email');
  await vi.waitFor(() => expect(opened()).toContain('Check_your_acc'));
  await signIn('kwan');
  // The code has registered this phone, and for an investor `begin` then skips the steps already
  // done.
  expect([opened(), isSignedIn()]).toEqual([['Check_your_acc'], false]);

  const here = state().fernlinkReducer.userDetails_Fernlink?.unitHolderAll?.length;
  expect(here).toBe(3);
  // Fails once: the first attempt ends in a message and leaves no unitholder number, and the same
  // action goes through the second time.
  server.world.troubles = [{ path: 'Acknowledgement', how: 'fail', times: 1 }];
  store.dispatch(finishOnboarding());
  await vi.waitFor(() => expect(go).toHaveBeenLastCalledWith('Modal', expect.objectContaining({ step: '' })));
  expect(person('kwan').unitholderId).toBe('');
  person('kwan').profile = person('mali').profile;
  store.dispatch(finishOnboarding());
  await vi.waitFor(() => expect(reset).toHaveBeenLastCalledWith('Status_done'), 5000);
  expect([isSignedIn(), isConverting(state())]).toEqual([true, false]);
  expect([getUnitholderId(state()), getUnitholderPVD(state())]).toEqual(['1100958832', '7981604-0157']);
});

test('on another phone the password of an investor leads to the terms only', async () => {
  await signIn('kwan');
  await typeCode('0845550237', 'VerifyExistUser_cc_mobile_email');
  await vi.waitFor(() => expect(opened()).toContain('Check_your_acc'));
  // The service knows only the first phone as registered, so the proof given there doesn't count
  // here.
  await storage.write('FID', 'another-phone');
  await signIn('kwan');
  expect(opened()).toEqual(['Converted_customer']);
});

test.each<[what: string, trouble: Partial<Trouble>, pages: string[]]>([
  ['refused', { how: 'answer', status: 400, body: { errorCode: 'E1' } }, ['Not_available_acc']],
  ['lost', { how: 'drop' }, []],
])('a completion that is %s lets nobody in, and congratulates nobody', async (_, trouble, pages) => {
  await signIn('jakkrit');
  await typeCode('0845550229', 'VerifyExistUser_cc_mobile_email');
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith('Converted_customer', expect.anything()));
  await press();
  store.dispatch(setConvertedEmailVerified(true));
  // `tellSystems` stops at the completion unless it is saved, so the other systems hear nothing
  // yet and the end is still awaited.
  server.world.troubles = [{ path: 'convertCustomerComplete', how: 'fail', times: 9, ...trouble }];
  signIn('jakkrit');
  await vi.waitFor(() => expect([opened(), state().auth.id, state().auth.loading]).toEqual([pages, '', false]), 5000);
  await vi.waitFor(() => expect(state().globalReducer.alert?.message).toBe(pages.length ? undefined : reasonOf()));
  // By then the app may have been closed: the next sign-in says what this one could not.
  Object.assign(server.world, { troubles: [], calls: [] });
  await signIn('jakkrit');
  expect(opened()).toEqual(['Status_done']);
  // One call for each of the three paths: what the failed sign-in left unsaid is said now, and
  // once.
  expect(server.world.calls.filter(({ path }) => /Email.Update|putUuid|updateClient/.test(path))).toHaveLength(3);
});

test.each([
  ['the number on record', '0811111111'],
  ['no number where that can’t be read', undefined],
])('at the end the earlier systems are told %s', async (_, number) => {
  await signIn('jakkrit');
  await typeCode('0845550229', 'VerifyExistUser_cc_mobile_email');
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith('Converted_customer', expect.anything()));
  await press();
  // Changed after the proof, so that the number on record can be told from the one that this phone
  // remembers.
  person('jakkrit').mobile = '0811111111';
  if (!number) server.world.troubles = [{ path: 'personalDetails?fields=mobile', how: 'fail', times: 9 }];
  // The spy lets requests through and keeps their bodies. JSON leaves out what is undefined, so an
  // unreadable number shows as a missing field.
  const asked = vi.spyOn(globalThis, 'fetch');
  await signIn('jakkrit');
  const bodyOf = (path: string) =>
    JSON.parse(asked.mock.calls.find(([url]) => String(url).endsWith(path))?.[1]?.body as string);
  const told = [bodyOf('Users/Email/Update').upd_email.Mobile, bodyOf('updateClientUser').customer_detail.mobile];
  asked.mockRestore();
  expect([opened(), told]).toEqual([['Status_done'], [number, number]]);
});

test('who has ended it on another phone, and has a new address since, is not taken back to the old one', async () => {
  await signIn('jakkrit');
  await typeCode('0845550229', 'VerifyExistUser_cc_mobile_email');
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith('Converted_customer', expect.anything()));
  await press();
  // The end is awaited for the address that the mail went to. With another one on record the
  // sign-in goes home by way of `followUp`.
  person('jakkrit').email = 'new@example.com';
  server.world.calls = [];
  await signIn('jakkrit');
  expect(opened()).toEqual(['Main2']);
  expect(server.world.calls.filter(({ path }) => path.endsWith('Email/Update'))).toEqual([]);
});

test('a mail that somebody with the password alone has asked for confirms no phone, and brings no old number back', async () => {
  await signIn('jakkrit');
  store.dispatch(getOnBoardingOtp('0845550229', '', 'VerifyExistUser_cc_mobile_email'));
  await vi.waitFor(() => expect(server.world.codes).toHaveLength(1));
  // Called directly, without the code being typed: the password is enough to get this far.
  expect(await sendConversionMail('jakkrit@example.com')).toBeDefined();
  // Its owner takes another phone, and has a new number by now.
  convert(person('jakkrit'));
  person('jakkrit').mobile = '0811111111';
  server.world.calls = [];
  const asked = vi.spyOn(globalThis, 'fetch');
  await signIn('jakkrit');
  const told = asked.mock.calls.filter(([url]) => /Email.Update|updateClient/.test(String(url)));
  asked.mockRestore();
  // The conversion is finished, but the phone has no proof of its own and is still asked for a
  // code.
  expect(opened()).toEqual(['Otp']);
  expect(server.world.calls.filter(({ method, path }) => method === 'PUT' && path.endsWith('registerDevice'))).toEqual(
    [],
  );
  // Written without the leading zero, so that it would also be found behind a country code. Two
  // entries mean that both systems were told.
  expect(told.map(([, request]) => /845550229/.test(String(request?.body)))).toEqual([false, false]);
  // All is told once, also while the phone still needs its code.
  await signIn('jakkrit');
  // Counts both sign-ins. `finish` stops awaiting the end before it leads on to the code, so the
  // second one has nothing left to tell.
  expect(server.world.calls.filter(({ path }) => path.endsWith('Email/Update'))).toHaveLength(1);
});

test('who has come along on another phone meanwhile reads that at the right code, and only has to sign in', async () => {
  await signIn('jakkrit');
  // Between sign-in and code the service changes under the app, which still takes the customer for
  // somebody who is converting.
  convert(person('jakkrit'));
  await typeCode('0845550229', 'VerifyExistUser_cc_mobile_email');
  await vi.waitFor(() => expect(state().auth.id).toBe(''));
  expect(state().globalReducer.alert).toMatchObject({ type: 'info', message: 'กรุณาเข้าสู่ระบบ' });
  await signIn('jakkrit');
  expect([opened(), isConverting(state())]).toEqual([['Otp'], false]);
});

test('a right code stays right while the mail that follows it is refused, which is told with its reason', async () => {
  await signIn('jakkrit');
  const body = { success: false, message: 'Too many requests.' };
  // A refusal that comes with status 200: the body alone says no, and its message is what the
  // customer has to read.
  server.world.troubles = [{ path: 'ForConvertCustomer', how: 'fail', status: 200, body, times: 1 }];
  const again = await typeCode('0845550229', 'VerifyExistUser_cc_mobile_email');
  await vi.waitFor(() => expect(state().globalReducer.alert?.message).toBe(body.message));
  // The same action again, with no new code asked for: this time the mail goes out and the page
  // follows.
  store.dispatch(again);
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith('Converted_customer', expect.anything()));
});
