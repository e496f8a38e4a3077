/*
 * Checks orders with the service and opens their confirmation page only after a clear yes. A
 * top-up, a redemption and a switch take the same road: the loader goes on, the effective date is
 * fetched, the order is sent with that date, the verdict is judged, and the page opens if the
 * customer is still where they began. Dates and risk answers are kept in the dashboard state,
 * through which the top-up also waits for its risk check.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { type ApiResult, get, reasonOf, put as send } from '@/services/http';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Answer, Id, OrderCheck, RiskCheck } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { getPortfolioSelector, getStatusCode, getUnitholderId } from '@/store/selectors';
import * as dashboard from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { toggleRedeemLoader, toggleSwitchLoader } from '@/store/slices/orderWizards';
import { refusalAlert } from './alerts';
import { all, call, endsOnline, inTime, put, select, until } from './effects';
import { getBankDetailsSaga } from './profile';

const alert = (message: string) => put(showAlert(message));

// The day on which an order is carried out

const askForDate = (fundNo: Id, transCode = 'SUB', toFundNo: Id = 0) =>
  get<Answer<{ effectiveDate: string }>>(
    `${ordersPaths.orderEffectiveDate}&fundNo=${fundNo}&toFundNo=${toFundNo}&transCode=${transCode}`,
  );

/** Asks for the date and keeps it with the fund. A refusal is told. */
export function* getEffectiveDateSaga(fundNo: Id, transCode = 'SUB', toFundNo: Id = 0) {
  const answer = yield* call(askForDate, fundNo, transCode, toFundNo);
  const { data, ...refusal } = answer;
  if (!data?.effectiveDate) {
    yield* refusalAlert(refusal);
    // Callers look at `data` alone, so data that came without a date must not reach them.
    return { ...refusal, data: undefined };
  }
  // Read after the answer, so that dates stored during the wait are not overwritten. A fund has
  // one entry: a later `transCode` replaces the earlier one.
  const dates = yield* select(({ dashboardReducer }) => dashboardReducer.effectiveDates);
  yield* put(dashboard.setEffectiveDate({ ...dates, [fundNo]: { transCode, effectiveDate: data.effectiveDate } }));
  return answer;
}

export function* effectiveDateWorker({ payload }: ReturnType<typeof dashboard.getEffectiveDate>) {
  yield* call(getEffectiveDateSaga, payload.fundNo, payload.transCode, payload.toFundNo);
}

/** The days that the confirmation shows are exactly those that are ordered. */
export function* orderDaysSaga() {
  const { selectedFunds } = yield* select(({ dashboardReducer }) => dashboardReducer);
  // Each fund stores its own day or refusal, so one refusal does not keep the others from getting
  // theirs.
  yield* all(
    selectedFunds.map(
      ({ fund_no }) =>
        function* () {
          const answer = yield* call(askForDate, fund_no);
          const day = answer.data?.effectiveDate;
          const refusal = answer.errorDetails?.[0]?.errorDesc ?? reasonOf(answer);
          yield* put(dashboard.receiveOrderDay(fund_no, day ? { day } : { refusal }));
        },
    ),
  );
}

// Orders

/** Tells what the service has against an order. A check that did not come about has nothing against it. */
function* isRefused({ data, message, errorDetails }: ApiResult<Answer<OrderCheck>>, titled = true) {
  // The verdict decides where there is one. Without it a message counts as a refusal, and silence
  // does not: `valid: false` is refused, a lone message is refused, a lost answer passes.
  if (data?.valid ?? !message) return false;
  if (data) yield* refusalAlert({ ...data, message: data.resultDesc }, titled ? data.resultDesc : '');
  else yield* refusalAlert({ message, errorDetails });
  return true;
}

/** Checks a fund on its way into the cart. The cart checks it again before the order. */
export function* validatePreOrderSaga(line: { amount: number; fundNo: Id; unit: number }) {
  const state = yield* select((current) => current);
  const isCustomer = getUnitholderId(state) && !state.auth.fromFernlink && getStatusCode(state) !== '6';
  const path = isCustomer ? ordersPaths.meValidatePreOrderSubscription : ordersPaths.validatePreOrderSubscription;
  const answer = yield* call(send<Answer<OrderCheck>>, path, { params: line });
  // A lost answer therefore lets the fund into the cart, whereas `isAccepted` would stop an order
  // there.
  const valid = !(yield* isRefused(answer));
  yield* put(dashboard.toggleIsValidSubscription(valid));
  return valid;
}

/** Only an order that the service has found valid goes on to its confirmation. */
function* isAccepted(answer: ApiResult<Answer<OrderCheck>>, titled = true) {
  // Every way to false has told its reason once: a refusal in `isRefused`, a missing verdict on
  // the next line.
  if (yield* isRefused(answer, titled)) return false;
  if (!answer.data?.valid) yield* alert(reasonOf(answer));
  return answer.data?.valid === true;
}

/** Keeps a loader on while an order is checked. Nobody waits behind it for a lost connection. */
function* whileChecking(toggle: (isLoading: boolean) => UnknownAction, check: () => Generator) {
  yield* put(toggle(true));
  try {
    if (!(yield* endsOnline(check))) yield* alert(reasonOf());
  } finally {
    // Runs also when the check throws or is ended early, so the loader cannot stay on.
    yield* put(toggle(false));
  }
}

