import { expect, test, vi } from 'vitest';
import { sessionCredentials } from '@/platform/secrets';
import { store } from '@/store';
import { setUser } from '@/store/slices/session';
import { demo } from '../../../tests/demo';
import { post, put } from '../http';
import { ordersPaths } from '../paths/ordersPaths';
import { pvdChangePaths } from '../paths/pvdPaths';
import type { Answer } from '../types';
import { type PvdAnswer, pvdAccess, pvdRequest, pvdVerdict } from './pvdRequest';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();
const signIn = (name: string) => sessionCredentials.set(server.signIn(name));
const ask = () => pvdRequest<{ totalAmount: number }>(ordersPaths.summaryPortfolio, {}, post);
const asked = (path: string) => server.world.calls.filter((call) => call.path.includes(path)).length;

test('all who ask at once share one way in, and what has run out is renewed once', async () => {
  await signIn('ploy');
  server.world.calls = [];
  const [one, other] = await Promise.all([ask(), ask()]);
  expect(one.totalAmount).toBeGreaterThan(0);
  expect(other).toEqual(one);
  expect([asked('Users/Verify_V2'), asked('B2cPvd/token')]).toEqual([1, 1]);

  server.world.expireTokens();
  expect(await ask()).toEqual(one);
  server.world.fundTokens.clear();
  expect(await ask()).toEqual(one);
  expect(asked('Users/Verify_V2')).toBe(1);
});

test('a refused customer learns at which step', async () => {
  await signIn('pakorn');
  expect(await ask()).toMatchObject({ noAccess: { code: 'PO05' } });
});

test('what somebody has asked is answered to nobody else', async () => {
  await signIn('ploy');
  const told = vi.fn();
  let release = () => {};
  const until = new Promise<void>((resolve) => {
    release = resolve;
  });
  server.world.troubles = [{ path: 'summaryPortfolio', how: 'late', times: 1, until }];
  ask().then(told);
  await vi.waitFor(() => expect(asked('summaryPortfolio')).toBeGreaterThan(0));
  store.dispatch(setUser({ id: 'somebody else' }));
  release();
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(told).not.toHaveBeenCalled();
});

test('an order that nobody waits for any more doesn’t go out late', async () => {
  await signIn('ploy');
  server.world.calls = [];
  let release = () => {};
  const until = new Promise<void>((resolve) => {
    release = resolve;
  });
  server.world.troubles = [{ path: 'B2cPvd/token', how: 'late', times: 1, until }];
  expect(await pvdRequest(pvdChangePaths.contributionRate.submit, {}, put, 50)).toHaveProperty('error');
  release();
  expect(await pvdAccess()).toHaveProperty('access_token');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(asked('contributionRate/submit')).toBe(0);
});

test.each<[boolean | undefined, PvdAnswer<Answer>]>([
  [true, { data: { validateSatus: 'SUC' } }],
  [false, { data: { validateSatus: 'ERR', errorDetails: [] }, value: 200 }],
  [true, { data: [{ status: 'Success' }] }],
  [true, { value: 200, data: [] }],
  [false, { value: 404 }],
  [undefined, { data: {} }],
  [undefined, { error: 'No connection' }],
])('%s is what the fund means by %j', (verdict, answer) => {
  expect(pvdVerdict(answer)).toBe(verdict);
});
