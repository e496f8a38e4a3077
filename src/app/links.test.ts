import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { arrive } from '@/services/session/destination';
import { identity } from '@/services/session/identity';
import { store } from '@/store';
import { type CartItem, setCartToRestore, successSelectFund, unselectFund } from '@/store/slices/dashboard';
import { expireSession, resetAlert } from '@/store/slices/global';
import { navigated } from '@/store/slices/navigation';
import { setConvertedCustomer, setRegisteredDevice, setToken, setUser } from '@/store/slices/session';
import { prove } from '../../backend/proofs';
import { startServer } from '../../backend/server';

const { go, reset, home } = vi.hoisted(() => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn() }));
vi.mock('@/navigation/go', () => ({ go, reset, home, backFrom: vi.fn() }));
const { handleDeepLink } = await import('./links');

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
  await storage.write('FID', 'phone');
});
afterAll(() => server.close());

async function signIn(registered = true) {
  const answer = await identity.signIn('mali@example.com', 'Varnel2026');
  identity.keep(answer);
  const { access_token, refresh_token } = answer;
  const id = identity.claims()?.customerId as string;
  store.dispatch(setToken({ access_token, refresh_token }));
  store.dispatch(setUser({ id, userId: id }));
  store.dispatch(setRegisteredDevice(registered));
  server.world.calls = [];
}
const nextTurn = () => new Promise((done) => setTimeout(done));
const opened = () => go.mock.calls.map(([name]) => name);

beforeEach(async () => {
  vi.clearAllMocks();
  server.world.troubles = [];
  store.dispatch(setUser({ id: '', access_token: undefined }));
  await storage.remove('deeplink_to_route', 'params', 'deeplink_for', '_userRefNo', 'deleteDeviceData');
});

test.each([
  ['zolmapp://payment#no-back-button', ['Main2']],
  ['zolmapp://payment?Again-No-back-button', ['Main2']],
  // A page that claims success opens nothing: it only makes the app ask the bank.
  ['zolmapp://payment?response=success', []],
  // Nothing in this app waits for a bank's registration.
  ['zolmapp://paymentRegisterVUD?response=fail', []],
  ['zolmapp://paymentRegisterVUD?response=success', []],
  ['zolmapp://fundinfo/?fund_code=varnel%20gtech', ['FundInfo']],
  ['zolmapp://fundInfo?fund_code=%zz', []],
  ['zolmapp://somewhere', []],
  ['https://example.com/payment', []],
  // The kind of a link stands in its name, not in what it carries.
  ['zolmapp://verifyEmail?to=payment@example.com', ['Main2']],
  ['zolmapp://resetpasswordmigrate?token=T&pvd=true', ['NewPassword']],
  ['zolmapp://resetPassword', []],
])('%s opens %j for a customer who is signed in', async (link, pages) => {
  await signIn();
  await handleDeepLink(link);
  expect(opened()).toEqual(pages);
});

test('a fund that nobody can read is not asked for', async () => {
  await signIn();
  await handleDeepLink('zolmapp://fundInfo?fund_code=%zz');
  expect(server.world.calls).toEqual([]);
});

test('signed out, the sign-in page asks, and the destination opens once after it', async () => {
  await handleDeepLink('zolmapp://fundInfo?fund_code=varnel%20gtech');
  expect(home).toHaveBeenCalledOnce();
  expect(opened()).toEqual([]);
  await signIn();
  await arrive();
  expect(reset).toHaveBeenCalledWith('Main2', { screen: 'Funds' });
  await arrive();
  expect(go.mock.calls).toMatchObject([['FundInfo', { fund: { fund_code: ['VARNEL GTECH'] } }]]);
});

/** The tab home, and what lies over it. */
const show = (tab: string, ...above: string[]) => {
  const home = { key: 'home', routeName: 'Main2', routes: [{ key: tab, routeName: tab }], index: 0 };
  const routes = [home, ...above.map((name) => ({ key: name, routeName: name }))];
  store.dispatch(navigated({ routes, index: above.length }));
};

