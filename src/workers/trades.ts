import { backFrom, go } from '@/navigation/go';
import { get, post } from '@/services/http';
import { mapBankCodeToName } from '@/services/orders/mapBankCodeToName';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Answer, Id, Transaction } from '@/services/types';
import { formatMoney, numberOf } from '@/shared/formats';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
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
import { cancelled } from '@/store/tableSelectors';
import { refusalAlert } from './alerts';
import { call, put, select } from './effects';
import { type Placed, place } from './place';

type Reply = Answer<{ transactionNo?: Id }>;
type TradeParams = { fundNo: Id; toFundNo?: Id; amount: number; unit: number } & object;

const isAbout = (listed: number | null | undefined, ordered?: Id) =>
  !listed || !Number(ordered) || Math.abs(listed - Number(ordered)) < 0.00005;
const subjectOf = ({ transCode, fundNo }: Pick<Transaction, 'transCode' | 'fundNo'>) => `${transCode} ${fundNo}`;

/** Units of a fund leave it once. The list of all funds also tells of an order that this one is to replace. */
export const placeTrade = (path: string, transCode: string, params: TradeParams) =>
  place<Transaction, Reply>({
    subject: subjectOf({ transCode, fundNo: params.fundNo }),
    figures: { amount: params.amount, unit: params.unit, toFundNo: params.toFundNo ?? '' },
    takesSeveral: true,
    *list() {
      return (yield* call(get<{ data: Transaction[] }>, `${ordersPaths.getTransactions}0`)).data;
    },
    numberOf: ({ transNo }) => transNo,
    stands: ({ statusCode }) => Number(statusCode) !== cancelled,
    // The list may tell only one of the two before the order is carried out.
    fits: (row, { subject, figures }) =>
      subjectOf(row) === subject && isAbout(row.amount, figures.amount) && isAbout(row.unit, figures.unit),
    send: () => call(post<Reply>, path, { params }),
    numberIn: ({ data }) => data?.transactionNo,
  });

export const placingTexts = textTable({
  none: ['Your order was not placed. Please try again.', 'ระบบไม่ได้รับรายการนี้ กรุณาทำรายการอีกครั้ง'],
  unknown: [
    'Your order is not confirmed yet. Please check your transaction history before you order again.',
    'รายการของท่านยังไม่ได้รับการยืนยัน กรุณาตรวจสอบประวัติรายการก่อนทำรายการอีกครั้ง',
  ],
  found: [
    'You have already placed this order, and this is its receipt. No new order was placed.',
    'ท่านได้ทำรายการนี้ไว้ก่อนแล้วและรายการสำเร็จ นี่คือหลักฐานของรายการเดิม ครั้งนี้ไม่ได้ทำรายการเพิ่ม',
  ],
  earlier: [
    'Your earlier order went through, so no new one was placed. Order number ',
    'รายการก่อนหน้าของท่านสำเร็จแล้ว จึงไม่ได้ทำรายการใหม่ในครั้งนี้ เลขที่รายการ ',
  ],
});

type NotPlaced = Extract<Placed<Reply>, { is: 'earlier' | 'none' | 'unknown' }>;
/** What is to be said of an order that wasn't placed now, and isn't refused. */
export const whyNotPlaced = (placed: NotPlaced) =>
  text(placingTexts[placed.is]) + ('number' in placed ? placed.number : '');

/** The code is used up: its page goes. */
function* tell(placed: NotPlaced) {
  if (placed.is === 'none') backFrom('OTP_Transaction');
  else {
    go('Main2');
    go('TransactionHistory');
  }
  const type = placed.is === 'none' ? 'error' : 'warn';
  yield* put(showAlert({ type, title: '', message: whyNotPlaced(placed) }));
  return false;
}

/** Opens the receipt. */
function* showReceipt({ is }: Placed<Reply>, flow: object) {
  go('SuccessPayment', flow);
  if (is === 'found') yield* put(showAlert({ type: 'info', title: '', message: text(placingTexts.found) }));
  return true;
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

/** An order as it leaves, and what its receipt tells. Without the price of a unit there is no amount for units, nor units for an amount. */
function* orderOf(record: WizardRecord) {
  const { fundNo, units, allAmount, amount } = record;
  // What a payment that was given up has left must not show on this receipt.
  yield* put(removeTransactionDetails());
  const { amount: held = 0, unit: heldUnits = 0, navPrice = 0 } = yield* select(getPortfolioSelector(fundNo));
  const given = numberOf(amount);
  const order = allAmount ? { amount: 0, unit: heldUnits } : { amount: units ? 0 : given, unit: units ? given : 0 };
  // The day that the confirmation has shown: the store may know that of another order by now.
  const effectiveDate = record.effectiveDate || (yield* select(getEffectiveDateSelector(fundNo)));
  const params = { acceptRiskFx: 'Y', acceptRiskLevel: 'Y', ...order, effectiveDate, fundNo };
  const { fundName, totalValue, category, NAVperunit, FundCode } = record;
  const details = { amount, fundName, fundNo, effectiveDate, totalValue, category, NAVperunit, FundCode };
  return { params, details, held, given, navPrice };
}

function* redeem(payload: WizardRecord) {
  const { fundNo, allAmount, units } = payload;
  const { params, details, held, given } = yield* orderOf(payload);
  const placed = yield* call(placeTrade, ordersPaths.redemption, 'RED', params);
  if (placed.is === 'refused') {
    go('FailedPayment', { why: 'order' });
    yield* refusalAlert(placed.answer);
    return false;
  }
  if (!('number' in placed) || placed.is === 'earlier') return yield* tell(placed);
  const { bankCode } = yield* select(getProfileData('bankDetails'));
  yield* put(
    setTransactionDetails(fundNo, {
      ...details,
      transactionNo: placed.number,
      redeemAmount: formatMoney(allAmount ? held : units ? 0 : given),
      redeemUnits: units && !allAmount ? formatMoney(given, 4) : '',
      bank: mapBankCodeToName(bankCode ?? ''),
    }),
  );
  return yield* showReceipt(placed, { redeemFlow: true });
}

function* switchFunds(payload: WizardRecord) {
  const { fundNo, toFundNo, toFundName, allAmount, units } = payload;
  const { params, details, held, given, navPrice } = yield* orderOf(payload);
  const placed = yield* call(placeTrade, ordersPaths.switching, 'SWO', { ...params, toFundNo });
  if (placed.is === 'refused') {
    backFrom('OTP_Transaction');
    yield* refusalAlert(placed.answer);
    return false;
  }
  if (!('number' in placed) || placed.is === 'earlier') return yield* tell(placed);
  const amount = allAmount ? held : units ? navPrice * given : given;
  const inUnits = allAmount ? params.unit : units ? given : navPrice && given / navPrice;
  yield* put(
    setTransactionDetails(fundNo, {
      ...details,
      toFundNo,
      toFundName,
      transactionNo: placed.number,
      switchAmount: amount ? formatMoney(amount) : '',
      switchUnits: inUnits ? formatMoney(inUnits, 4) : '',
    }),
  );
  return yield* showReceipt(placed, { switchFlow: true });
}

type Order = Pick<ReturnType<typeof redeemRequest | typeof switchRequest>, 'payload'>;
export const redeemOrderSaga = ({ payload }: Order) => behindLoader(() => redeem(payload));
export const switchOrderSaga = ({ payload }: Order) => behindLoader(() => switchFunds(payload));
