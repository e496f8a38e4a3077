import { type ComponentProps, type ComponentRef, useState } from 'react';
import { Platform, StyleSheet, Text, TextInput, type TextInputProps } from 'react-native';
import { useLanguage } from '@/store/hooks';
import { size, tone } from './theme';

/** The size of what is entered. The browser of a phone zooms into a field that is written smaller than 16. */
export const enteredSize = (units: number) => (Platform.OS === 'web' ? Math.max(16, size(units)) : size(units));

/** What people enter stands in a face of its own in Thai, a little smaller than the Latin one. */
function useEntered(units: number) {
  const thai = useLanguage() === 'thai';
  return {
    fontFamily: thai ? 'Prompt-Regular' : 'Lumaren-Regular',
    fontSize: enteredSize(thai ? Math.ceil(units * 0.9) : units),
  };
}

export type Input = ComponentRef<typeof TextInput>;

interface Props extends TextInputProps {
  /** The size of its text. */
  units?: number;
  ref?: React.Ref<Input>;
}

/** Every text input of the app. */
export const AppTextInput = ({ units = 16, style, ...rest }: Props) => (
  <TextInput
    allowFontScaling={false}
    autoCapitalize="none"
    autoCorrect={false}
    underlineColorAndroid="transparent"
    placeholderTextColor={tone.faint}
    {...rest}
    style={[styles.input, useEntered(units), style]}
  />
);

/** Whether an input has the focus, and what it needs to tell so. */
export function useFocused({ onFocus, onBlur }: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const [focused, setFocused] = useState(false);
  const follow: Pick<TextInputProps, 'onFocus' | 'onBlur'> = {
    onFocus(event) {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur(event) {
      setFocused(false);
      onBlur?.(event);
    },
  };
  return [focused, follow] as const;
}

/** What was chosen looks like what is typed. */
export const Entered = ({ units = 16, style, ...rest }: ComponentProps<typeof Text> & { units?: number }) => (
  <Text allowFontScaling={false} numberOfLines={1} {...rest} style={[useEntered(units), style]} />
);

const styles = StyleSheet.create({ input: { padding: 0, outlineWidth: 0 } });
