import { go, ref } from '@/navigation/go';
import { isUnfound } from '@/services/answer';
import { put as send, statusOf } from '@/services/http';
import { channelOf, failPayment, openUnpaidOrders, wireChannel } from '@/services/orders/payments';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Id, OrderRow, PaymentOrder, PendingOrder } from '@/services/types';
import { text } from '@/shared/language';
import { mapPayment } from '@/shared/texts/payment';
import type { RootState } from '@/store';
import {
  type Bank,
  getTransactionHistory,
  type OrderDetails,
  ordersChanged,
  removeTransactionDetails,
  requestPortfolio,
  requestPortfolioSummary,
  setTransactionDetails,
} from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { getActiveRouteName, homeShows } from '@/store/slices/navigation';
import {
  failedPendingOrders,
  type followPaidOrder,
  noteToldPayment,
  paymentToggleLoader,
  receivePendingOrders,
  requestPendingOrders,
  setPaymentData,
} from '@/store/slices/payment';
import { aside, call, insist, inTime, put, select, until } from './effects';

interface Inquiry {
  InquiryOrders_V2Result: OrderRow[];
  /** The number by which banks know the order. */
  orderId: Id;
}

function* askForOrder(OrderId: string, UnitholderId: string) {
  const inquiry_orders = {
    EndDate: '',
    FundNo: '0',
    OrderId,
    PageNo: '50',
    PageRow: '1',
    PageType: 'N',
    SortDirection: 'ASC',
    SortingNo: '1',
    StartDate: '',
    UnitholderId,
  };
  const answer = yield* call(send<Inquiry>, ordersPaths.inquiryOrders, { params: { inquiry_orders } });
  const rows = statusOf(answer) === 403 ? null : answer.InquiryOrders_V2Result;
  // Whoever asks for an order knows of it.
  return rows === undefined || isUnfound(rows) ? undefined : { rows, bankNo: answer.orderId };
}
const askAgain = (OrderId: string, UnitholderId: string) => insist(15_000, askForOrder, OrderId, UnitholderId);

/** The funds of an order. Undefined when the service could not say, null when it is somebody else's. */
export function* inquire(OrderId: string, UnitholderId: string) {
  return (yield* askAgain(OrderId, UnitholderId))?.rows;
}

/** What was ordered, paid or cancelled shows everywhere. What has not been looked at yet is loaded when it is. */
export function* refreshOrdersSaga() {
  const { transactionHistory, portfolioSummary } = yield* select(({ dashboardReducer }) => dashboardReducer);
  yield* put(requestPortfolio());
  yield* put(requestPendingOrders());
  if (transactionHistory) yield* put(getTransactionHistory(0));
  if (portfolioSummary) yield* put(requestPortfolioSummary());
}

const bankNames: Record<Bank, string> = { vud: 'VUD', kb: 'KASIKORNTHAI' };

/**
 * Keeps what the order is for, each fund with its own figures, for the page that tells of the payment. Gives the number that
 * the bank is to be paid under.
 */
export function* describeOrder({ OrderId, UnitholderId }: PaymentOrder, bank: Bank) {
  const found = yield* askAgain(OrderId, UnitholderId);
  yield* describe(OrderId, found?.rows, bank);
  return String(found?.bankNo || OrderId);
}
function* describe(OrderId: string, rows: OrderRow[] | null | undefined, bank: Bank) {
  const { dashboardReducer, paymentReducer } = yield* select((state) => state);
  const order = paymentReducer.pendingOrders?.find((each) => each.OrderId === OrderId);
  const known = rows?.length ? rows : undefined;
  const lines: OrderDetails[] =
    known?.map((row) => ({
      fundNo: row.FundNo,
      fundCode: row.Fund_Code,
      fundName: text({ english: row.Fund_Name_EN, thai: row.Fund_Name_TH }),
      amount: row.Amount,
      effectiveDate: row.EffectiveDate,
      transactionNo: row.TransNo,
    })) ??
    order?.OrderDetail.map((line) => ({
      fundNo: line.FundNo,
      fundCode: line.FundCode,
      fundName: line.FundCode,
      amount: line.TransAmount,
      effectiveDate: line.EffectiveDate,
      transactionNo: line.TransNo,
    })) ??
    [];
  yield* put(removeTransactionDetails());
  yield* put(setPaymentData({ orderNo: OrderId }));
  for (const line of lines) {
    const fund = dashboardReducer.allFunds.find(({ fund_no }) => String(fund_no) === String(line.fundNo));
    const more = { NAVperUnit: fund?.NAVperUnit, FundCategory: fund?.fund_category, category: fund?.fund_category };
    yield* put(setTransactionDetails(line.fundNo as Id, { ...line, ...more, bank: bankNames[bank] }));
  }
}

