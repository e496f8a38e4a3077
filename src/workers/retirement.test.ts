/*
 * Drives the retirement planner through the store against the demo server. Each test opens a
 * customer's plan first, then dispatches calculations and reads the scores, the plan on record and
 * the reason of a failure from the state. Store and server are shared, so what one test leaves
 * behind is there for the next.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { feedsFundsPaths } from '@/services/paths/feedPaths';
import { firstCalculation, inputOf } from '@/services/retirementPlan';
import type { RetirementCalculationInput, RetirementResult } from '@/services/types';
import { persistor, store } from '@/store';
import { requestFeed, requestRetirementPlan } from '@/store/slices/feed';
import { demo, runAllWorkers } from '../../tests/demo';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();
beforeAll(runAllWorkers);

const state = () => store.getState().feedReducer;
/**
 * Use it after the dispatch: with no calculation under way the flag may already be false.
 */
const settled = () => vi.waitFor(() => expect(state().calculating).toBe(false));
const path = feedsFundsPaths.TSN_Calculate;
const scoreOf = (result: '' | RetirementResult) => (result ? result.wealthAfterRetirement.EstScoreRatio : undefined);
/**
 * Present value first, then future value; undefined stands for a view without a result.
 */
const scores = () => [scoreOf(state().SNPresentValue), scoreOf(state().SNFutureValue)];
const reason = () => requestRetirementPlan.error(store.getState());

/** Signs in, and waits for the plan on record. */
async function open(name: string) {
  server.signIn(name);
  store.dispatch(requestFeed('english'));
  await vi.waitFor(() => expect(state().lastMemberCAL).toBeTruthy());
  return inputOf(state().lastMemberCAL || firstCalculation(''));
}
async function calculate(input: RetirementCalculationInput, isDefault?: boolean) {
  store.dispatch(requestRetirementPlan(input, isDefault));
  await settled();
}

test('both views change together, and with them the plan on record; a token that has run out is renewed for it', async () => {
  const plan = await open('mali');
  server.world.expireTokens();
  await calculate(plan);
  expect(scores()).toEqual([43.78, 127.77]);

  const changed = { ...plan, P_CON_MBR_Percent: '6' };
  // One plan takes two requests. The first is let through and the second fails, which shows that a
  // lone answer is not kept.
  server.world.troubles.push({ path, how: 'fail', times: 1, after: 1 });
  await calculate(changed);
  expect(scores()).toEqual([43.78, 127.77]);
  expect(state().lastMemberCAL).toMatchObject({ P_PVD_MBR: '5.00' });
  // SN04 is the code of the second request for a customer's own plan; the first would report SN05.
  expect(reason()).toContain('[SN04]');
  await calculate(changed);
  expect(scores()[0]).toBe(45.42);
  expect(state().lastMemberCAL).toMatchObject({ P_PVD_MBR: '6', CalType: 'Y' });
  expect(reason()).toBeUndefined();
});

test('a plan on record whose figures come as numbers is calculated as well', async () => {
  await calculate(await open('mali'));
  const asTexts = scores();
  // 5.00 becomes the number 5, while 0 and words such as Y stay texts, because Number gives 0 or
  // NaN for them.
  const record = Object.entries(state().lastMemberCAL).map(([name, text]) => [name, Number(text) || text]);
  const body = { data: { Data: [Object.fromEntries(record)] } };
  server.world.troubles = [{ path: 'TSN_Last_Parameter', how: 'answer', times: 1, body }];
  // open waits just for some plan on record, so one still held would satisfy it before the numeric
  // one arrives.
  await persistor.purge();
  await calculate(await open('mali'));
  expect(scores()).toEqual(asTexts);
});

test('the default values change nothing of the customer', async () => {
  await open('mali');
  const before = state();
  // With the default flag the worker stops after handing over both results, before it touches the
  // customer's own values.
  await calculate({ ...inputOf(firstCalculation('')), P_CalType: 'Y' }, true);
  expect(state().defaultResults?.[0].wealthAfterRetirement.AfIncomeNeed).toBe(0);
  expect(state()).toMatchObject({ lastMemberCAL: before.lastMemberCAL, SNPresentValue: before.SNPresentValue });
});

test('a refusal is told in the words of the service', async () => {
  const plan = await open('mali');
  await calculate({ ...plan, P_Age_Retire: '30' });
  expect(reason()).toMatch(/^กรุณาตรวจสอบ/);
});

test('a calculation that is answered after the log-out reaches nobody', async () => {
  const plan = await open('mali');
  // The promise runs its callback at once, so answer is the real resolver before anything can call
  // it.
  let answer = () => {};
  const until = new Promise<void>((resolve) => {
    answer = resolve;
  });
  server.world.troubles.push({ path, how: 'late', times: 1, until });
  store.dispatch(requestRetirementPlan(plan));
  // The request must have reached the server before the log-out, or there would be no late answer
  // to test.
  await vi.waitFor(() => expect(server.world.calls.at(-1)?.path).toBe(path));
  await persistor.purge();
  await open('anan');
  answer();
  // That nothing happens can't be waited for, so the late answer gets 200 ms to do harm.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(state()).toMatchObject({ lastMemberCAL: { CalType: 'N' }, SNPresentValue: '', SNFutureValue: '' });
});
