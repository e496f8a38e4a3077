import { backFrom } from '@/navigation/go';
import type { Next } from '@/navigation/pages';
import { referenceCode } from '@/services/mail';
import { numberOf } from '@/shared/formats';
import { getEffectiveDateSelector } from '@/store/selectors';
import { cancelTransaction, getTransactionHistory, type WizardRecord } from '@/store/slices/dashboard';
import type { EndedPlan } from '@/store/slices/orderWizards';
import { requestChangePassword } from '@/store/slices/session';
import { call, put, select } from './effects';
import { cancelTransactionSaga } from './fundOrders';
import { changePasswordOktaSaga } from './passwords';
import { type Purchase, placeOrder } from './purchase';
import { pvdOperations } from './pvdOperations';
import { redeemOrderSaga, switchOrderSaga } from './trades';

export interface Operation {
  /** What the page of the code was opened with and the operation needs, with the value of each where it is missing. */
  takes: Record<string, unknown>;
  /** What happens once the code was right, up to the page that tells of it. */
  carryOut?: (request: Record<string, unknown>) => Generator;
  /** In its place: the form that comes next. */
  next?: (request: Record<string, unknown>) => Next;
}

const purchase = { selectedFunds: [], fromTopUp: false, fund: undefined, amount: '0', isTopup: false };
const trade = { callback: {}, effectiveDate: '' };

const plan = {
  fund: undefined,
  amount: '0',
  denomination: 'THB',
  frequency: undefined,
  orderDate: undefined,
  effectiveDate: undefined,
  popToFund: false,
};
/** What the service is told of a plan that ends. */
const endedPlan: EndedPlan = {
  FundNo: '',
  TransCode: '',
  StartDate: '',
  TimeFreqCode: '',
  EveryDate: '',
  Amount: 0,
  BankAccountNo: '',
  BankCode: '',
  TransNo: '',
};

/** Everything that a customer confirms with a code, by the name that the asking page gives it. */
export const operations: Readonly<Record<string, Operation>> = {
  'Forgot-Password2': { takes: {}, carryOut: sendResetLink },
  'Confirm-Subscription': { takes: purchase, carryOut: buy },
  'Confirm-Topup': { takes: { ...purchase, fromTopUp: true, effectiveDate: '' }, carryOut: buy },
  'Confirm-Redeem': { takes: trade, carryOut: redeem },
  'Confirm-Switch': { takes: trade, carryOut: switchFunds },
  // The code orders nothing yet: the account that the plan is debited from does.
  'Confirm-RSP': { takes: plan, next: (request) => ['BankSelect', request] },
  'Cancel-RSP': { takes: endedPlan, next: (data) => ['SendCancelRequest', { data: data as unknown as EndedPlan }] },
  cancle_pending: { takes: { data: {} }, carryOut: cancelOrder },
  ...pvdOperations,
};

function* sendResetLink() {
  const email = yield* select(({ auth }) => auth.email);
  const request = requestChangePassword({ email, pop: true, message: 'changepassword', refcode: referenceCode() });
  yield* call(changePasswordOktaSaga, request);
}

function* buy(request: Record<string, unknown>) {
  const purchase = request as unknown as Purchase;
  const { fromTopUp, fund, amount } = purchase;
  if (!fromTopUp || !fund) return yield* call(placeOrder, purchase);
  // The day that the confirmation has shown: the store may know that of another order by now.
  const effectiveDate = String(request.effectiveDate || '') || (yield* select(getEffectiveDateSelector(fund.fund_no)));
  const more = { ...fund, amount: numberOf(amount), effectiveDate };
  yield* call(placeOrder, { ...purchase, selectedFunds: [more] });
}

const recordOf = ({ callback, effectiveDate }: Record<string, unknown>) => ({
  payload: { effectiveDate, ...(callback as object) } as WizardRecord,
});
function* redeem(request: Record<string, unknown>) {
  yield* call(redeemOrderSaga, recordOf(request));
}
function* switchFunds(request: Record<string, unknown>) {
  yield* call(switchOrderSaga, recordOf(request));
}

/** The page that asked for it comes back, with the order as it stands now. */
function* cancelOrder({ data }: Record<string, unknown>) {
  yield* call(cancelTransactionSaga, cancelTransaction(data as Parameters<typeof cancelTransaction>[0]));
  yield* put(getTransactionHistory(0));
  backFrom('OTP_Transaction');
}
