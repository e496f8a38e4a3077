import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { thaiClock } from '@/shared/dates';
import { mapPayment } from '@/shared/texts/payment';
import { useAppDispatch, useText } from '@/store/hooks';
import { removeTransactionDetails } from '@/store/slices/dashboard';
import { AppText } from '@/ui/AppText';
import { ReceiptPage } from '@/ui/ReceiptPage';
import { size, tone } from '@/ui/theme';

const ok = { english: 'Ok', thai: 'ตกลง' };

interface Props {
  title: string;
  texts: readonly string[];
  onPress: () => void;
}

/** A payment that has not been made, or not yet. */
export function Incomplete({ title, texts, onPress }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  const [now] = useState(() => dayjs(thaiClock()));
  useEffect(() => void dispatch(removeTransactionDetails()), [dispatch]);
  return (
    <ReceiptPage title={title} action={{ content: t(ok), onPress }}>
      <AppText type="t14" style={styles.date}>
        {`${now.format('DD-MM-YYYY')} ${t(mapPayment.payment_at)} ${now.format('HH:mm:ss')}`}
      </AppText>
      {texts.map((text) => (
        <AppText key={text} type="t16">
          {text}
        </AppText>
      ))}
    </ReceiptPage>
  );
}

const styles = StyleSheet.create({ date: { marginBottom: size(16), color: tone.grey } });
