import type { Next, RouteName } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { CurrentPlan, CurrentPlans, Flag, SplitFund } from '@/services/pvd/pvdChanges';
import type { Id } from '@/services/types';
import { type SubFundLine, shareLines } from './plans';
import { whole } from './shares';
import type { ChosenTransfer } from './transfers';
import { hundredthsIn } from './typedNumber';

/**
 * New contributions are split between two main funds, by themselves or while money is moved from one to the other: how much
 * each gets, then the plan of fund A, then that of fund B. A fund that gets nothing is not asked about.
 */

const allocation = 'PVD_Change_Investment_Specify_Contribution_Allocation';
const transfer = 'PVD_Change_Investment_Transfer';

/** The pages of both ways. */
export const ways = {
  allocation: {
    plan: { A: `${allocation}_step_2_investment_plan_A`, B: `${allocation}_step_2_investment_plan_B` },
    select: { A: `${allocation}_step_2_select_plan_A`, B: `${allocation}_step_2_select_plan_B` },
    end: `${allocation}_step_3`,
  },
  transfer: {
    plan: { A: `${transfer}_step_4_investment_plan_A`, B: `${transfer}_step_4_investment_plan_B` },
    select: { A: `${transfer}_step_4_select_plan_A`, B: `${transfer}_step_4_select_plan_B` },
    end: `${transfer}_step_5_confirm_transferring_between_funds`,
  },
} as const;
export type Way = keyof typeof ways;
export type Fund = 'A' | 'B';

/** What a page is about that asks for the plan of a fund, by its name. */
export const pageOf = (name: string): { way: Way; fund: Fund } => ({
  way: name.startsWith(transfer) ? 'transfer' : 'allocation',
  fund: name.endsWith('_A') ? 'A' : 'B',
});

export type PlanChoice = 'Use the current plan' | 'Switch to the new plan';

/** The new share of a main fund. */
export type Share = Pick<SplitFund, 'fund_No' | 'fund_Code' | 'contribution_Allocation_Rate'>;

/** What has been chosen so far goes from page to page. A transfer takes along what it moves. */
export type Choices = {
  from_fund_No: number;
  to_fund_No: number;
  /** Fund A first. */
  con_AllocationFund: readonly Share[];
  change_Contribution_AllocationMax_A: boolean;
  change_Contribution_AllocationMax_B: boolean;
} & { [Key in Fund as `planID_${Key}`]: Id } & { [Key in Fund as `subFundDetails_${Key}`]: readonly SubFundLine[] } & {
  [Key in Fund as `changeReallocate_Plan_${Key}`]?: Flag;
} & Partial<ChosenTransfer>;

interface ListedFund {
  fund_No: number;
  fund_Code: string;
  /** As it was typed. */
  newRate: string;
}

/** Fund A comes first: the one that money leaves, else the first of the fund's own list. */
export function sharesOf(funds: readonly ListedFund[], from_fund_No = funds[0]?.fund_No): Share[] {
  const isA = ({ fund_No }: ListedFund) => Number(fund_No) === Number(from_fund_No);
  return [...funds.filter(isA), ...funds.filter((fund) => !isA(fund))].map(({ fund_No, fund_Code, newRate }) => ({
    fund_No,
    fund_Code,
    contribution_Allocation_Rate: (hundredthsIn(newRate) ?? 0) / 100,
  }));
}

const currentPlan = async (fund_No: number) => {
  const { menuReallocate } = await askFund<CurrentPlans>(
    pvdChangePaths.contributionAllocation.inquiryCurrentMenuReallocate,
    { fund_No },
    (data) => data.menuReallocate?.[0],
  );
  return menuReallocate[0] as CurrentPlan;
};

/** From the new shares to the plan of the first fund that gets something. */
export async function afterShares(
  way: Way,
  con_AllocationFund: readonly Share[],
  moved: Partial<ChosenTransfer> = {},
): Promise<Next> {
  const [a, b] = con_AllocationFund;
  if (!a || !b) return undefined;
  const plans = { A: await currentPlan(a.fund_No), B: await currentPlan(b.fund_No) };
  const first = a.contribution_Allocation_Rate > 0 ? 'A' : 'B';
  const record: Choices = {
    ...moved,
    from_fund_No: a.fund_No,
    to_fund_No: b.fund_No,
    con_AllocationFund,
    change_Contribution_AllocationMax_A: a.contribution_Allocation_Rate * 100 === whole,
    change_Contribution_AllocationMax_B: b.contribution_Allocation_Rate * 100 === whole,
    planID_A: plans.A.planId,
    subFundDetails_A: plans.A.subFundDetails,
    planID_B: plans.B.planId,
    subFundDetails_B: plans.B.subFundDetails,
  };
  return [ways[way].plan[first], { ...record, menuReallocate: plans[first] }];
}

/** What the fund is told of the new split: a fund keeps its plan unless another one was chosen. */
export const mainFundDetailsOf = (split: Choices): SplitFund[] =>
  (['A', 'B'] as const).map((fund, index) => ({
    ...(split.con_AllocationFund[index] as Share),
    changeReallocate_Plan: split[`changeReallocate_Plan_${fund}`] ?? 'N',
    planId: Number(split[`planID_${fund}`]),
    subFundDetails: shareLines(split[`subFundDetails_${fund}`]),
  }));

/** From a fund whose plan is settled to the next one, or to the end. `message` is the page on which it was settled. */
export async function afterPlan(way: Way, fund: Fund, message: RouteName, split: Choices): Promise<Next> {
  if (fund === 'A') {
    const menuReallocate = await currentPlan(split.to_fund_No);
    if (!split.change_Contribution_AllocationMax_A) return [ways[way].plan.B, { ...split, menuReallocate }];
  }
  const mainFundDetails = mainFundDetailsOf(split);
  const settled = {
    ...split,
    message,
    changeReallocate_Plan_A: mainFundDetails[0]?.changeReallocate_Plan,
    changeReallocate_Plan_B: mainFundDetails[1]?.changeReallocate_Plan,
    mainFundDetails,
  };
  return way === 'transfer' ? [ways.transfer.end, settled] : [ways.allocation.end, settled];
}

/** From the question whether a fund keeps its plan. */
export const afterChoice = async (way: Way, fund: Fund, choice: PlanChoice, split: Choices): Promise<Next> =>
  choice === 'Switch to the new plan'
    ? [ways[way].select[fund], { ...split }]
    : afterPlan(way, fund, ways[way].plan[fund], { ...split, [`changeReallocate_Plan_${fund}`]: 'N' });
