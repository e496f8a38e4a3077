import dayjs from 'dayjs';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { thaiClock } from '@/shared/dates';
import { formatDate } from '@/shared/formats';
import { mapTopUp } from '@/shared/texts/orders';
import { useLanguage, useText } from '@/store/hooks';
import { AppText } from '../AppText';
import styles from './orderSummaryStyles';

interface Props {
  /** Of the fund. */
  name: string;
  /** Shown as it comes. */
  amount: string | number;
  effectiveDate?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What an order of one fund is about, on blue. It is placed today. */
export function OrderSummary({ name, amount, effectiveDate, containerStyle }: Props) {
  const t = useText();
  const isThai = useLanguage() === 'thai';
  const currency = <AppText style={styles.textDenomination}>{t(mapTopUp.topUp_THB)}</AppText>;
  const dates = [
    [mapTopUp.topUp_orderDate, dayjs(thaiClock()).format('DD-MM-YYYY')],
    [mapTopUp.topUp_effectiveDate, formatDate(effectiveDate)],
  ] as const;
  return (
    <View style={[{ width: '100%' }, containerStyle]}>
      <AppText style={[styles.text, styles.bold, styles.textAlignCenter, styles.marginBottom24]}>{name}</AppText>
      <AppText style={[styles.titleText, styles.textAlignCenter]}>
        {!isThai && <>{currency} </>}
        {amount}
        {isThai && <> {currency}</>}
      </AppText>
      <View style={styles.mainDateContainer}>
        {dates.map(([label, date]) => (
          <View key={label.english} style={styles.dateContainer}>
            <AppText style={styles.text}>{t(label)}</AppText>
            <AppText style={[styles.text, styles.bold]}>{date}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}
