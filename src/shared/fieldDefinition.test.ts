import { expect, test } from 'vitest';
import { chosenIn, isGone } from './fieldDefinition';

const countries = [
  { name: 'Ireland', code: '84', abbr: 'IE' },
  { name: 'Utopia', code: '85' },
];
test.each([
  [{ code: '85' }, 'Utopia'],
  [{ value: '', abbr: 'IE' }, 'Ireland'],
  [{ code: '85', abbr: 'IE' }, 'Utopia'],
  [{ value: 'Ireland' }, undefined],
  [null, undefined],
])('%j chooses %s', (chosen, name) => expect(chosenIn(countries, chosen)?.name).toBe(name));

test.each([
  ['in its list', { code: '85', value: '' }, countries, false],
  ['not in its list any more', { code: '86', value: '' }, countries, true],
  ['whose list has yet to come', { code: '86', value: '' }, [], false],
  ['that says what it is', { code: '86', value: 'Atlantis' }, countries, false],
  ['that nobody made', null, countries, false],
])('a choice %s', (_, chosen, list, gone) => expect(isGone(list, chosen)).toBe(gone));
