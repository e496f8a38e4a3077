import { StyleSheet, View } from 'react-native';
import { go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { declarations } from '@/shared/pollQuestions';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useAppDispatch, useLanguage, useText } from '@/store/hooks';
import { sendObBoardingSurvey } from '@/store/slices/onboarding';
import { Checkbox } from '@/ui/Checkbox';
import { PollRadioList } from '@/ui/kyc/PollRadioList';
import { usePoll } from '@/ui/kyc/usePoll';
import { size } from '@/ui/theme';
import { EarlierForm } from './EarlierForm';

/** What an investor has to declare, in six questions. */
export default function Poll_old({ route: { params } }: PageProps<{ isReKyc: boolean }>) {
  const t = useText();
  const language = useLanguage();
  const dispatch = useAppDispatch();
  const { questions, answers, areAllNo, missing, answer, denyAll } = usePoll(6);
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
      <Checkbox onBlue checked={areAllNo} onChange={denyAll}>
        {t(mapOnboarding.eventAllNo)}
      </Checkbox>
      <View style={styles.questions}>
        <PollRadioList selectedLanguage={language} radioButtonsArray={questions} radioClick={answer} />
      </View>
    </EarlierForm>
  );
}

const styles = StyleSheet.create({ questions: { marginTop: size(24) } });
