import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { config } from '@/platform/config';
import { type ApiResult, get, put as send } from '@/services/http';
import { channelOf, failPayment, openUnpaidOrders, paymentOrder, wireChannel } from '@/services/orders/payments';
import { givesReason, whyNot } from '@/services/outcome';
import { bankPaymentPaths } from '@/services/paths/bankPaymentPaths';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Answer, Id, PaymentOrder, PendingOrder, RefusalTexts } from '@/services/types';
import { numberOf } from '@/shared/formats';
import { text } from '@/shared/language';
import {
  type Bank,
  type CartItem,
  removeTransactionDetails,
  requestSubscription,
  setTransactionDetails,
  type TopUp,
  toggleDashboardLoader,
  topUpRequest,
} from '@/store/slices/dashboard';
import { isOffline, showAlert } from '@/store/slices/global';
import { getActiveRouteName } from '@/store/slices/navigation';
import {
  type changePayment,
  type checkVUDDsoPaymentStatus,
  endPaymentChange,
  type makeAtsPayment,
  noteToldPayment,
  type PaymentChoice,
  paymentToggleLoader,
  receiveOrder,
  refusePayment,
  type requestOrder,
  setAtsPaymentStatus,
  setPaymentData,
  toggleAtsLoading,
} from '@/store/slices/payment';
import {
  amendPayment,
  type BankPayment,
  beingMade,
  dropPayment,
  isPaidAtBank,
  keepPayment,
  orderIsPaid,
  paymentsUnderWay,
  settlePayment,
  settlePayments,
  type Verdict,
} from './bankPayments';
import {
  checkSSORegistration,
  errorHandlerSaga,
  type PageSource,
  paymentDSORequestSaga,
  paymentSSORequestSaga,
  SSORegistration,
  type Started,
} from './bankRequests';
import { aside, call, put, select, wait, whileOnline } from './effects';
import { lookTwice } from './place';
import { describeOrder, inquire, openReceipt, unpaidOrdersOf } from './receipts';

const alert = (message: string) => put(showAlert(message));
/** The order service refuses in both languages, the others in the one that was asked for. */
function reason(answer: { message?: RefusalTexts | string | string[] }) {
  const { message } = answer;
  const isInBoth = typeof message === 'object' && !Array.isArray(message);
  return isInBoth ? text({ thai: message.ErrorDesc_TH, english: message.ErrorDesc_EN }) : whyNot(answer);
}

export function* requestOrderSaga({ payload }: ReturnType<typeof requestOrder>) {
  const rows = yield* call(inquire, payload.OrderId, payload.UnitholderId);
  yield* put(receiveOrder(payload.OrderId, rows === null ? 'foreign' : rows?.length ? rows : 'failed'));
}

// Starting a payment with a bank. The order stands: nothing here makes another one.

/** What will confirm the payment to the order service, which always calls this channel "4". */
function* confirmationOf(order: PaymentOrder) {
  const { pendingOrders } = yield* select(({ paymentReducer }) => paymentReducer);
  const placed = pendingOrders?.find(({ OrderId }) => OrderId === order.OrderId)?.OrderDate ?? order.OrderDate;
  return { ...order, BankAccountNo: '', BankCode: '', Channel: '4', OrderDate: placed, PaymentDate: placed } as const;
}

const showPage = (source: PageSource, isSSO: boolean) => go('WebViewPayment', { source, isSSO });

function* payOnPage(bank: Bank, { order }: TopUp['body']) {
  const isHere = noteHere();
  const bankNo = yield* call(describeOrder, order, bank);
  yield* put(setPaymentData({ orderNo: order.OrderId, amount: order.Amount }));
  const started = yield* call(paymentDSORequestSaga, bankNo, bank);
  if (!('source' in started) || !started.refNo) return errorHandlerSaga();
  const userId = yield* select(({ auth }) => auth.id);
  yield* call(keepPayment, {
    userId,
    bank,
    refNo: started.refNo,
    order: yield* confirmationOf(order),
    at: Date.now(),
  });
  if (isHere()) showPage(started.source, false);
}

const whyFailed = (verdict: Verdict) =>
  verdict === 'silent' ? 'unconfirmed' : verdict === 'refused' ? verdict : undefined;

type Debit = [bank: Bank, body: TopUp['body'], topUp?: Pick<TopUp, 'fund' | 'amount'>];
const accountOf = ({ order }: TopUp['body']) => `account ${order.OrderId}`;

