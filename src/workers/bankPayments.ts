import { findsNothing, get, put as send, statusOf } from '@/services/http';
import { paymentOrder, waitAtBank } from '@/services/orders/payments';
import { shelf } from '@/services/orders/shelf';
import { isYes, outcomeOf } from '@/services/outcome';
import { bankPaymentPaths as paths } from '@/services/paths/bankPaymentPaths';
import { ordersPaths } from '@/services/paths/ordersPaths';
import { onPhone } from '@/services/serviceClock';
import type { Answer, Id, PaymentOrder } from '@/services/types';
import { instant } from '@/shared/dates';
import { type TextEntry, text } from '@/shared/language';
import { oneAtATime } from '@/shared/oneAtATime';
import { mapPayment } from '@/shared/texts/payment';
import { getUnpaidOrderOf } from '@/store/selectors';
import { type Bank, ordersChanged, successSubscription } from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { getActiveRouteName, homeIsOpen } from '@/store/slices/navigation';
import {
  addPendingPaymentToRemoteCart,
  type BankWait,
  noteToldPayment,
  type PendingPayment,
  receivePendingOrders,
  type removePendingPaymentByTransactionId,
  removePendingPaymentToRemoteCart,
  requestPendingOrders,
  setPaymentData,
  setWaitingAtBank,
} from '@/store/slices/payment';
import { all, aside, call, insist, put, type Result, select, shared, until } from './effects';
import { tellOfPayment, tellOfRefusal, tellOfTrouble, wasTold } from './receipts';

/**
 * A payment that was begun with a bank. The phone keeps it until the order service knows what became of it: whoever closes
 * the app before the bank's answer has paid all the same.
 */
export interface BankPayment {
  userId: string;
  bank: Bank;
  refNo: string;
  /** What confirms the payment to the order service. */
  order: PaymentOrder;
  /** When it began. */
  at: number;
  /** The bank's app has taken over: the payment can be completed there without this one. */
  inApp?: true;
  /** How long the bank waits for the customer, where it has said so. */
  until?: number;
  /** The bank has said so. Or its answer was lost, and only the order service can tell. */
  paid?: true | 'perhaps';
  /** What the customer was told of it while the order service had not confirmed it yet. */
  told?: 'receipt' | 'trouble';
  /** It has its receipt, though the order service may go on listing the order. Nobody is to pay it once more. */
  isClosed?: true;
}

const underWay = shelf<BankPayment>('topupflow');

const quarterOfAnHour = 15 * 60_000;
const fewDays = 3 * 24 * 60 * 60_000;
/** One from the future was begun before the clock was put back. */
const isOlder = ({ at }: BankPayment, age: number) => Math.abs(Date.now() - at) >= age;

export const keepPayment = (payment: BankPayment) =>
  underWay.change((payments) => [
    ...payments.filter((each) => each.refNo !== payment.refNo && !(each.isClosed && isOlder(each, fewDays))),
    payment,
  ]);
export const dropPayment = (gone: BankPayment) =>
  underWay.change((payments) => payments.filter(({ refNo }) => refNo !== gone.refNo));
/** Notes what has been learned of a payment. One that was dropped meanwhile doesn't come back. */
export const amendPayment = (
  { refNo }: BankPayment,
  news: Pick<Partial<BankPayment>, 'paid' | 'inApp' | 'until' | 'told' | 'isClosed'>,
) => underWay.change((payments) => payments.map((each) => (each.refNo === refNo ? { ...each, ...news } : each)));

function* ownPayments() {
  const id = yield* select(({ auth }) => auth.id);
  const payments = yield* call(underWay.read);
  return payments.filter(({ userId }) => id !== '' && userId === id);
}
/** The payments that this customer has under way, the latest last. */
export function* paymentsUnderWay() {
  return (yield* ownPayments()).filter(({ isClosed }) => !isClosed);
}

// What the bank says

/** "waiting": the customer has yet to approve it in the bank's app. "open": nothing is decided. "silent": no answer. */
export type Verdict = 'paid' | 'refused' | 'waiting' | 'open' | 'silent';

