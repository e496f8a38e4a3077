import type { UnknownAction } from '@reduxjs/toolkit';
import { config } from '@/platform/config';
import { get, reasonOf, put as send } from '@/services/http';
import { feedsFundsPaths as paths } from '@/services/paths/feedPaths';
import { firstCalculation } from '@/services/retirementPlan';
import type { Article, RetirementCalculation } from '@/services/types';
import { getAudience } from '@/store/selectors';
import * as feed from '@/store/slices/feed';
import { call, inTime, put, select, sideBySide } from './effects';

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

/** What an answer changes. Where there is none, what stands stays. */
type Changes = Generator<unknown, UnknownAction[]>;

function* list<Item>(path: string, receive: (list: Item[]) => UnknownAction): Changes {
  const { data } = (yield* inTime(patience, get<{ data: Item[] }>, path)) ?? {};
  return data ? [receive(data)] : [];
}
const simpleAdvisory = () => list(paths.getSimpleAdvisory, feed.receiveSimpleAdvisory);
const bestPerformance = () => list(paths.getBestPerformanceFunds, feed.receiveBestPerformanceFunds);
const lists = [
  () =>
    list<{ contentFeed?: string[] }>(paths.getFeedSort, ([first]) => feed.recieveFeedSort(first?.contentFeed ?? [])),
  () => list(paths.getRecommendFunds, feed.receiveRecommendFunds),
  bestPerformance,
  () => list(paths.getIpoFunds, feed.receiveIpoFunds),
  simpleAdvisory,
];

function* articles(): Changes {
  const headers = { usershow: yield* select(getAudience) };
  const answer = yield* inTime(patience, get<{ body: Article[] }>, paths.getFeedsAll, { headers });
  if (!answer?.body) return [feed.failedFeed(reasonOf(answer))];
  const highlights = answer.body.filter(({ isHighlight }) => isHighlight === 1);
  const others = answer.body.filter(({ isHighlight }) => isHighlight !== 1);
  return [
    feed.receiveRecommendFeeds(highlights),
    ...sections.map(([receive, ...kinds]) => receive(others.filter(({ contentType }) => kinds.includes(contentType)))),
    feed.receiveFeed([]),
  ];
}

/** Asks side by side. The page changes as one, so that nothing moves away under a finger; what takes long comes later. */
function* showTogether(parts: (() => Changes)[]) {
  yield* put(feed.toggleLoaderMoreFeed(true));
  let missing = parts.length;
  let complete = () => {};
  const isComplete = new Promise<void>((resolve) => {
    complete = resolve;
  });
  const shown = (part: () => Changes) =>
    function* () {
      const changes = yield* call(part);
      missing--;
      if (missing === 0) complete();
      yield* inTime(1500, () => isComplete);
      for (const change of changes) yield* put(change);
    };
  yield* sideBySide(parts.map(shown));
  yield* put(feed.toggleLoaderMoreFeed(false));
}

export function* receiveFeedWorker() {
  yield* call(showTogether, [articles, ...lists]);
  if (yield* select(({ auth }) => auth.id)) yield* call(getLastMemberCAL);
}

export const loadMoreFeedData = () => showTogether([simpleAdvisory, bestPerformance]);

// The retirement planner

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

/** The customer's last calculation; undefined when none was found, "expired" when the token is no good any more. */
export function* getTSN_LastParameter({ TokenID_Access }: { TokenID_Access: string }) {
  const memberId = yield* select(({ auth }) => auth.userId ?? '');
  const answer = yield* inTime(patience, send<Records<RetirementCalculation>>, paths.TSN_Last_Parameter, {
    headers: { Authorization: `Bearer ${TokenID_Access}` },
    params: { P_API_System: config.P_API_System, P_MemberID: memberId, P_Source: 'B2C' },
  });
  const last = answer?.data?.Data?.[0];
  return last && 'Code_Status' in last && last.Code_Status === '09' ? 'expired' : last;
}

/** Asks with one more token where the first one is refused. A calculation that is known stays until another one comes. */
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
