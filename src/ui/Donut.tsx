import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { size, tone } from './theme';

interface Props {
  parts: readonly { x: string | number; y?: number | null }[];
  /** In the order of the parts. */
  colors: readonly string[];
  width: number;
  /** How broad the ring is. */
  band: number;
  /** What stands in the hole. */
  children?: ReactNode;
}

/** An arc of a circle around 0 0, between two shares of the whole turn. */
function arc(radius: number, from: number, to: number) {
  const point = (share: number) => {
    const angle = 2 * Math.PI * (share - 0.25);
    return `${(radius * Math.cos(angle)).toFixed(2)} ${(radius * Math.sin(angle)).toFixed(2)}`;
  };
  return `M${point(from)}A${radius} ${radius} 0 ${to - from > 0.5 ? 1 : 0} 1 ${point(to)}`;
}

/** Parts of a whole as a ring that begins at the top. Without any it is grey; one whose size nobody knows isn't drawn. */
export function Donut({ parts, colors, width, band, children }: Props) {
  // Half a point of air: where the width is no whole number of pixels, the edge would be cut flat.
  const radius = (width - band - 1) / 2;
  const sizes = parts.map(({ y }) => Math.max(Number(y) || 0, 0));
  const whole = sizes.reduce((sum, part) => sum + part, 0);
  const gap = size(2) / (2 * Math.PI * radius);
  // One line for each colour: forty parts are drawn as quickly as four.
  const lines = new Map<string, string>();
  let from = 0;
  sizes.forEach((part, index) => {
    if (part === 0) return;
    const to = from + part / whole;
    // Even the smallest part shows, and one that is all of it closes the ring.
    const end = part === whole ? 0.9999 : Math.max(to - gap, from + gap / 2);
    const color = colors[index] ?? tone.border;
    lines.set(color, (lines.get(color) ?? '') + arc(radius, from, end));
    from = to;
  });
  if (whole === 0) lines.set(tone.off, arc(radius, 0, 0.9999));
  return (
    <View style={[styles.place, { width, height: width, padding: band }]}>
      <Svg
        width={width}
        height={width}
        viewBox={`${-width / 2} ${-width / 2} ${width} ${width}`}
        style={StyleSheet.absoluteFill}
        aria-hidden
      >
        {[...lines].map(([color, d]) => (
          <Path key={color} d={d} stroke={color} strokeWidth={band} fill="none" />
        ))}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
});
