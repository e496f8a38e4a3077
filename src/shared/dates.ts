import { language } from './language';

/** Written by hand: the first file of the browser build reads this one, and a library of dates would weigh more than all of it. */
const months = {
  english: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
  thai: [
    'มกราคม',
    'กุมภาพันธ์',
    'มีนาคม',
    'เมษายน',
    'พฤษภาคม',
    'มิถุนายน',
    'กรกฎาคม',
    'สิงหาคม',
    'กันยายน',
    'ตุลาคม',
    'พฤศจิกายน',
    'ธันวาคม',
  ],
};

/** The name of a month, 0 to 11, in the chosen language; or the number of a name in either language, -1 if it is none. */
export function monthLookup(month: number): string | undefined;
export function monthLookup(name: string): number;
export function monthLookup(month: number | string) {
  if (typeof month === 'number') return months[language()][month];
  if (typeof month === 'string') return Math.max(months.thai.indexOf(month), months.english.indexOf(month));
}

/** A year above 2300 is a Buddhist one. The year alone decides, whatever the language. */
export const gregorianYear = (year: number) => (year > 2300 ? year - 543 : year);

/** The start of a day written as "2020-03-05", on the phone's own calendar. */
export function dayFromIso(iso: string) {
  const [year = Number.NaN, month = Number.NaN, day = Number.NaN] = iso.split('-').map(Number);
  return new Date(year, month - 1, day);
}

/** "05 March 2020" or "05 มีนาคม 2563" as "2020-03-05"; "" for what is no date. */
export function formatToIso(date: unknown) {
  const [, day = '', name = '', year] = /^\s*(\d{1,2})\s+(\S+)\s+(\d{4})\s*$/.exec(String(date)) ?? [];
  const month = monthLookup(name) + 1;
  const iso = `${gregorianYear(Number(year))}-${String(month).padStart(2, '0')}-${day}`;
  return month > 0 && dayFromIso(iso).getDate() === Number(day) ? iso : '';
}

/** "2020-03-05" as "05 March 2020", the month in the chosen language; "" for what is no date. */
export function formatFromIso(iso: unknown) {
  const [, year, month, day] = /^(\d{4})-(\d{1,2})-(\d{1,2})/.exec(String(iso)) ?? [];
  const name = monthLookup(Number(month) - 1);
  return name ? `${day} ${name} ${year}` : '';
}

/** Age in whole years: it grows on the birthday, not before. */
export function wholeYears(birth: Date, today = new Date()) {
  const years = today.getFullYear() - birth.getFullYear();
  const birthday = new Date(today.getFullYear(), birth.getMonth(), birth.getDate());
  return today < birthday ? years - 1 : years;
}

/**
 * The moment that a date-time text of the back end means, in milliseconds; NaN for what is none. Without an offset it is Thai
 * time.
 */
export function instant(text: unknown) {
  const [date = '', time = '00:00'] = String(text).trim().split(/[T ]/);
  // The phones' engine takes "05-03-2020" for a day of the year 5.
  if (!/^\d{4}-/.test(date)) return Number.NaN;
  return Date.parse(`${date}T${time}${/(Z|[+-]\d\d:?\d\d)$/i.test(time) ? '' : '+07:00'}`);
}

/** What Thai clocks show at a moment, whatever the phone's own: "2020-03-05 09:30:00". */
export const thaiClock = (moment = Date.now()) =>
  new Date(moment + 7 * 3_600_000).toISOString().slice(0, 19).replace('T', ' ');

/**
 * The day that a text means, as "2020-03-05"; "" for what is none. A moment is read by Thai clocks: a day that was kept as its
 * first moment stays that day.
 */
export function calendarDay(text: unknown) {
  const moment = instant(text);
  return Number.isNaN(moment) ? '' : thaiClock(moment).slice(0, 10);
}

/** "05/03/2020"; "-" for what is no day. */
export const dayInDigits = (text: unknown) => calendarDay(text).split('-').reverse().join('/') || '-';

/** "5 March 2020" or "5 มีนาคม 2563", as people read a day; "" for what is none. */
export function dayInWords(text: unknown) {
  const [year, month, day] = calendarDay(text).split('-').map(Number);
  if (!year) return '';
  return `${day} ${monthLookup(Number(month) - 1)} ${language() === 'thai' ? year + 543 : year}`;
}
