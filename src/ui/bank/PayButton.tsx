import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { payTexts } from '@/shared/texts/pictures';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { evenLines } from '../evenLines';
import { Icon } from '../Icon';
import { radius, size, tone } from '../theme';
import { BankMark } from './BankMark';

const marks = { vud: 'idp6', kasikorn: '004', bangkok: '002', krungthai: '006', thaiQr: undefined };

interface CardProps {
  mark: ReactNode;
  title: string;
  note?: string;
}

/** What a way of paying looks like, as wide as its place. The control around it takes the tap. */
export const PayCard = ({ mark, title, note }: CardProps) => (
  <View style={styles.card}>
    {mark}
    <View style={styles.words}>
      <AppText type="b16">{evenLines(title)}</AppText>
      {note && (
        <AppText type="t12" style={styles.note}>
          {note}
        </AppText>
      )}
    </View>
    <Icon name="right" color={tone.blue} />
  </View>
);

/** The same for a bank, by its name alone. */
export function PayButton({ of }: { of: keyof typeof marks }) {
  const t = useText();
  const mark = marks[of];
  return (
    <PayCard
      mark={mark ? <BankMark of={mark} size={size(40)} /> : <Icon name="qr" size={size(40)} color={tone.press} />}
      title={t(payTexts[of])}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    minHeight: size(64),
    paddingHorizontal: size(16),
    paddingVertical: size(8),
    borderRadius: radius.card,
    backgroundColor: tone.white,
  },
  words: { flex: 1 },
  note: { color: tone.grey },
});
