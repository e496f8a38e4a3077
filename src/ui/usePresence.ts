import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { wantsNoMotion } from './noMotion';

const arriving = Easing.bezier(0.2, 0.8, 0.2, 1);
const leaving = Easing.bezier(0.4, 0, 1, 1);

/**
 * Lets something come and go: it is drawn until it has left. `shown` runs from 0, away, to 1, there; `from` gives a value
 * that starts elsewhere and ends in its place.
 */
export function usePresence(visible: boolean, arrives: number, leaves: number) {
  const shown = useRef(new Animated.Value(0)).current;
  const [drawn, setDrawn] = useState(visible);
  const hasCome = useRef(false);
  useEffect(() => {
    hasCome.current ||= visible;
    // What has never been there has nowhere to go.
    if (!hasCome.current) return;
    if (visible) setDrawn(true);
    const move = Animated.timing(shown, {
      toValue: visible ? 1 : 0,
      duration: visible ? arrives : leaves,
      easing: visible ? arriving : leaving,
      useNativeDriver: Platform.OS !== 'web',
    });
    let isCurrent = true;
    move.start(({ finished }) => {
      if (!isCurrent) return;
      // What is drawn anew at this moment can cut the move short: it has arrived all the same.
      if (!finished) shown.setValue(visible ? 1 : 0);
      if (!visible) setDrawn(false);
    });
    return () => {
      isCurrent = false;
      move.stop();
    };
  }, [visible, shown, arrives, leaves]);
  const from = (away: number, there: number) =>
    shown.interpolate({ inputRange: [0, 1], outputRange: [wantsNoMotion() ? there : away, there] });
  return { drawn: drawn || visible, shown, from };
}
