import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native';
import { fieldTexts } from '@/shared/texts/fields';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { AppTextInput, type Input, useFocused } from './AppTextInput';
import { evenLines } from './evenLines';
import { Icon, type IconName } from './Icon';
import { useComplaint } from './PageScroll';
import { security } from './pictures/images/controls';
import { Picture } from './pictures/Picture';
import { TapArea } from './TapArea';
import { radius, size, tone } from './theme';
import { useFieldMessage, useFieldName } from './useFieldMessage';

export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
  label: string;
  /** What is entered is counted in this. With it the label stands above a lower field, and the unit behind the label. */
  unit?: string;
  /** What went wrong; it stands below the field. */
  error?: string;
  /** The beginning of a line of it that is underlined. */
  underlined?: string;
  required?: boolean;
  disabled?: boolean;
  icon?: IconName;
  /** A control at the right end. */
  end?: ReactNode;
  /** On the blue page a message is white, and a white line sets the focused frame apart. */
  onBlue?: boolean;
  ref?: Ref<Input>;
}

interface FieldState {
  focused: boolean;
  filled: boolean;
  error: boolean;
  disabled: boolean;
  onBlue: boolean;
}

/** The frame tells the state of a field: grey and thin, blue and thick, blue and thin, red and thick. */
function frame({ focused, filled, error, disabled, onBlue }: FieldState) {
  const inset = (width: number, color: string) => `inset 0 0 0 ${width}px ${color}`;
  if (disabled) return inset(1, tone.border);
  if (error) return inset(3, tone.loss);
  if (focused) return inset(3, tone.blue) + (onBlue ? `, 0 0 0 1.5px ${tone.white}` : '');
  if (filled) return onBlue ? undefined : inset(1.5, tone.blue);
  return inset(1.5, tone.border);
}

/** The box of a field in its state. */
export const fieldBox = (state: FieldState) => [
  styles.box,
  { boxShadow: frame(state) },
  state.disabled && styles.disabled,
];

/** The colour of what stands in a field. */
export const fieldColor = ({ disabled, error }: Pick<FieldState, 'disabled' | 'error'>) =>
  disabled ? tone.faint : error ? tone.loss : tone.blue;

/** The label of a field. It fills the field until it is raised over something to read. */
export const FieldLabel = ({
  label,
  raised,
  color,
  required,
}: {
  label: string;
  raised: boolean;
  color: string;
  required?: boolean;
}) => {
  const star = required && (
    <AppText key="star" type="t16" style={styles.star}>
      {raised ? '*' : '\u00a0*'}
    </AppText>
  );
  return (
    <View aria-hidden style={[styles.label, !raised && styles.labelAlone]} pointerEvents="none">
      <AppText type={raised ? 't12' : 't16'} numberOfLines={raised ? 1 : 2} style={{ flexShrink: 1, color }}>
        {raised ? label : evenLines(label, star)}
      </AppText>
      {raised && star}
    </View>
  );
};

export function TextField(props: TextFieldProps) {
  const { label, unit, error, underlined, required, disabled = false, icon, end, onBlue = false, ...others } = props;
  const { value = '', ref, ...rest } = others;
  const [focused, follow] = useFocused(rest);
  const input = useRef<Input>(null);
  useImperativeHandle(ref, () => input.current as Input);

  const isNeeded = required && !disabled;
  const name = useFieldName(unit ? `${label} ${unit}` : label, isNeeded);
  useComplaint(!!error, input);

  const filled = value !== '';
  const raised = filled || focused;
  // Where a form begins filled in, the fields that have a value are no news.
  const state = { focused, filled: filled && !unit, error: !!error, disabled, onBlue };
  const color = fieldColor(state);
  const { message, description } = useFieldMessage(error, { onBlue, underlined });
  const labelColor = disabled || !raised ? tone.faint : focused && !error ? tone.blue : tone.grey;
  return (
    <View>
      {unit && (
        <View style={styles.above}>
          <AppText type="t14">{`${label} `}</AppText>
          <AppText type="t14">{unit}</AppText>
        </View>
      )}
      <Pressable
        accessible={false}
        tabIndex={-1}
        role="none"
        onPress={() => input.current?.focus()}
        style={[fieldBox(state), unit && styles.low]}
      >
        {icon && <Icon name={icon} size={size(24)} color={color} />}
        <View style={styles.middle}>
          {!unit && <FieldLabel label={label} raised={raised} color={labelColor} required={isNeeded} />}
          <AppTextInput
            {...rest}
            {...description}
            ref={input}
            value={value}
            editable={!disabled}
            aria-label={name}
            aria-required={isNeeded}
            aria-invalid={!!error}
            {...follow}
            style={[styles.input, unit && styles.alone, { color }]}
          />
        </View>
        {end}
      </Pressable>
      {message}
    </View>
  );
}

/** The eye comes with the first character. */
export function PasswordField({
  onReveal,
  ...props
}: Omit<TextFieldProps, 'end'> & { onReveal?: (wasHidden: boolean) => void }) {
  const t = useText();
  const [hidden, setHidden] = useState(true);
  const reveal = () => {
    onReveal?.(hidden);
    setHidden(!hidden);
  };
  const eye = (
    <TapArea label={t(hidden ? fieldTexts.show : fieldTexts.hide)} onPress={reveal} hitSlop={12} often>
      <Picture of={security[hidden ? 'hideEye' : 'eye']} width={size(24)} color={props.error ? tone.loss : undefined} />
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
  /** The unit goes to the next line as a whole. */
  above: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: size(8) },
  low: { height: size(48) },
  disabled: { backgroundColor: tone.page },
  middle: { flex: 1, height: '100%' },
  label: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: size(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
  },
  labelAlone: { top: 0, bottom: 0 },
  /** Higher than a raised label, which it doesn't move. */
  star: { top: size(2), marginVertical: size(-4), color: 'red' },
  input: { flex: 1, paddingTop: size(28), paddingBottom: size(12) },
  /** A browser that leads to the field shows its label, too. */
  alone: { paddingTop: 0, paddingBottom: 0, scrollMarginTop: size(64) } as ViewStyle,
});
