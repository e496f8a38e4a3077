/*
 * Runs single values through the checks of an ID card and through isLatinName, looking only at
 * whether they pass.
 */
import { expect, test } from 'vitest';
import { cardChecks } from './cardChecks';
import { isLatinName } from './patterns';

// For 1100000000164 the weighted sum is 13 + 12 + 3 + 12 = 40; 40 % 11 is 7 and 11 - 7 gives the
// last digit 4. Who was born on 1 January nineteen years back stays 19 all this year, so that row
// never ages into a pass.
test.each<[field: keyof typeof cardChecks, value: string, isRight: boolean]>([
  ['numberId', '1100000000164', true],
  ['numberId', '1100000000165', false],
  ['numberId', '110000000016', false],
  ['firstNameTh', ' นลิน ', true],
  ['firstNameTh', 'น ลิน', true],
  ['firstNameTh', 'นลิ น', false],
  ['firstNameTh', 'Nalin', false],
  ['lastNameTh', 'ณ อยุธยา', true],
  ['lastNameTh', 'สุข1', false],
  ['lastNameTh', 'Suksawat', false],
  ['lastNameTh', '', false],
  ['birthday', '2000-02-29', true],
  ['birthday', `${new Date().getFullYear() - 19}-01-01`, false],
  ['lazerCode', 'JT0-1234567-89', true],
  ['lazerCode', 'JT0-1234567-8', false],
  ['lazerCode', 'jt0-1234567-89', false],
])('%s %j', (field, value, isRight) => {
  expect(cardChecks[field](value) === undefined).toBe(isRight);
});

test.each([
  ['Emma Louise', true],
  ['van Dijk-Larsen ', true],
  ["O'Brien", true],
  ['O’Brien', true],
  [' - ', false],
  ['', false],
  ['Emma เอ็มม่า', false],
  ['Emma 2', false],
])('"%s" as a name in Latin letters: %s', (name, is) => expect(isLatinName(name)).toBe(is));
