import { backFrom, go } from '@/navigation/go';
import { biometry } from '@/platform/biometry';
import { ownLink } from '@/platform/openLink';
import { sessionCredentials } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { ownerOfToken, tellRefusal } from '@/services/credentials/passwordChange';
import { hasNewNumber, whoAwaitsNumber } from '@/services/credentials/selfService';
import { get, post, put } from '@/services/http';
import { framePaths } from '@/services/paths/authPaths';
import { askToSignIn, isSignedIn, openDestination, routeAfterSignIn } from '@/services/session/destination';
import { finishRemoval, isDeviceRegistered, pendingRemoval } from '@/services/session/devices';
import { signOut } from '@/services/session/session';
import type { Fund } from '@/services/types';
import { toBase64 } from '@/shared/base64';
import { isRealNumber } from '@/shared/mobileNumber';
import { store, until } from '@/store';
import { getRiskLevel, isConverting } from '@/store/selectors';
import { setIsDeeplink } from '@/store/slices/biometric';
import { checkPaymentStatusKBank, checkPaymentStatusVud, vudRegistrationSuccess } from '@/store/slices/payment';
import { login, setConvertedEmailVerified, setRegisteredDevice } from '@/store/slices/session';
import { endIfIdle } from './endIfIdle';

/** A link of ours, taken apart. `name` is all that tells its kind: a word in a parameter never does. */
interface Link {
  name: string;
  /** Everything behind the name, its first sign included. */
  rest: string;
  query: URLSearchParams;
}

