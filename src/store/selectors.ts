import { createSelector } from '@reduxjs/toolkit';
import type { Fund, HeldFund, Holding, Id } from '@/services/types';
import { isRealNumber } from '@/shared/mobileNumber';
import type { RootState } from '.';
import { requestFunds } from './slices/funds';
import type { ProfileState } from './slices/profile';
import type { ReferenceItem, ReferenceState } from './slices/reference';

/**
 * What pages and workers read from the state; the ready-made tables stand in `tableSelectors`. One with arguments gives the
 * selector for them, which remembers its result: a page makes it once.
 */

/** Numbers of funds and orders come as numbers or as text. */
const same = (one: Id, other: Id) => String(one) === String(other);
/** One record for all that is missing: a new one each time would redraw the page. */
const nothing = Object.freeze({});

// What the services know of the customer

/**
 * Null where there is none, undefined while nobody could say: never take the one for the other. A page, or a part of it, that
 * needs one of these shows what `useUnknown` gives until it is known, and a press asks `makeKnown` first.
 */
export type Known<Value> = Value | null | undefined;

/** In the state an empty text means that there is none. Who isn't signed in has none of it. */
const known =
  <Value>(read: (state: RootState) => Value | '' | undefined) =>
  (state: RootState): Known<Value> => {
    const value = read(state) ?? (getId(state) ? undefined : '');
    return value === '' ? null : value;
  };

/** The number of the mutual-fund account. */
export const getUnitholderId = known(({ profileReducer }) => profileReducer.unitholderId);
/** The same account in the list of all accounts. Each of the two goes where its service expects it. */
export const getUnitholderMF = known(({ auth }) => auth.unitholderMF || (auth.accounts && ''));
/** The member number in the provident fund. */
export const getUnitholderPVD = known(({ auth }) => auth.unitholderPVD || (auth.accounts && ''));
/** How the provident fund calls its member. */
export const getMemberCode = known(
  ({ auth: { accounts } }) =>
    accounts && (accounts.findLast(({ unitholderType }) => unitholderType === 'PVD')?.unitholderId ?? ''),
);
/** "MF" or "PVD": the kind of the first account. */
export const getAccountType = known(({ auth: { accounts } }) => accounts && (accounts[0]?.unitholderType ?? ''));
/** Some services write it as a number. */
export const getPhoneNumber = ({ profileReducer: { personalDetails } }: RootState) =>
  String(personalDetails?.mobile ?? '');
/** A number that takes codes. */
export const getRealNumber = known((state) => {
  const mobile = getPhoneNumber(state);
  return state.profileReducer.personalDetails && (isRealNumber(mobile) ? mobile : '');
});
/** "2" is approved, "6" a customer of the web platform whose data is incomplete. */
export const getStatusCode = known(({ profileReducer }) => profileReducer.statusCode);
const hasStatus = (state: RootState, wanted: number) => {
  const status = getStatusCode(state);
  return status === undefined ? undefined : Number.parseInt(status ?? '', 10) === wanted;
};
export const isUserApproved = (state: RootState) => hasStatus(state, 2);
/** The company has an application, whatever it makes of it. */
export const hasHandedIn = (state: RootState) => !['', '6'].includes(getStatusCode(state) ?? '');
/**
 * The company has said no to the application: only its people can help. Who has come from the web platform keeps the account
 * from there, with all that can be done but buying.
 */
export const isApplicantRefused = (state: RootState) => hasStatus(state, 3) === true;
/** A customer of the web platform completes their data before any order. */
export function mustComplete(state: RootState) {
  const { fromFernlink } = state.auth;
  const isIncomplete = hasStatus(state, 6);
  // Either no is enough, whatever is still unknown.
  return fromFernlink !== false && isIncomplete !== false && fromFernlink && isIncomplete;
}
/** How far the account opening has come. */
export const getProgress = known(({ onboardingReducer: { progress, progressKnown } }) =>
  progressKnown ? progress : undefined,
);
/** Has no account, and no application that the company may still accept. */
export const isWithoutApplication = (state: RootState) =>
  getUnitholderId(state) === null && (!getProgress(state)?.isKycCompleted || isApplicantRefused(state));
