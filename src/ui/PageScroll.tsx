import { type ComponentRef, createContext, useCallback, useContext, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

const Room = createContext((_more: number) => {});

/** Moves the page up by so much, for something that opens below a field. */
export const useMakeRoom = () => useContext(Room);

interface Props extends ScrollViewProps {
  /** Which part of the page shows: another one begins at its top. */
  part?: string;
}

/** What scrolls on a page. It keeps its fields clear of the keyboard and of their own lists. */
export function PageScroll({ part, onScroll, ...props }: Props) {
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const makeRoom = useCallback(
    (more: number) => view.current?.scrollTo({ y: Math.max(0, offset.current + more), animated: false }),
    [],
  );
  const shown = useRef(part);
  useEffect(() => {
    // A page that opens stands at its top already, and would have to be laid out at once for this.
    if (part && part !== shown.current) view.current?.scrollTo({ y: 0, animated: false });
    shown.current = part;
  }, [part]);
  return (
    <Room value={makeRoom}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        bounces={false}
        automaticallyAdjustKeyboardInsets
        {...props}
        ref={view}
        scrollEventThrottle={100}
        onScroll={(event) => {
          offset.current = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
      />
    </Room>
  );
}
