import dayjs from 'dayjs';
import { config } from '@/platform/config';
import { type ApiResult, put as send, statusOf } from '@/services/http';
import { feedsFundsPaths } from '@/services/paths/feedPaths';
import {
  type RetirementCalculationRequest,
  type RetirementProjectionRow,
  recordOf,
  resultOf,
} from '@/services/retirementPlan';
import type { RetirementCalculationInput } from '@/services/types';
import { text } from '@/shared/language';
import { connectionErrorAt } from '@/shared/texts/errors';
import * as feed from '@/store/slices/feed';
import { call, inTime, put, select } from './effects';
import { getTokenSNVL } from './feed';

/** Later than this nobody waits for an answer any more. */
const patience = 15_000;

interface Reply {
  data: {
    Retirement?: RetirementProjectionRow[];
    /** Why there is none. */
    Data?: { Real_Error?: string; Code_Status?: string }[];
    message?: string;
  };
}
type Answer = ApiResult<Reply> | undefined;

/** The planner's token has run out. */
const isSpent = (answer: Answer) =>
  answer && (statusOf(answer) === 401 || answer.data?.Data?.[0]?.Code_Status === '09');

function* ask(input: RetirementCalculationInput) {
  const { feedReducer, auth } = yield* select((state) => state);
  const params: RetirementCalculationRequest = {
    P_API_System: config.P_API_System,
    P_Source: 'B2C',
    P_MemberID: auth.userId ?? '',
    P_Date_20MMYY: dayjs().format('YYYYMMDD'),
    ...input,
  };
  const askAs = (token: { TokenID_Access: string }) =>
    inTime(patience, send<Reply>, feedsFundsPaths.TSN_Calculate, {
      headers: { Authorization: `Bearer ${token.TokenID_Access}` },
      params,
    });
  const { tokenSNVL } = feedReducer;
  const answer: Answer = tokenSNVL ? yield* askAs(tokenSNVL) : undefined;
  if (tokenSNVL && !isSpent(answer)) return answer;
  const renewed = yield* call(getTokenSNVL);
  return renewed ? yield* askAs(renewed) : answer;
}

/** Why there is no result: in the words of the service, else by the code of the request, for the customer's report. */
function reasonOf(answer: Answer, code: string, isFirst: boolean) {
  const status = answer && statusOf(answer);
  if (status !== undefined && status !== 200) return text(connectionErrorAt(code));
  const { Data, message } = answer?.data ?? {};
  const told = Data ? Data[0]?.Real_Error : message;
  return (isFirst && told) || text(connectionErrorAt(`${code}-1`));
}

/**
 * Calculates a plan as if prices never rose, then with the inflation that was entered. Nothing is kept before both answers
 * are there, so that the two views always show one plan. What comes of the default values is no customer's own.
 */
export function* calculatePlanSaga({ input, isDefault }: ReturnType<typeof feed.requestRetirementPlan>) {
  const [firstCode, secondCode] = isDefault ? ['SN06', 'SN07'] : ['SN05', 'SN04'];
  const first = yield* ask({ ...input, P_Inflation_Percent: '0' });
  if (!first?.data?.Retirement) return yield* put(feed.failedRetirementPlan(reasonOf(first, firstCode, true)));
  const second = yield* ask(input);
  if (!second?.data?.Retirement) return yield* put(feed.failedRetirementPlan(reasonOf(second, secondCode, false)));
  const present = resultOf(second.data.Retirement, input);
  const future = resultOf(first.data.Retirement, input);
  if (isDefault) return yield* put(feed.receiveRetirementPlan([present, future]));
  const { auth, globalReducer } = yield* select((state) => state);
  yield* put(feed.receiveSNFutureValue(future));
  yield* put(feed.receiveSNPresentValue(present));
  yield* put(feed.receiveLastMemberCAL(recordOf(input, auth.userId ?? '', dayjs().format('YYYY-MM-DD'))));
  yield* put(feed.receiveRetirementPlan());
  yield* put(feed.requestFeed(globalReducer.selectedLanguage));
}
