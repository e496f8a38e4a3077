import { again, insisted, once } from './paths';

const fund = '/pvd/api/v1/B2cPvd';

const aSubFund = { subFund_Code: '', subFund_Name_TH: '', subFund_Name_EN: '' } as const;

/** The paths of the provident fund's own service. */
export const pvdPaths = {
  /** Each try counts, so that nobody guesses codes. */
  findMember: once(`${fund}/Member/Verify`),
  joinFund: once(`${fund}/Member/Register`),
  /** Takes the customer's answers over from the suitability test. */
  riskProfile: again('/pvd/api/v1/RiskPVDProfile'),
  portfolio: again(`${fund}/portfolio_V2`, undefined, 'data', {
    least: { data: { policy_Current: [aSubFund], policy_New: [aSubFund] } },
  }),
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

/** What can be asked in one area, by its name there, and the two calls that change something. */
function area<Question extends string>(name: string, questions: readonly Question[]) {
  const pathOf = (call: string) => `${fund}/${name}/${call}`;
  const asked = Object.fromEntries(questions.map((each) => [each, again(pathOf(each))])) as Record<Question, string>;
  return { ...asked, submit: once(pathOf('submit')), cancel: once(pathOf('cancel')) };
}

/** How members change what they pay in, and where it goes. */
export const pvdChangePaths = {
  contributionRate: area('contributionRate', ['inquiryChangeContributionRate']),
  rebalance: area('rebalance', [
    'inquiryRebalanceAndReallocate',
    'inquiryRebalanceAndReallocate_Pending',
    'inquirySwitchingType',
    'inquiryRebalancePeriod',
    'validateRebalanceAndReallocate',
    'inquiryMenu',
    'validateRebalanceAndReallocate_Confirm',
    'reAllocate',
    'reBalance',
    'reBalanceAndReAllocate',
  ]),
  contributionAllocation: area('contributionAllocation', [
    'inquiryChangeContributionAllocation',
    'inquiryChangeContributionAllocation_Pending',
    'validateContributionAllocation_Investor',
    'validateContributionAllocation',
    'inquiryMainFund',
    'inquiryCurrentMenuReallocate',
    'inquiryMenu',
    'contributionAllocation_Confirm',
  ]),
  switchingFund: area('switchingFund', [
    'inquirySwitchingFund',
    'inquirySwitchingFund_Pending',
    'validateSwitching_Investor',
    'validateBalance',
    'validateSwitching',
    'inquiryMenuSwitchinFund',
    'validateSwitching_Confirm',
    'validateContribution_Allocation',
    'inquiryCurrentMenuReallocate',
    'switchingFund_Confirm',
    'reAllocate_Confirm',
  ]),
  /** The risk that the member takes, and the funds that suit it. */
  riskTolerance: again(`${fund}/riskProfile/inquiryRiskInvestement`),
} as const;

const reports = `${fund}/inquiryReport`;

/** Reports and statements that the fund mails to its members. */
export const pvdReportPaths = {
  address: again(`${reports}/inquiryEmail`),
  types: again(`${reports}/inquiryFinTransactionReport/transCode`),
  mainFunds: again(`${reports}/inquiryFinTransactionReport/mainFundName`),
  subFunds: again(`${reports}/inquiryFinTransactionReport/inquirySubFund`),
  halfYears: insisted(`${reports}/inquiryStatement6M/monthYear`),
} as const;

/** Each of these requests sends a mail. */
export const pvdReportKinds = {
  Investment_Tab1: once(`${reports}/inquiryRebalanceReport`),
  Investment_Tab2: once(`${reports}/inquiryReallocateReport`),
  Financial: once(`${reports}/inquiryFinTransactionReport`),
  Statement_of_pvd: once(`${reports}/inquiryStatement6M`),
  Statement_of_pvd_swithing: once(`${reports}/inquiryStatementSwitching`),
} as const;

const summary = '/funds/api/v1/summaryPortfolio';

/** These also want to know whose session asks: they take the token of the sign-in as their bearer. */
export const ofSession: readonly string[] = [pvdPaths.rateSchedule, pvdPaths.pendingRate, summary];

/** These know their member by the reference alone. */
export const withoutMemberId: readonly string[] = [
  pvdPaths.portfolio,
  pvdPaths.assetHistory,
  pvdPaths.mainFunds,
  pvdPaths.subFunds,
  pvdPaths.company,
  pvdPaths.validatePlanChange,
  pvdReportPaths.mainFunds,
  pvdChangePaths.switchingFund.validateSwitching_Investor,
  pvdChangePaths.switchingFund.validateContribution_Allocation,
  pvdChangePaths.contributionAllocation.validateContributionAllocation_Investor,
  summary,
];
