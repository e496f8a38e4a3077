import { go } from '@/navigation/go';
import { post } from '@/services/http';
import { ordersPaths } from '@/services/ordersPaths';
import { type NoAccess, pvdAccess, pvdRequest } from '@/services/pvdRequest';
import type { PortfolioSummary } from '@/services/types';
import { text } from '@/shared/language';
import {
  failedPortfolioSummary,
  receivePortfolioSummary,
  setErrorMessageAPI_Port,
  setPvdLoadingFail,
  startPvdLoading,
} from '@/store/slices/dashboard';
import { call, put } from './effects';

/** All portfolios together. The service needs the provident-fund token for it. */
export function* portfolioSummarySaga() {
  const summary = yield* call(
    pvdRequest<PortfolioSummary>,
    ordersPaths.summaryPortfolio,
    { memberId: undefined },
    post,
  );
  if (summary.noAccess?.isStranger) go('unsuccessfully_verify');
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
  const { code, told } = (yield* call(pvdAccess)) as Partial<NoAccess>;
  yield* put(startPvdLoading(false));
  if (!code) return;
  yield* put(setErrorMessageAPI_Port(told || connectionError(code)));
  yield* put(setPvdLoadingFail(true));
}
