/*
 * Fetches the fund's questions, lets the member answer them, saves the answers and opens the
 * result page that fits `message`. The prepared questions serve twice: `levelSet` takes the
 * answers of the chosen level from them, and `save` works out the numbers to send. A reply that
 * can't be used ends in an alert, with the page left as it is.
 */
import { go, removePages } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { pvdPaths } from '@/services/paths/pvdPaths';
import { pvdRequest, pvdVerdict } from '@/services/pvd/pvdRequest';
import type { FundProfile, FundQuestion } from '@/services/types';
import type { SuitabilityAnswer } from '@/store/slices/riskQuiz';
import { BelowLoader } from '@/ui/BelowLoader';
import { PageTrouble } from '@/ui/PageTrouble';
import { Skeleton } from '@/ui/Skeleton';
import { useAnswer } from '@/ui/useAnswer';
import { useWork } from '@/ui/useWork';
import { type FundAssessment, tellNotSaved } from './fundAssessment';
import { QuestionPage } from './QuestionPage';
import { fundQuestions, levelSet } from './questions';
import { SuitabilityPage } from './SuitabilityPage';

interface Params extends FundAssessment {
  /** The chosen risk level. */
  id: number;
}

/** The questions of the provident fund, answered as members of the chosen level do. The fund scores them. */
export default function FundQuestions({ route: { params = {} } }: PageProps<Params>) {
  // A missing `id` counts as 5. It only selects the answers to begin with; the level handed to the
  // result comes from the fund's reply.
  const { id = 5, resultValue, memberId, message } = params;
  const member = { userRefno: resultValue, memberId };
  const { answer: questions, retry } = useAnswer('', async () => {
    const { data } = await pvdRequest<{ data: FundQuestion[] }>(pvdPaths.riskQuestions, member);
    return Array.isArray(data) ? fundQuestions(data) : undefined;
  });
  const save = useWork(async (answers: readonly SuitabilityAnswer[]) => {
    // Taken before the request, since the member may leave while it runs. The check after the
    // reply then stops a late result from opening.
    const isHere = noteHere();
    // Numbers are sent counted from 1, but held here from 0. For `questionId` 1 with its third
    // answer chosen, `findIndex` gives 2, so "2" and "3" are sent. Answers are compared by
    // identity: `answers` must hold the very objects found in `questions`, as copies would give -1
    // and be sent as "0".
    const riskquestionnaire = questions?.map(({ questionId, answer }) => ({
      questionId: String(questionId + 1),
      riskAnswer: [{ answerId: String(answer.findIndex((each) => answers.includes(each)) + 1), answerFlag: 'Y' }],
    }));
    const reply = await pvdRequest<{ data: FundProfile }>(pvdPaths.saveRisk, { ...member, riskquestionnaire });
    const isSaved = pvdVerdict(reply);
    const { data } = reply;
    // A yes that leaves the level out leaves nothing to accept.
    if (!isSaved || !data || !Number(data.investorRisklevel)) return tellNotSaved(isSaved === false, reply);
    if (!isHere()) return;
    // The account's result may lie below, and is returned to. One of another kind has become old.
    if (message === 'Confirm-pvdOnboarding-next') {
      go('RiskResultPVDwithoutMF', { score: data.score, dataRiskPvd: data, ...member });
      removePages('RiskResultPVDwithMF');
    } else {
      const { score, investorRisklevel: riskLevel2 } = data;
      go('RiskResultPVDwithMF', { riskLevel2, dataRiskPvd: data, score, resultValue, memberId });
      removePages('RiskResultPVDwithoutMF');
    }
    // Comes last because this page is among those removed; the result has been opened by then.
    removePages('RiskResultPVDwithNewPVDMF', 'Unitholder_New_Risk', 'comp_pvd_risk_screen_1', 'comp_pvd_risk_screen_2');
  });
  // Null means that loading failed and offers another try. Undefined means that it still goes on.
  if (!questions) {
    return (
      <SuitabilityPage>{questions === null ? <PageTrouble small onRetry={retry} /> : <Skeleton />}</SuitabilityPage>
    );
  }
  return (
    <BelowLoader waits={save.waits}>
      <QuestionPage questions={questions} answered={() => levelSet(id, questions)} onConfirm={save.start} />
    </BelowLoader>
  );
}
