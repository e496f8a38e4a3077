/*
 * Turns a requested change to a membership into an order that waits, later carries it out, and
 * gives the app its view of it. The table of areas supplies what differs between the four kinds: a
 * number prefix, two titles and the details to tell. placeOrder works out those details once,
 * against the membership as it then stands, and puts the order first in membership.orders.
 * runFundOrders later walks the waiting ones from the other end and writes each outcome into the
 * same membership. rowOf only joins the stored details with the common fields, so what the app
 * reads doesn't change when the membership does.
 */
import type {
  MoneySelection,
  PlanOrder,
  PlanOrderKind,
  PvdOrderRow,
  RateOrder,
  SplitOrder,
  TransferOrder,
} from '../src/services/pvd/pvdChanges.ts';
import {
  type Area,
  type Change,
  type FundOrder,
  linesOf,
  type Membership,
  mainFundNamed,
  shareLine,
  states,
  sum,
  worthAt,
} from './pension.ts';
import { changed } from './pensionChange.ts';
import { wallTime } from './wallTime.ts';

/** From when on a change counts that is ordered then. */
export function effectiveDateOf(at = Date.now()) {
  // The month from the text counts from 1, while Date.UTC counts from 0, so passing it on
  // unchanged gives the first day of the following month. Month 12 rolls over to January of the
  // next year.
  const [year = 0, month = 0] = wallTime(at).split('-').map(Number);
  return new Date(Date.UTC(year, month, 1)).toISOString().slice(0, 10);
}

/** Whether a change gives new contributions another split, and another plan. */
export const flagsOf = ({ funds = [] }: Change) =>
  ({
    change_Contribution_Allocation: funds.some(({ share }) => share !== undefined) ? 'Y' : 'N',
    changeReallocate_Plan: funds.some(({ next }) => next) ? 'Y' : 'N',
  }) as const;

/**
 * The key goes out as transType and the code beside it as changeMoneySelection. The letters
 * differ: kind A has code F, and kind R has code C.
 */
const selections: Record<PlanOrderKind, [code: MoneySelection, th: string, en: string]> = {
  A: ['F', 'เงินเข้าใหม่', 'Reallocation'],
  R: ['C', 'เงินปัจจุบัน', 'Rebalancing'],
  B: ['B', 'เงินเข้าใหม่และเงินปัจจุบัน', 'Rebalancing and Reallocation'],
};
/** Which money a plan order is for. */
export function kindOf({ funds: [fund] = [] }: Change): PlanOrderKind {
  // Only the first fund decides. With both plans it is B, with next alone A, and everything else
  // is R, a change without funds included.
  if (fund?.next && fund.current) return 'B';
  return fund?.next ? 'A' : 'R';
}

/**
 * Both spellings of the date are left out along with the common fields, because rowOf adds these
 * itself.
 */
type Details<Row extends PvdOrderRow> = Omit<Row, keyof PvdOrderRow | 'effectivedate' | 'effectiveDate'>;

