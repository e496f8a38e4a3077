import {
  type ComponentRef,
  createContext,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
} from 'react';
import { AccessibilityInfo, Keyboard, Platform, ScrollView, type ScrollViewProps, type View } from 'react-native';
import { motion, size } from './theme';

type Field = RefObject<ComponentRef<typeof View> | null>;

const Page = createContext({
  makeRoom(_more: number) {},
  /** The fields that complain now. */
  complaints: undefined as Set<Field> | undefined,
});

/** Moves the page up by so much, for something that opens below a field. */
export const useMakeRoom = () => useContext(Page).makeRoom;

/** Lets the page lead to a field while that complains. */
export function useComplaint(isWrong: boolean, field: Field) {
  const { complaints } = useContext(Page);
  useLayoutEffect(() => {
    if (isWrong) complaints?.add(field);
    return () => void complaints?.delete(field);
  }, [isWrong, complaints, field]);
}

/** What is led to stands below an alert and the page's own head. */
const belowAlert = size(224);

/** Leads to a place on the page, or else to the first field that complains, which gets the focus. */
export function useLeadTo() {
  const { makeRoom, complaints } = useContext(Page);
  return (place?: Field) => {
    if (place) return place.current?.measureInWindow((_left, top) => makeRoom(top - belowAlert));
    // On a phone a field keeps the focus under a tap, and only complains once it is left.
    Keyboard.dismiss();
    setTimeout(() => {
      const topOf = (field: Field) => field.current?.getBoundingClientRect().top ?? Number.POSITIVE_INFINITY;
      const [first] = [...(complaints ?? [])].sort((one, other) => topOf(one) - topOf(other));
      if (!first?.current) return;
      makeRoom(topOf(first) - belowAlert);
      first.current.focus();
      if (Platform.OS !== 'web') AccessibilityInfo.sendAccessibilityEvent(first.current, 'focus');
    }, motion.fast);
  };
}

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
  const page = useMemo(() => ({ makeRoom, complaints: new Set<Field>() }), [makeRoom]);
  const shown = useRef(part);
  useEffect(() => {
    // A page that opens stands at its top already, and would have to be laid out at once for this.
    if (part && part !== shown.current) view.current?.scrollTo({ y: 0, animated: false });
    shown.current = part;
  }, [part]);
  return (
    <Page value={page}>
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
    </Page>
  );
}
