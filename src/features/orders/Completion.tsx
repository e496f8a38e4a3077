import dayjs, { type Dayjs } from 'dayjs';
import { thaiClock } from '@/shared/dates';
import 'dayjs/locale/th';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { textTable } from '@/shared/textTable';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { SettingsButton } from '@/ui/home/TopPanelButtons';
import { useReceiptSeen } from '@/ui/order/useReceiptSeen';
import { ReceiptPage } from '@/ui/ReceiptPage';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  at: ['AT', 'เวลา'],
  ok: ['Ok', 'ตกลง'],
});

/** "5th Mar 2024": the Thai day has no ending. */
function spoken(now: Dayjs, isThai: boolean) {
  const day = now.date();
  const ending = day % 100 > 10 && day % 100 < 14 ? 'th' : (['th', 'st', 'nd', 'rd'][day % 10] ?? 'th');
  return `${day}${isThai ? '' : ending} ${now.locale(isThai ? 'th' : 'en').format('MMM YYYY')}`;
}

interface Props {
  title: string;
  /** What it is known by: the label and the number. */
  reference?: string;
  message: string;
  /** The date in words, and the time of a clock with hands. */
  isSpoken?: boolean;
  details?: ComponentProps<typeof ReceiptPage>['details'];
  onDone: () => void;
}

/** The end of something that was asked for: it is settled, and here is its number. */
export function Completion({ title, reference, message, isSpoken, details, onDone }: Props) {
  const t = useText();
  useReceiptSeen();
  const [now] = useState(() => dayjs(thaiClock()));
  const isThai = useLanguage() === 'thai';
  const [date, time] = isSpoken
    ? [spoken(now, isThai), now.format('hh:mm:ss')]
    : [now.format('DD-MM-YYYY'), now.format('HH:mm:ss')];
  return (
    <ReceiptPage
      title={title}
      end={<SettingsButton white />}
      details={details}
      action={{ content: t(texts.ok), onPress: onDone }}
    >
      {reference && <AppText type="b14">{reference}</AppText>}
      <AppText type="t14" style={styles.date}>
        {`${date} ${t(texts.at)} ${time}`}
      </AppText>
      <AppText type="t14">{message}</AppText>
    </ReceiptPage>
  );
}

const styles = StyleSheet.create({ date: { marginBottom: size(16), color: tone.grey } });