/** A customer of the earlier systems who has yet to come along: signed in, and still outside the app. */
export const isConverting = ({ auth }: RootState) => auth.convertedCustomer && !auth.hasConvertedCustomer;
/** Fills in the steps of an application on that way: mutual funds come along at its end. */
export const bringsFunds = (state: RootState) => isConverting(state) && state.auth.customerType === 'MF';
/** Where an application is read once more, before it goes out. */
export const getReviewPage = (state: RootState) => (bringsFunds(state) ? 'Converted_step_7' : 'AllDetails');
/** Whom the home is chosen for. */
export function getAudience(state: RootState) {
  const { customerType } = state.auth;
  const hasAccount = Boolean(getUnitholderId(state));
  if (customerType === 'PVD') return hasAccount ? 'PVDAndMutualFund' : 'PVD';
  return customerType || hasAccount ? 'MutualFund' : 'SoftOnboard';
}
/** A bank has been asked to vouch for the customer, and has not answered yet. */
export const isBeingVerified = ({ onboardingReducer }: RootState) =>
  ['CREATED', 'PENDING'].includes(onboardingReducer.verificationStatus);
/** Opens an account with a passport, and shows it in person. */
export const isByPassport = ({ channel }: { channel?: string | null }) =>
  String(channel ?? '').toLowerCase() === 'foreigner';
export const isForeignApplicant = ({ onboardingReducer }: RootState) => isByPassport(onboardingReducer.progress);
/** Comes with a passport. */
export const isForeigner = known(
  ({ profileReducer: { personalDetails } }) => personalDetails && personalDetails.identification?.typeCode === '2',
);
/** 1 to 5. */
export const getRiskLevel = known(({ reducerRiskQuiz: { savedLevel } }) => savedLevel && (Number(savedLevel) || ''));

// Who the customer is

const person = (state: RootState) => state.profileReducer.personalDetails;
const nameOf = (state: RootState, field: 'firstName' | 'firstNameTh') =>
  person(state)?.[field] || person(state)?.fullName || state.softOnboardingReducer.name;

export const getId = (state: RootState) => state.auth.id;
export const getName = (state: RootState) => nameOf(state, 'firstName');
export const getFirstNameTh = (state: RootState) => nameOf(state, 'firstNameTh');
export const getLastName = (state: RootState) => person(state)?.lastName ?? '';
export const getLastNameTh = (state: RootState) => person(state)?.lastNameTh ?? '';
/** Null when there is none, undefined while nobody knows. */
export function getAvatar(state: RootState) {
  const details = person(state);
  if (!getId(state)) return null;
  return details && (details.profilePic?.url || null);
}
export const getProfileData =
  <Name extends keyof ProfileState>(name: Name) =>
  (state: RootState) =>
    (state.profileReducer[name] || nothing) as Partial<NonNullable<ProfileState[Name]>>;

/** Kinds of the documents that the account opening asks for. */
const documentTypes = { thaiCardfront: '1', thaiCardback: '2', bankBook: '4', creditCard: '5', passportFront: '7' };
type DocumentName = keyof typeof documentTypes;

/** The pictures taken, each with the address under which the service keeps it, where it does already. */
export const mergedDocuments = createSelector(
  [(state: RootState) => state.onboardingReducer.documents, (state: RootState) => state.profileReducer.documents],
  (taken, stored) =>
    (Object.keys(documentTypes) as DocumentName[])
      .filter((name) => taken[name])
      .map((name) => {
        const typeCode = documentTypes[name];
        return {
          statusCode: 1,
          typeCode,
          url: stored.find((document) => same(document.typeCode, typeCode))?.url ?? taken[name],
        };
      }),
);

// Forms

export const isValidForm = (form: string) => (state: RootState) => {
  const found = state.form[form];
  return Boolean(found && !Object.keys(found.syncErrors).length);
};
export const getValues = (form: string, fields: string[]) =>
  createSelector(
    [(state: RootState) => state.form[form]?.values],
    (values): Record<string, unknown> =>
      values ? Object.fromEntries(fields.map((field) => [field, values[field]])) : nothing,
  );

/** The reference list that each drop-down of a form offers. */
const formLists = {
  'Personal Details': {
    typeId: 'doctypes',
    gender: 'genders',
    maritalStatus: 'maritalStatuses',
    province: 'provinces',
    contactProvince: 'provinces',
    country: 'countries',
    contactCountry: 'countries',
    nationality: 'nationalities',
    district: 'districts',
    zipCode: 'postcodes',
    contactDistrict: 'contactDistrict',
    contactZipCode: 'contactPostCodes',
  },
  'Occupation Details': {
    occupation: 'occupations',
    monthlyIncome: 'monthlyIncomes',
    sourceOfIncome: 'incomeSources',
    companyCountry: 'countries',
    companyProvince: 'provinces',
    companyDistrict: 'occupationsDistrict',
    companyZipCode: 'occupationsPostCodes',
    bank: 'banks',
  },
} satisfies Record<string, Record<string, keyof ReferenceState>>;
type FormLists = typeof formLists;

