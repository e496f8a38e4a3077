import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { evenLines } from './evenLines';
import { size, tone } from './theme';

interface Props {
  picture?: ReactNode;
  title: string;
  text?: string;
  /** What else there is to say. */
  children?: ReactNode;
  /** The one way on. */
  action?: ReactNode;
  /** Stands in the middle of whatever room there is. */
  fill?: boolean;
  onBlue?: boolean;
}

/** Nothing here, or it could not be loaded: a picture, what happened, the one way on. */
export const StateNotice = ({ picture, title, text, children, action, fill, onBlue }: Props) => (
  <View style={[styles.state, fill && styles.fill]}>
    {picture && <View style={styles.picture}>{picture}</View>}
    <AppText type="b16" role="heading" style={[styles.words, onBlue && styles.white]}>
      {evenLines(title)}
    </AppText>
    {text && (
      <AppText type="t14" style={[styles.words, styles.text, onBlue && styles.white]}>
        {evenLines(text)}
      </AppText>
    )}
    {children}
    {action && <View style={styles.action}>{action}</View>}
  </View>
);

const styles = StyleSheet.create({
  state: { alignItems: 'center', padding: size(24) },
  fill: { flex: 1, justifyContent: 'center' },
  picture: { marginBottom: size(24) },
  words: { textAlign: 'center' },
  text: { marginTop: size(8), color: tone.grey },
  white: { color: tone.white },
  action: { marginTop: size(24) },
});
