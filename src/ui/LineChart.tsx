import { type ComponentRef, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { AppText } from './AppText';
import { gridValues } from './chartGrid';
import { TapArea } from './TapArea';
import { screenWidth, shadow, size, tone, widthPercentageToDP } from './theme';

/** Daily values stand closer than a finger or a date is wide. */
const apart = { marks: size(24), dates: size(96) };
const margin = { vertical: size(10), end: size(5) };
const tooltip = { height: size(38), width: size(57) };
/** Long figures have a wider box. */
const boxWidth = (value: string) => Math.max(tooltip.width, size(16 + 8 * value.length));

/** "11-2026" */
const monthOf = ({ date }: ChartPoint) => date.replace(/^(\d+)-(\d+).*$/, '$2-$1');

export interface ChartPoint {
  /** "2026-12-24" */
  date: string;
  value: number;
}

interface Props {
  points: readonly ChartPoint[];
  /** With the months below the lines. A low chart has no bar: there a stroke alone leads to the older values. */
  low?: number;
  /** How the values are written, and the round ones beside the lines. */
  format?: (value: number) => string;
  formatRound?: (value: string) => string;
}

/** Below the lines there is room for the months. */
const monthsHeight = size(30);

/** Values day by day. One that nobody knows is left out. */
export function LineChart({ points, ...rest }: Props) {
  const known = points.filter(({ date, value }) => date && Number.isFinite(value));
  return known.length > 0 && <Lines {...rest} points={known} />;
}

/** The newest show first; the others come by a stroke, or by the bar below. */
function Lines({ points, low, format = String, formatRound = String }: Props) {
  const height = low ? low - monthsHeight : size(270);
  const values = points.map(({ value }) => value);
  const last = values.length - 1;
  const alone = last === 0;
  const [chosen, choose] = useState<number>();
  // Only what shows and a screen on either side is drawn: a long history would be too wide for one picture.
  const [screen, setScreen] = useState(0);
  const [viewport, setViewport] = useState(screenWidth);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const scrolled = useRef(new Animated.Value(0)).current;

  const grid = gridValues(values);
  const { from, to } = grid;
  const labels = grid.labels.map(formatRound);
  const axisWidth = size(8 + 7 * Math.max(...labels.map((label) => label.length)));
  const y = (value: number) => margin.vertical + ((to - value) / (to - from)) * (height - 2 * margin.vertical);

  const width = Math.min(values.length * widthPercentageToDP(20), widthPercentageToDP(2200));
  const step = alone ? width : (width - 2 * margin.end) / last;
  const x = (index: number) => (alone ? width / 2 : margin.end + index * step);

  const [markEach, dateEach] = [apart.marks, apart.dates].map((room) => Math.max(1, Math.ceil(room / step))) as [
    number,
    number,
  ];

  const reach = step * markEach;
  const left = Math.max(0, screen - 1) * screenWidth;
  const first = Math.max(0, Math.floor(left / step) - 1);
  const drawn = values.map((value, index) => ({ index, value, x: x(index), y: y(value) }));
  const near = drawn.slice(first, Math.ceil((left + 3 * screenWidth) / step) + 2);
  const line = (lower = 0) =>
    near.map((point, index) => `${index ? 'L' : 'M'}${point.x - left} ${point.y + lower}`).join('') +
    // One point alone is a dot.
    (alone ? 'h0' : '');
  const marked = near.filter(({ index }) => index > 0 && index < last && index % markEach === 0);
  const open = marked.find(({ index }) => index === chosen);

  const moveTo = ({ nativeEvent }: GestureResponderEvent) => {
    const track = viewport + axisWidth;
    scroller.current?.scrollTo({ x: (nativeEvent.locationX / track) * width - viewport / 2, animated: false });
  };

  return (
    <>
      <View style={{ height: height + monthsHeight }}>
        {labels.map((label, index) => (
          <View
            key={label}
            style={[styles.value, { top: y(from + ((to - from) * index) / (labels.length - 1)) - size(8) }]}
          >
            <AppText type="t12" style={{ width: axisWidth, color: tone.grey }}>
              {label}
            </AppText>
            <View style={styles.line} />
          </View>
        ))}
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={1}
          style={{ marginLeft: axisWidth }}
          onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
          onLayout={({ nativeEvent }) => setViewport(nativeEvent.layout.width)}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], {
            useNativeDriver: false,
            listener: ({ nativeEvent }: { nativeEvent: { contentOffset?: { x: number } } }) =>
              setScreen(Math.floor((nativeEvent.contentOffset?.x ?? 0) / screenWidth)),
          })}
        >
          <View style={{ width }}>
            <Svg
              width={Math.min(3 * screenWidth, width - left)}
              height={height}
              style={{ marginLeft: left }}
              aria-hidden
            >
              <Path d={line(2)} {...stroke} stroke="rgba(0,0,0,0.1)" strokeWidth={4} />
              <Path d={line()} {...stroke} strokeWidth={alone ? 6 : 2} />
              {open && <TooltipShape x={open.x - left} y={open.y} width={boxWidth(format(open.value))} />}
              {marked.map((point) => (
                <Circle key={point.index} cx={point.x - left} cy={point.y} r={5} {...stroke} fill={tone.white} />
              ))}
            </Svg>
            {open && (
              <View style={[styles.tooltip, { left: open.x - size(50), top: boxTop(open.y) }]}>
                <AppText type="b14">{format(open.value)}</AppText>
              </View>
            )}
            {near.map(({ index, x }) => {
              const point = points[index];
              const before = points[index - dateEach];
              return (
                point &&
                index % dateEach === 0 &&
                !(before && monthOf(before) === monthOf(point)) && (
                  <AppText
                    key={index}
                    type="t12"
                    style={[
                      styles.date,
                      { top: height + size(10), left: Math.max(0, Math.min(x - size(28), width - size(56))) },
                    ]}
                  >
                    {monthOf(point)}
                  </AppText>
                )
              );
            })}
            {marked.map(({ index, x }) => (
              <TapArea
                key={index}
                label={`${format(values[index] ?? 0)}, ${points[index]?.date}`}
                often
                onPress={() => choose(index)}
                style={[styles.touch, { left: x - reach / 2, width: reach, height }]}
              />
            ))}
          </View>
        </ScrollView>
      </View>
      {!low && width > viewport && (
        <View
          aria-hidden
          style={styles.track}
          onStartShouldSetResponder={() => true}
          onResponderGrant={moveTo}
          onResponderMove={moveTo}
        >
          <Animated.View
            style={[
              styles.thumb,
              {
                width: `${(viewport / width) * 100}%`,
                left: scrolled.interpolate({ inputRange: [0, width], outputRange: ['0%', '100%'] }),
              },
            ]}
          />
        </View>
      )}
    </>
  );
}