export const dropDownData = <Form extends keyof FormLists>(form: Form) =>
  createSelector(
    [(state: RootState) => state.editReducer],
    (lists) =>
      Object.fromEntries(
        Object.entries<keyof ReferenceState>(formLists[form]).map(([field, list]) => [field, lists[list]]),
      ) as Record<keyof FormLists[Form], ReferenceItem[]>,
  );

/** Whether the page with these properties is the one in front. */
export const isVisibleComponent = ({ navigation }: { navigation: { isFocused(): boolean } }) => navigation.isFocused();
export const getPreviousRoute = (state: RootState) => state.nav.routes.at(-2)?.routeName ?? '';

// Funds

const funds = (state: RootState) => state.fundsReducer;

export const isFilterActiveSelector = (state: RootState) => Boolean(funds(state).filteredCategories?.length);
export const fundsAreExist = (state: RootState) => funds(state).funds.length > 0;
/** The funds could not be loaded, and there are none from before. */
export const fundsAreUnavailable = (state: RootState) =>
  requestFunds.error(state) !== undefined && !state.dashboardReducer.allFunds.length;
export const getFundsNames = (state: RootState) =>
  funds(state).filteredFundsNames.length ? funds(state).filteredFundsNames : funds(state).fundsNames;
export const getFundsNo = (state: RootState) =>
  funds(state).filteredFundsNo.length ? funds(state).filteredFundsNo : funds(state).fundsNo;

const listedFunds = (state: RootState): Fund[] | null => {
  const { fundsFromSearch, fundsFromFilter, funds: all } = funds(state);
  if (!fundsFromSearch) return null;
  return fundsFromFilter.length || isFilterActiveSelector(state) ? fundsFromFilter : all;
};
const sameFunds = (one: Fund[], other: Fund[]) =>
  one.length === other.length && one.every((fund, index) => fund === other[index]);
/** Lowest risk first, then by name. The same funds, listed anew, give the same list: nothing is drawn again. */
export const getFundsForRender = createSelector(
  [listedFunds],
  (list) =>
    [...(list ?? [])].sort(
      (one, other) =>
        one.risk_level - other.risk_level ||
        Number(one.fund_name > other.fund_name) - Number(one.fund_name < other.fund_name),
    ),
  { memoizeOptions: { resultEqualityCheck: sameFunds } },
);

/** The least that a first order of the fund may cost; null for a fund that isn't listed. */
export const getFundMinValue = (fundNo: Id) => (state: RootState) => {
  const { funds: all, fundsFromSearch, fundsFromFilter } = funds(state);
  const fund = [all, fundsFromSearch ?? [], fundsFromFilter].flat().find(({ fund_no }) => same(fund_no, fundNo));
  if (!fund) return null;
  const first = fund.First_lowbuy_val ?? 0;
  return getUnitholderId(state) ? Math.max(first, fund.Next_lowbuy_val ?? 0) : first;
};

// Cart and portfolio

const dashboard = (state: RootState) => state.dashboardReducer;

/** Added up in satang: sums of fractions drift. */
export const calculateFundsAmount = (state: RootState) =>
  dashboard(state).selectedFunds.reduce((sum, { amount }) => sum + Math.round((amount || 0) * 100), 0) / 100;

/** Why no order can be placed now: the customer's risk profile is out of date. */
export const isRiskExpired = (state: RootState) => state.reducerRiskQuiz.riskIsExpired_Fernlink;

const cartLimit = 10;
/** May the fund not enter the cart? Funds on their way into it count, more of a fund that it holds doesn't. */
export const isCartFull = (fundNo: Id) => (state: RootState) => {
  const { selectedFunds, cartLoading, cartToRestore } = dashboard(state);
  const stored = cartToRestore?.map((item) => item.fundNo) ?? [];
  const others = new Set([...selectedFunds.map(({ fund_no }) => fund_no), ...cartLoading, ...stored].map(String));
  others.delete(String(fundNo));
  return others.size >= cartLimit;
};

