import { calendarDay, dayInDigits } from '@/shared/dates';
import { asUnfound, isUnfound } from '../answer';
import { statusOf } from '../http';
import { pvdChangePaths } from '../paths/pvdPaths';
import type { Id, PvdCheck } from '../types';
import { FundRefusal } from './askFund';
import type { OrdersOfYear, PlanOrder, PvdOrderRow, RateOrder, SplitOrder, TransferOrder } from './pvdChanges';
import { type PvdAnswer, pvdRequest, pvdVerdict } from './pvdRequest';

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

export const isPending = ({ statusId }: Pick<PvdOrderRow, 'statusId'>) => Number(statusId) === 1;
export const isRefused = ({ statusId }: Pick<PvdOrderRow, 'statusId'>) => Number(statusId) === 2;
export const isCancelled = ({ statusId }: Pick<PvdOrderRow, 'statusId'>) => Number(statusId) === 4;

/** "05/03/2020 09:30". On its way a time can lose the zeros it begins with. */
export function momentOf({ transDate, transTime }: Pick<PvdOrderRow, 'transDate' | 'transTime'>) {
  const time = String(transTime ?? '');
  const [, hour, minute] = (time && /^(\d\d)(\d\d)\d\d$/.exec(time.padStart(6, '0'))) || [];
  return dayInDigits(transDate) + (hour ? ` ${hour}:${minute}` : '');
}

const today = () => calendarDay(new Date().toISOString());
/** This year by Thai clocks, as the fund counts. */
export const thisYear = () => Number(today().slice(0, 4));
/** The years of which an order can still wait: in January also the last one. */
export const recentYears = () => (today().slice(5, 7) === '01' ? [thisYear(), thisYear() - 1] : [thisYear()]);

type Count = Partial<Record<'totalRecord' | 'totalPage', Id>>;
type Inquiry = { data?: Partial<PvdCheck> & { inquiryResult?: Count | null } & Record<string, unknown> };

/** Whether what an answer lacks isn't there: it is a plain yes, or 404. */
const tellsNone = (answer: PvdAnswer<Inquiry>) =>
  [statusOf(answer), Number(answer.value)].includes(404) || pvdVerdict(answer) === true;

/**
 * What the fund lists. Where there is nothing it may leave the list out, or know of none: `isUnfound` tells that from an empty
 * one. That there is nothing counts once it has said so twice. Undefined when it could not say, or has counted some.
 */
export async function listed<Row>(path: string, fields: object, rows: string): Promise<Row[] | undefined> {
  const ask = async () => {
    const answer = await pvdRequest<Inquiry>(path, fields);
    const { inquiryResult, [rows]: found } = answer.data ?? {};
    if (Array.isArray(found) && pvdVerdict(answer) !== false) return found as Row[];
    const isEmpty = [found || []].flat().length === 0 && !Number(inquiryResult?.totalRecord ?? 0);
    return isEmpty && tellsNone(answer) ? asUnfound<Row>([]) : undefined;
  };
  const found = await ask();
  return found?.length === 0 ? ask() : found;
}

/**
 * How many orders wait. Where there are none the fund may leave out their count: that, too, counts once it has said so twice.
 * Throws a `FundRefusal` when it says no, and another error when there is no answer that could be used.
 */
export async function countWaiting(path: string, fields?: object): Promise<Count> {
  const ask = async (): Promise<Count | undefined> => {
    const answer = await pvdRequest<Inquiry>(path, fields);
    const { inquiryResult, errorDetails, ...lists } = answer.data ?? {};
    const isNo = pvdVerdict(answer) === false;
    if (isNo && errorDetails?.[0]) throw new FundRefusal(errorDetails[0], answer.data);
    if (!isNo && inquiryResult && (inquiryResult.totalRecord ?? null) !== null) return inquiryResult;
    if (!tellsNone(answer)) throw new Error(`No usable answer from ${path}`);
    const totalRecord = Object.values(lists).filter(Array.isArray).flat().length;
    return totalRecord ? { totalRecord } : undefined;
  };
  return (await ask()) ?? (await ask()) ?? { totalRecord: 0 };
}

/**
 * The orders of one kind and year in every state, the newest first; the fund lists ten at most. Undefined when it could not
 * say.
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
  return listed<PvdOrders[Area]>(path, fields, rows);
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

/** All orders of those years. Undefined when one of their lists can't be read; unfound when one of them is. */
export async function recentOrders<Area extends PvdArea>(area: Area) {
  const all = await Promise.all(recentYears().map((year) => ordersOf(area, year)));
  if (all.includes(undefined)) return undefined;
  const orders = all.flat() as PvdOrders[Area][];
  return all.some(isUnfound) ? asUnfound(orders) : orders;
}
