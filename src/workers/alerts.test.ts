import { expect, test } from 'vitest';
import { errorDetailsAlert } from './alerts';

const reasons = (...texts: string[]) => texts.map((errorDesc) => ({ errorDesc }));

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
  const step = errorDetailsAlert(given, details).next().value as
    | { payload?: { action: { payload: object } } }
    | undefined;
  expect(step?.payload?.action.payload).toEqual(title === undefined ? undefined : { type: 'error', title, message });
});
