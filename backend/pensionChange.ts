import {
  type Change,
  type Holding,
  type MemberFund,
  type Membership,
  type Move,
  type Plan,
  satang,
  subFunds,
  sum,
  worthIn,
} from './pension.ts';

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

/** A part of some money. Its worth is exact, and the company's share of it follows from the member's. */
function partOf(all: Money, part: number, worth = satang(worthIn(all) * part)): Money {
  const some = money((each) => satang(all[each] * part));
  return { ...some, company: sum([worth, -some.member]) };
}
const less = (one: Money, other: Money) => money((each) => sum([one[each], -other[each]]));

/** Each sub-fund gets what is due up to it less what the ones before have got: so nothing is lost by rounding. */
function spread(all: Money, { mix }: Plan): Holding[] {
  let share = 0;
  return subFunds.map(({ no }) => {
    const before = partOf(all, share / 100);
    share = sum([share, mix[no] ?? 0]);
    return { no, ...less(partOf(all, share / 100), before) };
  });
}

function moved(funds: MemberFund[], { from, to, plan, amounts }: Move): MemberFund[] {
  const source = funds.find(({ no }) => no === from)?.holdings ?? [];
  const taken = (holding: Holding) => {
    const worth = worthIn(holding);
    const amount = amounts ? Math.min(amounts[holding.no] ?? 0, worth) : worth;
    return partOf(holding, amount / worth, amount);
  };
  const left = merged(source.map((holding) => ({ no: holding.no, ...less(holding, taken(holding)) })));
  const arriving = spread(together(source.map(taken)), plan);
  return funds.map((fund) => {
    const { no, holdings, current } = fund;
    if (no === from) return { ...fund, current: left.length ? current : undefined, holdings: left };
    if (no !== to) return fund;
    return { ...fund, current: current ?? plan, holdings: merged([...holdings, ...arriving]) };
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
