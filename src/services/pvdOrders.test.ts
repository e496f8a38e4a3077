import { expect, test } from 'vitest';
import { momentOf } from './pvdOrders';

test.each([
  ['2023-01-15', '093005', '15/01/2023 09:30'],
  ['2023-01-15', 93005, '15/01/2023 09:30'],
  ['2023-01-15', 0, '15/01/2023 00:00'],
  ['2023-01-15', '', '15/01/2023'],
  ['2023-01-14T17:00:00Z', '235959', '15/01/2023 23:59'],
])('an order of %s, %j: %s', (transDate, transTime, shown) => {
  expect(momentOf({ transDate, transTime: transTime as string })).toBe(shown);
});
