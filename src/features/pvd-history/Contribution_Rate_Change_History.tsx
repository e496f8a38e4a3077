/*
 * Lists the changes of the contribution rate through the shared `OrderHistory`, which gets the
 * area to show and two facts for each order: the day, and the old rate beside the new one. Opening
 * an entry hands the whole order to the detail page, together with the origin this page was opened
 * with, so that leaving can still depend on it there.
 */
import { StyleSheet, View } from 'react-native';
import { push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { dayInDigits } from '@/shared/dates';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { OrderHistory } from '@/ui/pvd/OrderHistory';
import { size, tone } from '@/ui/theme';
import { inPercent, leaveHistory, type Origin } from './rateHistory';

const texts = textTable({
  title: ['Contribution Rate Change History', 'ประวัติการเปลี่ยนอัตราเงินสะสม'],
  date: ['Transaction Date', 'วันที่ดำเนินการ'],
  rate: ['Contribution Rate', 'อัตราเงินสะสม'],
});

/** The changes of what the member pays in. The page of one change lists its own facts. */
export default function Contribution_Rate_Change_History({ route: { params } }: PageProps<Origin>) {
  const t = useText();
  // The page can be opened without params, as the history menu does; both values are then
  // undefined.
  const { fromPage, otherData } = params ?? {};
  return (
    <OrderHistory
      title={texts.title}
      area="contributionRate"
      facts={({ transDate, currentRate, newRate }) => [
        [t(texts.date), dayInDigits(transDate)],
        [t(texts.rate), <Change key="rate" from={inPercent(currentRate)} to={inPercent(newRate)} />],
      ]}
      onOpen={(param) => push('Contribution_Rate_Change_History_Detail', { param, fromPage, otherData })}
      onLeave={leaveHistory(fromPage)}
    />
  );
}

/**
 * Grey marks the rate that was, the deep tone the one that replaces it. Both arrive as finished
 * text.
 */
const Change = ({ from, to }: { from: string; to: string }) => (
  <View style={styles.change}>
    <AppText type="b16" style={{ color: tone.grey }}>
      {from}
    </AppText>
    <Icon name="arrow" size={size(16)} color={tone.grey} />
    <AppText type="b16" style={{ color: tone.deep }}>
      {to}
    </AppText>
  </View>
);

const styles = StyleSheet.create({ change: { flexDirection: 'row', alignItems: 'center', gap: size(8) } });
