import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { AppTextInput, type Input } from '@/ui/AppTextInput';
import { cleanNumber, completeNumber, hundredthsIn, type NumberField } from './typedNumber';

interface Props extends Pick<TextInputProps, 'aria-label' | 'onFocus' | 'onBlur' | 'style'> {
  ref?: React.Ref<Input>;
  value: string;
  field: NumberField;
  color: string;
  /** It was typed, and is cleaned. */
  onChange: (text: string) => void;
  /** The field was left, and shows this. */
  onLeave: (text: string) => void;
}

/** Takes a share or an amount. A zero that nobody has typed gives way to what is, wherever one taps into it. */
export function NumberInput({ value, field, color, onChange, onLeave, onBlur, style, ...rest }: Props) {
  const [isTyped, setTyped] = useState(false);
  const isFree = !isTyped && !hundredthsIn(value);
  return (
    <AppTextInput
      {...rest}
      keyboardType="decimal-pad"
      maxLength={field.characters}
      selectTextOnFocus
      value={isFree ? '' : value}
      placeholder={isFree ? '0.00' : undefined}
      placeholderTextColor={color}
      onChangeText={(text) => {
        setTyped(true);
        onChange(cleanNumber(text, field));
      }}
      onBlur={(event) => {
        setTyped(false);
        onLeave(completeNumber(value, field));
        onBlur?.(event);
      }}
      style={[style, { color }]}
    />
  );
}
