import { type ComponentRef, createContext, useCallback, useContext, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

const Room = createContext((_more: number) => {});

/** Moves the page up by so much, for something that opens below a field. */
export const useMakeRoom = () => useContext(Room);

/** What scrolls on a page. It keeps its fields clear of the keyboard and of their own lists. */
export function PageScroll(props: Omit<ScrollViewProps, 'onScroll'>) {
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const makeRoom = useCallback(
    (more: number) => view.current?.scrollTo({ y: Math.max(0, offset.current + more), animated: false }),
    [],
  );
  return (
    <Room value={makeRoom}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        bounces={false}
        automaticallyAdjustKeyboardInsets
        {...props}
        ref={view}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
      />
    </Room>
  );
}
