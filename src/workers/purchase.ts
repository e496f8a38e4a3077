import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { type ApiResult, apiErrorRecord, post, put as save } from '@/services/http';
import { ordersPaths } from '@/services/ordersPaths';
import { fromOrderWorker, openUnpaidOrders } from '@/services/payments';
import type { Answer, Fund, Id, OrderRequestLine, PendingOrder, PlacedOrder } from '@/services/types';
import type { RootState } from '@/store';
import { getEffectiveDateSelector } from '@/store/selectors';
import { type CartItem, cleanCart } from '@/store/slices/dashboard';
import { failedPendingOrders, receivePendingOrders } from '@/store/slices/payment';
import { forgetPaymentsBut, settlePayments } from './bankPayments';
import { getRemoteCartSaga, saveRemoteCartSaga } from './cart';
import { aside, call, put, select, until, wait } from './effects';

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
  /** The orders that waited before. */
  known: string[];
  lines: { fundNo: Id; amount: number }[];
  fromCart: boolean;
}
const shelf = 'orderUnderWay';
const cart = ({ dashboardReducer }: RootState) => dashboardReducer;

const isLine =
  ({ fundNo, amount }: Sent['lines'][number]) =>
  ({ FundNo, TransAmount }: PendingOrder['OrderDetail'][number]) =>
    String(FundNo) === String(fundNo) && Number(TransAmount) === amount;

/** What became of an order whose answer was lost: the one that is new and has the same lines is ours. */
const findSent = (orders: PendingOrder[], { known, lines }: Sent) =>
  orders.find(
    ({ OrderId, OrderDetail }) =>
      !known.includes(OrderId) &&
      OrderDetail.length === lines.length &&
      lines.every((line) => OrderDetail.some(isLine(line))),
  );

function* readSent() {
  const id = yield* select(({ auth }) => auth.id);
  const kept = yield* call(storage.read, shelf);
  const sent: Sent | null = kept && JSON.parse(kept);
  return sent?.userId === id ? sent : undefined;
}

const taking = new Set<string>();

/** What was ordered leaves the cart, and the stored one: the next order must not hold it again. */
function* takeFromCart(sent: Sent) {
  // Every look at the orders finds this one again until the cart is stored.
  const order = JSON.stringify(sent);
  if (taking.has(order)) return;
  taking.add(order);
  try {
    yield* takeOut(sent);
  } finally {
    taking.delete(order);
  }
}

function* takeOut(sent: Sent) {
  const { lines, fromCart } = sent;
  if (fromCart) {
    const isOrdered = (fundNo: Id, amount: number) =>
      lines.some((line) => String(line.fundNo) === String(fundNo) && line.amount === amount);
    // What is on its way back from the stored cart would come in afterwards.
    yield* until(({ dashboardReducer }) => !dashboardReducer.cartLoading.length);
    if (!(yield* select(cart)).cartToRestore) yield* call(getRemoteCartSaga);
    const { selectedFunds, cartToRestore } = yield* select(cart);
    const held = [
      ...selectedFunds.map(({ fund_no, amount }) => ({ fundNo: fund_no, amount })),
      ...(cartToRestore ?? []),
    ];
    yield* put(
      cleanCart(held.filter((item) => isOrdered(item.fundNo, item.amount)).map(({ fundNo }) => String(fundNo))),
    );
    for (let tries = 0; !(yield* call(saveRemoteCartSaga)); tries++) {
      if (tries === 5) return;
      yield* wait(2000);
    }
  }
  if ((yield* call(storage.read, shelf)) === JSON.stringify(sent)) yield* call(storage.remove, shelf);
}

/** Whether an order whose answer was lost stands after all. */
function* findEarlier(orders: PendingOrder[]) {
  const sent = yield* readSent();
  const order = sent && findSent(orders, sent);
  if (sent && order) yield* aside(takeFromCart, sent);
  return order;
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

const noAnswer = (answer: ApiResult<object> = apiErrorRecord()) =>
  go('unsuccessfuly', { from: 'nolink', data: { error: answer.error ?? apiErrorRecord().error } });

/** Sends an order once. Whatever happens to its answer, the customer ends with one order, or with none and is told so. */
export function* placeOrder(purchase: Purchase) {
  const before = yield* call(loadPendingOrders);
  if (!before) return noAnswer();
  const earlier = yield* findEarlier(before);
  const isOrdered = ({ fund_no }: CartItem) =>
    earlier?.OrderDetail.some(({ FundNo }) => String(FundNo) === String(fund_no));
  if (purchase.selectedFunds.some(isOrdered)) return goOnWith(earlier, purchase);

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
  const sent: Sent = {
    userId: yield* select(({ auth }) => auth.id),
    known: before.map(({ OrderId }) => OrderId),
    lines: lines.map(({ fundNo, amount }) => ({ fundNo, amount })),
    fromCart: !purchase.fromTopUp,
  };
  yield* call(storage.write, shelf, JSON.stringify(sent));
  const answer = yield* call(post<Answer<PlacedOrder>>, ordersPaths.subscriptionMultiple, { params: { cart: lines } });
  const { data } = answer;
  if (data && !data.successes?.length) {
    yield* call(storage.remove, shelf);
    return go('Payment', { screen: 'ConfirmSubscription', params: { errors: data.errors ?? [] } });
  }
  // A lost answer says nothing about the order, and a refusal may have come after it: what waits now tells.
  const after = yield* call(loadPendingOrders);
  const order = data
    ? after?.find(({ OrderId }) => String(OrderId) === String(data.orderNo))
    : after && findSent(after, sent);
  if (data || order) {
    yield* aside(takeFromCart, sent);
    return goOnWith(order, purchase);
  }
  if (!answer.message) return noAnswer(answer);
  const reason = [answer.message].flat().join('\n');
  const CreateNewOrderSubscription_Multiple_V2Result = { ResultDesc_TH: reason, ResultDesc_EN: reason };
  go('unsuccessfuly', { data: { CreateNewOrderSubscription_Multiple_V2Result } });
}
