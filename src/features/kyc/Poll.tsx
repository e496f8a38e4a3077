/*
 * Puts the questionnaire to the investor and sends the answers as declarations. `usePoll` supplies
 * questions and answers, and the handlers here report each choice to the records before passing it
 * on. An effect fills in the first answer for applicants whose stored nationality has the code
 * '1'. A yes stops everybody whose customer type is not 'MF' before anything is sent.
 */
import { useEffect } from 'react';
import { go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storedSection } from '@/services/account-opening/applicationRecords';
import { kycRecords } from '@/services/account-opening/kycRecords';
import { save_milestone } from '@/services/account-opening/onboardingStorage';
import { declarations, pollQuestions } from '@/shared/pollQuestions';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { bringsFunds } from '@/store/selectors';
import { savePollAnswers, sendObBoardingSurvey } from '@/store/slices/onboarding';
import { KycStep, NextStep } from '@/ui/kyc/KycStep';
import { PollQuestions } from '@/ui/kyc/PollQuestions';
import { usePoll } from '@/ui/kyc/usePoll';

const texts = textTable({
  title: ['KYC Questionaire', 'คำถาม KYC'],
  lead: [
    'Please carefully read and \nanswering all the following questions',
    'กรุณาอ่านอย่างละเอียดและ\nตอบคำถามต่อไปนี้ทั้งหมด',
  ],
});

const records = kycRecords({
  taps: 'step 5 kyc questionnaire',
  shop: 'seven eleven step 5 kyc questionnaire',
  other: 'ndid step 5 kyc questionnaire',
});

/** Step 5: what an investor has to declare. */
export default function Poll({ route: { params } }: PageProps<{ message: string; type: string }>) {
  const dispatch = useAppDispatch();
  const { id, customerType } = useAppSelector(({ auth }) => auth);
  const converts = useAppSelector(bringsFunds);
  const { questions, answers, areAllNo, missing, ...poll } = usePoll();
  const isMember = customerType === 'MF';

  // The answers are read from the store once the stored section has arrived, not from this render.
  // The effect therefore needn't depend on them and doesn't run again with each answer.
  useEffect(() => {
    storedSection<{ nationality: { code?: string } }>('personal_detail').then((personal) => {
      if (personal?.nationality?.code !== '1') return;
      // The first question is dropped and a yes put in its place, while the others keep their
      // results: [r1, r2, r3] becomes [yes, r2, r3]. The order of the list has to stay that of the
      // questions.
      const [, ...others] = pollQuestions(store.getState().onboardingReducer.pollAnswers, 'english');
      dispatch(savePollAnswers([{ yes: true, no: null }, ...others.map(({ result }) => result)]));
    });
  }, [dispatch]);

  // The choice is the name of the element and its value tells whether it was yes: a no to question
  // 2 is reported as 'no' with false at 'question 2'.
  const answer = (question: number, choice: 'yes' | 'no') => {
    records.entered(choice, choice === 'yes', { location: `question ${question}`, type: 'radio' });
    poll.answer(question, choice);
  };
  const denyAll = (no: boolean) => {
    records.entered('all no', no, { type: 'checkbox' });
    poll.denyAll(no);
  };
  const leave = () => {
    records.left();
    const before = converts ? 'Converted_step_4_change_all' : 'PersonalAddforDoc';
    go(before, { message: 'go back', type: '' });
  };
  const next = async () => {
    // Returning here keeps the milestone as it was and sends no declarations.
    if (answers.some(({ yes }) => yes) && !isMember) return go('UnableToProceed_Poll');
    const isFirstPass = params?.message === 'id card';
    // Only the message 'id card' writes the milestone and goes along as the key; after 'go back'
    // the answers are sent without either.
    if (isFirstPass) await save_milestone(`${id}_ID_CARD`, '6');
    const values = declarations(answers);
    dispatch(sendObBoardingSurvey(values, isFirstPass ? 'id card' : undefined));
    records.next(values);
  };
  return (
    <KycStep step={5} title={texts.title} lead={texts.lead} records={records} onLeave={leave}>
      <PollQuestions questions={questions} areAllNo={areAllNo} answer={answer} denyAll={denyAll} />
      <NextStep missing={missing} onPress={next} />
    </KycStep>
  );
}
