import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import type { Id } from '@/services/types';
import { size, tone } from './theme';

interface Props {
  parts: readonly { x: Id; y: number }[];
  /** In the order of the parts. */
  colors: readonly string[];
  width: number;
  /** How broad the ring is. */
  band: number;
  /** What stands in the hole. */
  children?: ReactNode;
}

/** Parts of a whole as a ring that begins at the top. Without any it is grey. */
export function Donut({ parts, colors, width, band, children }: Props) {
  const radius = (width - band) / 2;
  const length = 2 * Math.PI * radius;
  const drawn = parts.map(({ x, y }, index) => ({ x, y, color: colors[index] })).filter(({ y }) => y > 0);
  const whole = drawn.reduce((sum, { y }) => sum + y, 0);
  const gap = drawn.length > 1 ? size(2) : 0;
  const ring = { cx: width / 2, cy: width / 2, r: radius, fill: 'none', strokeWidth: band };
  let before = 0;
  return (
    <View style={[styles.place, { width, height: width, padding: band }]}>
      <Svg width={width} height={width} style={StyleSheet.absoluteFill} aria-hidden>
        {whole === 0 && <Circle {...ring} stroke={tone.off} />}
        {drawn.map(({ x, y, color = tone.border }) => {
          const turn = (before / whole) * 360 - 90;
          before += y;
          // Even the smallest part shows.
          const arc = Math.max((y / whole) * length - gap, 1);
          return (
            <Circle
              key={x}
              {...ring}
              stroke={color}
              strokeDasharray={`${arc} ${length - arc}`}
              transform={`rotate(${turn} ${width / 2} ${width / 2})`}
            />
          );
        })}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
});
