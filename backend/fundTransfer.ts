import type { TransferSummary } from '../src/services/pvd/pvdChanges.ts';
import type { PvdRefusal } from '../src/services/types.ts';
import { againstSplit, currentPlan, mainFundShares, newSplit, splitPreview } from './contributionSplit.ts';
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
import { amountLine, chosenPlan, contributionLine, menuOf } from './fundPlans.ts';
import { againstTwoFunds, refusal, waitingPlans } from './fundRefusals.ts';
import {
  type Change,
  fundWorth,
  type MemberFund,
  type Membership,
  type Move,
  mainFundNamed,
  percent,
  satang,
  shareLine,
  subFunds,
  sum,
  worthAt,
} from './pension.ts';
import { changed } from './pensionChange.ts';
import { effectiveDateOf, waitingOrders } from './pensionOrders.ts';
import { listOf } from './service.ts';

/** What leaves each sub-fund. Undefined where that is nothing, or more than there is. */
function amountsOf(fund: MemberFund, sent: unknown): Move['amounts'] {
  const all = listOf(sent).map(
    (line) => [Number(line.subFund_No), Math.abs(Number(line.subFund_TotalAmount))] as const,
  );
  const amounts = Object.fromEntries(all);
  const isThere = all.every(
    ([of, amount]) => amount === satang(amount) && subFunds.some(({ no }) => no === of && amount <= worthAt(fund, no)),
  );
  return isThere && sum(Object.values(amounts)) > 0 ? amounts : undefined;
}

function newTransfer({ membership, body }: Asked): (Change & { move: Move }) | PvdRefusal {
  const [from, to] = [heldFund(membership, body.from_fund_No), heldFund(membership, body.to_fund_No)];
  const plan = chosenPlan(body.to_planId, body.to_subFundDetails);
  const amounts = body.transferType === 'AMT' ? amountsOf(from, body.from_subFundDetails) : undefined;
  if (!from.holdings.length) return refusal('OverBalance');
  const isPossible = amounts ? !membership.oneFundOnly : body.transferType === 'ALL';
  if (!isPossible || !plan || from === to) return refusal('OTH_ERR');
  const move = { from: from.no, to: to.no, plan, ...(amounts && { amounts }) };
  if (!membership.oneFundOnly) return { move };
  // New contributions follow the money.
  return {
    move,
    funds: [
      { no: from.no, share: 0 },
      { no: to.no, share: 100, next: plan },
    ],
  };
}

const againstTransfer = (membership: Membership) =>
  againstTwoFunds(membership, false) ?? (waitingPlans(membership, 'A').length ? refusal('TransPending') : undefined);

/** Repeats the checks of all steps, those of a new split as well. */
function decide(asked: Asked): Change | PvdRefusal {
  const { membership, body } = asked;
  const transfer = newTransfer(asked);
  if ('errorCode' in transfer) return transfer;
  const why = waitingOrders(membership, 'switchingFund').length ? refusal('TransPending') : againstTransfer(membership);
  if (why || membership.oneFundOnly || body.change_ContributionAllocation !== 'Y') return why ?? transfer;
  const split = membership.keepsSplit ? refusal('OTH_ERR') : newSplit(membership, body.mainFundDetails);
  return 'errorCode' in split ? split : (againstSplit(membership, split) ?? { ...transfer, ...split });
}

function summaryOf(membership: Membership, change: Change & { move: Move }): Omit<TransferSummary, 'validateSatus'> {
  const { from, to, plan } = change.move;
  const then = { ...membership, ...changed(membership, change) };
  const [source, left] = [heldFund(membership, from), heldFund(then, from)];
  const [target, filled] = [heldFund(membership, to), heldFund(then, to)];
  const [fromName, toName] = [mainFundNamed(from), mainFundNamed(to)];
  return {
    effectiveDate: effectiveDateOf(),
    from_Fund_No: from,
    from_Fund_Name_TH: fromName.fund_Name_TH,
    from_Fund_Name_EN: fromName.fund_Name_EN,
    from_PlanCode: source.current?.code ?? '',
    from_SubFundDetails: source.holdings.map(({ no }) => ({
      ...shareLine(no, source.current),
      subFund_CurrentPercent: percent(worthAt(source, no), fundWorth(source)),
      subFund_TotalAmount: worthAt(source, no),
      subFund_ChangeAmount: sum([worthAt(left, no), -worthAt(source, no)]),
    })),
    from_TotalAmount: fundWorth(source),
    to_Fund_No: to,
    to_Fund_Name_TH: toName.fund_Name_TH,
    to_Fund_Name_EN: toName.fund_Name_EN,
    to_PlanCode: plan.code,
    to_SubFundDetails: subFunds
      .filter(({ no }) => plan.mix[no] || worthAt(filled, no))
      .map(({ no }) => ({
        ...shareLine(no, plan),
        subFund_TotalAmount: worthAt(filled, no),
        subFund_ChangeAmount: sum([worthAt(filled, no), -worthAt(target, no)]),
      })),
    to_TotalAmount: fundWorth(filled),
  };
}

/** Money goes from one main fund to the other. */
export const fundTransferRoutes = [
  yearRoute('switchingFund', 'inquirySwitchingFund', 'inqSwitchingFundDetails'),
  pendingRoute('switchingFund', 'inquirySwitchingFund', 'inqSwitchingFundDetails'),
  fundRoute('switchingFund/validateSwitching_Investor', ({ membership }) => ({
    ...verdict(againstTwoFunds(membership, false)),
    mainFundName: mainFundShares(membership),
  })),
  fundRoute('switchingFund/validateBalance', ({ membership, body }) =>
    verdict(heldFund(membership, body.fund_No).holdings.length ? undefined : refusal('OverBalance')),
  ),
  fundRoute('switchingFund/validateSwitching', ({ membership, body }) => {
    for (const no of [body.from_fund_No, body.to_fund_No]) heldFund(membership, no);
    return { ...verdict(againstTransfer(membership)), mainFundName: mainFundShares(membership) };
  }),
  fundRoute('switchingFund/inquiryMenuSwitchinFund', ({ membership, body }) => {
    heldFund(membership, body.fund_No);
    return { ...verdict(), menuSwitchinFund: menuOf(amountLine) };
  }),
  fundRoute('switchingFund/validateSwitching_Confirm', (asked) => answerWith(newTransfer(asked), () => ({}))),
  fundRoute('switchingFund/validateContribution_Allocation', ({ membership: { oneFundOnly, keepsSplit } }) => ({
    ...verdict(),
    change_Contribution_Allocation: oneFundOnly || keepsSplit ? 'N' : 'Y',
  })),
  fundRoute('switchingFund/inquiryCurrentMenuReallocate', ({ membership, body }) => ({
    ...verdict(),
    from_Fund_MenuReallocate_Current: currentPlan(heldFund(membership, body.from_fund_No)),
    to_Fund_MenuReallocate_Current: currentPlan(heldFund(membership, body.to_fund_No)),
  })),
  fundRoute('switchingFund/switchingFund_Confirm', (asked) =>
    answerWith(newTransfer(asked), (change) => summaryOf(asked.membership, change)),
  ),
  fundRoute('switchingFund/reAllocate_Confirm', (asked) =>
    answerWith(newTransfer(asked), (change) => splitPreview(asked.membership, change, contributionLine)),
  ),
  submitRoute('switchingFund', decide),
  cancelRoute('switchingFund'),
];
