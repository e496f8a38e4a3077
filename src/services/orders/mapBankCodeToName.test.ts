import { expect, test } from 'vitest';
import { mapBankCodeToName } from './mapBankCodeToName';

test.each([
  ['014', 'VUD BANK PUBLIC COMPANY LTD.'],
  [14, 'VUD BANK PUBLIC COMPANY LTD.'],
  ['14', 'NONE'],
  ['003', 'NONE'],
])('the bank of the code %j is %s', (code, name) => expect(mapBankCodeToName(code)).toBe(name));
