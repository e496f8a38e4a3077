import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { shadow, size, tone, widthPercentageToDP } from './theme';

interface Props {
  label: string;
  minValue: number;
  maxValue: number;
  step: number;
  onChange: (value: number) => void;
}

const width = widthPercentageToDP(84);
const markerSize = size(20);
/** How far the marker can go. */
const way = width - markerSize;

const arrows: Partial<Record<string, number>> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** A marker that is dragged along a line. It starts at the least value and only a finger or an arrow key moves it. */
export function Slider({ label, minValue, maxValue, step, onChange }: Props) {
  const [value, setValue] = useState(minValue);
  const moveTo = (wanted: number) => {
    const steps = Math.round((wanted - minValue) / step);
    const next = Math.max(minValue, minValue + steps * step);
    // The last step may be a short one.
    const reached = next > maxValue - step ? maxValue : next;
    setValue(reached);
    onChange(reached);
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    moveTo(minValue + ((nativeEvent.locationX - markerSize / 2) / way) * (maxValue - minValue));
  const left = ((value - minValue) / (maxValue - minValue)) * way;
  return (
    <View
      role="slider"
      aria-label={label}
      aria-valuemin={minValue}
      aria-valuemax={maxValue}
      aria-valuenow={value}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        moveTo(value + (nativeEvent.actionName === 'increment' ? step : -step))
      }
      tabIndex={0}
      onKeyDown={(event) => {
        const by = arrows[event.nativeEvent.key];
        if (!by) return;
        event.preventDefault();
        moveTo(value + by * step);
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
      style={styles.place}
    >
      <View style={styles.track} />
      <View style={[styles.marker, { left }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', width, height: size(48), justifyContent: 'center' },
  track: { height: size(8), borderRadius: size(4), backgroundColor: tone.border, pointerEvents: 'none' },
  marker: {
    position: 'absolute',
    width: markerSize,
    height: markerSize,
    borderRadius: markerSize / 2,
    backgroundColor: tone.grey,
    pointerEvents: 'none',
    ...shadow.knob,
  },
});
