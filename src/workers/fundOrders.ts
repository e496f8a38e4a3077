/*
 * Loads what a customer holds of a fund with its orders, and cancels orders. A cancellation first
 * makes sure that a subscription isn't being paid at the bank, then posts to the path of its kind,
 * and looks the order up in the list when no answer came. Its result is true, false or undefined
 * for unknown, and each of these leads to other actions in the store. The loader of the
 * transaction history goes up and down around both the loading and the cancelling.
 */
import { unlessLost } from '@/services/answer';
import { type ApiResult, get, post, reasonOf } from '@/services/http';
import { noteTakenBack } from '@/services/orders/orderAttempts';
import { givesReason, outcomeOf } from '@/services/outcome';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Answer, Holding, Id, Transaction } from '@/services/types';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import {
  cancelPendingTransaction,
  type cancelTransaction,
  failedCancellation,
  type getPortfolioForSpecificFund,
  ordersChanged,
  requestTransactions,
  setPortfolioForSpecificFund,
  successTransactions,
  toggleTransactionHistoryLoader,
} from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { removePendingPaymentByTransactionId, requestPendingOrders } from '@/store/slices/payment';
import { cancelled } from '@/store/tableSelectors';
import { isPaidAtBank, unpaidOrderOf } from './bankPayments';
import { call, put, select } from './effects';
import { lookTwice } from './place';

/** What the customer holds of one fund, and its orders. */
export function* getPortfolioForSpecificFundSaga({ fundNo }: ReturnType<typeof getPortfolioForSpecificFund>) {
  // The orders are asked for by another worker, so they don't wait for the holding, and come even
  // if that call fails.
  yield* put(requestTransactions(fundNo));
  const { data } = yield* call(get<{ data: Holding[] }>, ordersPaths.getSpecificFundPortfolio + fundNo);
  const portfolio = data?.[0];
  if (portfolio) yield* put(setPortfolioForSpecificFund({ fundNo, portfolio }));
}

export function* getTransactionsSaga({ payload: { fundNo } }: ReturnType<typeof requestTransactions>) {
  yield* put(toggleTransactionHistoryLoader(true));
  try {
    const { data } = yield* call(get<{ data: Transaction[] }>, ordersPaths.getTransactions + fundNo);
    // Read after the call, so that the list compared is the one that stands now, not the one from
    // before the wait.
    const { transactions } = yield* select(({ dashboardReducer }) => dashboardReducer);
    const orders = unlessLost(data, transactions[fundNo]);
    // Without a list to show, nothing is put and the orders in the store stay.
    if (orders) yield* put(successTransactions({ [fundNo]: orders }));
  } finally {
    yield* put(toggleTransactionHistoryLoader(false));
  }
}

/**
 * Both codes of a switch share one path. A code that isn't listed has none, and its cancellation
 * counts as refused without a call.
 */
const cancellations: Readonly<Record<string, string>> = {
  SUB: ordersPaths.cancelOrderSubscription,
  RED: ordersPaths.cancelOrderRedemption,
  SWO: ordersPaths.cancelOrderSwitching,
  SWI: ordersPaths.cancelOrderSwitching,
};
const texts = textTable({
  notCancelled: ['Sorry, we did not manage to cancel the transaction', 'ขออภัยเราไม่ได้จัดการยกเลิกการทำธุรกรรม'],
  unknown: [
    'We don’t know yet whether this order was cancelled. Please check your transaction history in a moment.',
    'ยังไม่ทราบผลการยกเลิกรายการนี้ กรุณาตรวจสอบประวัติรายการอีกครั้งในภายหลัง',
  ],
});

/** An answer that was lost says nothing of the order: the list does. Undefined when that doesn't either. */
function* isCancelled(transNo: Id) {
  const { data } = yield* call(get<{ data: Transaction[] }>, `${ordersPaths.getTransactions}0`);
  // Compared as text, since an Id may be a number in one place and a string in the other.
  const order = data?.find((each) => String(each.transNo) === String(transNo));
  // An order that isn't in the list gives undefined, not false: it is unknown whether it was
  // cancelled.
  return order && Number(order.statusCode) === cancelled;
}

/** A bank that waits for the customer takes the amount that the order had, whatever is cancelled of it meanwhile. */
function* isBeingPaid(transNo: Id) {
  const order = yield* call(unpaidOrderOf, transNo);
  if (order) return yield* call(isPaidAtBank, order.OrderId, true);
  // No unpaid order was found. That proves nothing if the pending orders could not be loaded, so
  // the cancellation then stops with an alert, as if the order were being paid.
  if (!(yield* select(requestPendingOrders.error))) return false;
  yield* put(showAlert({ type: 'error', title: 'Error', message: text(texts.notCancelled) }));
  return true;
}

interface Result {
  resultDesc?: string;
}
type Cancelled = ApiResult<Answer<Result>>;

function* tellRefusal(answer: Cancelled) {
  const told = givesReason(answer) ? reasonOf(answer) : text(texts.notCancelled);
  const detail = answer.errorDetails?.[0]?.errorDesc;
  // With the reason "No" and the detail "Too late", the reason becomes the title and the detail
  // the message. If they are equal or there is no detail, the title is "Error".
  const hasBoth = detail && detail !== told;
  yield* put(showAlert({ type: 'error', title: hasBoth ? told : 'Error', message: hasBoth ? detail : told }));
}

/** Only what the service says to be cancelled is. Any other order stands, and so does its payment. */
export function* cancelTransactionSaga({ payload }: ReturnType<typeof cancelTransaction>) {
  const { transNo, transCode, fundNo } = payload;
  yield* put(toggleTransactionHistoryLoader(true));
  try {
    // Must come before the post, which would cancel an order whose payment may be under way. This
    // return still passes through finally, but skips the reload at the end.
    if (transCode === 'SUB' && (yield* isBeingPaid(transNo))) return yield* put(failedCancellation());
    const path = cancellations[transCode];
    const answer: Cancelled = path ? yield* call(post<Answer<Result>>, path, { params: { transNo } }) : {};
    const outcome = path ? outcomeOf(answer, ({ data }: Cancelled) => data?.resultDesc) : 'refused';
    // True when the list shows the order as not cancelled while the answer gave no reason for
    // that.
    const isBehind = (seen?: boolean) => seen === false && !givesReason(answer);
    const isDone =
      outcome === 'unanswered' ? yield* lookTwice(() => isCancelled(transNo), isBehind) : outcome === 'saved';
    // Undefined goes the way of false here: the order and its pending payment stay until the
    // cancellation is certain.
    if (isDone) {
      noteTakenBack(transNo);
      yield* put(cancelPendingTransaction(transNo));
      yield* put(removePendingPaymentByTransactionId(transNo));
    } else yield* put(failedCancellation());
    if (isDone === undefined) yield* put(showAlert({ type: 'warn', title: '', message: text(texts.unknown) }));
    // The comparison with false is strict on purpose of the third result: an unknown one gets the
    // warning above and no refusal, and still reports that orders changed.
    if (isDone === false) yield* tellRefusal(answer);
    else yield* put(ordersChanged());
  } finally {
    yield* put(toggleTransactionHistoryLoader(false));
  }
  // Comes after finally, so the loader of the cancellation is down before the reload raises it
  // again.
  if (fundNo) yield* put(requestTransactions(fundNo));
}
