import { useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

/**
 * Whether a scrolling view has more below what it shows: unknown until it is laid out. So little as `near` doesn't count. It is
 * given `watch`.
 */
export function useGoesOn(near = 0) {
  const seen = useRef({ height: 0, offset: 0, whole: 0 }).current;
  const [goesOn, setGoesOn] = useState<boolean>();
  const look = (now: Partial<typeof seen>) => {
    const { height, offset, whole } = Object.assign(seen, now);
    if (height > 0 && whole > 0) setGoesOn(height + offset < whole - near);
  };
  const watch: Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'onScroll'> = {
    onLayout: ({ nativeEvent }) => look({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_width, whole) => look({ whole }),
    onScroll: ({ nativeEvent }) => look({ offset: nativeEvent.contentOffset.y }),
  };
  return { goesOn, watch };
}
