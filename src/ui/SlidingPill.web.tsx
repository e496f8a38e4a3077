import { StyleSheet, View, type ViewStyle } from 'react-native';
import { wantsNoMotion } from './noMotion';
import type { SlidingPillProps } from './SlidingPill';
import { motion } from './theme';

/** Slides without any script, which is busy with what the choice shows. */
export const SlidingPill = ({ left, width, style }: SlidingPillProps) => (
  <View style={[style, { left, width }, !wantsNoMotion() && styles.slides]} />
);

const styles = StyleSheet.create({
  slides: {
    transitionProperty: 'left, width',
    transitionDuration: `${motion.calm}ms`,
    transitionTimingFunction: 'cubic-bezier(.4,0,.2,1)',
  } as ViewStyle,
});
