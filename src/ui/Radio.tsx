import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { TapArea } from './TapArea';
import { shadow, size, tone } from './theme';

interface Props<Value> {
  /** What the choice is about, for a screen reader. */
  label: string;
  options: readonly { value: Value; label: string; disabled?: boolean }[];
  value: Value | undefined;
  onChange: (value: Value) => void;
  /** How wide each dot is. */
  dot?: number;
  style?: StyleProp<ViewStyle>;
}

/** One of several, all in sight. */
export const Radio = <Value extends string | number>({
  label,
  options,
  value: chosen,
  onChange,
  dot = size(24),
  style,
}: Props<Value>) => (
  <View role="radiogroup" aria-label={label} style={[styles.group, style]}>
    {options.map(({ value, label, disabled }) => (
      <TapArea
        key={value}
        role="radio"
        aria-checked={value === chosen}
        disabled={disabled}
        often
        hitSlop={size(8)}
        onPress={() => onChange(value)}
        style={styles.row}
      >
        <View
          style={[styles.dot, disabled ? styles.off : shadow.knob, { width: dot, height: dot, borderRadius: dot / 2 }]}
        >
          {value === chosen && <View style={[styles.chosen, { width: dot * 0.42, height: dot * 0.42 }]} />}
        </View>
        <AppText type="t16" style={[styles.words, disabled && { color: tone.faint }]}>
          {label}
        </AppText>
      </TapArea>
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { gap: size(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  dot: { alignItems: 'center', justifyContent: 'center', backgroundColor: tone.white },
  off: { backgroundColor: tone.off },
  chosen: { borderRadius: size(20), backgroundColor: tone.blue },
  words: { flexShrink: 1 },
});
