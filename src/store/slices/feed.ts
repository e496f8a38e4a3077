import type {
  Article,
  Fund,
  RetirementCalculation,
  RetirementCalculationInput,
  RetirementResult,
  SimpleAdvisoryPlan,
} from '@/services/types';
import type { Language } from '@/shared/language';
import { endWith, payload, requestFamily, signal, slice } from '../slice';

/** One plan with rising prices, and as if they never rose. */
export type BothResults = readonly [present: RetirementResult, future: RetirementResult];

/** Records that come later are an empty text until then. */
export interface FeedState {
  feed: Article[];
  ipoFunds: Fund[];
  recommendFunds: Fund[];
  bestPerformanceFunds: Fund[];
  recommendFeeds: Article[];
  feedInsights: Article[];
  feedNewsAndGuide: Article[];
  feedGuide: Article[];
  feedInvestmentMaterial: Article[];
  feedAnnounceMent: Article[];
  feedPVDCategory1: Article[];
  feedPVDCategory2: Article[];
  feedPVDCategory3: Article[];
  tokenSNVL: '' | { TokenID_Access: string };
  lastMemberCAL: '' | RetirementCalculation;
  SNPresentValue: '' | RetirementResult;
  SNFutureValue: '' | RetirementResult;
  calculating: boolean;
  /** What comes of the planner's default values. They are no customer's own. */
  defaultResults?: BothResults;
  /** The feed has yet to act on an accepted identity verification. */
  loadingForTimeout: boolean;
  loadingForLastMemberCAL: boolean;
  requestingFeed: boolean;
  firstVisitToFeed: boolean;
  /** How far the account opening has come: JSON of `milestone` and `nationality`. */
  remoteStorageData: { data?: string } | null;
  remoteStorageLoading: boolean;
  fromFeedpage: boolean;
  requestAssetAllocation: boolean;
  assetAllocationData: unknown[];
  toggleNoAssetData: boolean;
  simpleAdvisoryData: SimpleAdvisoryPlan[];
  isFeedLoadMore: boolean;
  /** Names of the sections, in the order in which they show. */
  feedSortList: string[];
  /** The consents have been checked since the sign-in. */
  isMounted: boolean;
  stepNumber: number;
}

const feed = slice<FeedState>({
  feed: [],
  ipoFunds: [],
  recommendFunds: [],
  bestPerformanceFunds: [],
  recommendFeeds: [],
  feedInsights: [],
  feedNewsAndGuide: [],
  feedGuide: [],
  feedInvestmentMaterial: [],
  feedAnnounceMent: [],
  feedPVDCategory1: [],
  feedPVDCategory2: [],
  feedPVDCategory3: [],
  tokenSNVL: '',
  lastMemberCAL: '',
  SNPresentValue: '',
  SNFutureValue: '',
  calculating: false,
  loadingForTimeout: true,
  loadingForLastMemberCAL: true,
  requestingFeed: false,
  firstVisitToFeed: true,
  remoteStorageData: null,
  remoteStorageLoading: false,
  fromFeedpage: false,
  requestAssetAllocation: false,
  assetAllocationData: [],
  toggleNoAssetData: false,
  simpleAdvisoryData: [],
  isFeedLoadMore: false,
  feedSortList: [],
  isMounted: false,
  stepNumber: 0,
});

const { on, set, fix } = feed;
export const feedReducer = feed.reducer;

/** One load of the home. The articles go to the lists of their sections, and `feed` stays empty. */
export const {
  request: requestFeed,
  receive: receiveFeed,
  failed: failedFeed,
} = requestFamily(feed, 'FEED', 'requestingFeed', 'feed', (selectedLanguage: Language) => ({ selectedLanguage }));
export const loadMoreFeed = signal('LOAD_MORE_FEED');
export const toggleLoaderMoreFeed = set('TOGGLE_LOAD_MORE_FEED_LOADER', 'isFeedLoadMore');
endWith(requestFeed, () => toggleLoaderMoreFeed(false));
endWith(loadMoreFeed, () => toggleLoaderMoreFeed(false));
export const visitFeedForFirstTime = fix('FIRST_TIME_VISIT_FEED', { firstVisitToFeed: false });

// The sections

