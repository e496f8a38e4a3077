import { expect, test } from 'vitest';
import { chosenIn } from './fieldDefinition';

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
