import { StyleSheet, View } from 'react-native';
import { mapOnboarding } from '@/shared/texts/onboarding';
import { useLanguage, useText } from '@/store/hooks';
import { Checkbox } from '@/ui/Checkbox';
import { size } from '@/ui/theme';
import { PollRadioList } from './PollRadioList';
import type { usePoll } from './usePoll';

/** What an investor has to declare, and one tick that says no to all of it. */
export function PollQuestions({
  questions,
  areAllNo,
  answer,
  denyAll,
}: Pick<ReturnType<typeof usePoll>, 'questions' | 'areAllNo' | 'answer' | 'denyAll'>) {
  const t = useText();
  const language = useLanguage();
  return (
    <>
      <Checkbox onBlue checked={areAllNo} onChange={denyAll}>
        {t(mapOnboarding.eventAllNo)}
      </Checkbox>
      <View style={styles.questions}>
        <PollRadioList selectedLanguage={language} radioButtonsArray={questions} radioClick={answer} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ questions: { marginTop: size(24) } });
