/*
 * Runs the app's workers against a demo server and follows the risk assessment from the given
 * answers to the saved level. Each test signs in the same customer, dispatches what the quiz pages
 * would, and waits on the store, since the workers run on their own. Most tests go in two steps
 * that have to keep their order: the answers must be in the store before the level is accepted,
 * because saving reads them from there. Navigation is mocked, so a page counts as opened when the
 * mock was called.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go, goToTab } from '@/navigation/go';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import type { RiskAnswerRecord } from '@/services/types';
import { runWorkers, store } from '@/store';
import {
  requestResult,
  requestSaveRiskFernlink,
  type SuitabilityAnswer,
  toggleSubmitRiskResult,
} from '@/store/slices/riskQuiz';
import { setFernlinkFlag } from '@/store/slices/session';
import type { Trouble } from '../../backend/world';
import { demo } from '../../tests/demo';
import { watcherSaga } from '.';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();
beforeAll(async () => {
  runWorkers(watcherSaga);
  await import('./suitability');
});

const quiz = () => store.getState().reducerRiskQuiz;
const niran = () => server.person('niran');
beforeEach(() => {
  server.signIn('niran');
});

/**
 * Only the English text is filled in, as the worker reads a yes from that alone.
 */
const answer = (questionId: number, score: number, english = '') =>
  ({ questionId, score, choice: { english, thai: '' } }) as SuitabilityAnswer;
/** Answers to the questions 1 to 9, then no to derivatives and yes to foreign currencies. */
const answers = (scores: string) => [
  ...[...scores].map((score, index) => answer(index + 1, Number(score))),
  answer(10, 0, 'No'),
  answer(11, 0, 'Yes'),
];

// Each row holds nine scores, an age and the level expected. Together with the two yes-or-no
// answers a row gives eleven answers.
test.each([
  ['111111111', 60, 1],
  ['111111111', 34, 1],
  ['111221222', 60, 2],
  ['222222333', 34, 3],
  ['333333344', 45, 4],
  ['444444444', 60, 5],
])('answers %s at the age of %i are saved, and the service finds level %i too', async (scores, age, level) => {
  store.dispatch(requestResult(answers(scores), '', 0, age));
  // The worker puts the age in front, so eleven answers become twelve records.
  await vi.waitFor(() => expect(quiz().answers).toHaveLength(12));
  expect(quiz().riskFXStatus).toBe('Y');
  store.dispatch(requestSaveRiskFernlink({ riskLevel: level, screen: 'feed' }));
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith('RiskSuccess', { screen: 'feed', customerType: '' }));
  // The request carries the answers but not the level. What the server holds is therefore its own
  // finding, while the store and the phone hold the level that was dispatched.
  expect(niran().riskLevel).toBe(String(level));
  expect(quiz().result).toBe(level);
  expect(await storage.read('saveRiskLevel')).toBe(String(level));
});

/** Only the level's write fails: the stamp of activity may come before it. */
function failToKeepLevel() {
  // Until the level comes, writes of other keys succeed without storing anything. The real write
  // is back before the error is thrown, so the second try goes through.
  const write = vi.spyOn(storage, 'write').mockImplementation(async (key) => {
    if (key !== 'saveRiskLevel') return;
    write.mockRestore();
    throw new Error('The storage is full.');
  });
}

/**
 * Gives back a function, so that the trouble starts only when the test calls it. With one
 * occurrence it spoils the first save and spares the second.
 */
const fail = (trouble: Pick<Trouble, 'how' | 'body'>) => () =>
  server.world.troubles.push({ path: 'riskAnswers', times: 1, ...trouble });
test.each([
  ['the service', fail({ how: 'fail' })],
  ['a service that says no', fail({ how: 'answer', body: { data: { success: false } } })],
  ['the phone', failToKeepLevel],
])('a level that %s could not save changes nothing, and can be accepted again', async (_, trouble) => {
  store.dispatch(requestResult(answers('111111111'), '', 0, 34));
  await vi.waitFor(() => expect(quiz().answers).toHaveLength(12));
  trouble();
  // Set to true first, so that the false expected below shows that the failed save has cleared it.
  store.dispatch(toggleSubmitRiskResult(true));
  store.dispatch(requestSaveRiskFernlink({ riskLevel: 1 }));
  await vi.waitFor(() => expect(store.getState().globalReducer.alert?.type).toBe('error'));
  expect(quiz()).toMatchObject({ result: 0, isSubmitRisk: false });
  expect(goToTab).not.toHaveBeenCalled();
  store.dispatch(requestSaveRiskFernlink({ riskLevel: 1 }));
  await vi.waitFor(() => expect(goToTab).toHaveBeenCalledWith('Feed'));
});

test('a converted customer with mutual funds goes on to their accounts, wherever the assessment began', async () => {
  store.dispatch(setFernlinkFlag({ convertedCustomer: true, customerType: 'MF' }));
  store.dispatch(requestResult(answers('111111111'), '', 0, 34));
  await vi.waitFor(() => expect(quiz().answers).toHaveLength(12));
  // The screen alone would lead to RiskSuccess. The accounts win because the worker asks for them
  // before it looks at the screen.
  store.dispatch(requestSaveRiskFernlink({ riskLevel: 1, screen: 'feed' }));
  await vi.waitFor(() => expect(go).toHaveBeenCalledExactlyOnceWith('Select_acc', { data_params: 'new_risk_cc' }));
});

test('the service scores the answers of the flow that asks one question at a time', async () => {
  const { NEW_RISK_QUESTION } = config;
  config.NEW_RISK_QUESTION = 'false';
  const record = (QuestionId: number, AnswerId: string): RiskAnswerRecord => ({
    QuestionId,
    ModifiedBy: 'DORU',
    RiskAnswer: [{ AnswerId, AnswerFlag: 'Y' }],
  });
  // Records 1 to 10 have the answer 3 and the last two have 2. The expected score of 30 is ten
  // times 3, so the last two add nothing.
  const data = Array.from({ length: 12 }, (_, index) => record(index + 1, index < 10 ? '3' : '2'));
  const given = { 11: { question: '', answer: [{ text: '', score: '2' }] } };
  // An object with data in place of a plain list makes the worker ask the service for the score.
  // The score '2' under key 11 is what turns riskFXStatus to Y.
  store.dispatch(requestResult({ data }, given));
  await vi.waitFor(() => expect(quiz().answers).toEqual(data));
  expect(quiz()).toMatchObject({ result: 4, score: 30, riskFXStatus: 'Y', requestingResult: false });
  store.dispatch(requestResult({ data: [] }, given));
  await vi.waitFor(() => expect(quiz().errorMessage).toBeTruthy());
  config.NEW_RISK_QUESTION = NEW_RISK_QUESTION;
});
