import type { Answer, AtsAccount, Id, OrderRow, PaymentOrder, PendingOrder, RefusalTexts } from '@/services/types';
import { endWith, payload, requestFamily, signal, slice } from '../slice';
import type { Bank, CartItem, TopUp } from './dashboard';

/** How an order can be paid: by a QR bill, by direct debit, or with one of the banks. */
export type PaymentChannel = 'qr' | 'ats' | Bank;

/** The choice of a channel for an order that waits for its payment. */
export interface PaymentChoice {
  order: PendingOrder;
  channel: PaymentChannel;
  /** To be debited. */
  account?: AtsAccount;
  /** More of a held fund, which the order is for. */
  topUp?: Pick<TopUp, 'fund' | 'amount'>;
}

/** A direct debit of the order that has these lines. */
interface DirectDebit {
  body: {
    atsPayment: { bankCode: string; bankAccountNo: string };
    cart: { amount: number; fundNo: Id; effectiveDate: string }[];
  };
  bankName: string;
  /** What was ordered. A top-up has its amount and date beside it. */
  fund: CartItem | CartItem[];
  amount?: Id;
  effectiveDate?: string;
  fromTopUp: boolean;
  isTopup: boolean;
}

/** A payment that waits for the customer in the bank's app, as the service keeps it. */
export interface PendingPayment {
  transactionNo?: Id;
  bankCode: '004';
  refNo: string;
  /** What confirms the payment to the order service, also from another phone. */
  order?: PaymentOrder;
}

/** A bank that waits for the customer, or doesn't say whether it does, and how long it may. */
export interface BankWait {
  bank: Bank;
  verdict: 'waiting' | 'silent';
  until: number;
}

export interface PaymentState {
  orderNo: string;
  /** The bank's reference, by which it tells what became of the payment. */
  refNo: string;
  amount: Id;
  /** What is paid as soon as the bank has registered the customer's account; with the fund of a top-up. */
  deferredPayment: Partial<TopUp>;
  /** The last choice of a channel that the order service has accepted. */
  lastChange: TopUp['body'] | null;
  loading: boolean;
  vudRef: string;
  atsPaymentStatus: Answer;
  isAtsLoading: boolean;
  kBankRegistrationId?: Id;
  /** The orders that wait for their payment. Null until they are known. */
  pendingOrders: PendingOrder[] | null;
  pendingOrdersLoading: boolean;
  /** Orders whose payment waits for the customer in a bank's app, by their number: they take no other one meanwhile. */
  waitingAtBank: Partial<Record<string, BankWait>>;
  /** Numbers of the orders whose payment the customer has been told of. */
  toldPayments: string[];
  /** The last payment that a bank has decided: the way back from its page may be longer than its answer. */
  settled: { bank: Bank; order: PaymentOrder; verdict: 'paid' | 'refused'; at: number } | null;
  /** A choice of the channel is on its way to the order service. */
  changingPayment: boolean;
  /** Why the service refused the last choice. */
  paymentRefusal: RefusalTexts | null;
  /** Orders as the service last told them, by their number. None while it is asked. */
  orders: Record<string, OrderRow[] | 'failed' | 'foreign'>;
}

const owner = slice<PaymentState>({
  orderNo: '',
  refNo: '',
  amount: '',
  deferredPayment: {},
  lastChange: null,
  loading: false,
  vudRef: '',
  atsPaymentStatus: {},
  isAtsLoading: false,
  pendingOrders: null,
  pendingOrdersLoading: false,
  waitingAtBank: {},
  toldPayments: [],
  settled: null,
  changingPayment: false,
  paymentRefusal: null,
  orders: {},
});
const { on, set, merge, fix } = owner;

export const paymentReducer = owner.reducer;

export const setPaymentData = merge('SET_PAYMENT_DATA');
export const paymentToggleLoader = on(
  'PAYMENT_TOGGLE_LOADER',
  (loading: boolean) => payload({ loading }),
  (_, action) => action.payload,
);
/** Forgets the payment just made or given up. The orders that wait for theirs stay known. */
export const clearPaymentData = on(
  'CLEAR_PAYMENT_DATA',
  () => ({}),
  ({ pendingOrders, waitingAtBank, toldPayments, orders }) => ({
    ...owner.initial,
    pendingOrders,
    waitingAtBank,
    toldPayments,
    orders,
    kBankRegistrationId: undefined,
  }),
);

