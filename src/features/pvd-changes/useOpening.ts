import { FundRefusal } from '@/services/pvd/askFund';
import type { PvdRefusal } from '@/services/types';
import { useAnswer } from '@/ui/useAnswer';

/** What a page asks the fund for as it opens, by `askFund`. */
export interface Opening<Answer> {
  /** It is on its way. */
  waits: boolean;
  /** Undefined also where it could not be had, perhaps because the fund refuses. */
  answer?: Answer;
  refusal?: PvdRefusal;
  retry: () => void;
}

export function useOpening<Answer>(question: string, ask: () => Promise<Answer>): Opening<Answer> {
  const { answer: heard, retry } = useAnswer<Pick<Opening<Answer>, 'answer' | 'refusal'>>(question, () =>
    ask().then(
      (answer) => ({ answer }),
      (problem) => (problem instanceof FundRefusal ? { refusal: problem.record } : Promise.reject(problem)),
    ),
  );
  return { ...heard, waits: heard === undefined, retry };
}
