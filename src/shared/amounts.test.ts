/*
 * Feeds typed texts to readAmount and expects either the number of baht or undefined, which stands
 * for text that is ambiguous, malformed or above the default limit.
 */
import { expect, test } from 'vitest';
import { readAmount } from './amounts';

// '1,5' fits the first form and '1,500' the second, because the first takes at most two digits
// after its sign.
test.each([
  ['1500', 1500],
  ['1500,50', 1500.5],
  ['1500.5', 1500.5],
  ['1,5', 1.5],
  ['1,500', 1500],
  ['1,234,567.50', 1_234_567.5],
  ['1.234,50', 1234.5],
  ['1.500.000', 1_500_000],
  ['๑,๕๐๐.๒๕', 1500.25],
  ['1,500.', 1500],
  ['.5', 0.5],
  ['500,000,000.00', 500_000_000],
  ['500000000.01', undefined],
  ['1.500', undefined],
  ['1500.000', undefined],
  ['1,500,50', undefined],
  ['1.500.50', undefined],
  ['1500,000', undefined],
  ['0,500', undefined],
  ['1,50,000', undefined],
  ['1 500', undefined],
  ['-5', undefined],
  ['1e5', undefined],
  ['.', undefined],
  ['', undefined],
])('"%s" is read as %s', (typed, amount) => {
  expect(readAmount(typed)).toBe(amount);
});
