import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useSlide } from './useSlide';

export interface RecedingProps {
  /** Something else is in front. */
  away: boolean;
  /** How much of it is left then. */
  opacity: number;
  scale?: number;
  /** Out of reach, also for the keyboard and for screen readers. */
  inert?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Steps back, paler and perhaps smaller, while it isn't the one to look at. */
export function Receding({ away, opacity, scale = 1, inert, style, children }: RecedingProps) {
  const near = useSlide(away ? 0 : 1);
  const from = (least: number) => near.interpolate({ inputRange: [0, 1], outputRange: [least, 1] });
  return (
    <Animated.View aria-hidden={inert} style={[style, { opacity: from(opacity), transform: [{ scale: from(scale) }] }]}>
      {children}
    </Animated.View>
  );
}
