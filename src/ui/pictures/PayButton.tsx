import { StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { radius, size, tone } from '../theme';
import { BankMark } from './BankMark';
import { payTexts } from './texts';

const marks = { vud: 'idp6', kasikorn: '004', bangkok: '002', krungthai: '006', thaiQr: undefined };

/** What a way of paying looks like, as wide as its place. The control around it takes the tap. */
export function PayButton({ of }: { of: keyof typeof marks }) {
  const t = useText();
  const mark = marks[of];
  return (
    <View style={styles.card}>
      {mark ? <BankMark of={mark} size={size(40)} /> : <Icon name="qr" size={size(40)} color={tone.press} />}
      <AppText type="b16" style={styles.words}>
        {t(payTexts[of])}
      </AppText>
      <Icon name="right" color={tone.blue} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    minHeight: size(64),
    paddingHorizontal: size(16),
    borderRadius: radius.card,
    backgroundColor: tone.white,
  },
  words: { flex: 1 },
});
