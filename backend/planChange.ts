import type { MoneySelection, PlanBalance } from '../src/services/pvd/pvdChanges.ts';
import type { PvdRefusal } from '../src/services/types.ts';
import {
  type Asked,
  answerWith,
  cancelRoute,
  fundRoute,
  heldFund,
  pendingRoute,
  submitRoute,
  verdict,
  yearRoute,
} from './fundAnswers.ts';
import { amountLine, chosenPlan, menuOf } from './fundPlans.ts';
import { againstPlan, refusal, waitingPlans } from './fundRefusals.ts';
import {
  type Change,
  fundWorth,
  linesOf,
  type MemberFund,
  percent,
  shareLine,
  subFunds,
  sum,
  worthAt,
} from './pension.ts';
import { changed } from './pensionChange.ts';
import { effectiveDateOf } from './pensionOrders.ts';

/** What can be changed about the plan of a main fund. Nothing where no money has ever come in. */
const selectionsOf = ({ holdings, next }: MemberFund): MoneySelection[] => {
  if (holdings.length) return ['F', 'C', 'B'];
  return next ? ['F'] : [];
};

function newPlan({ membership, body }: Asked): Change | PvdRefusal {
  const { no, holdings } = heldFund(membership, body.fund_No);
  const plan = chosenPlan(body.planId, body.subFundDetails);
  const selection = String(body.moneySelection);
  if (!plan || !['F', 'C', 'B'].includes(selection)) return refusal('OTH_ERR');
  if (selection !== 'F' && !holdings.length) return refusal('SW_TYPE');
  return { funds: [{ no, ...(selection !== 'C' && { next: plan }), ...(selection !== 'F' && { current: plan }) }] };
}

const obstacle = ({ membership, body }: Asked) =>
  againstPlan(membership, heldFund(membership, body.fund_No), body.moneySelection);

/** `then` is what the fund becomes: today's balance tells by how much each amount changes, the new one what it will be. */
function balanceOf(fund: MemberFund, then: MemberFund): PlanBalance {
  const { current, next } = fund;
  return {
    planCode_New: next?.code ?? '',
    policy_New: linesOf(shareLine, next),
    planCode_Current: current?.code ?? '',
    policy_Current: subFunds
      .filter(({ no }) => current?.mix[no] || worthAt(fund, no))
      .map(({ no }) => ({
        ...shareLine(no, current),
        subFund_CurrentPercent: percent(worthAt(fund, no), fundWorth(fund)),
        subFund_TotalAmount: worthAt(fund, no),
        subFund_ChangeAmount: fund === then ? worthAt(fund, no) : sum([worthAt(then, no), -worthAt(fund, no)]),
      })),
    totalAmount: fundWorth(fund),
  };
}

const preview = (name: string) =>
  fundRoute(`rebalance/${name}`, (asked) =>
    answerWith(newPlan(asked), (change) => {
      const { membership, body } = asked;
      const now = heldFund(membership, body.fund_No);
      const then = heldFund({ ...membership, ...changed(membership, change) }, body.fund_No);
      return {
        current_Balance: balanceOf(now, then),
        new_Balance: balanceOf(then, then),
        effectiveDate: effectiveDateOf(),
      };
    }),
  );

/** Another plan for the money in a main fund, for what comes in, or for both. */
export const planChangeRoutes = [
  yearRoute('rebalance', 'inquiryRebalanceAndReallocate', 'inqRebalanceDetails'),
  pendingRoute('rebalance', 'inquiryRebalanceAndReallocate', 'inqRebalanceDetails', ({ membership, body }) => {
    const fund = body.fund_No ? heldFund(membership, body.fund_No).no : undefined;
    return waitingPlans(membership, body.transType, fund);
  }),
  fundRoute('rebalance/inquirySwitchingType', ({ membership, body }) => {
    const selections = selectionsOf(heldFund(membership, body.fund_No));
    if (!selections.length) return verdict(refusal('SW_TYPE'));
    return { ...verdict(), switchingType: selections.map((moneySelection) => ({ moneySelection })) };
  }),
  fundRoute('rebalance/inquiryRebalancePeriod', ({ membership, body }) => {
    const moneySelection = selectionsOf(heldFund(membership, body.fund_No));
    return moneySelection.length ? { ...verdict(), moneySelection } : verdict(refusal('SW_TYPE'));
  }),
  fundRoute('rebalance/validateRebalanceAndReallocate', (asked) => verdict(obstacle(asked))),
  fundRoute('rebalance/inquiryMenu', ({ membership, body }) => {
    heldFund(membership, body.fund_No);
    return { ...verdict(), menuRebalance: menuOf(amountLine) };
  }),
  fundRoute('rebalance/validateRebalanceAndReallocate_Confirm', (asked) => answerWith(newPlan(asked), () => ({}))),
  preview('reAllocate'),
  preview('reBalance'),
  preview('reBalanceAndReAllocate'),
  submitRoute('rebalance', (asked) => obstacle(asked) ?? newPlan(asked)),
  cancelRoute('rebalance'),
];
