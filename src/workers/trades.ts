import { go } from '@/navigation/go';
import { type ApiResult, get, post, reasonOf } from '@/services/http';
import { mapBankCodeToName } from '@/services/mapBankCodeToName';
import { ordersPaths } from '@/services/ordersPaths';
import { openHoldings } from '@/services/payments';
import { shelf } from '@/services/shelf';
import type { Answer, Id, Transaction } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { text } from '@/shared/language';
import { getEffectiveDateSelector, getPortfolioSelector, getProfileData } from '@/store/selectors';
import {
  type redeemRequest,
  removeTransactionDetails,
  requestPortfolio,
  setTransactionDetails,
  type switchRequest,
  toggleDashboardLoader,
  type WizardRecord,
} from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { errorDetailsAlert } from './alerts';
import { errorHandlerSaga } from './bankRequests';
import { call, put, select } from './effects';

const numberOf = (amount: Id) => Number(String(amount).replaceAll(',', ''));

function* ordersOf(fundNo: Id) {
  const { data } = yield* call(get<{ data: Transaction[] }>, ordersPaths.getTransactions + fundNo);
  return data;
}

type TradeParams = { fundNo: Id; toFundNo?: Id; amount: number; unit: number } & object;

interface Placed {
  /** None for an order that doesn't stand. */
  transactionNo?: Id;
  answer: ApiResult<Answer>;
  /** Neither the answer nor the list of orders came: it may stand. */
  isUnknown?: true;
}

/** An order that was sent. Who gives the same one again after a lost answer means this one. */
interface Sent {
  userId: string;
  at: number;
  /** All that makes it the same order. */
  order: string;
  /** Those that the list of the fund held before. */
  known: string[];
}
const sentTrades = shelf<Sent>('tradeUnderWay');
/** After that time the same order is a second one. */
const memory = 15 * 60_000;

/**
 * Sends an order once. Only a number means that it stands: after any other answer the list of orders tells, which has to
 * be known before. Where that is lost, too, the next try looks for the order first.
 */
function* place(path: string, transCode: string, params: TradeParams): Generator<unknown, Placed> {
  const findNew = (orders: Transaction[], known: string[]) =>
    orders.find((each) => each.transCode === transCode && !known.includes(String(each.transNo)))?.transNo;
  const before = yield* call(ordersOf, params.fundNo);
  if (!before) return { answer: {} };
  const userId = yield* select(({ auth }) => auth.id);
  const { fundNo, toFundNo, amount, unit } = params;
  const order = [transCode, fundNo, toFundNo, amount, unit].join();
  const isSame = (each: Sent) => each.userId === userId && each.order === order;
  const forget = () => sentTrades.change((all) => all.filter((each) => !isSame(each)));
  const earlier = (yield* call(sentTrades.read)).find((each) => isSame(each) && Date.now() - each.at < memory);
  const found = earlier && findNew(before, earlier.known);
  if (found) {
    yield* call(forget);
    return { transactionNo: found, answer: {} };
  }
  const known = before.map(({ transNo }) => String(transNo));
  yield* call(sentTrades.change, (all) => [
    ...all.filter((each) => !isSame(each)),
    { userId, at: Date.now(), order, known },
  ]);
  const answer = yield* call(post<Answer<{ transactionNo?: Id }>>, path, { params });
  const after = answer.data?.transactionNo ? [] : yield* call(ordersOf, fundNo);
  const transactionNo = answer.data?.transactionNo ?? findNew(after ?? [], known);
  const isRefused = Boolean(answer.errorCode);
  if (!transactionNo && !after && !isRefused) return { answer, isUnknown: true };
  if (transactionNo || isRefused) yield* call(forget);
  return { transactionNo, answer };
}

const notConfirmed = {
  english: 'Your order is not confirmed yet. Please look at your transactions before you give it again.',
  thai: 'รายการของท่านยังไม่ได้รับการยืนยัน กรุณาตรวจสอบประวัติรายการก่อนทำรายการอีกครั้ง',
};
function* tellUnknown() {
  yield* put(showAlert({ type: 'warn', title: '', message: text(notConfirmed) }));
  openHoldings();
  return false;
}

