import { type ImageStyle, StyleSheet } from 'react-native';
import { resolve } from '../classes';
import { tone } from '../theme';
import type { BitmapProps } from './Bitmap';

/** The browser's own element: the full component is measured, and drawn three times over, for each picture. */
export function Bitmap({ source, style }: BitmapProps) {
  const [className, own] = resolve([styles.fills, style]);
  return <img alt="" decoding="async" src={source?.uri} className={className} style={own} />;
}

const styles = StyleSheet.create({ fills: { objectFit: 'cover', backgroundColor: tone.sky } as ImageStyle });