export const receiveRecommendFeeds = set('RECEIVE_RECOMMEND_FEED', 'recommendFeeds');
export const receiveFundInsightFeeds = set('RECEIVE_INSIGHT_FEED', 'feedInsights');
export const receiveNewsAndGuideFeeds = set('RECEIVE_NEWS_AND_GUIDE_FEED', 'feedNewsAndGuide');
export const receiveInvestMaterialFeeds = set('RECEIVE_INVESTMENT_MATERIAL_FEED', 'feedInvestmentMaterial');
export const receiveFeedsAnnoucement = set('RECEIVE_ANNOUNCEMENT_FEED', 'feedAnnounceMent');
export const receiveGuideFeeds = set('RECEIVE_GUIDE_FEED', 'feedGuide');
export const receiveFeedPVDCategory1 = set('RECEIVE_FEED_PVD_CATEGORY1', 'feedPVDCategory1');
export const receiveFeedPVDCategory2 = set('RECEIVE_FEED_PVD_CATEGORY2', 'feedPVDCategory2');
export const receiveFeedPVDCategory3 = set('RECEIVE_FEED_PVD_CATEGORY3', 'feedPVDCategory3');
export const receiveIpoFunds = set('RECEIVE_IPO_FUNDS', 'ipoFunds');
export const receiveRecommendFunds = set('RECEIVE_RECOMMEND_FUNDS', 'recommendFunds');
export const receiveBestPerformanceFunds = set('RECEIVE_BEST_PERFORMANCE_FUNDS', 'bestPerformanceFunds');
export const receiveSimpleAdvisory = set('RECEIVE_SIMPLE_ADVISORY', 'simpleAdvisoryData');
export const recieveFeedSort = set('RECEIVE_FEED_SORT', 'feedSortList');

// A sample plan

export const receiveAssetAllocation = set('RECEIVE_ASSET_ALLOCATION', 'assetAllocationData');
export const toggleAssetAllocationLoader = set('TOGGLE_ASSET_ALLOCATION_LOADER', 'requestAssetAllocation');
export const toggleNoAssetAllocation = set('TOGGLE_NO_ASSET_ALLOCATION_DATA', 'toggleNoAssetData');

// The retirement planner

export const receiveTokenSNVL = set('RECEIVE_TOKEN_SNVL', 'tokenSNVL');
export const receiveLastMemberCAL = set('RECEIVE_LAST_MEMBER_CAL', 'lastMemberCAL');
export const toggleLoaderLastMemberCAL = set('TOGGLE_LOAD_LAST_MEMBER_CAL', 'loadingForLastMemberCAL');
export const receiveSNPresentValue = set('RECEIVE_SN_PRESENT_VALUE', 'SNPresentValue');
export const receiveSNFutureValue = set('RECEIVE_SN_FUTURE_VALUE', 'SNFutureValue');
/** Calculates a plan. That of the default values alone comes back here: the customer's own is stored above. */
export const {
  request: requestRetirementPlan,
  receive: receiveRetirementPlan,
  failed: failedRetirementPlan,
} = requestFamily(
  feed,
  'RETIREMENT_PLAN',
  'calculating',
  'defaultResults',
  (input: RetirementCalculationInput, isDefault = false) => ({ input, isDefault }),
  (defaultResults?: BothResults) => (defaultResults ? { defaultResults } : {}),
);

// The consents: each asks for those that come after it, too

export const getUserPdpa = fix('GET_USER_PDPA', { isMounted: true });
/** The key of the page that has its answer: the next one takes its place. */
const after = (page?: string) => ({ page });
export const getUserConsentFund = signal('GET_USER_CONSENT_FUND', after);
export const getUserConsentMaketing = signal('GET_USER_CONSENT_MKT', after);
export const getUserConsentTaxReduceFund = signal('GET_USER_CONSENT_SSF_RMF', after);

// The account opening

/** Reads what has become of it. */
export const followOpening = signal('FOLLOW_ACCOUNT_OPENING');
/** The customer has done all that the app asks for. */
export const finishApplication = signal('FINISH_APPLICATION');
export const receiveStepNumber = set('RECEIVE_STEP_NUMBER', 'stepNumber');
export const setLoadingForTimeout = set('SET_LOADING_FOR_TIMEOUT', 'loadingForTimeout');
export const fromFeedPage = set('FROM_FEED_PAGE', 'fromFeedpage');

/** The customer's progress record, kept by the service. */
export const getRemoteStarage = fix('FETCH_REMOTE_STORAGE', { remoteStorageLoading: true });
export const setRemoteStarage = on('SET_REMOTE_STORAGE', payload<FeedState['remoteStorageData']>, (_, action) => ({
  remoteStorageData: action.payload,
  remoteStorageLoading: false,
}));
export const toggleRemoteStorageLoading = set('TOGGLE_REMOTE_STORAGE_LOADER', 'remoteStorageLoading');
endWith(getRemoteStarage, () => toggleRemoteStorageLoading(false));