const accepted = { acceptRiskFx: 'Y', acceptRiskLevel: 'Y' };

export function* topUpValidationSaga({ payload: { fund, amount } }: ReturnType<typeof dashboard.topUpValidation>) {
  // Has to be taken before the first wait, as it notes the page on which the customer asked.
  const isHere = noteHere();
  yield* whileChecking(dashboard.toggleTopUpLoader, function* () {
    const fundNo = fund.fund_no;
    const { data: date } = yield* call(getEffectiveDateSaga, fundNo);
    // The refusal has been told by `getEffectiveDateSaga`; an alert here would repeat it.
    if (!date) return;
    const params = { ...accepted, amount: Number(amount), effectiveDate: date.effectiveDate, fundNo };
    // Has to go out before the wait below, which ends as soon as no risk request is running. The
    // other way round it could end at once and leave an earlier answer to be read.
    yield* put(dashboard.requestValidateRiskLevel({ fundNo, transCode: 'SUB' }));
    const [answer] = yield* all([
      () => send<Answer<OrderCheck>>(ordersPaths.validateOrderTopup, { params }),
      () => until(({ dashboardReducer }) => !dashboardReducer.requestingSwitchValidateRiskLevel),
    ]);
    const risk = yield* select(({ dashboardReducer }) => dashboardReducer.validatedRiskLevelResponse);
    // `isAccepted` stands first because it also tells: a refusal is shown even where the risk is
    // missing or the page was left.
    if ((yield* isAccepted(answer)) && risk && isHere()) {
      go('ConfirmTopUp', { fund, amount: formatMoney(amount), effectiveDate: date.effectiveDate });
    }
  });
}

export function* redeemValidationSaga({ payload }: ReturnType<typeof dashboard.redeemValidation>) {
  const { fund, amount, unit } = payload;
  const isHere = noteHere();
  yield* whileChecking(toggleRedeemLoader, function* () {
    const { data: date } = yield* call(getEffectiveDateSaga, fund.fund_no, 'RED');
    if (!date) return;
    const params = { ...accepted, amount, effectiveDate: date.effectiveDate, fundNo: fund.fund_no, unit };
    const answer = yield* call(send<Answer<OrderCheck>>, ordersPaths.validateOrderRedemption, { params });
    if (!(yield* isAccepted(answer, false))) return;
    // The confirmation names the account that the money goes to.
    if (!(yield* select(({ profileReducer }) => profileReducer.bankDetails))) yield* inTime(10_000, getBankDetailsSaga);
    // Nobody looks at how the wait for the bank details ended, so their absence does not stop the
    // order. The portfolio is read after it, to be as recent as possible.
    const portfolio = yield* select(getPortfolioSelector(fund.fund_no));
    const { effectiveDate } = date;
    if (isHere()) go('Confirm', { fund, amountValue: amount, unitValue: unit, portfolio, effectiveDate });
  });
}

export function* switchValidationSaga({ payload }: ReturnType<typeof dashboard.switchValidation>) {
  const { fund, toFund, amount, unit } = payload;
  const isHere = noteHere();
  yield* whileChecking(toggleSwitchLoader, function* () {
    // The date depends on both funds, but is kept under the one that is sold.
    const { data: date } = yield* call(getEffectiveDateSaga, fund.fund_no, 'SWO', toFund.fund_no);
    if (!date) return;
    const orderFunds = { fundNo: fund.fund_no, toFundNo: toFund.fund_no };
    const params = { ...accepted, amount, ...orderFunds, unit, effectiveDate: date.effectiveDate };
    const answer = yield* call(send<Answer<OrderCheck>>, ordersPaths.validateOrderSwitching, { params });
    if (!(yield* isAccepted(answer, false))) return;
    const portfolio = yield* select(getPortfolioSelector(fund.fund_no));
    if (!isHere()) return;
    go('ConfirmSwitch', {
      currentFund: fund,
      fundToSwitchTo: toFund,
      amountValue: amount,
      unitValue: unit,
      portfolio,
      effectiveDate: date.effectiveDate,
    });
  });
}

// Risk that the customer has to accept

/** Without an answer nobody knows what there is to accept: none is kept. */
function* checkRisk(path: string, params: object, told: boolean) {
  const answer = yield* call(send<Answer<RiskCheck>>, path, { params });
  if (answer.data) return yield* put(dashboard.receiveValidateRiskLevel(answer.data));
  // The top-up then finds no risk and opens nothing, instead of going on with the answer about
  // another fund. This happens whether or not the failure is `told`.
  yield* put(dashboard.failedValidateRiskLevel());
  if (told) yield* alert(reasonOf(answer));
}

export function* validateRiskLevelSaga({ body, told }: ReturnType<typeof dashboard.requestValidateRiskLevel>) {
  yield* put(dashboard.toggleRiskLoading(true));
  try {
    yield* call(checkRisk, ordersPaths.meValidateRiskLevel, body, told);
  } finally {
    // The top-up waits for the end of this request, so it has to be marked even after a failure.
    yield* put(dashboard.toggleRiskLoading(false));
  }
}

export function* publicValidateRiskLevelSaga({
  body,
  told,
}: ReturnType<typeof dashboard.requestPublicValidateRiskLevel>) {
  yield* call(checkRisk, ordersPaths.validateRiskLevel, body, told);
}
