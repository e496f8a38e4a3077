import type { ChosenLine, MoneySelection, PlanOrderKind, PvdPlan, ShareLine } from '@/services/pvd/pvdChanges';
import { hundredthsIn } from './typedNumber';

/** What goes into a sub-fund, or lies there, as any of the fund's lists spells it. */
export interface SubFundLine extends Pick<ShareLine, 'subFund_No' | 'subFund_Code'> {
  subFund_Name_TH?: string;
  subFund_Name_EN?: string;
  subFund_InvestPercent?: number;
  subFund_TotalAmount?: number;
  subFund_ChangeAmount?: number;
  /** In plans of new contributions. */
  subFund_Percent?: number;
  subFund_Amount?: number;
  /** Of what lies there today; the portfolio has a name of its own for the amount. */
  subFund_CurrentPercent?: number;
  totalAmount?: number;
}
export type Plan = PvdPlan<SubFundLine>;

/** The member spreads the money by themselves. */
export const isOwn = ({ planId }: Pick<Plan, 'planId'>) => Number(planId) === -1;

export const percentOf = ({ subFund_InvestPercent, subFund_Percent }: SubFundLine) =>
  subFund_InvestPercent ?? subFund_Percent ?? 0;

/** A plan as it was chosen: one's own has the percentages that were typed, in the order of its lines. */
export function chosenPlan(plan: Plan, typed: readonly string[]): Plan {
  if (!isOwn(plan)) return plan;
  const subFundDetails = plan.subFundDetails.map((line, index) => ({
    ...line,
    [line.subFund_Percent === undefined ? 'subFund_InvestPercent' : 'subFund_Percent']:
      (hundredthsIn(typed[index] ?? '') ?? 0) / 100,
  }));
  return { ...plan, planCode: 'DIY', planName_TH: 'DIY', planName_EN: 'DIY', subFundDetails };
}

/** The shares of a plan alone. */
export const shareLines = (lines: readonly SubFundLine[]): ChosenLine[] =>
  lines.map((line) => ({
    subFund_No: line.subFund_No,
    subFund_Code: line.subFund_Code,
    subFund_InvestPercent: percentOf(line),
  }));

/** The lines of a plan as the fund checks them. */
export const checkedLines = (lines: readonly SubFundLine[]): ChosenLine[] =>
  lines.map((line) => ({
    subFund_No: line.subFund_No,
    subFund_Code: line.subFund_Code,
    subFund_InvestPercent: percentOf(line),
    subFund_TotalAmount: line.subFund_TotalAmount ?? line.subFund_Amount,
    subFund_ChangeAmount: line.subFund_ChangeAmount ?? (line.subFund_Percent === undefined ? undefined : 0),
  }));

/** What of a fund is switched: new contributions, what is there, or both; and which orders are in the way of that. */
export const switchings = {
  F: { message: 'Reallocation Plan', blockedBy: 'A' },
  C: { message: 'Rebalancing Plan', blockedBy: 'R' },
  B: { message: 'Rebalancing and Reallocation Plan', blockedBy: 'B' },
} as const satisfies Record<MoneySelection, { message: string; blockedBy: PlanOrderKind }>;
export type Switching = (typeof switchings)[MoneySelection]['message'];

/** The lines of two plans by their sub-funds. What only one plan has stands alone. */
export function sideBySide(today: readonly SubFundLine[], after: readonly SubFundLine[]) {
  const isIn = (lines: readonly SubFundLine[], { subFund_No }: SubFundLine) =>
    lines.find((each) => Number(each.subFund_No) === Number(subFund_No));
  const ending = today.filter((line) => !isIn(after, line));
  return [
    ...after.map((line) => [isIn(today, line), line] as const),
    ...ending.map((line) => [line, undefined] as const),
  ];
}
