import { type ComponentRef, memo, type ReactNode, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { screenHeight, size } from './theme';

interface Props<Item> {
  /** Scrolls away with the rows. */
  top: ReactNode;
  /** Stays in sight above them. */
  bar: ReactNode;
  items: readonly Item[];
  /** Every row has it, the room below included. */
  rowHeight: number;
  /** Draws a row. A new function draws all of them anew. */
  row: (item: Item) => ReactNode;
  /** Stands between the bar and the rows, or in place of them. */
  children?: ReactNode;
  /** Names what is listed. Another name leads back to the top. */
  subject: string;
}

/** So many rows are ready on either side of those in sight. */
const spare = 4;

/**
 * A list of any length that scrolls like a short one: only what is near the screen is drawn, row by row as it comes. A row
 * belongs to its place, so that another order changes words and figures and builds nothing anew. A tap is answered before
 * the rows change, and those in sight come first.
 */
export function LongList<Item>({ top, bar, items, rowHeight, row, children, subject }: Props<Item>) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [first, setFirst] = useState(0);
  /** How far it is scrolled, and where the rows begin. */
  const at = useRef({ scrolled: 0, rows: 0 });
  const look = (change: Partial<typeof at.current>) => {
    Object.assign(at.current, change);
    setFirst(Math.floor((at.current.scrolled - at.current.rows) / rowHeight));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject begins at its top
  useEffect(() => {
    if (at.current.scrolled > 0) scroller.current?.scrollTo({ y: 0, animated: false });
  }, [subject]);

  const soon = useDeferredValue(useMemo(() => ({ items, row }), [items, row]));
  const later = useDeferredValue(soon);
  const last = first + Math.ceil(screenHeight / rowHeight);
  const places: number[] = [];
  for (let place = Math.max(0, first - spare); place < Math.min(items.length, last + spare); place++)
    places.push(place);
  return (
    <ScrollView
      ref={scroller}
      stickyHeaderIndices={[1]}
      scrollEventThrottle={1}
      onScroll={({ nativeEvent }) => look({ scrolled: nativeEvent.contentOffset.y })}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      contentContainerStyle={styles.content}
    >
      {top}
      {bar}
      {children}
      <View
        onLayout={({ nativeEvent }) => look({ rows: nativeEvent.layout.y })}
        style={{ height: items.length * rowHeight }}
      >
        {places.map((place) => {
          const shown = place >= first && place < last ? soon : later;
          return (
            place < shown.items.length && (
              <Row key={place} top={place * rowHeight} item={shown.items[place]} row={shown.row as Row} />
            )
          );
        })}
      </View>
    </ScrollView>
  );
}

type Row = (item: unknown) => ReactNode;
const Row = memo(({ top, item, row }: { top: number; item: unknown; row: Row }) => (
  <View style={[styles.row, { top }]}>{row(item)}</View>
));

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: '5.5%', paddingBottom: size(16) },
  row: { position: 'absolute', left: 0, right: 0 },
});
