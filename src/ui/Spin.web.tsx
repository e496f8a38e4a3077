import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

const { spinning } = StyleSheet.create({
  spinning: {
    animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
    animationDuration: '900ms',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

/** Turns its content evenly, once in 900 ms, without any script. */
export const Spin = ({ children }: { children: ReactNode }) => <View style={spinning}>{children}</View>;
