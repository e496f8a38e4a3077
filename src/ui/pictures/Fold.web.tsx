import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { wantsNoMotion } from '../noMotion';
import type { FoldProps } from './Fold';

/** Fades its content in and out without any script. It stands still for whoever wants less motion. */
export function Fold({ delay = 0, least = 0.15, half = 1200, style = StyleSheet.absoluteFill, children }: FoldProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (wantsNoMotion()) return;
    const folding = (view.current as unknown as HTMLElement).animate(
      { opacity: [1, least] },
      { duration: half, delay, easing: 'cubic-bezier(.4,0,.2,1)', iterations: Infinity, direction: 'alternate' },
    );
    return () => folding.cancel();
  }, [delay, least, half]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