interface Said {
  verdict: Verdict;
  /** The end of the wait, by the bank's clock: that of the phone may be put right meanwhile. */
  until?: number;
}
interface Inquiry {
  success?: boolean | null;
  responseCode?: Id;
  timeoutAt?: string;
}
/** The codes of both banks, which may come as "02" or as 2. */
const inBankApp = 2;
const atVud = { paid: 2, refused: 3 };

function* askKBank(refNo: string): Generator<unknown, Said | undefined, unknown> {
  const path = paths.kbDsoInquiryPaymentByRefNo + encodeURIComponent(refNo) + paths.kbDsoInquiryPaymentByRefNo2;
  const { success = null, responseCode, timeoutAt } = (yield* call(send<{ data: Inquiry }>, path)).data ?? {};
  // Without what was asked for it is no answer.
  if (success === null && !Number(responseCode)) return undefined;
  if (isYes(success)) return { verdict: 'paid' };
  if (Number(responseCode) !== inBankApp) return { verdict: responseCode ? 'refused' : 'open' };
  // The bank's clock and that of our services differ a little.
  const until = instant(timeoutAt) + 60_000;
  if (!until) return { verdict: 'waiting' };
  return onPhone(until) <= Date.now() ? { verdict: 'open' } : { verdict: 'waiting', until };
}

function* askVud(refNo: string): Generator<unknown, Said | undefined, unknown> {
  const path = paths.vudDsoEnquiryByRefNo1 + encodeURIComponent(refNo) + paths.vudDsoEnquiryByRefNo2;
  const { sipStatus = null } = (yield* call(send<Answer<{ sipStatus?: Id | null }>>, path)).data ?? {};
  if (sipStatus === null) return undefined;
  const status = Number(sipStatus);
  return { verdict: status === atVud.paid ? 'paid' : status === atVud.refused ? 'refused' : 'open' };
}

const inquiries = { vud: askVud, kb: askKBank };

/** What became of a payment. Who has just paid waits for a slow bank; after that, the list of orders waits for no bank. */
function* askBank(bank: Bank, refNo: string, isRecent: boolean) {
  const said: Said | undefined = yield* insist(isRecent ? 9000 : 4000, inquiries[bank], refNo);
  return said ?? ({ verdict: 'silent' } as Said);
}

/** Why the order takes no other payment: this one can still be completed. A page that was merely left holds nothing up. */
function waitOf({ bank, at, until, inApp }: BankPayment, said: Said): BankWait | undefined {
  const told = said.until ?? until;
  const end = told ? onPhone(told) : at + quarterOfAnHour;
  const verdict = said.verdict === 'open' && inApp ? 'waiting' : said.verdict;
  return (verdict === 'waiting' || verdict === 'silent') && end > Date.now()
    ? { bank, verdict, until: end }
    : undefined;
}

// What the order service hears of it

/** The order is paid: it waits no longer, and its funds are held. */
export function* orderIsPaid(OrderId: string) {
  const { dashboardReducer, paymentReducer } = yield* select((state) => state);
  const { allFunds, purchasedFunds } = dashboardReducer;
  const order = paymentReducer.pendingOrders?.find((each) => each.OrderId === OrderId);
  if (!order) return;
  yield* put(receivePendingOrders(paymentReducer.pendingOrders?.filter((each) => each !== order)));
  const numbers = new Set(order.OrderDetail.map(({ FundNo }) => String(FundNo)));
  for (const { fund_no } of purchasedFunds) numbers.delete(String(fund_no));
  const bought = allFunds.filter(({ fund_no }) => numbers.has(String(fund_no)));
  yield* put(successSubscription([...purchasedFunds, ...bought]));
}

interface Confirmation extends Answer {
  Code?: string;
  UpdateSubscriptionOrder_ConfirmPayment_V2Result?: { ResultSatus?: string };
}

/** Nobody has said what became of a debit. For a while its money may be on its way, unknown to the order service. */
const mayStillCome = (payment: BankPayment) => payment.paid === 'perhaps' && !isOlder(payment, quarterOfAnHour);

/**
 * Only a confirmation that the service accepts ends the matter. Until then the app tries again. Where the bank has said that
 * it is paid, an answer that holds nothing against it will do. Where its word was lost, and after an "ERR", the result itself
 * has to be there, and "ERR" is none.
 */
