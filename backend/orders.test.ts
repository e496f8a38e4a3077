// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import { bookOf, enterOrder } from './orders.ts';
import { payBill } from './payments.ts';
import { startServer } from './server.ts';

let server: Awaited<ReturnType<typeof startServer>>;
let effectiveDate: string;
const order = '/order/api/v1';

/** As Mali, who holds two funds. */
async function ask(method: string, path: string, body?: object) {
  const mali = server.world.person('mali');
  const headers = { Authorization: `Bearer ${server.world.grant(mali).access_token}` };
  const answer = await fetch(server.url + path, { method, headers, body: JSON.stringify(body) });
  return { status: answer.status, body: await answer.json() };
}
const book = () => bookOf(server.world.person('mali'));

beforeAll(async () => {
  server = await startServer();
  const { body } = await ask('GET', `${order}/orderEffectiveDate?fundNo=1&transCode=SUB`);
  effectiveDate = body.data.effectiveDate;
});
afterAll(() => server.close());

test.each([
  ['Infinity'],
  [1e21],
  [500_000_000.01],
  [-5],
  [5000, '1999-12-31'],
  [5000, '2999-12-31'],
  [5000, 'tomorrow'],
  [5000, ''],
])('an order of %s baht for %o is refused, bought or sold', async (amount, date = effectiveDate) => {
  const before = structuredClone(book());
  const bought = await ask('POST', `${order}/me/subscriptionMultiple`, {
    cart: [{ fundNo: 1, amount, effectiveDate: date }],
  });
  expect(bought.body.data?.successes ?? []).toEqual([]);
  const [held] = before.holdings;
  for (const sold of [
    { amount, unit: 0 },
    { amount: 0, unit: amount },
  ]) {
    const { status } = await ask('POST', `${order}/me/redemption`, {
      fundNo: held?.fundNo,
      effectiveDate: date,
      ...sold,
    });
    expect(status).toBe(400);
  }
  expect(book()).toEqual(before);
});

test.each(['text', [null], { fundNo: 1 }])('a cart that is %o is refused as unreadable', async (cart) => {
  expect((await ask('POST', `${order}/me/subscriptionMultiple`, { cart })).status).toBe(400);
});

test('what is paid after its day counts for the next one of its fund, and a later day stays', async () => {
  const { orderId: OrderId, lines } = enterOrder(server.world.person('mali'), [
    { fundNo: 1, amount: 5000, effectiveDate: '' },
    { fundNo: 3, amount: 1000, effectiveDate: '2999-12-31' },
  ]);
  const choose = () =>
    ask('PUT', `${order}/Orders/ChangePaymentV2`, { order: { OrderId, Amount: 6000, Channel: '1' } });
  for (const pay of [choose, () => payBill(server.world, OrderId)]) {
    Object.assign(lines[0] ?? {}, { effectiveDate: '2020-12-30' });
    await pay();
    expect(lines.map((line) => line.effectiveDate)).toEqual([effectiveDate, '2999-12-31']);
  }
});
