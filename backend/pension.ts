import type { AssetPoint, PvdPortfolio } from '../src/services/types.ts';
import type { Person } from './people.ts';

/** What members of the provident fund hold. All figures are in baht, to the satang, and every sum adds up. */

/** Into which the main funds invest. */
export const subFunds = [
  { no: 1, code: 'VPF FIXED', th: 'ตราสารหนี้', en: 'Fixed Income', nav: 14.2871 },
  { no: 2, code: 'VPF THAIEQ', th: 'หุ้นไทย', en: 'Thai Equity', nav: 21.0394 },
  { no: 3, code: 'VPF GLOBAL', th: 'หุ้นต่างประเทศ', en: 'Global Equity', nav: 17.552 },
  { no: 4, code: 'VPF MONEY', th: 'ตลาดเงิน', en: 'Money Market', nav: 11.0873 },
] as const;
export type SubFundNo = (typeof subFunds)[number]['no'];
export const subFund = (no: number) => subFunds.find((each) => each.no === no) ?? subFunds[0];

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
  /** Whom it suits. */
  level: 1 | 2 | 3 | 4 | 5;
  mix: Partial<Record<SubFundNo, number>>;
}
export const plans: readonly Plan[] = [
  { id: 1, code: 'P1', th: 'ความเสี่ยงต่ำ', en: 'Low Risk', level: 1, mix: { 4: 60, 1: 40 } },
  { id: 2, code: 'P2', th: 'ความเสี่ยงปานกลางค่อนข้างต่ำ', en: 'Moderately Low Risk', level: 2, mix: { 1: 80, 2: 20 } },
  { id: 3, code: 'P3', th: 'ความเสี่ยงปานกลาง', en: 'Moderate Risk', level: 3, mix: { 1: 60, 2: 20, 3: 20 } },
  { id: 4, code: 'P4', th: 'ความเสี่ยงสูง', en: 'High Risk', level: 4, mix: { 1: 30, 2: 35, 3: 35 } },
  { id: 5, code: 'P5', th: 'ความเสี่ยงสูงมาก', en: 'Very High Risk', level: 5, mix: { 2: 45, 3: 55 } },
];
export const planOf = (id?: number) => plans.find((each) => each.id === id);

/** What lies in a sub-fund: the parts of member and company, at today's value and as they were paid in. */
export interface Holding {
  no: SubFundNo;
  member: number;
  company: number;
  memberPaid: number;
  companyPaid: number;
}

export interface HeldFund {
  no: MainFundNo;
  /** The plan of what is there, and that of what comes in. None where nothing has ever come in. */
  current?: number;
  next?: number;
  /** The share of new contributions, in percent. */
  share: number;
  holdings: Holding[];
}

export interface Membership {
  /** How the fund calls its member, and the number of the membership. */
  unitholderId: string;
  unitholderNo: string;
  company: { th: string; en: string };
  ytdReturn: number;
  funds: HeldFund[];
  /** What the member pays in, in percent of the salary, and between which rates they may choose. */
  rate: { current: number; min: number; max: number };
  /** Outside these days nothing can be changed. */
  opens?: { from: string; to: string };
  /** Changes of the rate that wait for their day. */
  pendingRates: number;
}

const satang = (amount: number) => Math.round(amount * 100) / 100;

const whole: readonly Holding[] = [
  { no: 1, member: 422_900.18, company: 314_294, memberPaid: 401_000, companyPaid: 298_000 },
  { no: 2, member: 156_889.5, company: 114_100, memberPaid: 132_000, companyPaid: 96_000 },
  { no: 3, member: 156_414.5, company: 119_712.24, memberPaid: 127_000, companyPaid: 96_000 },
];
/** The same savings, or a part of them. */
const savings = (part = 1) =>
  whole.map(({ no, ...amounts }) => ({
    no,
    ...(Object.fromEntries(Object.entries(amounts).map(([name, amount]) => [name, satang(amount * part)])) as Omit<
      Holding,
      'no'
    >),
  }));

const demoCompany = { th: 'บริษัท เดโม จำกัด', en: 'Demo Company Limited' };
const master = (part?: number): HeldFund => ({ no: 101, current: 3, next: 3, share: 100, holdings: savings(part) });

export const firstOfNextMonth = (now = new Date()) =>
  new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, 1)).toISOString().slice(0, 10);

/**
 * By first name; who is still to join by their employee code. Anan's employer offers a second fund, into which nothing has come
 * yet.
 */
const memberships: Record<string, () => Membership> = {
  Anan: () =>
    member('7981204', [
      { ...master(), share: 100 },
      { no: 102, share: 0, holdings: [] },
    ]),
  Ploy: () => member('7981311', [master()]),
  Gan: () => member('7982001', [master(0.42)]),
  Hansa: () => member('7982004', [master(0.17)]),
  Pakorn: () => member('7981420', [master(0.6)]),
  // Takes no change before the next month.
  1001: () => ({
    ...member('7981001', [master(0.08)]),
    opens: { from: firstOfNextMonth(), to: firstOfNextMonth().replace(/01$/, '15') },
  }),
  1002: () => ({ ...member('7981002', [master(0.23)]), pendingRates: 1 }),
  1004: () => member('7981004', [master(0.31)]),
  1005: () => member('7981005', [master(0.12)]),
};
/** What waits for whoever has yet to join. */
export const membershipFor = (employeeCode: string) => memberships[employeeCode]?.();

