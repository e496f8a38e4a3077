import { expect, test } from 'vitest';
import { text } from '@/shared/language';
import { connectionError } from '@/shared/texts/errors';
import { errorDetailsAlert, refusalAlert } from './alerts';

const told = (alert: Generator) =>
  (alert.next().value as { payload?: { action: { payload: object } } } | undefined)?.payload?.action.payload;
const reasons = (...texts: string[]) => texts.map((errorDesc) => ({ errorCode: '', errorDesc }));

test.each([
  ['Refused', reasons('One', 'Two'), 'Refused', 'One\nTwo'],
  ['Refused', undefined, '', 'Refused'],
  ['One', reasons('One'), '', 'One'],
  ['Refused', [], undefined, undefined],
  [
    'Refused',
    reasons('Purchase order above the specified amount is not allowed. (500,000,000.00) '),
    undefined,
    undefined,
  ],
])('%s %o', (given, details, title, message) => {
  expect(told(errorDetailsAlert(given, details))).toEqual(
    title === undefined ? undefined : { type: 'error', title, message },
  );
});

test.each([
  [{ message: 'Refused', errorDetails: reasons('One') }, 'One'],
  [{ message: 'Refused', errorDetails: [] }, 'Refused'],
  [{ message: [], errorDetails: reasons('') }, text(connectionError)],
])('a refusal is never without a word: %o', (refusal, message) => {
  expect(told(refusalAlert(refusal, ''))).toEqual({ type: 'error', title: '', message });
});
