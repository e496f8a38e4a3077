import {
  type ComponentRef,
  memo,
  type ReactNode,
  type Ref,
  startTransition,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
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

/**
 * A list of any length that scrolls like a short one: only what is near the screen is drawn, row by row as it comes. What
 * is in sight changes at once, the rest as soon as there is time.
 */
export function LongList<Item>({ top, bar, items, rowHeight, row, children, subject }: Props<Item>) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const follow = useRef<Follow>(null);
  const scrolled = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject begins at its top
  useEffect(() => {
    if (scrolled.current > 0) scroller.current?.scrollTo({ y: 0, animated: false });
  }, [subject]);
  return (
    <ScrollView
      ref={scroller}
      stickyHeaderIndices={[1]}
      scrollEventThrottle={1}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y;
        follow.current?.(scrolled.current);
      }}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      contentContainerStyle={styles.content}
    >
      {top}
      {bar}
      {children}
      <Rows ref={follow} items={items} height={rowHeight} row={row as DrawRow} />
    </ScrollView>
  );
}

/** Is told how far the list has been scrolled. */
type Follow = (scrolled: number) => void;
type DrawRow = (item: unknown) => ReactNode;

/** So many rows are ready on either side of those in sight. */
const spare = 4;
const step = 1;

function Rows({
  items,
  height,
  row,
  ref,
}: {
  items: readonly unknown[];
  height: number;
  row: DrawRow;
  ref: Ref<Follow>;
}) {
  const [first, setFirst] = useState(0);
  const start = useRef(0);
  useImperativeHandle(
    ref,
    () => (scrolled) => startTransition(() => setFirst(Math.floor((scrolled - start.current) / height / step) * step)),
    [height],
  );
  const now = useMemo(() => ({ items, row }), [items, row]);
  const later = useDeferredValue(now);
  const last = first + Math.ceil(screenHeight / height) + step;
  const places: number[] = [];
  for (let place = Math.max(0, first - spare); place < Math.min(items.length, last + spare); place++)
    places.push(place);
  return (
    <View
      onLayout={({ nativeEvent }) => {
        start.current = nativeEvent.layout.y;
      }}
      style={{ height: items.length * height }}
    >
      {places.sort((a, b) => (a % 20) - (b % 20)).map((place) => {
        const shown = place >= first && place < last ? now : later;
        return (
          place < shown.items.length && (
            <Row key={place % 20} top={place * height} height={height} item={shown.items[place]} row={shown.row} />
          )
        );
      })}
    </View>
  );
}

interface RowProps {
  top: number;
  height: number;
  item: unknown;
  row: DrawRow;
}
const Row = memo(({ top, height, item, row }: RowProps) => (
  <View style={[styles.row, { top, height }]}>{row(item)}</View>
));

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: '5.5%', paddingBottom: size(16) },
  /** A browser need not look beyond the row when it comes. */
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    contain: 'size layout style',
    contentVisibility: 'auto',
    overflowClipMargin: 4,
  } as ViewStyle,
});
