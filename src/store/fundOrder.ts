import type { Fund } from '@/services/types';
import { CheckIsIpoFund } from '@/shared/fundDates';

export type ReturnField = 'returnytd' | 'return12m' | 'return03y' | 'return05y' | 'returnsin';

/** The return that a period of the fund list stands for. */
export const getFundReturnColumn = (period: number): ReturnField =>
  (['returnytd', 'return12m', 'return03y', 'return05y'] as const)[period - 1] ?? 'returnsin';

/** All lists one after the other, each entry once, at its first place. */
export const mergeCollection = <Item>(...lists: readonly Item[][]) => [...new Set(([] as Item[]).concat(...lists))];

/** A sorted copy. What has no value comes last, and equals keep their order. */
export function sorted(funds: readonly Fund[], rank: (fund: Fund) => number | string | undefined) {
  return funds
    .map((fund) => ({ fund, value: rank(fund) }))
    .sort(({ value: one }, { value: other }) => {
      if (one === undefined || other === undefined) return Number(one === undefined) - Number(other === undefined);
      return Number(one > other) - Number(one < other);
    })
    .map(({ fund }) => fund);
}

export const isRecommended = ({ recommend }: Fund) => Number(recommend) === 1;

/** Open offerings, the recommended ones leading, then the other lists. */
function offeringsFirst(funds: readonly Fund[], ...rest: Fund[][]) {
  const open = funds.filter((fund) => CheckIsIpoFund(fund.ipo_started_date, fund.ipo_ended_date));
  return mergeCollection(open.filter(isRecommended), open, ...rest);
}
const byReturn = (funds: readonly Fund[], field: ReturnField) =>
  sorted(
    funds.filter((fund) => fund[field] != null),
    (fund) => -Number(fund[field]),
  );
const withoutReturn = (funds: readonly Fund[], field: ReturnField) => funds.filter((fund) => fund[field] == null);
const byCode = (funds: readonly Fund[]) => sorted(funds, (fund) => fund.fund_code?.[0]?.toLowerCase());

/** Offerings, the highest return, what is recommended without one, and the rest by its code. */
export function orderFunds(funds: readonly Fund[], field: ReturnField) {
  const others = withoutReturn(funds, field);
  return offeringsFirst(funds, byReturn(funds, field), others.filter(isRecommended), byCode(others));
}

/** Found funds: here a recommendation counts more than a return. */
export const catalogueOrder = (funds: readonly Fund[]) =>
  offeringsFirst(
    funds,
    funds.filter(isRecommended),
    byReturn(funds, 'return03y'),
    sorted(withoutReturn(funds, 'return03y'), (fund) => fund.Fund_Code),
  );

/** The funds that an article is about. */
export function sortRelatedFunds(funds: readonly Fund[]) {
  const offered = funds.filter(({ ipo_status }) => Number(ipo_status) === 1);
  return mergeCollection(
    offered.filter(isRecommended),
    offered,
    funds.filter(isRecommended),
    byReturn(funds, 'return12m'),
    sorted(funds, (fund) => fund.Fund_Code),
  );
}

/** What a held fund can be switched into: the highest return of the period first, then the others by their code. */
export function sortFundsResult(funds: readonly Fund[], period: number) {
  const active = funds.filter((fund) => fund.active === true);
  const field = getFundReturnColumn(period);
  return mergeCollection(
    byReturn(active, field),
    sorted(withoutReturn(active, field), (fund) => fund.Fund_Code),
  );
}

/** The four that the service names first, by their return of a year. One that has none yet leads them. */
export const topPerformers = (funds: readonly Fund[]) =>
  sorted(funds.slice(0, 4), ({ return12m }) => -(return12m ?? Infinity));

/** The oldest fund first. */
export const inceptionOrder = (funds: readonly Fund[]) =>
  sorted(funds, ({ inception_date }) => (inception_date ? Date.parse(inception_date) : undefined));

/** The fund list in one of its modes: 1 all, 2 recommended, 3 up to the customer's own risk level. */
export function sortingFundsListByRules(funds: readonly Fund[], mode: number, period: number, riskLevel: number) {
  if (mode === 2) return funds.some(isRecommended) ? offeringsFirst(funds, byCode(funds)) : [];
  const ordered = orderFunds(funds, getFundReturnColumn(period));
  return mode === 3 ? ordered.filter((fund) => fund.risk_level <= riskLevel) : ordered;
}
