/*
 * Draws one model portfolio as a ring, with its expected return as a range and its volatility
 * written in the hole. It fetches nothing: the caller passes the chart data of an allocation
 * record, and the parts and their colors go to the ring as they are.
 */
import { StyleSheet } from 'react-native';
import type { AllocationRecord } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Donut } from '@/ui/Donut';
import { size, tone } from '@/ui/theme';

const texts = textTable({
  expected: ['Expected Return', 'อัตราผลตอบแทนคาดการณ์'],
  volatility: ['Return Volatility', 'Return Volatility'],
});

/**
 * Exported because the page hands the same measures to its loading skeleton, so the ring doesn't
 * change size when the data arrives.
 */
export const expectedReturnRing = { width: size(288), band: size(48) };

/** A model portfolio: its parts as a ring, and in the hole what it may earn. */
export function ExpectedReturnChart({ data }: { data: AllocationRecord['chartData'] }) {
  const t = useText();
  return (
    <Donut parts={data.chart} colors={data.color} {...expectedReturnRing}>
      <AppText type="b12" style={styles.words}>
        {t(texts.expected)}
      </AppText>
      <AppText type="b16" style={styles.figure}>
        {`${data.min_expected_return}% - ${data.max_expected_return}%`}
      </AppText>
      <AppText type="t10" style={styles.second}>
        {t(texts.volatility)}
      </AppText>
      <AppText type="b12" style={styles.figure}>{`${data.return_volatility}%`}</AppText>
    </Donut>
  );
}

const styles = StyleSheet.create({
  words: { textAlign: 'center' },
  figure: { color: tone.blue },
  second: { marginTop: size(8) },
});
