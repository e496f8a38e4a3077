import { go } from '@/navigation/go';
import { sessionCredentials } from '@/platform/secrets';
import { authPaths } from '@/services/authPaths';
import { customerPaths } from '@/services/customerPaths';
import { post, put as save } from '@/services/http';
import { ordersPaths } from '@/services/ordersPaths';
import type { PortfolioSummary } from '@/services/types';
import { text } from '@/shared/language';
import {
  failedPortfolioSummary,
  receivePortfolioSummary,
  setErrorMessageAPI_Port,
  setPvdLoadingFail,
  startPvdLoading,
} from '@/store/slices/dashboard';
import { receiveResultStatus, setPortfolioToken, setUserRefNo } from '@/store/slices/session';
import { call, put, select } from './effects';

interface Lookup {
  Verify_UserResult: { ResultSatus?: string; ResultValue?: string };
}

/** What a step has given, or why it gave nothing: no answer came, or the service said no, perhaps in its own words. */
interface Outcome {
  value?: string;
  unanswered?: boolean;
  told?: string;
}

/** The customer's reference in the provident-fund service: empty for who has none. */
function* lookUpReference(): Generator<unknown, Outcome> {
  const { username } = yield* select(({ auth }) => auth);
  const Password = (yield* call(sessionCredentials.get))?.password ?? '';
  const params = { user_login: { UserName: username, Password } };
  const { Verify_UserResult: result, error } = yield* call(save<Lookup>, customerPaths.verifyUser, { params });
  if (!result) return { unanswered: Boolean(error) };
  if (result.ResultValue) {
    yield* put(setUserRefNo(result.ResultValue));
    yield* put(receiveResultStatus(result.ResultSatus ?? ''));
  }
  return { value: result.ResultValue ?? '' };
}

/** The service has a token of its own. */
function* requestToken(username: string): Generator<unknown, Outcome> {
  const password = yield* select(({ auth }) => auth.access_token);
  const { value, data, error } = yield* call(
    save<{ value: number; data: { access_token?: string } | string | null }>,
    authPaths.putPortfolio_token,
    { params: { username, password } },
  );
  if (typeof data === 'string') return { told: value === undefined ? data : undefined };
  const access_token = value === 200 && data?.access_token;
  if (!access_token) return { unanswered: Boolean(error) };
  yield* put(setPortfolioToken({ access_token }));
  return { value: access_token };
}

/** All portfolios together. The service needs the provident-fund token for it. */
export function* portfolioSummarySaga() {
  const { value: userRefno } = yield* call(lookUpReference);
  const access_token = userRefno && (yield* call(requestToken, userRefno)).value;
  if (!access_token) {
    if (userRefno === '') go('unsuccessfully_verify');
    return yield* put(failedPortfolioSummary());
  }
  const params = { userRefno, access_token };
  const summary = yield* call(post<PortfolioSummary>, ordersPaths.summaryPortfolio, { params });
  const isWhole = summary.chart && summary.data;
  yield* put(isWhole ? receivePortfolioSummary(summary as PortfolioSummary) : failedPortfolioSummary());
}

/** Which step has failed, for the customer's report. */
const connectionError = (code: string) =>
  text({
    english: `Connection Error\nPlease try again.[${code}]`,
    thai: `เกิดข้อผิดพลาดในการเชื่อมต่อ\nกรุณาลองอีกครั้ง[${code}]`,
  });

export function* getPortfolioToken() {
  yield* put(startPvdLoading(true));
  const known = yield* select(({ auth }) => auth.userRefNo);
  const reference: Outcome = known ? { value: known } : yield* call(lookUpReference);
  const last = reference.value ? yield* call(requestToken, reference.value) : reference;
  yield* put(startPvdLoading(false));
  if (last.value) return;
  const refused = known ? 'PO01' : reference.value ? 'PO05' : 'PO04';
  const unanswered = known ? 'PO01-1' : 'PO04-1';
  yield* put(setErrorMessageAPI_Port(last.told || connectionError(last.unanswered ? unanswered : refused)));
  yield* put(setPvdLoadingFail(true));
}
