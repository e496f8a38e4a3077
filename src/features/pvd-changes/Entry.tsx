import { memo, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { enteredSize, type Input } from '@/ui/AppTextInput';
import { radius, size, tone } from '@/ui/theme';
import { NumberInput } from './NumberInput';
import { PlanLine, type PlanRow } from './PlanCard';
import type { NumberField } from './typedNumber';

interface Props extends Pick<PlanRow, 'name' | 'details'> {
  index: number;
  text: string;
  field: NumberField;
  unit?: string;
  isWrong: boolean;
  onChange: (index: number, text: string) => void;
  onLeave: (index: number, text: string) => void;
}

/** What is typed for a sub-fund. There can be thirty of them: a digit draws only its own anew. */
export const Entry = memo(function Entry(props: Props) {
  const { index, name, details, text, field, unit, isWrong, onChange, onLeave } = props;
  const input = useRef<Input>(null);
  const color = isWrong ? tone.loss : tone.blue;
  const entry = (
    <View style={styles.entry}>
      <NumberInput
        ref={input}
        aria-label={name}
        aria-invalid={isWrong}
        value={text}
        field={field}
        color={color}
        onChange={(typed) => onChange(index, typed)}
        onLeave={(left) => onLeave(index, left)}
        style={[entryBox, styles.input, !unit && styles.amount, { boxShadow: `inset 0 0 0 1.5px ${color}` }]}
      />
      {unit && (
        <AppText type="b16" style={{ color }}>
          {unit}
        </AppText>
      )}
    </View>
  );
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      role="none"
      onPress={() => input.current?.focus()}
      style={styles.tapped}
    >
      <PlanLine name={name} figure={entry} details={details} />
    </Pressable>
  );
});

export const entryBox = {
  width: size(88),
  height: size(40),
  justifyContent: 'center',
  borderRadius: radius.field,
} as const;

const styles = StyleSheet.create({
  /** With the room between two of them, each is tapped at 48. */
  tapped: { paddingVertical: size(4) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  input: { textAlign: 'center', fontFamily: 'Lumaren-Bold', fontSize: enteredSize(16) },
  /** Has room for millions, whose ends stand below each other. Small browsers write them no smaller. */
  amount: { width: enteredSize(16) * 8, paddingHorizontal: size(12), textAlign: 'right' },
});
