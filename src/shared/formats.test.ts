import { expect, test } from 'vitest';
import { formatDate, formatMoney, knownMoney } from './formats';

test.each([
  [0, 2, '0.00'],
  [1.005, 2, '1.01'],
  [0.1 + 0.2, 2, '0.30'],
  [999999.995, 2, '1,000,000.00'],
  [-1234.5, 2, '-1,234.50'],
  [-0.001, 2, '0.00'],
  ['1234567.12345', 4, '1,234,567.1235'],
  [1234.5, 0, '1,235'],
])('%s with %i decimals is %s', (amount, decimals, shown) => {
  expect(formatMoney(amount, decimals)).toBe(shown);
});

test.each([
  [0, '0.00 THB'],
  ['1500', '1,500.00 THB'],
  [undefined, '-'],
  [null, '-'],
  ['', '-'],
  ['soon', '-'],
])('of the amount %j a page says "%s"', (amount, shown) => expect(knownMoney(amount, 2, ' THB')).toBe(shown));

test.each([
  ['2024-03-05', '05-03-2024'],
  ['2024-03-05T23:59:59', '05-03-2024'],
  ['05-03-2020', '-'],
  [undefined, '-'],
  [null, '-'],
  ['soon', '-'],
])('the date %s shows as "%s"', (date, shown) => {
  expect(formatDate(date)).toBe(shown);
});
