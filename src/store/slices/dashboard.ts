import type {
  AssetPoint,
  Fund,
  HeldFund,
  Holding,
  Id,
  PaymentOrder,
  PortfolioSummary,
  PortfolioTotals,
  PvdPortfolio,
  RiskCheck,
  Transaction,
} from '@/services/types';
import { numberOf } from '@/shared/formats';
import { endWith, payload, requestFamily, signal, slice } from '../slice';
import { failedAllFunds, setTotal, turnAllFundLoader } from './funds';

/** A fund in the cart. */
export interface CartItem extends Fund {
  /** In baht. */
  amount: number;
  effectiveDate?: string;
  /** The risk level of the customer who has accepted what the fund risks. */
  acceptedAtLevel?: Id | null;
}

/** An entry of the cart as the service keeps it. */
export interface StoredItem {
  fundNo: Id;
  amount: number;
}

/** The day on which a fund would be bought, or why there is none. */
export type OrderDay = { day: string } | { refusal: string };

/** What the risk of an order is checked by. Visitors send their own score. */
export interface RiskCheckRequest {
  fundNo: Id;
  transCode: string;
  toFundNo?: Id;
  riskFx?: string | null;
  riskScore?: number | null;
}

/** An order of a wizard, to be checked: an amount in baht, a number of units, or all of them. */
interface WizardOrder {
  fund: Fund;
  amount: number;
  unit: number;
}

/** What is redeemed or switched once its code was right: a number of units, an amount in baht, or all. */
export interface WizardRecord {
  amount: Id;
  fundNo: Id;
  units?: boolean;
  allAmount?: boolean;
  fundName?: string;
  totalValue?: Id;
  category?: Fund['fund_category'];
  NAVperunit?: number;
  /** Of the fund that the money goes to, else of the one that is sold. */
  FundCode?: string;
  toFundNo?: Id;
  toFundName?: string;
  /** The day that the customer has confirmed. */
  effectiveDate?: string;
}

/** An order just placed, for the page that shows its result. Buying fills other fields than redeeming and switching. */
export interface OrderDetails {
  fundNo?: Id;
  fundName?: string;
  fundCode?: string;
  category?: Fund['fund_category'];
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
  FundCategory?: Fund['fund_category'];
}

/** Banks on whose page or in whose app an order can be paid. */
export type Bank = 'vud' | 'kb';

/** More of a fund that is held, ordered and to be paid. */
export interface TopUp {
  fund: Fund;
  amount: Id;
  bank: Bank;
  body: { order: PaymentOrder };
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
  /** The last load of the portfolio has failed: what it showed before still stands. */
  portfolioFailed: boolean;
  /** All that the customer holds, by kind of account. */
  portfolioSummary: PortfolioSummary | null;
  summaryLoading: boolean;
  effectiveDates: Record<Id, { transCode: string; effectiveDate: string }>;
  /** When the funds of the cart would be bought, by their numbers, as the confirmation has last asked. */
  orderDays: Partial<Record<string, OrderDay>>;
  loading: boolean;
  transactionsHistoryLoading: boolean;
  remoteCartLoading: boolean;
  totalMarketValue: number;
  totalCostInvested: number;
  cancellingTransactionNo: Id;
  /** By number of the fund, as is `transactionDetails`. */
  transactions: Record<Id, Transaction[]>;
  transactionDetails: Record<Id, OrderDetails>;
  /** The cart as the service kept it when this phone last saw it. */
  remoteCart: StoredItem[];
  /**
   * What the stored cart holds and this one doesn't yet. It belongs to the cart wherever that is stored. Null until the
   * stored cart has been read: nothing is written over it before.
   */
  cartToRestore: StoredItem[] | null;
  /** Numbers of the orders whose funds have left the cart since the sign-in. */
  takenFromCart: string[];
  /** Null while nobody knows, also after a failed check. */
  validatedRiskLevelResponse: RiskCheck | null;
  requestingSwitchValidateRiskLevel: boolean;
  topUpValidationLoading: boolean;
  /** The customer has pulled the list to load it again. */
  pullToRequestLoading: boolean;
  transactionHistory: { data: Transaction[] } | null;
  requestingTransactionHistory: boolean;
  historyFailed: boolean;
  isRiskLoading: boolean;
  chartPortData: Segment[];
  chartColor: string[];
  chartLabel: PortfolioTotals | null;
  fundTypeChartData: Segment[];
  fundTypeChartColor: string[];
  fundTypeData: unknown[];
  loading_pvd_portfolio: boolean;
  /** Empty text until it is loaded. */
  pvd_portfolio: '' | { api_portfolio: { data: PvdPortfolio }; api_assetMemberHistory?: { data: AssetPoint[] } };
  pvd_loading: boolean;
  isPvdLoadingFail: boolean;
  messageErrorPortfolio: string;
  /** What the service said of the last fund put into the cart. */
  isValidSubscription?: boolean;
}

