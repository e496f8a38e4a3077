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

/**
 * Takes a share or an amount. A zero that nobody has typed gives way to what is, wherever one taps into it. An amount that
 * isn't whole yet stays as typed: "1," on the way to "1,500", and "000" whose first digit is being corrected.
 */
export function NumberInput({ value, field, color, onChange, onLeave, onBlur, style, ...rest }: Props) {
  const [typed, setTyped] = useState<string>();
  const isFree = typed === undefined && !hundredthsIn(value);
  const isUnderWay =
    field.dropsZeros && /^(0{2,}|[\d,]*,[\d,]*)$/.test(typed ?? '') && cleanNumber(typed ?? '', field) === value;
  return (
    <AppTextInput
      {...rest}
      keyboardType="decimal-pad"
      maxLength={field.characters}
      selectTextOnFocus
      value={isUnderWay ? typed : isFree ? '' : value}
      placeholder={isFree ? '0.00' : undefined}
      placeholderTextColor={color}
      onChangeText={(text) => {
        setTyped(text);
        onChange(cleanNumber(text, field));
      }}
      onBlur={(event) => {
        setTyped(undefined);
        onLeave(completeNumber(value, field));
        onBlur?.(event);
      }}
      style={[style, { color }]}
    />
  );
}