// Orders that wait for their payment

export const {
  request: requestPendingOrders,
  receive: receivePendingOrders,
  failed: failedPendingOrders,
} = requestFamily(
  owner,
  'PENDING_ORDERS',
  'pendingOrdersLoading',
  'pendingOrders',
  () => ({}),
  (pendingOrders: PendingOrder[]) => ({ pendingOrders }),
);
export const setWaitingAtBank = set('SET_WAITING_AT_BANK', 'waitingAtBank');
export const noteToldPayment = on('NOTE_TOLD_PAYMENT', payload<string>, ({ toldPayments }, action) => ({
  toldPayments: [...toldPayments, action.payload],
}));

/** An order whose page is open doesn't wait any more: it was paid, or cancelled. */
export const followPaidOrder = signal('FOLLOW_PAID_ORDER', payload<PendingOrder>);

/** Agrees with the order service how the order is paid, then leads to that payment. */
export const changePayment = on('CHANGE_PAYMENT', payload<PaymentChoice>, () => ({
  changingPayment: true,
  paymentRefusal: null,
}));
export const refusePayment = set('REFUSE_PAYMENT', 'paymentRefusal');
export const endPaymentChange = fix('END_PAYMENT_CHANGE', { changingPayment: false });
endWith(changePayment, endPaymentChange);

/** Asks for one order, whatever became of it. */
export const requestOrder = on(
  'REQUEST_ORDER',
  (OrderId: string, UnitholderId: string) => payload({ OrderId, UnitholderId }),
  ({ orders }, { payload: { OrderId } }) => {
    const { [OrderId]: _, ...others } = orders;
    return { orders: others };
  },
);
export const receiveOrder = on(
  'RECEIVE_ORDER',
  (OrderId: string, rows: PaymentState['orders'][string]) => payload({ OrderId, rows }),
  ({ orders }, { payload: { OrderId, rows } }) => ({ orders: { ...orders, [OrderId]: rows } }),
);
endWith(requestOrder, ({ payload: { OrderId } }) => receiveOrder(OrderId, 'failed'));

// Payments with a bank

export const setVudRef = set('SET_VUD_REF', 'vudRef');
/** The customer is back from a bank: the payment goes on, or the bank is asked what became of it. */
export const vudRegistrationSuccess = signal('VUD_REGISTRATION_SUCCESS');
export const checkPaymentStatusVud = signal('CHECK_PAYMENT_STATUS_VUD');
export const checkPaymentStatusKBank = signal('CHECK_PAYMENT_STATUS_KBANK');
export const checkRegistrationKBank = signal('CHECK_REGISTRATION_KBANK');
/** Asks the bank for a while what became of the payment. True once its app has taken over. */
export const checkVUDDsoPaymentStatus = signal('CHECK_VUD_STATUS', payload<boolean>);
export const handleKBankPendingPayment = signal('HANDLE_KBANK_PENDING_PAYMENT');

export const addPendingPaymentToRemoteCart = signal('ADD_PAYMENT_PENDING_TO_REMOTE_CART', payload<PendingPayment[]>);
export const removePendingPaymentToRemoteCart = signal(
  'REMOVE_PAYMENT_PENDING_TO_REMOTE_CART',
  payload<Pick<PendingPayment, 'refNo'>[]>,
);
/** The order was cancelled: no payment is pending for it any more. */
export const removePendingPaymentByTransactionId = signal('REMOVE_PAYMENT_PENDING_BY_TRANSACTION_ID', payload<Id>);

export const makeAtsPayment = signal('MAKE_ATS_PAYMENT', payload<DirectDebit>);
export const setAtsPaymentStatus = set('MAKE_ATS_PAYMENT_STATUS', 'atsPaymentStatus');
export const toggleAtsLoading = set('TOGGLE_ATS_PAYMENT_LOADING', 'isAtsLoading');
