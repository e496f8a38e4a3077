import type { Ref } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { AppText } from './AppText';
import { AppTextInput, type Input, useFocused } from './AppTextInput';
import { size, tone, type } from './theme';

interface Props extends Omit<TextInputProps, 'style'> {
  label: string;
  unit: string;
  /** What may be entered; it stands below the line. */
  note?: string;
  /** The amount is not one that may be entered. */
  wrong?: boolean;
  disabled?: boolean;
  ref?: Ref<Input>;
}

/** An amount: a large light figure on a line, its unit behind it. */
export function AmountField({ label, unit, note, wrong, disabled, ...rest }: Props) {
  const [focused, follow] = useFocused(rest);
  const color = disabled ? tone.faint : wrong ? tone.loss : tone.blue;
  // On the smallest phones about ten signs have room; a longer amount gets smaller, so that none of it is hidden.
  const fontSize = type.l30.fontSize * Math.min(1, 10.5 / String(rest.value ?? '').length);
  const words = { color: disabled ? tone.faint : tone.ink };
  return (
    <View>
      <View style={[styles.line, (focused || wrong) && { borderBottomWidth: 2, borderBottomColor: color }]}>
        <AppText type="t14" style={words}>
          {label}
        </AppText>
        <AppTextInput
          aria-label={label}
          aria-invalid={wrong}
          keyboardType="decimal-pad"
          placeholder="0.00"
          placeholderTextColor={color}
          {...rest}
          editable={!disabled}
          {...follow}
          style={[styles.figure, { color, fontSize }]}
        />
        <AppText type="t14" style={words}>
          {unit}
        </AppText>
      </View>
      {note && (
        <AppText type="t12" style={styles.note}>
          {note}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: size(8),
    height: size(49),
    borderBottomWidth: 1,
    borderBottomColor: tone.border,
  },
  figure: {
    flex: 1,
    minWidth: 0,
    height: size(40),
    fontFamily: 'Lumaren-Light',
    letterSpacing: -0.3,
    textAlign: 'right',
  },
  note: { marginTop: size(8), textAlign: 'center', color: tone.deep },
});
