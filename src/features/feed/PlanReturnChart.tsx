/*
 * Draws the parts of a plan as a donut and writes three figures in its middle: the expected
 * return, the range it may fall in and its volatility. The range, the volatility and the parts
 * come from chartData, while the expected return is a prop of its own. All figures pass through
 * one formatter, which turns them to zero when there are no parts.
 */
import { StyleSheet } from 'react-native';
import type { AllocationRecord } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Donut } from '@/ui/Donut';
import { chartColor } from '@/ui/fund/planChartColors';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  expected: ['Expected Return 3Y', 'อัตราผลตอบแทนคาดการณ์ 3 ปี'],
  yearly: ['% Per year', '% ต่อปี'],
  range: ['Expected rate of return', 'โอกาสอัตราผลตอบแทนคาดการณ์'],
  to: ['to', 'ถึง'],
  volatility: ['Return Volatility', 'Return Volatility'],
});

/**
 * Spread into the donut as its props. It is exported, so a change here also reaches whatever
 * imports it.
 */
export const planRing = { width: size(256), band: size(20) };

interface Props {
  chartData: AllocationRecord['chartData'];
  /** Percent a year, over three years. */
  expected?: number | null;
}

/** What a plan is made of, and in the middle what it may earn. Without any parts it is a grey ring of zeros. */
export function PlanReturnChart({ chartData, expected }: Props) {
  const t = useText();
  const { chart, min_expected_return: from, max_expected_return: to, return_volatility: volatility } = chartData;
  // An empty chart makes the bracket false and a missing figure makes it null or undefined; either
  // way 0 is formatted. With parts and a figure of 5.2, 5.2 is formatted.
  const percent = (figure?: number | null) => formatMoney((chart.length > 0 && figure) || 0);
  return (
    <Donut parts={chart} colors={chartColor} {...planRing}>
      <AppText type="t12" style={styles.label}>
        {t(texts.expected)}
      </AppText>
      <AppText type="b20" style={styles.figure}>
        {`${percent(expected)}${t(texts.yearly)}`}
      </AppText>
      <AppText type="t12" style={[styles.label, styles.next]}>
        {t(texts.range)}
      </AppText>
      <AppText type="b14" style={styles.figure}>
        {`${percent(from)}% ${t(texts.to)} ${percent(to)}%`}
      </AppText>
      <AppText type="t10" style={[styles.label, styles.next]}>
        {t(texts.volatility)}
      </AppText>
      <AppText type="b12" style={styles.figure}>{`${percent(volatility)}%`}</AppText>
    </Donut>
  );
}

const styles = StyleSheet.create({
  label: { color: tone.grey },
  next: { marginTop: size(8) },
  figure: { color: tone.blue },
});
