import { useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';

const waiting = new Set<() => void>();
let isTouched = false;

function lifted() {
  isTouched = false;
  for (const follow of waiting) follow();
}

// On a phone a field loses the focus only as the finger lifts. A browser takes it away before it has told the tap, and
// tells no tap on what has moved meanwhile.
if (Platform.OS === 'web') {
  let end: ReturnType<typeof setTimeout>;
  const listen = (types: string[], act: () => void) => {
    for (const type of types) document.addEventListener(type, act, true);
  };
  listen(['pointerdown', 'mousedown'], () => {
    clearTimeout(end);
    isTouched = true;
  });
  listen(['pointerup', 'pointercancel', 'mouseup'], () => {
    clearTimeout(end);
    end = setTimeout(lifted);
  });
}

/** Follows a value, but not under a finger: what changes the place of other things waits until it has lifted. */
export function useStill<Value>(value: Value) {
  const [still, setStill] = useState(value);
  useLayoutEffect(() => {
    const follow = () => setStill(value);
    if (!isTouched) return follow();
    waiting.add(follow);
    return () => void waiting.delete(follow);
  }, [value]);
  return still;
}
