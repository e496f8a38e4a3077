import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, Easing, StyleSheet } from 'react-native';
import { TapArea } from './TapArea';
import { motion, radius, shadow, size, tone } from './theme';

const thereAndBack = Easing.bezier(0.4, 0, 0.2, 1);

/** Follows `target` the way things slide, open and turn in place; at once for whoever wants no motion. */
export function useSlide(target: number, onEnd?: () => void) {
  const end = useRef(onEnd);
  end.current = onEnd;
  const value = useRef(new Animated.Value(target)).current;
  const last = useRef(target);
  useEffect(() => {
    if (last.current === target) return;
    last.current = target;
    let current = true;
    AccessibilityInfo.isReduceMotionEnabled().then((still) => {
      const duration = still ? 0 : motion.calm;
      if (current) {
        const move = Animated.timing(value, {
          toValue: target,
          duration,
          easing: thereAndBack,
          useNativeDriver: false,
        });
        move.start(({ finished }) => finished && end.current?.());
      }
    });
    return () => {
      current = false;
      value.stopAnimation();
    };
  }, [target, value]);
  return value;
}

interface Props {
  on: boolean;
  onChange: (on: boolean) => void;
  /** What it switches, for a screen reader; the words stand beside it. */
  label: string;
  disabled?: boolean;
}

export function Toggle({ on, onChange, label, disabled }: Props) {
  const place = useSlide(on ? 1 : 0);
  const backgroundColor = place.interpolate({ inputRange: [0, 1], outputRange: [tone.border, tone.on] });
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, size(20)] });
  return (
    <TapArea
      role="switch"
      aria-checked={on}
      label={label}
      disabled={disabled}
      often
      hitSlop={size(8)}
      onPress={() => onChange(!on)}
      style={[styles.round, disabled && styles.disabled]}
    >
      <Animated.View style={[styles.track, { backgroundColor }]}>
        <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
      </Animated.View>
    </TapArea>
  );
}

const styles = StyleSheet.create({
  round: { borderRadius: radius.full },
  disabled: { opacity: 0.4 },
  track: { width: size(52), height: size(32), padding: size(2), borderRadius: radius.full },
  knob: { width: size(28), height: size(28), borderRadius: size(14), backgroundColor: tone.white, ...shadow.knob },
});
