import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { wantsNoMotion } from './noMotion';
import { motion } from './theme';

const thereAndBack = Easing.bezier(0.4, 0, 0.2, 1);

/** Follows `target` the way things slide, open and turn in place. */
export function useSlide(target: number, onEnd?: () => void) {
  const end = useRef(onEnd);
  end.current = onEnd;
  const value = useRef(new Animated.Value(target)).current;
  const last = useRef(target);
  useEffect(() => {
    if (last.current === target) return;
    last.current = target;
    const duration = wantsNoMotion() ? 0 : motion.calm;
    const move = Animated.timing(value, { toValue: target, duration, easing: thereAndBack, useNativeDriver: false });
    move.start(({ finished }) => finished && end.current?.());
    return () => move.stop();
  }, [target, value]);
  return value;
}
