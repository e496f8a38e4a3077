/*
 * Draws three filled areas of savings by age, with a dashed line for the needed amounts when
 * inflation counts. Ages run from first to last, amounts from 0 to the top that amountLines gives,
 * and x and y turn both into points of the plot. The paths, the labels and the reading at the
 * cursor all rest on that scale. useChartTouch gives the window of ages in view, from and to; when
 * it changes, paths and age labels move together while the amounts stay put.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { RetirementResult, SeriesPoint } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { size, tone, widthPercentageToDP } from '@/ui/theme';
import { ageTicks, amountLines } from './projection';
import { useChartTouch } from './useChartTouch';
import { useGrowing } from './useGrowing';

const texts = textTable({
  rmf: ['RMF', 'RMF'],
  fund: ['Provident fund', 'กองทุนสำรองเลี้ยงชีพ'],
  after: ['After retirement', 'เงินหลังเกษียณ'],
  needed: ['What you will need', 'เงินที่ต้องมี'],
});

/** In the order in which they are drawn, and how each looks on white. */
const areas = [
  ['lineChartRMF', '#DCF94D', '#B6E6D2', texts.rmf],
  ['lineChartPVD', '#94D8FA', '#BFE8FC', texts.fund],
  ['lineChartEST', '#035FA4', '#689FC8', texts.after],
] as const;
/**
 * Used by the dashed line and by its key, so that the two match.
 */
const red = '#C43A31';

/**
 * From zero to the top amount, without the room above.
 */
const height = size(176);
/**
 * Room to the right of the last age: taken off the width that x uses, but still part of the
 * drawing and of the area that takes touches.
 */
const end = size(8);
/**
 * Room over the top line. It is added in y and taken off again in the cursor's reading.
 */
const above = size(8);

interface Props {
  result: RetirementResult;
  /** Otherwise prices never rise, and the chart doesn't say how much there should be. */
  withInflation: boolean;
}

