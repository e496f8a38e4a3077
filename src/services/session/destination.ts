import { go, home, reset } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { RouteName } from '@/navigation/pages';
import { biometry } from '@/platform/biometry';
import { storage } from '@/platform/storage';
import { isCustomerUuid } from '@/shared/patterns';
import { within } from '@/shared/within';
import { type RootState, store, until } from '@/store';
import { getRiskLevel, getUnitholderId, getUnitholderPVD } from '@/store/selectors';
import { getActiveRouteName, homeIsOpen } from '@/store/slices/navigation';
import { noteToldPayment } from '@/store/slices/payment';
import { biometricChoice } from './biometricChoice';

/** Signed in means: on a phone that the service knows as the customer's own. */
export const isSignedIn = () => {
  const { id, registerDeviceStatus } = store.getState().auth;
  return id !== '' && registerDeviceStatus;
};

/** A customer is named by their id, or by the number of their account. One that nobody could read yet may be that number. */
function isForAnother(customer: string) {
  const state = store.getState();
  if (isCustomerUuid(customer)) return customer !== state.auth.id;
  const account = getUnitholderId(state);
  return account !== undefined && account !== customer;
}

const patience = 10_000;

/** The home stands, and no news of a new account lies over it: that comes before a first payment. */
const isHomeReady = (state: RootState) =>
  homeIsOpen(state) && !['Main2', 'AccountApprove'].includes(getActiveRouteName(state) ?? '');
const isCartKnown = ({ dashboardReducer: cart }: RootState) =>
  cart.selectedFunds.length > 0 || (cart.cartToRestore?.length === 0 && cart.cartLoading.length === 0);

/** Whether the cart holds anything, as soon as it is known: it is read when the tab home stands. Who goes on meanwhile stays there. */
async function cartWaits() {
  await within(patience, until(isHomeReady));
  const isHere = noteHere();
  const isOver = (state: RootState) => isHomeReady(state) && (isCartKnown(state) || !isHere());
  await within(patience, until(isOver));
  return store.getState().dashboardReducer.selectedFunds.length > 0 && isHere();
}

/** Whether a message tells of a payment. Another one may only remind of it. */
export const tellsOfPayment = ({ type }: { type?: unknown }) => type === 'qr_code' || type === 'allotment';

/** The first payment is for what is in the cart: without that there is none. Who gets a receipt by a message needs no other. */
async function show(route: RouteName, params: Record<string, unknown>) {
  const news = params.dataFromNotification as Record<string, unknown> | undefined;
  if (news && tellsOfPayment(news)) store.dispatch(noteToldPayment(String(news.order_id)));
  if (route !== 'Payment' || (await cartWaits())) go(route, params);
}

/**
 * Where a link or a push message leads: at once, or after the next sign-in. Nobody is signed in for it unasked. What is meant
 * for one customer alone waits for that one, also while somebody else uses the phone.
 */
export async function openDestination(
  route: RouteName,
  params: Record<string, unknown> = {},
  customer?: string | null,
) {
  if (isSignedIn() && !(customer && isForAnother(customer))) return show(route, params);
  await storage.remove('params', 'deeplink_fund', 'deeplink_for');
  if (customer) await storage.write('deeplink_for', customer);
  if (route === 'FundInfo') await storage.write('deeplink_fund', JSON.stringify(params.fund));
  else await storage.write('params', JSON.stringify(params));
  await storage.write('deeplink_to_route', route);
}

/** The page that waits for this customer, or for whoever signs in. */
async function waitingRoute() {
  const customer = await storage.read('deeplink_for');
  return customer && isForAnother(customer) ? null : storage.read('deeplink_to_route');
}

/** The destination that waits, once. One that can't be read is none. */
async function takeDestination() {
  if (!(await waitingRoute())) return undefined;
  const [route, params] = await Promise.all(['deeplink_to_route', 'params', 'deeplink_for'].map(storage.take));
  if (!route) return undefined;
  // The link says nothing of it: the record has to hold the new number.
  if (route === 'changeMobileSuccess' && !(await (await import('../credentials/selfService')).hasNewNumber()))
    return undefined;
  try {
    if (route !== 'FundInfo') return { route: route as RouteName, params: JSON.parse(params || '{}') };
    return { route: 'FundInfo' as const, params: { fund: JSON.parse((await storage.take('deeplink_fund')) ?? '') } };
  } catch {
    return undefined;
  }
}

/**
 * Shows the sign-in page to somebody whom a link or a notification has brought here. Opened anew, it offers biometry to who
 * chose that. A sign-in that has begun, or waits for the confirmation of the phone, goes on.
 */
export async function askToSignIn() {
  const offersBiometry = await biometricChoice();
  const { auth, nav } = store.getState();
  if (auth.access_token || auth.loading) return;
  if (offersBiometry || getActiveRouteName({ nav }) !== 'Login') home();
}

/**
 * The first page of a signed-in customer: the tab home, and over it what a link or a push message asked for before the
 * sign-in. Who has no risk level yet is asked for it first.
 */
export async function arrive(tab?: 'Feed' | 'Portfolio') {
  const state = store.getState();
  const wanted = await takeDestination();
  if (!wanted && getRiskLevel(state) === null) return reset('NewRiskAssessment');
  if (wanted?.route === 'Main2') return reset('Main2', wanted.params);
  const first = wanted?.route === 'FundInfo' ? 'Funds' : (tab ?? (getUnitholderPVD(state) ? 'Portfolio' : undefined));
  reset('Main2', first && { screen: first });
  // The sign-in doesn't wait for it.
  if (wanted) void show(wanted.route, wanted.params);
}

/** Leads a customer on whose phone is registered. A phone with a sensor offers it once, but not before news of a payment. */
export async function routeAfterSignIn(tab?: 'Portfolio') {
  const hasNews = (await waitingRoute()) === 'successfuly_qrpayment';
  const sensor = !hasNews && (await biometricChoice()) === undefined ? await biometry.sensor().catch(() => null) : null;
  if (sensor) reset(sensor === 'FaceID' ? 'SettingFaceId' : 'SettingFingerprintId');
  else await arrive(tab);
}
