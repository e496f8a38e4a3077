import { type ReactNode, useRef } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

/** Places of the page, and the value of a property at each. Between and beyond them it goes on evenly, unless it `ends`. */
export interface Way {
  property: 'translateY' | 'scale' | 'opacity';
  places: number[];
  values: number[];
  ends?: boolean;
}

export const LinkedScrollView = Animated.ScrollView;

/** How far a `LinkedScrollView` that is given `onScroll` has been scrolled. */
export function useScrolled() {
  const scrolled = useRef(new Animated.Value(0)).current;
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver: true });
  return { scrolled, onScroll };
}

export interface LinkedProps<Scrolled> {
  to: Scrolled;
  /** Without one it stands still. */
  way?: Way;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Moves, grows or fades as its page is scrolled, and is not drawn anew for that. */
export function Linked({ to, way, style, children }: LinkedProps<Animated.Value>) {
  const linked = ({ property, places, values, ends }: Way) => {
    const value = to.interpolate({
      inputRange: places,
      outputRange: values,
      extrapolateRight: ends ? 'clamp' : 'extend',
    });
    if (property === 'opacity') return { opacity: value };
    return { transform: [property === 'scale' ? { scale: value } : { translateY: value }] };
  };
  return <Animated.View style={[style, way && linked(way)]}>{children}</Animated.View>;
}