test.each([
  ['opens once the cart has been read after the sign-in', 'Feed', [], 1000, ['Payment']],
  ['needs something in the cart', 'Feed', [], 0, []],
  ['follows what is told of the new account', 'Feed', ['AccountApprove'], 1000, ['Payment']],
  ['brings nobody back from another tab', 'Funds', [], 1000, []],
])('signed out, the way to the first payment %s', async (_, tab, above, amount, pages) => {
  store.dispatch(navigated({ routes: [], index: 0 }));
  store.dispatch(unselectFund(1));
  store.dispatch(setCartToRestore(null));
  await handleDeepLink('zolmapp://accountApproved');
  await signIn();
  await arrive();
  show('Feed');
  await nextTurn();
  show(tab, ...above);
  expect(opened()).toEqual([]);
  store.dispatch(amount ? successSelectFund({ fund_no: 1, amount } as CartItem, 1) : setCartToRestore([]));
  await nextTurn();
  if (above.length) expect(opened()).toEqual([]);
  show(tab);
  await nextTurn();
  expect(opened()).toEqual(pages);
});

test('a link does not wake a session that nobody has used', async () => {
  await signIn();
  const later = Date.now() + 301_000;
  const clock = vi.spyOn(Date, 'now').mockReturnValue(later);
  const handled = handleDeepLink('zolmapp://changeMobile');
  await vi.waitFor(() => expect(store.getState().globalReducer.sessionEnded).toBe('idle'));
  store.dispatch(setUser({ id: '', access_token: undefined }));
  await handled;
  clock.mockRestore();
  store.dispatch(expireSession(null));
  expect([opened(), home.mock.calls.length]).toEqual([[], 1]);
});

const askForNumber = (mobile = '0812345678') =>
  storage.write('changeMobileData', JSON.stringify({ userId: store.getState().auth.id, mobile }));

test('a new number is told once, to whose it is, and only when the record holds it', async () => {
  const follow = async () => {
    await handleDeepLink('zolmapp://changeMobile');
    return opened();
  };
  await signIn();
  expect(await follow()).toEqual([]);
  await askForNumber('0823456789');
  expect(await follow()).toEqual([]);
  await askForNumber();
  const { id } = store.getState().auth;
  store.dispatch(setUser({ id: 'somebody else' }));
  expect(await follow()).toEqual([]);
  store.dispatch(setUser({ id }));
  expect(await follow()).toEqual(['changeMobileSuccess']);
  expect(await follow()).toEqual(['changeMobileSuccess']);
});

test('a link cannot confirm a phone: only the service does, and then the customer goes on', async () => {
  await signIn(false);
  const person = server.world.person('mali');
  person.devices = [];
  await askForNumber();
  await handleDeepLink('zolmapp://changeMobile');
  await handleDeepLink('zolmapp://verifyEmail?deviceName=x&registerIpAddress=y');
  expect(store.getState().auth.registerDeviceStatus).toBe(false);
  expect([go, reset, home].flatMap(({ mock }) => mock.calls)).toEqual([]);
  person.devices = [{ firebaseFid: '*', deviceName: '' }];
  await handleDeepLink('zolmapp://verifyEmail?deviceName=x&registerIpAddress=y');
  expect(store.getState().auth.registerDeviceStatus).toBe(true);
  expect(opened()).toEqual(['changeMobileSuccess']);
});

test.each([
  ['does nothing to somebody on the way from the earlier systems', true, []],
  ['ends the session of a phone that is not confirmed', false, ['Fernlink']],
])('the way to a new account %s', async (_, converts, pages) => {
  await signIn(false);
  store.dispatch(setConvertedCustomer(converts));
  await handleDeepLink('zolmapp://Fernlink');
  expect(store.getState().auth.access_token !== undefined).toBe(converts);
  expect(opened()).toEqual(pages);
});

test.each([
  ['', 'userRefNo=', false],
  ['123', 'userRefNo=1234', false],
  ['123', 'userRefNo=123', true],
])('the stored number "%s" and a link with %s: confirmed %s', async (stored, given, confirmed) => {
  await storage.write('_userRefNo', stored);
  await handleDeepLink(`zolmapp://open?convertCustomer=true&${given}`);
  expect(store.getState().auth.convertedEmailVerified).toBe(confirmed);
});

