import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { size, tone } from './theme';

/** How wide a step is, by their number: the row keeps about the same width. */
const widths: Partial<Record<number, number>> = { 3: 105, 4: 74, 5: 60, 7: 40 };

interface Props {
  /** The current step, counted from 1. */
  step: number;
  of: number;
  title?: string;
  /** Writes "1 / 3" in place of "1/3". */
  spaced?: boolean;
  /** Of one step. */
  width?: number;
  height?: number;
}

/** Where a form with several pages stands: white is reached, deep is to come. On blue pages. */
export const Steps = ({ step, of, title, spaced, width = widths[of] ?? 316 / of - 4, height = 6 }: Props) => (
  <View style={styles.steps}>
    {title !== undefined && (
      <View role="heading" style={styles.title}>
        <AppText type="b14" style={styles.words}>
          {`STEP ${step}${spaced ? ' / ' : '/'}${of}`}
        </AppText>
        <AppText type="b18" style={styles.words}>
          {title}
        </AppText>
      </View>
    )}
    <View aria-hidden style={styles.row}>
      {Array.from({ length: of }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place
          key={index}
          style={{
            width: size(width),
            height: size(height),
            flexShrink: 1,
            backgroundColor: index < step ? tone.white : tone.deep,
          }}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  steps: { alignItems: 'center', gap: size(16) },
  /** Clear of the arrow beside it. */
  title: { paddingHorizontal: size(56) },
  words: { color: tone.white, textAlign: 'center' },
  row: { flexDirection: 'row', gap: size(4), maxWidth: '84%' },
});
