import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go, reset } from '@/navigation/go';
import { biometry } from '@/platform/biometry';
import { config } from '@/platform/config';
import { push } from '@/platform/push';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { reasonOf } from '@/services/http';
import { makeKnown } from '@/services/makeKnown';
import { joiningRecords } from '@/services/pvd/joiningRecords';
import { riskLevelOf } from '@/services/riskLevel';
import { chooseBiometry } from '@/services/session/biometricChoice';
import { isSignedIn, openDestination } from '@/services/session/destination';
import { identityProviderConfig } from '@/services/session/identityProvider';
import { leavePhone, signOut } from '@/services/session/session';
import { persistor, runWorkers, store } from '@/store';
import {
  getProgress,
  getRiskLevel,
  getStatusCode,
  getUnitholderId,
  getUnitholderMF,
  getUnitholderPVD,
  mustComplete,
} from '@/store/selectors';
import { toggleIsPasswordVerified } from '@/store/slices/biometric';
import { internetConnectionChanged } from '@/store/slices/global';
import { checkToken, login, type PasswordCheck } from '@/store/slices/session';
import { castOfPeople, newcomer } from '../../backend/people';
import { startServer } from '../../backend/server';
import type { Trouble } from '../../backend/world';
import { watcherSaga } from '.';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn(), backFrom: vi.fn() }));

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
  config.ENDPOINT_WEB = server.url;
  runWorkers(watcherSaga);
});
afterAll(() => server.close());
beforeEach(async () => {
  server.world.troubles = [];
  await signOut();
  store.dispatch(internetConnectionChanged(true));
  await storage.clear([]);
  await storage.write('FID', 'this-phone');
  Object.assign(server.world, { people: castOfPeople(), calls: [], inbox: [] });
  vi.restoreAllMocks();
  vi.clearAllMocks();
});

const state = () => store.getState();
const person = (name: string) =>
  server.world.people.find(({ email }) => email.startsWith(name)) ?? expect.fail(`Nobody is called ${name}.`);
const asked = (path: string) => server.world.calls.filter((call) => call.path.includes(path)).length;
const trouble = (path: string, how: Trouble['how']) => server.world.troubles.push({ path, how, times: 9 });
const opened = () => [...vi.mocked(reset).mock.calls, ...vi.mocked(go).mock.calls].map(([page]) => page);
const alerted = () => state().globalReducer.alert?.message;

const attempt = (name: string, more: Partial<PasswordCheck> = {}) =>
  new Promise((done) =>
    store.dispatch(login({ username: `${name}@example.com`, password: 'Varnel2026', ...more, done })),
  );
/** As if the attempt before it were long ago. */
async function signIn(...how: Parameters<typeof attempt>) {
  await storage.remove('lastSigninAttempt');
  return attempt(...how);
}

test.each([
  ['mali', 'Main2', true],
  ['somchai', 'Main2', true],
  ['niran', 'NewRiskAssessment', true],
  ['kanya', 'Otp', false],
  ['wanida', 'SuccessEmail', false],
  ['thida', 'Help', false],
  ['prasert', 'Help', false],
  ['arthit', 'Not_available_acc', false],
])('%s lands on %s', async (name, page, isIn) => {
  await signIn(name);
  expect(opened()).toEqual([page]);
  expect(isSignedIn()).toBe(isIn);
  expect([state().auth.loading, state().onboardingReducer.loading]).toEqual([false, false]);
});

test('whose address somebody else has signed up with takes it over with a password and a mail', async () => {
  server.world.people.push(newcomer('owner@example.com', 'Varnel2026', '-'));
  await signIn('owner', { password: 'Owner2026' });
  await vi.waitFor(() => expect(opened()).toContain('SuccessEmail'));
  server.world.inbox[0]?.link?.confirm?.();
  await signIn('owner');
  expect(state().auth.wrong_password).toBe(true);
  await signIn('owner', { password: 'Owner2026' });
  expect(state().auth.id).toBe(person('owner').id);
});

test('a sensor is offered once, but the result of a payment comes first', async () => {
  vi.spyOn(biometry, 'sensor').mockResolvedValue('FaceID');
  await openDestination('successfuly_qrpayment', { dataFromNotification: { order_id: '7' } });
  await signIn('ploy');
  expect(opened()).toEqual(['Main2', 'successfuly_qrpayment']);
  await signIn('ploy');
  expect(reset).toHaveBeenLastCalledWith('SettingFaceId');
  await chooseBiometry(false);
  await signIn('ploy');
  expect(reset).toHaveBeenLastCalledWith('Main2', { screen: 'Portfolio' });
  expect(go).toHaveBeenCalledOnce();
  await signOut();
  await openDestination('successfuly_qrpayment', { dataFromNotification: { order_id: '8' } }, person('ploy').id);
  await signIn('mali');
  expect(go).toHaveBeenCalledOnce();
  await signIn('ploy');
  expect(go).toHaveBeenCalledTimes(2);
});

