import type { UnknownAction } from '@reduxjs/toolkit';
import { config } from '@/platform/config';
import { feedsFundsPaths as paths } from '@/services/feedPaths';
import { get, reasonOf, put as send } from '@/services/http';
import type { Article, RetirementCalculation } from '@/services/types';
import { getAudience } from '@/store/selectors';
import * as feed from '@/store/slices/feed';
import { all, call, inTime, put, select, sideBySide, until } from './effects';

/** Later than this nobody waits for an answer any more. */
const patience = 15_000;

// What the home shows

/** Each section shows the articles of its kinds. Highlights stand in a section of their own, whatever their kind. */
const sections: [receive: (articles: Article[]) => UnknownAction, ...kinds: string[]][] = [
  [feed.receiveFundInsightFeeds, 'investment_outlook'],
  [feed.receiveNewsAndGuideFeeds, 'news_and_award'],
  [feed.receiveInvestMaterialFeeds, 'investment_knowledge'],
  [feed.receiveFeedsAnnoucement, 'fund_announcement', 'media_center'],
  [feed.receiveGuideFeeds, 'investor_guideline'],
  [feed.receiveFeedPVDCategory1, 'Provident Fund News and Report'],
  [feed.receiveFeedPVDCategory2, 'Financial Planning Content'],
  [feed.receiveFeedPVDCategory3, 'Provident Fund Fact Sheet'],
];

/** Reads a list and puts it into the state. Where it can't be read, what stands stays. */
function* refresh<Item>(path: string, receive: (list: Item[]) => UnknownAction) {
  const { data } = (yield* inTime(patience, get<{ data: Item[] }>, path)) ?? {};
  if (data) yield* put(receive(data));
}
const simpleAdvisory = () => refresh(paths.getSimpleAdvisory, feed.receiveSimpleAdvisory);
const bestPerformance = () => refresh(paths.getBestPerformanceFunds, feed.receiveBestPerformanceFunds);
const order = () =>
  refresh<{ contentFeed?: string[] }>(paths.getFeedSort, ([first]) => feed.recieveFeedSort(first?.contentFeed ?? []));

export function* receiveFeedWorker() {
  yield* put(feed.toggleLoaderMoreFeed(true));
  const headers = { usershow: yield* select(getAudience) };
  const lists = [
    order,
    () => refresh(paths.getRecommendFunds, feed.receiveRecommendFunds),
    bestPerformance,
    () => refresh(paths.getIpoFunds, feed.receiveIpoFunds),
    simpleAdvisory,
  ];
  let missing = lists.length;
  const counted = lists.map(
    (list) =>
      function* () {
        yield* call(list);
        missing--;
      },
  );
  function* articles() {
    const answer = yield* inTime(patience, get<{ body: Article[] }>, paths.getFeedsAll, { headers });
    // Nothing moves away under a finger: the page stands as one, unless a list takes its time.
    yield* inTime(1500, until, () => missing === 0);
    if (!answer?.body) return yield* put(feed.failedFeed(reasonOf(answer)));
    const { body } = answer;
    yield* put(feed.receiveRecommendFeeds(body.filter(({ isHighlight }) => isHighlight === 1)));
    const others = body.filter(({ isHighlight }) => isHighlight !== 1);
    for (const [receive, ...kinds] of sections) {
      yield* put(receive(others.filter(({ contentType }) => kinds.includes(contentType))));
    }
    yield* put(feed.receiveFeed([]));
  }
  yield* sideBySide([articles, ...counted]);
  yield* put(feed.toggleLoaderMoreFeed(false));
  if (yield* select(({ auth }) => auth.id)) yield* call(getLastMemberCAL);
}

export function* loadMoreFeedData() {
  yield* put(feed.toggleLoaderMoreFeed(true));
  yield* all([simpleAdvisory, bestPerformance]);
  yield* put(feed.toggleLoaderMoreFeed(false));
}

// The retirement planner

/** What somebody begins with who has never used the planner. */
const firstCalculation = (MemberID: string): RetirementCalculation => ({
  MemberID,
  ValueDate: '',
  CalType: 'N',
  Age_Curr: '25',
  Age_RET: '60',
  Age_End: '80',
  Salary: '0.00',
  Salary_Year: '0.00',
  Salary_Up: '3.00',
  P_Pre_PVD: '0.00',
  P_Pre_INV: '0.00',
  P_Post: '0.00',
  P_Inf: '3.00',
  P_Want_Use: '0.00',
  P_Ratio: '0.00',
  P_Withdraw: '0.00',
  P_PVD_MBR: '0.00',
  P_PVD_EMP: '0.00',
  Bal_401K: '0.00',
  Bal_LTF: '0.00',
  Bal_RMF: '0.00',
  Bal_Insurance: '0.00',
  Bal_Other: '0.00',
  Pension_INS: '0.00',
  EeOtherAnnual: '0.00',
  Pension_SSO: '0.00',
  Pension_OTH: '0.00',
});

type Records<Item> = { data: { Data?: Item[] | null } };

/** The planner speaks with a token of its own, given to the customer who is signed in. */
export function* getTokenSNVL() {
  const { P_API_System, P_API_User, P_API_Password } = config;
  const answer = yield* inTime(patience, send<Records<{ TokenID_Access: string }>>, paths.Token_GetNew, {
    params: { P_API_System, P_API_User, P_API_Password, P_API_AD: '' },
  });
  const token = answer?.data?.Data?.[0];
  if (token) yield* put(feed.receiveTokenSNVL(token));
  return token;
}

/** The customer's last calculation; undefined when it could not be read, "expired" when the token is no good any more. */
export function* getTSN_LastParameter({ TokenID_Access }: { TokenID_Access: string }) {
  const memberId = yield* select(({ auth }) => auth.userId ?? '');
  const answer = yield* inTime(patience, send<Records<RetirementCalculation>>, paths.TSN_Last_Parameter, {
    headers: { Authorization: `Bearer ${TokenID_Access}` },
    params: { P_API_System: config.P_API_System, P_MemberID: memberId, P_Source: 'B2C' },
  });
  if (!answer?.data) return undefined;
  const last = answer.data.Data?.[0];
  if (!last) return firstCalculation(memberId);
  return 'Code_Status' in last && last.Code_Status === '09' ? 'expired' : last;
}

/** Asks with one more token where the first one is refused. */
function* getLastMemberCAL() {
  yield* put(feed.toggleLoaderLastMemberCAL(true));
  try {
    let last: RetirementCalculation | 'expired' | undefined = 'expired';
    for (let tries = 0; last === 'expired' && tries < 2; tries++) {
      const token = yield* call(getTokenSNVL);
      last = token && (yield* call(getTSN_LastParameter, token));
    }
    const { feedReducer, auth } = yield* select((state) => state);
    if (last && last !== 'expired') yield* put(feed.receiveLastMemberCAL(last));
    else if (!feedReducer.lastMemberCAL) yield* put(feed.receiveLastMemberCAL(firstCalculation(auth.userId ?? '')));
  } finally {
    yield* put(feed.toggleLoaderLastMemberCAL(false));
  }
}
