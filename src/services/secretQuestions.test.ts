import { afterAll, beforeAll, expect, test } from 'vitest';
import { config } from '@/platform/config';
import { store } from '@/store';
import { setToken, setUser } from '@/store/slices/session';
import { startServer } from '../../backend/server';
import { areRight, type LatestOrder } from './secretQuestions';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
});
afterAll(() => server.close());

test('right answers prove who Kwan is, but not after four wrong sets, until the desk allows another try', async () => {
  const kwan = server.world.people.find(({ firstName }) => firstName === 'Kwan');
  if (!kwan) throw new Error('Kwan is missing.');
  const tokens = server.world.grant(kwan);
  store.dispatch(setToken(tokens));
  store.dispatch(setUser({ id: kwan.id }));
  const order: LatestOrder = { answerFlag_2: 'Y', AnswerTransType: 'BUY', answerFundNo: '6' };
  const answer = (accountNo = '4010002376', id = '1100958832') =>
    areRight(id, ['Y', 'N', 'N'], order, { code: '004', accountNo });

  expect(await answer()).toBe(true);
  expect(await answer(undefined, '1100098517')).toBeUndefined();
  for (let tries = 0; tries < 4; tries++) expect(await answer('4010002377')).toBe(false);
  expect(await answer()).toBe(false);
  const lift = () => fetch(`${server.url}/demo/questions/${kwan.key}`, { method: 'POST' });
  expect([(await lift()).status, (await lift()).status]).toEqual([200, 404]);
  expect(await answer()).toBe(true);
});
