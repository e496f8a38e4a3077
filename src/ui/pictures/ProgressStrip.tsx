import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { progressTexts } from '@/shared/texts/pictures';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { tone, widthPercentageToDP } from '../theme';

const investor = ['risk', 'identity', 'application', 'approval'] as const;
/** Who comes with a passport fills in the form first and is seen in person afterwards. */
const foreign = ['risk', 'application', 'identity', 'approval'] as const;

/** The rising and the falling side of the folded strip. */
const paper = { done: ['#0091DA', '#035FA4'], now: ['#FF9321', '#FF7000'], later: ['#EAF6FE', '#D6EEFC'] };

interface Props {
  /** How many steps lie behind; the next one is under way. */
  done: number;
  foreigner?: boolean;
  width?: number;
}

/** How far opening an account has come. */
export function ProgressStrip({ done, foreigner, width = widthPercentageToDP(78) }: Props) {
  const t = useText();
  const state = (index: number) => (index < done ? 'done' : index === done ? 'now' : 'later');
  const steps = foreigner ? foreign : investor;
  return (
    <View style={{ width }}>
      <Svg width={width} height={width * 0.08} viewBox="0 0 300 24" aria-hidden>
        {steps.map((step, index) => {
          const rises = index % 2;
          return (
            <Path
              key={step}
              fill={paper[state(index)][rises ? 0 : 1]}
              d={`M${index * 75} ${rises ? 10 : 0}l75 ${rises ? -10 : 10}v14l-75 ${rises ? 10 : -10}z`}
            />
          );
        })}
      </Svg>
      <View style={styles.words}>
        {steps.map((step, index) => (
          <AppText
            key={step}
            type={index === done ? 'b10' : 't10'}
            style={[styles.word, { color: index > done ? tone.grey : tone.ink }]}
          >
            {t(progressTexts[step])}
          </AppText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  words: { flexDirection: 'row', marginTop: 8 },
  word: { flex: 1, textAlign: 'center' },
});