// Telling that an order is paid

/** The receipt of a payment with a bank. While nobody has said what the order is for, it is the page that asks again. */
export function* openReceipt(order: PaymentOrder, bank: Bank) {
  const { transactionDetails } = yield* select(({ dashboardReducer }) => dashboardReducer);
  if (Object.keys(transactionDetails).length) go('SuccessPayment');
  else go('successfuly_bank', { body: { order: { ...order, Channel: wireChannel[bank] } } });
}

const paid = {
  english: 'Your payment has arrived. Order number ',
  thai: 'ได้รับการชำระเงินของท่านแล้ว เลขที่รายการ ',
};

export const wasTold =
  (orderId: string) =>
  ({ paymentReducer }: RootState) =>
    paymentReducer.toldPayments.includes(orderId);

/** Pages on which a payment is waited for. They don't name their order. */
const waits = ['WebViewPayment', 'VudLoading', 'KBankApprovePayment', 'FailedPayment'];

/** Whether the page in front is about the payment of this order. */
const isOnItsPage =
  (OrderId: string) =>
  ({ paymentReducer: { orderNo } }: RootState) => {
    const { name, params } = (ref.getCurrentRoute() ?? {}) as { name?: string; params?: Record<string, unknown> };
    const order = (params?.item ?? params?.data) as Partial<PaymentOrder> | undefined;
    if (order?.OrderId) return order.OrderId === OrderId;
    return waits.includes(name ?? '') && (!orderNo || orderNo === OrderId);
  };

const isWelcome = function* (OrderId: string) {
  return (yield* select(homeShows)) || (yield* select(isOnItsPage(OrderId)));
};

/** Payments whose receipt is on its way. They are told one after another: each receipt but the first is an alert. */
const telling = new Map<string, { order: PaymentOrder; bank: Bank }>();

function* tellInTurn() {
  let hasReceipt = false;
  try {
    for (const { order, bank } of telling.values()) hasReceipt = (yield* tell(order, bank, !hasReceipt)) || hasReceipt;
  } finally {
    telling.clear();
  }
}

function* tell(order: PaymentOrder, bank: Bank, mayOpen: boolean) {
  const { OrderId, UnitholderId } = order;
  try {
    if (mayOpen && (yield* isWelcome(OrderId))) {
      yield* put(paymentToggleLoader(true));
      const rows = yield* call(inquire, OrderId, UnitholderId);
      yield* put(paymentToggleLoader(false));
      // Meanwhile the customer may have begun to pay another order, whose figures must stay.
      if (yield* isWelcome(OrderId)) {
        yield* describe(OrderId, rows, bank);
        yield* openReceipt(order, bank);
        return true;
      }
    }
    yield* put(showAlert({ type: 'info', title: '', message: text(paid) + OrderId }));
    yield* put(ordersChanged());
    return false;
  } finally {
    telling.delete(OrderId);
  }
}

const gone = {
  english: 'This order is not waiting for a payment any more.',
  thai: 'รายการนี้ไม่ต้องชำระเงินแล้ว',
};
const waiting = '0';
/** Of lines that will never be carried out. */
const ended = ['2', '4'];

/** What has become of an order. Undefined while it waits for its payment, or nobody can say. */
export function* fateOf({ OrderId, UnitholderId }: PendingOrder) {
  if (yield* select(wasTold(OrderId))) return 'paid';
  const states = (yield* call(inquire, OrderId, UnitholderId))?.map(({ Status }) => String(Status));
  if (states?.some((state) => state !== waiting && !ended.includes(state))) return 'paid';
  return states?.includes(waiting) === false ? 'ended' : undefined;
}

