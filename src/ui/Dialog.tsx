import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, Modal, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { column, motion, radius, shadow, size, tone } from './theme';

interface Props {
  visible: boolean;
  /** The phone's back button; without it the dialog waits for one of its own buttons. */
  onClose?: () => void;
  picture?: ReactNode;
  title: string;
  text?: string;
  /** One button, or two: the first one moves on. */
  actions: ReactNode;
}

/** Asks for an answer in the middle of the dimmed page. */
export function Dialog({ visible, onClose, picture, title, text, actions }: Props) {
  const shown = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (!visible) return shown.setValue(0);
    const easing = Easing.bezier(0.2, 0.8, 0.2, 1);
    Animated.timing(shown, { toValue: 1, duration: motion.calm, easing, useNativeDriver: true }).start();
  }, [visible, shown]);
  const scale = shown.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] });
  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={onClose} aria-label={title}>
      <View style={styles.dim}>
        <Animated.View style={[styles.card, { transform: [{ scale }] }]}>
          {picture && <View style={styles.picture}>{picture}</View>}
          <AppText type="b16" role="heading" style={styles.words}>
            {title}
          </AppText>
          {text && (
            <AppText type="t14" style={[styles.words, styles.text]}>
              {text}
            </AppText>
          )}
          <View style={styles.actions}>{actions}</View>
        </Animated.View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: size(24),
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  card: {
    width: '100%',
    maxWidth: column - 48,
    padding: size(24),
    borderRadius: radius.sheet,
    backgroundColor: tone.white,
    ...shadow.over,
  },
  picture: { alignItems: 'center', marginBottom: size(24) },
  words: { textAlign: 'center' },
  text: { marginTop: size(8), color: tone.grey },
  actions: { marginTop: size(24), gap: size(16) },
});
