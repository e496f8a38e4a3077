import { backFrom, go } from '@/navigation/go';
import { type ApiResult, apiErrorRecord, post, put as save } from '@/services/http';
import { ordersPaths } from '@/services/ordersPaths';
import { fromOrderWorker, openUnpaidOrders } from '@/services/payments';
import { shelf } from '@/services/shelf';
import type { Answer, Fund, Id, OrderRequestLine, PendingOrder, PlacedOrder } from '@/services/types';
import type { RootState } from '@/store';
import { getEffectiveDateSelector } from '@/store/selectors';
import { type CartItem, cleanCart, noteTakenFromCart, type StoredItem } from '@/store/slices/dashboard';
import { failedPendingOrders, receivePendingOrders } from '@/store/slices/payment';
import { forgetPaymentsBut, settlePayments } from './bankPayments';
import { getRemoteCartSaga, saveRemoteCartSaga } from './cart';
import { aside, call, put, select, wait } from './effects';

// Orders that wait for their payment

/** Undefined when the service could not say. */
export function* loadPendingOrders() {
  const { auth, profileReducer } = yield* select((state) => state);
  const UnitholderId = auth.unitholderMF || profileReducer.unitholderId;
  if (!UnitholderId) {
    yield* put(receivePendingOrders([]));
    return [];
  }
  const { InquirySubscriptionOrder_Pending_V2Result: orders } = yield* call(
    save<{ InquirySubscriptionOrder_Pending_V2Result: PendingOrder[] }>,
    ordersPaths.pendingPayment,
    { params: { inquiry_order: { OrderId: '', UnitholderId } } },
  );
  if (!orders) {
    yield* put(failedPendingOrders());
    return undefined;
  }
  yield* put(receivePendingOrders(orders));
  yield* call(
    forgetPaymentsBut,
    orders.map(({ OrderId }) => OrderId),
  );
  return orders;
}

// Placing an order

/** An order that was sent. Kept on the phone until it is known what became of it, and the cart is stored without it. */
interface Sent {
  userId: string;
  at: number;
  /** The orders that waited before. */
  known: string[];
  lines: StoredItem[];
  fromCart: boolean;
  /** Once it is known to stand. It may be paid, and wait no more, before the cart could be stored. */
  orderId?: string;
}
type Placed = Required<Sent>;

/** What hasn't reached the service by then never will. */
const latestArrival = 15 * 60_000;

const sentOrders = shelf<Sent>('orderUnderWay');
const isSame = (one: Sent, other: Sent) => one.userId === other.userId && one.at === other.at;
const forget = (sent: Sent) => sentOrders.change((all) => all.filter((each) => !isSame(each, sent)));

const cart = ({ dashboardReducer }: RootState) => dashboardReducer;
const names = (lines: { fundNo: Id }[], fundNo: Id) => lines.some((line) => String(line.fundNo) === String(fundNo));
const holds = (lines: StoredItem[], { fundNo, amount }: StoredItem) =>
  lines.some((line) => String(line.fundNo) === String(fundNo) && line.amount === amount);
const lineOf = ({ fund_no, amount }: CartItem) => ({ fundNo: fund_no, amount: Number(amount) });

/** What became of an order whose answer was lost: the one that is new and has the same lines is ours. */
const findSent = (orders: PendingOrder[], { known, lines }: Sent) =>
  orders.find(
    ({ OrderId, OrderDetail }) =>
      !known.includes(OrderId) &&
      OrderDetail.length === lines.length &&
      OrderDetail.every(({ FundNo, TransAmount }) => holds(lines, { fundNo: FundNo, amount: Number(TransAmount) })),
  );

/** What was ordered leaves the cart, once: whoever puts it there again wants more of it. False while the cart is unknown. */
function* takeFromCart({ lines, orderId }: Placed) {
  if (!(yield* select(cart)).cartToRestore) yield* call(getRemoteCartSaga);
  const { selectedFunds, cartToRestore, takenFromCart } = yield* select(cart);
  if (takenFromCart.includes(orderId)) return true;
  const ordered = [...selectedFunds.map(lineOf), ...(cartToRestore ?? [])].filter((item) => holds(lines, item));
  yield* put(cleanCart(ordered.map(({ fundNo }) => String(fundNo))));
  if (cartToRestore) yield* put(noteTakenFromCart(orderId));
  return cartToRestore !== null;
}

/** Else the next start would bring back what was bought. What fails here is tried again with each look at the orders. */
function* storeCartWithout(placed: Placed) {
  for (let tries = 0; tries < 5; tries++) {
    if ((yield* takeFromCart(placed)) && (yield* call(saveRemoteCartSaga))) return yield* call(forget, placed);
    yield* wait(2000);
  }
}

function* orderStands(placed: Placed) {
  if (!placed.fromCart) return yield* call(forget, placed);
  yield* call(sentOrders.change, (all) => all.map((each) => (isSame(each, placed) ? placed : each)));
  yield* aside(storeCartWithout, placed);
}

