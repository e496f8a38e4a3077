import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSlide } from './useSlide';

/** Opens and closes in its place what belongs to the line above it. What is closed isn't drawn. */
export function useUnfolding(open: boolean) {
  const [before, setBefore] = useState(open);
  const [height, setHeight] = useState(0);
  const [moving, setMoving] = useState(false);
  const shown = useSlide(open ? 1 : 0, () => setMoving(false));
  if (open !== before) {
    setBefore(open);
    setMoving(true);
  }
  const drawn = open || moving;
  const unfold = (children: ReactNode, style?: ViewStyle | false) =>
    drawn && (
      <Animated.View style={moving && [styles.moving, { height: Animated.multiply(shown, height) }]}>
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={style}>
          {children}
        </View>
      </Animated.View>
    );
  return { drawn, unfold };
}

const styles = StyleSheet.create({ moving: { overflow: 'hidden' } });
