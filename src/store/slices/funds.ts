import type { Fund, FundTag, Id, NavPoint, TopHolding } from '@/services/types';
import { payload, requestFamily, signal, slice } from '../slice';

/** Something to filter the funds by. Types: "1" category, "2" dividend, "3" risk level, "4" country. */
export interface FilterOption {
  type?: string;
  id?: string;
  title?: string;
  titleEn?: string;
  value: string;
}

export interface FundsState {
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
  /** What the last filter asked for: "All", or the chosen options. */
  filteredCategories?: (string | FilterOption)[];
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
  fundCategoryFilterList: FilterOption[];
  fundDividendFilterList: FilterOption[];
  fundRiskLevelFilterList: FilterOption[];
  fundCountryFilterList: FilterOption[];
  fundListAllTab: boolean;
  filteredValue: FilterOption[];
  /** What the provident-fund view has loaded. */
  companyInfo: unknown;
  mainFundName: { fund_No: string }[] | null;
  fundInfo: unknown;
}

const funds = slice<FundsState>({
  funds: [],
  fundsFromSearch: [],
  fundsFromFilter: [],
  fundsNames: [],
  fundsList: [],
  fundsNo: [],
  fundsCategories: [],
  filteredFundsNames: [],
  filteredFundsNo: [],
  filteredCategories: [],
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
  fundCategoryFilterList: [],
  fundDividendFilterList: [],
  fundRiskLevelFilterList: [],
  fundCountryFilterList: [],
  fundListAllTab: false,
  filteredValue: [],
  companyInfo: null,
  mainFundName: null,
  fundInfo: null,
});
export const fundsReducer = funds.reducer;

export const { request: requestFunds } = requestFamily(funds, 'FUNDS', 'requestingFunds', 'funds', () => ({}));
export const toggleFundsLoader = funds.on(
  'TOGGLE_FUNDS_LOADER',
  (loading: boolean) => payload({ loading }),
  (_, action) => ({ requestingFunds: action.payload.loading }),
);
/** The list of all funds belongs to the dashboard, which answers. */
export const turnAllFundLoader = signal('TURN_ON_ALL_FUNDS_LOADER');
