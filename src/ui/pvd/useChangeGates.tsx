import { useState } from 'react';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { pvdPaths } from '@/services/paths/pvdPaths';
import { askPvdPortfolio } from '@/services/pvd/providentFund';
import { countWaiting } from '@/services/pvd/pvdOrders';
import { pvdRequest, pvdVerdict } from '@/services/pvd/pvdRequest';
import type { PvdCheck, PvdPortfolio, RateSchedule } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useWork } from '../useWork';
import { RefusalDialog } from './RefusalDialog';
import { noMoneyIn, type Refusal, refusalOf, refusalTexts } from './refusals';
import { tellLost } from './useFundWork';

const texts = textTable({
  account: ['Provident Fund Account', 'บัญชีกองทุนสำรองเลี้ยงชีพ'],
});

/** Whether the rate can be changed now: its page opens, or the reason is given. */
async function openRate(): Promise<Refusal | undefined> {
  const isHere = noteHere();
  const [schedule, pending] = await Promise.all([
    pvdRequest<{ data: RateSchedule }>(pvdPaths.rateSchedule),
    countWaiting(pvdPaths.pendingRate).catch(() => undefined),
  ]);
  if (!isHere()) return undefined;
  const { data } = schedule;
  if (data && data.allowChangeRate !== 'Y') {
    const { startDate, endDate, errorDetails } = data;
    if (startDate || endDate) return { sentence: refusalTexts.ratePeriod, startDate, endDate };
    if (errorDetails?.[0]) return errorDetails[0];
  }
  if (data?.allowChangeRate !== 'Y' || !pending) tellLost();
  else if (Number(pending.totalRecord) > 0)
    return { sentence: refusalTexts.ratePending, order: ['Contribution_Rate_Change_History'] };
  else go('PVD_deposit_rate', { data, otherData: data });
  return undefined;
}

/** The same for the plan. Who has several funds chooses one first. What is in them is asked for where nobody knows it yet. */
async function openPlan(known?: PvdPortfolio): Promise<Refusal | undefined> {
  const isHere = noteHere();
  const isWhole = known?.totalAmount === 0 || (known?.policy_New && known.policy_Current);
  const PVD_portfolio = isWhole ? known : (await askPvdPortfolio()).portfolio;
  if (!isHere()) return undefined;
  const { policy_New: policy_data_New, policy_Current: policy_data_Current, totalAmount } = PVD_portfolio ?? {};
  // Money lies in some plan, whoever leaves that out.
  if (!PVD_portfolio || (!policy_data_Current && totalAmount !== 0)) return void tellLost();
  const given = { PVD_portfolio, policy_data_New, policy_data_Current };
  const answer = await pvdRequest<{ data: { fund_No: number }[] }>(pvdPaths.mainFunds);
  if (!isHere()) return undefined;
  const funds = answer.data ?? (pvdVerdict(answer) ? [] : undefined);
  if (!Array.isArray(funds)) return void tellLost();
  if (funds.length > 1) return void go('PVD_Change_Investment_Multiple_Manage_Investment', given);
  const check = await pvdRequest<{ data: PvdCheck & { mainFundName?: { fund_No: number }[] } }>(
    pvdPaths.validatePlanChange,
  );
  if (!isHere()) return undefined;
  const isOpen = pvdVerdict(check);
  const [refusal] = check.data?.errorDetails ?? [];
  const fund_No = check.data?.mainFundName?.[0]?.fund_No;
  if (isOpen && fund_No !== undefined) go('PVD_Change_Investment_Manage_Investment_Single', { ...given, fund_No });
  else if (isOpen === false && refusal) return refusalOf(refusal, { period: refusalTexts.planPeriod });
  // Who has just joined.
  else if (isOpen && !funds.length && !policy_data_Current?.length) return noMoneyIn(texts.account);
  else tellLost();
  return undefined;
}

/** The two ways to change a membership. Both ask at the press whether the fund takes a change now; `notice` says why not. */
export function useChangeGates(portfolio?: PvdPortfolio) {
  const [refusal, setRefusal] = useState<Refusal>();
  return {
    rate: useWork(async () => setRefusal(await openRate())),
    plan: useWork(async () => setRefusal(await openPlan(portfolio))),
    notice: <RefusalDialog refusal={refusal} onClose={() => setRefusal(undefined)} />,
  };
}
