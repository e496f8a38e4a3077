import { StyleSheet, View } from 'react-native';
import type { NavPoint } from '@/services/types';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { LineChart } from '../LineChart';
import { Ring } from '../Ring';
import { size, tone } from '../theme';
import { useFelt } from '../useFelt';

const none = {
  english: 'Sorry, but there is no performance data for this fund yet',
  thai: 'ขออภัยยังไม่มีข้อมูลประสิทธิภาพสำหรับกองทุนนี้',
};

interface Props {
  legendTitle: string;
  data?: readonly NavPoint[] | null;
  loading?: boolean;
}

/** A day without its date or its price is left out. */
const asPoints = (history: readonly NavPoint[]) =>
  history.flatMap(({ NAVperUnit: nav, NAV_EffDate: date }) => (nav && date ? { date, value: Number(nav) } : []));

/** What a unit of a fund has been worth. It keeps its height, whether there is something to draw or not. */
export function PerformanceChart({ legendTitle, data, loading }: Props) {
  const t = useText();
  const waits = useFelt(Boolean(loading));
  const points = asPoints(data ?? []);
  if (loading || !points.length) {
    return (
      <View style={[styles.area, styles.middle]}>
        {waits && <Ring size={size(48)} />}
        {!loading && <AppText style={styles.none}>{t(none)}</AppText>}
      </View>
    );
  }
  return (
    <View style={styles.area}>
      <View style={styles.legend}>
        <View style={styles.dot} />
        <AppText type="b14" style={styles.words}>
          {legendTitle}
        </AppText>
      </View>
      <LineChart points={points} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: size(422), justifyContent: 'center' },
  middle: { alignItems: 'center' },
  none: { fontSize: size(22), lineHeight: size(32), textAlign: 'center', color: tone.grey },
  legend: { flexDirection: 'row', gap: size(8), marginBottom: size(16) },
  dot: { width: size(20), height: size(20), marginTop: size(2), borderRadius: size(10), backgroundColor: tone.blue },
  words: { flexShrink: 1 },
});
