import dayjs from 'dayjs';

/** "1,234.50". It rounds the number that people read, not its binary neighbour: 1.005 becomes 1.01. */
export function formatMoney(amount: number | string, decimals = 2) {
  const scale = 10 ** decimals;
  const rounded = Math.round(Number((Math.abs(Number(amount)) * scale).toPrecision(15))) / scale;
  const [whole = '', fraction] = rounded.toFixed(decimals).split('.');
  const sign = Number(amount) < 0 && rounded ? '-' : '';
  return sign + whole.replace(/\B(?=(\d{3})+$)/g, ',') + (fraction ? `.${fraction}` : '');
}

/** Of an amount as people and services write it: "1,500.00". */
export const numberOf = (amount: unknown) => Number(String(amount ?? '').replaceAll(',', ''));

/** The same of what a service may not have told, with its unit behind it: "1,234.50 บาท", and "-" where nobody knows. */
export function knownMoney(amount: number | string | null | undefined, decimals = 2, unit = '') {
  const known = (amount ?? '') === '' ? Number.NaN : numberOf(amount);
  return Number.isNaN(known) ? '-' : formatMoney(known, decimals) + unit;
}

/** "1,000" and "0.01". */
export const withoutZeros = (amount: number) => formatMoney(amount, 4).replace(/\.?0+$/, '');

/** "05-03-2024"; "-" for what is no date, or doesn't begin with its year: each phone would read that in another way. */
export function formatDate(date?: string | null, form = 'DD-MM-YYYY') {
  const day = dayjs(date);
  return /^\d{4}/.test(date ?? '') && day.isValid() ? day.format(form) : '-';
}
