import type { ReactNode } from 'react';
import { Animated, type ViewStyle } from 'react-native';
import { motion } from './theme';
import { usePresence } from './usePresence';

export interface FadingProps {
  visible: boolean;
  style: ViewStyle[];
  children: ReactNode;
}

/** Fades in and out. What has gone isn't drawn. */
export function Fading({ visible, style, children }: FadingProps) {
  const { drawn, shown } = usePresence(visible, motion.calm, motion.calm);
  return drawn && <Animated.View style={[style, { opacity: shown }]}>{children}</Animated.View>;
}
