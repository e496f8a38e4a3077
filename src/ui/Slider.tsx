import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { cardWidth, shadow, size, tone } from './theme';

interface Props {
  label: string;
  minValue: number;
  maxValue: number;
  step: number;
  /** Where the marker stands, for who decides that. Otherwise it starts at the least value. */
  value?: number;
  onChange: (value: number) => void;
  /** The finger has lifted, or a key has moved the marker. */
  onEnd?: () => void;
  /** The line is filled up to the marker; red with a value that can't stay. */
  filled?: boolean;
  wrong?: boolean;
  width?: ViewStyle['width'];
}

const markerSize = size(20);

const arrows: Partial<Record<string, number>> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** A marker that is dragged along a line, or jumps to a tap. A finger that goes up or down scrolls the page. */
export function Slider({
  label,
  minValue,
  maxValue,
  step,
  value: given,
  onChange,
  onEnd,
  filled,
  wrong,
  width = cardWidth,
}: Props) {
  const [own, setOwn] = useState(minValue);
  const value = given ?? own;
  const length = useRef(cardWidth);
  /** Where the finger came down, as long as it has not gone anywhere. */
  const start = useRef<{ x: number; y: number }>(undefined);
  const slides = useRef(false);

  const moveTo = (wanted: number) => {
    const steps = Math.round((wanted - minValue) / step);
    const next = Math.max(minValue, minValue + steps * step);
    // The last step may be a short one.
    const reached = next > maxValue - step ? maxValue : next;
    setOwn(reached);
    if (reached !== value) onChange(reached);
  };
  const press = (by: number) => {
    moveTo(value + by * step);
    onEnd?.();
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const way = length.current - markerSize;
    moveTo(minValue + ((nativeEvent.locationX - markerSize / 2) / way) * (maxValue - minValue));
  };
  const move = (event: GestureResponderEvent) => {
    const { pageX, pageY } = event.nativeEvent;
    if (start.current) {
      const [aside, along] = [Math.abs(pageX - start.current.x), Math.abs(pageY - start.current.y)];
      if (Math.max(aside, along) < 4) return;
      slides.current = aside >= along;
      start.current = undefined;
    }
    if (slides.current) follow(event);
  };
  const release = (event: GestureResponderEvent) => {
    if (start.current) follow(event);
    if (start.current || slides.current) onEnd?.();
    slides.current = false;
  };

  const share = (value - minValue) / (maxValue - minValue);
  const color = wrong ? tone.loss : tone.blue;
  return (
    <View
      role="slider"
      aria-label={label}
      aria-valuemin={minValue}
      aria-valuemax={maxValue}
      aria-valuenow={value}
      aria-invalid={wrong}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => press(nativeEvent.actionName === 'increment' ? 1 : -1)}
      tabIndex={0}
      onKeyDown={(event) => {
        const by = arrows[event.nativeEvent.key];
        if (!by) return;
        event.preventDefault();
        press(by);
      }}
      onLayout={({ nativeEvent }) => {
        length.current = nativeEvent.layout.width;
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => !slides.current}
      onResponderGrant={({ nativeEvent }) => {
        start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
      }}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={() => {
        slides.current = false;
      }}
      style={[styles.place, { width }]}
    >
      <View style={[styles.track, filled && { backgroundColor: color, opacity: 0.3 }]} />
      <View style={styles.way}>
        {filled && (
          <View style={[styles.track, styles.reached, { right: `${100 - share * 100}%`, backgroundColor: color }]} />
        )}
        <View style={[styles.marker, { left: `${share * 100}%` }, filled && { backgroundColor: color }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', height: size(48), justifyContent: 'center', touchAction: 'pan-y' } as ViewStyle,
  track: { height: size(8), borderRadius: size(4), backgroundColor: tone.border, pointerEvents: 'none' },
  /** How far the middle of the marker can go. */
  way: {
    position: 'absolute',
    left: markerSize / 2,
    right: markerSize / 2,
    height: markerSize,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  reached: { position: 'absolute', left: -markerSize / 2 },
  marker: {
    position: 'absolute',
    width: markerSize,
    height: markerSize,
    marginLeft: -markerSize / 2,
    borderRadius: markerSize / 2,
    backgroundColor: tone.grey,
    pointerEvents: 'none',
    ...shadow.knob,
  },
});
