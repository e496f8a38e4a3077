import { go } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { unlessLost } from '@/services/answer';
import { post, statusOf } from '@/services/http';
import { customerPaths } from '@/services/paths/customerPaths';
import { ordersPaths } from '@/services/paths/ordersPaths';
import { pvdPaths } from '@/services/paths/pvdPaths';
import { askPvdPortfolio, inOrder, isGiven } from '@/services/pvd/providentFund';
import { forgetAccess, type PvdAnswer, pvdRequest } from '@/services/pvd/pvdRequest';
import type { AssetPoint, PortfolioSummary, PvdPortfolio } from '@/services/types';
import { text } from '@/shared/language';
import { connectionErrorAt } from '@/shared/texts/errors';
import {
  failedPortfolioSummary,
  receivePortfolioSummary,
  receivePVDPortfolioData,
  setErrorMessageAPI_Port,
  setPvdLoadingFail,
  startPvdLoading,
} from '@/store/slices/dashboard';
import { getActiveRouteName } from '@/store/slices/navigation';
import { awhile, call, put, select } from './effects';

/** The pages that show all portfolios together. */
const homes = ['Portfolio', 'MultiplePortHome', 'index'];

/** The customer who has read that the fund doesn't know them. Told with every visit, they would never get to their mutual funds. */
let stranger = '';

/** All portfolios together. The service needs the provident-fund token for it. Whoever has gone elsewhere isn't fetched away. */
export function* portfolioSummarySaga() {
  yield* call(forgetAccess);
  const summary = yield* call(pvdRequest<PortfolioSummary>, ordersPaths.summaryPortfolio, {}, post);
  const { auth, nav, dashboardReducer } = yield* select((state) => state);
  if (summary.noAccess?.isStranger && stranger !== auth.id && homes.includes(String(getActiveRouteName({ nav })))) {
    stranger = auth.id;
    go('unsuccessfully_verify');
  }
  const { chart, data: rows } = summary;
  if (!Array.isArray(chart) || !Array.isArray(rows)) return yield* put(failedPortfolioSummary());
  // An account isn't gone because an answer leaves it out, or its worth: what was known of it stands.
  const { portfolioSummary: before } = dashboardReducer;
  const isIn = (accounts: PortfolioSummary['data'], kind: string) =>
    accounts.some(({ accountType, totalAmout }) => accountType === kind && totalAmout != null);
  const loses = before?.data.some(({ accountType: kind }) => isIn(before.data, kind) && !isIn(rows, kind));
  yield* put(receivePortfolioSummary(before && loses ? before : (summary as PortfolioSummary)));
}

/** Why something could not be had: in the words of the service where it has some, else by the code of the step. */
function reasonOf(answer: PvdAnswer<{ data: unknown }>, code: string) {
  if (answer.noAccess) return answer.noAccess.told || text(connectionErrorAt(answer.noAccess.code));
  const status = statusOf(answer);
  if (status !== 200 && answer.data && typeof answer.data === 'string') return answer.data;
  return text(connectionErrorAt(status ? code : `${code}-1`));
}

/**
 * How the value has come to be. What is known of it stays without an answer, and against an empty one, which counts once the
 * fund has given it twice.
 */
export function* getAssetMemberHistory(api_portfolio: { data: PvdPortfolio }) {
  const ask = () => pvdRequest<{ data: AssetPoint[] }>(pvdPaths.assetHistory);
  const first = yield* call(ask);
  const history = isGiven(first) && !first.data?.length ? yield* call(ask) : first;
  const data = history.data ?? [];
  if (!isGiven(history) || !Array.isArray(data)) {
    return yield* put(setErrorMessageAPI_Port(reasonOf(history, 'PO03')));
  }
  const { pvd_portfolio: before } = yield* select(({ dashboardReducer }) => dashboardReducer);
  const points = unlessLost(inOrder(data), before ? before.api_assetMemberHistory?.data : []);
  if (points) yield* put(receivePVDPortfolioData({ api_portfolio, api_assetMemberHistory: { data: points } }));
}

/** The portfolio, then its history. What is there already stays until something newer comes. */
function* load() {
  const { username } = yield* select(({ auth }) => auth);
  const known = yield* call(sessionCredentials.get);
  // The service looks for its member first. Nobody reads what it says.
  yield* awhile(1000, post, customerPaths.postUpsertMemberCode, {
    params: { UserName: String(username), Password: String(known?.password ?? '') },
  });
  const { portfolio, answer } = yield* call(askPvdPortfolio);
  if (portfolio) return yield* getAssetMemberHistory({ data: portfolio });
  yield* put(setErrorMessageAPI_Port(reasonOf(answer, 'PO02')));
  yield* put(setPvdLoadingFail(true));
}

/** All that the portfolio of the provident fund shows, under one loader. The old trouble is over when it begins. */
export function* getPVDPortfolioSaga() {
  yield* put(setPvdLoadingFail(false));
  yield* put(setErrorMessageAPI_Port(''));
  yield* put(startPvdLoading(true));
  yield* call(forgetAccess);
  try {
    yield* load();
  } finally {
    yield* put(startPvdLoading(false));
  }
}

/** Nobody needs the fund's token for itself: it comes with the first question that does. */
export const getPortfolioToken = getPVDPortfolioSaga;
