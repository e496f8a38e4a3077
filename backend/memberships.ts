import type { AssetPoint } from '../src/services/types.ts';
import {
  type Area,
  type Change,
  type FundOrder,
  type Holding,
  type MemberFund,
  type Membership,
  ownPlan,
  paidInto,
  plans,
  type SubFundNo,
  satang,
  states,
  sum,
  worthIn,
} from './pension.ts';
import { changed } from './pensionChange.ts';
import { effectiveDateOf, placeOrder } from './pensionOrders.ts';
import type { Person } from './person.ts';
import { wallTime } from './wallTime.ts';

/** The members of the provident fund: each shows another branch of the app. */

const whole: readonly Holding[] = [
  { no: 1, member: 422_900.18, company: 314_294, memberPaid: 401_000, companyPaid: 298_000 },
  { no: 2, member: 156_889.5, company: 114_100, memberPaid: 132_000, companyPaid: 96_000 },
  { no: 3, member: 156_414.5, company: 119_712.24, memberPaid: 127_000, companyPaid: 96_000 },
];
/** The same savings, or a part of them. */
const savings = (part = 1) =>
  whole.map(({ no, member, company, memberPaid, companyPaid }) => ({
    no,
    member: satang(member * part),
    company: satang(company * part),
    memberPaid: satang(memberPaid * part),
    companyPaid: satang(companyPaid * part),
  }));

const [low, careful, balanced, high, highest] = plans;
export const master = (part?: number): MemberFund => ({
  no: 101,
  current: balanced,
  next: balanced,
  share: 100,
  holdings: savings(part),
});
const inFocus = (no: SubFundNo, member: number, company: number): Holding => ({
  no,
  member,
  company,
  memberPaid: satang(member * 0.9),
  companyPaid: satang(company * 0.9),
});
/** A smaller second fund beside the first one. New contributions follow other plans than what is there. */
export const both = (share = 70): MemberFund[] => [
  { ...master(0.5), next: high, share },
  {
    no: 102,
    current: low,
    next: careful,
    share: 100 - share,
    holdings: [inFocus(1, 2100.4, 1400.35), inFocus(4, 3000, 2000)],
  },
];

export const member = (unitholderId: string, funds: MemberFund[], more: Partial<Membership> = {}): Membership => ({
  unitholderId,
  unitholderNo: `${unitholderId}-0157`,
  company: { th: 'บริษัท เดโม จำกัด', en: 'Demo Company Limited' },
  ytdReturn: 4.82,
  funds,
  rate: { current: 5, min: 2, max: 15 },
  orders: [],
  ...more,
});

export const nextMonth = () => ({ from: effectiveDateOf(), to: effectiveDateOf().replace(/01$/, '15') });

/** Orders of the past, each so many days ago: what was done has led to the rate of today. */
export function withPastRates(membership: Membership, past: [days: number, rate: number, state: FundOrder['state']][]) {
  for (const [days, rate, state] of past) {
    const order = placeOrder(membership, 'contributionRate', { rate }, Date.now() - days * 86_400_000);
    order.state = state;
    if (state === 'done') Object.assign(membership, changed(membership, order.change));
  }
  return membership;
}

/** An order of each kind that still waits. */
export function withWaitingOrders(membership: Membership) {
  placeOrder(membership, 'rebalance', { funds: [{ no: 101, next: highest }] });
  placeOrder(membership, 'rebalance', { funds: [{ no: 102, next: ownPlan({ 1: 50, 2: 25, 4: 25 }) }] });
  placeOrder(membership, 'contributionAllocation', {
    funds: [
      { no: 101, share: 50 },
      { no: 102, share: 50 },
    ],
  });
  placeOrder(membership, 'switchingFund', { move: { from: 102, to: 101, plan: high, amounts: { 4: 1000 } } });
  return membership;
}

/** Orders of each kind in every state, all of this year. Of transfers there are more than a list shows, and two of last year. */
export function withAllOrders(membership: Membership) {
  const newYear = Date.parse(`${wallTime().slice(0, 4)}-01-01T00:00:00+07:00`);
  const place = (area: Area, change: Change, state: string, at: number) => {
    placeOrder(membership, area, change, at).state = state as FundOrder['state'];
  };
  const everything: Change = { move: { from: 102, to: 101, plan: high } };
  const part: Change = { move: { from: 102, to: 101, plan: high, amounts: { 1: 1250.5, 4: 1000 } } };
  const split = [
    { no: 101, share: 60 },
    { no: 102, share: 40 },
  ] as const;
  const changes: [Area, ...Change[]][] = [
    ['contributionRate', { rate: 6 }],
    ['rebalance', { funds: [{ no: 101, next: highest }] }],
    ['contributionAllocation', { funds: [...split] }],
    ['switchingFund', part, everything],
  ];
  for (const days of [200, 100]) place('switchingFund', everything, 'done', newYear - days * 86_400_000);
  for (const [area, ...kinds] of changes) {
    const past = Array(area === 'switchingFund' ? 5 : 0).fill('done');
    const ends = [...past, ...Object.keys(states).reverse()];
    for (const [index, state] of ends.entries()) {
      const at = newYear + ((Date.now() - newYear) * (index + 1)) / (ends.length + 1);
      place(area, kinds[index % kinds.length] ?? {}, state, at);
    }
  }
  return membership;
}

/** Of those who are still to join, by their employee code. */
const memberships: Record<string, () => Membership> = {
  // Takes no change before the next month.
  1001: () => member('7981001', [master(0.08)], { opens: nextMonth() }),
  1002: () => {
    const membership = member('7981002', [master(0.23)]);
    placeOrder(membership, 'contributionRate', { rate: 7 });
    return membership;
  },
  1004: () => member('7981004', [master(0.31)]),
  1005: () => member('7981005', [master(0.12)]),
};
/** What waits for whoever has yet to join. */
export const membershipFor = (employeeCode: string) => memberships[employeeCode]?.();

const known = new WeakMap<Person, Membership>();

/** What somebody has in the fund. It changes with what they do. */
export function membershipOf(person: Person): Membership | undefined {
  if (!known.has(person) && person.providentFund) {
    const own = person.employeeCode ? memberships[person.employeeCode] : person.membership;
    known.set(person, own?.() ?? member(`79${person.id.slice(0, 5)}`, [master(0.3)]));
  }
  return known.get(person);
}

/** The value of everything, and what was paid for it. */
export function worthOf(person: Person) {
  const holdings = membershipOf(person)?.funds.flatMap(({ holdings: held }) => held) ?? [];
  return { totalAmount: sum(holdings.map(worthIn)), totalInvestAmount: sum(holdings.map(paidInto)) };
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
