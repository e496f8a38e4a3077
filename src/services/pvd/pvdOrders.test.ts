import { expect, test, vi } from 'vitest';
import { countWaiting, momentOf } from './pvdOrders';
import { pvdRequest } from './pvdRequest';

vi.mock('./pvdRequest', async (original) => ({ ...(await original<object>()), pvdRequest: vi.fn() }));

test.each([
  ['2023-01-15', '093005', '15/01/2023 09:30'],
  ['2023-01-15', 93005, '15/01/2023 09:30'],
  ['2023-01-15', 0, '15/01/2023 00:00'],
  ['2023-01-15', '', '15/01/2023'],
  ['2023-01-14T17:00:00Z', '235959', '15/01/2023 23:59'],
])('an order of %s, %j: %s', (transDate, transTime, shown) => {
  expect(momentOf({ transDate, transTime: transTime as string })).toBe(shown);
});

const none = { value: 200 };
const lost = { error: 'No connection' };
test.each<[answers: object[], count: unknown]>([
  [[{ data: { inquiryResult: { totalRecord: '0' } } }], '0'],
  [[none, { value: 200, data: {} }], 0],
  [[{ value: 404 }, { value: 404 }], 0],
  [[none, { data: { inquiryResult: { totalRecord: 1 } } }], 1],
  [[{ value: 200, data: { inqSwitchingFundDetails: [{}] } }], 1],
  [[none, lost], undefined],
  [[{ data: {} }], undefined],
])('of the answers %j: %j orders wait', async (answers, count) => {
  const asked = vi.mocked(pvdRequest).mockReset();
  for (const answer of answers) asked.mockResolvedValueOnce(answer);
  const found = await countWaiting('').catch(() => ({ totalRecord: undefined }));
  expect([found.totalRecord, asked.mock.calls.length]).toEqual([count, answers.length]);
});
