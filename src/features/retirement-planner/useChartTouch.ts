/*
 * Turns touches on the chart into a cursor and a range of years. The handlers claim a gesture only
 * once it moves sideways or has two fingers; from then on each move sets either the cursor or the
 * range, and lifting clears the cursor but keeps the range.
 */
import { useRef, useState } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

interface Place {
  x: number;
  y: number;
}

/** The least number of years that fill the chart. */
const least = 4;

/**
 * One finger that goes sideways moves a cursor; two widen or narrow the years that show, and take them along. A finger that
 * goes up or down scrolls the page.
 */
export function useChartTouch([first, last]: readonly [first: number, last: number], width: number) {
  const [cursor, setCursor] = useState<Place>();
  const [shown, setShown] = useState<readonly [from: number, to: number]>();
  const [from, to] = shown ?? [first, last];
  // Range and fingers as a pinch began. Each later move is reckoned from here, so rounding does
  // not add up.
  const start = useRef<{ x: number; apart: number; from: number; to: number }>(undefined);

  const spread = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    const [one, other] = touches;
    // At least 1, as the distance is divided by later and is 0 for fingers straight above each
    // other.
    return one && other && { x: (one.pageX + other.pageX) / 2, apart: Math.max(1, Math.abs(one.pageX - other.pageX)) };
  };
  const move = (event: GestureResponderEvent) => {
    const fingers = spread(event);
    if (!fingers) {
      const { locationX: x, locationY: y } = event.nativeEvent;
      // After a pinch, a finger that stays behind shows no cursor until the gesture ends.
      return start.current ? undefined : setCursor({ x, y });
    }
    setCursor(undefined);
    start.current ??= { ...fingers, from, to };
    const before = start.current;
    // With 40 years showing, fingers that go from 100 to 200 apart leave 40 * 100 / 200 = 20.
    const years = Math.min(
      last - first,
      Math.max(Math.min(least, last - first), ((before.to - before.from) * before.apart) / fingers.apart),
    );
    const middle = (before.from + before.to) / 2 - ((fingers.x - before.x) / width) * years;
    // Shifted back inside the plan without changing how many years show.
    const next = Math.min(last - years, Math.max(first, middle - years / 2));
    setShown([next, next + years]);
  };
  const end = () => {
    start.current = undefined;
    setCursor(undefined);
  };
  const down = useRef<Place>({ x: 0, y: 0 });
  const handlers: ViewProps = {
    onStartShouldSetResponder: (event) => {
      down.current = { x: event.nativeEvent.pageX, y: event.nativeEvent.pageY };
      return false;
    },
    onMoveShouldSetResponder: (event) => {
      const { pageX, pageY, touches } = event.nativeEvent;
      const [aside, along] = [Math.abs(pageX - down.current.x), Math.abs(pageY - down.current.y)];
      return touches.length > 1 || (aside > 4 && aside > along);
    },
    // Once claimed, the gesture is not handed over to a scrolling parent that asks for it.
    onResponderTerminationRequest: () => false,
    onResponderMove: move,
    onResponderRelease: end,
    onResponderTerminate: end,
  };
  return { from, to, cursor, handlers };
}
