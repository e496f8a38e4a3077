import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from './AppText';
import { wantsNoMotion } from './noMotion';
import { Over } from './Over';
import { column, motion, radius, screenHeight, shadow, size, tone } from './theme';
import { useInFront } from './useInFront';
import { usePresence } from './usePresence';

interface CardProps {
  /** Said by a screen reader as the sheet opens. */
  label: string;
  /** Draws the label over a rule at the head of the sheet; with a star where a choice must be made. */
  heading?: 'plain' | 'required';
  children: ReactNode;
}

/** What a sheet looks like. */
export function SheetCard({ label, heading, children }: CardProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.sheet, { paddingBottom: size(40) + bottom }]}>
      {heading && (
        <AppText type="b18" role="heading" style={styles.heading}>
          {label}
          {heading === 'required' && <AppText style={{ color: 'red' }}> *</AppText>}
        </AppText>
      )}
      {children}
    </View>
  );
}

interface Props extends CardProps {
  visible: boolean;
  onClose: () => void;
}

/** Offers a choice: it rises from below while the page dims. A tap beside it, Escape, or the phone's back button closes it. */
export function Sheet({ visible, onClose, label, heading, children }: Props) {
  const { drawn, shown, from } = usePresence(useInFront(visible), motion.slow, motion.calm);
  if (!drawn) return null;
  const rising = { opacity: wantsNoMotion() ? shown : 1, transform: [{ translateY: from(screenHeight, 0) }] };
  return (
    <Over label={label} onClose={onClose}>
      <Animated.View style={[styles.dim, { opacity: shown }]}>
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} tabIndex={-1} aria-hidden />
      </Animated.View>
      <View style={styles.foot}>
        <Animated.View style={[styles.card, rising]}>
          <SheetCard label={label} heading={heading}>
            {children}
          </SheetCard>
        </Animated.View>
      </View>
    </Over>
  );
}

const styles = StyleSheet.create({
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.7)' },
  foot: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'box-none' },
  card: { width: '100%', maxWidth: column, maxHeight: '92%' },
  sheet: {
    flexShrink: 1,
    padding: size(24),
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: tone.white,
    ...shadow.over,
  },
  heading: { paddingBottom: size(16), borderBottomWidth: 1, borderBottomColor: tone.border },
});
