import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { wantsNoMotion } from '../noMotion';

export interface FoldProps {
  delay?: number;
  /** How much of the content is left when it is faintest. */
  least?: number;
  /** Milliseconds that each way takes. */
  half?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades its content in and out, over and over. It stands still for whoever wants less motion. */
export function Fold({ delay = 0, least = 0.15, half = 1200, style = StyleSheet.absoluteFill, children }: FoldProps) {
  const opacity = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    const way = { duration: half, easing: Easing.bezier(0.4, 0, 0.2, 1), useNativeDriver: true };
    const loop = Animated.loop(
      Animated.sequence([
        Animated.timing(opacity, { ...way, toValue: least }),
        Animated.timing(opacity, { ...way, toValue: 1 }),
      ]),
    );
    const start = setTimeout(() => wantsNoMotion() || loop.start(), delay);
    return () => {
      clearTimeout(start);
      loop.stop();
    };
  }, [opacity, delay, least, half]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
