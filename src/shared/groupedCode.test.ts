import { expect, test } from 'vitest';
import { typeCode } from './groupedCode';

test.each([
  ['1', '', '1'],
  ['1 - 2 - 34', '123', '1234'],
  ['1x', '1', '1'],
  ['1234567', '', ''],
  ['654321', '123456', '654321'],
  ['123456', '123456', '123456'],
  // A sign of the second parting, then of the first one.
  ['1 - 2 -3', '123', '13'],
  ['1- 2 - 3', '123', '23'],
])('%j typed after %j holds %j', (text, before, held) => {
  expect(typeCode(text, before)).toBe(held);
});
