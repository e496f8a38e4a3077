import type { Fund, HeldFund, Holding, Id, PortfolioTotals, RiskCheck, Transaction } from '@/services/types';
import { payload, signal, slice } from '../slice';
import { turnAllFundLoader } from './funds';

/** A fund in the cart. */
export interface CartItem extends Fund {
  /** In baht. */
  amount: number;
  effectiveDate?: string;
}

/** An order just placed, for the page that shows its result. Buying fills other fields than redeeming and switching. */
export interface OrderDetails {
  fundNo?: Id;
  fundName?: string;
  fundCode?: string;
  fund?: Fund;
  category?: string;
  amount?: Id;
  totalValue?: Id;
  effectiveDate?: string;
  transactionNo?: Id;
  bank?: string;
  topup?: boolean;
  redeemAmount?: Id;
  redeemUnits?: Id;
  toFundNo?: Id;
  toFundName?: string;
  switchAmount?: Id;
  switchUnits?: Id;
  NAVperunit?: number;
  FundCode?: string;
  NAVperUnit?: number;
  FundCategory?: string;
}

/** One piece of a portfolio chart. */
export interface Segment {
  x: Id;
  y: number;
}

export interface DashboardState {
  allFunds: Fund[];
  allFundsLoading: boolean;
  /** The cart. */
  selectedFunds: CartItem[];
  /** What the customer holds, as the cards of the portfolio show it. */
  purchasedFunds: HeldFund[];
  /** Numbers of the funds that are on their way into the cart. */
  cartLoading: Id[];
  portfolio: Holding[];
  effectiveDates: Record<Id, { transCode: string; effectiveDate: string }>;
  loading: boolean;
  transactionsHistoryLoading: boolean;
  remoteCartLoading: boolean;
  totalMarketValue: number;
  totalCostInvested: number;
  cancellingTransactionNo: Id;
  /** By number of the fund, as is `transactionDetails`. */
  transactions: Record<Id, Transaction[]>;
  transactionDetails: Record<Id, OrderDetails>;
  /** The cart as the service keeps it. */
  remoteCart: { fundNo: Id; amount: number }[];
  validatedRiskLevelResponse: (RiskCheck & { error?: string }) | null;
  requestingSwitchValidateRiskLevel: boolean;
  topUpValidationLoading: boolean;
  /** The customer has pulled the list to load it again. */
  pullToRequestLoading: boolean;
  transactionHistory: { data: Transaction[] } | null;
  requestingTransactionHistory: boolean;
  isRiskLoading: boolean;
  chartPortData: Segment[];
  chartColor: string[];
  chartLabel: PortfolioTotals | null;
  fundTypeChartData: Segment[];
  fundTypeChartColor: string[];
  fundTypeData: unknown[];
  loading_pvd_portfolio: boolean;
  /** Empty text until it is loaded. */
  pvd_portfolio: '' | { api_portfolio: unknown; api_assetMemberHistory?: unknown };
  pvd_loading: boolean;
  isPvdLoadingFail: boolean;
  messageErrorPortfolio: string;
  /** What the service said of the last fund put into the cart. */
  isValidSubscription?: boolean;
}

const { reducer, on, answer } = slice<DashboardState>({
  allFunds: [],
  allFundsLoading: false,
  selectedFunds: [],
  purchasedFunds: [],
  cartLoading: [],
  portfolio: [],
  effectiveDates: {},
  loading: false,
  transactionsHistoryLoading: false,
  remoteCartLoading: false,
  totalMarketValue: 0,
  totalCostInvested: 0,
  cancellingTransactionNo: '',
  transactions: {},
  transactionDetails: {},
  remoteCart: [],
  validatedRiskLevelResponse: null,
  requestingSwitchValidateRiskLevel: false,
  topUpValidationLoading: false,
  pullToRequestLoading: false,
  transactionHistory: null,
  requestingTransactionHistory: false,
  isRiskLoading: false,
  chartPortData: [],
  chartColor: [],
  chartLabel: null,
  fundTypeChartData: [],
  fundTypeChartColor: [],
  fundTypeData: [],
  loading_pvd_portfolio: false,
  pvd_portfolio: '',
  pvd_loading: true,
  isPvdLoadingFail: false,
  messageErrorPortfolio: '',
});

export { reducer as dashboardReducer };

answer(turnAllFundLoader, () => ({ allFundsLoading: true }));

export const toggleDashboardLoader = on(
  'TOGGLE_DASHBOARD_LOADER',
  (loading: boolean) => payload({ loading }),
  (_, action) => action.payload,
);
export const requestPortfolio = signal('REQUEST_PORTFOLIO', (pulled?: boolean) => payload(pulled));
export const cancelTransaction = on(
  'CANCEL_TRANSACTION',
  payload<{ transNo: Id; transCode: string; fundNo?: Id }>,
  (_, action) => ({ cancellingTransactionNo: action.payload.transNo }),
);

export const getRemoteCart = signal('GET_REMOTE_CART');
/** Takes the funds with these numbers out of the cart, or all of them. The service keeps its copy. */
export const cleanCart = on(
  'CLEAN_CART',
  (fundNos?: string[]) => payload(fundNos),
  ({ selectedFunds, remoteCart }, { payload: gone }) => ({
    selectedFunds: gone ? selectedFunds.filter((fund) => !gone.includes(String(fund.fund_no))) : [],
    remoteCart: gone ? remoteCart.filter((item) => !gone.includes(String(item.fundNo))) : [],
    cartLoading: [],
  }),
);
