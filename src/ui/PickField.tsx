import { type ComponentRef, type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Entered } from './AppTextInput';
import { evenLines } from './evenLines';
import { useComplaint } from './PageScroll';
import { PickArea } from './PickArea';
import { Ring } from './Ring';
import { FieldLabel, fieldBox, fieldColor } from './TextField';
import { size, tone } from './theme';
import { useFieldMessage, useFieldName } from './useFieldMessage';

export interface PickFieldProps {
  label: string;
  error?: string;
  required?: boolean;
  disabled?: boolean;
  /** On the blue page a message is white. */
  onBlue?: boolean;
  /** What was picked stands without its label, which heads the list. */
  alone?: 'small' | 'large';
  /** Stands below the label until something was picked. */
  placeholder?: string;
  /** What was picked is written like all else on the page. */
  inInk?: boolean;
}

interface Props extends PickFieldProps {
  /** What was picked. */
  text?: string;
  isOpen: boolean;
  onPress: () => void;
  /** What it offers is still on its way. */
  busy?: boolean;
  icon: (color: string) => ReactNode;
}

/** A field that is never typed into: a tap opens what it offers. */
export function PickField(props: Props) {
  const { label, text, error, required, disabled = false, busy, onBlue = false, alone, isOpen, onPress, icon } = props;
  const { placeholder, inInk } = props;
  const state = { filled: !!text, error: !!error, disabled, onBlue };
  const color = fieldColor(state);
  const { message, description } = useFieldMessage(error, { onBlue });
  const isNeeded = required && !disabled;
  const area = useRef<ComponentRef<typeof View>>(null);
  useComplaint(!!error, area);
  return (
    <View>
      <PickArea
        {...description}
        ref={area}
        label={useFieldName(label, isNeeded)}
        aria-required={isNeeded}
        text={text}
        isOpen={isOpen}
        busy={busy}
        disabled={disabled || busy}
        onPress={onPress}
        style={(pressed) => [fieldBox({ ...state, focused: isOpen || pressed }), alone === 'small' && styles.low]}
      >
        <View style={[styles.middle, alone && !!text && styles.alone]}>
          {!(alone && text) && (
            <FieldLabel
              label={label}
              raised={!!(text || placeholder)}
              color={disabled || !(text || placeholder) ? tone.faint : tone.grey}
              required={isNeeded}
            />
          )}
          {!!text && (
            <Entered
              numberOfLines={alone === 'large' ? 2 : 1}
              style={[styles.text, { color: inInk ? tone.ink : color }, alone && styles[alone]]}
            >
              {alone === 'large' ? evenLines(text) : text}
            </Entered>
          )}
          {!text && !!placeholder && <Entered style={[styles.text, { color: tone.faint }]}>{placeholder}</Entered>}
        </View>
        {busy ? <Ring size={size(24)} /> : icon(color)}
      </PickArea>
      {/* It can say that a tap does something. */}
      <Pressable tabIndex={-1} role="none" onPress={disabled || busy ? undefined : onPress}>
        {message}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, height: '100%' },
  text: { marginTop: size(28), lineHeight: size(24) },
  low: { gap: size(8), height: size(48) },
  alone: { justifyContent: 'center' },
  small: { marginTop: 0 },
  large: { marginTop: 0, color: tone.dark },
});