test('on a shared phone news of an order waits for the owner of the account, and nothing else is handed on', async () => {
  const news = { dataFromNotification: { order_id: '9' } };
  await signIn('mali');
  await vi.waitFor(async () => expect(await storage.read('isSetPdpa')).toBe('true'));
  await openDestination('successfuly_qrpayment', news, person('ploy').unitholderId);
  expect(go).not.toHaveBeenCalled();
  await joiningRecords.keepNumber('0899999123');
  // The app was closed, which ends no session.
  await signIn('ploy');
  expect(await storage.read('GET_MOBILE')).toBeNull();
  expect(go).toHaveBeenCalledWith('successfuly_qrpayment', news);
  await vi.waitFor(() => expect(person('ploy').pdpa).toBe('Y'));
});

test.each([
  ['fine', true],
  ['fail', false],
] as const)(
  'who logs out leaves others on a shared phone their news, and (%s) the phone itself',
  async (how, known) => {
    const phone = { firebaseFid: 'this-phone', deviceName: '' };
    for (const name of ['mali', 'ploy']) person(name).devices = [phone];
    await signIn('mali');
    await openDestination('successfuly_qrpayment', {}, person('ploy').unitholderId);
    if (how === 'fail') trouble('deregisterDevice', how);
    await leavePhone();
    persistor.persist();
    expect(await storage.read('FID')).toBe(known ? 'this-phone' : null);
    expect(person('mali').devices).toEqual(known ? [] : [phone]);
    await storage.write('FID', 'this-phone');
    await signIn('ploy');
    expect(go).toHaveBeenCalledWith('successfuly_qrpayment', {});
  },
);

test.each(['fail', 'drop'] as const)('a provider that would %s says nothing about the password', async (how) => {
  trouble('/oauth/token', how);
  await signIn('mali');
  expect(alerted()).toBe(reasonOf());
  expect(state().auth).toMatchObject({ id: '', loading: false, wrong_password: false });
});

test('a connection that is lost in the middle leaves nobody half signed in', async () => {
  trouble('/registerDevice/', 'hang');
  signIn('mali');
  await vi.waitFor(() => expect(asked('/registerDevice/')).toBe(1));
  store.dispatch(internetConnectionChanged(false));
  await vi.waitFor(() => expect(alerted()).toBe(reasonOf()));
  expect(state().auth).toMatchObject({ id: '', loading: false });
  expect(state().auth.access_token).toBeUndefined();
  expect(opened()).toEqual([]);
});

test.each([
  ['mali', '/registerDevice/', 'Main2', 1],
  ['jakkrit', 'isUserExists', 'Converted_customer', 1],
  ['jakkrit', 'Verify_V2', 'Converted_customer', 1],
  ['kwan', '/registerDevice/', 'Check_your_acc', 1],
  // A new phone. Its number is asked for once more by then.
  ['kanya', '/me/personalDetails', 'Otp', 2],
])('a morning on which %s waits 12 s for %s leads where every other one does', async (name, path, page, times) => {
  if (page !== 'Otp') person(name).devices = [{ firebaseFid: 'this-phone', deviceName: '' }];
  const late = Promise.withResolvers<void>();
  server.world.troubles = [{ path, how: 'late', until: late.promise, times: 1 }];
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  const isIn = signIn(name);
  await vi.waitFor(() => expect(asked(path)).toBe(1));
  await vi.advanceTimersByTimeAsync(12_000);
  late.resolve();
  await isIn;
  vi.useRealTimers();
  expect([opened(), asked(path)]).toEqual([[page], times]);
});

test('calls that decide nothing never hold a sign-in up', async () => {
  const paths = 'lastLogin consentVersion userDetails upsertMember Progress documents riskAnswers bankDetails /order/';
  for (const path of paths.split(' ')) trouble(path, 'hang');
  const began = Date.now();
  await signIn('mali');
  expect(opened()).toEqual(['Main2']);
  expect(Date.now() - began).toBeLessThan(5000);
  expect(state().onboardingReducer.loading).toBe(false);
});

const facts = () =>
  [getUnitholderId, getUnitholderMF, getUnitholderPVD, getStatusCode, getRiskLevel, mustComplete].map((fact) =>
    fact(state()),
  );
