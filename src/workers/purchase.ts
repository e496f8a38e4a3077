import { backFrom, go } from '@/navigation/go';
import { detailsOf, isUnfound } from '@/services/answer';
import { type ApiResult, get, post, reasonOf } from '@/services/http';
import { fromOrderWorker, openUnpaidOrders } from '@/services/orders/payments';
import { latestArrival, shelf } from '@/services/orders/shelf';
import { givesReason, outcomeOf, whyNot } from '@/services/outcome';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type {
  Answer,
  Fund,
  Id,
  OrderError,
  OrderRequestLine,
  PendingOrder,
  PlacedOrder,
  Transaction,
} from '@/services/types';
import { formatMoney, knownMoney } from '@/shared/formats';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { forAnswer } from '@/shared/within';
import type { RootState } from '@/store';
import { getUnitholderId, getUnitholderMF } from '@/store/selectors';
import {
  type CartItem,
  cleanCart,
  noteTakenFromCart,
  requestPortfolio,
  type StoredItem,
} from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { failedPendingOrders, receivePendingOrders } from '@/store/slices/payment';
import { forgetPaymentsBut, settlePayments } from './bankPayments';
import { storeCart, storeCartAnew } from './cart';
import { aside, call, inTime, put, select, wait } from './effects';
import { lookTwice } from './place';
import { fateOf, unpaidOrdersOf } from './receipts';

// Orders that wait for their payment

/** An empty list proves nothing: what waited a moment ago may still do so, unless the order itself says otherwise. */
function* anyWaits() {
  const { pendingOrders } = yield* select(({ paymentReducer }) => paymentReducer);
  for (const order of pendingOrders ?? []) if (!(yield* call(fateOf, order))) return true;
  return false;
}

/** Undefined when the service could not say. */
export function* loadPendingOrders() {
  const account = yield* select(getUnitholderId);
  const UnitholderId = (yield* select(getUnitholderMF)) || account;
  if (!UnitholderId) {
    yield* put(account === null ? receivePendingOrders([]) : failedPendingOrders());
    return account === null ? [] : undefined;
  }
  const orders = yield* call(unpaidOrdersOf, String(UnitholderId));
  if (orders) {
    yield* call(
      forgetPaymentsBut,
      orders.map(({ OrderId }) => OrderId),
    );
  }
  if (!orders || (!orders.length && ((yield* anyWaits()) || (isUnfound(orders) && (yield* mayArrive()))))) {
    yield* put(failedPendingOrders());
    return undefined;
  }
  const { pendingOrders } = yield* select(({ paymentReducer }) => paymentReducer);
  yield* put(receivePendingOrders(orders));
  // Paid with another phone, it may be held by now, and no message tells of it.
  const hasLeft = pendingOrders?.some((before) => !orders.some(({ OrderId }) => OrderId === before.OrderId));
  if (hasLeft) yield* put(requestPortfolio());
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
  /** The service has given a reason against it. */
  isAnswered?: boolean;
}
type Placed = Sent & { orderId: string };
interface Found {
  sent: Sent;
  order: PendingOrder;
}

const sentOrders = shelf<Sent>('orderUnderWay');
const isSame = (one: Sent, other: Sent) => one.userId === other.userId && one.at === other.at;
const forget = (sent: Sent) => sentOrders.change((all) => all.filter((each) => !isSame(each, sent)));

const cart = ({ dashboardReducer }: RootState) => dashboardReducer;
const names = (lines: { fundNo: Id }[], fundNo: Id) => lines.some((line) => String(line.fundNo) === String(fundNo));
const holds = (lines: StoredItem[], { fundNo, amount }: StoredItem) =>
  lines.some((line) => String(line.fundNo) === String(fundNo) && line.amount === amount);
const overlap = (lines: StoredItem[], funds: CartItem[]) => funds.some(({ fund_no }) => names(lines, fund_no));
const lineOf = ({ fund_no, amount }: CartItem) => ({ fundNo: fund_no, amount: Number(amount) });
/** What an order has of what was sent. Where the service doesn't tell, it has that as it was sent. */
const linesOf = ({ OrderDetail }: PendingOrder, sent: StoredItem[]) =>
  OrderDetail.length === 0
    ? sent
    : OrderDetail.map(({ FundNo, TransAmount }) => ({
        fundNo: FundNo,
        amount: Number(TransAmount ?? sent.find(({ fundNo }) => String(fundNo) === String(FundNo))?.amount),
      }));

/**
 * What became of an order whose answer was lost: the one that is new and has the same lines is ours. The service may have
 * taken only some of them.
 */
