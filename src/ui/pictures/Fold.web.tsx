import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { FoldProps } from './Fold';

/** Fades its content in and out without any script. It stands still for whoever wants less motion. */
export function Fold({ delay = 0, least = 0.15, half = 1200, style = StyleSheet.absoluteFill, children }: FoldProps) {
  const still = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const folding = {
    animationKeyframes: { from: { opacity: 1 }, to: { opacity: least } },
    animationDuration: `${half}ms`,
    animationDelay: `${delay}ms`,
    animationTimingFunction: 'cubic-bezier(.4,0,.2,1)',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle;
  return <View style={[style, !still && folding]}>{children}</View>;
}
