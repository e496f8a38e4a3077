import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { activityLog } from '@/services/activity';
import { useAppDispatch } from '@/store/hooks';
import { requestResult, type SuitabilityAnswer } from '@/store/slices/riskQuiz';
import { QuestionPage } from './QuestionPage';
import { levelSet, ownQuestions, result, suitabilityQuestions } from './questions';

interface Params {
  /** The chosen risk level. */
  id: number;
  screen: string;
  ansPreQuestion: readonly SuitabilityAnswer[];
}

/** The youngest of each age band, by the score that its answer gives. */
const ages = [0, 60, 45, 35, 34];

/** All questions, answered as people of the chosen level do. Whoever sees it differently changes an answer. */
export default function List({ route: { params } }: PageProps<Params>) {
  const { id = 1, screen, ansPreQuestion = [] } = params ?? {};
  const dispatch = useAppDispatch();
  const own = ansPreQuestion.filter(({ questionId }) => ownQuestions.includes(questionId));
  const confirm = (answers: readonly SuitabilityAnswer[]) => {
    const { counted, score } = result(answers);
    const [age, ...others] = counted;
    dispatch(requestResult(others, '', score, ages[age?.score ?? 0]));
    activityLog('risk questionnaire : confirm', score);
    go('Result', { score, screen });
  };
  return (
    <QuestionPage
      riskStep={3}
      questions={suitabilityQuestions}
      answered={() => [...levelSet(id), ...own]}
      onConfirm={confirm}
    />
  );
}
