import { expect, test } from 'vitest';
import { isSameBank } from './isSameBank';

test.each([
  ['014', '14', true],
  ['VUD', 'VUD', true],
  ['014', '004', false],
  ['0', '', false],
  ['014', undefined, false],
])('%j and %j: %s', (one, other, isSame) => {
  expect(isSameBank(one, other)).toBe(isSame);
  expect(isSameBank(other, one)).toBe(isSame);
});
