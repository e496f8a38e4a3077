import type { Fund, FundTag, Id, NavPoint, PvdCompany, PvdMainFund, PvdSubFund, TopHolding } from '@/services/types';
import { endWith, payload, requestFamily, signal, slice } from '../slice';
import { changeLanguage } from './global';

/** Something to filter the funds by. Types: "1" category, "2" dividend, "3" risk level, "4" country. */
export interface FilterOption {
  type?: string;
  id?: string;
  title?: string;
  titleEn?: string;
  value: string;
}

/** What the filter page has stored and asked for. */
interface Filter {
  fundCategoryFilterList: FilterOption[];
  fundDividendFilterList: FilterOption[];
  fundRiskLevelFilterList: FilterOption[];
  fundCountryFilterList: FilterOption[];
  /** The chosen options in the order of choosing. */
  filteredValue: FilterOption[];
  /** What the last filter asked for: "All", or the chosen options. */
  filteredCategories?: (string | FilterOption)[];
}
const noFilter: Filter = {
  fundCategoryFilterList: [],
  fundDividendFilterList: [],
  fundRiskLevelFilterList: [],
  fundCountryFilterList: [],
  filteredValue: [],
  filteredCategories: [],
};

export interface FundsState extends Filter {
  /** What the Funds tab lists as long as nothing is searched or filtered. */
  funds: Fund[];
  /** Null while a search shows no list at all. */
  fundsFromSearch: Fund[] | null;
  fundsFromFilter: Fund[];
  fundsNames: string[];
  /** The funds among which a customer of the earlier systems picks the one they hold. */
  fundsList: { fund_name: string; FundNo: Id }[];
  fundsNo: Id[];
  fundsCategories: FilterOption[];
  filteredFundsNames: string[];
  filteredFundsNo: Id[];
  /** The filter that the list on show was made with: a failed one gives way to it. */
  appliedFilter: Filter;
  fundRecommendTag: FundTag[];
  requestingFunds: boolean;
  /** By number of the fund, as is `chartData`. */
  lastFundHoldings: Record<Id, TopHolding[]>;
  purchasedFunds: Fund[];
  totalCostInvested: number;
  chartData: Record<Id, NavPoint[]>;
  search: string;
  chartLoading: boolean;
  searchLoading: boolean;
  filterLoading: boolean;
  wasSearchSubmit: boolean;
  fromFilterPage: boolean;
  /** Period of the returns on the cards: 1 this year, 2 one year, 3 three, 4 five, 5 since inception. */
  yearRange: number;
  /** 1 all funds, 2 recommended ones, 3 those that suit the customer's risk level. */
  fundListMenu: number;
  fundListAllTab: boolean;
  /** What the provident-fund view has loaded. */
  companyInfo: PvdCompany | null;
  mainFundName: PvdMainFund[] | null;
  /** Of the first main fund. */
  fundInfo: PvdSubFund[] | null;
}

const funds = slice<FundsState>({
  ...noFilter,
  appliedFilter: noFilter,
  funds: [],
  fundsFromSearch: [],
  fundsFromFilter: [],
  fundsNames: [],
  fundsList: [],
  fundsNo: [],
  fundsCategories: [],
  filteredFundsNames: [],
  filteredFundsNo: [],
  fundRecommendTag: [],
  requestingFunds: false,
  lastFundHoldings: {},
  purchasedFunds: [],
  totalCostInvested: 0,
  chartData: {},
  search: '',
  chartLoading: false,
  searchLoading: false,
  filterLoading: false,
  wasSearchSubmit: false,
  fromFilterPage: false,
  yearRange: 3,
  fundListMenu: 1,
  fundListAllTab: false,
  companyInfo: null,
  mainFundName: null,
  fundInfo: null,
});
export const fundsReducer = funds.reducer;