export function* confirmPayment(payment: BankPayment) {
  if (!payment.paid) yield* call(amendPayment, payment, { paid: true });
  const params = { order: payment.order };
  const answer = yield* call(send<Confirmation>, ordersPaths.confirmPayment, { params });
  const { Code, UpdateSubscriptionOrder_ConfirmPayment_V2Result: result } = answer;
  if (Code === 'failure') return mayStillCome(payment) ? 'silent' : 'refused';
  const isFine = statusOf(answer) === 200 && outcomeOf(answer, () => true) === 'saved';
  const isError = result?.ResultSatus === 'ERR';
  if ((!result || isError) && (!isFine || payment.paid === 'perhaps' || payment.isClosed)) return 'silent';
  if (isError) yield* call(amendPayment, payment, { isClosed: true });
  else yield* call(dropPayment, payment);
  yield* orderIsPaid(payment.order.OrderId);
  return 'paid';
}

/** Payments that a bank is being asked to make at this moment. Nobody else asks what became of them. */
export const beingMade = new Set<string>();

/** Asks the bank what became of a payment, and does what follows from it. */
export function* settlePayment(payment: BankPayment) {
  const { bank, refNo, order, paid } = payment;
  const isRecent = !isOlder(payment, quarterOfAnHour);
  const said: Said = paid ? { verdict: 'paid' } : yield* call(askBank, bank, refNo, isRecent);
  const confirmation = said.verdict === 'paid' ? yield* call(confirmPayment, payment) : undefined;
  // Where the bank's answer was lost, only the order service knows whether the money has come.
  const verdict: Verdict = paid === 'perhaps' && confirmation ? confirmation : said.verdict;
  const confirmed = confirmation === 'paid';
  // After a "no" the customer can still pay on the same page of the bank.
  const hasFailed = verdict === 'refused' && isOlder(payment, quarterOfAnHour);
  if (hasFailed || (confirmation === 'refused' && isOlder(payment, fewDays))) yield* call(dropPayment, payment);
  if (said.until && said.until !== payment.until) yield* call(amendPayment, payment, { until: said.until });
  if (confirmed || hasFailed) {
    yield* put(setPaymentData({ settled: { bank, order, verdict: confirmed ? 'paid' : 'refused', at: Date.now() } }));
  }
  // Its receipt came before the order service knew of the money.
  if (confirmed && (payment.told || (yield* select(wasTold(order.OrderId))))) yield* put(ordersChanged());
  return { payment, verdict, confirmation, wait: waitOf(payment, { ...said, verdict }) };
}

type Settled = Result<ReturnType<typeof settlePayment>>;

/** Tells once that a payment is made, and once that the order service refuses to confirm it. */
function* tellOfSettled({ payment, confirmation }: Settled) {
  const news = confirmation === 'refused' ? 'trouble' : 'receipt';
  if (payment.told === news || (payment.told && confirmation === 'silent')) return;
  if (confirmation !== 'paid') yield* call(amendPayment, payment, { told: news });
  yield* call(news === 'trouble' ? tellOfTrouble : tellOfPayment, payment);
}

/** Does so for all that this customer has under way, and tells what is paid. */
export const settlePayments = shared(function* () {
  // A sign-in may still be given up: nobody would read of what was found by then.
  yield* until(homeIsOpen);
  const payments = (yield* call(paymentsUnderWay)).filter(({ refNo }) => !beingMade.has(refNo));
  const settled = yield* all(
    payments.map(
      (payment) =>
        function* () {
          const result = yield* settlePayment(payment);
          const isLatest = payment === payments.findLast(({ order }) => order.OrderId === payment.order.OrderId);
          if (result.verdict === 'paid') yield* call(tellOfSettled, result);
          if (result.verdict === 'refused' && isLatest) yield* call(tellOfRefusal, payment);
          return result;
        },
    ),
  );
  const waits = settled.flatMap(({ payment, wait }) => (wait ? [[payment.order.OrderId, wait] as const] : []));
  yield* put(setWaitingAtBank(Object.fromEntries(waits)));
  return settled;
});