/** Has the bank debit a registered account. Who has none registers it first, and the payment goes on from there. */
function* payFromAccount(...[bank, body, topUp]: Debit) {
  const refNo = accountOf(body);
  beingMade.add(refNo);
  try {
    yield* debit(bank, body, topUp);
  } finally {
    beingMade.delete(refNo);
  }
}
function* debit(...[bank, body, topUp]: Debit) {
  const { order } = body;
  const isHere = noteHere();
  const registered = yield* call(checkSSORegistration, bank);
  yield* put(setPaymentData({ orderNo: order.OrderId, amount: order.Amount }));
  const userId = yield* select(({ auth }) => auth.id);
  const payment: BankPayment = {
    userId,
    bank,
    refNo: accountOf(body),
    order: { ...order, Channel: '4' },
    at: Date.now(),
    paid: 'perhaps',
  };
  let answer: Started;
  if (registered) {
    const bankNo = yield* call(describeOrder, order, bank);
    // The app may be closed before the bank has answered.
    yield* call(keepPayment, payment);
    answer = yield* call(paymentSSORequestSaga, bankNo, order.Amount, bank);
  } else {
    answer = yield* call(SSORegistration, bank);
  }
  if ('source' in answer) {
    yield* call(dropPayment, payment);
    yield* put(setPaymentData({ deferredPayment: { ...topUp, bank, body } }));
    return isHere() ? showPage(answer.source, true) : undefined;
  }
  if (!registered || ('isFinal' in answer && answer.isFinal)) {
    yield* call(dropPayment, payment);
    return errorHandlerSaga();
  }
  if ('success' in answer) payment.paid = true;
  yield* call(keepPayment, payment);
  const { verdict, confirmation } = yield* call(settlePayment, payment);
  yield* put(setPaymentData({ settled: null }));
  if (confirmation !== 'paid') {
    if (verdict !== 'paid') return failPayment(whyFailed(verdict));
    yield* call(amendPayment, payment, { told: 'trouble' });
    return go('unsuccessfully_call_center');
  }
  yield* put(noteToldPayment(order.OrderId));
  if (topUp) yield* openReceipt(order, bank);
  else go('successfuly_bank', { body });
}

export function* subscriptionSaga({ payload: { bank, body } }: ReturnType<typeof requestSubscription>) {
  try {
    yield* call(payOnPage, bank, body);
  } finally {
    yield* put(toggleDashboardLoader(false));
  }
}

/** Above this amount the bank debits a registered account. Test banks do so from little money on. */
const pageLimit = () => (['uat', 'sit'].includes(config.ENV) ? 100 : 200_000);

export function* topUpSaga({ payload }: ReturnType<typeof topUpRequest>) {
  const { bank, body, fund, amount } = payload;
  try {
    // The order decides, not what was typed: an earlier one may have been found in its place.
    if (numberOf(body.order.Amount) > pageLimit()) yield* call(payFromAccount, bank, body, { fund, amount });
    else yield* call(payOnPage, bank, body);
  } finally {
    yield* put(toggleDashboardLoader(false));
  }
}

/** The bank knows the customer now: the payment that waited for that goes on, once. */
export function* paymentAfterSuccessfulRegistration(bank: Bank) {
  const { deferredPayment, lastChange } = yield* select(({ paymentReducer }) => paymentReducer);
  const { fund, amount = '', body = lastChange } = deferredPayment;
  yield* put(setPaymentData({ deferredPayment: {}, lastChange: null }));
  yield* put(paymentToggleLoader(true));
  try {
    if (body?.order.Channel === wireChannel[bank]) yield* call(payFromAccount, bank, body, fund && { fund, amount });
    else go('Main2');
  } finally {
    yield* put(paymentToggleLoader(false));
  }
}
export function* vudRegistrationSaga() {
  yield* call(paymentAfterSuccessfulRegistration, 'vud');
}

interface Registration {
  registered?: boolean;
  retCode?: string;
}
const goodCodes = ['K0000', 'K0025', 'K0200'];

/** Asks every five seconds, for three minutes, whether the customer has approved the registration in the bank's app. */
export function* kBankRegistrationPollSaga() {
  yield* put(paymentToggleLoader(true));
  const began = Date.now();
  try {
    while (true) {
      yield* wait(5000);
      const id = yield* select(({ paymentReducer }) => paymentReducer.kBankRegistrationId);
      const { data } = id
        ? yield* call(get<{ data: Registration }>, bankPaymentPaths.getKbSsoRegisterStatus + id)
        : { data: { registered: yield* call(checkSSORegistration, 'kb') } as Registration };
      if (data?.retCode && !goodCodes.includes(data.retCode)) return failPayment();
      if (data?.registered) break;
      if (Date.now() - began >= 180_000) return go('KBankApprovePayment', { timeOut: true });
    }
    yield* call(paymentAfterSuccessfulRegistration, 'kb');
  } finally {
    yield* put(paymentToggleLoader(false));
  }
}