function findSent(orders: PendingOrder[], { known, lines }: Sent) {
  const total = formatMoney(lines.reduce((sum, { amount }) => sum + amount, 0));
  const isIt = (order: PendingOrder) =>
    order.OrderDetail.length > 0
      ? linesOf(order, lines).every((line) => holds(lines, line))
      : ['-', total].includes(knownMoney(order.OrderAmount));
  return orders
    .filter((order) => !known.includes(order.OrderId) && isIt(order))
    .sort((one, other) => other.OrderDetail.length - one.OrderDetail.length)[0];
}

/** That there is no record of unpaid orders proves nothing while one may still arrive. */
function* mayArrive() {
  const id = yield* select(({ auth }) => auth.id);
  return (yield* call(sentOrders.read)).some(
    ({ userId, orderId, isAnswered, at }) =>
      userId === id && orderId === undefined && !isAnswered && Math.abs(Date.now() - at) < latestArrival,
  );
}

/** What was ordered leaves the cart, once: whoever puts it there again wants more of it. False while the cart is unknown. */
function* takeFromCart({ lines, orderId }: Placed) {
  const { selectedFunds, cartToRestore, takenFromCart } = yield* select(cart);
  if (takenFromCart.includes(orderId)) return true;
  const ordered = [...selectedFunds.map(lineOf), ...(cartToRestore ?? [])].filter((item) => holds(lines, item));
  yield* put(cleanCart(ordered.map(({ fundNo }) => String(fundNo))));
  if (cartToRestore) yield* put(noteTakenFromCart(orderId));
  return cartToRestore !== null;
}

/** Else the next start would bring back what was bought. What fails here is tried again with each look at the orders. */
function* storeCartWithout(placed: Placed) {
  if (!(yield* takeFromCart(placed))) yield* call(storeCart);
  if ((yield* takeFromCart(placed)) && (yield* call(storeCart))) yield* call(forget, placed);
}

function* orderStands(placed: Placed) {
  if (!placed.fromCart) return yield* call(forget, placed);
  yield* call(sentOrders.change, (all) => all.map((each) => (isSame(each, placed) ? placed : each)));
  yield* takeFromCart(placed);
  yield* aside(storeCartWithout, placed);
}

/** The order that is being sent: its own answer tells what became of it. */
let beingSent: Sent | undefined;
/** When this app has sent its orders. Any other note is that of another tab. */
const sentHere = new Set<number>();

/** Settles what was sent earlier, and gives the orders that stand without the customer's knowing. */
function* findEarlier(orders: PendingOrder[]) {
  const id = yield* select(({ auth }) => auth.id);
  const found: Found[] = [];
  const isEarlier = (sent: Sent) => sent.userId === id && !(beingSent && isSame(sent, beingSent));
  for (const sent of (yield* call(sentOrders.read)).filter(isEarlier)) {
    const order = sent.orderId === undefined ? findSent(orders, sent) : withNumber(orders, sent.orderId);
    const isTaken = order && (yield* select(cart)).takenFromCart.includes(order.OrderId);
    if (order && !isTaken) found.push({ sent, order });
    if (sent.orderId !== undefined) yield* orderStands({ ...sent, orderId: sent.orderId });
    else if (order) yield* orderStands({ ...sent, orderId: order.OrderId, lines: linesOf(order, sent.lines) });
    else if (Date.now() - sent.at > latestArrival) yield* call(forget, sent);
  }
  return found;
}

const texts = textTable({
  stands: [
    'We have received your order. Please pay to complete it. Order number ',
    'เราได้รับรายการสั่งซื้อของท่านแล้ว กรุณาชำระ\u2060เงินเพื่อให้รายการสมบูรณ์ เลขที่รายการ ',
  ],
  changed: [
    'Nothing was ordered yet. These amounts were changed on another device. Please check them: ',
    'ยังไม่ได้สั่งซื้อ เนื่องจากมีการเปลี่ยนจำนวนเงินบนอุปกรณ์อื่น กรุณาตรวจสอบ: ',
  ],
  unknown: [
    'Your order is not confirmed yet. Please look at your unpaid orders before you place it again.',
    'รายการสั่งซื้อของท่านยังไม่ได้รับการยืนยัน กรุณาตรวจ\u2060สอบรายการรอการชำระเงินก่อนสั่งซื้ออีกครั้ง',
  ],
  notSent: ['Nothing was ordered. These funds are no longer in your cart: ', 'ยังไม่ได้สั่งซื้อ กองทุนต่อไปนี้ไม่อยู่ในตะกร้าแล้ว: '],
});
const tell = (message: string) => put(showAlert({ type: 'info', title: '', message }));
const codesOf = (funds: CartItem[]) => funds.map(({ fund_code }) => fund_code[0]).join(', ');

