import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { column, motion, radius, screenHeight, shadow, size, tone } from './theme';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Said by a screen reader as the sheet opens. */
  label: string;
  children: ReactNode;
}

/** Offers a choice: it rises from below while the page dims. A tap beside it, or the phone's back button, closes it. */
export function Sheet({ visible, onClose, label, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const shown = useRef(new Animated.Value(0)).current;
  const [mounted, setMounted] = useState(visible);
  useEffect(() => {
    if (visible) setMounted(true);
    const move = Animated.timing(shown, {
      toValue: visible ? 1 : 0,
      duration: visible ? motion.slow : motion.calm,
      easing: visible ? Easing.bezier(0.2, 0.8, 0.2, 1) : Easing.bezier(0.4, 0, 1, 1),
      useNativeDriver: true,
    });
    move.start(({ finished }) => finished && !visible && setMounted(false));
    return () => move.stop();
  }, [visible, shown]);
  if (!mounted) return null;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [screenHeight / 2, 0] });
  return (
    <Modal transparent visible onRequestClose={onClose} aria-label={label}>
      <Animated.View style={[styles.dim, { opacity: shown }]}>
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} tabIndex={-1} aria-hidden />
      </Animated.View>
      <View style={styles.foot} pointerEvents="box-none">
        <Animated.View style={[styles.sheet, { paddingBottom: size(40) + bottom, transform: [{ translateY }] }]}>
          {children}
        </Animated.View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.7)' },
  foot: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  sheet: {
    width: '100%',
    maxWidth: column,
    padding: size(24),
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: tone.white,
    ...shadow.over,
  },
});
