import { backFrom, go } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import { put as send } from '@/services/http';
import { noteOther, noteTakenBack } from '@/services/orders/orderAttempts';
import type { Outcome } from '@/services/outcome';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import type { MoneySelection, OrderReply, PvdOrderRow } from '@/services/pvd/pvdChanges';
import { isCancelled, isRefused, ordersOf, type PvdArea, recentOrders, thisYear } from '@/services/pvd/pvdOrders';
import { orderVerdict, type PvdAnswer, patienceForOrder, pvdRequest } from '@/services/pvd/pvdRequest';
import type { Answer, Id } from '@/services/types';
import { text } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { showAlert } from '@/store/slices/global';
import { call, put, select, whileOnline } from './effects';
import { lookTwice, place } from './place';
import { placingTexts, whyNotPlaced } from './trades';

const texts = textTable({
  notCancelled: ['Your order was not cancelled. Please try again.', 'รายการของท่านยังไม่ถูกยกเลิก กรุณาลองอีกครั้ง'],
  unknown: [
    'We don’t know yet whether your order was cancelled. Please check it before you try again.',
    'ยังไม่ทราบผลการยกเลิกรายการของท่าน กรุณาตรวจ\u2060สอบรายการก่อนลองอีกครั้ง',
  ],
});

type Reply = Answer<Partial<OrderReply>>;
/** Each list has a spelling of its own for the day from which an order counts. */
type Row = PvdOrderRow & Partial<OrderReply> & { effectivedate?: string; fund_No?: Id; changeMoneySelection?: string };

/** What a code confirms: an order, or that one is taken back. */
export interface PvdChange {
  area: PvdArea;
  /** The pages that tell how it has ended. */
  done: RouteName;
  failed: RouteName;
}

/** What the page of the code was opened with. The result is told where the change began, and what it goes on with. */
export interface Confirmed {
  data_changeInvestment?: object;
  data_changeContributionRate?: object;
  otherMessage?: unknown;
  otherData?: object;
}

/** The fund takes an order only with the reference of a code that was right, and once. */
function* sendOrder(path: string, order: object) {
  const OTPtransactionId2 = yield* select(({ onboardingReducer }) => onboardingReducer.OTPtransactionId2);
  return yield* call(pvdRequest<Reply>, path, { ...order, OTPtransactionId2 }, send, patienceForOrder);
}

/** A `value` of 200 without a word is no receipt, but no reason to order again either: its list has to tell. */
function judge(answer: PvdAnswer<Reply>): Outcome {
  const isYes = orderVerdict(answer);
  if (isYes === undefined) return Number(answer.value) === 200 ? 'saved' : 'unanswered';
  return isYes ? 'saved' : 'refused';
}

/** The page of the code is used up: the result takes its place. */
function tellResult(page: RouteName, params: object) {
  backFrom('OTP_Transaction');
  go(page, params);
}

/** Where it can be seen what has become of an order. */
const histories = {
  contributionRate: 'Contribution_Rate_Change_History',
  rebalance: 'Switching_History',
  contributionAllocation: 'Contribution_Allocation_History',
  switchingFund: 'Transfer_Between_Funds_History',
} as const satisfies Record<PvdArea, RouteName>;

const alert = (type: 'error' | 'warn' | 'info', message: string) => put(showAlert({ type, title: '', message }));

/** The lines of a plan come as a list, beside what they are for. */
const orderIn = ({
  data_changeInvestment,
  data_changeContributionRate,
  otherData,
}: Confirmed): { fund_No?: Id; moneySelection?: string; subFundDetails?: object } =>
  Array.isArray(data_changeInvestment)
    ? { ...otherData, subFundDetails: data_changeInvestment }
    : { ...(data_changeInvestment ?? data_changeContributionRate) };

/** The money that a plan is for: what comes in, what is there, or both. */
const selections: readonly unknown[] = ['F', 'C', 'B'] satisfies MoneySelection[];