const owner = slice<DashboardState>({
  allFunds: [],
  allFundsLoading: false,
  selectedFunds: [],
  purchasedFunds: [],
  cartLoading: [],
  portfolio: [],
  portfolioFailed: false,
  portfolioSummary: null,
  summaryLoading: false,
  effectiveDates: {},
  orderDays: {},
  loading: false,
  transactionsHistoryLoading: false,
  remoteCartLoading: false,
  totalMarketValue: 0,
  totalCostInvested: 0,
  cancellingTransactionNo: '',
  transactions: {},
  transactionDetails: {},
  remoteCart: [],
  cartToRestore: null,
  takenFromCart: [],
  validatedRiskLevelResponse: null,
  requestingSwitchValidateRiskLevel: false,
  topUpValidationLoading: false,
  pullToRequestLoading: false,
  transactionHistory: null,
  requestingTransactionHistory: false,
  historyFailed: false,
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
const { on, set, fix, answer } = owner;

export const dashboardReducer = owner.reducer;

/** Numbers of funds come as numbers or as text. */
export const isFund = (fundNo?: Id) => (other: Id) => String(other) === String(fundNo);
const without = <Item>(items: Item[], fundNo: Id, numberOf: (item: Item) => Id) =>
  items.filter((item) => !isFund(fundNo)(numberOf(item)));
const cartNo = ({ fund_no }: Fund) => fund_no;
const storedNo = ({ fundNo }: StoredItem) => fundNo;

answer(turnAllFundLoader, () => ({ allFundsLoading: true }));
export const setAllFunds = on(
  'SET_ALL_FUNDS',
  (funds: Fund[]) => payload({ funds }),
  (_, action) => ({ allFunds: action.payload.funds, allFundsLoading: false }),
);
answer(failedAllFunds, () => ({ allFundsLoading: false }));

export const toggleDashboardLoader = on(
  'TOGGLE_DASHBOARD_LOADER',
  (loading: boolean) => payload({ loading }),
  (_, action) => action.payload,
);

// What the customer holds

export const requestPortfolio = on(
  'REQUEST_PORTFOLIO',
  (pulled?: boolean) => payload(pulled),
  () => ({ loading: true }),
);
export const successPortfolio = on(
  'SUCCESS_PORTFOLIO',
  (portfolio: Holding[]) => payload({ portfolio }),
  (_, action) => action.payload,
);
answer(setTotal, (_, action) => action.payload);
export const setDashboardFunds = on(
  'SET_DASHBOARD_FUNDS',
  (purchasedFunds: HeldFund[]) => payload({ purchasedFunds }),
  (_, { payload: { purchasedFunds } }) => ({ purchasedFunds, portfolioFailed: false, loading: false }),
);
export const failedPortfolio = fix('FAILED_PORTFOLIO', { portfolioFailed: true });
endWith(requestPortfolio, failedPortfolio);
export const togglePullToRequestLoader = set('TOGGLE_PULL_TO_REQUEST_LOADER', 'pullToRequestLoading');
export const receiveChartData = set('GET_PORTFOLIO_CHART', 'chartPortData');
export const receiveChartColor = set('GET_CHART_COLOR', 'chartColor');
export const receiveChartLabel = set('GET_CHART_LABEL', 'chartLabel');
export const receiveFundTypeChartData = set('GET_PORTFOLIO_FUND_TYPE_CHART', 'fundTypeChartData');
export const receiveFundTypeChartColor = set('GET_FUND_TYPE_CHART_COLOR', 'fundTypeChartColor');
export const receiveFundTypeData = set('GET_FUND_TYPE_DATA', 'fundTypeData');

/** Mutual funds and provident fund together. */
export const {
  request: requestPortfolioSummary,
  receive: receivePortfolioSummary,
  failed: failedPortfolioSummary,
} = requestFamily(
  owner,
  'PORTFOLIO_SUMMARY',
  'summaryLoading',
  'portfolioSummary',
  () => ({}),
  (portfolioSummary: PortfolioSummary) => ({ portfolioSummary }),
);

/** Loads the portfolio of the provident fund, by either name. */
export const getPvdToken = signal('GET_PORTFOLIO_TOKEN');
export const getPVDPortfolioData = signal('GET_PVD_PORTFOLIO_DATA');
export const receivePVDPortfolioData = set('RECEIVE_PVD_PORTFOLIO_DATA', 'pvd_portfolio');
export const LoaderPVDPortfolio = set('LOADER_PVD_PORTFOLIO', 'loading_pvd_portfolio');
export const startPvdLoading = set('START_PVD_LOADING', 'pvd_loading');
export const setPvdLoadingFail = set('SET_FAIL_LOADING_PVD', 'isPvdLoadingFail');
export const setErrorMessageAPI_Port = set('SET_MESSAGE_ERROR_PORTFOLIO', 'messageErrorPortfolio');

/** Loads what the customer holds of one fund, and its orders. */
export const getPortfolioForSpecificFund = signal('GET_PRTOFOLIO_FOR_SPECIFIC_FUND', (fundNo: Id) => ({ fundNo }));
export const setPortfolioForSpecificFund = on(
  'SET_PRTOFOLIO_FOR_SPECIFIC_FUND',
  payload<{ fundNo: Id; portfolio: Holding }>,
  ({ portfolio }, { payload: { fundNo, portfolio: holding } }) => ({
    portfolio: portfolio.map((held) => (isFund(fundNo)(held.fundNo) ? holding : held)),
  }),
);

// Orders placed

/** Something was ordered, paid or cancelled: all that shows it is loaded anew. */
export const ordersChanged = signal('ORDERS_CHANGED');
export const requestTransactions = signal('REQUEST_TRANSACTIONS', (fundNo: Id) => payload({ fundNo }));
export const successTransactions = on(
  'SUCCESS_TRANSACTIONS',
  (transactions: Record<Id, Transaction[]>) => payload({ transactions }),
  ({ transactions }, action) => ({
    transactions: { ...transactions, ...action.payload.transactions },
    cancellingTransactionNo: '',
  }),
);
export const toggleTransactionHistoryLoader = on(
  'TOGGLE_TRANSACTION_HISTORY_LOADER',
  (loading: boolean) => payload({ loading }),
  (_, action) => ({ transactionsHistoryLoading: action.payload.loading }),
);
export const cancelTransaction = on(
  'CANCEL_TRANSACTION',
  payload<{ transNo: Id; transCode: string; fundNo?: Id }>,
  (_, action) => ({ cancellingTransactionNo: action.payload.transNo }),
);
/** The order stands as it stood. */
export const failedCancellation = fix('FAILED_CANCEL_TRANSACTION', { cancellingTransactionNo: '' });
endWith(cancelTransaction, failedCancellation);
/** The orders of one fund, or of all with the number 0. */
export const getTransactionHistory = on(
  'GET_TRANSACTION_HISTORY',
  (fundNo: Id) => payload(fundNo),
  () => ({ requestingTransactionHistory: true, historyFailed: false }),
);
export const receiveTransactionHistory = on(
  'GET_TRANSACTION_HISTORY_SUCCESS',
  (data: Transaction[]) => payload({ data }),
  (_, action) => ({ transactionHistory: action.payload, historyFailed: false }),
);
export const failedTransactionHistory = fix('FAILED_TRANSACTION_HISTORY', { historyFailed: true });
endWith(getTransactionHistory, failedTransactionHistory);
export const toggleHistoryLoading = set('TOGGLE_LOADING_HISTORY', 'requestingTransactionHistory');
/** The service has cancelled the order: the history shows it at once. A switch stands there twice. */
export const cancelPendingTransaction = on(
  'CANCEL_HISTORICAL_TRANSACTION_PENDING',
  payload<Id>,
  ({ transactionHistory }, { payload: transNo }) => {
    const data = transactionHistory?.data.map((order) =>
      isFund(transNo)(order.transNo) ? { ...order, statusDesc: 'Cancel' } : order,
    );
    return data ? { transactionHistory: { data } } : {};
  },
);
export const setTransactionDetails = on(
  'SET_TRANSACTION_DETAILS',
  (fundNo: Id, transactionDetails: OrderDetails) => payload({ fundNo, transactionDetails }),
  ({ transactionDetails }, { payload: { fundNo, transactionDetails: details } }) => ({
    transactionDetails: { ...transactionDetails, [fundNo]: { ...transactionDetails[fundNo], ...details } },
  }),
);
export const removeTransactionDetails = fix('REMOVE_TRANSACTION_DETAILS', { transactionDetails: {} });

// Cart

/** Funds come back as their answers do, and take the places that they had. */
function inStoredOrder(funds: CartItem[], stored: StoredItem[]) {
  const place = ({ fund_no }: CartItem) => {
    const index = stored.map(storedNo).findIndex(isFund(fund_no));
    return index < 0 ? stored.length : index;
  };
  return funds.sort((one, other) => place(one) - place(other));
}

/** Puts a fund into the cart, with its final amount, or back into it from the stored one. */
export const requestSelectFund = on(
  'REQUEST_SELECT_FUND',
  (fund: CartItem, fromRemoteCart?: boolean) => payload({ fund, fromRemoteCart }),
  ({ cartLoading }, action) => ({ cartLoading: [...cartLoading, action.payload.fund.fund_no] }),
);
export const successSelectFund = on(
  'SUCCESS_SELECT_FUND',
  (selectedFund: CartItem | null, selectedFundNo: Id, fromRemoteCart?: boolean) =>
    payload({ selectedFund, selectedFundNo, fromRemoteCart }),
  (state, { payload: { selectedFund, selectedFundNo, fromRemoteCart } }) => {
    const cartLoading = without(state.cartLoading, selectedFundNo, (fundNo) => fundNo);
    if (!selectedFund) return { cartLoading };
    const funds = [...without(state.selectedFunds, selectedFundNo, cartNo), selectedFund];
    return {
      cartLoading,
      selectedFunds: fromRemoteCart ? inStoredOrder(funds, state.remoteCart) : funds,
      cartToRestore: state.cartToRestore && without(state.cartToRestore, selectedFundNo, storedNo),
    };
  },
);
endWith(requestSelectFund, ({ payload: { fund, fromRemoteCart } }) =>
  successSelectFund(null, fund.fund_no, fromRemoteCart),
);
export const unselectFund = on(
  'UNSELECT_FUND',
  (fund_no: Id) => payload({ fund_no }),
  ({ selectedFunds, cartLoading, cartToRestore }, { payload: { fund_no } }) => ({
    selectedFunds: without(selectedFunds, fund_no, cartNo),
    cartLoading: without(cartLoading, fund_no, (fundNo) => fundNo),
    cartToRestore: cartToRestore && without(cartToRestore, fund_no, storedNo),
  }),
);
export const changeFundAmount = on(
  'CHANGE_AMOUNT',
  (id: Id, amount: number) => payload({ id, amount }),
  ({ selectedFunds }, { payload: { id, amount } }) => ({
    selectedFunds: selectedFunds.map((fund) => (isFund(id)(fund.fund_no) ? { ...fund, amount } : fund)),
  }),
);
/** The customer, whose risk level this is, has accepted what these funds of the cart risk. */
export const acceptRisks = on(
  'ACCEPT_RISKS',
  payload<{ funds: Id[]; acceptedAtLevel?: Id | null }>,
  ({ selectedFunds }, { payload: { funds, acceptedAtLevel } }) => ({
    selectedFunds: selectedFunds.map((fund) =>
      funds.some(isFund(fund.fund_no)) ? { ...fund, acceptedAtLevel } : fund,
    ),
  }),
);
export const setCart = set('SET_CART', 'selectedFunds');
export const getRemoteCart = signal('GET_REMOTE_CART');
export const setRemoteCart = on(
  'SET_REMOTE_CART',
  (remoteCart: StoredItem[]) => payload({ remoteCart }),
  (_, action) => action.payload,
);
/**
 * The stored cart was read. What was done to it elsewhere since this phone last saw it is done to this one, too; what this
 * phone has yet to store stays. What is new there is to come back.
 */
export const followRemoteCart = on(
  'FOLLOW_REMOTE_CART',
  // Whatever has stored it, amounts add up only as numbers.
  (stored: StoredItem[]) => payload(stored.map((item) => ({ ...item, amount: numberOf(item.amount) }))),
  ({ remoteCart: before, selectedFunds, cartToRestore }, { payload: stored }) => {
    const amountIn = (items: StoredItem[], fundNo: Id) => items.find((item) => isFund(fundNo)(item.fundNo))?.amount;
    /** None for what has left the stored cart. */
    const amountNow = (fundNo: Id, amount: number) => {
      const [then, now] = [amountIn(before, fundNo), amountIn(stored, fundNo)];
      return then === undefined || (now !== undefined && amount !== then) ? amount : now;
    };
    const follow = <Item extends { amount: number }>(items: Item[], numberOf: (item: Item) => Id) =>
      items.flatMap((item) => {
        const amount = amountNow(numberOf(item), item.amount);
        return amount === undefined ? [] : amount === item.amount ? item : { ...item, amount };
      });
    const known = [...before, ...(cartToRestore ?? [])].map(storedNo).concat(selectedFunds.map(cartNo));
    return {
      remoteCart: stored,
      selectedFunds: follow(selectedFunds, cartNo),
      cartToRestore: [
        ...follow(cartToRestore ?? [], storedNo),
        ...stored.filter(({ fundNo }) => !known.some(isFund(fundNo))),
      ],
    };
  },
);
export const setCartToRestore = set('SET_CART_TO_RESTORE', 'cartToRestore');
export const refreshRemoteCart = signal('REFRESH_REMOTE_CART');
export const toggleRemoteCartLoading = on(
  'TOGGLE_REMOTE_CART_LOADING',
  (remoteCartLoading: boolean) => payload({ remoteCartLoading }),
  (_, action) => action.payload,
);
/** Takes the funds with these numbers out of the cart, or all of them. The stored one is as it was. */
export const cleanCart = on(
  'CLEAN_CART',
  (fundNos?: string[]) => payload(fundNos),
  ({ selectedFunds, cartToRestore, cartLoading }, { payload: gone }) => {
    const stays = (item: StoredItem) => !gone?.includes(String(item.fundNo));
    return {
      selectedFunds: gone ? selectedFunds.filter((fund) => !gone.includes(String(fund.fund_no))) : [],
      cartToRestore: cartToRestore && (gone ? cartToRestore.filter(stays) : []),
      cartLoading: gone ? cartLoading.filter((fundNo) => !gone.includes(String(fundNo))) : [],
    };
  },
);

export const noteTakenFromCart = on('NOTE_TAKEN_FROM_CART', payload<string>, ({ takenFromCart }, action) => ({
  takenFromCart: [...takenFromCart, action.payload],
}));

// What the order service says before an order

export const toggleIsValidSubscription = on(
  'TOGGLE_IS_VALID_SUBSCRIPTION',
  (isValidSubscription: boolean) => payload({ isValidSubscription }),
  (_, action) => action.payload,
);
export const getEffectiveDate = signal(
  'GET_EFFECTIVE_DATE',
  payload<{ fundNo: Id; transCode?: string; toFundNo?: Id }>,
);
export const setEffectiveDate = set('SET_EFFECTIVE_DATE', 'effectiveDates');
/** Asks for the days of the whole cart anew: those that are known may have passed. */
export const requestOrderDays = fix('REQUEST_ORDER_DAYS', { orderDays: {} });
export const receiveOrderDay = on(
  'RECEIVE_ORDER_DAY',
  (fundNo: Id, day: OrderDay) => payload({ fundNo, day }),
  ({ orderDays }, { payload: { fundNo, day } }) => ({ orderDays: { ...orderDays, [fundNo]: day } }),
);

/** Each check begins without the answer of the one before: that was about another fund, or is out of date. */
const riskCheck = (type: string) =>
  on(
    type,
    (body: RiskCheckRequest, told: boolean = true) => ({ body, told }),
    () => ({ requestingSwitchValidateRiskLevel: true, validatedRiskLevelResponse: null }),
  );
export const requestValidateRiskLevel = riskCheck('REQUEST_VALIDATE_RISKLEVEL');
export const requestPublicValidateRiskLevel = riskCheck('REQUEST_PUBLIC_VALIDATE_RISKLEVEL');
export const receiveValidateRiskLevel = on(
  'RECEIVE_VALIDATE_RISKLEVEL',
  (response: RiskCheck) => ({ response }),
  (_, { response }) => ({ validatedRiskLevelResponse: response, requestingSwitchValidateRiskLevel: false }),
);
export const failedValidateRiskLevel = fix('FAILED_VALIDATE_RISKLEVEL', {
  validatedRiskLevelResponse: null,
  requestingSwitchValidateRiskLevel: false,
});
endWith(requestValidateRiskLevel, failedValidateRiskLevel);
endWith(requestPublicValidateRiskLevel, failedValidateRiskLevel);
export const toggleRiskLoading = set('TOGGLE_LOADING_RISK', 'isRiskLoading');

export const topUpValidation = signal('TOP_UP_VALIDATION', payload<{ fund: Fund; amount: string }>);
export const toggleTopUpLoader = on(
  'TOGGLE_TOP_UP_VALIDATION',
  (loading: boolean) => payload({ loading }),
  (_, action) => ({ topUpValidationLoading: action.payload.loading }),
);
export const redeemValidation = signal('REDEEM_VALIDATION', payload<WizardOrder>);
export const switchValidation = signal('SWITCH_VALIDATION', payload<WizardOrder & { toFund: Fund }>);

// Orders, once their code was right

const placed = <Order>(type: string) =>
  on(
    type,
    (order: Order) => payload(order),
    () => ({ loading: true }),
  );
export const redeemRequest = placed<WizardRecord>('REDEEM_REQUEST');
export const switchRequest = placed<WizardRecord>('SWITCH_REQUEST');
/** Pays an order that stands. `body` is how its payment was last agreed: it names the order. */
export const requestSubscription = on(
  'SUBSCRIPTION_REQUEST',
  (funds: CartItem[], bank: Bank, body: { order: PaymentOrder }) => payload({ funds, bank, body }),
  () => ({ loading: true }),
);
export const topUpRequest = placed<TopUp>('TOP_UP_REQUEST');

/** The funds have been bought and paid. */
export const successSubscription = on(
  'SUBSCRIPTION_SUCCESS',
  (purchasedFunds: HeldFund[]) => payload({ purchasedFunds }),
  (_, { payload: { purchasedFunds } }) => ({ purchasedFunds, loading: false }),
);