/** What the sign-in asks for them, and for the progress record and the name. */
const questions = [
  'createdAt',
  'fields=reviewAt',
  'fields=risk',
  'Unitholders',
  'Progress',
  'personalDetails',
  'fromFernlink',
];

test.each([
  ['mali', ['1100254871', '1100254871', null, '2', 3, false], 'Main2'],
  ['ploy', ['1100300127', '1100300127', '7981311-0157', '2', 4, false], 'Main2'],
  ['somchai', ['1100098442', '1100098442', null, '6', 2, true], 'Main2'],
  ['niran', [null, null, null, null, null, false], 'NewRiskAssessment'],
])('no answer about %s is no "none": it is asked for again', async (name, known, page) => {
  for (const path of [...questions, 'registerDevice']) {
    server.world.troubles.push({ path, how: 'fail', times: 1 });
  }
  await signIn(name);
  expect([facts(), opened()]).toEqual([known, [page]]);

  await signOut();
  await storage.remove(riskLevelOf(person(name).id));
  for (const path of questions) trouble(path, 'fail');
  await signIn(name);
  expect(facts()).toEqual(known.map(() => undefined));
  expect(opened().at(-1)).toBe('Main2');
  server.world.troubles = [];
  const visibility = vi.spyOn(document, 'visibilityState', 'get');
  for (const now of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(now);
    document.dispatchEvent(new Event('visibilitychange'));
  }
  await vi.waitFor(() => expect(facts()).toEqual(known));
  await vi.waitFor(() => expect(state().dashboardReducer.purchasedFunds.length > 0).toBe(known[0] !== null));
});

test('a web platform that leaves the risk level out says nothing of it', async () => {
  server.world.troubles.push({
    path: 'existingPersonalDetails',
    how: 'answer',
    status: 200,
    body: { data: {} },
    times: 1,
  });
  await signIn('somchai');
  expect([getRiskLevel(state()), opened()]).toEqual([undefined, ['Main2']]);
});

test('a press waits for what is unknown, but not for ever, and not beyond the session', async () => {
  for (const path of questions) trouble(path, 'fail');
  await signIn('mali');
  server.world.troubles = [];
  trouble('Progress', 'hang');
  const presses = [makeKnown(getRiskLevel), makeKnown(getRiskLevel)];
  expect(await Promise.all(presses)).toEqual([false, true]);
  expect(alerted()).toBeUndefined();
  const interrupted = makeKnown(getProgress);
  await signOut();
  expect(await interrupted).toBe(false);

  await signIn('mali');
  const offline = makeKnown(getProgress);
  store.dispatch(internetConnectionChanged(false));
  expect(await offline).toBe(false);
  expect(alerted()).toBe(reasonOf());
});

test('a mail that did not go out is not called sent, and a living token confirms no phone', async () => {
  trouble('/verifyEmail', 'fail');
  signIn('wanida');
  await vi.waitFor(() => expect(alerted()).toBe(reasonOf()));
  expect(state().auth.id).toBe('');
  await signIn('kanya');
  store.dispatch(checkToken());
  await vi.waitFor(() => expect([asked('introspect'), state().auth.loading]).toEqual([1, false]));
  expect(opened()).toEqual(['Otp']);
});

test('a check runs beside the session, and waits for its turn', async () => {
  await signIn('mali');
  const token = state().auth.access_token;
  expect(await signIn('mali', { check: true, password: 'wrong' })).toBe(false);
  expect(await signIn('mali', { checkForBiometric: true })).toBe(true);
  expect(state().auth.access_token).toBe(token);
  expect(server.world.bearer(token)).toBe(person('mali'));

  store.dispatch(toggleIsPasswordVerified(true));
  const before = Date.now() - 4000;
  await storage.write('lastSigninAttempt', String(before));
  const second = attempt('mali', { checkForBiometric: true });
  await vi.waitFor(() => expect(state().biometricreducer.isPasswordVerified).toBe(false));
  expect(state().auth.loading).toBe(true);
  expect(await second).toBe(true);
  expect(Date.now() - before).toBeGreaterThanOrEqual(5000);

  expect(await signIn('mali', { check: true })).toBe(true);
  expect(state().auth.access_token).not.toBe(token);
});