export const {
  request: requestFunds,
  receive: receiveFunds,
  failed: failedFunds,
} = requestFamily(
  funds,
  'FUNDS',
  'requestingFunds',
  'funds',
  () => ({}),
  (list: Fund[]) => ({ funds: list }),
);
export const toggleFundsLoader = funds.on(
  'TOGGLE_FUNDS_LOADER',
  (loading: boolean) => payload({ loading }),
  (_, action) => ({ requestingFunds: action.payload.loading }),
);
/** The list of all funds belongs to the dashboard, which answers. */
export const turnAllFundLoader = signal('TURN_ON_ALL_FUNDS_LOADER');
export const failedAllFunds = signal('FAILED_ALL_FUNDS');
export const getAllFunds = signal('GET_ALL_FUNDS');
endWith(getAllFunds, failedAllFunds);
export const getAllFundsNames = signal('GET_ALL_FUNDS_NAMES');
export const getFundsList = signal('GET_FUNDS_LIST');
export const setFundsList = funds.set('SET_FUNDS_LIST', 'fundsList');
export const setFundsNames = funds.set('SET_FUNDS_NAMES', 'fundsNames');
export const setFundsNo = funds.set('SET_FUNDS_NO', 'fundsNo');

// One fund

/** Asks for what the fund holds most of. */
export const receiveFundHoldings = signal('RECEIVE_FUND_HOLDINGS', (fundId: Id) => ({ fundId }));
export const fundHoldingsReceived = funds.on(
  'FUND_HOLDINGS_RECEIVED',
  payload<Record<Id, TopHolding[]>>,
  ({ lastFundHoldings }, action) => ({ lastFundHoldings: { ...lastFundHoldings, ...action.payload } }),
);

/** The span of a NAV history, as the fund service numbers it. */
export const chartRange = { sinceInception: 2, threeYears: 4 } as const;
export type ChartRange = (typeof chartRange)[keyof typeof chartRange];

/** Asks for the fund's NAV history. */
export const getPerformanceChartData = funds.on(
  'RECEIVE_PERFORMANCE_CHART',
  (fund_no: Id, type_nav: ChartRange) => payload({ fund_no, type_nav }),
  ({ chartData }, action) => ({ chartLoading: true, chartData: { ...chartData, [action.payload.fund_no]: [] } }),
);
export const performanceChartReceived = funds.on(
  'PERFORMANCE_CHART_RECEIVED',
  (chartData: Record<Id, NavPoint[]>) => ({ chartData }),
  (state, { chartData }) => ({ chartData: { ...state.chartData, ...chartData }, chartLoading: false }),
);
export const failedPerformanceChart = funds.fix('FAILED_PERFORMANCE_CHART', { chartLoading: false });
endWith(getPerformanceChartData, failedPerformanceChart);

// Search

export const requestFundsFromSearch = funds.on('REQUEST_FUND_FROM_SEARCH', payload<string>, () => ({
  searchLoading: true,
}));
export const receiveFundsFromSearch = funds.on('RECEIVE_FUND_FROM_SEARCH', payload<Fund[]>, (_, action) => ({
  fundsFromSearch: action.payload,
  searchLoading: false,
}));
export const onChangeSearch = funds.set('CHANGE_SEARCH', 'search');
export const toggleSearchSubmitStatus = funds.set('TOGGLE_SEARCH_SUBMIT_STATUS', 'wasSearchSubmit');
export const getAllRecommendFundsTag = signal('GET_ALL_FUNDS_RECOMMEND_TAG');
export const receiveFundsRecommendTag = funds.set('RECEIVE_RECOMMEND_FUNDS_TAG', 'fundRecommendTag');
export const getFundTagById = funds.on('GET_FUNDS_TAG_BY_ID', payload<Id>, () => ({
  search: '',
  fundsFromSearch: [],
  searchLoading: true,
}));
endWith(getFundTagById, () => receiveFundsFromSearch([]));

// Modes and filter of the list

interface FilterRequest {
  categories?: (string | FilterOption)[];
  all?: boolean;
}
const filterRequest = ({ categories, all }: FilterRequest = {}) => payload({ categories, all });

