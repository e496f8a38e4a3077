import type { Ref } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { AppText } from './AppText';
import { AppTextInput, type Input, useFocused } from './AppTextInput';
import { size, tone } from './theme';
import { useFieldMessage } from './useFieldMessage';

interface Props extends Omit<TextInputProps, 'style' | 'value' | 'onChange' | 'onChangeText'> {
  label: string;
  value: string;
  /** Called with the digits on every change: the code is complete when there are six. */
  onChange: (code: string) => void;
  /** The code was refused: the cells turn red, and the words stand below them. */
  error?: string;
  onBlue?: boolean;
  /** The cells spread over the whole column, to end where a button below them ends. */
  wide?: boolean;
  ref?: Ref<Input>;
}

const length = 6;

/** A one-time code: a cell for each digit over one field, which the phone can fill from the message. */
export function CodeField({ label, value, onChange, error, onBlue, wide, ...rest }: Props) {
  const [focused, follow] = useFocused(rest);
  const color = error ? tone.loss : tone.blue;
  const { message, description } = useFieldMessage(error, { onBlue });
  return (
    <View>
      <View style={[styles.code, wide && styles.wide]}>
        {Array.from({ length }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          <View key={index} style={[styles.cell, error !== undefined && styles.wrong]}>
            {focused && index === value.length ? (
              <View style={styles.caret} />
            ) : (
              <AppText type="t16" style={{ color }}>
                {value[index]}
              </AppText>
            )}
          </View>
        ))}
        <AppTextInput
          aria-label={label}
          aria-invalid={error !== undefined}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          returnKeyType="done"
          caretHidden
          {...rest}
          {...description}
          value={value}
          onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, length))}
          {...follow}
          style={styles.input}
        />
      </View>
      {message}
    </View>
  );
}

const frame = (width: number, color: string) => ({ boxShadow: `inset 0 0 0 ${width}px ${color}` });

const styles = StyleSheet.create({
  code: { flexDirection: 'row', alignSelf: 'flex-start', gap: size(10) },
  wide: { alignSelf: 'stretch', justifyContent: 'space-between', gap: 0 },
  cell: {
    width: size(40),
    height: size(45),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(10),
    backgroundColor: tone.white,
    ...frame(1, 'rgba(128,128,128,0.4)'),
  },
  wrong: frame(2, tone.loss),
  caret: { width: 2, height: size(20), backgroundColor: tone.blue },
  /** Lies over the cells and takes the taps. iOS gives none to what can't be seen at all. */
  input: { ...StyleSheet.absoluteFill, opacity: 0.02 },
});
