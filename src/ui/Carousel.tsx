import {
  type ComponentRef,
  memo,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { Box } from './Box';
import { Receding } from './Receding';
import { TapArea } from './TapArea';
import { screenWidth, size, tone } from './theme';

interface Props<Item> {
  items: readonly Item[];
  /** Of one page. */
  width: number;
  /** Stops at the first and at the last page. Otherwise it goes round and round. */
  ends?: boolean;
  /** Reaches over the whole screen, so that the pages beside the one in the middle look in. They take the place of the dots. */
  neighbours?: boolean;
  /** Then: how far from the left edge the page in front begins, if not in the middle. The dots stay. */
  start?: number;
  /** Is told whether the page is the one in the middle. A new function draws all pages anew. */
  renderItem: (item: Item, shown: boolean) => ReactNode;
  /** Hears which page has come into the middle. */
  onPage?: (index: number) => void;
  onBlue?: boolean;
  /** Moves on by a page, as a swipe does. */
  ref?: Ref<{ next: () => void }>;
}

/** Pages that are swiped through. */
export function Carousel<Item>(props: Props<Item>) {
  const { items, width, ends, neighbours, start, renderItem, onPage, onBlue, ref } = props;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const settled = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasMoved = useRef(false);
  const count = items.length;
  // Behind either end stand copies from the other one, so that there is always one more.
  const copies = ends || count < 2 ? 0 : neighbours ? 2 : 1;
  const pages = copies ? [...items.slice(-copies), ...items, ...items.slice(0, copies)] : items;
  const [at, setAt] = useState(copies);
  const itemAt = (page: number) => (page - copies + 2 * count) % count;
  const goTo = (page: number, animated = false) => scroll.current?.scrollTo({ x: page * width, animated });
  useImperativeHandle(ref, () => ({ next: () => goTo(at + 1, true) }));
  const begin = () => {
    if (copies) goTo(copies);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only its first page is looked for
  useLayoutEffect(begin, [copies]);
  const follow = (x: number) => {
    hasMoved.current = true;
    const page = Math.round(x / width);
    setAt(page);
    if (page !== at) onPage?.(itemAt(page));
    clearTimeout(settled.current);
    const real = copies + itemAt(page);
    if (page !== real) settled.current = setTimeout(goTo, 150, real);
  };
  const dots = onBlue ? ['rgba(255,255,255,0.4)', tone.white] : [tone.border, tone.grey];
  const room = neighbours ? screenWidth : width;
  const left = start ?? (room - width) / 2;
  const right = room - width - left;
  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={width}
        decelerationRate="fast"
        disableIntervalMomentum
        scrollEventThrottle={16}
        // Drawn below another page it has no size until it is seen, and stays where it is.
        onLayout={() => hasMoved.current || begin()}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        style={[styles.scroller, { width: room, scrollPaddingLeft: left, scrollPaddingRight: right } as ViewStyle]}
        contentContainerStyle={{ paddingLeft: left, paddingRight: right }}
      >
        {pages.map((item, page) => {
          const shown = itemAt(page) === itemAt(at);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
            <Box key={page} style={[styles.page, { width }]}>
              <Receding
                away={!shown}
                {...(neighbours ? { opacity: 0.7, scale: 0.94 } : { opacity: 1 })}
                inert={page < copies || page >= copies + count}
                style={styles.content}
              >
                <Page item={item} shown={shown} render={renderItem as PageProps['render']} />
              </Receding>
              {neighbours && Math.abs(page - at) === 1 && (
                <TapArea
                  aria-hidden
                  role="none"
                  tabIndex={-1}
                  onPress={() => goTo(page, true)}
                  style={StyleSheet.absoluteFill}
                />
              )}
            </Box>
          );
        })}
      </ScrollView>
      {count > 1 && (!neighbours || start !== undefined) && (
        <View aria-hidden style={styles.dots}>
          {items.map((_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            <View key={index} style={[styles.dot, { backgroundColor: dots[Number(index === itemAt(at))] }]} />
          ))}
        </View>
      )}
    </View>
  );
}

interface PageProps {
  item: unknown;
  shown: boolean;
  render: (item: unknown, shown: boolean) => ReactNode;
}
/** A swipe draws only the page that leaves the middle and the one that comes. */
const Page = memo(({ item, shown, render }: PageProps) => render(item, shown));

const styles = StyleSheet.create({
  carousel: { alignItems: 'center', gap: size(16) },
  /** What a browser calls the snapping of a phone. */
  scroller: { flexGrow: 0, scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' } as ViewStyle,
  page: { scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle,
  content: { flexGrow: 1 },
  dots: { flexDirection: 'row', gap: size(8) },
  dot: { width: size(6), height: size(6), borderRadius: size(3) },
});
