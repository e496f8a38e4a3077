/*
 * Puts six questions to the investor and lets the answers decide where to go, with usePoll holding
 * the answers and telling what is missing.
 */
import { go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { declarations } from '@/shared/pollQuestions';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppDispatch } from '@/store/hooks';
import { sendObBoardingSurvey } from '@/store/slices/onboarding';
import { PollQuestions } from '@/ui/kyc/PollQuestions';
import { usePoll } from '@/ui/kyc/usePoll';
import { EarlierForm } from '../EarlierForm';

/** What an investor has to declare, in six questions. */
export default function Poll_old({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const dispatch = useAppDispatch();
  const { answers, missing, ...poll } = usePoll(6);
  // A single yes ends the application here: five times no and one yes opens UnableToProceed, and
  // nothing is sent. Only answers without a yes become declarations for the survey.
  const next = () => {
    if (answers.some(({ yes }) => yes)) go('UnableToProceed');
    else dispatch(sendObBoardingSurvey(declarations(answers)));
  };
  return (
    <EarlierForm
      dot={3}
      lead={mapOnboarding.readThrough}
      isReKyc={params?.isReKyc}
      missing={missing}
      onNext={next}
      onMenu={() => push('Settings')}
    >
      <PollQuestions {...poll} />
    </EarlierForm>
  );
}
