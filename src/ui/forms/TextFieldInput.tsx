import { type ReactNode, type Ref, useId, useState } from 'react';
import { StyleSheet, type TextInputProps, type TextStyle, type ViewStyle } from 'react-native';
import { fieldTexts } from '@/shared/texts/fields';
import { useText } from '@/store/hooks';
import { AppTextInput, type Input } from '../AppTextInput';
import { Icon } from '../Icon';
import { security } from '../pictures/images/controls';
import { Picture } from '../pictures/Picture';
import { TapArea } from '../TapArea';
import { Colors, size, tone } from '../theme';
import { described } from '../useFieldMessage';
import type { FieldInput } from './Form';
import { type Bound, Lock, RoundFrame, roundText, shownError } from './RoundField';

export interface TextFieldInputProps extends Omit<TextInputProps, 'style'>, Bound<string> {
  disabled?: boolean;
  noEdit?: boolean;
  /** Shows the message whatever the form says. */
  isError?: boolean;
  /** Stands behind the text. */
  element?: ReactNode;
  /** An envelope or a lock before the text. */
  emailinput?: boolean;
  passwordinput?: boolean;
  textCenter?: 'left' | 'center' | 'right';
  style?: ViewStyle;
  ref?: Ref<Input>;
}

const thailand = '+(66)';

/** A phone number begins with its country, which nobody should have to type. */
export const withCountry = (input: Partial<FieldInput<string>>): Partial<FieldInput<string>> =>
  input.name === 'phone'
    ? {
        ...input,
        onFocus() {
          if (!input.value) input.onChange?.(thailand);
          input.onFocus?.();
        },
        onBlur() {
          if (input.value === thailand) input.onChange?.('');
          input.onBlur?.();
        },
      }
    : input;

/** A text field of the long forms: bound to a form, or with a value and handlers of its page. */
export function TextFieldInput(props: TextFieldInputProps) {
  const {
    input: field = {},
    meta,
    disabled,
    noEdit,
    isError,
    element,
    emailinput,
    passwordinput,
    textCenter,
    style,
    ...rest
  } = props;
  const id = useId();
  const input = withCountry(field);
  const value = input.value ?? rest.value ?? '';
  const change = input.onChange ?? rest.onChangeText;
  const error = isError ? (meta?.error ?? '') : shownError(meta);
  const icon = emailinput ? 'mail' : passwordinput ? 'lock' : undefined;
  return (
    <RoundFrame id={id} error={error} disabled={disabled} style={style}>
      {icon && <Icon name={icon} size={size(24)} color={tone.blue} />}
      <AppTextInput
        units={20}
        returnKeyType="next"
        autoComplete={input.name === 'phone' ? 'tel' : 'off'}
        aria-label={rest.placeholder}
        aria-invalid={error !== undefined}
        {...rest}
        {...described(id, error)}
        value={value}
        editable={!disabled && !noEdit && rest.editable !== false}
        onChangeText={change}
        onFocus={(event) => {
          input.onFocus?.();
          rest.onFocus?.(event);
        }}
        onBlur={(event) => {
          input.onBlur?.();
          rest.onBlur?.(event);
        }}
        style={[
          styles.input,
          { color: disabled ? Colors.black03 : Colors.black01, textAlign: textCenter },
          rest.editable === false && styles.locked,
          rest.multiline && styles.growing,
        ]}
      />
      {noEdit ? <Lock /> : element}
    </RoundFrame>
  );
}

/** Hidden text; the eye comes with the first character. */
export function InputPassword(props: TextFieldInputProps) {
  const t = useText();
  const [hidden, setHidden] = useState(true);
  const eye = (
    <TapArea
      label={t(hidden ? fieldTexts.show : fieldTexts.hide)}
      often
      hitSlop={12}
      onPress={() => setHidden(!hidden)}
    >
      <Picture of={security[hidden ? 'hideEye' : 'eye']} width={size(24)} />
    </TapArea>
  );
  const filled = props.input?.value || props.value;
  return <TextFieldInput {...props} secureTextEntry={hidden} element={filled && !props.disabled ? eye : undefined} />;
}

const styles = StyleSheet.create({
  input: { ...roundText, minWidth: 0, minHeight: roundText.lineHeight },
  locked: { opacity: 0.2 },
  /** A browser lets a long text grow as phones do. */
  growing: { fieldSizing: 'content' } as TextStyle,
});
