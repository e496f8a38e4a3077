import type { ReactNode } from 'react';
import type { PlanOrder, PvdOrderRow, SplitOrder, TransferOrder } from '@/services/pvd/pvdChanges';
import { isPending, type PvdArea } from '@/services/pvd/pvdOrders';
import { knownMoney } from '@/shared/formats';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { planTitle } from '@/ui/pvd/names';
import { PlanDetails, SplitDetails, TransferDetails } from './details';

const texts = textTable({
  plans: ['Switching History', 'ประวัติการสับเปลี่ยนแผนการลงทุน'],
  splits: ['Contribution Allocation History', 'ประวัติการกำหนดสัดส่วนเงินเข้ากองทุน'],
  transfers: ['Transfer Between Funds History', 'ประวัติการโอนย้ายเงินระหว่างกองทุน'],
  plan: ['Investment Plan', 'แผนการลงทุน'],
  from: ['From Fund', 'กองทุนต้นทาง'],
  to: ['To Fund', 'กองทุนปลายทาง'],
  all: ['All', 'ทั้งหมด'],
  transfer: ['Transfer Between Funds', 'โอนย้ายเงินระหว่างกองทุน'],
  question: ['Cancel Order', 'ยกเลิกการทำรายการ'],
});

/** How a kind of order is listed, shown and taken back. */
export interface Kind<Order extends PvdOrderRow = PvdOrderRow> {
  area: PvdArea;
  title: TextEntry;
  /** The page of one order. */
  page: 'HistoryPage' | 'History_Contribution_Allocation' | 'Transfer_Between_Funds_History_Detail';
  /** What its card says first. */
  names?(order: Order): readonly (readonly [label: TextEntry, name: TextEntry])[];
  /** The app's own name for the kind, in place of the fund's. */
  called?: TextEntry;
  /** Which money an order is about, or how much of it. */
  money?(order: Order): TextEntry;
  total?(order: Order): TextEntry;
  Details(props: { order: Order }): ReactNode;
  canCancel(order: Order): boolean;
  /** Asks before an order is taken back, if not with the words of the button. */
  question?: TextEntry;
  /** How the code is asked for that takes it back. */
  cancel(transNo: string): { message: string; [needed: string]: unknown };
}

const plans: Kind<PlanOrder> = {
  area: 'rebalance',
  title: texts.plans,
  page: 'HistoryPage',
  names: ({ changePlanCode }) => [[texts.plan, planTitle(changePlanCode)]],
  money: (order) => ({ english: order.changeMoneySelectionDesc_EN, thai: order.changeMoneySelectionDesc_TH }),
  Details: PlanDetails,
  canCancel: ({ statusDesc_EN }) => ['Pending Approve', 'Pending Confirm'].includes(statusDesc_EN),
  question: texts.question,
  cancel: (transNo) => ({ message: 'Switching_Transactions_History_Setting', otherData: { transNo } }),
};

const splits: Kind<SplitOrder> = {
  area: 'contributionAllocation',
  title: texts.splits,
  page: 'History_Contribution_Allocation',
  Details: SplitDetails,
  canCancel: ({ statusDesc_EN }) => statusDesc_EN === 'Pending Approve',
  question: texts.question,
  cancel: (transNo) => ({ message: 'Contribution_Allocation_History_Setting', otherData: { transNo } }),
};

const transfers: Kind<TransferOrder> = {
  area: 'switchingFund',
  title: texts.transfers,
  page: 'Transfer_Between_Funds_History_Detail',
  names: (order) => [
    [texts.from, { english: order.from_Fund_Name_EN, thai: order.from_Fund_Name_TH }],
    [texts.to, { english: order.to_Fund_Name_EN, thai: order.to_Fund_Name_TH }],
  ],
  called: texts.transfer,
  total({ changeMoneyAll, from_TotalAmount }) {
    const amount = (unit: string) => knownMoney(from_TotalAmount, 2, unit);
    return changeMoneyAll === 'Y' ? texts.all : { english: amount(' THB'), thai: amount(' บาท') };
  },
  Details: TransferDetails,
  canCancel: isPending,
  cancel: (transNo) => ({ message: 'Transfer_Between_Funds_History_Detail', data_changeInvestment: { transNo } }),
};

/** By the pages of their lists. */
export const kinds = {
  Switching_History: plans,
  Contribution_Allocation_History: splits,
  Transfer_Between_Funds_History: transfers,
} satisfies Record<string, Kind>;
