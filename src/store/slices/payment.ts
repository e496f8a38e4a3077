import type { Answer, Fund, Id } from '@/services/types';
import { payload, signal, slice } from '../slice';

export interface PaymentState {
  orderNo: string;
  /** The bank's reference, by which it tells what became of the payment. */
  refNo: string;
  amount: Id;
  /** A top-up that waits until the bank knows the customer. */
  deferredPayment: { fund?: Fund; amount?: Id; bank?: string };
  loading: boolean;
  /** State "002" is paid, "003" failed. */
  vudPaymentStatus: Answer<{ sipStatus?: string }>;
  vudRef: string;
  atsPaymentStatus: Answer;
  isAtsLoading: boolean;
  kBankRegistrationId?: Id;
}

const { reducer } = slice<PaymentState>({
  orderNo: '',
  refNo: '',
  amount: '',
  deferredPayment: {},
  loading: false,
  vudPaymentStatus: {},
  vudRef: '',
  atsPaymentStatus: {},
  isAtsLoading: false,
});

export { reducer as paymentReducer };

/** The customer is back from a bank: the payment goes on, or its state is asked for. */
export const vudRegistrationSuccess = signal('VUD_REGISTRATION_SUCCESS');
export const checkPaymentStatusKBank = signal('CHECK_PAYMENT_STATUS_KBANK');
/** The order was cancelled: no payment is pending for it any more. */
export const removePendingPaymentByTransactionId = signal('REMOVE_PAYMENT_PENDING_BY_TRANSACTION_ID', payload<Id>);