export const getEffectiveDateSelector = (fundNo: Id) => (state: RootState) =>
  dashboard(state).effectiveDates[fundNo]?.effectiveDate ?? '';
export const getPortfolioSelector =
  (fundNo: Id) =>
  (state: RootState): Partial<Holding> =>
    dashboard(state).portfolio.find((holding) => same(holding.fundNo, fundNo)) ?? nothing;
export const getActiveFunds = createSelector([(state: RootState) => dashboard(state).allFunds], (all) =>
  all.filter((fund) => fund.active),
);
export const getFundsForSwitch = getActiveFunds;
export const isFundPurchased = (fundNo: Id) => (state: RootState) =>
  dashboard(state).purchasedFunds.some((fund) => same(fund.fund_no, fundNo));
/** The least that an order of the fund may cost: more of a held fund may have another minimum than the first order. */
export const getMinimumPurchase =
  ({ fund_no, First_lowbuy_val, Next_lowbuy_val }: Fund) =>
  (state: RootState) =>
    (isFundPurchased(fund_no)(state) ? Next_lowbuy_val : First_lowbuy_val) ?? 0;

const onlyTopUp = { topUpDisabled: false, switchDisabled: true, redeemDisabled: true };

function heldFundButtons(marketValue?: number, fund?: Fund) {
  if (marketValue === 0) return onlyTopUp;
  if (Number(marketValue) > 0) {
    return {
      topUpDisabled: fund?.can_buy !== true,
      switchDisabled: fund?.can_switch !== true,
      redeemDisabled: fund?.can_redeem !== true,
    };
  }
  // Nobody knows the value: the order service decides.
  return { topUpDisabled: fund?.can_buy === false, switchDisabled: false, redeemDisabled: false };
}
export const getActionButtonsAvailability = (marketValue: number | undefined, fundNo: Id, fund?: Fund) => {
  const buttons = heldFundButtons(marketValue, fund);
  return (state: RootState) =>
    dashboard(state).portfolio.some((holding) => same(holding.fundNo, fundNo)) ? buttons : onlyTopUp;
};

// Savings plans and direct debit

/** Those that buy, or will. */
const plans = createSelector([(state: RootState) => state.rspReducer.rspList], (list) =>
  list.filter(({ StatusDesc }) => ['Approved', 'Waiting'].includes(StatusDesc)),
);

export const isFundPresentInRsp = (fundNo: Id) => (state: RootState) =>
  plans(state).some((plan) => same(plan.FundNo, fundNo));
export const integrateDashboardFundWithRsp = createSelector(
  [(state: RootState) => dashboard(state).purchasedFunds, plans],
  (held, list): (HeldFund & { presentInRsp?: boolean })[] =>
    held.map((fund) => (list.some((plan) => same(plan.FundNo, fund.fund_no)) ? { ...fund, presentInRsp: true } : fund)),
);
/** The accounts that an order can be debited from. */
export const getApprovedAccounts = createSelector([(state: RootState) => state.atsReducer.atsList], (accounts) =>
  accounts.filter(({ ApproveCode }) => ApproveCode === 'A'),
);
export const atsIsApproved = (state: RootState) => getApprovedAccounts(state).length > 0;

// Orders and their payment

const payment = (state: RootState) => state.paymentReducer;

/** An order that waits for its payment, as last told. Undefined when it doesn't wait, or nobody knows yet. */
export const getPendingOrder = (orderId: string) => (state: RootState) =>
  payment(state).pendingOrders?.find((order) => same(order.OrderId, orderId));
/** The order that has one of these transactions, where it waits for its payment. */
export const getUnpaidOrderOf =
  (...transactions: (Id | undefined)[]) =>
  (state: RootState) =>
    payment(state).pendingOrders?.find(({ OrderDetail }) =>
      OrderDetail.some(({ TransNo }) => transactions.some((transNo) => transNo != null && same(TransNo, transNo))),
    );
/** Its payment waits for the customer in a bank's app: the order takes no other one until then. */
export const getBankWait = (orderId: string) => (state: RootState) => payment(state).waitingAtBank[orderId];
/** The funds of any order. Undefined while it is asked for, "failed" without an answer that tells. */
export const getOrderRows = (orderId: string) => (state: RootState) => payment(state).orders[orderId];
/** A payment is being agreed, or its page being opened. */
export const paymentIsBusy = (state: RootState) =>
  payment(state).changingPayment || payment(state).loading || payment(state).isAtsLoading;
