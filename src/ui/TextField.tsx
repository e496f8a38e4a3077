import { type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useLanguage } from '@/store/hooks';
import { AppText } from './AppText';
import { Icon, type IconName } from './Icon';
import { TapArea } from './TapArea';
import { radius, size, tone } from './theme';

const texts = {
  show: { english: 'Show password', thai: 'แสดงรหัสผ่าน' },
  hide: { english: 'Hide password', thai: 'ซ่อนรหัสผ่าน' },
};

type Input = ComponentRef<typeof TextInput>;

export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
  label: string;
  /** What went wrong; it stands below the field. */
  error?: string;
  required?: boolean;
  disabled?: boolean;
  icon?: IconName;
  /** A control at the right end. */
  end?: ReactNode;
  /** On the blue page a message is white, and a white line sets the focused frame apart. */
  onBlue?: boolean;
  ref?: Ref<Input>;
}

/** The frame tells the state of a field: grey and thin, blue and thick, blue and thin, red and thick. */
export function frame({
  focused,
  filled,
  error,
  disabled,
  onBlue,
}: Record<'focused' | 'filled' | 'error' | 'disabled' | 'onBlue', boolean>) {
  const inset = (width: number, color: string) => `inset 0 0 0 ${width}px ${color}`;
  if (disabled) return inset(1, tone.border);
  if (error) return inset(3, tone.loss);
  if (focused) return inset(3, tone.blue) + (onBlue ? `, 0 0 0 1.5px ${tone.white}` : '');
  if (filled) return onBlue ? undefined : inset(1.5, tone.blue);
  return inset(1.5, tone.border);
}

/** The line under a field, a sign before its words. */
export const FieldMessage = ({ children, onBlue }: { children: string; onBlue?: boolean }) => (
  <View style={styles.message} role="alert">
    <Icon name="alert" size={size(16)} color={onBlue ? tone.white : tone.loss} />
    <AppText type="t12" style={{ flex: 1, color: onBlue ? tone.white : tone.loss }}>
      {children}
    </AppText>
  </View>
);

/** The label of a field; it fills the field until there is something to read. */
export const FieldLabel = ({
  label,
  large,
  color,
  required,
}: {
  label: string;
  large: boolean;
  color: string;
  required?: boolean;
}) => (
  <AppText type={large ? 't16' : 't12'} numberOfLines={1} style={{ color }}>
    {label}
    {required && <AppText style={{ fontSize: size(16), color: 'red' }}> *</AppText>}
  </AppText>
);

export function TextField(props: TextFieldProps) {
  const { label, error, required, disabled = false, icon, end, onBlue = false, value = '', ref, ...rest } = props;
  const thai = useLanguage() === 'thai';
  const [focused, setFocused] = useState(false);
  const input = useRef<Input>(null);
  useImperativeHandle(ref, () => input.current as Input);

  const filled = value !== '';
  const raised = filled || focused;
  const color = disabled ? tone.faint : error ? tone.loss : tone.blue;
  const labelColor = disabled || !raised ? tone.faint : focused && !error ? tone.blue : tone.grey;
  return (
    <View>
      <Pressable
        tabIndex={-1}
        role="none"
        onPress={() => input.current?.focus()}
        style={[
          styles.box,
          { boxShadow: frame({ focused, filled, error: !!error, disabled, onBlue }) },
          disabled && styles.disabled,
        ]}
      >
        {icon && <Icon name={icon} size={size(24)} color={color} />}
        <View style={styles.middle}>
          <View style={[styles.label, !raised && styles.labelAlone]} pointerEvents="none">
            <FieldLabel label={label} large={!raised} color={labelColor} required={required && !disabled} />
          </View>
          <TextInput
            allowFontScaling={false}
            autoCapitalize="none"
            autoCorrect={false}
            {...rest}
            ref={input}
            value={value}
            editable={!disabled}
            aria-label={label}
            aria-invalid={!!error}
            onFocus={(event) => {
              setFocused(true);
              rest.onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              rest.onBlur?.(event);
            }}
            style={[styles.input, thai && styles.thai, { color }]}
          />
        </View>
        {end}
      </Pressable>
      {error && <FieldMessage onBlue={onBlue}>{error}</FieldMessage>}
    </View>
  );
}

/** The eye comes with the first character. */
export function PasswordField({
  onReveal,
  ...props
}: Omit<TextFieldProps, 'end'> & { onReveal?: (wasHidden: boolean) => void }) {
  const language = useLanguage();
  const [hidden, setHidden] = useState(true);
  const reveal = () => {
    onReveal?.(hidden);
    setHidden(!hidden);
  };
  const eye = (
    <TapArea label={(hidden ? texts.show : texts.hide)[language]} onPress={reveal} hitSlop={12} often>
      <Icon name={hidden ? 'eye-off' : 'eye'} size={size(24)} color={props.error ? tone.loss : tone.blue} />
    </TapArea>
  );
  return (
    <TextField icon="lock" {...props} secureTextEntry={hidden} end={props.value && !props.disabled ? eye : undefined} />
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    height: size(64),
    paddingHorizontal: size(16),
    borderRadius: radius.field,
    backgroundColor: tone.white,
  },
  disabled: { backgroundColor: tone.page },
  middle: { flex: 1, height: '100%' },
  label: { position: 'absolute', left: 0, right: 0, top: size(12) },
  labelAlone: { top: size(20) },
  input: {
    flex: 1,
    paddingTop: size(28),
    paddingBottom: size(12),
    paddingHorizontal: 0,
    fontFamily: 'Lumaren-Regular',
    fontSize: size(16),
    outlineWidth: 0,
  },
  thai: { fontFamily: 'Prompt-Regular', fontSize: size(15) },
  message: { flexDirection: 'row', gap: size(4), marginTop: size(8) },
});
