import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Language } from '@/shared/language';
import type { PollQuestion } from '@/shared/pollQuestions';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { AppText } from '../AppText';
import { useComplaint } from '../PageScroll';
import { Radio } from '../Radio';
import { size, tone } from '../theme';

interface Props {
  selectedLanguage?: Language;
  radioButtonsArray: readonly PollQuestion[];
  radioClick: (id: number, choice: 'yes' | 'no') => void;
}

interface QuestionProps extends Required<Pick<Props, 'selectedLanguage' | 'radioClick'>> {
  asked: PollQuestion;
}

/** Who goes on without an answer is led back to it. */
function Question({ asked: { id, question, result }, selectedLanguage, radioClick }: QuestionProps) {
  const place = useRef<ComponentRef<typeof View>>(null);
  useComplaint(!result.yes && !result.no, place);
  return (
    <View ref={place} style={styles.question}>
      <AppText type="t16" style={styles.words}>
        {question}
      </AppText>
      <Radio
        onBlue
        inRow
        label={question}
        options={(['yes', 'no'] as const).map((value) => ({ value, label: texts[value][selectedLanguage] }))}
        value={result.yes ? 'yes' : result.no ? 'no' : undefined}
        onChange={(choice) => radioClick(id, choice)}
      />
    </View>
  );
}

/** Questions, each with its yes and no, on blue. */
export const PollRadioList = ({ selectedLanguage = 'english', radioButtonsArray, radioClick }: Props) =>
  radioButtonsArray.map((asked) => (
    <Question key={asked.id} asked={asked} selectedLanguage={selectedLanguage} radioClick={radioClick} />
  ));

const styles = StyleSheet.create({
  question: { gap: size(16), paddingVertical: size(24), borderTopWidth: 1, borderTopColor: 'rgba(255,255,255,0.4)' },
  words: { color: tone.white },
});
