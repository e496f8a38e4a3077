import { expect, test } from 'vitest';
import { greeting } from './TopPanelGreeting';

const card = { typeCode: '1', no: '1100254871001' };
const passport = { typeCode: '2', no: 'AB1234567' };
const holder = [{ UnitholderName: 'Mali Suksai' }];

test.each([
  ['nobody known', {}, 'สวัสดี', 'Hi'],
  ['both names', { name: 'Mali', nameTh: 'มะลิ' }, 'คุณ มะลิ', 'Mali'],
  ['a single letter', { name: 'Mali', nameTh: 'ม' }, 'คุณ Mali', 'Mali'],
  ['a unit holder without a name', { name: 'Mali', unitholders: [{ UnitholderName: '' }] }, 'คุณ -', 'Hi'],
  ['an identity card', { name: 'Mali', unitholders: holder, identification: card }, 'คุณ Mali', 'Mali'],
  ['a card and no name', { unitholders: holder, identification: card }, 'คุณ Mali Suksai', 'Mali Suksai'],
  ['a passport', { name: 'M.', unitholders: holder, identification: passport }, 'คุณ Mali Suksai', 'Mali Suksai'],
])('%s', (_who, customer, thai, english) => {
  const whole = { unitholders: [], ...customer };
  expect([greeting(whole, 'thai'), greeting(whole, 'english')]).toEqual([thai, english]);
});
