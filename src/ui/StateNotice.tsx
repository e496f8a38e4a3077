import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { size, tone } from './theme';

interface Props {
  picture?: ReactNode;
  title: string;
  text?: string;
  /** The one way on. */
  action?: ReactNode;
}

/** Nothing here, or it could not be loaded: a picture, what happened, the one way on. */
export const StateNotice = ({ picture, title, text, action }: Props) => (
  <View style={styles.state}>
    {picture && <View style={styles.picture}>{picture}</View>}
    <AppText type="b16" role="heading" style={styles.words}>
      {title}
    </AppText>
    {text && (
      <AppText type="t14" style={[styles.words, styles.text]}>
        {text}
      </AppText>
    )}
    {action && <View style={styles.action}>{action}</View>}
  </View>
);

const styles = StyleSheet.create({
  state: { alignItems: 'center', padding: size(24) },
  picture: { marginBottom: size(24) },
  words: { textAlign: 'center' },
  text: { marginTop: size(8), color: tone.grey },
  action: { marginTop: size(24) },
});
