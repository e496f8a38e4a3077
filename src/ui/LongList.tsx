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
import { Box } from './Box';
import { cardSide, isPad, screenHeight, size, tone, widthPercentageToDP } from './theme';

/** Beside the cards of a list. */
export const listMargin = Math.round(isPad ? cardSide : widthPercentageToDP(5.5));

interface Props<Item> {
  /** Scrolls away with the rows. */
  top?: ReactNode;
  /** Stays in sight above them. */
  bar?: ReactNode;
  items: readonly Item[];
  /** Every row has it, the room below included. */
  rowHeight: number;
  /** Draws a row. A new function draws all of them anew. */
  row: (item: Item) => ReactNode;
  /** Stands between the bar and the rows, or in place of them. */
  children?: ReactNode;
  /** The blue of the page shows between the rows. */
  onBlue?: boolean;
  /** Names what is listed. Another name leads back to the top. */
  subject: string;
}

/**
 * A list of any length that scrolls like a short one: only what is near the screen is drawn, row by row as it comes. What
 * is in sight changes at once, the rest as soon as there is time.
 */
export function LongList<Item>(props: Props<Item>) {
  const { top, bar, items, rowHeight, row, children, onBlue, subject } = props;
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const follow = useRef<Follow>(null);
  const scrolled = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject begins at its top
  useEffect(() => {
    // Even a scroll that moves nothing has a browser lay the page out before its time.
    if (scrolled.current) scroller.current?.scrollTo({ y: 0, animated: false });
    follow.current?.(0);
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
      style={!onBlue && styles.ground}
      contentContainerStyle={styles.content}
    >
      {top ?? <View />}
      {/* A phone takes the style of what sticks for a wrapper of its own, and lays the parts inside out without it. */}
      <View>{bar}</View>
      {children}
      <Rows ref={follow} items={items} height={rowHeight} row={row as DrawRow} />
    </ScrollView>
  );
}

/** Is told how far the list has been scrolled. */
type Follow = (scrolled: number) => void;
type DrawRow = (item: unknown) => ReactNode;

/** So many rows are kept ready on either side of those in sight. */
const spareRows = 18;
/** More are drawn, as there is time, whenever so many have been used up. */
const batch = 3;
/** With no more than these left, they are drawn before anything else: a fast flick must not run out of rows. */
const lastRows = 6;

interface RowsProps {
  items: readonly unknown[];
  height: number;
  row: DrawRow;
  ref: Ref<Follow>;
}

function Rows({ items, height, row, ref }: RowsProps) {
  const inSight = Math.ceil(screenHeight / height);
  const [{ first, spare }, setReady] = useState({ first: 0, spare: 0 });
  const at = useRef({ scrolled: 0, start: 0 });
  const look = () => {
    const now = Math.floor((at.current.scrolled - at.current.start) / height);
    const moved = Math.abs(now - first);
    const keep = (rows: number) => setReady({ first: now, spare: rows });
    // After a leap, what is in sight comes first.
    if (moved >= inSight + spare) keep(0);
    else if (moved >= spareRows - lastRows) keep(spareRows);
    else if (!spare || moved >= batch) startTransition(() => keep(spareRows));
  };
  useEffect(() => {
    if (!spare) look();
  });
  useImperativeHandle(ref, () => (scrolled) => {
    at.current.scrolled = scrolled;
    look();
  });

  const now = useMemo(() => ({ items, row }), [items, row]);
  const later = useDeferredValue(now);
  const places: number[] = [];
  const end = Math.min(items.length, first + inSight + spare);
  for (let place = Math.max(0, first - spare); place < end; place++) places.push(place);
  return (
    <View
      onLayout={({ nativeEvent }) => {
        at.current.start = nativeEvent.layout.y;
        look();
      }}
      style={{ height: items.length * height }}
    >
      {places.map((place) => {
        const shown = place >= first && place < first + inSight ? now : later;
        return (
          place < shown.items.length && (
            <Row key={place} top={place * height} height={height} item={shown.items[place]} row={shown.row} />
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
  <Box style={[styles.row, { top, height }]}>{row(item)}</Box>
));

const styles = StyleSheet.create({
  /** On a ground of its own a browser moves the list as one picture, not as one for each row. */
  ground: { backgroundColor: tone.page },
  content: { flexGrow: 1, paddingHorizontal: listMargin, paddingBottom: size(16) },
  /** A new row has a browser lay out nothing but itself. */
  row: { position: 'absolute', left: 0, right: 0, contain: 'size layout style' } as ViewStyle,
});
