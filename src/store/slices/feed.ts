import type { Article, Fund, RetirementCalculation } from '@/services/types';
import { endWith, payload, slice } from '../slice';

/** What the retirement planner found, at present or at future value. */
export interface RetirementResult {
  wellnessScore: { gauge: number; actualBalRetAllYear: number };
  graph: Record<'lineChartRMF' | 'lineChartPVD' | 'lineChartEST' | 'lineChartAFRT', unknown>;
  wealthAfterRetirement: Record<'AfIncomeNeed' | 'EstYouHave' | 'EstShortFall' | 'EstScoreRatio', number>;
}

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
  /** The feed has yet to act on an accepted identity verification. */
  loadingForTimeout: boolean;
  loadingForLastMemberCAL: boolean;
  requestingFeed: boolean;
  failedFeed: unknown;
  firstVisitToFeed: boolean;
  /** How far the account opening has come: JSON of `milestone` and `nationality`. */
  remoteStorageData: { data?: string } | null;
  remoteStorageLoading: boolean;
  fromFeedpage: boolean;
  requestAssetAllocation: boolean;
  assetAllocationData: unknown[];
  toggleNoAssetData: boolean;
  simpleAdvisoryData: unknown[];
  isFeedLoadMore: boolean;
  /** Names of the sections, in the order in which they show. */
  feedSortList: string[];
  /** The consents have been checked since the sign-in. */
  isMounted: boolean;
  stepNumber: number;
}

const { reducer, on, set, fix } = slice<FeedState>({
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
  loadingForTimeout: true,
  loadingForLastMemberCAL: true,
  requestingFeed: false,
  failedFeed: {},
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

export { reducer as feedReducer };

/** The customer's progress record, kept by the service. */
export const getRemoteStarage = fix('FETCH_REMOTE_STORAGE', { remoteStorageLoading: true });
export const setRemoteStarage = on('SET_REMOTE_STORAGE', payload<FeedState['remoteStorageData']>, (_, action) => ({
  remoteStorageData: action.payload,
  remoteStorageLoading: false,
}));
export const toggleRemoteStorageLoading = set('TOGGLE_REMOTE_STORAGE_LOADER', 'remoteStorageLoading');
endWith(getRemoteStarage, () => toggleRemoteStorageLoading(false));
