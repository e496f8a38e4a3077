import { useId, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { fieldTexts } from '@/shared/texts/fields';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { size, tone } from './theme';
import { useSpoken } from './useSpoken';
import { useStill } from './useStill';
import { useUnfolding } from './useUnfolding';

/** Lets a screen reader say the words with the field. On a phone it is given them, in a browser their place. */
export const described = (id: string, words?: string): object =>
  words ? (Platform.OS === 'web' ? { 'aria-describedby': id } : { accessibilityHint: words }) : {};

/** What a screen reader calls a field. Only browsers have a way of their own to say that it can't stay empty. */
export function useFieldName(label: string, required?: boolean) {
  const t = useText();
  return required && Platform.OS !== 'web' ? `${label}, ${t(fieldTexts.required)}` : label;
}

interface Look {
  onBlue?: boolean;
  color?: string;
  /** The beginning of a line that is underlined. */
  underlined?: string;
}

/** What is said under a field, a sign before each of its lines, and what ties the field to it. On blue it is white. */
export function useFieldMessage(words?: string, look: Look = {}) {
  const { onBlue, color = onBlue ? tone.white : tone.loss, underlined = '' } = look;
  const id = useId();
  const said = useStill(words);
  useSpoken(said, true);
  const last = useRef(said);
  last.current = said || last.current;
  const { unfold } = useUnfolding(!!said);
  const message = unfold(
    <View id={id} style={[styles.message, onBlue && styles.onBlue]} role="alert">
      {last.current?.split('\n').map((line) => (
        <View key={line} style={styles.line}>
          <Icon name="alert" size={size(16)} color={color} />
          <AppText type="t12" style={{ flex: 1, color }}>
            {underlined && line.startsWith(underlined) ? (
              <>
                <AppText type="t12" style={{ color, textDecorationLine: 'underline' }}>
                  {underlined}
                </AppText>
                {line.slice(underlined.length)}
              </>
            ) : (
              line
            )}
          </AppText>
        </View>
      ))}
    </View>,
  );
  return { message, description: described(id, words) };
}

const styles = StyleSheet.create({
  message: { marginTop: size(8) },
  /** It stands nearer to its own field than to the next. */
  onBlue: { gap: size(8), marginBottom: size(8) },
  line: { flexDirection: 'row', gap: size(4) },
});