/** Keeps the loader on while an order is placed. What is held is loaded anew once it stands. */
function* behindLoader(work: () => Generator<unknown, boolean>) {
  yield* put(toggleDashboardLoader(true));
  let stands = false;
  try {
    stands = yield* call(work);
  } finally {
    yield* put(toggleDashboardLoader(false));
  }
  if (stands) yield* put(requestPortfolio());
}

/** What of a fund leaves it: in baht and in units, as far as that is known before the order is carried out. */
function* share({ fundNo, amount, units, allAmount }: WizardRecord) {
  const { amount: held = 0, unit: heldUnits = 0, navPrice } = yield* select(getPortfolioSelector(fundNo));
  const given = numberOf(amount);
  const order = allAmount ? { amount: 0, unit: heldUnits } : { amount: units ? 0 : given, unit: units ? given : 0 };
  return { order, held, given, navPrice: navPrice ?? 0 };
}

function* orderOf(record: WizardRecord) {
  const { fundNo } = record;
  // What a payment that was given up has left must not show on this receipt.
  yield* put(removeTransactionDetails());
  const effectiveDate = yield* select(getEffectiveDateSelector(fundNo));
  const { order, ...figures } = yield* share(record);
  const params = { acceptRiskFx: 'Y', acceptRiskLevel: 'Y', ...order, effectiveDate, fundNo };
  const { amount, fundName, totalValue, category, NAVperunit, fund } = record;
  const details = { amount, fundName, fundNo, effectiveDate, totalValue, category, NAVperunit, fund };
  return { params, details, ...figures };
}

function* redeem(payload: WizardRecord) {
  const { fundNo, allAmount, units } = payload;
  const { params, details, held, given } = yield* orderOf(payload);
  const { transactionNo, isUnknown } = yield* call(place, ordersPaths.redemption, 'RED', params);
  if (isUnknown) return yield* tellUnknown();
  if (!transactionNo) {
    errorHandlerSaga();
    return false;
  }
  const { bankCode } = yield* select(getProfileData('bankDetails'));
  yield* put(
    setTransactionDetails(fundNo, {
      ...details,
      transactionNo,
      redeemAmount: formatMoney(allAmount ? held : units ? 0 : given),
      redeemUnits: units && !allAmount ? formatMoney(given, 4) : '',
      bank: mapBankCodeToName(bankCode ?? ''),
    }),
  );
  go('SuccessPayment', { redeemFlow: true });
  return true;
}

function* switchFunds(payload: WizardRecord) {
  const { fundNo, toFundNo, toFundName, allAmount, units } = payload;
  const { params, details, held, given, navPrice } = yield* orderOf(payload);
  const placed = yield* call(place, ordersPaths.switching, 'SWO', { ...params, toFundNo });
  const { transactionNo, answer } = placed;
  if (placed.isUnknown) return yield* tellUnknown();
  if (!transactionNo) {
    yield* errorDetailsAlert(reasonOf(answer), answer.errorDetails);
    return false;
  }
  const inUnits = navPrice ? given / navPrice : 0;
  yield* put(
    setTransactionDetails(fundNo, {
      ...details,
      toFundNo,
      toFundName,
      transactionNo,
      switchAmount: formatMoney(allAmount ? held : units ? navPrice * given : given),
      switchUnits: formatMoney(allAmount ? params.unit : units ? given : inUnits, 4),
    }),
  );
  go('SuccessPayment', { switchFlow: true });
  return true;
}

type Order = Pick<ReturnType<typeof redeemRequest | typeof switchRequest>, 'payload'>;
export const redeemOrderSaga = ({ payload }: Order) => behindLoader(() => redeem(payload));
export const switchOrderSaga = ({ payload }: Order) => behindLoader(() => switchFunds(payload));
