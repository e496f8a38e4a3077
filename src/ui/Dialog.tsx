import { type ReactNode, useRef } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { Place } from './layers';
import { Over } from './Over';
import { StateNotice } from './StateNotice';
import { column, motion, radius, shadow, size, tone } from './theme';
import { useInFront } from './useInFront';
import { usePresence } from './usePresence';

interface CardProps {
  picture?: ReactNode;
  title: string;
  text?: string;
  /** What else there is to say. */
  children?: ReactNode;
  /** One button, or two: the first one moves on. */
  actions: ReactNode;
}

/** What a dialog looks like. */
export const DialogCard = ({ actions, ...words }: CardProps) => (
  <View style={styles.card}>
    <ScrollView style={styles.words} bounces={false}>
      <StateNotice {...words} />
    </ScrollView>
    <View style={styles.actions}>{actions}</View>
  </View>
);

interface LayerProps {
  visible: boolean;
  /** Escape and the phone's back button; without it the dialog waits for one of its own buttons. */
  onClose?: () => void;
  /** So does a tap beside the card: there is nothing to decide. */
  closesBeside?: boolean;
  /** Said by a screen reader as it opens. */
  label: string;
  place?: Place;
  children: ReactNode;
}

/** Dims the page and grows a card in its middle. */
export function DialogLayer({ visible, onClose, closesBeside, label, place = 'dialog', children }: LayerProps) {
  const { drawn, shown, from } = usePresence(useInFront(visible), motion.calm, motion.fast);
  // While it fades it goes on saying what it said.
  const said = useRef(children);
  if (visible) said.current = children;
  if (!drawn) return null;
  return (
    <Over label={label} place={place} onClose={onClose}>
      <Animated.View style={[styles.dim, { opacity: shown }]}>
        {closesBeside && <Pressable style={StyleSheet.absoluteFill} onPress={onClose} tabIndex={-1} aria-hidden />}
        <Animated.View style={[styles.place, { transform: [{ scale: from(0.96, 1) }] }]}>{said.current}</Animated.View>
      </Animated.View>
    </Over>
  );
}

/** Asks for an answer in the middle of the dimmed page. */
export const Dialog = ({
  visible,
  onClose,
  closesBeside,
  place,
  ...card
}: CardProps & Omit<LayerProps, 'label' | 'children'>) => (
  <DialogLayer visible={visible} onClose={onClose} closesBeside={closesBeside} place={place} label={card.title}>
    <DialogCard {...card} />
  </DialogLayer>
);

const styles = StyleSheet.create({
  dim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: size(24),
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  place: { width: '100%', maxWidth: column - 48, maxHeight: '100%' },
  card: {
    flexShrink: 1,
    borderRadius: radius.sheet,
    backgroundColor: tone.white,
    ...shadow.over,
  },
  words: { flexGrow: 0 },
  actions: { gap: size(16), padding: size(24), paddingTop: 0 },
});
