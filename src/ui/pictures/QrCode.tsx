import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Code from 'react-native-qrcode-svg';
import { radius, tone } from '../theme';
import { Logo } from './Logo';

interface Props {
  value: string;
  size: number;
  /** Of the mark in its middle. The code can be read all the same. */
  mark: number;
  /** Takes the place of the company's mark. */
  children?: ReactNode;
}

/** A code for somebody else's scanner, on white. */
export const QrCode = ({ value, size, mark, children }: Props) => (
  <View style={styles.ground}>
    <Code value={value} size={size} ecl="H" color={tone.ink} backgroundColor={tone.white} />
    <View style={[styles.mark, { width: mark, height: mark }]}>{children ?? <Logo size={mark * 0.8} />}</View>
  </View>
);

const styles = StyleSheet.create({
  ground: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    borderRadius: radius.card,
    backgroundColor: tone.white,
  },
  mark: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.field,
    backgroundColor: tone.white,
  },
});