async function askForRemoval(userId: string) {
  const person = server.world.people.find(({ id }) => id === userId) ?? expect.fail();
  person.devices = ['phone', 'old'].map((firebaseFid) => ({ firebaseFid, deviceName: firebaseFid }));
  const removal = { firebaseFid: 'old', deviceName: 'Old phone', email: 'mali@example.com', userId };
  await storage.write('deleteDeviceData', JSON.stringify(removal));
}

test('the link of the last removal alone removes a phone, and only when the service has done so', async () => {
  await signIn();
  await askForRemoval(store.getState().auth.id);
  await handleDeepLink('zolmapp://verifyEmail?token=earlier');
  expect(server.world.calls).toEqual([]);
  expect(opened()).toEqual(['Main2']);
  server.world.troubles = [{ path: 'deregisterDevice', how: 'fail', times: 1 }];
  await handleDeepLink('zolmapp://verifyEmail?token=old');
  expect(opened()).toEqual(['Main2']);
  expect(store.getState().globalReducer.alert?.type).toBe('error');
  await handleDeepLink('zolmapp://verifyEmail?token=old');
  expect(opened()).toEqual(['Main2', 'SuccessDeleteDevice']);
  await handleDeepLink('zolmapp://verifyEmail?token=old');
  expect(server.world.calls.filter(({ path }) => path.endsWith('deregisterDevice'))).toHaveLength(2);
});

test.each([
  ['saved, with nothing to say', { how: 'answer', status: 204 }, true],
  ['refused', { how: 'answer', body: { success: false } }, false],
  ['lost, but carried out', { how: 'drop' }, true],
  ['lost on the way', { how: 'cut' }, false],
] as const)('a removal that is %s counts as that', async (_, trouble, isRemoved) => {
  await signIn();
  await askForRemoval(store.getState().auth.id);
  server.world.troubles = [{ path: 'deregisterDevice', times: 1, ...trouble }];
  await handleDeepLink('zolmapp://verifyEmail?token=old');
  expect(opened()).toEqual(isRemoved ? ['SuccessDeleteDevice'] : []);
});

test.each([
  ['nobody', { id: '', access_token: undefined }],
  ['somebody else', { id: 'somebody else' }],
])('followed while %s is signed in, it waits for its customer', async (_, user) => {
  await signIn();
  await askForRemoval(store.getState().auth.id);
  store.dispatch(setUser(user));
  await handleDeepLink('zolmapp://verifyEmail?token=old');
  store.dispatch(setUser({ id: 'somebody else' }));
  await arrive();
  expect(opened()).toEqual([]);
  await signIn();
  await arrive();
  expect(go).toHaveBeenCalledWith('ManageDevice', { confirmed: 'old' });
});

test.each([
  ['N', undefined, ['Loader', 'Otp']],
  ['B', undefined, ['Loader', 'NewPassword']],
  ['G', undefined, ['Loader', 'NewPassword']],
  ['N', 'putSearchEmail', ['Loader']],
  ['N', 'checkUserType', ['Loader']],
  // Without the number nobody could say whether a code is needed.
  ['N', 'mobileNumber', ['Loader']],
])(
  'the link to a new password of %s, where %s fails, opens %j, also while somebody else is signed in',
  async (...row) => {
    const [key, path, pages] = row;
    await signIn();
    const person = server.world.people.find((each) => each.key === key) ?? expect.fail();
    server.world.troubles = path ? [{ path, how: 'fail', times: 1 }] : [];
    const accessToken = prove(server.world, person, 'link');
    while (store.getState().globalReducer.alert) store.dispatch(resetAlert());
    await handleDeepLink(`zolmapp://resetPassword?access_token=${accessToken}`);
    expect(opened()).toEqual(pages);
    if (path) expect(store.getState().globalReducer.alert?.message).toContain('มีปัญหาในการเชื่อมต่อ');
    else expect(go.mock.lastCall?.[1]).toMatchObject({ accessToken });
    if (pages.includes('Otp')) expect(go.mock.lastCall?.[1].mobile).toBe('0861234xxx');
  },
);
