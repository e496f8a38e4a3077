import { type PollAnswer, pollQuestions } from '@/shared/pollQuestions';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { savePollAnswers } from '@/store/slices/onboarding';

const texts = textTable({ missing: ['Please answer all questions', 'กรุณาตอบคำถามทุกข้อ'] });

/** The first questions that an investor answers, with the answers that the app keeps while it runs. */
export function usePoll(count?: number) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const stored = useAppSelector(({ onboardingReducer }) => onboardingReducer.pollAnswers);
  const questions = pollQuestions(stored, language).slice(0, count);
  const answers = questions.map(({ result }) => result);
  return {
    questions,
    answers,
    areAllNo: answers.every(({ no }) => no),
    missing: answers.every(({ yes, no }) => yes || no) ? undefined : texts.missing,
    answer(question: number, choice: 'yes' | 'no') {
      const result: PollAnswer = { yes: choice === 'yes', no: choice === 'no' };
      dispatch(savePollAnswers(answers.map((each, index) => (index === question - 1 ? result : each))));
    },
    denyAll(no: boolean) {
      dispatch(savePollAnswers(answers.map(() => ({ yes: null, no }))));
    },
  };
}
