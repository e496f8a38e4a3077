/*
 * Runs the HTTP client against a local server whose world records each call and plays scripted
 * troubles: dropped, hanging or made-up answers. The tests put the store into a state (customer,
 * token, language, connection), send requests, then compare the answers with the number of calls
 * that reached the server. They cover headers, token renewal, repeats and the shape of answers.
 * The time limits are tested without the server, on a mocked fetch and a fake clock.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/platform/config';
import { store } from '@/store';
import { changeLanguage, internetConnectionChanged } from '@/store/slices/global';
import { setToken, setUser } from '@/store/slices/session';
import { startServer } from '../../backend/server';
import { get, post, put, sessionHeaders, statusOf } from './http';
import { authPaths, framePaths } from './paths/authPaths';
import { bankPaymentPaths } from './paths/bankPaymentPaths';
import { ordersPaths } from './paths/ordersPaths';
import { entryOf } from './paths/paths';
import { referenceDataPaths } from './paths/referenceDataPaths';
import { savingsPaths } from './paths/savingsPaths';
import { identity } from './session/identity';

let server: Awaited<ReturnType<typeof startServer>>;
// The address is known only once the server listens, so it is set here, before the first request.
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
});
afterAll(() => server.close());

/**
 * Puts a real token pair and its customer into the store. The id comes from the claims, which is
 * why it is read after the sign-in.
 */
async function signIn() {
  const { access_token, refresh_token } = await identity.signIn('mali@example.com', 'Varnel2026');
  const id = identity.claims()?.customerId as string;
  store.dispatch(setToken({ access_token, refresh_token }));
  store.dispatch(setUser({ id, userId: id }));
}
const calls = (path: string) => server.world.calls.filter((call) => call.path.includes(path)).length;

// Only the calls, the troubles and the connection start afresh. The customer, the token and the
// language stay as the test before left them, so a test that needs them sets them itself.
beforeEach(() => {
  server.world.calls = [];
  server.world.troubles = [];
  store.dispatch(internetConnectionChanged(true));
});

test('one header names the person, and the language is the one asked for', () => {
  store.dispatch(setUser({ id: 'a' }));
  store.dispatch(changeLanguage('english'));
  expect(sessionHeaders('/x').get('userid')).toBe('a');
  // The caller spells the header differently, yet must replace the session's value: Headers
  // ignores case, and a second value that was merely added would read "a, b".
  const headers = sessionHeaders('/x', { headers: { userId: 'b', 'content-language': 'th' }, language: 'thai' });
  expect(headers.get('userid')).toBe('b');
  expect(headers.get('content-language')).toBe('th');
});

test('an expired token is renewed once for all that wait, and each is answered in its own language', async () => {
  await signIn();
  store.dispatch(changeLanguage('thai'));
  server.world.expireTokens();
  // Clears the calls of the sign-in, so that the count below holds the renewal alone.
  server.world.calls = [];
  const storage = '/customer/api/v1/me/remoteStorage/cart';
  // Three requests meet the expired token at once, a write among them, and have to share a single
  // renewal.
  const answers = await Promise.all([put(storage, { params: { data: '[]' } }), get(storage), get(storage)]);
  expect(answers.every((answer) => !answer.error)).toBe(true);
  expect(calls('/oauth/token')).toBe(1);
  const { data } = await get<{ data: { code: string; name: string }[] }>(referenceDataPaths.getCountries);
  expect(data?.find(({ code }) => code === '77')?.name).toBe('ไทย');
});

test('only what may be repeated waits for the network, and is sent once more', async () => {
  store.dispatch(internetConnectionChanged(false));
  server.world.troubles = [{ path: '/countries', how: 'drop', times: 1 }];
  const list = get<{ data: unknown[] }>(referenceDataPaths.getCountries);
  // Added to the list, not put in its place: the trouble meant for the read must stay there until
  // the read arrives.
  server.world.troubles.push({ path: '/oauth', how: 'drop', times: 1 });
  const order = await post('/gateway/oauth/token', { params: {} });
  expect(order.error).toBeTruthy();
  expect(calls('/oauth')).toBe(1);
  await vi.waitFor(() => expect(calls('/countries')).toBe(1));
  await new Promise((resolve) => setTimeout(resolve, 600));
  store.dispatch(internetConnectionChanged(true));
  expect((await list).data?.length).toBeGreaterThan(100);
  // The dropped attempt and one repeat after the connection came back. The post above was sent
  // once and failed at once, although the phone was just as offline.
  expect(calls('/countries')).toBe(2);
});

test('a read that hangs on a short loss of the connection is sent again, but not for the next customer', async () => {
  const interrupted = async (meanwhile = () => {}) => {
    server.world.calls = [];
    server.world.troubles = [{ path: '/countries', how: 'hang', times: 1 }];
    const list = get<{ data: unknown[] }>(referenceDataPaths.getCountries);
    // The connection may go only after the request has reached the server, else nothing would be
    // hanging.
    await vi.waitFor(() => expect(calls('/countries')).toBe(1));
    store.dispatch(internetConnectionChanged(false));
    await new Promise((resolve) => setTimeout(resolve, 100));
    meanwhile();
    // Null is not a plain "connected", but it has to be enough for the read to go out again.
    store.dispatch(internetConnectionChanged(null));
    return list;
  };
  await signIn();
  expect((await interrupted()).data).toBeDefined();
  // The customer changes while the connection is away, so the read ends in an error. The single
  // call counted below shows that it wasn't repeated under the new id.
  expect((await interrupted(() => store.dispatch(setUser({ id: 'next' })))).error).toBeTruthy();
  expect(calls('/countries')).toBe(1);
});

