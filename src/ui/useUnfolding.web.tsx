import { type ComponentRef, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { wantsNoMotion } from './noMotion';
import { motion } from './theme';

/** Opens and closes without any script, which is busy with what it has opened. */
export function useUnfolding(open: boolean) {
  const [before, setBefore] = useState(open);
  const [moving, setMoving] = useState(false);
  const view = useRef<ComponentRef<typeof View>>(null);
  /** Where a move was cut short. */
  const reached = useRef<number>(undefined);
  if (open !== before) {
    setBefore(open);
    setMoving(true);
  }
  useLayoutEffect(() => {
    if (!moving) return;
    const element = view.current as unknown as HTMLElement | null;
    if (!element) return setMoving(false);
    const full = element.scrollHeight;
    const [from, to] = [reached.current ?? (open ? 0 : full), open ? full : 0];
    const move = element.animate(
      { height: [`${from}px`, `${to}px`] },
      { duration: wantsNoMotion() ? 0 : motion.calm, easing: 'cubic-bezier(.4,0,.2,1)', fill: 'forwards' },
    );
    move.onfinish = () => setMoving(false);
    return () => {
      reached.current = move.playState === 'finished' ? undefined : element.offsetHeight;
      move.cancel();
    };
  }, [open, moving]);
  const drawn = open || moving;
  const unfold = (children: ReactNode, style?: ViewStyle | false) =>
    drawn && (
      <View ref={view} style={moving && styles.moving}>
        <View style={style}>{children}</View>
      </View>
    );
  return { drawn, unfold };
}

const styles = StyleSheet.create({ moving: { overflow: 'hidden' } });
