import type { Id, PvdCheck, PvdMainFund } from '../types';

/**
 * What members of the provident fund send and read when they change their membership. Replies stand in `data`; an "ERR" may
 * lack everything but its reasons. The spelling is the fund's.
 */

export type Flag = 'Y' | 'N';
/** Whose plan: that of new contributions, of the money that is there, or of both. */
export type MoneySelection = 'F' | 'C' | 'B';
/** The same, as the kind of an order. An inquiry for "A" or "R" also lists the orders of kind "B". */
export type PlanOrderKind = 'A' | 'R' | 'B';
/** The whole balance of a main fund, or an amount from each of its sub-funds. */
export type TransferType = 'ALL' | 'AMT';

// Plans

/** A share of a plan as it is sent. The service works out all amounts itself, but those that a transfer of "AMT" names. */
export interface ChosenLine {
  subFund_No: number;
  subFund_Code: string;
  /** In percent. */
  subFund_InvestPercent: number;
  subFund_TotalAmount?: number;
  subFund_ChangeAmount?: number;
}
interface Named {
  subFund_Name_TH: string;
  subFund_Name_EN: string;
}
export interface ShareLine extends Named {
  subFund_No: number;
  subFund_Code: string;
  subFund_InvestPercent: number;
}
export interface AmountLine extends ShareLine {
  subFund_TotalAmount: number;
  subFund_ChangeAmount: number;
}
/** In plans of new contributions the share has another name. */
export interface ContributionLine extends Named {
  subFund_No: number;
  subFund_Code: string;
  subFund_Percent: number;
  subFund_Amount: number;
}

/** The member's own percentages are the plan -1, called "DIY". */
export interface PvdPlan<Line = AmountLine> {
  /** Empty, with an empty code, where a fund has no plan yet. */
  planId: Id;
  planCode: string;
  planName_TH: string;
  planName_EN: string;
  subFundDetails: Line[];
}

/** riskProfile/inquiryRiskInvestement, asked with `messageCode`. */
export interface RiskTolerance {
  riskDesc_TH: string;
  riskDesc_EN: string;
  /** Funds that suit the member. There may be none. */
  riskInvestmentDetails: { planDesc_TH: string; planDesc_EN: string }[];
}

// Main funds

export interface MainFundShare extends PvdMainFund {
  /** Of new contributions, in percent. */
  contribution_Allocation_Rate: Id;
  /** It can be left only as a whole. */
  fund_TransferAll: Flag;
  fund_Type: string;
}
/**
 * The …_Investor checks of contributionAllocation and switchingFund; and switchingFund/validateSwitching, asked with
 * `from_fund_No` and `to_fund_No`, which names the funds in an "ERR" as well.
 */
export type MainFundCheck = PvdCheck & { mainFundName: MainFundShare[] };
/** contributionAllocation/inquiryMainFund. */
export type MainFundList = PvdCheck & { mainFundDetials: MainFundShare[] };

/** The plan that the new contributions to a main fund follow today. */
export interface CurrentPlan extends PvdMainFund, PvdPlan<ContributionLine> {
  contribution_Allocation_Rate: number;
}
/** contributionAllocation/inquiryCurrentMenuReallocate, asked with `fund_No`. */
export type CurrentPlans = PvdCheck & { menuReallocate: CurrentPlan[] };
/** switchingFund/inquiryCurrentMenuReallocate, asked with a `Transfer`. */
export type CurrentSplit = PvdCheck & {
  from_Fund_MenuReallocate_Current: CurrentPlan;
  to_Fund_MenuReallocate_Current: CurrentPlan;
};

// Another plan for a main fund

/** rebalance/inquirySwitchingType, asked with `fund_No`. */
export type SwitchingTypes = PvdCheck & { switchingType: { moneySelection: MoneySelection }[] };
/** rebalance/inquiryRebalancePeriod, asked with `fund_No` and `moneySelection` "A". */
export type RebalancePeriod = PvdCheck & { moneySelection: MoneySelection[] };

/** What a main fund holds, and where its new contributions go. */
export interface PlanBalance {
  planCode_New: string;
  policy_New: ShareLine[];
  planCode_Current: string;
  /** In the new balance, `subFund_ChangeAmount` is the amount after switching. */
  policy_Current: (AmountLine & { subFund_CurrentPercent: number })[];
  totalAmount: number;
}
/** rebalance/reAllocate, reBalance and reBalanceAndReAllocate. */
export type PlanPreview = PvdCheck & { current_Balance: PlanBalance; new_Balance: PlanBalance; effectiveDate: string };

// Another split of new contributions