/** An order that doesn't wait any more has no payment under way, unless this very one has paid it: the bank is heard first. */
export function* forgetPaymentsBut(orderIds: string[]) {
  for (const payment of yield* call(paymentsUnderWay)) {
    if (!payment.paid && !orderIds.includes(payment.order.OrderId)) yield* aside(forget, payment);
  }
}
function* forget(payment: BankPayment) {
  const settled = yield* call(settlePayment, payment);
  const { verdict } = settled;
  if (verdict === 'paid') yield* call(tellOfSettled, settled);
  // A list can lack an order by mistake: as long as the bank may still be paid, the payment is followed.
  if (verdict !== 'paid' && isOlder(payment, verdict === 'silent' ? fewDays : quarterOfAnHour)) {
    yield* call(dropPayment, payment);
  }
}

/** The order that has one of these transactions, and waits for its payment. */
export function* unpaidOrderOf(...transactions: (Id | undefined)[]) {
  const waiting = getUnpaidOrderOf(...transactions);
  if (!(yield* select(waiting))) {
    yield* put(requestPendingOrders());
    yield* until(({ paymentReducer }) => !paymentReducer.pendingOrdersLoading);
  }
  return yield* select(waiting);
}

/** Whether the payment of an order has come, or still can, through a bank. Then the order stays as it is, and why is told. */
export function* isPaidAtBank(OrderId: string, isCancelling = false) {
  const alert = (message: TextEntry) => put(showAlert(text(message)));
  const isClosed = (yield* ownPayments()).some((each) => each.isClosed && each.order.OrderId === OrderId);
  const isToldNow = isClosed || (yield* select(wasTold(OrderId)));
  const settled = ((yield* settlePayments()) ?? []).filter(({ payment }) => payment.order.OrderId === OrderId);
  const isPaid = isClosed || settled.some(({ verdict }) => verdict === 'paid');
  const isOld = isToldNow || settled.some(({ payment }) => payment.told);
  const wait = settled.find((each) => each.wait)?.wait;
  if (isPaid && isOld) yield* alert(mapPayment.payment_isPaid);
  else if (!isPaid && wait) yield* alert(waitAtBank(wait, isCancelling));
  return isPaid || wait !== undefined;
}

// The payments that wait for approval in the bank's app, as the service keeps them for all phones of the customer

interface StoredPayments {
  pendingPayments?: PendingPayment[];
}

/** Undefined when it could not be read: nothing may be written then. */
export async function getRemotePayment(): Promise<StoredPayments | undefined> {
  const answer = await get<Answer<{ data?: string }>>(paths.remoteStoragePayment);
  if (!answer.data) return findsNothing(answer) ? {} : undefined;
  try {
    return JSON.parse(answer.data.data ?? '{}') ?? {};
  } catch {
    return {};
  }
}

const remote = oneAtATime();
/** Reads, changes and writes the record, one change after another. */
export const refreshRemotePayment = (change: (payments: PendingPayment[]) => PendingPayment[]) =>
  remote(async () => {
    const first = await getRemotePayment();
    // One odd answer must not write over what other phones have begun.
    const stored = first && !first.pendingPayments ? await getRemotePayment() : first;
    if (!stored) return;
    const pendingPayments = change(stored.pendingPayments ?? []);
    const params = { data: JSON.stringify({ ...stored, pendingPayments }) };
    await send(paths.remoteStoragePayment, { params });
  });

const same = (one: PendingPayment, other: PendingPayment) =>
  one.refNo === other.refNo && String(one.transactionNo) === String(other.transactionNo);

export function* addPendingPayments({ payload }: ReturnType<typeof addPendingPaymentToRemoteCart>) {
  yield* call(refreshRemotePayment, (stored: PendingPayment[]) => [
    ...stored,
    ...payload.filter((payment) => !stored.some((each) => same(each, payment))),
  ]);
}
export function* removePendingPayments({ payload }: ReturnType<typeof removePendingPaymentToRemoteCart>) {
  const gone = payload.map(({ refNo }) => refNo);
  yield* call(refreshRemotePayment, (stored: PendingPayment[]) => stored.filter(({ refNo }) => !gone.includes(refNo)));
}
export function* removePendingPaymentsOf({ payload }: ReturnType<typeof removePendingPaymentByTransactionId>) {
  yield* call(refreshRemotePayment, (stored: PendingPayment[]) =>
    stored.filter(({ transactionNo }) => String(transactionNo) !== String(payload)),
  );
}

