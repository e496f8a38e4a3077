/*
 * Words what leaves each sub-fund for the fund, and decides whether money may leave a main fund at
 * all. The decision asks one question after another: waiting switching orders, the balance, the
 * ways out, then waiting rebalancing orders. The first obstacle ends it. The result is the next
 * page with its data, a refusal to show, or undefined where there is no other fund. Refusals that
 * are expected become results; other errors reach the caller as rejections.
 */
import type { Next } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund, FundRefusal } from '@/services/pvd/askFund';
import type { ChosenLine, MainFundCheck, PlanOrderKind } from '@/services/pvd/pvdChanges';
import { countWaiting } from '@/services/pvd/pvdOrders';
import type { HeldLine, PvdMainFund, PvdPortfolio } from '@/services/types';
import { text } from '@/shared/language';
import { noMoneyIn, type Refusal } from '@/ui/pvd/refusals';
import type { Continuation } from '../blocked';
import { inBaht } from '../shares';
import { nameOf } from '../texts';
import type { Leaving } from '../transfers';
import { hundredthsIn } from '../typedNumber';

/** What the fund is told of what leaves each sub-fund: all of it, or what was typed. */
export const leavingLines = (lines: readonly HeldLine[], typed?: readonly string[]): ChosenLine[] =>
  lines.map(({ subFund_No, subFund_Code, subFund_InvestPercent, totalAmount }, index) => {
    // A missing entry, an empty one and a lone point all count as 0. "250.5" gives 25050
    // hundredths, which is told as 250.5.
    const amount = hundredthsIn(typed?.[index] ?? '') ?? 0;
    // A balance of zero gives a share of 0 through `&&`, so nothing is divided by it.
    const there = inBaht(totalAmount);
    return {
      subFund_No,
      subFund_Code,
      subFund_InvestPercent: typed ? there && (amount / there) * 100 : subFund_InvestPercent,
      subFund_TotalAmount: typed ? amount / 100 : Number(totalAmount),
    };
  });

const { switchingFund, rebalance } = pvdChangePaths;
const step = 'PVD_Change_Investment_Transfer_step_1';

/** Whether orders are in the way. */
const areWaiting = async (path: string, transType: PlanOrderKind | 'S') =>
  Number((await countWaiting(path, { transType })).totalRecord) > 0;
const orderBehind = (fromPage: string, dataToContinue?: Continuation): Refusal => ({
  order: ['PVD_Change_Investment_Transfer_Transaction_Pending', { fromPage, dataToContinue }],
});
const isRefusal = (problem: unknown, errorCode: string): problem is FundRefusal =>
  problem instanceof FundRefusal && problem.record.errorCode === errorCode;

/** Whether money can leave a main fund now, and in which ways. The other fund gets it. */
export async function leaveFund(
  from: PvdMainFund,
  all: readonly PvdMainFund[],
  { planDetails = [], policy_Current = [] }: Partial<PvdPortfolio> = {},
): Promise<Next | Refusal> {
  const { fund_No } = from;
  // Both sides become numbers first, so "7" and 7 mean the same fund.
  const isFrom = (each: { fund_No: number }) => Number(each.fund_No) === Number(fund_No);
  const to = all.find((each) => !isFrom(each));
  if (!to) return undefined;
  if (await areWaiting(switchingFund.inquirySwitchingFund_Pending, 'S')) return orderBehind(step);
  try {
    // The answer itself is not read; what matters is whether the call fails, and with which code.
    await askFund(switchingFund.validateBalance, { fund_No });
  } catch (problem) {
    if (isRefusal(problem, 'OverBalance')) return noMoneyIn(nameOf(from));
    throw problem;
  }
  const wayIn = ({ mainFundName }: Partial<MainFundCheck>) => mainFundName?.find(isFrom)?.fund_TransferAll;
  // TransPending does not end the check: the data that came with the refusal takes the place of
  // the answer, so the ways out can still be read from it.
  const check = await askFund<MainFundCheck>(
    switchingFund.validateSwitching,
    { from_fund_No: fund_No, to_fund_No: to.fund_No },
    wayIn,
  ).catch((problem) => {
    // Which order that is, and whether it is in the way of this transfer, shows below.
    if (isRefusal(problem, 'TransPending')) return problem.data as MainFundCheck;
    throw problem;
  });
  // Only an explicit 'N' allows a part to leave. Any other flag, or none because the fund is not
  // listed, leaves the whole as the only way.
  const isInPart = wayIn(check) === 'N';
  const leaving: Leaving = {
    message: isInPart ? 'Both' : 'Transfer_All_Amount_Only',
    dataStep2Edit: policy_Current.filter((line) => isFrom(line) && Number(line.subFund_CurrentPercent) !== 0),
    planDetails_A: planDetails.find(isFrom),
    from_fund_No: fund_No,
    from_fund_Name: text(nameOf(from)),
    to_fund_No: to.fund_No,
    to_fund_Name: text(nameOf(to)),
  };
  // With both conditions met the last count is not asked for. Otherwise a waiting order blocks the
  // transfer, and step 2 still opens if there is none.
  const isFree = isInPart && check.validateSatus === 'SUC';
  if (!isFree && (await areWaiting(rebalance.inquiryRebalanceAndReallocate_Pending, 'A'))) {
    return orderBehind(`${step}_inquiryRebalanceAndReallocate_Pending`, { infoToContinue: leaving });
  }
  return ['PVD_Change_Investment_Transfer_step_2', leaving];
}
