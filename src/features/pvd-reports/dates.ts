import type { HalfYear } from '@/services/pvd/pvdReports';
import { monthLookup } from '@/shared/dates';

/** How reports write days: people read one in the years of their language, the fund always in the same. */

const year = (of: number, isThai: boolean) => String(isThai ? of + 543 : of);

/** "29/2/2024" or "29/2/2567": the day has two digits, the month as many as it needs. */
export const shownDay = (date: Date, isThai: boolean) =>
  [String(date.getDate()).padStart(2, '0'), date.getMonth() + 1, year(date.getFullYear(), isThai)].join('/');

/** "20240229" */
export const sentDay = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0')).join('');

/** The years of which there are statements, in the order in which the fund names them. */
export const yearsOf = (halves: readonly HalfYear[], isThai: boolean) =>
  [...new Set(halves.map((each) => Number(each.year)))].map((each) => ({
    code: String(each),
    value: year(each, isThai),
  }));

/** Statements are made in June and December, be it "06" or 6. */
export const monthsOf = (halves: readonly HalfYear[], ofYear?: string) =>
  halves
    .filter((each) => Number(each.year) === Number(ofYear) && [6, 12].includes(Number(each.month)))
    .map(({ month }) => ({ code: String(Number(month)), value: monthLookup(Number(month) - 1) }));
