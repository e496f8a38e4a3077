import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { wantsNoMotion } from './noMotion';

const arriving = Easing.bezier(0.2, 0.8, 0.2, 1);
const leaving = Easing.bezier(0.4, 0, 1, 1);

/** False while another page lies over the one that asks. What belongs to no page is always in front. */
function useInFront(isAsked: boolean) {
  const page = use(NavigationContext);
  const watch = useCallback(
    (tell: () => void) => {
      const stops = isAsked && page ? [page.addListener('focus', tell), page.addListener('blur', tell)] : [];
      return () => {
        for (const stop of stops) stop();
      };
    },
    [page, isAsked],
  );
  return useSyncExternalStore(watch, () => !page || page.isFocused());
}

/**
 * Lets something come and go over its page: it is drawn until it has left. `shown` runs from 0, away, to 1, there; `from` gives a value
 * that starts elsewhere and ends in its place.
 */
export function usePresence(wanted: boolean, arrives: number, leaves: number) {
  const isInFront = useInFront(wanted);
  const visible = wanted && isInFront;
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
    move.start(({ finished }) => finished && !visible && setDrawn(false));
    return () => move.stop();
  }, [visible, shown, arrives, leaves]);
  const from = (away: number, there: number) =>
    shown.interpolate({ inputRange: [0, 1], outputRange: [wantsNoMotion() ? there : away, there] });
  return { drawn: drawn || visible, shown, from };
}
