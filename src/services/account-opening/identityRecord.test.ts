/*
 * Runs identityRecord against a server started here, for a signed-in customer whose channel is the
 * counter. The steps build on each other: no record at first, then a verified card, then single
 * requests that go wrong, while the server's list of calls shows how often the shop was asked.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { config } from '@/platform/config';
import { store } from '@/store';
import { setRegistrationChannel } from '@/store/slices/onboarding';
import { setToken, setUser } from '@/store/slices/session';
import { startServer } from '../../../backend/server';
import { identity } from '../session/identity';
import { identityRecord } from './identityRecord';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
  const answer = await identity.signIn('lalita@example.com', 'Varnel2026');
  store.dispatch(setToken(answer));
  store.dispatch(setUser({ id: identity.keep(answer)?.customerId }));
  store.dispatch(setRegistrationChannel('counter_service'));
});
afterAll(() => server.close());

test('what a shop has read from a card is asked for once more when it gets lost, and not when there is none', async () => {
  const asked = () => server.world.calls.filter(({ path }) => path.includes('prefield')).length;
  // A code counts as an answer, so askShopRecord doesn't ask again.
  expect(await identityRecord()).toMatchObject({ code: 'QR_ERR_015' });
  expect(asked()).toBe(1);

  await fetch(`${server.url}/demo/identityChecks/P/verify`, { method: 'POST' });
  for (const how of ['fail', 'drop'] as const) {
    server.world.troubles = [{ path: 'prefield', how, times: 1 }];
    expect(await identityRecord()).toMatchObject({ customerInfoTh: { thaiFirstName: 'ลลิตา' } });
  }
  // One call before, then a troubled one and its repeat per round: 1 + 2 × 2 = 5.
  expect(asked()).toBe(5);
});
