import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** As long as the second tap of two can take. */
const early = 300;

/** Whoever taps twice on what opens a page or a dialog doesn't mean what has just appeared under the finger. */
export function Settling({ children }: { children: ReactNode }) {
  const [isEarly, setEarly] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setEarly, early, false);
    return () => clearTimeout(timer);
  }, []);
  return <View style={[styles.all, isEarly && styles.early]}>{children}</View>;
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  early: { pointerEvents: 'box-only', userSelect: 'none' },
});
