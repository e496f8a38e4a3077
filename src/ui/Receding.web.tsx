import { StyleSheet, type ViewStyle } from 'react-native';
import { resolve, view } from './classes';
import { wantsNoMotion } from './noMotion';
import type { RecedingProps } from './Receding';
import { motion } from './theme';

/** Moves without any script, which is busy with the scrolling. */
export function Receding({ away, opacity, scale = 1, inert, style, children }: RecedingProps) {
  const [className, own] = resolve([
    view,
    !wantsNoMotion() && styles.moves,
    style,
    away && { opacity, transform: [{ scale }] },
  ]);
  return (
    <div inert={inert} className={className} style={own}>
      {children}
    </div>
  );
}

const styles = StyleSheet.create({
  moves: {
    transitionProperty: 'opacity, transform',
    transitionDuration: `${motion.calm}ms`,
    transitionTimingFunction: 'cubic-bezier(.4,0,.2,1)',
  } as ViewStyle,
});
