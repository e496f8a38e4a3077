/*
 * Checks the round trip from answers stored by the web platform, through storedAnswers, to the
 * body that createPostBody sends.
 */
import { expect, test } from 'vitest';
import { createPostBody, storedAnswers } from './quizAnswers';

test('answers of the web platform are sent again in their order, with the age first', () => {
  // Of ids 1 to 13 only 2 to 12 survive: the first is the age, and 13 lies past the last question.
  const stored = Array.from({ length: 13 }, (_, index) => ({
    questionId: index + 1,
    answers: [
      { id: 1, flag: 'Y' },
      { id: 2, flag: index === 3 ? 'Y' : 'N' },
    ],
  }));
  const { data } = createPostBody(storedAnswers(stored), 40);
  const sent = data.map(({ QuestionId, RiskAnswer }) => [
    QuestionId,
    RiskAnswer.map(({ AnswerId }) => AnswerId).join(),
  ]);
  // Id 4 has two flagged answers, is kept under key 3 and so stands third after the age: index 2
  // here, sent as QuestionId 4.
  const others = Array.from({ length: 11 }, (_, index) => [index + 2, index === 2 ? '1,2' : '1']);
  expect(sent).toEqual([[1, '3'], ...others]);
});
