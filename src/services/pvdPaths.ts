import { again, once } from './paths';

const fund = '/pvd/api/v1/B2cPvd';

/** The paths of the provident fund's own service. */
export const pvdPaths = {
  /** Each try counts, so that nobody guesses codes. */
  findMember: once(`${fund}/Member/Verify`),
  joinFund: once(`${fund}/Member/Register`),
  /** Takes the customer's answers over from the suitability test. */
  riskProfile: again('/pvd/api/v1/RiskPVDProfile'),
  portfolio: again(`${fund}/portfolio_V2`),
  assetHistory: again(`${fund}/assetMemberHistory`),
  mainFunds: again(`${fund}/mainFundName`),
  subFunds: again('/pvd/api/v1/fundInformation'),
  company: again(`${fund}/companyInformation`),
  /** May the member change the plan, now? */
  validatePlanChange: again(`${fund}/rebalance/validateRebalanceAndReallocate_Investor`),
  /** Between which rates the member may choose, and when; and whether a change waits already. */
  rateSchedule: again(`${fund}/changeContribution/inquiryChangeContributionRateSchedule`),
  pendingRate: again(`${fund}/changeContribution/inquiryChangeContributionRatePending`),
  /** The fund's own risk assessment: what it asks, what it makes of the answers, and how it scores. */
  riskQuestions: again(`${fund}/riskProfile/riskQuestionNaire`),
  saveRisk: again(`${fund}/riskProfile/saveRiskProfile`),
  riskGuideline: again(`${fund}/riskProfile/guidelineRiskLevel`),
} as const;

/** These know their member by the reference alone. */
export const withoutMemberId: readonly string[] = [
  pvdPaths.portfolio,
  pvdPaths.assetHistory,
  pvdPaths.mainFunds,
  pvdPaths.subFunds,
  pvdPaths.company,
  pvdPaths.validatePlanChange,
  `${fund}/switchingFund/validateSwitching_Investor`,
  `${fund}/switchingFund/validateContribution_Allocation`,
  `${fund}/contributionAllocation/validateContributionAllocation_Investor`,
  '/funds/api/v1/summaryPortfolio',
];
