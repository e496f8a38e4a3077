import type { ShareLine } from '../src/services/pvd/pvdChanges.ts';
import type { PvdMainFund, PvdPortfolio } from '../src/services/types.ts';

/** What members of the provident fund can hold and have changed. All figures are in baht, to the satang, and every sum adds up. */

/** Into which the main funds invest. */
export const subFunds = [
  { no: 1, code: 'VPF FIXED', th: 'ตราสารหนี้', en: 'Fixed Income', nav: 14.2871 },
  { no: 2, code: 'VPF THAIEQ', th: 'หุ้นไทย', en: 'Thai Equity', nav: 21.0394 },
  { no: 3, code: 'VPF GLOBAL', th: 'หุ้นต่างประเทศ', en: 'Global Equity', nav: 17.552 },
  { no: 4, code: 'VPF MONEY', th: 'ตลาดเงิน', en: 'Money Market', nav: 11.0873 },
] as const;
export type SubFundNo = (typeof subFunds)[number]['no'];
const subFund = (no: number) => subFunds.find((each) => each.no === no) ?? subFunds[0];

/** An employer's money goes into one of these, or into both. */
export const mainFunds = [
  { no: 101, code: 'VPF MASTER', th: 'กองทุนสำรองเลี้ยงชีพ วาร์เนล มาสเตอร์ พูล', en: 'Varnel Master Pooled Provident Fund' },
  { no: 102, code: 'VPF FOCUS', th: 'กองทุนสำรองเลี้ยงชีพ วาร์เนล โฟกัส', en: 'Varnel Focus Provident Fund' },
] as const;
export type MainFundNo = (typeof mainFunds)[number]['no'];

/** All members of the demo's employer together. */
export const community = { members: 1284, value: 486_210_552.75 };

/** How a plan spreads the money of one main fund, in percent. */
export interface Plan {
  id: number;
  code: string;
  th: string;
  en: string;
  mix: Partial<Record<SubFundNo, number>>;
}
export const plans = [
  { id: 1, code: 'P1', th: 'ความเสี่ยงต่ำ', en: 'Low Risk', mix: { 4: 60, 1: 40 } },
  { id: 2, code: 'P2', th: 'ความเสี่ยงปานกลางค่อนข้างต่ำ', en: 'Moderately Low Risk', mix: { 1: 80, 2: 20 } },
  { id: 3, code: 'P3', th: 'ความเสี่ยงปานกลาง', en: 'Moderate Risk', mix: { 1: 60, 2: 20, 3: 20 } },
  { id: 4, code: 'P4', th: 'ความเสี่ยงสูง', en: 'High Risk', mix: { 1: 30, 2: 35, 3: 35 } },
  { id: 5, code: 'P5', th: 'ความเสี่ยงสูงมาก', en: 'Very High Risk', mix: { 2: 45, 3: 55 } },
] as const satisfies readonly Plan[];
/** The percentages of a member's own. */
export const ownPlan = (mix: Plan['mix']): Plan => ({ id: -1, code: 'DIY', th: 'DIY', en: 'DIY', mix });

/** What lies in a sub-fund: the parts of member and company, at today's value and as they were paid in. */
export interface Holding {
  no: SubFundNo;
  member: number;
  company: number;
  memberPaid: number;
  companyPaid: number;
}

/** The first and the last day on which something can be changed. */
export interface Period {
  from: string;
  to: string;
}

export interface MemberFund {
  no: MainFundNo;
  /** The plan of what is there, and that of what comes in. None where nothing has ever come in. */
  current?: Plan;
  next?: Plan;
  /** The share of new contributions, in percent. */
  share: number;
  holdings: Holding[];
  /** Outside these days, what is there keeps its plan. */
  rebalances?: Period;
}

/** Money leaves one main fund for the other: so much of each sub-fund, or everything. */
export interface Move {
  from: MainFundNo;
  to: MainFundNo;
  /** How it is spread there. What lies there already stays as it is. */
  plan: Plan;
  amounts?: Partial<Record<SubFundNo, number>>;
}

/** What an order changes in a membership. */
export interface Change {
  rate?: number;
  move?: Move;
  funds?: (Pick<MemberFund, 'no'> & Partial<Pick<MemberFund, 'current' | 'next' | 'share'>>)[];
}

/** What members can have changed, as the service names it. */
export type Area = 'contributionRate' | 'rebalance' | 'contributionAllocation' | 'switchingFund';

/** The day's run does what is `waiting`. */
export const states = {
  unconfirmed: { statusId: 0, statusDesc_TH: 'รอยืนยัน', statusDesc_EN: 'Pending Confirm' },
  waiting: { statusId: 1, statusDesc_TH: 'รออนุมัติ', statusDesc_EN: 'Pending Approve' },
  refused: { statusId: 2, statusDesc_TH: 'ไม่อนุมัติ', statusDesc_EN: 'Rejected' },
  approved: { statusId: 3, statusDesc_TH: 'อนุมัติ', statusDesc_EN: 'Approved' },
  cancelled: { statusId: 4, statusDesc_TH: 'ยกเลิก', statusDesc_EN: 'Cancel' },
  done: { statusId: 5, statusDesc_TH: 'สำเร็จ', statusDesc_EN: 'Completed' },
  underWay: { statusId: 6, statusDesc_TH: 'กำลังดำเนินการ', statusDesc_EN: 'In Progress' },
};

