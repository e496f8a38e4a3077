import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useSlide } from './useSlide';

export interface SlidingPillProps {
  left: number;
  width: number;
  style: StyleProp<ViewStyle>;
}

/** Lies under what is chosen, and slides there from what was. */
export const SlidingPill = ({ left, width, style }: SlidingPillProps) => (
  <Animated.View style={[style, { left: useSlide(left), width: useSlide(width) }]} />
);
