import { type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, Easing, StyleSheet } from 'react-native';

const half = { duration: 1200, easing: Easing.bezier(0.4, 0, 0.2, 1), useNativeDriver: true };

/** Fades its content in and out, over and over. It stands still for whoever wants less motion. */
export function Fold({ delay, children }: { delay: number; children: ReactNode }) {
  const opacity = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    const loop = Animated.loop(
      Animated.sequence([
        Animated.timing(opacity, { ...half, toValue: 0.15 }),
        Animated.timing(opacity, { ...half, toValue: 1 }),
      ]),
    );
    let shown = true;
    const start = setTimeout(async () => {
      const less = await AccessibilityInfo.isReduceMotionEnabled();
      if (shown && !less) loop.start();
    }, delay);
    return () => {
      shown = false;
      clearTimeout(start);
      loop.stop();
    };
  }, [opacity, delay]);
  return <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>{children}</Animated.View>;
}
