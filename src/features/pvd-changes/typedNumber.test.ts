/*
 * Runs tables of typed texts through the cleaning and completing of number fields, and checks that
 * completing a text keeps its value in hundredths.
 */
import { expect, test } from 'vitest';
import { cleanNumber, completeNumber, hundredthsIn, type NumberField } from './typedNumber';

// "1,234,500.25" is not a plain group of thousands, so its commas become points; the last point
// then parts the decimals, and 1, 234 and 500 join in front.
test.each<[typed: string, kept: string, field?: Partial<NumberField>]>([
  ['12.345', '12.34'],
  // A second point was typed behind the first, then before it.
  ['1.2.', '12.'],
  ['55.5.', '555.'],
  ['5.5.5', '55.5'],
  ['12,5', '12.5'],
  ['1,500', '1500'],
  ['1,234,500.25', '1234500.25'],
  ['-50', '50'],
  ['1e2', '12'],
  ['.', '.'],
  ['', ''],
  ['150', '150'],
  ['150', '100', { most: 100 }],
  ['55.5.', '100', { most: 100 }],
  ['100.', '100.', { most: 100 }],
  ['007', '007'],
  ['007', '7', { dropsZeros: true }],
  ['00', '0', { dropsZeros: true }],
  ['0.5', '0.5', { dropsZeros: true }],
])('typed "%s" stays as "%s" with %o', (typed, kept, field) => {
  expect(cleanNumber(typed, field)).toBe(kept);
});

test.each([
  ['', '0.00', '0.00'],
  ['.', '0.00', '0.00'],
  ['0.0', '0.00', '0.00'],
  ['5', '5.00', '5.00'],
  ['5.', '5.00', '5.00'],
  ['5.5', '5.50', '5.50'],
  ['.5', '.50', '0.50'],
  ['007', '007.00', '7.00'],
  ['12.25', '12.25', '12.25'],
])('left with "%s" it shows "%s", or "%s" where it shows its number', (text, completed, rewritten) => {
  expect(completeNumber(text)).toBe(completed);
  expect(completeNumber(text, { rewrites: true })).toBe(rewritten);
  // A lone point has no number yet, so it is compared as 0, which is what "0.00" gives.
  expect(hundredthsIn(completed)).toBe(hundredthsIn(text) ?? 0);
});

test('a sum of shares is exact', () => {
  // In hundredths this is 9685 + 52 + 263, whole numbers that add up without rounding.
  const sum = ['96.85', '0.52', '2.63'].reduce((total, text) => total + (hundredthsIn(text) ?? 0), 0);
  expect(sum).toBe(10_000);
});
