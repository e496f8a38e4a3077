import { expect, test } from 'vitest';
import { apiErrorRecord, type Content, madeRight } from './answer';
import { mapBankCodeToName } from './orders/mapBankCodeToName';

const lost = apiErrorRecord();
const none = { data: [] };

test.each<[Content['holds'], number, body: unknown, answer: unknown]>([
  // A list: nothing means none, unless a reason is given; what is no list is a failure.
  ['list', 204, undefined, none],
  ['list', 200, null, none],
  ['list', 200, { data: null, message: null, value: 200 }, { ...none, value: 200 }],
  ['list', 200, [1, null], { data: [1] }],
  ['list', 200, {}, none],
  ['list', 200, { data: {} }, lost],
  ['list', 200, 'text', lost],
  ['list', 404, { message: 'No such record.' }, none],
  ['list', 403, { message: 'No.' }, { message: 'No.' }],
  ['list', 200, { data: null, errorCode: 'ENL5' }, { errorCode: 'ENL5' }],
  ['list', 200, { data: null, value: 400 }, { value: 400 }],
  ['list', 200, { message: 'Success' }, { ...none, message: 'Success' }],
  // A record is there or missing.
  ['record', 200, { data: {} }, { data: {} }],
  ['record', 204, undefined, lost],
  ['record', 200, { data: [] }, lost],
  ['record', 400, { data: null, message: 'No.', errorDetails: null }, { message: 'No.' }],
  // Or there may be none.
  ['optional', 200, { data: {} }, { data: {} }],
  ['optional', 200, { data: null }, { data: null }],
  ['optional', 204, undefined, { data: null }],
  ['optional', 404, lost, { data: null }],
  ['optional', 200, lost, lost],
  // A plain save, and what the table says nothing of.
  [undefined, 204, undefined, { data: {} }],
  [undefined, 200, { status: 'A', error: null }, { status: 'A' }],
  [undefined, 200, null, lost],
  [undefined, 404, null, {}],
  // Without a word no refusal is an answer.
  [undefined, 400, { data: { message: '' } }, lost],
  [undefined, 500, {}, lost],
  [undefined, 400, { status: 'Not Created' }, { status: 'Not Created' }],
])('%s, %i with %j', (holds, status, body, answer) => {
  expect(madeRight(body, status, { holds, under: 'data' })).toEqual(answer);
});

test('what is held is never gone because a service can’t find it, and its names are there', () => {
  const held = { holds: 'list', under: 'data', isHeld: true, least: { data: [{ code: [], name: '' }] } } as const;
  expect(madeRight({ message: 'Not found' }, 404, held)).toEqual({ message: 'Not found' });
  expect(madeRight({ data: [{ amount: '1,500.50', name: null }] }, 200, held)).toEqual({
    data: [{ amount: 1500.5, code: [], name: '' }],
  });
});

test.each([
  [14, '014', 'VUD BANK PUBLIC COMPANY LTD.'],
  ['014', '014', 'VUD BANK PUBLIC COMPANY LTD.'],
  ['14', '14', 'NONE'],
  [0, '0', 'NONE'],
])('the bank’s code %j is %s, and names %s', (said, code, name) => {
  const body = () => ({ data: { bankCode: said, BankCode: said } });
  const answer = madeRight(body(), 200, { holds: 'record', under: 'data' });
  expect(answer).toEqual({ data: { bankCode: code, BankCode: code } });
  expect(mapBankCodeToName(code)).toBe(name);
  // What goes back as it came keeps its number.
  expect(madeRight(body(), 200, { holds: 'record', under: 'data', isVerbatim: true })).toEqual(body());
});
