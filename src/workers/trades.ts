import { go } from '@/navigation/go';
import { get, post } from '@/services/http';
import { mapBankCodeToName } from '@/services/mapBankCodeToName';
import { ordersPaths } from '@/services/ordersPaths';
import type { Answer, Id, Transaction } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { getEffectiveDateSelector, getPortfolioSelector, getProfileData } from '@/store/selectors';
import {
  type redeemRequest,
  removeTransactionDetails,
  setTransactionDetails,
  type switchRequest,
  toggleDashboardLoader,
  type WizardRecord,
} from '@/store/slices/dashboard';
import { errorDetailsAlert } from './alerts';
import { errorHandlerSaga } from './bankRequests';
import { call, put, select } from './effects';
import { portfolioSaga } from './portfolio';

const numberOf = (amount: Id) => Number(String(amount).replaceAll(',', ''));

function* ordersOf(fundNo: Id) {
  const { data } = yield* call(get<{ data: Transaction[] }>, ordersPaths.getTransactions + fundNo);
  return data;
}

/** Sends an order once. After a lost answer or an error the list of orders tells whether it stands. */
function* place(path: string, transCode: string, params: { fundNo: Id } & object) {
  const before = yield* call(ordersOf, params.fundNo);
  const answer = yield* call(post<Answer<{ transactionNo?: Id }>>, path, { params });
  if (answer.data || !before) return answer;
  const known = before.map(({ transNo }) => String(transNo));
  const after = (yield* call(ordersOf, params.fundNo)) ?? [];
  const order = after.find((each) => each.transCode === transCode && !known.includes(String(each.transNo)));
  return order ? { data: { transactionNo: order.transNo } } : answer;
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

export function* redeemOrderSaga({ payload }: { payload: ReturnType<typeof redeemRequest>['payload'] }) {
  const { fundNo, allAmount, units } = payload;
  yield* put(toggleDashboardLoader(true));
  try {
    const { params, details, held, given } = yield* orderOf(payload);
    const { data } = yield* call(place, ordersPaths.redemption, 'RED', params);
    if (!data) return errorHandlerSaga();
    const { bankCode } = yield* select(getProfileData('bankDetails'));
    yield* put(
      setTransactionDetails(fundNo, {
        ...details,
        transactionNo: data.transactionNo,
        redeemAmount: formatMoney(allAmount ? held : units ? 0 : given),
        redeemUnits: units && !allAmount ? formatMoney(given, 4) : '',
        bank: mapBankCodeToName(bankCode ?? ''),
      }),
    );
    go('SuccessPayment', { redeemFlow: true });
    yield* call(portfolioSaga);
  } finally {
    yield* put(toggleDashboardLoader(false));
  }
}

export function* switchOrderSaga({ payload }: { payload: ReturnType<typeof switchRequest>['payload'] }) {
  const { fundNo, toFundNo, toFundName, allAmount, units } = payload;
  yield* put(toggleDashboardLoader(true));
  try {
    const { params, details, held, given, navPrice } = yield* orderOf(payload);
    const answer = yield* call(place, ordersPaths.switching, 'SWO', { ...params, toFundNo });
    if (!answer.data) {
      const { message, error, errorDetails } = answer as Answer & { error?: string };
      return yield* errorDetailsAlert([message ?? error ?? []].flat().join('\n'), errorDetails);
    }
    const inUnits = navPrice ? given / navPrice : 0;
    yield* put(
      setTransactionDetails(fundNo, {
        ...details,
        toFundNo,
        toFundName,
        transactionNo: answer.data.transactionNo,
        switchAmount: formatMoney(allAmount ? held : units ? navPrice * given : given),
        switchUnits: formatMoney(allAmount ? params.unit : units ? given : inUnits, 4),
      }),
    );
    go('SuccessPayment', { switchFlow: true });
    yield* call(portfolioSaga);
  } finally {
    yield* put(toggleDashboardLoader(false));
  }
}