// The whole path decides: a registered phone's own path may be repeated, the bare registerDevice
// may not. A path that nobody has listed, such as somethingNew, counts as not repeatable.
test.each([
  ['/customer/api/v1/me', true],
  ['/customer/api/v1/me/registerDevice/phone', true],
  ['/customer/api/v1/me/registerDevice', false],
  ['/customer/api/v1/me/somethingNew', false],
  // Sent again, each of these would order or debit twice.
  [ordersPaths.subscriptionMultiple, false],
  [ordersPaths.redemption, false],
  [ordersPaths.switching, false],
  [bankPaymentPaths.vudSsoPay, false],
  [bankPaymentPaths.kbSsoMakePayment, false],
  [savingsPaths.createRSPTopUp, false],
])('%s may be repeated: %s', (path, may) => expect(entryOf(path).repeats).toBe(may));

test('a failure is a record, never an exception', async () => {
  server.world.troubles = [{ path: 'searchFunds', how: 'drop', times: 1 }];
  expect((await post(framePaths.searchFundsByFundCode, { params: {} })).error).toBeTruthy();
  expect((await get('/nowhere')).error).toBeUndefined();
});

test('an answer is what its path promises, and tells its status beside it', async () => {
  await signIn();
  const phones = async (status: number, body?: unknown) => {
    server.world.troubles = [{ path: 'registerDevice', how: 'answer', status, body, times: 1 }];
    return get(authPaths.getRegisterDevices);
  };
  // An answer without a body still yields the empty list that callers of this path expect. The
  // status isn't among the fields, so it takes statusOf to read it.
  const none = await phones(204);
  expect([none, statusOf(none)]).toEqual([{ data: [] }, 204]);
  // The body of a failed answer is not passed on, even when it has data: error is the only field
  // left.
  const odd = await phones(500, { data: {} });
  expect([Object.keys(odd), statusOf(odd)]).toEqual([['error'], 500]);
});

// The first and the last row have the same timing, 1 s to the first sign and 40 s to the end. The
// read is allowed to finish at 40 s, while the order is given up at 30 s although its answer had
// begun.
test.each([
  ['a list that arrives in pieces', referenceDataPaths.getCountries, 1, 40, 'whole', 40],
  ['one that never begins', referenceDataPaths.getCountries, 999, 999, 'given up', 30.5],
  ['one that never ends', referenceDataPaths.getCountries, 1, 999, 'given up', 121.5],
  ['the answer to an order', ordersPaths.subscriptionMultiple, 1, 40, 'given up', 30],
])('on a slow line %s (%s, after %i to %i s) is %s after %f s', async (_, path, begins, ends, how, seconds) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    const arrives = (seconds: number) =>
      new Promise((resolve, reject) => {
        // The mock has to fail on abort as the real fetch does. Otherwise a wait of 999 s would
        // outlast the 200 s played below, and the answer would never settle.
        options?.signal?.addEventListener('abort', reject);
        setTimeout(resolve, seconds * 1000);
      });
    await arrives(begins);
    // The text comes after the remaining time only: with 1 and 40 it takes another 39 s, which
    // makes 40 s from the start.
    const text = () => arrives(ends - begins).then(() => '{"data":[{}]}');
    return Object.assign(new Response(), { text });
  });
  const began = Date.now();
  const answer = post<{ data: object[] }>(path, { params: {} }).then(({ data }) => [
    data ? 'whole' : 'given up',
    (Date.now() - began) / 1000,
  ]);
  // Plays more than the longest limit in the table, 121.5 s, so each row has its result by then.
  await vi.advanceTimersByTimeAsync(200_000);
  // Clock and fetch are restored before the expectation, so that a failing row doesn't hand them
  // on to the next test.
  vi.useRealTimers();
  vi.restoreAllMocks();
  expect(await answer).toEqual([how, seconds]);
});

test('that a customer has no orders counts once the service has said so twice', async () => {
  await signIn();
  const ask = async (...lists: unknown[]) => {
    const path = 'me/orders';
    // Each list answers one call, in turn. Once they are used up, the server replies with the
    // orders it really holds.
    server.world.troubles = lists.map((data) => ({ path, how: 'answer', body: { data }, times: 1 }));
    return (await get<{ data: unknown[] }>(`${ordersPaths.getTransactions}0`)).data?.length;
  };
  // One empty answer is asked about again, and the second, real one counts. With two empty
  // answers, null and then an empty list, the result is 0.
  expect(await ask(null)).toBeGreaterThan(0);
  expect(await ask(null, [])).toBe(0);
});

test('a token that the caller gives is sent as it is, and never replaced by that of the session', async () => {
  await signIn();
  server.world.calls = [];
  const answer = await get('/customer/api/v1/me', { headers: { authorization: 'Bearer spent' } });
  expect(statusOf(answer)).toBe(401);
  // A single call means that the 401 led neither to a renewal nor to a second attempt.
  expect(server.world.calls).toHaveLength(1);
});