/** Gives an order once, whatever becomes of the answer. */
export function* submitChange({ area, done, failed }: PvdChange, confirmed: Confirmed) {
  const { otherMessage: fromPage, otherData } = confirmed;
  const order = orderIn(confirmed);
  // There is one at a time, but of plans one for each main fund.
  const fund = area === 'rebalance' ? String(order.fund_No ?? '') : '';
  const placed = yield* call(place<Row, PvdAnswer<Reply>>, {
    subject: `provident fund ${area} ${fund}`,
    figures: { order: JSON.stringify(order), moneySelection: order.moneySelection ?? '' },
    list: () => call(() => recentOrders(area)),
    knowsNone: true,
    numberOf: ({ transNo }) => transNo,
    stands: (each) => !isCancelled(each) && !isRefused(each),
    isRefused,
    fits: ({ fund_No, changeMoneySelection }, { figures }) =>
      (!fund || !fund_No || String(fund_No) === fund) &&
      (!figures.moneySelection ||
        !selections.includes(changeMoneySelection) ||
        changeMoneySelection === figures.moneySelection),
    send: () => sendOrder(pvdChangePaths[area].submit, order),
    numberIn: (answer) => (orderVerdict(answer) === undefined ? undefined : answer.data?.transNo),
    judge,
  });
  if (placed.is === 'refused') return tellResult(failed, { fromPage, errorDetails: placed.answer.data });
  if (placed.is === 'stands' || placed.is === 'found') {
    if (fund) yield* call(noteOther, `provident fund ${area}`, placed.number);
    const { effectiveDate, effectivedate, change_Contribution_Allocation, changeReallocate_Plan }: Partial<Row> =
      placed.row ?? ('answer' in placed ? placed.answer?.data : undefined) ?? {};
    // What led here is no way back.
    go('Main2');
    go(done, {
      effectiveDate: effectiveDate ?? effectivedate,
      change_Contribution_Allocation,
      changeReallocate_Plan,
      fromPage,
      otherData,
    });
    if (placed.is === 'found') yield* alert('info', text(placingTexts.found));
    return;
  }
  if (placed.is === 'none') backFrom('OTP_Transaction');
  else {
    // What led here is no way back.
    go('Main2');
    go(histories[area]);
  }
  yield* alert(placed.is === 'none' ? 'error' : 'warn', whyNotPlaced(placed));
}

/**
 * How an order stands. In January what waits can be of last year. One that is too old for both lists is `missing`; undefined
 * when a list can't be read.
 */
function* askList(area: PvdArea, transNo: Id) {
  for (const year of [thisYear(), thisYear() - 1]) {
    const orders = yield* whileOnline(() => ordersOf(area, year));
    if (!orders) return undefined;
    const order = orders.find((each) => String(each.transNo) === String(transNo));
    if (order) return isCancelled(order) ? 'cancelled' : 'stands';
  }
  return 'missing';
}

/** Takes an order back, unless that has happened already. It is told as cancelled only when the fund says so. */
export function* cancelChange({ area, done, failed }: PvdChange, confirmed: Confirmed) {
  const { otherMessage: fromPage, otherData: dataToContinue } = confirmed;
  const { transNo } = { ...dataToContinue, ...confirmed.data_changeInvestment } as { transNo: Id };
  const before = yield* askList(area, transNo);
  let after = before;
  let answer: PvdAnswer<Reply> = {};
  if (before && before !== 'cancelled') {
    answer = yield* sendOrder(pvdChangePaths[area].cancel, { transNo });
    const isBehind = (seen?: string) => seen === 'stands' && orderVerdict(answer) === undefined;
    after = orderVerdict(answer) ? 'cancelled' : yield* lookTwice(() => askList(area, transNo), isBehind);
  }
  if (after === 'cancelled') {
    noteTakenBack(transNo);
    return tellResult(done, { fromPage, dataToContinue });
  }
  if (orderVerdict(answer) === false) {
    // The pages of the histories have another name for it.
    return tellResult(failed, { fromPage, dataToContinue, errorDetails: answer.data, message: answer.data });
  }
  backFrom('OTP_Transaction');
  // Nothing has gone out.
  if (!before) return yield* alert('error', text(texts.notCancelled));
  go(histories[area]);
  yield* alert('warn', text(texts.unknown));
}
