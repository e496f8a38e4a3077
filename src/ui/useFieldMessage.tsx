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

/** The line under a field, a sign before its words, and what ties the field to it. */
export function useFieldMessage(words?: string, color: string = tone.loss) {
  const id = useId();
  const said = useStill(words);
  const last = useRef(said);
  last.current = said ?? last.current;
  const { unfold } = useUnfolding(!!said);
  const message = unfold(
    <View id={id} style={styles.message} role="alert">
      <Icon name="alert" size={size(16)} color={color} />
      <AppText type="t12" style={{ flex: 1, color }}>
        {last.current}
      </AppText>
    </View>,
  );
  return { message, description: described(id, words) };
}

const styles = StyleSheet.create({
  message: { flexDirection: 'row', gap: size(4), marginTop: size(8) },
});
