import {
  type HeldFund,
  type Holding,
  type MainFundNo,
  type Membership,
  type Plan,
  type SubFundNo,
  satang,
  subFunds,
  sum,
  worthIn,
} from './pension.ts';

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
  funds?: (Pick<HeldFund, 'no'> & Partial<Pick<HeldFund, 'current' | 'next' | 'share'>>)[];
}

const parts = ['member', 'company', 'memberPaid', 'companyPaid'] as const;
type Money = Pick<Holding, (typeof parts)[number]>;
const money = (amountOf: (part: (typeof parts)[number]) => number) =>
  Object.fromEntries(parts.map((part) => [part, amountOf(part)])) as unknown as Money;
const together = (all: readonly Money[]) => money((part) => sum(all.map((each) => each[part])));

/** Adds up what lies in the same sub-fund. */
const merged = (all: readonly Holding[]) =>
  subFunds
    .map(({ no }) => ({ no, ...together(all.filter((each) => each.no === no)) }))
    .filter((holding) => worthIn(holding) > 0);

/** Each sub-fund gets what is due up to it less what the ones before have got: so nothing is lost by rounding. */
function spread(all: Money, { mix }: Plan): Holding[] {
  const upTo = (share: number) => money((part) => Math.round(all[part] * share) / 100);
  let share = 0;
  return subFunds.map(({ no }) => {
    const before = upTo(share);
    share = sum([share, mix[no] ?? 0]);
    const after = upTo(share);
    return { no, ...money((part) => sum([after[part], -before[part]])) };
  });
}

/** An amount from a sub-fund is taken from the member's part and the company's alike. */
function take(holding: Holding, amount: number): Holding {
  const part = amount / worthIn(holding);
  const taken = money((each) => satang(holding[each] * part));
  return { ...taken, no: holding.no, company: sum([amount, -taken.member]) };
}

function moved(funds: HeldFund[], { from, to, plan, amounts }: Move): HeldFund[] {
  const leaving = (funds.find(({ no }) => no === from)?.holdings ?? []).map((holding) => {
    const worth = worthIn(holding);
    return take(holding, amounts ? Math.min(amounts[holding.no] ?? 0, worth) : worth);
  });
  const gone = leaving.map((each) => ({ no: each.no, ...money((part) => -each[part]) }));
  return funds.map((fund) => {
    const { no, holdings, current } = fund;
    if (no === to)
      return { ...fund, current: current ?? plan, holdings: merged([...holdings, ...spread(together(leaving), plan)]) };
    if (no !== from) return fund;
    const left = merged([...holdings, ...gone]);
    return { ...fund, current: left.length ? current : undefined, holdings: left };
  });
}

/** What a membership becomes by a change. Previews show it, and the day's run keeps it. */
export function changed({ rate, funds }: Membership, change: Change): Pick<Membership, 'rate' | 'funds'> {
  const now = change.move ? moved(funds, change.move) : funds;
  return {
    rate: { ...rate, current: change.rate ?? rate.current },
    funds: now.map((fund) => {
      const more = change.funds?.find(({ no }) => no === fund.no);
      const holdings = more?.current ? merged(spread(together(fund.holdings), more.current)) : fund.holdings;
      return { ...fund, ...more, holdings };
    }),
  };
}
