/*
 * Runs `checkAnswers` against a local backend, signed in as one customer. The calls share that
 * server's count of wrong sets, so their order matters: each expected number builds on the calls
 * before it.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { config } from '@/platform/config';
import { store } from '@/store';
import { setToken, setUser } from '@/store/slices/session';
import { startServer } from '../../../backend/server';
import { checkAnswers, type LatestOrder } from './secretQuestions';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
});
afterAll(() => server.close());

test('right answers prove who Kwan is, but not after four wrong sets, until the desk allows more', async () => {
  const kwan = server.world.person('kwan');
  const tokens = server.world.grant(kwan);
  store.dispatch(setToken(tokens));
  store.dispatch(setUser({ id: kwan.id }));
  const order: LatestOrder = { answerFlag_2: 'Y', AnswerTransType: 'BUY', answerFundNo: '6' };
  // Only the set's name, the account number and the unitholder vary; with the defaults every
  // answer is right.
  const answer = (set: string, accountNo = '4010002376', id = '1100958832') =>
    checkAnswers(set, id, ['Y', 'N', 'N'], order, { code: '004', accountNo });
  const right = { isRight: true, wrongSets: 0 };
  const wrong = (wrongSets: number) => ({ isRight: false, wrongSets });

  expect(await answer('0')).toEqual(right);
  expect(await answer('0', undefined, '1100098517')).toBeUndefined();
  for (const set of [1, 2, 3]) expect(await answer(`${set}`, '4010002377')).toEqual(wrong(set));
  // One request is dropped, so the first try of set 4 can't say. The repeat under the same name
  // brings the count to 4, not 5.
  server.world.troubles = [{ path: 'QuestionNaire', how: 'drop', times: 1 }];
  expect(await answer('4', '4010002377')).toBeUndefined();
  expect(await answer('4', '4010002377')).toEqual(wrong(4));
  // The answers are right here, yet after four wrong sets they are refused and counted as the
  // fifth.
  expect(await answer('5')).toEqual(wrong(5));
  const lift = () => fetch(`${server.url}/demo/questions/${kwan.key}`, { method: 'POST' });
  expect([(await lift()).status, (await lift()).status]).toEqual([200, 404]);
  // The count begins anew after the lift: 1, not 6.
  expect(await answer('6', '4010002377')).toEqual(wrong(1));
  expect(await answer('7')).toEqual(right);
});