// Choosing the channel

/** The funds of an order, each with its own amount and date. */
function* fundsOf({ OrderDetail }: PendingOrder) {
  const { allFunds } = yield* select(({ dashboardReducer }) => dashboardReducer);
  return OrderDetail.map(({ FundNo, FundCode, TransAmount, EffectiveDate }): CartItem => {
    const unknown = { fund_no: FundNo, fund_code: [FundCode], fund_name: FundCode, fund_category: '', risk_level: 0 };
    const fund = allFunds.find(({ fund_no }) => String(fund_no) === String(FundNo)) ?? unknown;
    return { ...fund, amount: TransAmount, effectiveDate: EffectiveDate };
  });
}

interface Change {
  Code?: string;
  message?: RefusalTexts | string;
  UpdateSubscriptionOrder_ChangePayment_V2Result?: {
    ResultSatus?: string;
    OrderDetails?: { ResultDesc_EN: string }[];
  };
}

const unknown = {
  english:
    'We don’t know yet whether the payment channel was changed. Please check your unpaid orders before you choose again.',
  thai: 'ยังไม่ทราบว่าช่องทางการชำระเงินของรายการนี้เปลี่ยนแล้วหรือไม่ กรุณาตรวจสอบรายการรอการชำระเงินก่อนเลือกอีกครั้ง',
};

/** Whether an order is to be paid that way now. Undefined when it can't be read. */
function* hasChannel({ order, channel }: PaymentChoice) {
  const orders = yield* call(unpaidOrdersOf, order.UnitholderId);
  const now = orders?.find(({ OrderId }) => OrderId === order.OrderId);
  return now && channelOf(now) === channel;
}

/**
 * The answer was lost: the order itself tells whether it is to be paid that way now, and was not before. Its list may lag,
 * and names no account: from one to another, nobody knows. Undefined then, and when it can't be read.
 */
function* hasChanged(choice: PaymentChoice, hasReason: boolean) {
  const { order, channel } = choice;
  const last = (yield* select(({ paymentReducer }) => paymentReducer.lastChange))?.order;
  // The page may know the order as it was before the last change.
  const wasDebited = last?.OrderId === order.OrderId && last.Channel === wireChannel.ats;
  if (channel === 'ats' && wasDebited) return undefined;
  if (channelOf(order) === channel) return channel === 'ats' ? undefined : false;
  const isBehind = (isSet?: boolean) => isSet === false && !hasReason;
  return yield* whileOnline(() => lookTwice(() => hasChannel(choice), isBehind));
}

export function* changePaymentSaga({ payload }: ReturnType<typeof changePayment>) {
  const { order, channel, account, topUp } = payload;
  const isHere = noteHere();
  try {
    // Nobody pays whenever the connection comes back: they are told at once, and can press again.
    if (yield* select(isOffline)) return yield* alert(reason({}));
    if (yield* isPaidAtBank(order.OrderId)) return;
    const body = { order: paymentOrder(order, channel, account) };
    const answer = (yield* whileOnline(send<Change>, ordersPaths.changePayment, { params: body })) ?? {};
    const { Code, message, UpdateSubscriptionOrder_ChangePayment_V2Result: result } = answer;
    const hasDialog = channel === 'qr' || channel === 'ats';
    if (hasDialog && Code === 'failure' && typeof message === 'object') return yield* put(refusePayment(message));
    const isDone =
      channel === 'ats'
        ? result?.ResultSatus === 'SUC'
        : result?.OrderDetails?.[0]?.ResultDesc_EN === 'Update transaction completed';
    const hasReason = givesReason(answer as Answer);
    const accepted = isDone || (!Code && !result && (yield* hasChanged(payload, hasReason)));
    if (accepted === undefined && !hasReason) {
      return yield* put(showAlert({ type: 'warn', title: '', message: text(unknown) }));
    }
    if (!accepted) return yield* alert(reason(answer));
    yield* put(setPaymentData({ lastChange: body, deferredPayment: {}, settled: null }));
    // That the account will be debited is news. The other ways only begin here.
    if (channel === 'ats') go('confirm_payment', { dataFromPaymentChannel: [order.UnitholderId, order.OrderId] });
    else if (!isHere()) return;
    else if (channel === 'qr') go('thaiqr_payment', { data: order });
    else if (topUp) yield* call(topUpSaga, topUpRequest({ ...topUp, bank: channel, body }));
    else yield* call(subscriptionSaga, requestSubscription(yield* fundsOf(order), channel, body));
  } finally {
    yield* put(endPaymentChange());
  }
}

