import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FadingProps } from './Fading';
import { motion } from './theme';

/** Fades without any script, which is busy with what comes next. */
export function Fading({ visible, style, children }: FadingProps) {
  const [drawn, setDrawn] = useState(visible);
  const view = useRef<ComponentRef<typeof View>>(null);
  if (visible && !drawn) setDrawn(true);
  useLayoutEffect(() => {
    if (!drawn) return;
    // It begins at what the fade before has come to, and stays where it ends.
    const fade = (view.current as unknown as HTMLElement).animate(
      { opacity: visible ? 1 : 0 },
      { duration: motion.calm, easing: 'cubic-bezier(.2,.8,.2,1)', fill: 'forwards' },
    );
    if (!visible) fade.onfinish = () => setDrawn(false);
    return () => {
      fade.onfinish = null;
    };
  }, [visible, drawn]);
  return (
    drawn && (
      <View ref={view} style={[style, styles.away]}>
        {children}
      </View>
    )
  );
}

const styles = StyleSheet.create({ away: { opacity: 0 } });