test.each([
  ['at once', undefined],
  ['after a locked account was tried', 'thida'],
])('who signs in next, %s, inherits neither finger nor number nor messages', async (_, between) => {
  const unsubscribed = vi.spyOn(push, 'unsubscribe');
  await signIn('mali');
  await chooseBiometry(true);
  expect(await storage.read('MOBILE')).toBe('0812345678');
  await signOut();
  if (between) await signIn(between);
  await signIn('wanida');
  expect(unsubscribed.mock.calls).toEqual([[person('mali').id]]);
  expect(state().biometricreducer.isBiometricEnabled).toBe(false);
  expect(await Promise.all(['hasAllowBiometric', 'MOBILE'].map(storage.read))).toEqual([null, null]);
  expect((await sessionCredentials.get())?.username).toBe('wanida@example.com');
});

test.each([
  ['5', undefined, 3],
  ['5', 'fail', 5],
  ['', 'fail', 0],
] as const)('the phone knows risk level "%s", the service would %s: level %i', async (kept, how, level) => {
  await storage.write(riskLevelOf(person('mali').id), kept);
  // Only the query tells this call from others.
  const real = fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementation((address, options) =>
    how && String(address).includes('fields=risk') ? Promise.reject(new Error(how)) : real(address, options),
  );
  await signIn('mali');
  expect(Number(state().reducerRiskQuiz.result)).toBe(level);
  expect(opened()).toEqual(['Main2']);
});

test('the privacy consent is never given for a customer', async () => {
  const mali = person('mali');
  const records: Record<string, string>[] = [{}, { 1: '2' }, { 1: '1' }];
  for (const [before, consents] of records.entries()) {
    mali.consents = consents;
    await signIn('mali');
    // Had an earlier record counted, the phone would ask no more.
    await vi.waitFor(() => expect(asked('consentByConsentType')).toBe(before + 1));
  }
  await vi.waitFor(async () => expect([mali.pdpa, await storage.read('isSetPdpa')]).toEqual(['Y', 'true']));
  expect(asked('/pdpa')).toBe(2);
});

test('who leaves before the service has noted their consent keeps nobody else from giving theirs', async () => {
  const late = Promise.withResolvers<void>();
  server.world.troubles = [{ path: 'PUT /customer/api/v1/me/pdpa', how: 'late', until: late.promise, times: 1 }];
  await signIn('mali');
  await vi.waitFor(() => expect(asked('/pdpa')).toBe(2));
  await leavePhone();
  persistor.persist();
  late.resolve();
  await signIn('ploy');
  await vi.waitFor(() => expect(person('ploy').pdpa).toBe('Y'));
});

test('the settings tell of the sign-in before, the mail of this one', async () => {
  server.world.lastLogins.set('mali@example.com', Date.UTC(2024, 1, 1, 3, 4, 5));
  await signIn('mali');
  await vi.waitFor(() => expect(state().settingsReducer).toMatchObject({ lastLogin: { thai: '01/02/24 10:04' } }));
  const mail = () => server.world.inbox.find(({ title }) => title.startsWith('Logged in'))?.text;
  await vi.waitFor(() => expect(mail()).toBeDefined());
  expect(mail()).not.toContain('01-02-2024');
});

test('who signs in by a name has the mail sent to the address on record', async () => {
  await signIn('gan', { username: 'gan.sombat' });
  await vi.waitFor(() => expect(server.world.inbox).toMatchObject([{ to: 'gan@example.com' }]));
});

test('an approval is told once', async () => {
  await signIn('nicha');
  await vi.waitFor(() => expect(person('nicha').record.statusCodeReadAt).not.toBeNull());
  expect(alerted()).toContain('อนุมัติ');
});

test.each([
  ['/customer/api/v1/me/personalDetails', true],
  ['/customer/api/v1/me/registerDevice/this-phone', true],
  ['/thB2C/userDetails?userId=:id', false],
  ['/gateway/api/user/:id', false],
])("one customer's token with another's id gets nothing from %s", async (path, inHeader) => {
  const { id } = person('ploy');
  const Authorization = `Bearer ${server.world.grant(person('mali')).access_token}`;
  const headers = { Authorization, ...(inHeader && { userid: id }) };
  const answer = await fetch(server.url + path.replace(':id', id), { headers });
  expect([answer.status, await answer.text()]).toEqual([403, '{}']);
});

test.each([
  ['pro', 'prod'],
  ['sit', 'dev'],
  ['PROD', 'uat'],
  ['', 'uat'],
] as const)('a build for "%s" signs in at the tenant %s', (ENV, tenant) => {
  const before = { ...config };
  const named = (clientId: string) => ({ issuer: `https://${clientId}.example.com`, clientId });
  Object.assign(config, { ENV, OIDC: { prod: named('prod'), uat: named('uat'), dev: named('dev') } });
  const { issuer, clientId } = identityProviderConfig();
  Object.assign(config, before);
  expect({ issuer, clientId }).toEqual(named(tenant));
});
