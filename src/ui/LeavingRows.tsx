import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { wantsNoMotion } from './noMotion';
import { motion } from './theme';

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string | number;
  /** Between two rows. */
  gap: number;
  row: (item: Item) => ReactNode;
}

/** A short list: a row that is taken out of it fades, then its gap closes. */
export function LeavingRows<Item>({ items, keyOf, gap, row }: Props<Item>) {
  const [before, setBefore] = useState(items);
  const [leaving, setLeaving] = useState<{ item: Item; place: number }[]>([]);
  const has = (list: readonly Item[], item: Item) => list.some((other) => keyOf(other) === keyOf(item));
  if (items !== before) {
    const gone = before.flatMap((item, place) => (has(items, item) ? [] : { item, place }));
    setBefore(items);
    setLeaving([...leaving.filter(({ item }) => !has(items, item)), ...gone]);
  }
  const rows = [...items];
  for (const { item, place } of leaving) if (!has(items, item)) rows.splice(place, 0, item);
  const end = (gone: Item) => setLeaving((all) => all.filter(({ item }) => item !== gone));
  return (
    <View>
      {rows.map((item, place) => (
        <Row key={keyOf(item)} gone={!has(items, item)} onEnd={() => end(item)} gap={place < rows.length - 1 ? gap : 0}>
          {row(item)}
        </Row>
      ))}
    </View>
  );
}

interface RowProps {
  gone: boolean;
  onEnd: () => void;
  gap: number;
  children: ReactNode;
}

function Row({ gone, onEnd, gap, children }: RowProps) {
  const there = useRef(new Animated.Value(1)).current;
  const [height, setHeight] = useState(0);
  const end = useRef(onEnd);
  end.current = onEnd;
  useEffect(() => {
    if (!gone) return there.setValue(1);
    const leave = Animated.timing(there, { toValue: 0, duration: 2 * motion.calm, useNativeDriver: false });
    leave.start(({ finished }) => finished && end.current());
    return () => leave.stop();
  }, [gone, there]);
  const from = (first: number, middle: number) =>
    there.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, middle, first] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => !gone && setHeight(nativeEvent.layout.height)}
      style={[
        { paddingBottom: gap },
        gone && { opacity: from(1, 0), overflow: 'hidden', pointerEvents: 'none' },
        gone && !wantsNoMotion() && { height: from(height, height) },
      ]}
    >
      {children}
    </Animated.View>
  );
}
