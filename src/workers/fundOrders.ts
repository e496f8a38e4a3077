import { type ApiResult, get, post } from '@/services/http';
import { ordersPaths } from '@/services/ordersPaths';
import type { Answer, Holding, Id, Transaction } from '@/services/types';
import { text } from '@/shared/language';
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

/** What the customer holds of one fund, and its orders. */
export function* getPortfolioForSpecificFundSaga({ fundNo }: ReturnType<typeof getPortfolioForSpecificFund>) {
  yield* put(requestTransactions(fundNo));
  const { data } = yield* call(get<{ data: Holding[] }>, ordersPaths.getSpecificFundPortfolio + fundNo);
  const portfolio = data?.[0];
  if (portfolio) yield* put(setPortfolioForSpecificFund({ fundNo, portfolio }));
}

export function* getTransactionsSaga({ payload: { fundNo } }: ReturnType<typeof requestTransactions>) {
  yield* put(toggleTransactionHistoryLoader(true));
  try {
    const { data } = yield* call(get<{ data: Transaction[] }>, ordersPaths.getTransactions + fundNo);
    if (data) yield* put(successTransactions({ [fundNo]: data }));
  } finally {
    yield* put(toggleTransactionHistoryLoader(false));
  }
}

const cancellations: Readonly<Record<string, string>> = {
  SUB: ordersPaths.cancelOrderSubscription,
  RED: ordersPaths.cancelOrderRedemption,
  SWO: ordersPaths.cancelOrderSwitching,
  SWI: ordersPaths.cancelOrderSwitching,
};
const notCancelled = {
  english: 'Sorry, we did not manage to cancel the transaction',
  thai: 'ขออภัยเราไม่ได้จัดการยกเลิกการทำธุรกรรม',
};

/** An answer that was lost says nothing of the order: the list does. */
function* isCancelled(transNo: Id) {
  const { data } = yield* call(get<{ data: Transaction[] }>, `${ordersPaths.getTransactions}0`);
  const order = data?.find((each) => String(each.transNo) === String(transNo));
  return Number(order?.statusCode) === cancelled;
}

/** A bank that waits for the customer takes the amount that the order had, whatever is cancelled of it meanwhile. */
function* isBeingPaid(transNo: Id) {
  const order = yield* call(unpaidOrderOf, transNo);
  if (order) return yield* call(isPaidAtBank, order.OrderId, true);
  if (!(yield* select(requestPendingOrders.error))) return false;
  yield* put(showAlert({ type: 'error', title: 'Error', message: text(notCancelled) }));
  return true;
}

/** Only what the service says to be cancelled is. Any other order stands, and so does its payment. */
export function* cancelTransactionSaga({ payload }: ReturnType<typeof cancelTransaction>) {
  const { transNo, transCode, fundNo } = payload;
  yield* put(toggleTransactionHistoryLoader(true));
  try {
    if (transCode === 'SUB' && (yield* isBeingPaid(transNo))) return yield* put(failedCancellation());
    const path = cancellations[transCode];
    const answer: ApiResult<Answer> = path ? yield* call(post<Answer>, path, { params: { transNo } }) : {};
    if (answer.data || (answer.error && (yield* isCancelled(transNo)))) {
      yield* put(cancelPendingTransaction(transNo));
      yield* put(removePendingPaymentByTransactionId(transNo));
      yield* put(ordersChanged());
    } else {
      yield* put(failedCancellation());
      const told = answer.errorCode ? [answer.message ?? []].flat().join('\n') : '';
      const detail = told && answer.errorDetails?.[0]?.errorDesc;
      yield* put(
        showAlert({ type: 'error', title: detail ? told : 'Error', message: detail || told || text(notCancelled) }),
      );
    }
  } finally {
    yield* put(toggleTransactionHistoryLoader(false));
  }
  if (fundNo) yield* put(requestTransactions(fundNo));
}