/** What members have ordered to be changed, and what has become of it. */
export interface FundOrder {
  area: Area;
  no: string;
  at: number;
  state: keyof typeof states;
  effectiveDate: string;
  change: Change;
  /** What the orders of its area tell of it, as things stood when it was made. */
  details: object;
}

export interface Membership {
  /** How the fund calls its member, and the number of the membership. */
  unitholderId: string;
  unitholderNo: string;
  company: { th: string; en: string };
  ytdReturn: number;
  funds: MemberFund[];
  /** What the member pays in, in percent of the salary, and between which rates they may choose. */
  rate: { current: number; min: number; max: number };
  /** Outside these days nothing can be changed. */
  opens?: Period;
  /** The employer allows one fund at a time: it is left as a whole, and new contributions follow the money. */
  oneFundOnly?: true;
  /** No transfer brings a new split of contributions with it. */
  keepsSplit?: true;
  /** The oldest of their statements can't be made. */
  lacksStatement?: true;
  /** The newest first. */
  orders: FundOrder[];
}

export const satang = (amount: number) => Math.round(amount * 100) / 100;
export const sum = (amounts: readonly number[]) =>
  amounts.reduce((total, amount) => total + Math.round(amount * 100), 0) / 100;
export const worthIn = ({ member: own, company }: Pick<Holding, 'member' | 'company'>) => sum([own, company]);
export const paidInto = ({ memberPaid, companyPaid }: Holding) => sum([memberPaid, companyPaid]);
export const fundWorth = ({ holdings }: MemberFund) => sum(holdings.map(worthIn));
/** What lies in one sub-fund of it. */
export const worthAt = ({ holdings }: MemberFund, subFundNo: SubFundNo) =>
  sum(holdings.filter(({ no }) => no === subFundNo).map(worthIn));
export const percent = (part: number, all: number) => (all ? satang((part / all) * 100) : 0);

/** How the app reads the name of a main fund … */
export function mainFundNamed(no: MainFundNo): PvdMainFund {
  const { code, th, en } = mainFunds.find((each) => each.no === no) ?? mainFunds[0];
  return { fund_No: no, fund_Code: code, fund_Name_TH: th, fund_Name_EN: en };
}
/** … that of a sub-fund, with its share of a plan … */
export function shareLine(no: SubFundNo, plan?: Plan): ShareLine {
  const { code, th, en } = subFund(no);
  return {
    subFund_No: no,
    subFund_Code: code,
    subFund_Name_TH: th,
    subFund_Name_EN: en,
    subFund_InvestPercent: plan?.mix[no] ?? 0,
  };
}
/** … and a whole plan, without the sub-funds that get nothing. */
export const linesOf = <Line>(tell: (no: SubFundNo, plan?: Plan) => Line, plan?: Plan) =>
  subFunds.filter(({ no }) => plan?.mix[no]).map(({ no }) => tell(no, plan));

/** How the portfolio of the app reads it. */
export function portfolioOf({ funds, company, ytdReturn }: Membership): Required<PvdPortfolio> {
  const all = funds.flatMap(({ holdings }) => holdings);
  const totalAmount = sum(all.map(worthIn));
  return {
    invName_TH: company.th,
    invName_EN: company.en,
    totalAmount,
    totalContribAmt: sum(all.map((each) => each.company)),
    totalCollectAmt: sum(all.map((each) => each.member)),
    totalPrnAmt: totalAmount,
    totalBnfAmt: satang(totalAmount - sum(all.map(paidInto))),
    ytdReturn,
    policy_Current: funds.flatMap((fund) =>
      fund.holdings.map((holding) => ({
        fund_No: fund.no,
        ...shareLine(holding.no, fund.current),
        subFund_CurrentPercent: percent(worthIn(holding), fundWorth(fund)),
        totalAmount: worthIn(holding),
        totalPrnAmt: worthIn(holding),
        totalBnfAmt: satang(worthIn(holding) - paidInto(holding)),
        prnCollectTotal: holding.memberPaid,
        prnContribTotal: holding.companyPaid,
        navPerUnit: subFund(holding.no).nav,
      })),
    ),
    policy_New: funds.flatMap(({ no: fund_No, next }) =>
      linesOf(shareLine, next).map((line) => ({ fund_No, ...line })),
    ),
    planDetails: funds.map((fund) => {
      const { no, current, next, share } = fund;
      return {
        fund_No: no,
        fund_Code: mainFundNamed(no).fund_Code,
        planCode_Current_TH: current?.code ?? '-',
        planCode_Current_EN: current?.code ?? '-',
        planName_Current_TH: current?.th ?? '-',
        planName_Current_EN: current?.en ?? '-',
        fund_InvestPercent_Current: percent(fundWorth(fund), totalAmount),
        planCode_New_TH: next?.code ?? '-',
        planCode_New_EN: next?.code ?? '-',
        planName_New_TH: next?.th ?? '-',
        planName_New_EN: next?.en ?? '-',
        fund_InvestPercent_New: share,
        totalAmount: fundWorth(fund),
      };
    }),
  };
}
