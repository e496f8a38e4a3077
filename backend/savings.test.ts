// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import { bookOf } from './orders.ts';
import { savingsRoutes } from './savings.ts';
import { startServer } from './server.ts';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

const person = (name: string) => server.world.person(name);

test('plans and accounts belong to whose id ends the path, and to nobody else', async () => {
  const [emma, chatri] = [person('emma'), person('chatri')];
  // The routes change the book in place, so a copy is needed for a change to show.
  const before = structuredClone(bookOf(emma));
  const paths = savingsRoutes.filter(({ names }) => names.length);
  // The number guards the filter: a route that lost its id would otherwise drop out unnoticed.
  expect(paths).toHaveLength(7);
  for (const { method, pattern } of paths) {
    // Turns the route's pattern back into a path. The backslashes go first, so that the group at
    // the end can be matched as plain text.
    const path = pattern.source.replace(/\\/g, '').replace('^', '').replace('([^/]+)/?$', emma.id);
    const ask = (headers: Record<string, string>) =>
      fetch(server.url + path, { method, headers, body: method === 'GET' ? undefined : '{}' });
    const { access_token } = server.world.grant(chatri);
    expect([path, (await ask({ Authorization: `Bearer ${access_token}` })).status]).toEqual([path, 403]);
    expect((await ask({})).status).toBe(401);
  }
  expect(bookOf(emma)).toEqual(before);
});

test('the day’s run buys what plans are due, and carries out what was sold', async () => {
  const chatri = bookOf(person('chatri'));
  const run = () => fetch(`${server.url}/demo/directDebits`, { method: 'POST' });
  const unit = () => chatri.holdings.find(({ fundNo }) => fundNo === 13)?.unit ?? 0;
  const before = unit();
  await run();
  // The second run must add nothing, because the next instalment then lies beyond the month.
  await run();
  // One purchase of 3,000 at 15.7719 adds about 190.2117 units.
  expect(unit()).toBe(Number((before + 3000 / 15.7719).toFixed(4)));
});