/** The customer was told that these could not be placed. */
function* tellOf(found: Found[]) {
  for (const { sent, order } of found) {
    if (sent.orderId === undefined) yield* tell(text(texts.stands) + order.OrderId);
  }
}

/** The banks are asked first: an order that was paid with one of them must not be offered again. */
export function* pendingOrdersSaga() {
  yield* call(settlePayments);
  const orders = yield* call(loadPendingOrders);
  if (orders) yield* tellOf(yield* findEarlier(orders));
}

/** Whoever comes back by hand learns what has become of their orders, too. */
export function* returnSaga() {
  if (yield* select(({ auth }) => auth.id !== '')) yield* call(pendingOrdersSaga);
}

export interface Purchase {
  selectedFunds: CartItem[];
  fromTopUp: boolean;
  fund?: Fund;
  amount?: Id;
  isTopup: boolean;
}

/**
 * The order stands: its payment comes next, and nothing leads back into ordering. `sent` is what was to be ordered: the
 * service may have left some of it out.
 */
function* goOnWith(order: PendingOrder, { fromTopUp, fund, isTopup }: Purchase, sent: StoredItem[], wasFound = false) {
  const { allFunds } = yield* select(cart);
  const ordered = linesOf(order, sent);
  const left = sent.filter(({ fundNo }) => !names(ordered, fundNo));
  const codes = left.map(
    ({ fundNo }) => allFunds.find(({ fund_no }) => String(fund_no) === String(fundNo))?.fund_code[0] ?? fundNo,
  );
  const isForFund = fromTopUp && fund && ordered.length === 1 && names(ordered, fund.fund_no);
  const topUp = isForFund ? { fromTopUp, fund, amount: knownMoney(order.OrderAmount) } : {};
  const params = { item: order, param: 'cart', fromPage: fromOrderWorker, isTopup, wasFound, left: codes, ...topUp };
  go('Main2');
  go('Payment', { screen: 'SelectBank', params });
}

const withNumber = (orders: PendingOrder[] | undefined, orderId: string) =>
  orders?.find(({ OrderId }) => String(OrderId) === orderId);

/** Shows the cart once more. The page of the code knows it as it was: no way leads back to that. */
function reviewCart(errors: OrderError[] = []) {
  backFrom('OTP_Transaction');
  go('Payment', { screen: 'ConfirmSubscription', params: { errors } });
}

const noAnswer = (answer: ApiResult<object> = {}) =>
  go('unsuccessfuly', { from: 'nolink', data: { error: reasonOf({ error: answer.error }) } });

/** An order may stand: where it would wait, its customer finds out. */
function* leaveUnknown() {
  openUnpaidOrders();
  yield* put(showAlert({ type: 'warn', title: '', message: text(texts.unknown) }));
}

/**
 * Sends an order once. Whatever happens to its answer, the customer ends with one order, or with none and is told so. Nothing
 * is sent for what an earlier order, or another phone, has bought.
 */
export function* placeOrder(purchase: Purchase): Generator<unknown, unknown, unknown> {
  const { selectedFunds, fromTopUp } = purchase;
  // What was bought or removed elsewhere leaves the cart before it is ordered. Nobody waits long to hear of it.
  if (!fromTopUp) yield* inTime(8000, storeCartAnew);
  const before = yield* call(loadPendingOrders);
  if (!before) return (yield* mayArrive()) ? yield* leaveUnknown() : noAnswer();
  const found = yield* findEarlier(before);
  const earlier = found.find(({ sent }) => overlap(sent.lines, selectedFunds));
  yield* tellOf(found.filter((each) => each !== earlier));
  if (earlier) return yield* goOnWith(earlier.order, purchase, earlier.sent.lines, true);
  const inCart = (yield* select(cart)).selectedFunds.map(lineOf);
  const gone = fromTopUp ? [] : selectedFunds.filter(({ fund_no }) => !names(inCart, fund_no));
  if (gone.length) {
    yield* tell(text(texts.notSent) + codesOf(gone));
    return openUnpaidOrders();
  }
  const changed = fromTopUp ? [] : selectedFunds.filter((item) => !holds(inCart, lineOf(item)));
  if (changed.length) {
    yield* tell(text(texts.changed) + codesOf(changed));
    return reviewCart();
  }
  const userId = yield* select(({ auth }) => auth.id);
  const known = before.map(({ OrderId }) => OrderId);
  const sent: Sent = { userId, at: Date.now(), known, lines: selectedFunds.map(lineOf), fromCart: !fromTopUp };
  // This one takes the place of an attempt that never arrived, which would else count it as its own.
  const isReplaced = (each: Sent) =>
    each.userId === userId && each.orderId === undefined && overlap(each.lines, selectedFunds);
  // That of another tab may still be on its way. What became of it shows in a moment. One from the future was sent before
  // the clock was put back.
  const isOnItsWay = (each: Sent) =>
    isReplaced(each) && !sentHere.has(each.at) && Math.abs(sent.at - each.at) < forAnswer;
  if ((yield* call(sentOrders.read)).some(isOnItsWay)) {
    yield* wait(3000);
    return yield* placeOrder(purchase);
  }
  sentHere.add(sent.at);
  yield* call(sentOrders.change, (all) => [...all.filter((each) => !isReplaced(each)), sent]);
  beingSent = sent;
  try {
    yield* send(purchase, sent);
  } finally {
    beingSent = undefined;
  }
}

