import { StyleSheet, View } from 'react-native';
import Code from 'react-native-qrcode-svg';
import { Logo } from '@/ui/pictures/Logo';
import { radius, tone } from '@/ui/theme';

interface Props {
  value: string;
  size: number;
  /** Of the company's mark in its middle. The code can be read all the same. */
  mark: number;
}

/** A code for any bank's app, on white. */
export const QrCode = ({ value, size, mark }: Props) => (
  <View style={styles.ground}>
    <Code value={value} size={size} ecl="H" color={tone.ink} backgroundColor={tone.white} />
    <View style={[styles.mark, { width: mark, height: mark }]}>
      <Logo size={mark * 0.8} />
    </View>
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