/** Undefined for what isn't a link of ours, or can't be read. */
function parse(link: string): Link | undefined {
  const start = link.indexOf(ownLink);
  if (start < 0) return undefined;
  const path = link.slice(start + ownLink.length);
  try {
    decodeURIComponent(path);
  } catch {
    return undefined;
  }
  const end = path.search(/[?#]/);
  const name = end < 0 ? path : path.slice(0, end);
  const rest = end < 0 ? '' : path.slice(end);
  // An address in a parameter may carry a bare plus.
  return { name, rest, query: new URLSearchParams(rest.slice(1).replace(/\+/g, '%2B')) };
}

const state = () => store.getState();
/** Somebody else may have signed in since a mail was asked for. */
const isIn = (userId: string) => isSignedIn() && state().auth.id === userId;
/** An open page would keep what it isn't given. */
const newPassword = (accessToken: string, frompage: string) =>
  go('NewPassword', { accessToken, frompage, username: '', email: '' });

/** Who has followed a link, and the number that a code goes to; else what is wrong, which has been told. */
async function readReset(token: string) {
  const owner = await ownerOfToken(token);
  if (typeof owner === 'string') return owner;
  const address = encodeURIComponent(toBase64(owner.email ?? ''));
  const [user, number] = await Promise.all([
    put<{ type: string }>(framePaths.checkUserType, { params: { access_token: token } }),
    get<{ status: boolean; data: { mobile?: string } }>(framePaths.mobileNumber + address),
  ]);
  if (user.type && number.status !== undefined) return { type: user.type, mobile: number.data?.mobile };
  return tellRefusal(user.type ? number : user);
}

/** A reset by mail: its owner, whoever that is on whatever phone, confirms it with a code where there is a number. */
async function resetPassword({ query }: Link) {
  const accessToken = query.get('access_token');
  if (!accessToken) return;
  store.dispatch(setIsDeeplink());
  go('Loader');
  const reset = await readReset(accessToken).finally(() => backFrom('Loader'));
  if (typeof reset === 'string') return void (reset === 'tooLate' && go('Email'));
  const { type, mobile } = reset;
  const frompage = 'resetpassemail';
  if (type === 'PVD' || !isRealNumber(mobile)) return newPassword(accessToken, frompage);
  go('Otp', {
    message: 'Forgot-Password',
    accessToken,
    mobile,
    userId: '00000000-0000-0000-0000-000000000000',
    uuid: undefined,
    frompage,
    username: '',
    email: '',
  });
}

function resetMigrated({ query }: Link) {
  const token = query.get('token');
  if (!token) return;
  const pvd = query.get('pvd') === 'true';
  newPassword(token, pvd ? 'resetpassemailfromemailpvd' : 'resetpassemailfromemail');
}

/** Any page can send these links: they say that a payment has ended, and the bank is asked how. */
function backFromBank(bank: 'vud' | 'kb') {
  if (!isSignedIn()) return openDestination('VudLoading', { returned: bank });
  store.dispatch(bank === 'kb' ? checkPaymentStatusKBank() : checkPaymentStatusVud());
}

function payment({ rest }: Link) {
  const gaveUp = ['no-back-button', 'Again-No-back-button'].includes(rest.slice(1));
  return gaveUp ? openDestination('Main2', { screen: 'Feed' }) : backFromBank('vud');
}

async function openFund({ query }: Link) {
  const fundCode = query.get('fund_code')?.toUpperCase();
  if (!fundCode) return;
  store.dispatch(setIsDeeplink());
  const { data } = await post<{ data: Fund[] }>(framePaths.searchFundsByFundCode, { params: { fundCode } });
  const fund = data?.[0];
  if (fund && Object.keys(fund).length > 0) await openDestination('FundInfo', { fund });
}

/** The link names the customer whose sign-in this phone remembers. */
const isForThisCustomer = ({ query }: Link, userRefNo: string | null) =>
  query.get('convertCustomer') === 'true' && !!userRefNo && query.get('userRefNo') === userRefNo;

/** The service may know more of the customer by now. */
async function signInAgain() {
  const known = await sessionCredentials.get();
  if (known) store.dispatch(login(known));
}

async function verifyEmail(link: Link, userRefNo: string | null) {
  const removal = await pendingRemoval(link.query.get('token'));
  if (link.query.get('convertCustomer') === 'true') await storage.write('pvdconvertsuccess', 'true');
  if (isConverting(state())) return signInAgain();
  if (removal && isIn(removal.userId)) return finishRemoval(removal.firebaseFid);
  // The list of devices finishes it after the sign-in.
  if (removal) return openDestination('ManageDevice', { confirmed: removal.firebaseFid }, removal.userId);
  if (!isSignedIn()) return;
  if (isForThisCustomer(link, userRefNo)) return signInAgain();
  const chosen = await storage.read('hasAllowBiometric');
  const sensor = chosen === 'true' || chosen === 'false' ? null : await biometry.sensor().catch(() => null);
  go(sensor === 'FaceID' ? 'SettingFaceId' : sensor ? 'SettingFingerprintId' : 'Main2');
}

async function accountCreated() {
  if (!isSignedIn()) return;
  if (getRiskLevel(state()) === null) go('NewRiskAssessment');
  else go('Main2', { screen: 'Feed' });
}

async function verifyConvertedCustomer() {
  await storage.write('pvdconvertsuccess', 'true');
  // Whoever is signed in here by now has another account.
  if (isConverting(state())) await signInAgain();
}

/** The button behind the link in a mail has been pressed. Whose new number it was hears of it, and nobody else. */
async function numberChanged() {
  const asked = await whoAwaitsNumber();
  if (asked && !isIn(asked.userId)) return openDestination('changeMobileSuccess', {}, asked.userId);
  if (await hasNewNumber()) go('changeMobileSuccess');
}

interface Kind {
  /** The name, or a word in it. */
  test: string | RegExp;
  run: (link: Link, userRefNo: string | null) => unknown;
  /** Its page needs no sign-in. */
  forAnybody?: boolean;
}

/** The links of the app, the more exact name first. */
const kinds: Kind[] = [
  {
    test: /^Fernlink$/,
    run: () => {
      store.dispatch(setIsDeeplink());
      go('Fernlink');
    },
    forAnybody: true,
  },
  {
    // Continues only what this app began: a payment that waits for the bank's registration.
    test: /^paymentRegisterVUD$/,
    run: ({ rest }) => {
      const waits = Object.keys(state().paymentReducer.deferredPayment ?? {}).length > 0;
      if (!isSignedIn() || !waits) return;
      if (rest === '?response=success') store.dispatch(vudRegistrationSuccess());
      else go('FailedPayment');
    },
  },
  { test: 'accountCreation', run: accountCreated },
  {
    test: 'accountApproved',
    run: () => openDestination('Payment', { screen: 'Password', params: { nextScreen: 'StartInvestment' } }),
  },
  { test: 'resetPassword', run: resetPassword, forAnybody: true },
  { test: 'resetpasswordmigrate', run: resetMigrated, forAnybody: true },
  { test: 'kBankPayment', run: () => backFromBank('kb') },
  { test: 'payment', run: payment },
  { test: 'verifyEmailForConvertCustomer', run: verifyConvertedCustomer },
  { test: 'verifyEmail', run: verifyEmail },
  { test: /fund[Ii]nfo/, run: openFund },
  { test: 'changeMobile', run: numberChanged },
];

const awaitsConfirmation = () => state().auth.id !== '' && !isSignedIn();

/** A link can't confirm a phone: it only makes the app ask the service. */
async function confirmsPhone({ query }: Link) {
  if (!awaitsConfirmation() || isConverting(state()) || !query.has('deviceName') || !query.has('registerIpAddress'))
    return false;
  const { id } = state().auth;
  return (await isDeviceRegistered()) && state().auth.id === id;
}

/**
 * Does what a link asks for. One that can't be read, or that nobody knows, does nothing. True where the rest has to wait
 * for a sign-in.
 */
export async function deepLinkRouter(url: string, userRefNo: string | null = null) {
  const link = parse(url);
  if (!link) return false;
  if (isForThisCustomer(link, userRefNo)) store.dispatch(setConvertedEmailVerified(true));
  else if (await confirmsPhone(link)) {
    store.dispatch(setRegisteredDevice(true));
    await routeAfterSignIn();
    return false;
  }
  const kind = kinds.find(({ test }) => link.name.search(test) >= 0);
  // Any web page can send this one: it takes nobody out of the steps of a conversion.
  if (!kind || (link.name === 'Fernlink' && isConverting(state()))) return false;
  // A page for anybody is no way around the confirmation of a phone.
  if (kind.forAnybody && awaitsConfirmation()) await signOut();
  await kind.run(link, userRefNo);
  return !kind.forAnybody && !isSignedIn();
}

let latest = 0;

/**
 * The one entry of every link. One that comes during a sign-in waits for its end; a later one takes its place. The link
 * that starts the app finds the sign-in page asking already.
 */
export async function handleDeepLink(url: string | null, { startsApp = false } = {}) {
  if (!url) return;
  const turn = ++latest;
  await endIfIdle();
  await until(({ auth }) => !auth.loading);
  if (turn !== latest) return;
  try {
    const waits = await deepLinkRouter(url, await storage.read('_userRefNo'));
    if (waits && !startsApp) await askToSignIn();
  } catch (error) {
    console.error('A link failed.', error);
  }
}
