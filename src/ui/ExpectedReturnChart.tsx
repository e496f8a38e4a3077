import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import type { AllocationRecord } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { size, tone } from './theme';

const texts = textTable({
  expected: ['Expected Return', 'อัตราผลตอบแทนคาดการณ์'],
  volatility: ['Return Volatility', 'Return Volatility'],
});

/** The ring runs through the middle of its band, in a drawing 350 wide. */
const middle = 137.5;
const band = 75;

/** A model portfolio: its parts as a ring, and in the hole what it may earn. */
export function ExpectedReturnChart({ data }: { data: AllocationRecord['chartData'] }) {
  const t = useText();
  const whole = data.chart.reduce((sum, { y }) => sum + y, 0);
  let before = 0;
  const parts = data.chart.map(({ x, y }, index) => {
    const start = before;
    before += y / whole;
    return { x, share: y / whole, start, color: data.color[index] };
  });
  const length = 2 * Math.PI * middle;
  return (
    <View style={styles.chart}>
      <Svg width={size(288)} height={size(288)} viewBox="0 0 350 350" style={StyleSheet.absoluteFill} aria-hidden>
        {parts.map(({ x, share, start, color }) => (
          <Circle
            key={x}
            cx={175}
            cy={175}
            r={middle}
            fill="none"
            stroke={color}
            strokeWidth={band}
            strokeDasharray={`${share * length} ${length}`}
            transform={`rotate(${start * 360 - 90} 175 175)`}
          />
        ))}
      </Svg>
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
    </View>
  );
}

const styles = StyleSheet.create({
  chart: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: size(288),
    height: size(288),
    paddingHorizontal: size(72),
  },
  words: { textAlign: 'center' },
  figure: { color: tone.blue },
  second: { marginTop: size(8) },
});
