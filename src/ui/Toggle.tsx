import { Animated, StyleSheet } from 'react-native';
import { TapArea } from './TapArea';
import { radius, shadow, size, tone } from './theme';
import { useSlide } from './useSlide';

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
