/*
 * Checks `fundQuestions` and `levelSet` with the backend's own questions, given in reverse, with
 * choices cut from one, and with one left out.
 */
import { expect, test } from 'vitest';
import { fundQuestions as told } from '../../../backend/suitability';
import { fundQuestions, levelSet } from './questions';

test('the fund’s questions are known by their numbers, and only answers that there are begin chosen', () => {
  const listed = told.map((question) =>
    question.questionId === '5' ? { ...question, riskAnswerChoices: question.riskAnswerChoices.slice(0, 2) } : question,
  );
  const questions = fundQuestions(listed.toReversed());
  expect(questions?.map(({ title }) => title.english.split('.')[0])).toEqual(told.map(({ questionId }) => questionId));
  // Question 5 is absent because the answer that level 5 would choose is not among its two
  // remaining choices.
  expect(levelSet(5, questions).map(({ questionId }) => questionId + 1)).toEqual([2, 3, 4, 6, 7, 8, 9, 10]);
  expect(fundQuestions(listed.slice(1))).toBeUndefined();
});