/** The savings from year to year: how they grow until retirement, what is left of them later, and what there should be. */
export function RetirementProjectionChart({ result, withInflation }: Props) {
  const t = useText();
  const { P_Age_Start, P_Age_End } = result.input;
  const ticks = ageTicks(Number(P_Age_Start), Number(P_Age_End));
  const [first = 0] = ticks;
  // Whichever reaches further: with an end at 83 and a last tick at 85 the axis runs to 85, with a
  // last tick at 80 it runs to 83.
  const last = Math.max(Number(P_Age_End), ticks.at(-1) ?? 0);
  const { labels, to: top } = amountLines(result, withInflation);
  const amounts = labels.map((label) => formatMoney(label, 0));
  // The column for the amounts follows the longest label, by its count of characters: ten of them
  // give 10 + 5.5 × 10 = 65 before size scales it.
  const axis = size(10 + 5.5 * Math.max(...amounts.map((amount) => amount.length)));
  // An estimate for the first render, until onLayout reports the real width.
  const [whole, setWhole] = useState(widthPercentageToDP(88) - size(32));
  const width = whole - axis - end;
  const { from, to, cursor, handlers } = useChartTouch([first, last], width);

  // With only part of the ages in view, the labels are chosen anew from the whole ages inside it:
  // a window from 31.4 to 47.8 asks for ticks between 32 and 47.
  const named = to - from < last - first ? ageTicks(Math.ceil(from), Math.floor(to)) : ticks;

  // With 25 to 85 in view on a width of 300, age 40 lies at 15 / 60 × 300 = 75. Ages outside the
  // window fall below 0 or beyond the width.
  const x = (age: number) => ((age - from) / (to - from)) * width;
  // Counts downwards as SVG does: the top amount lies at above, zero at above + height. The number
  // beside the cursor is this formula turned round, so the two must change together.
  const y = (amount: number) => above + (1 - amount / top) * height;
  // The first point moves the pen (M) and the later ones draw to it (L); no points give an empty
  // path.
  const line = (points: readonly SeriesPoint[]) =>
    points.map((point, index) => `${index ? 'L' : 'M'}${x(point.x).toFixed(1)} ${y(point.y).toFixed(1)}`).join('');
  // Follows the line, drops to zero under its last point, runs back under the first and closes
  // there. Without points there is nothing to close, hence the empty path.
  const area = (points: readonly SeriesPoint[]) => {
    const [left, right] = [points[0], points.at(-1)];
    return left && right ? `${line(points)}L${x(right.x)} ${y(0)}L${x(left.x)} ${y(0)}z` : '';
  };
  // Just the areas take their points from here; the dashed line and the scale of the amounts use
  // the result itself.
  const graph = useGrowing(result.graph);
  // An empty list leaves out both the dashed line and its key.
  const needed = withInflation ? result.graph.lineChartAFRT : [];
  return (
    <View onLayout={({ nativeEvent }) => setWhole(nativeEvent.layout.width)}>
      <View style={styles.chart} aria-hidden>
        {amounts.map((amount, index) => {
          // Placed by index and not by value, so the labels must rise in even steps from 0 to top:
          // of five labels, the second stands at a quarter of top. It takes at least two, or the
          // division is by zero.
          const middle = y((top * index) / (amounts.length - 1));
          return (
            <View key={amount} style={[styles.amount, { top: middle - size(8) }]}>
              <AppText type="t10" numberOfLines={1} style={[styles.label, { width: axis - size(8) }]}>
                {amount}
              </AppText>
              <View style={styles.line} />
            </View>
          );
        })}
        <View style={[styles.plot, { left: axis, width: width + end }]} {...handlers}>
          <Svg width={width + end} height={height + above + 1} style={styles.drawing}>
            {areas.map(([name, color]) => (
              <Path key={name} d={area(graph[name])} fill={color} fillOpacity={0.6} />
            ))}
            {needed.length > 0 && <Path d={line(needed)} stroke={red} strokeDasharray="4" fill="none" />}
          </Svg>
          {cursor && (
            <>
              <View style={[styles.across, { top: cursor.y }]} />
              <View style={[styles.down, { left: cursor.x }]} />
              <AppText
                type="t10"
                style={[styles.read, { right: width + end - cursor.x + 15, top: cursor.y - 10 - size(8) }]}
              >
                {String(Math.max(0, Math.round(top * (1 - (cursor.y - above) / height))))}
              </AppText>
            </>
          )}
        </View>
        {named.map((age) => (
          <AppText key={age} type="t10" style={[styles.age, { left: axis + x(age) - size(16) }]}>
            {String(age)}
          </AppText>
        ))}
      </View>
      <View style={styles.keys}>
        {areas.map(([name, , color, label]) => (
          <Key key={name} mark={{ backgroundColor: color }} label={t(label)} />
        ))}
        {needed.length > 0 && <Key mark={styles.dashes} label={t(texts.needed)} />}
      </View>
    </View>
  );
}

/**
 * The given mark comes after the common style and overrides it: a colour fills the small square,
 * while the dashes flatten it to a border.
 */
const Key = ({ mark, label }: { mark: ViewStyle; label: string }) => (
  <View style={styles.key}>
    <View style={[styles.mark, mark]} />
    <AppText type="t12" style={styles.name}>
      {label}
    </AppText>
  </View>
);

/**
 * What stands in the chart is placed absolutely and gives it no height, so the height is set here:
 * the plot, the room above and size(24) for the ages below. The drawing lets touches through to
 * the plot, which holds the handlers.
 */
const styles = StyleSheet.create({
  chart: { height: height + above + size(24), marginVertical: size(16) },
  amount: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', alignItems: 'center', gap: size(8) },
  /** Small figures can be drawn a little wider than they are measured. */
  label: { paddingRight: 1, textAlign: 'right', color: tone.grey },
  line: { flex: 1, height: 0.8, backgroundColor: tone.border },
  plot: { position: 'absolute', top: 0, height: height + above, touchAction: 'pan-y' } as ViewStyle,
  drawing: { overflow: 'hidden', pointerEvents: 'none' },
  across: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: tone.border, pointerEvents: 'none' },
  down: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: tone.border, pointerEvents: 'none' },
  read: { position: 'absolute', color: tone.grey, pointerEvents: 'none' },
  age: { position: 'absolute', top: height + above + size(8), width: size(32), textAlign: 'center', color: tone.grey },
  keys: { flexDirection: 'row', flexWrap: 'wrap', rowGap: size(8) },
  key: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: size(8) },
  mark: { width: size(13), height: size(13), borderRadius: size(4) },
  dashes: { height: 0, borderRadius: 0, borderTopWidth: 1, borderStyle: 'dashed', borderColor: red },
  name: { flexShrink: 1, color: tone.grey },
});
