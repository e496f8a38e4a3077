import { useId, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { size, tone } from './theme';
import { useStill } from './useStill';
import { useUnfolding } from './useUnfolding';

/** Lets a screen reader say the words with the field. On a phone it is given them, in a browser their place. */
export const described = (id: string, words?: string): object =>
  words ? (Platform.OS === 'web' ? { 'aria-describedby': id } : { accessibilityHint: words }) : {};

/** What is said under a field, a sign before each of its lines, and what ties the field to it. On blue it is white and larger. */
export function useFieldMessage(words?: string, given: { onBlue?: boolean; color?: string } = {}) {
  const { onBlue, color = onBlue ? tone.white : tone.loss } = given;
  const id = useId();
  const said = useStill(words);
  const last = useRef(said);
  last.current = said ?? last.current;
  const { unfold } = useUnfolding(!!said);
  const message = unfold(
    <View id={id} style={styles.message} role="alert">
      {last.current?.split('\n').map((line) => (
        <View key={line} style={styles.line}>
          <View style={onBlue && styles.sign}>
            <Icon name="alert" size={size(16)} color={color} />
          </View>
          <AppText type={onBlue ? 't14' : 't12'} style={{ flex: 1, color }}>
            {line}
          </AppText>
        </View>
      ))}
    </View>,
  );
  return { message, description: described(id, words) };
}

const styles = StyleSheet.create({
  message: { marginTop: size(8) },
  line: { flexDirection: 'row', gap: size(4) },
  /** In the middle of the higher line. */
  sign: { paddingTop: size(4) },
});
