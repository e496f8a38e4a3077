import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

const holders = new Set<object>();

/** Keeps every list and date picker shut until the answer is called: `useEffect(holdPickers, [])` for a whole page. */
export function holdPickers() {
  const holder = {};
  holders.add(holder);
  return () => void holders.delete(holder);
}

/** React Native lets the role through, but its types don't know it. */
export const listbox = { role: 'listbox' } as object;

/** A list or a date picker: it opens only while no other one is open, and leaves the place free when it goes. */
export function usePicker(onClosed?: () => void) {
  const [isOpen, setOpen] = useState(false);
  const release = useRef<() => void>(undefined);
  const there = useRef(false);
  const closed = useRef(onClosed);
  closed.current = onClosed;

  const open = () => {
    // A field that was measuring its place may have gone meanwhile.
    if (holders.size || !there.current) return false;
    release.current = holdPickers();
    Keyboard.dismiss();
    setOpen(true);
    return true;
  };
  const close = useCallback(() => {
    if (!release.current) return;
    release.current();
    release.current = undefined;
    setOpen(false);
    closed.current?.();
  }, []);

  // A link can open another page over the list.
  const onShow = useIsFocused();
  useEffect(() => {
    if (!onShow) close();
  }, [onShow, close]);
  useEffect(() => {
    there.current = true;
    return () => {
      there.current = false;
      release.current?.();
    };
  }, []);
  return { isOpen, open, close };
}
