import { calendarDay, dayInDigits } from '@/shared/dates';
import type { OrderRow, OrdersOfYear, PlanOrder, RateOrder, SplitOrder, TransferOrder } from './pvdChanges';
import { pvdChangePaths } from './pvdPaths';
import { pvdRequest, pvdVerdict } from './pvdRequest';
import type { Id } from './types';

/** What members can order, by its area at the fund. */
export interface PvdOrders {
  contributionRate: RateOrder;
  rebalance: PlanOrder;
  contributionAllocation: SplitOrder;
  switchingFund: TransferOrder;
}
export type PvdArea = keyof PvdOrders;

/** How two of the lists want their page: as text. */
const pageAsText = { pageRow: '10', pageNo: '1', sortingNo: '1' };

/** Where each kind is listed, under which name, and what the question adds. */
const lists: Readonly<Record<PvdArea, readonly [path: string, rows: string, more?: Partial<OrdersOfYear>]>> = {
  contributionRate: [pvdChangePaths.contributionRate.inquiryChangeContributionRate, 'changeContributionRateDetails'],
  rebalance: [
    pvdChangePaths.rebalance.inquiryRebalanceAndReallocate,
    'inqRebalanceDetails',
    { transType: 'B', fund_No: '', ...pageAsText },
  ],
  contributionAllocation: [
    pvdChangePaths.contributionAllocation.inquiryChangeContributionAllocation,
    'changeContributionAllocationDetails',
    pageAsText,
  ],
  switchingFund: [pvdChangePaths.switchingFund.inquirySwitchingFund, 'inqSwitchingFundDetails', { transType: 'S' }],
};

export const isPending = ({ statusId }: Pick<OrderRow, 'statusId'>) => Number(statusId) === 1;
export const isCancelled = ({ statusId }: Pick<OrderRow, 'statusId'>) => Number(statusId) === 4;

/** "05/03/2020 09:30". On its way a time can lose the zeros it begins with. */
export function momentOf({ transDate, transTime }: Pick<OrderRow, 'transDate' | 'transTime'>) {
  const time = String(transTime ?? '');
  const [, hour, minute] = (time && /^(\d\d)(\d\d)\d\d$/.exec(time.padStart(6, '0'))) || [];
  return dayInDigits(transDate) + (hour ? ` ${hour}:${minute}` : '');
}

const today = () => calendarDay(new Date().toISOString());
/** This year by Thai clocks, as the fund counts. */
export const thisYear = () => Number(today().slice(0, 4));
/** The years of which an order can still wait: in January also the last one. */
export const recentYears = () => (today().slice(5, 7) === '01' ? [thisYear(), thisYear() - 1] : [thisYear()]);

/**
 * What the fund lists. Where there is nothing it may leave the list out: then its yes means an empty one, unless it has counted
 * some. Undefined when it could not say.
 */
export async function listed<Row>(path: string, fields: object, rows: string): Promise<Row[] | undefined> {
  type Listed = { data?: { inquiryResult?: { totalRecord?: Id } } & Record<string, unknown> };
  const answer = await pvdRequest<Listed>(path, fields);
  const { inquiryResult, [rows]: found } = answer.data ?? {};
  const isYes = pvdVerdict(answer);
  if (Array.isArray(found)) return isYes === false ? undefined : found;
  return isYes && !found && !Number(inquiryResult?.totalRecord ?? 0) ? [] : undefined;
}

/**
 * The orders of one kind and year in every state, the newest first; the fund lists ten at most. Undefined when it could not
 * say. That there are none counts once it has said so twice.
 */
export async function ordersOf<Area extends PvdArea>(area: Area, transYear = thisYear()) {
  const [path, rows, more] = lists[area];
  const fields: OrdersOfYear = {
    transYear: area === 'contributionRate' ? transYear : String(transYear),
    pageType: 'Y',
    pageRow: 10,
    pageNo: 1,
    sortingNo: 1,
    sortDirection: 'DESC',
    ...more,
  };
  const ask = () => listed<PvdOrders[Area]>(path, fields, rows);
  const found = await ask();
  return found?.length === 0 ? ask() : found;
}

/** The orders of the first of these years that has any. Undefined when it can't be read, or one before it. */
export async function firstOrders<Area extends PvdArea>(area: Area, years: readonly number[]) {
  for (const year of years) {
    const orders = await ordersOf(area, year);
    if (!orders) return undefined;
    if (orders.length > 0) return { year, orders };
  }
  return { year: years[0], orders: [] };
}

/** All orders of those years. Undefined when one of their lists can't be read. */
export async function recentOrders<Area extends PvdArea>(area: Area) {
  const all = await Promise.all(recentYears().map((year) => ordersOf(area, year)));
  return all.includes(undefined) ? undefined : (all.flat() as PvdOrders[Area][]);
}
