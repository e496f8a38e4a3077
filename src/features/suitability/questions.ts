import type { FundQuestion } from '@/services/types';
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

interface Asked {
  question: TextEntry;
  answers: readonly TextEntry[];
  notification?: TextEntry;
}

const ask = ({ question, answers, notification }: Asked, questionId: number) => {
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
};
export type SuitabilityQuestion = ReturnType<typeof ask>;

export const suitabilityQuestions = riskQuestions.map(ask);

/**
 * The questions of the provident fund, by their numbers, however it lists them: each takes one answer, which can only be
 * replaced. Undefined when one is missing.
 */
export function fundQuestions(told: readonly FundQuestion[]): SuitabilityQuestion[] | undefined {
  const found = riskQuestions.flatMap(({ notification }, index) => {
    const {
      questionDesc_TH: thai,
      questionDesc_EN: english,
      riskAnswerChoices = [],
    } = told.find(({ questionId }) => Number(questionId) === index + 1) ?? {};
    const answers = riskAnswerChoices.map(({ answerDesc_TH, answerDesc_EN }) => ({
      thai: answerDesc_TH,
      english: answerDesc_EN,
    }));
    if (!thai || !english || answers.length === 0) return [];
    return { ...ask({ question: { thai, english }, answers, notification }, index), questionType: 'lasting' };
  });
  return found.length === riskQuestions.length ? found : undefined;
}

/** What is asked of everybody before the list is filled in. */
export const preQuestionData = suitabilityQuestions.filter(({ questionId }) => ownQuestions.includes(questionId));

/** The answers that a chosen level begins with, the highest without one: how its people usually answer the questions 1 to 9. */
export const levelSet = (level: number, questions = suitabilityQuestions) =>
  (riskLevels[level - 1] ?? riskLevels.at(-1))?.usual.flatMap(
    (choice, index) => questions[index + 1]?.answer[choice - 1] ?? [],
  ) ?? [];

/** The answers after a tap on one of them: a second tap takes it back. */
export function turn({ questionType }: SuitabilityQuestion, tapped: SuitabilityAnswer, answers: SuitabilityAnswer[]) {
  const isTapped = ({ answerId, questionId }: SuitabilityAnswer) =>
    answerId === tapped.answerId && questionId === tapped.questionId;
  if (questionType !== 'lasting' && answers.some(isTapped)) return answers.filter((answer) => !isTapped(answer));
  const others = questionType === 'checkbox' ? answers : answers.filter((one) => one.questionId !== tapped.questionId);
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
