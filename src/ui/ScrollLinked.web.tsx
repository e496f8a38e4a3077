import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import type { LinkedProps, Way } from './ScrollLinked';

export { ScrollView as LinkedScrollView } from 'react-native';

type Followers = Set<(place: number) => void>;

export function useScrolled() {
  const [scrolled] = useState<Followers>(() => new Set());
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.y;
    for (const follow of scrolled) follow(place);
  };
  return { scrolled, onScroll };
}

function styleAt(place: number, { property, places, values, ends }: Way) {
  const leg = Math.max(
    0,
    places.slice(0, -1).findLastIndex((each) => each <= place),
  );
  const [from = 0, to = 1] = places.slice(leg);
  const [start = 0, end = 0] = values.slice(leg);
  const value = start + (end - start) * Math.min(ends ? 1 : Infinity, (place - from) / (to - from));
  if (property === 'opacity') return { opacity: value };
  return { transform: property === 'scale' ? `scale(${value})` : `translateY(${value}px)` };
}

/** Writes to its element by itself: in a browser the phones' way would draw it anew for every step of the scroll. */
export function Linked({ to, way, style, children }: LinkedProps<Followers>) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (!way) return;
    const { style } = view.current as unknown as HTMLElement;
    const follow = (place: number) => Object.assign(style, styleAt(place, way));
    to.add(follow);
    return () => void to.delete(follow);
  }, [to, way]);
  return (
    <View ref={view} style={[style, way && (styleAt(0, way) as object)]}>
      {children}
    </View>
  );
}