type Reply = ApiResult<Answer<Partial<PlacedOrder>>>;

/** Says what the service has against the order, in as much detail as it does. */
function refuse(answer: Reply) {
  const [error] = answer.data?.errors ?? [];
  const reason = detailsOf(error ?? answer) || error?.resultDesc || whyNot(answer);
  const CreateNewOrderSubscription_Multiple_V2Result = { ResultDesc_TH: reason, ResultDesc_EN: reason };
  go('unsuccessfuly', { data: { CreateNewOrderSubscription_Multiple_V2Result } });
}

/** An empty list of unpaid orders proves nothing: whether the history shows such a purchase waiting, or can't be read. */
function* mayWait({ lines }: Sent) {
  const { data } = yield* call(get<{ data: Transaction[] }>, `${ordersPaths.getTransactions}0`);
  const isIt = ({ transCode, statusCode, fundNo, amount }: Transaction) =>
    transCode === 'SUB' && Number(statusCode) === 0 && holds(lines, { fundNo, amount: Number(amount) });
  return !data || data.some(isIt);
}

/** The confirmation has had every risk accepted that the service names. */
function* send(purchase: Purchase, sent: Sent) {
  const lines = purchase.selectedFunds.map(
    ({ fund_no, amount, effectiveDate = '' }): OrderRequestLine => ({
      acceptRiskFx: 'Y',
      acceptRiskLevel: 'Y',
      amount: Number(amount),
      effectiveDate,
      fundNo: fund_no,
    }),
  );
  const answer: Reply = yield* call(post<Answer<Partial<PlacedOrder>>>, ordersPaths.subscriptionMultiple, {
    params: { cart: lines },
  });
  // An order has a number, a refusal names its errors or has a code. Any other answer says nothing: what waits now tells.
  const { orderNo, successes, errors } = answer.data ?? {};
  const isOrder = orderNo || successes?.length;
  if (!isOrder && (errors?.length || outcomeOf(answer) === 'refused')) {
    yield* call(forget, sent);
    // More of a held fund is not in the cart.
    return errors?.length && !purchase.fromTopUp ? reviewCart(errors) : refuse(answer);
  }
  if (orderNo) {
    const refused = (errors ?? []).map(({ resultValue1 }) => ({ fundNo: resultValue1 }));
    const isTaken = ({ fundNo }: StoredItem) =>
      successes?.length ? names(successes, fundNo) : !names(refused, fundNo);
    yield* orderStands({ ...sent, orderId: String(orderNo), lines: sent.lines.filter(isTaken) });
  }
  const hasReason = givesReason(answer);
  if (hasReason) {
    yield* call(sentOrders.change, (all) =>
      all.map((each) => (isSame(each, sent) ? { ...each, isAnswered: true } : each)),
    );
  }
  const isBehind = (list?: PendingOrder[]) => list !== undefined && !orderNo && !hasReason && !findSent(list, sent);
  let orders = yield* lookTwice(loadPendingOrders, isBehind);
  // The list may be a moment behind.
  for (let tries = 0; orders && orderNo && !withNumber(orders, String(orderNo)) && tries < 3; tries++) {
    yield* wait(1500);
    orders = yield* call(loadPendingOrders);
  }
  const order = orderNo ? withNumber(orders, String(orderNo)) : findSent(orders ?? [], sent);
  if (order && !orderNo) yield* orderStands({ ...sent, orderId: order.OrderId, lines: linesOf(order, sent.lines) });
  if (order) return yield* goOnWith(order, purchase, sent.lines);
  if (orderNo) {
    openUnpaidOrders();
    return yield* tell(text(texts.stands) + orderNo);
  }
  // A list that lacks some of before says nothing either.
  if (!orders || orders.length < sent.known.length || (!orders.length && !hasReason && (yield* mayWait(sent)))) {
    return yield* leaveUnknown();
  }
  return hasReason ? refuse(answer) : noAnswer(answer);
}
