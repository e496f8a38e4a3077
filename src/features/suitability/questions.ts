import type { TextEntry } from '@/shared/language';
import { riskLevels } from '@/shared/riskLevelMapping';
import { riskQuestions } from '@/shared/texts/riskQuestions';
import type { SuitabilityAnswer } from '@/store/slices/riskQuiz';

/** The questions that no chosen level can answer beforehand. */
export const ownQuestions: readonly number[] = [0, 10, 11];
/** Here every answer that applies may be chosen, and the highest counts. */
const experience = 3;

/** The ids of a question's answers follow on this one. Reports know the answers by them. */
const idsAfter = (questionId: number) => ({ 9: 40, 10: 36, 11: 38 })[questionId] ?? 4 * questionId;

const numbered = (questionId: number, { english, thai }: TextEntry): TextEntry => ({
  english: `${questionId + 1}. ${english}`,
  thai: `${questionId + 1}. ${thai}`,
});

export const suitabilityQuestions = riskQuestions.map(({ question, answers, notification }, questionId) => {
  const title = numbered(questionId, question);
  return {
    questionId,
    title,
    questionType: questionId === experience ? 'checkbox' : 'radio',
    notification,
    answer: answers.map(
      (choice, index): SuitabilityAnswer => ({
        answerId: idsAfter(questionId) + index + 1,
        choice,
        questionId,
        score: questionId < 10 ? index + 1 : 0,
        title,
      }),
    ),
  };
});
export type SuitabilityQuestion = (typeof suitabilityQuestions)[number];

/** What is asked of everybody before the list is filled in. */
export const preQuestionData = suitabilityQuestions.filter(({ questionId }) => ownQuestions.includes(questionId));

/** The answers that a chosen level begins with: how its people usually answer the questions 1 to 9. */
export const levelSet = (level: number) =>
  (riskLevels[level - 1]?.usual ?? []).flatMap(
    (choice, index) => suitabilityQuestions[index + 1]?.answer[choice - 1] ?? [],
  );

/** The answers after a tap on one of them: a second tap takes it back. */
export function turn({ questionType }: SuitabilityQuestion, tapped: SuitabilityAnswer, answers: SuitabilityAnswer[]) {
  const isTapped = ({ answerId }: SuitabilityAnswer) => answerId === tapped.answerId;
  if (answers.some(isTapped)) return answers.filter((answer) => !isTapped(answer));
  const others = questionType === 'radio' ? answers.filter((one) => one.questionId !== tapped.questionId) : answers;
  return [...others, tapped];
}

/** What counts: the total score, and one answer to each question, in their order. */
export function result(answers: readonly SuitabilityAnswer[]) {
  const counted = suitabilityQuestions.flatMap(({ questionId }) => {
    const given = answers.filter((answer) => answer.questionId === questionId);
    return given.sort((one, other) => other.score - one.score)[0] ?? [];
  });
  return { counted, score: counted.reduce((sum, { score }) => sum + score, 0) };
}
