import { StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { size } from './theme';

const step = { english: 'Step', thai: 'ขั้นตอน' };

interface Props {
  stepBarLength?: number;
  /** The current step, counted from 0. */
  active?: number;
  color?: string;
  currentColor?: string;
}

/** How far a wizard has come: filled is done, half filled is now, hollow is to come. */
export const StepBar = ({
  stepBarLength = 6,
  active = 0,
  color = 'white',
  currentColor = 'rgba(255, 255, 255, 0.5)',
}: Props) => (
  <View
    role="progressbar"
    aria-label={useText()(step)}
    aria-valuenow={Math.min(active + 1, stepBarLength)}
    aria-valuemin={1}
    aria-valuemax={stepBarLength}
    style={styles.row}
  >
    {Array.from({ length: stepBarLength }, (_, step) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place
      <View key={step} style={styles.row}>
        <View
          style={[
            styles.dot,
            { borderColor: color },
            step < active && [styles.done, { backgroundColor: color }],
            step === active && { backgroundColor: currentColor },
          ]}
        />
        {step < stepBarLength - 1 && <View style={[styles.line, { backgroundColor: color }]} />}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: size(10), height: size(10), borderRadius: size(5), borderWidth: 1.5 },
  done: { borderWidth: size(2), borderColor: 'white' },
  line: { width: size(20), height: size(2) },
});
