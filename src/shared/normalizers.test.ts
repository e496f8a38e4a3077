import { expect, test } from 'vitest';
import {
  normalizeLazerCode,
  normalizePersonName,
  normalizePersonNameThai,
  normalizePhone,
  normalizePhoneAllDetails,
  normalizeSpecialCharactersTrimmed,
} from './normalizers';

type Normalize = (value: string, previous?: string) => string;

/** What the field shows after each character typed, then after each one deleted. */
function useField(normalize: Normalize, typed: string) {
  let shown = '';
  const change = (next: string) => {
    shown = normalize(next, shown);
    return shown;
  };
  const typing = [...typed].map((character) => change(shown + character));
  const deleting = [];
  while (shown) deleting.push(change(shown.slice(0, -1)));
  return { typing, deleting };
}

test('a laser code gets its dashes while it is typed and loses them while it is deleted', () => {
  const { typing, deleting } = useField(normalizeLazerCode, 'Me1234567890');
  expect([typing[1], typing[2], typing[3], typing[9], typing[11]]).toEqual([
    'ME',
    'ME1-',
    'ME1-2',
    'ME1-2345678-',
    'ME1-2345678-90',
  ]);
  expect(deleting).toEqual([
    'ME1-2345678-9',
    'ME1-2345678',
    ...['ME1-234567', 'ME1-23456', 'ME1-2345', 'ME1-234', 'ME1-23', 'ME1-2', 'ME1', 'ME', 'M', ''],
  ]);
});

test('a phone number gets its form while it is typed and can be deleted to the end', () => {
  const { typing, deleting } = useField(normalizePhone, '66812345678');
  expect(typing).toEqual([
    ...['+6', '+(66)', '+(66)-8', '+(66)-81', '+(66)-812', '+(66)-8123-', '+(66)-8123-4'],
    ...['+(66)-8123-45', '+(66)-8123-456', '+(66)-8123-4567', '+(66)-8123-45678'],
  ]);
  expect(deleting.slice(-4)).toEqual(['+(66)-8', '+66', '+6', '']);
  expect(normalizePhone('66812345678')).toBe(typing.at(-1));
});

test.each([
  [normalizePhoneAllDetails, '+(66)-8123-45678', '081-234-5678'],
  [normalizePhoneAllDetails, '0812345678', '081-234-5678'],
  [normalizePhoneAllDetails, undefined, undefined],
  [normalizePersonName, '  Mary-Jane   Smith', 'MaryJane Smith'],
  [normalizePersonNameThai, 'สมชาย Lee', 'สมชาย '],
  [normalizeSpecialCharactersTrimmed, ' 12/3,  Soi 4', '12/3 Soi 4'],
])('%o keeps of %j: %j', (normalize, value, kept) => {
  expect(normalize(value)).toBe(kept);
});
