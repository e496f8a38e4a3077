import type { AmountLine, ContributionLine, PvdPlan } from '../src/services/pvd/pvdChanges.ts';
import { linesOf, ownPlan, type Plan, plans, type SubFundNo, satang, shareLine, subFunds, sum } from './pension.ts';
import { listOf } from './service.ts';

/** The plans of the provident fund, as its menus offer them and as members choose them. */

type Tell<Line> = (no: SubFundNo, plan?: Plan) => Line;
export const amountLine: Tell<AmountLine> = (no, plan) => ({
  ...shareLine(no, plan),
  subFund_TotalAmount: 0,
  subFund_ChangeAmount: 0,
});
/** In plans of new contributions the share has another name. */
export const contributionLine: Tell<ContributionLine> = (no, plan) => {
  const { subFund_InvestPercent: subFund_Percent, ...line } = shareLine(no, plan);
  return { ...line, subFund_Percent, subFund_Amount: 0 };
};

const named = ({ id: planId, code: planCode, th: planName_TH, en: planName_EN }: Plan) => ({
  planId,
  planCode,
  planName_TH,
  planName_EN,
});
const noPlan = { planId: '', planCode: '', planName_TH: '', planName_EN: '' };
export const planRecord = <Line>(tell: Tell<Line>, plan?: Plan): PvdPlan<Line> => ({
  ...(plan ? named(plan) : noPlan),
  subFundDetails: linesOf(tell, plan),
});

/** Every menu offers the same plans, and at its end the member's own percentages. */
export const menuOf = <Line>(tell: Tell<Line>): PvdPlan<Line>[] => [
  ...plans.map((plan) => planRecord(tell, plan)),
  { ...named(ownPlan({})), subFundDetails: subFunds.map(({ no }) => tell(no)) },
];

/** What a member has chosen. Undefined where there is no such plan, or the own percentages don't make 100. */
export function chosenPlan(planId: unknown, lines: unknown): Plan | undefined {
  if (Number(planId) !== -1) return plans.find(({ id }) => id === Number(planId));
  const shares = listOf(lines).map(
    (line) => [Number(line.subFund_No), satang(Number(line.subFund_InvestPercent))] as const,
  );
  const mix = Object.fromEntries(shares.filter(([, share]) => share));
  const isKnown = shares.every(([of, share]) => subFunds.some(({ no }) => no === of) && share >= 0);
  return isKnown && sum(Object.values(mix)) === 100 ? ownPlan(mix) : undefined;
}
