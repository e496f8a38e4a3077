import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { evenLines } from './evenLines';
import { TapArea } from './TapArea';
import { shadow, size, tone } from './theme';

interface Props<Value> {
  /** What the choice is about, for a screen reader. */
  label: string;
  options: readonly Option<Value>[];
  value: Value | undefined;
  onChange: (value: Value) => void;
  /** How wide each dot is. */
  dot?: number;
  /** On the blue page the words are white, and only the chosen dot is filled. */
  onBlue?: boolean;
  /** All in one row, equally wide. */
  inRow?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface Option<Value> {
  value: Value;
  label: string;
  disabled?: boolean;
  /** Explains the label, in smaller words. */
  hint?: string;
  /** What else there is to say or to fill in, once it is chosen. */
  more?: ReactNode;
}

/** One of several, all in sight. */
export const Radio = <Value extends string | number>({
  label,
  options,
  value: chosen,
  onChange,
  dot = size(24),
  onBlue,
  inRow,
  style,
}: Props<Value>) => (
  <View role="radiogroup" aria-label={label} style={[styles.group, inRow && styles.inRow, style]}>
    {options.map(({ value, label, disabled, hint, more }) => {
      const isChosen = value === chosen;
      const ink = disabled ? tone.faint : onBlue ? tone.white : undefined;
      return (
        <View key={value} style={inRow ? styles.equal : styles.option}>
          <TapArea
            role="radio"
            aria-checked={isChosen}
            disabled={disabled}
            often
            hitSlop={size(8)}
            onPress={() => onChange(value)}
            style={styles.row}
          >
            <View
              style={[
                styles.dot,
                onBlue && !isChosen ? styles.empty : disabled ? styles.off : shadow.knob,
                { width: dot, height: dot, borderRadius: dot / 2 },
              ]}
            >
              {isChosen && <View style={[styles.chosen, { width: dot * 0.42, height: dot * 0.42 }]} />}
            </View>
            <View style={[styles.words, { minHeight: dot }]}>
              <AppText type="t16" style={ink && { color: ink }}>
                {evenLines(label)}
              </AppText>
              {hint && (
                <AppText type="t14" style={ink && { color: ink }}>
                  {evenLines(hint)}
                </AppText>
              )}
            </View>
          </TapArea>
          {isChosen && more}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  /** A thumb hits one of them. */
  group: { rowGap: size(24), columnGap: size(16) },
  inRow: { flexDirection: 'row' },
  equal: { flex: 1 },
  option: { gap: size(16) },
  row: { flexDirection: 'row', gap: size(8) },
  dot: { alignItems: 'center', justifyContent: 'center', backgroundColor: tone.white },
  off: { backgroundColor: tone.off },
  empty: { backgroundColor: 'transparent', borderWidth: 1, borderColor: tone.white },
  chosen: { borderRadius: size(20), backgroundColor: tone.blue },
  words: { flexShrink: 1, justifyContent: 'center' },
});
