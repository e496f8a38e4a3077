import dayjs from 'dayjs';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { SettingsButton } from '@/ui/home/TopPanelButtons';
import { ReceiptPage } from '@/ui/ReceiptPage';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  at: ['AT', 'เวลา'],
  ok: ['Ok', 'ตกลง'],
});

interface Props {
  title: string;
  /** What it is known by: the label and the number. */
  reference?: string;
  message: string;
  details?: ComponentProps<typeof ReceiptPage>['details'];
  onDone: () => void;
}

/** The end of something that was asked for: it is settled, and here is its number. */
export function Completion({ title, reference, message, details, onDone }: Props) {
  const t = useText();
  const [now] = useState(() => dayjs());
  return (
    <ReceiptPage
      title={title}
      end={<SettingsButton white />}
      details={details}
      action={{ content: t(texts.ok), onPress: onDone }}
    >
      {reference && <AppText type="b14">{reference}</AppText>}
      <AppText type="t14" style={styles.date}>
        {`${now.format('DD-MM-YYYY')} ${t(texts.at)} ${now.format('HH:mm:ss')}`}
      </AppText>
      <AppText type="t14">{message}</AppText>
    </ReceiptPage>
  );
}

const styles = StyleSheet.create({ date: { marginBottom: size(16), color: tone.grey } });