export const requestFundsFromFilter = funds.on('REQUEST_FUND_FROM_FILTER', filterRequest, (_, action) => ({
  fundsFromSearch: [],
  filteredCategories: action.payload.all ? ['All'] : action.payload.categories,
  filterLoading: true,
}));
export const requestRecommendFundsFromFilter = signal('REQUEST_RECOMMEND_FUND_FROM_FILTER', filterRequest);
export const requestRecommendRiskFundsFromFilter = signal('REQUEST_RECOMMEND_RISK_FUND_FROM_FILTER', filterRequest);
export const receiveFundsFromFilter = funds.on('RECEIVE_FUND_FROM_FILTER', payload<Fund[]>, (state, action) => ({
  fundsFromFilter: action.payload,
  filterLoading: false,
  appliedFilter: {
    fundCategoryFilterList: state.fundCategoryFilterList,
    fundDividendFilterList: state.fundDividendFilterList,
    fundRiskLevelFilterList: state.fundRiskLevelFilterList,
    fundCountryFilterList: state.fundCountryFilterList,
    filteredValue: state.filteredValue,
    filteredCategories: state.filteredCategories,
  },
}));
/** The list stays, and with it the filter that it was made with. */
export const failedFundsFromFilter = funds.on(
  'FAILED_FUND_FROM_FILTER',
  () => ({}),
  ({ appliedFilter }) => ({ ...appliedFilter, filterLoading: false }),
);
endWith(requestFundsFromFilter, failedFundsFromFilter);
export const setFilteredFundsNames = funds.set('SET_FILTERED_FUNDS_NAMES', 'filteredFundsNames');
export const setFilteredFundsNo = funds.set('SET_FILTERED_FUNDS_NO', 'filteredFundsNo');
/** The choices that the list names, not those that the request went out with. */
export const setFilteredCategories = funds.set('SET_FILTERED_CATEGORIES', 'filteredValue');
export const resetFilters = funds.fix('RESET_FILTERS', {
  filteredFundsNames: [],
  fundsFromFilter: [],
  fundsFromSearch: [],
  filteredCategories: [],
});
export const filterByYear = funds.set('FILTER_BY_YEAR', 'yearRange');
export const setFundListMenu = funds.set('FUND_LIST_MENU', 'fundListMenu');
export const fundListAllTabDisplay = funds.set('FUND_LIST_ALL_TAB_DISPLAY', 'fundListAllTab');
export const getFundsCategories = signal('GET_FUNDS_CATEGORIES');
export const setFundsCategories = funds.set('SET_FUNDS_CATEGORIES', 'fundsCategories');
export const setCategoryFilterList = funds.set('CATEGORY_FILTER_LIST', 'fundCategoryFilterList');
export const setDividendFilterList = funds.set('DIVIDEND_FILTER_LIST', 'fundDividendFilterList');
export const setRiskLevelFilterList = funds.set('RISK_LEVEL_FILTER_LIST', 'fundRiskLevelFilterList');
export const setFundCountryFilterList = funds.set('FUND_COUNTRY_FILTER_LIST', 'fundCountryFilterList');
/** The options of the old language are not those of the new one: a filter made of them would stay unseen. */
funds.answer(changeLanguage, () => ({
  ...noFilter,
  appliedFilter: noFilter,
  fundsFromFilter: [],
  filteredFundsNames: [],
}));

// What the customer holds

/** Sums over what the customer holds. The dashboard answers too. */
export const setTotal = funds.on(
  'SET_TOTAL',
  payload<{ totalMarketValue: number; totalCostInvested: number }>,
  (_, action) => ({ totalCostInvested: action.payload.totalCostInvested }),
);

export const fundPurchased = funds.on('FUND_PURCHASED', payload<Fund[]>, ({ purchasedFunds }, action) => ({
  purchasedFunds: [...purchasedFunds, ...action.payload],
}));
/** The fund stands first with its new amount; without one it is held no more. */
export const refreshPurchasedFunds = funds.on(
  'REFRESH_PURCHASED_FUNDS',
  payload<{ fund_no: Id; fund: Fund & { amount?: number } }>,
  ({ purchasedFunds }, { payload: { fund_no, fund } }) => ({
    purchasedFunds: [...(fund.amount ? [fund] : []), ...purchasedFunds.filter((other) => other.fund_no !== fund_no)],
  }),
);
export const calculateTotal = signal('CALCULATE_TOTAL');
export const removeSelectedFunds = signal('REMOVE_SELECTED_FUNDS');

// Provident fund

export const receiveCompanyInfo = funds.set('RECEIVE_COMPANY_INFO', 'companyInfo');
export const receiveMainFundName = funds.set('RECEIVE_MAIN_FUND_NAME', 'mainFundName');
export const receiveFundInfo = funds.set('RECEIVE_FUND_INFO', 'fundInfo');
