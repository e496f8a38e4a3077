import type { Language } from './language';
import { mapOnboarding } from './texts/onboarding';

/** At most one of them is true; neither is before there is an answer. */
export interface PollAnswer {
  yes: boolean | null;
  no: boolean | null;
}
export interface PollQuestion {
  id: number;
  question: string;
  result: PollAnswer;
}

/** In their order, with what the service calls the answer. The last four only tell who must not go on. */
const questions: readonly (readonly [text: keyof typeof mapOnboarding, sent?: string])[] = [
  ['relatedPolitically', 'politicallyExposedPerson'],
  ['moneyLaundering', 'moneyLaundryInfridgement'],
  ['terrorism', 'supportTerrorism'],
  ['deniedTransactions', 'deniedToProcessTransaction'],
  ['lawsuit', 'inOrFacingLawsuit'],
  ['usStatus', 'holdUsPerson'],
  ['usCitizen'],
  ['GreenCard'],
  ['usTax'],
  ['BornInUS'],
];

/** The same questions in a language. */
export const fillPollQuestions = (list: readonly PollQuestion[], language: Language): PollQuestion[] =>
  list.map((each, index) => {
    const [text] = questions[index] ?? [];
    return text ? { ...each, question: mapOnboarding[text][language] } : each;
  });

export const pollQuestions = (answers: readonly PollAnswer[], language: Language) =>
  fillPollQuestions(
    questions.map((_, index) => ({
      id: index + 1,
      question: '',
      result: answers[index] ?? { yes: null, no: null },
    })),
    language,
  );

/** The answers as the service takes them. */
export const declarations = (answers: readonly PollAnswer[]) =>
  Object.fromEntries(questions.flatMap(([, sent], index) => (sent ? [[sent, answers[index]?.yes ? 'Y' : 'N']] : [])));

/** The same answers as the service has them: those that it wasn't told are open. */
export const declaredAnswers = (declared: Readonly<Record<string, unknown>> = {}): PollAnswer[] =>
  questions.map(([, sent = '']) => ({ yes: declared[sent] === 'Y' || null, no: declared[sent] === 'N' || null }));
