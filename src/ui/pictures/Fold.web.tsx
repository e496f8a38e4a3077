import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Fades its content in and out without any script. It stands still for whoever wants less motion. */
export function Fold({ delay, children }: { delay: number; children: ReactNode }) {
  const still = matchMedia('(prefers-reduced-motion: reduce)').matches;
  return (
    <View style={[StyleSheet.absoluteFill, !still && [styles.folding, { animationDelay: `${delay}ms` } as ViewStyle]]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  folding: {
    animationKeyframes: { from: { opacity: 1 }, to: { opacity: 0.15 } },
    animationDuration: '1200ms',
    animationTimingFunction: 'cubic-bezier(.4,0,.2,1)',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle,
});
