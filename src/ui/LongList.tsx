import { type ComponentRef, memo, type ReactNode, type Ref, useState } from 'react';
import { type LayoutChangeEvent, Platform, ScrollView, StyleSheet, View } from 'react-native';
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
  /** What stands between the bar and the rows, or in place of them. */
  children?: ReactNode;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
}

/** So many rows are ready on either side of those in sight. */
const spare = 4;

/**
 * A list of any length that scrolls like a short one: only what is near the screen is drawn, row by row as it comes. A row
 * belongs to its place, so that another order changes words and figures and builds nothing anew.
 */
export function LongList<Item>({ top, bar, items, rowHeight, row, children, ref }: Props<Item>) {
  const [first, setFirst] = useState(0);
  const [start, setStart] = useState(0);
  const shown = Math.ceil(screenHeight / rowHeight) + 2 * spare;
  const from = Math.max(0, Math.min(first - spare, items.length - shown));
  return (
    <ScrollView
      ref={ref}
      stickyHeaderIndices={[1]}
      scrollEventThrottle={1}
      onScroll={({ nativeEvent }) => setFirst(Math.floor((nativeEvent.contentOffset.y - start) / rowHeight))}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      contentContainerStyle={styles.content}
    >
      {top}
      {bar}
      {children}
      <View
        onLayout={({ nativeEvent }: LayoutChangeEvent) => setStart(nativeEvent.layout.y)}
        style={{ height: items.length * rowHeight }}
      >
        {items.slice(from, from + shown).map((item, index) => (
          <Row
            // biome-ignore lint/suspicious/noArrayIndexKey: a row belongs to its place
            key={from + index}
            top={(from + index) * rowHeight}
            item={item}
            row={row as (item: unknown) => ReactNode}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const Row = memo(({ top, item, row }: { top: number; item: unknown; row: (item: unknown) => ReactNode }) => (
  <View style={[styles.row, { top }]}>{row(item)}</View>
));

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: '5.5%', paddingBottom: size(16) },
  row: { position: 'absolute', left: 0, right: 0 },
});