const stroke = {
  stroke: tone.blue,
  strokeWidth: 2,
  strokeLinejoin: 'round',
  strokeLinecap: 'round',
  fill: 'none',
} as const;

/** The box stands above its point, or below it where there is no room. */
const isBelow = (y: number) => tooltip.height * 1.75 > y + margin.vertical;
const boxTop = (y: number) => (isBelow(y) ? y + tooltip.height / 2 : y - tooltip.height * 1.5);

/** The box and the corner with which it points, as one shape with a soft edge. */
function TooltipShape({ x, y, width }: { x: number; y: number; width: number }) {
  const round = 5;
  const side = width / 2 - round;
  const near = tooltip.height / 2;
  const way = isBelow(y) ? 1 : -1;
  const sweep = isBelow(y) ? 1 : 0;
  const arc = (dx: number, dy: number) => `a${round} ${round} 0 0 ${sweep} ${dx} ${dy * way}`;
  const shape = [
    `M${x} ${y}l${side} ${near * way}`,
    arc(round, round),
    `v${(tooltip.height - 2 * round) * way}`,
    arc(-round, round),
    `h${-2 * side}`,
    arc(-round, -round),
    `v${-(tooltip.height - 2 * round) * way}`,
    arc(round, -round),
    'z',
  ].join('');
  return (
    <>
      <Path d={shape} fill="none" stroke="rgba(26,22,51,0.04)" strokeWidth={6} strokeLinejoin="round" />
      <Path d={shape} fill="none" stroke="rgba(26,22,51,0.06)" strokeWidth={3} strokeLinejoin="round" />
      <Path d={shape} fill="rgba(255,255,255,0.9)" />
    </>
  );
}

const styles = StyleSheet.create({
  value: { position: 'absolute', left: 0, right: 0, height: size(16), flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 1, backgroundColor: tone.line },
  date: { position: 'absolute', width: size(56), textAlign: 'center', color: tone.grey },
  touch: { position: 'absolute', top: 0 },
  tooltip: {
    position: 'absolute',
    width: size(100),
    height: tooltip.height,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  track: { height: size(10), marginVertical: size(20), borderRadius: size(5), backgroundColor: '#C8C8C8' },
  thumb: {
    height: size(10),
    borderRadius: size(5),
    backgroundColor: tone.white,
    pointerEvents: 'none',
    ...shadow.knob,
  },
});
