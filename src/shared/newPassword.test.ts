import { expect, test } from 'vitest';
import { checkPassword, passwordComplaints, passwordWords } from './newPassword';

test.each([
  ['abcdefgh', 'number upper'],
  ['ABCDEFGH', 'number lower'],
  ['12345678', 'lower upper'],
  ['abc', 'length number upper'],
  ['Abcd1234!', 'number lower upper'],
  ['', 'length number lower upper'],
  ['Abcd123456789', 'length'],
  ['Abcd1234', ''],
])('the password "%s" lacks: %s', (password, missing) => {
  const broken = Object.entries(checkPassword(password)).filter(([, keeps]) => !keeps);
  expect(broken.map(([rule]) => rule).join(' ')).toBe(missing);
  expect(passwordComplaints(password)).toHaveLength(broken.length);
});

test('characters of another kind have a line of their own where a page has one for them', () => {
  const noSpecials = { english: 'None of these', thai: 'ไม่ใช้' };
  const { length, upper } = passwordWords.complaints;
  expect(passwordComplaints('abc-1', { ...passwordWords, noSpecials })).toEqual([noSpecials, length, upper]);
});
