import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { AppText } from '../AppText';
import { isPad, tone, widthPercentageToDP } from '../theme';

/** What each choice may gain and lose, in percent. */
const scenarios = [
  { gain: 2.5, loss: 0 },
  { gain: 7, loss: 1 },
  { gain: 15, loss: 5 },
  { gain: 25, loss: 15 },
];

/** The drawing is 272 wide, a column 68, a percent 6 high. */
const column = 68;
const zero = 184;
const height = (percent: number) => percent * 6;

/** A strip folded down its middle: the side in the shade behind, the lit one over its left half. */
const strip = (index: number, y: number, high: number, [shade, lit]: readonly [string, string]) => {
  const x = index * column + 18;
  return [
    { fill: shade, d: `M${x} ${y}l16 4 16-4v${high}l-16 4-16-4z` },
    { fill: lit, d: `M${x} ${y}l16 4v${high}l-16-4z` },
  ];
};

const strips = scenarios.flatMap(({ gain, loss }, index) => [
  ...strip(index, zero - height(gain), height(gain), [tone.gainRead, tone.gain]),
  ...(loss ? strip(index, zero, height(loss), ['#C3000E', '#F73D4A']) : []),
]);

const labels = scenarios.flatMap(({ gain, loss }, index) => [
  { index, top: zero - height(gain) - 28, text: `+${gain}%`, color: tone.gainRead },
  { index, top: zero + height(loss) + 8, text: loss ? `−${loss}%` : '0%', color: loss ? tone.loss : tone.grey },
  { index, top: 312, text: `${index + 1}`, color: tone.grey },
]);

/** The four pairs of gain and loss that the risk assessment lets an investor choose from. */
export function ScenarioChart({ width = widthPercentageToDP(isPad ? 40 : 70) }: { width?: number }) {
  const scale = width / (4 * column);
  return (
    <View style={{ width, height: 336 * scale }}>
      <Svg width={width} height={336 * scale} viewBox="0 0 272 336" aria-hidden>
        <Path stroke={tone.border} d={`M0 ${zero + 2}h272`} />
        {strips.map(({ fill, d }) => (
          <Path key={d} fill={fill} d={d} />
        ))}
      </Svg>
      {labels.map(({ index, top, text, color }) => (
        <AppText
          key={`${index} ${top}`}
          type="b14"
          style={[styles.label, { top: top * scale, left: index * column * scale, width: column * scale, color }]}
        >
          {text}
        </AppText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ label: { position: 'absolute', textAlign: 'center' } });
