import type { RiskAnswer, RiskAnswerRecord } from '@/services/types';
import { ageAnswer } from '@/shared/riskLevelMapping';
import type { QuizAnswers } from '@/store/slices/riskQuiz';

const record = (QuestionId: number, answerIds: readonly string[]): RiskAnswerRecord => ({
  QuestionId,
  ModifiedBy: 'DORU',
  RiskAnswer: answerIds.map((AnswerId) => ({ AnswerId, AnswerFlag: 'Y' })),
});

/** The answers as the service scores them: the age first, then the questions in their order. */
export const createPostBody = (answers: QuizAnswers, age?: number) => ({
  data: [
    record(1, [ageAnswer(age)]),
    ...Object.values(answers).map(({ answer }, index) =>
      record(
        index + 2,
        answer.map(({ score }) => score),
      ),
    ),
  ],
});

/** The answers that a customer of the web platform gave there. The first is the age, which nobody is asked for here. */
export function storedAnswers(stored: readonly RiskAnswer[]): QuizAnswers {
  const answers: QuizAnswers = {};
  for (const { questionId, answers: given } of stored) {
    const index = Number(questionId) - 1;
    if (index < 1 || index > 11) continue;
    const chosen = given.filter(({ flag }) => flag === 'Y');
    answers[index] = { question: '', answer: chosen.map(({ id }) => ({ text: '', score: String(id) })) };
  }
  return answers;
}
