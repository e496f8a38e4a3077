import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { thaiClock } from '@/shared/dates';
import { formatDate } from '@/shared/formats';
import { mapRedeem } from '@/shared/texts/orders';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { size, tone } from '@/ui/theme';

interface Props {
  /** The fund that it leaves. */
  from?: string;
  /** The one large figure. */
  amount: string;
  /** Stands small before the figure, or behind it. */
  before?: string;
  behind?: string;
  /** Where it goes. */
  children: ReactNode;
  effectiveDate?: string;
}

/** What moves, where to and on which day. It is ordered today. */
export function OrderSlip({ from, amount, before, behind, children, effectiveDate }: Props) {
  const t = useText();
  const [today] = useState(() => dayjs(thaiClock()).format('DD-MM-YYYY'));
  const small = (words?: string) =>
    words && (
      <AppText type="t14" style={styles.grey}>
        {words}
      </AppText>
    );
  const days = [
    [t(mapRedeem.redeem_orderDate), today],
    [t(mapRedeem.redeem_effectiveDate), formatDate(effectiveDate)],
  ] as const;
  return (
    <Card style={styles.slip}>
      <AppText type="b14" role="heading">
        {from}
      </AppText>
      <View style={styles.amount}>
        {small(before)}
        <AppText type="l30">{amount}</AppText>
        {small(behind)}
      </View>
      <View style={styles.way}>
        <Icon name="fall" size={size(24)} color={tone.blue} />
        <View style={styles.line} />
      </View>
      {children}
      <View style={styles.days}>
        {days.map(([label, day]) => (
          <View key={label} style={styles.day}>
            <AppText type="t14" style={styles.grey}>
              {label}
            </AppText>
            <AppText type="b14">{day}</AppText>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  slip: { paddingVertical: size(24) },
  grey: { color: tone.grey },
  amount: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: size(8) },
  /** The line of the arrow, not its box, stands at the column. */
  way: { flexDirection: 'row', alignItems: 'center', gap: size(8), marginVertical: size(12), marginLeft: size(-5) },
  line: { flex: 1, height: 1, backgroundColor: tone.line },
  days: { gap: size(8), marginTop: size(24), paddingTop: size(24), borderTopWidth: 1, borderTopColor: tone.line },
  day: { flexDirection: 'row', justifyContent: 'space-between', gap: size(16) },
});
