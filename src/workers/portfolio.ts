import { unlessLost } from '@/services/answer';
import { type ApiResult, get, reasonOf, statusOf } from '@/services/http';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Answer, HeldFund, Holding, PortfolioTotals, Transaction } from '@/services/types';
import { text } from '@/shared/language';
import * as dashboard from '@/store/slices/dashboard';
import { setFundsNames, setTotal } from '@/store/slices/funds';
import { showAlert } from '@/store/slices/global';
import { checkPendingPayment } from './bankPayments';
import { all, aside, call, put, select } from './effects';

/** What the fund service makes of the holdings: the cards, and the charts above them. */
interface FundPortfolio extends PortfolioTotals {
  data: HeldFund[];
  chart: dashboard.Segment[];
  color: (string | null)[];
  fundTypeChart: dashboard.Segment[];
  fundTypeChartColor: string[];
  fundTypeData: unknown[];
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + Math.round((amount || 0) * 100), 0) / 100;
const notApproved = 'ENL5';

/** That the customer is not approved is an answer: they hold nothing. Any other failure leaves what was shown before. */
function* tellFailure(answer: ApiResult<Answer>) {
  const isRefused = answer.errorCode === notApproved;
  const { chartLabel } = yield* select(({ dashboardReducer }) => dashboardReducer);
  // A page that has nothing to show yet says by itself that something went wrong, and offers to try again.
  if (answer.message || chartLabel) {
    const told = reasonOf(answer);
    const message = isRefused ? text({ english: told, thai: 'ลูกค้าไม่ได้รับการอนุมัติ' }) : told;
    yield* put(showAlert({ type: 'error', title: text({ english: 'Error', thai: 'ความผิดพลาด' }), message }));
  }
  yield* put(isRefused ? dashboard.setDashboardFunds([]) : dashboard.failedPortfolio());
}

/** Either service may answer that there is nothing. When the other one knows of something, that was no answer. */
const disagree = (holdings: Holding[], { data, totalAmount }: Partial<FundPortfolio>) =>
  holdings.length ? !data?.length : Number(totalAmount) > 0;

export function* portfolioSaga({ payload: pulled }: { payload?: boolean } = {}) {
  yield* put(dashboard.toggleDashboardLoader(true));
  yield* put(dashboard.togglePullToRequestLoader(Boolean(pulled)));
  yield* aside(checkPendingPayment);
  try {
    const [positions, held] = yield* all([
      () => get<Answer<Holding[]>>(ordersPaths.getPortfolio),
      () => get<Answer & FundPortfolio>(ordersPaths.getUserPortfolio),
    ]);
    const { chart } = held;
    // Who has just got an account: where one service knows of no record, the other one says that there is nothing.
    const isNone = statusOf(positions) === 404 && chart && !disagree([], held) && !held.data?.length;
    const holdings = isNone ? [] : positions.data;
    if (!holdings || !chart) return yield* tellFailure(holdings ? held : positions);
    if (disagree(holdings, held)) return yield* tellFailure({});
    const totalMarketValue = sum(holdings.map(({ amount }) => amount));
    const totalCostInvested = sum(holdings.map(({ costInvest }) => costInvest));

    yield* put(dashboard.successPortfolio(holdings));
    yield* put(dashboard.receiveChartData(chart));
    yield* put(dashboard.receiveFundTypeChartData(held.fundTypeChart ?? []));
    yield* put(dashboard.receiveFundTypeChartColor(held.fundTypeChartColor ?? []));
    yield* put(dashboard.receiveChartColor((held.color ?? []).filter((color) => color !== null)));
    const { totalAmount, totalInvestAmount, profitLossPercent, profitLoss } = held;
    yield* put(dashboard.receiveChartLabel({ totalAmount, totalInvestAmount, profitLossPercent, profitLoss }));
    yield* put(dashboard.receiveFundTypeData(held.fundTypeData ?? []));
    if (holdings.length) {
      const { allFunds } = yield* select(({ dashboardReducer }) => dashboardReducer);
      if (allFunds.length) yield* put(setFundsNames(allFunds.map(({ fund_name }) => fund_name)));
      yield* put(setTotal({ totalMarketValue, totalCostInvested }));
    }
    yield* put(dashboard.setDashboardFunds((holdings.length && held.data) || []));
  } finally {
    yield* put(dashboard.toggleDashboardLoader(false));
    yield* put(dashboard.togglePullToRequestLoader(false));
  }
}

export function* getTransactionHistorySaga({ payload: fundNo }: ReturnType<typeof dashboard.getTransactionHistory>) {
  try {
    const { data } = yield* call(get<{ data: Transaction[] }>, ordersPaths.getTransactions + fundNo);
    const { transactionHistory } = yield* select(({ dashboardReducer }) => dashboardReducer);
    const orders = unlessLost(data, transactionHistory?.data);
    yield* put(orders ? dashboard.receiveTransactionHistory(orders) : dashboard.failedTransactionHistory());
  } finally {
    yield* put(dashboard.toggleHistoryLoading(false));
  }
}