/** Undefined when the service could not say. */
export function* unpaidOrdersOf(UnitholderId: string) {
  const { InquirySubscriptionOrder_Pending_V2Result: orders } = yield* call(
    send<{ InquirySubscriptionOrder_Pending_V2Result: PendingOrder[] }>,
    ordersPaths.pendingPayment,
    { params: { inquiry_order: { OrderId: '', UnitholderId } } },
  );
  return orders;
}

/** After these pauses an order is asked for again. No timer asks for ever: a message tells of it, or the customer's return. */
const soon = [5000, 10_000, 20_000, 40_000, 80_000];

/** The order whose page is open has left the unpaid list. Its bill was paid, unless it was cancelled. */
export function* followPaidOrderSaga({ payload: order }: ReturnType<typeof followPaidOrder>) {
  const { OrderId, UnitholderId } = order;
  const isLeft = (state: RootState) => !isOnItsPage(OrderId)(state);
  let fate: 'paid' | 'ended' | undefined;
  for (let tries = 0; !telling.has(OrderId); tries++) {
    // One list that lacks it proves nothing: whoever reads "paid" must have paid.
    const unpaid = yield* call(unpaidOrdersOf, UnitholderId);
    if (unpaid?.some((each) => each.OrderId === OrderId)) return yield* put(receivePendingOrders(unpaid));
    if (unpaid) fate = yield* call(fateOf, order);
    if (!fate) {
      // Its page stays until the service says whether it was paid or cancelled.
      const pause = soon[tries];
      // What the list says can't be believed: whoever looks at it may ask again. Said twice, it would keep an idle session open.
      const isKnown = (yield* select(requestPendingOrders.error)) !== undefined;
      if (!pause && !isKnown) yield* put(failedPendingOrders());
      yield* pause ? inTime(pause, until, isLeft) : until(isLeft);
    }
    // Either shows elsewhere.
    if (yield* select(isLeft)) return yield* put(ordersChanged());
    if (fate) break;
  }
  if (telling.has(OrderId)) return;
  const isPaid = fate === 'paid';
  if (isPaid && !(yield* select(wasTold(OrderId)))) {
    yield* put(noteToldPayment(OrderId));
    const type = channelOf(order) === 'ats' ? 'allotment' : 'qr_code';
    const dataFromNotification = { type, order_id: OrderId, unitholder_id: UnitholderId };
    return go('successfuly_qrpayment', { dataFromNotification });
  }
  yield* put(showAlert({ type: 'info', title: '', message: text(isPaid ? mapPayment.payment_isPaid : gone) }));
  openUnpaidOrders();
}

/** The bank has refused a payment that the customer still waits for. Its order can be paid again. */
export function* tellOfRefusal({ order }: { order: PaymentOrder }) {
  const page = yield* select(getActiveRouteName);
  // On the bank's own page the customer can still pay.
  if (page === 'WebViewPayment' || !waits.includes(page ?? '')) return;
  if (yield* select(isOnItsPage(order.OrderId))) failPayment('refused');
}

const unconfirmed = {
  english: 'We received your payment but could not record your order. Please contact the Call Center. Order number ',
  thai: 'ได้รับการชำระเงินของท่านแล้ว แต่ยังบันทึกรายการไม่สำเร็จ กรุณาติดต่อเรา เลขที่รายการ ',
};

/** The bank has been paid, and the order service doesn't accept it. */
export function* tellOfTrouble({ order: { OrderId } }: { order: PaymentOrder }) {
  if (yield* isWelcome(OrderId)) go('unsuccessfully_call_center');
  else yield* put(showAlert(text(unconfirmed) + OrderId));
}

/**
 * Opens the receipt of a payment, once, whoever has found it first: on the pages of that payment and on the tab home. Who is
 * in the middle of something else stays there, and reads an alert.
 */
export function* tellOfPayment({ order, bank }: { order: PaymentOrder; bank: Bank }) {
  if (yield* select(wasTold(order.OrderId))) return;
  const isFirst = telling.size === 0;
  telling.set(order.OrderId, { order, bank });
  yield* put(noteToldPayment(order.OrderId));
  if (isFirst) yield* aside(tellInTurn);
}