const member = (unitholderId: string, funds: HeldFund[]): Membership => ({
  unitholderId,
  unitholderNo: `${unitholderId}-0157`,
  company: demoCompany,
  ytdReturn: 4.82,
  funds,
  rate: { current: 5, min: 2, max: 15 },
  pendingRates: 0,
});

const known = new WeakMap<Person, Membership>();

/** What somebody has in the fund. It changes with what they do. */
export function membershipOf(person: Person): Membership | undefined {
  if (!known.has(person) && person.providentFund) {
    const own = memberships[person.employeeCode ?? person.firstName];
    known.set(person, own?.() ?? member(`79${person.id.slice(0, 5)}`, [master(0.3)]));
  }
  return known.get(person);
}

export const sum = (amounts: readonly number[]) =>
  amounts.reduce((total, amount) => total + Math.round(amount * 100), 0) / 100;
export const worthIn = ({ member: own, company }: Holding) => sum([own, company]);
export const paidInto = ({ memberPaid, companyPaid }: Holding) => sum([memberPaid, companyPaid]);

/** The value of everything, and what was paid for it. */
export function worthOf(person: Person) {
  const holdings = membershipOf(person)?.funds.flatMap(({ holdings: held }) => held) ?? [];
  return { totalAmount: sum(holdings.map(worthIn)), totalInvestAmount: sum(holdings.map(paidInto)) };
}

const percent = (part: number, all: number) => (all ? satang((part / all) * 100) : 0);

/** How the portfolio of the app reads it. */
export function portfolioOf({ funds, company, ytdReturn }: Membership): PvdPortfolio {
  const all = funds.flatMap(({ holdings }) => holdings);
  const totalAmount = sum(all.map(worthIn));
  const line = (fund_No: number, no: number, subFund_InvestPercent: number) => {
    const { code, th, en } = subFund(no);
    return {
      fund_No,
      subFund_No: no,
      subFund_Code: code,
      subFund_Name_TH: th,
      subFund_Name_EN: en,
      subFund_InvestPercent,
    };
  };
  return {
    invName_TH: company.th,
    invName_EN: company.en,
    totalAmount,
    totalContribAmt: sum(all.map((each) => each.company)),
    totalCollectAmt: sum(all.map((each) => each.member)),
    totalPrnAmt: totalAmount,
    totalBnfAmt: satang(totalAmount - sum(all.map(paidInto))),
    ytdReturn,
    policy_Current: funds.flatMap(({ no: fund_No, current, holdings }) => {
      const inFund = sum(holdings.map(worthIn));
      return holdings.map((holding) => ({
        ...line(fund_No, holding.no, planOf(current)?.mix[holding.no] ?? 0),
        subFund_CurrentPercent: percent(worthIn(holding), inFund),
        totalAmount: worthIn(holding),
        totalPrnAmt: worthIn(holding),
        totalBnfAmt: satang(worthIn(holding) - paidInto(holding)),
        prnCollectTotal: holding.memberPaid,
        prnContribTotal: holding.companyPaid,
        navPerUnit: subFund(holding.no).nav,
      }));
    }),
    policy_New: funds.flatMap(({ no: fund_No, next }) =>
      Object.entries(planOf(next)?.mix ?? {}).map(([no, share]) => line(fund_No, Number(no), share)),
    ),
    planDetails: funds.map(({ no, current, next, share, holdings }) => {
      const [now, later] = [planOf(current), planOf(next)];
      return {
        fund_No: no,
        fund_Code: mainFunds.find((each) => each.no === no)?.code ?? '',
        planCode_Current_TH: now?.code ?? '-',
        planCode_Current_EN: now?.code ?? '-',
        planName_Current_TH: now?.th ?? '-',
        planName_Current_EN: now?.en ?? '-',
        fund_InvestPercent_Current: percent(sum(holdings.map(worthIn)), totalAmount),
        planCode_New_TH: later?.code ?? '-',
        planCode_New_EN: later?.code ?? '-',
        planName_New_TH: later?.th ?? '-',
        planName_New_EN: later?.en ?? '-',
        fund_InvestPercent_New: share,
        totalAmount: sum(holdings.map(worthIn)),
      };
    }),
  };
}

/** The value at the end of each of the last 36 months, up to today's. */
export function historyOf(person: Person, now = new Date()): AssetPoint[] {
  const { totalAmount } = worthOf(person);
  return Array.from({ length: 36 }, (_, index) => {
    const back = 35 - index;
    const month = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - back + 1, 0));
    const asofDate = (back ? month : now).toISOString().slice(0, 10);
    // Contributions come in each month; the markets go up and down.
    const grown = 1 - back * 0.0185 + Math.sin(index * 0.9) * 0.012 * Math.min(1, back);
    return { asofDate, totalAmount: satang(totalAmount * grown) };
  });
}
