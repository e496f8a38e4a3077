/*
 * Draws a pill around a text input, with a magnifier at its right end that gives way to a cross
 * when there is text to clear. The text belongs to the caller: `value` comes in with the other
 * input props, and the cross only reports through `onClear`. Focus changes the outline, and a
 * message stands below the pill.
 */
import type { Ref } from 'react';
import { Keyboard, StyleSheet, type TextInputProps, View } from 'react-native';
import { fieldTexts } from '@/shared/texts/fields';
import { useText } from '@/store/hooks';
import { AppTextInput, enteredSize, type Input, useFocused } from './AppTextInput';
import { Icon } from './Icon';
import { TapArea } from './TapArea';
import { radius, size, tone } from './theme';
import { useFieldMessage } from './useFieldMessage';

interface Props extends Omit<TextInputProps, 'style'> {
  /** Stands in the empty field, and names it for a screen reader. */
  placeholder: string;
  /**
   * Takes the place of `editable`, which is overwritten if the caller passes it.
   */
  disabled?: boolean;
  /** Where the pill would not show. */
  onWhite?: boolean;
  /** To find nothing is no error: it is said in grey. */
  message?: string;
  /** Offers a cross that empties the field, and tells when it was tapped. */
  onClear?: () => void;
  ref?: Ref<Input>;
}

/** Looks for something in what the page shows. */
export function SearchField({ disabled, onWhite, message: words, onClear, ...rest }: Props) {
  const t = useText();
  const [focused, follow] = useFocused(rest);
  const { message, description } = useFieldMessage(words, { color: tone.grey });
  // The order of the props below counts: a caller can replace the role, label and return key set
  // before `rest`, but not `editable` or the focus handlers set after it.
  return (
    <View>
      <View style={[styles.pill, onWhite && styles.onWhite, focused && styles.focused, disabled && styles.disabled]}>
        <AppTextInput
          role="searchbox"
          aria-label={rest.placeholder}
          returnKeyType="search"
          {...rest}
          {...description}
          editable={!disabled}
          {...follow}
          style={styles.input}
        />
        {onClear && rest.value ? (
          <TapArea
            label={t(fieldTexts.clear)}
            onPress={() => {
              Keyboard.dismiss();
              // Nothing is emptied here: the caller has to set `value` to an empty text, which
              // also brings the magnifier back.
              onClear();
            }}
            style={styles.clear}
          >
            <Icon name="x" size={size(24)} color={tone.grey} />
          </TapArea>
        ) : (
          <View style={styles.icon} pointerEvents="none">
            <Icon name="search" size={size(24)} color={tone.faint} />
          </View>
        )}
      </View>
      {message}
    </View>
  );
}

/**
 * The cross has a tap area of 48 at 4 from the edge, so it takes up 52, and the input's padding of
 * 56 keeps the text clear of it. Centred in that area, the cross of 24 begins 16 from the edge,
 * just where the magnifier stands.
 */
const styles = StyleSheet.create({
  pill: { height: size(48), borderRadius: radius.full, backgroundColor: tone.white },
  onWhite: { backgroundColor: tone.page },
  focused: { boxShadow: `inset 0 0 0 1.5px ${tone.border}` },
  disabled: { backgroundColor: tone.off },
  input: {
    flex: 1,
    paddingLeft: size(16),
    paddingRight: size(56),
    borderRadius: radius.full,
    fontFamily: 'Lumaren-Regular',
    fontSize: enteredSize(14),
    color: tone.ink,
  },
  icon: { position: 'absolute', right: size(16), top: size(12) },
  clear: {
    position: 'absolute',
    right: size(4),
    width: size(48),
    height: size(48),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