/** A main fund of the new split. Without "Y" it keeps its plan, whatever the plan and its lines say. */
export interface SplitFund {
  fund_No: number;
  fund_Code: string;
  contribution_Allocation_Rate: number;
  changeReallocate_Plan?: Flag;
  planId: Id;
  subFundDetails: ChosenLine[];
}
/** Asks contributionAllocation/contributionAllocation_Confirm. */
export interface Split {
  mainFundDetails: SplitFund[];
}
export interface FundShare<Line> {
  contribution_Allocation_Rate: number;
  /** Empty, like the lines, where there is no plan. */
  planCode: string;
  subFundDetails: Line[];
}
export interface FundPreview<Line> extends PvdMainFund {
  current: FundShare<Line>;
  new: FundShare<Line>;
}
export type SplitPreview<Line = ShareLine> = PvdCheck & { mainFundDetails: FundPreview<Line>[]; effectiveDate: string };

// A transfer between main funds

/** Asks switchingFund/validateSwitching_Confirm and the two previews. */
export interface Transfer {
  transferType: TransferType;
  from_fund_No: number;
  to_fund_No: number;
  to_planId: Id;
  /** With "AMT", `subFund_TotalAmount` is what leaves the sub-fund, with or without its minus. */
  from_subFundDetails: ChosenLine[];
  to_subFundDetails: ChosenLine[];
}
/** switchingFund/validateContribution_Allocation: whether a new split may go with the transfer. */
export type SplitCheck = PvdCheck & { change_Contribution_Allocation: Flag };
/** switchingFund/switchingFund_Confirm. The totals are those of the lines: today's where money leaves, then the new ones. */
export interface TransferSummary extends PvdCheck {
  effectiveDate: string;
  from_Fund_No: number;
  from_Fund_Name_TH: string;
  from_Fund_Name_EN: string;
  from_PlanCode: string;
  from_SubFundDetails: (AmountLine & { subFund_CurrentPercent: number })[];
  from_TotalAmount: number;
  to_Fund_No: number;
  to_Fund_Name_TH: string;
  to_Fund_Name_EN: string;
  to_PlanCode: string;
  to_SubFundDetails: AmountLine[];
  to_TotalAmount: number;
}
/** switchingFund/reAllocate_Confirm: new contributions follow the money. */
export type FollowPreview = SplitPreview<ContributionLine>;

// Orders

/** What `submit` and `cancel` answer. The descriptions stand in a refusal. */
export interface OrderReply {
  resultSatus: 'SUC' | 'ERR';
  resultDesc_TH?: string;
  resultDesc_EN?: string;
  transNo?: string;
  effectiveDate?: string;
  /** Of a transfer: whether it also changes the split, and a plan of new contributions. */
  change_Contribution_Allocation?: Flag;
  changeReallocate_Plan?: Flag;
}

/** Asks for the orders of a year; those of plans also with `transType` and `fund_No`, transfers with `transType` "S". */
export interface OrdersOfYear {
  transYear: Id;
  pageType: 'Y';
  pageRow: Id;
  pageNo: Id;
  sortingNo: Id;
  sortDirection: 'DESC';
  transType?: PlanOrderKind | 'S';
  fund_No?: Id;
}
/** What all orders tell of themselves. Dates and times are Thai ones: "2026-12-27" and "093005". */
export interface PvdOrderRow {
  transNo: string;
  transDate: string;
  transTime: string;
  /** 0 to be confirmed, 1 to be approved, 2 refused, 3 approved, 4 cancelled, 5 completed. Only 1 can be cancelled, of plans also 0. */
  statusId: number;
  statusDesc_TH: string;
  statusDesc_EN: string;
  channelDesc: string;
  transTypeDesc_TH: string;
  transTypeDesc_EN: string;
}
export interface RateOrder extends PvdOrderRow {
  effectivedate: string;
  currentRate: Id;
  newRate: Id;
}
export interface PlanOrder extends PvdOrderRow {
  effectivedate: string;
  fund_No: number;
  fund_Name_TH: string;
  fund_Name_EN: string;
  transType: PlanOrderKind;
  changeMoneySelection: MoneySelection;
  changeMoneySelectionDesc_TH: string;
  changeMoneySelectionDesc_EN: string;
  changePlanCode: string;
  changePlanDesc_TH: string;
  changePlanDesc_EN: string;
  subFundDetails: ShareLine[];
}
export interface SplitOrder extends PvdOrderRow {
  effectivedate: string;
  memberCode: string;
  changeContributionAllocationPortion: {
    fund_Code: string;
    contribution_Allocation_Rate: Id;
    changeReallocate_Plan: Flag;
  }[];
}
export interface TransferOrder extends PvdOrderRow {
  effectiveDate: string;
  from_Fund_Name_TH: string;
  from_Fund_Name_EN: string;
  from_PlanCode: string;
  /** What leaves each sub-fund, with a minus. */
  from_SubFundDetails: (Named & { subFund_TotalAmount: number })[];
  from_TotalAmount: number;
  to_Fund_Name_TH: string;
  to_Fund_Name_EN: string;
  to_ChangePlanCode: string;
  to_SubFundDetails: ShareLine[];
  changeMoneyAll: Flag;
  change_Contribution_Allocation: Flag;
  changeReallocate_Plan: Flag;
}
