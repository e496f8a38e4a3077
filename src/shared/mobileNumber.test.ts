import { expect, test } from 'vitest';
import { maskedNumber, withCountryCode } from './mobileNumber';

test.each([
  ['0812345678', '66812345678', '081-234-5xxx'],
  ['66812345678', '66812345678', '081-234-5xxx'],
  ['+66812345678', '66812345678', '081-234-5xxx'],
])('%s', (number, known, shown) => {
  expect(withCountryCode(number)).toBe(known);
  expect(maskedNumber(number)).toBe(shown);
});
