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

/** The customer's reference in the provident-fund service: empty for who has none, undefined when it could not say. */
function* lookUpReference() {
  const { username } = yield* select(({ auth }) => auth);
  const Password = (yield* call(sessionCredentials.get))?.password ?? '';
  const params = { user_login: { UserName: username, Password } };
  const { Verify_UserResult: result } = yield* call(save<Lookup>, customerPaths.verifyUser, { params });
  if (!result) return undefined;
  if (result.ResultValue) {
    yield* put(setUserRefNo(result.ResultValue));
    yield* put(receiveResultStatus(result.ResultSatus ?? ''));
  }
  return result.ResultValue ?? '';
}

/** The service has a token of its own. Undefined when it gives none. */
function* requestToken(username: string) {
  const password = yield* select(({ auth }) => auth.access_token);
  const { value, data } = yield* call(
    save<{ value: number; data: { access_token?: string } }>,
    authPaths.putPortfolio_token,
    { params: { username, password } },
  );
  const access_token = value === 200 ? data?.access_token : undefined;
  if (access_token) yield* put(setPortfolioToken({ access_token }));
  return access_token;
}

/** All portfolios together. The service needs the provident-fund token for it. */
export function* portfolioSummarySaga() {
  const reference = yield* call(lookUpReference);
  const access_token = reference && (yield* call(requestToken, reference));
  if (!access_token) {
    yield* put(failedPortfolioSummary());
    if (reference === '') go('unsuccessfully_verify');
    return;
  }
  const summary = yield* call(post<PortfolioSummary>, ordersPaths.summaryPortfolio, {
    params: { userRefno: reference, access_token },
  });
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
  const reference = known || (yield* call(lookUpReference));
  const token = reference && (yield* call(requestToken, reference));
  yield* put(startPvdLoading(false));
  if (token) return;
  yield* put(setErrorMessageAPI_Port(connectionError(known ? 'PO01' : reference ? 'PO05' : 'PO04')));
  yield* put(setPvdLoadingFail(true));
}
