import type { MoneySelection, PlanOrderKind } from '../src/services/pvd/pvdChanges.ts';
import type { PvdRefusal } from '../src/services/types.ts';
import type { MainFundNo, MemberFund, Membership, Period } from './pension.ts';
import { kindOf, waitingOrders } from './pensionOrders.ts';

/** Why the provident fund takes no change. */
const reasons = {
  Period: ['ขณะนี้ไม่อยู่ในช่วงที่เปิดให้ทำรายการ', 'Changes are closed at the moment'],
  TransPending: [
    'ท่านมีรายการก่อนหน้านี้ที่รอดำเนินการ กรุณายกเลิกรายการนั้นก่อน',
    'An earlier order is still pending. Please cancel it first.',
  ],
  Close: ['นายจ้างของท่านอนุญาตให้เลือกได้เพียงกองทุนเดียว', 'Your employer allows you to select only one fund.'],
  SW_TYPE: ['ท่านไม่มีเงินลงทุนในกองทุนนี้ให้สับเปลี่ยน', 'You have no investment in this fund that could be switched.'],
  OverBalance: ['ท่านไม่มียอดเงินลงทุนในกองทุนนี้', 'You do not have an investment amount in this fund.'],
  OTH_ERR: ['ไม่สามารถทำรายการตามที่ท่านระบุได้ กรุณาตรวจสอบอีกครั้ง', 'This choice is not possible. Please check it.'],
} as const;

export function refusal(errorCode: keyof typeof reasons, period?: Period): PvdRefusal {
  const [errorDesc_TH, errorDesc_EN] = reasons[errorCode];
  return { errorCode, errorDesc_TH, errorDesc_EN, ...(period && { startDate: period.from, endDate: period.to }) };
}

/** The plan orders that wait, of one main fund or of all. Whoever asks for a kind means the orders for both, too. */
export const waitingPlans = (membership: Membership, kind: PlanOrderKind, fund?: MainFundNo) =>
  waitingOrders(membership, 'rebalance').filter(
    ({ change }) =>
      (kind === 'B' || [kind, 'B'].includes(kindOf(change))) && (!fund || change.funds?.some(({ no }) => no === fund)),
  );

const kinds: Record<MoneySelection, PlanOrderKind> = { F: 'A', C: 'R', B: 'B' };

/** What stands in the way of another plan. */
export function againstPlan(membership: Membership, { no, rebalances }: MemberFund, selection: MoneySelection) {
  const period = membership.opens ?? (selection === 'F' ? undefined : rebalances);
  if (period) return refusal('Period', period);
  return waitingPlans(membership, kinds[selection], no).length ? refusal('TransPending') : undefined;
}

/** Whoever has two main funds may move money between them, and split what comes in unless the employer allows only one. */
export function againstTwoFunds({ opens, funds, oneFundOnly }: Membership, isSplit: boolean) {
  if (opens) return refusal('Period', opens);
  return funds.length < 2 || (isSplit && oneFundOnly) ? refusal('Close') : undefined;
}
