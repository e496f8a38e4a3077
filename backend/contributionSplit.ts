import type { CurrentPlan, FundPreview, FundShare, MainFundShare } from '../src/services/pvd/pvdChanges.ts';
import type { PvdRefusal } from '../src/services/types.ts';
import {
  answerWith,
  cancelRoute,
  fundRoute,
  heldFund,
  pendingRoute,
  submitRoute,
  verdict,
  yearRoute,
} from './fundAnswers.ts';
import { chosenPlan, contributionLine, menuOf, planRecord } from './fundPlans.ts';
import { againstPlan, againstTwoFunds, refusal } from './fundRefusals.ts';
import {
  type Change,
  linesOf,
  type MemberFund,
  type Membership,
  mainFundNamed,
  type Plan,
  type SubFundNo,
  satang,
  shareLine,
  sum,
} from './pension.ts';
import { changed } from './pensionChange.ts';
import { effectiveDateOf, waitingOrders } from './pensionOrders.ts';
import { listOf } from './service.ts';

export const mainFundShares = ({ funds, oneFundOnly }: Membership): MainFundShare[] =>
  funds.map(({ no, share }) => ({
    ...mainFundNamed(no),
    contribution_Allocation_Rate: share,
    fund_TransferAll: oneFundOnly ? 'Y' : 'N',
    fund_Type: 'PVD',
  }));

/** Where the new contributions to a main fund go today. */
export const currentPlan = ({ no, share, next }: MemberFund): CurrentPlan => ({
  ...mainFundNamed(no),
  contribution_Allocation_Rate: share,
  ...planRecord(contributionLine, next),
});

/** The new split: both funds, 100 percent together, and a plan for each that gets something. */
export function newSplit(membership: Membership, sent: unknown): Change | PvdRefusal {
  const funds = listOf(sent).map((each) => {
    const { no, next: kept } = heldFund(membership, each.fund_No);
    const isNew = each.changeReallocate_Plan === 'Y';
    const next = isNew ? chosenPlan(each.planId, each.subFundDetails) : undefined;
    const share = Number(each.contribution_Allocation_Rate);
    const isRight = share === satang(share) && share >= 0 && (share === 0 || (isNew ? next : kept));
    return { isRight, change: { no, share, ...(next && { next }) } };
  });
  const isWhole =
    membership.funds.length === 2 &&
    membership.funds.every(({ no }) => funds.filter(({ change }) => change.no === no).length === 1) &&
    sum(funds.map(({ change }) => change.share)) === 100;
  if (!isWhole || !funds.every(({ isRight }) => isRight)) return refusal('OTH_ERR');
  return { funds: funds.map(({ change }) => change) };
}

/** What stands in the way of another split; also of the plans of the funds that will get something. */
export const againstSplit = (membership: Membership, { funds = [] }: Change = {}) =>
  againstTwoFunds(membership, true) ??
  (waitingOrders(membership, 'contributionAllocation').length ? refusal('TransPending') : undefined) ??
  funds
    .filter(({ share }) => share)
    .map(({ no }) => againstPlan(membership, heldFund(membership, no), 'F'))
    .find((why) => why);

/** Both funds as they are and as they will be, in the order of the request. */
export function splitPreview<Line>(
  membership: Membership,
  change: Change,
  tell: (no: SubFundNo, plan?: Plan) => Line,
): { mainFundDetails: FundPreview<Line>[]; effectiveDate: string } {
  const shareOf = ({ share, next }: MemberFund): FundShare<Line> => ({
    contribution_Allocation_Rate: share,
    planCode: next?.code ?? '',
    subFundDetails: linesOf(tell, next),
  });
  const then = { ...membership, ...changed(membership, change) };
  const mainFundDetails = (change.funds ?? []).map(({ no }) => ({
    ...mainFundNamed(no),
    current: shareOf(heldFund(membership, no)),
    new: shareOf(heldFund(then, no)),
  }));
  return { mainFundDetails, effectiveDate: effectiveDateOf() };
}

/** How new contributions are split between two main funds, and which plans they follow there. */
export const contributionSplitRoutes = [
  yearRoute('contributionAllocation', 'inquiryChangeContributionAllocation', 'changeContributionAllocationDetails'),
  pendingRoute('contributionAllocation', 'inquiryChangeContributionAllocation', 'changeContributionAllocationDetails'),
  fundRoute('contributionAllocation/validateContributionAllocation_Investor', ({ membership }) => ({
    ...verdict(againstTwoFunds(membership, true)),
    mainFundName: mainFundShares(membership),
  })),
  fundRoute('contributionAllocation/validateContributionAllocation', ({ membership, body }) => {
    for (const { fund_No } of listOf(body.mainFundDetails)) heldFund(membership, fund_No);
    return verdict(againstSplit(membership));
  }),
  fundRoute('contributionAllocation/inquiryMainFund', ({ membership }) => ({
    ...verdict(),
    mainFundDetials: mainFundShares(membership),
  })),
  fundRoute('contributionAllocation/inquiryCurrentMenuReallocate', ({ membership, body }) => ({
    ...verdict(),
    menuReallocate: [currentPlan(heldFund(membership, body.fund_No))],
  })),
  fundRoute('contributionAllocation/inquiryMenu', ({ membership, body }) => {
    heldFund(membership, body.fund_No);
    return { ...verdict(), menuContributionAllocation: menuOf(contributionLine) };
  }),
  fundRoute('contributionAllocation/contributionAllocation_Confirm', ({ membership, body }) =>
    answerWith(newSplit(membership, body.mainFundDetails), (change) => splitPreview(membership, change, shareLine)),
  ),
  submitRoute('contributionAllocation', ({ membership, body }) => {
    const change = newSplit(membership, body.mainFundDetails);
    return 'errorCode' in change ? change : (againstSplit(membership, change) ?? change);
  }),
  cancelRoute('contributionAllocation'),
];