/** Settles what was sent earlier, and gives the orders that stand without the customer's knowing. */
function* findEarlier(orders: PendingOrder[]) {
  const id = yield* select(({ auth }) => auth.id);
  const found: Placed[] = [];
  for (const sent of (yield* call(sentOrders.read)).filter(({ userId }) => userId === id)) {
    const orderId = sent.orderId ?? findSent(orders, sent)?.OrderId;
    if (orderId !== undefined) {
      if (!(yield* select(cart)).takenFromCart.includes(orderId)) found.push({ ...sent, orderId });
      yield* orderStands({ ...sent, orderId });
    } else if (Date.now() - sent.at > latestArrival) yield* call(forget, sent);
  }
  return found;
}

/** The banks are asked first: an order that was paid with one of them must not be offered again. */
export function* pendingOrdersSaga() {
  yield* call(settlePayments);
  const orders = yield* call(loadPendingOrders);
  if (orders) yield* findEarlier(orders);
}

export interface Purchase {
  selectedFunds: CartItem[];
  fromTopUp: boolean;
  fund?: Fund;
  amount?: Id;
  isTopup: boolean;
}

/** The order stands: its payment comes next, and nothing leads back into ordering. */
function goOnWith(order: PendingOrder | undefined, { fromTopUp, fund, amount, isTopup }: Purchase) {
  if (!order) return openUnpaidOrders();
  go('Main2');
  const topUp = fromTopUp ? { fromTopUp, fund, amount } : {};
  const params = { item: order, param: 'cart', fromPage: fromOrderWorker, isTopup, ...topUp };
  go('Payment', { screen: 'SelectBank', params });
}

const withNumber = (orders: PendingOrder[] | undefined, orderId: string) =>
  orders?.find(({ OrderId }) => String(OrderId) === orderId);

const noAnswer = (answer: ApiResult<object> = apiErrorRecord()) =>
  go('unsuccessfuly', { from: 'nolink', data: { error: answer.error ?? apiErrorRecord().error } });

/** Sends an order once. Whatever happens to its answer, the customer ends with one order, or with none and is told so. */
export function* placeOrder(purchase: Purchase) {
  const before = yield* call(loadPendingOrders);
  if (!before) return noAnswer();
  const wanted = purchase.selectedFunds.map(lineOf);
  const overlaps = ({ lines }: Sent) => wanted.some(({ fundNo }) => names(lines, fundNo));
  const earlier = (yield* findEarlier(before)).find(overlaps);
  if (earlier) return goOnWith(withNumber(before, earlier.orderId), purchase);
  // An earlier order may have been found, and have left the cart, while the code was typed.
  const inCart = (yield* select(cart)).selectedFunds.map(lineOf);
  if (!purchase.fromTopUp && !wanted.every(({ fundNo }) => names(inCart, fundNo))) return openUnpaidOrders();

  const lines: OrderRequestLine[] = [];
  for (const { fund_no, amount, effectiveDate } of purchase.selectedFunds) {
    const date = effectiveDate || (yield* select(getEffectiveDateSelector(fund_no)));
    lines.push({
      acceptRiskFx: 'Y',
      acceptRiskLevel: 'Y',
      amount: Number(amount),
      effectiveDate: date,
      fundNo: fund_no,
    });
  }
  const userId = yield* select(({ auth }) => auth.id);
  const known = before.map(({ OrderId }) => OrderId);
  const sent: Sent = { userId, at: Date.now(), known, lines: wanted, fromCart: !purchase.fromTopUp };
  // This one takes the place of an attempt that never arrived, which would else count it as its own.
  const isReplaced = (each: Sent) => each.userId === userId && each.orderId === undefined && overlaps(each);
  yield* call(sentOrders.change, (all) => [...all.filter((each) => !isReplaced(each)), sent]);
  const answer = yield* call(post<Answer<PlacedOrder>>, ordersPaths.subscriptionMultiple, { params: { cart: lines } });
  const { data } = answer;
  if (data && !data.successes?.length) {
    yield* call(forget, sent);
    // The page of the code knows the cart as it was: no way leads back to it.
    backFrom('OTP_Transaction');
    return go('Payment', { screen: 'ConfirmSubscription', params: { errors: data.errors ?? [] } });
  }
  if (data) {
    const orderId = String(data.orderNo);
    yield* orderStands({ ...sent, orderId, lines: wanted.filter(({ fundNo }) => names(data.successes, fundNo)) });
    return goOnWith(withNumber(yield* call(loadPendingOrders), orderId), purchase);
  }
  // A lost answer says nothing about the order, and a refusal may have come after it: what waits now tells.
  const order = findSent((yield* call(loadPendingOrders)) ?? [], sent);
  if (order) {
    yield* orderStands({ ...sent, orderId: order.OrderId });
    return goOnWith(order, purchase);
  }
  if (!answer.message) return noAnswer(answer);
  const reason = [answer.message].flat().join('\n');
  const CreateNewOrderSubscription_Multiple_V2Result = { ResultDesc_TH: reason, ResultDesc_EN: reason };
  go('unsuccessfuly', { data: { CreateNewOrderSubscription_Multiple_V2Result } });
}