// Back from the bank

const results = ['SuccessPayment', 'successfuly_bank', 'FailedPayment'];

/** Only the bank tells what became of a payment, never the way back. */
function* returnFromBank(bank: Bank) {
  const found = ((yield* settlePayments()) ?? []).filter(({ payment }) => payment.bank === bank);
  // Another look may have asked the bank a moment ago.
  const { settled } = yield* select(({ paymentReducer }) => paymentReducer);
  const before = settled?.bank === bank && Date.now() - settled.at < 60_000 ? settled.verdict : undefined;
  yield* put(setPaymentData({ settled: null }));
  const verdicts = found.map(({ verdict }) => verdict);
  const verdict = verdicts.at(-1) ?? before;
  // Its receipt is on its way.
  if (verdicts.includes('paid') || verdict === 'paid') return;
  const page = yield* select(getActiveRouteName);
  if (verdict === undefined) return results.includes(page ?? '') ? undefined : openUnpaidOrders();
  if (bank === 'vud' && verdict !== 'refused') return go('VudLoading');
  if (verdict === 'waiting') return go('KBankApprovePayment');
  failPayment(whyFailed(verdict));
}

function* whileLoading(bank: Bank) {
  yield* put(paymentToggleLoader(true));
  try {
    yield* call(returnFromBank, bank);
  } finally {
    yield* put(paymentToggleLoader(false));
  }
}
export function* finalCheckKBankPaymentSaga() {
  yield* call(whileLoading, 'kb');
}
export function* finalCheckVudPaymentSaga() {
  yield* call(whileLoading, 'vud');
}

const pace = 10_000;
const patience = 180_000;

/**
 * Asks the bank every ten seconds, for three minutes, also while the customer looks at the order again. Only a payment that
 * its app has taken over holds up others: a link back from its page says nothing.
 */
export function* checkVudStatusSaga({ payload: inApp }: ReturnType<typeof checkVUDDsoPaymentStatus>) {
  const { vudRef } = yield* select(({ paymentReducer }) => paymentReducer);
  const payments = (yield* call(paymentsUnderWay)).filter(({ bank }) => bank === 'vud');
  const payment = payments.find(({ refNo }) => refNo === vudRef) ?? payments.at(-1);
  if (payment && inApp) yield* call(amendPayment, payment, { inApp });
  for (let waited = pace; waited < patience; waited += pace) {
    yield* wait(pace);
    if (!(yield* call(paymentsUnderWay)).some(({ refNo }) => refNo === payment?.refNo)) return;
    yield* aside(settlePayments);
  }
  yield* wait(pace);
  if ((yield* select(getActiveRouteName)) === 'VudLoading') failPayment('unconfirmed');
}

// Direct debit, at once

interface Debited extends Answer<{ orderNo?: string }> {
  UpdateSubscriptionOrder_ConfirmPayment_V2Result?: { OrderDetails?: { FundNo?: Id; ResultTrans_No: string }[] };
}

export function* makeAtsPaymentSaga({ payload }: ReturnType<typeof makeAtsPayment>) {
  const { body, bankName, fund, fromTopUp, isTopup } = payload;
  yield* put(toggleAtsLoading(true));
  try {
    const answer: ApiResult<Debited> = yield* call(send<Debited>, bankPaymentPaths.atsPaymentUrl_V2, { params: body });
    yield* put(setAtsPaymentStatus(answer));
    const { UpdateSubscriptionOrder_ConfirmPayment_V2Result: result, data } = answer;
    if (!result && !data?.orderNo) return yield* alert(reason(answer));
    if (data?.orderNo) yield* orderIsPaid(data.orderNo);
    yield* put(removeTransactionDetails());
    for (const item of [fund].flat()) {
      const { fund_no, fund_name, fund_code, fund_category, NAVperUnit, amount, effectiveDate } = item;
      const line = result?.OrderDetails?.find(({ FundNo }) => String(FundNo) === String(fund_no));
      yield* put(
        setTransactionDetails(fund_no, {
          amount: fromTopUp ? payload.amount : amount,
          effectiveDate: fromTopUp ? payload.effectiveDate : effectiveDate,
          fundName: fund_name,
          fundNo: fund_no,
          transactionNo: line?.ResultTrans_No ?? data?.orderNo,
          bank: bankName,
          FundCode: fund_code[0],
          NAVperUnit,
          FundCategory: fund_category,
          ...(fromTopUp && { topup: true }),
        }),
      );
    }
    go('SuccessPayment', { isAtsPayment: true, isTopup });
  } finally {
    yield* put(toggleAtsLoading(false));
  }
}
