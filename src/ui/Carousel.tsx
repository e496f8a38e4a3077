import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { size, tone } from './theme';

interface Props<Item> {
  items: readonly Item[];
  /** Of one page. */
  width: number;
  renderItem: (item: Item) => ReactNode;
}

/** Pages that are swiped through, round and round, with a dot for each below them. */
export function Carousel<Item>({ items, width, renderItem }: Props<Item>) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const settled = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [shown, setShown] = useState(0);
  const last = items.length;
  // Behind either end stands the page of the other one, so that there is always one more.
  const pages = last > 1 ? [...items.slice(-1), ...items, ...items.slice(0, 1)] : items;
  const goTo = (page: number) => scroll.current?.scrollTo({ x: page * width, animated: false });
  const follow = (x: number) => {
    const page = Math.round(x / width);
    setShown((page - 1 + last) % last);
    clearTimeout(settled.current);
    if (page === 0 || page > last) settled.current = setTimeout(() => goTo(page === 0 ? last : 1), 150);
  };
  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={() => last > 1 && goTo(shown + 1)}
        onScroll={({ nativeEvent }) => last > 1 && follow(nativeEvent.contentOffset.x)}
        style={{ width, flexGrow: 0 }}
      >
        {pages.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          <View key={index} aria-hidden={index !== (last > 1 ? shown + 1 : 0)} style={{ width }}>
            {renderItem(item)}
          </View>
        ))}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {items.map((_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          <View key={index} style={[styles.dot, index === shown && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { alignItems: 'center', gap: size(16) },
  dots: { flexDirection: 'row', gap: size(8) },
  dot: { width: size(6), height: size(6), borderRadius: size(3), backgroundColor: tone.border },
  current: { backgroundColor: tone.grey },
});
