import { useEffect, useRef, useState } from 'react';
import { type ScrollViewProps, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from './Box';
import { resolve, view } from './classes';
import type { LinkedProps, Way } from './ScrollLinked';

type Followers = Set<(place: number) => void>;

export function useScrolled() {
  const [scrolled] = useState<Followers>(() => new Set());
  const onScroll = (place: number) => {
    for (const follow of scrolled) follow(place);
  };
  return { scrolled, onScroll };
}

interface ScrollProps extends Pick<ScrollViewProps, 'contentContainerStyle' | 'children'> {
  onScroll: (place: number) => void;
}

export function LinkedScrollView({ onScroll, contentContainerStyle, children }: ScrollProps) {
  const [className, own] = resolve([view, styles.scroller]);
  return (
    <div className={className} style={own} onScroll={({ currentTarget }) => onScroll(currentTarget.scrollTop)}>
      <Box style={contentContainerStyle}>{children}</Box>
    </div>
  );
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
  const element = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!way) return;
    const follow = (place: number) => Object.assign(element.current?.style ?? {}, styleAt(place, way));
    to.add(follow);
    return () => void to.delete(follow);
  }, [to, way]);
  const [className, own] = resolve([view, style]);
  return (
    <div ref={element} className={className} style={{ ...own, ...(way && styleAt(0, way)) }}>
      {children}
    </div>
  );
}

const styles = StyleSheet.create({
  scroller: {
    flexGrow: 1,
    flexShrink: 1,
    // What grows as the page is scrolled must not let it slide sideways.
    overflowX: 'hidden',
    overflowY: 'auto',
    // In a layer of its own the browser moves the page without its script.
    transform: 'translateZ(0)',
  } as unknown as ViewStyle,
});