/** The areas of the service: how their orders are called and numbered, and what they tell. */
const areas = {
  contributionRate: {
    names: ['CTR', 'เปลี่ยนอัตราเงินสะสม', 'Contribution Rate Change'],
    tell: ({ rate }: Membership, change: Change): Details<RateOrder> => ({
      currentRate: rate.current,
      newRate: change.rate ?? '',
    }),
  },
  rebalance: {
    names: ['PLN', 'สับเปลี่ยนแผนการลงทุน', 'Switching'],
    tell(_: Membership, change: Change): Details<PlanOrder> | undefined {
      const [fund] = change.funds ?? [];
      // The plan for new money goes first: an order of kind B tells next, and current is told only
      // when there is no next.
      const plan = fund?.next ?? fund?.current;
      if (!fund || !plan) return undefined;
      const [changeMoneySelection, th, en] = selections[kindOf(change)];
      return {
        ...mainFundNamed(fund.no),
        transType: kindOf(change),
        changeMoneySelection,
        changeMoneySelectionDesc_TH: th,
        changeMoneySelectionDesc_EN: en,
        changePlanCode: plan.code,
        changePlanDesc_TH: plan.th,
        changePlanDesc_EN: plan.en,
        subFundDetails: linesOf(shareLine, plan),
      };
    },
  },
  contributionAllocation: {
    names: ['ALC', 'กำหนดสัดส่วนเงินเข้ากองทุน', 'Contribution Allocation'],
    // A fund whose share isn't given is told with 0.
    tell: ({ unitholderId }: Membership, { funds = [] }: Change): Details<SplitOrder> => ({
      memberCode: unitholderId,
      changeContributionAllocationPortion: funds.map(({ no, share = 0, next }) => ({
        fund_Code: mainFundNamed(no).fund_Code,
        contribution_Allocation_Rate: share,
        changeReallocate_Plan: next ? 'Y' : 'N',
      })),
    }),
  },
  switchingFund: {
    names: ['TRF', 'โอนย้ายเงินระหว่างกองทุน', 'Transfer Between Funds'],
    tell(membership: Membership, change: Change): Details<TransferOrder> | undefined {
      const { move } = change;
      const source = membership.funds.find(({ no }) => no === move?.from);
      // The change is tried out with the same function that runFundOrders uses, so that the
      // amounts told are the difference between the fund before and after.
      const left = changed(membership, change).funds.find(({ no }) => no === move?.from);
      if (!move || !source || !left) return undefined;
      const [from, to] = [mainFundNamed(move.from), mainFundNamed(move.to)];
      // After minus before: a holding that falls from 5000 to 3000 is told as -2000, and one that
      // stays the same drops out. The total below turns the sign, so it reads 2000.
      const lines = source.holdings
        .map(({ no }) => ({ ...shareLine(no), subFund_TotalAmount: sum([worthAt(left, no), -worthAt(source, no)]) }))
        .filter(({ subFund_TotalAmount }) => subFund_TotalAmount);
      return {
        from_Fund_Name_TH: from.fund_Name_TH,
        from_Fund_Name_EN: from.fund_Name_EN,
        from_PlanCode: source.current?.code ?? '',
        from_SubFundDetails: lines,
        from_TotalAmount: -sum(lines.map(({ subFund_TotalAmount }) => subFund_TotalAmount)),
        to_Fund_Name_TH: to.fund_Name_TH,
        to_Fund_Name_EN: to.fund_Name_EN,
        to_ChangePlanCode: move.plan.code,
        to_SubFundDetails: linesOf(shareLine, move.plan),
        changeMoneyAll: move.amounts ? 'N' : 'Y',
        ...flagsOf(change),
      };
    },
  },
} as const;

/**
 * Shared by all memberships and areas, and starting again with the process. Past 9999 the number
 * just grows a digit longer.
 */
let count = 0;

/** Makes an order of a change. It waits for the day's run. */
export function placeOrder(membership: Membership, area: Area, change: Change, at = Date.now()) {
  const { names, tell } = areas[area];
  // The number is the prefix, six digits of year, month and day, and the counter: the seventh
  // order may end in 0007. Where tell finds nothing to say, the details are empty and the order is
  // placed all the same.
  const order: FundOrder = {
    area,
    no: names[0] + wallTime(at).slice(2, 10).replaceAll('-', '') + String(++count).padStart(4, '0'),
    at,
    state: 'waiting',
    effectiveDate: effectiveDateOf(at),
    change,
    details: tell(membership, change) ?? {},
  };
  // The newest goes first, and runFundOrders relies on that.
  membership.orders.unshift(order);
  return order;
}

export const waitingOrders = ({ orders }: Membership, area: Area) =>
  orders.filter((order) => order.area === area && order.state === 'waiting');

/** Another plan can also be taken back before it was confirmed. */
export const canCancel = ({ area, state }: FundOrder) =>
  state === 'waiting' || (area === 'rebalance' && state === 'unconfirmed');

/** The day's run does what waits, the oldest first. */
export function runFundOrders(membership: Membership) {
  // filter makes a new array, so reversing it leaves membership.orders as it is.
  for (const order of membership.orders.filter(({ state }) => state === 'waiting').reverse()) {
    // Written into the same object, so each change builds on the one before it and whoever holds
    // the membership sees the outcome.
    Object.assign(membership, changed(membership, order.change));
    order.state = 'done';
  }
}

/** How the app reads an order. Transfers spell their date in another way. */
export function rowOf({ area, no, at, state, effectiveDate, details }: FundOrder) {
  const [, th, en] = areas[area].names;
  const [transDate = '', time = ''] = wallTime(at).split('T');
  const row: PvdOrderRow = {
    transNo: no,
    transDate,
    transTime: time.slice(0, 8).replaceAll(':', ''),
    ...states[state],
    channelDesc: 'Mobile Application',
    transTypeDesc_TH: th,
    transTypeDesc_EN: en,
  };
  // The details come last and would win over a field of the same name; the type Details keeps the
  // common names out of them.
  return { ...row, [area === 'switchingFund' ? 'effectiveDate' : 'effectivedate']: effectiveDate, ...details };
}