/** The bank has passed the payment on to its app. */
export function* handleKBankPendingPaymentSaga() {
  const { paymentReducer, dashboardReducer } = yield* select((state) => state);
  const { refNo } = paymentReducer;
  if (!refNo || (yield* call(askBank, 'kb', refNo, true)).verdict !== 'waiting') return;
  const orders = Object.values(dashboardReducer.transactionDetails);
  // Its order leaves the unpaid list with the bank's yes: another phone could not find it there.
  const order = (yield* call(paymentsUnderWay)).find((each) => each.refNo === refNo)?.order;
  const payment = { bankCode: '004', refNo, ...(order && { order }) } as const;
  const pending = orders.map(({ transactionNo }) => ({ ...payment, transactionNo }));
  yield* put(addPendingPaymentToRemoteCart(pending.length ? pending : [payment]));
}

const stillPending = {
  english: 'You have remaining KBank payment pending',
  thai: 'รายการชำระเงินในแอปพลิเคชัน K Plus ของท่านยังไม่สำเร็จ',
};

/** The order of a payment that was begun on another phone. Where that didn't note it, the unpaid list may still know. */
function* orderOfForeign(its: PendingPayment[]) {
  const noted = its.find(({ order }) => order)?.order;
  if (noted) return noted;
  const order = yield* unpaidOrderOf(...its.map(({ transactionNo }) => transactionNo));
  return order && paymentOrder(order, 'kb', undefined, order.OrderDate);
}

/** A payment that was begun on another phone, which may never look at it again. */
function* settleForeign(refNo: string, its: PendingPayment[]) {
  const { verdict } = yield* askBank('kb', refNo, false);
  if (verdict !== 'paid') return verdict;
  const order = yield* orderOfForeign(its);
  if (!order) return (yield* select(requestPendingOrders.error)) ? 'silent' : verdict;
  const userId = yield* select(({ auth }) => auth.id);
  const payment: BankPayment = { userId, bank: 'kb', refNo, order, at: Date.now(), paid: true };
  // Kept here, too, until the order service has confirmed it.
  yield* call(keepPayment, payment);
  const settled = yield* call(settlePayment, payment);
  yield* call(tellOfSettled, settled);
  return settled.confirmation === 'paid' ? verdict : 'silent';
}

let checking = false;

/** Runs beside each load of the portfolio. */
export function* checkPendingPayment() {
  if (checking) return;
  checking = true;
  try {
    const settled = (yield* settlePayments()) ?? [];
    const { pendingPayments = [] } = (yield* call(getRemotePayment)) ?? {};
    const known = new Map(
      settled.map(({ payment, verdict, confirmation }) => [
        payment.refNo,
        verdict === 'paid' && confirmation !== 'paid' ? 'silent' : verdict,
      ]),
    );
    const refs = [...new Set(pendingPayments.map(({ refNo }) => refNo))];
    const verdicts = yield* all(
      refs.map(
        (refNo) =>
          function* () {
            const its = pendingPayments.filter((each) => each.refNo === refNo);
            return known.get(refNo) ?? (yield* settleForeign(refNo, its));
          },
      ),
    );
    const page = yield* select(getActiveRouteName);
    if (verdicts.includes('waiting') && (page === 'Dashboard' || page === 'Portfolio')) {
      yield* put(showAlert(text(stillPending)));
    }
    const ended = refs.filter((_, index) => !['waiting', 'silent'].includes(verdicts[index] as string));
    if (ended.length) yield* put(removePendingPaymentToRemoteCart(ended.map((refNo) => ({ refNo }))));
    // The customer has the receipt already, perhaps since before a restart. The order is booked all the same.
    const closed = (yield* call(ownPayments)).filter((each) => each.isClosed && !isOlder(each, fewDays));
    for (const payment of closed) {
      yield* put(noteToldPayment(payment.order.OrderId));
      if ((yield* call(confirmPayment, payment)) === 'paid') yield* put(ordersChanged());
    }
  } finally {
    checking = false;
  }
}
