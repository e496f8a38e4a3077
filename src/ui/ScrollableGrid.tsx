/*
 * Cuts rows into pages, draws each page as a `GridTable`, and slides the row or column of tables
 * so that the current one stands in a framed window. An arrow sets the wanted page; that is
 * clamped to the pages there are, and from the result comes the distance that `useSlide` is given.
 * Sideways this is counted in page widths, up and down in the heights the tables report once laid
 * out. With `riskProfileCalculationMode` nothing slides: all tables stand in the frame without
 * arrows.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { inGroups } from '@/store/tableSelectors';
import { type GridProps, GridTable, tableFrame } from './GridTable';
import { Icon } from './Icon';
import { TapArea } from './TapArea';
import { shadow, size, tone } from './theme';
import { useSlide } from './useSlide';

/**
 * The keys serve three times: for these words, as the icon's name and for the place in `places`. A
 * new direction needs all three.
 */
const texts = {
  left: { english: 'Previous columns', thai: 'คอลัมน์ก่อนหน้า' },
  right: { english: 'More columns', thai: 'คอลัมน์ถัดไป' },
  up: { english: 'Previous rows', thai: 'แถวก่อนหน้า' },
  down: { english: 'More rows', thai: 'แถวถัดไป' },
};

/** Turns the pages of a table. It stands over the edge, where it covers no figure. */
export const GridScrollArrow = ({ direction, onPress }: { direction: keyof typeof texts; onPress: () => void }) => (
  <View style={[styles.place, places[direction]]}>
    <TapArea
      label={useText()(texts[direction])}
      often
      hitSlop={size(10)}
      onPress={onPress}
      style={(pressed) => [styles.arrow, pressed && styles.pressed]}
    >
      <Icon name={direction} size={size(24)} color={tone.blue} />
    </TapArea>
  </View>
);

interface Props<Row extends object> extends GridProps<Row> {
  /** Each page is a table of its own: the pages, or all rows, which `rowsPerFrame` cuts into pages. */
  data: readonly (readonly Row[] | Row)[];
  rowsPerFrame?: number;
  /** The pages lie side by side. */
  horizontal?: boolean;
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** A table in pages, which only its arrows turn. */
export function ScrollableGrid<Row extends object>({ data: given, rowsPerFrame, horizontal, ...grid }: Props<Row>) {
  // A `rowsPerFrame` of 0 counts as none, and `data` must then already be a list of pages.
  const data = rowsPerFrame ? inGroups(given as readonly Row[], rowsPerFrame) : (given as readonly (readonly Row[])[]);
  const { meta, flexMeta = [], topHoldingsMode, riskProfileCalculationMode, firstColumnShadow, minRowHeight } = grid;
  const [wanted, turnTo] = useState(0);
  const [heights, setHeights] = useState<readonly number[]>([]);
  const last = data.length - 1;
  // Clamped at each render, since `data` can shrink under a page chosen earlier: with 3 wanted and
  // two pages left, 1 shows. Without data `last` is -1 and the page stays 0.
  const page = Math.max(0, Math.min(wanted, last));

  // The last page ends where the grid ends: beside or above what it holds, the page before still shows.
  const widths = meta.map((_, column) => (column === 0 ? 1 : (flexMeta[column] ?? 1)));
  const filled = Math.max(0, ...(data[page] ?? []).map((row) => Object.keys(row).length));
  // With column weights 1, 2, 1 and rows of two keys on this page, the share is 3 / 4.
  const share = filled < widths.length ? sum(widths.slice(0, filled)) / sum(widths) : 1;
  const measured = topHoldingsMode ? Math.max(0, ...heights) : heights[0];
  // Until a height is known, 48 for each row of the first page stands in, so the window doesn't
  // start out flat.
  const room = measured || (data[0]?.length ?? 0) * size(48);
  // Sideways, page 1 with a share of 0.75 gives 0.75, so the last quarter of page 0 stays in view.
  // Downwards, heights of 480, 480 and 144 in a room of 480 give 624 for page 2: its end meets the
  // end of the window.
  const shift = useSlide(horizontal ? page && page - 1 + share : Math.max(0, sum(heights.slice(0, page + 1)) - room));

  const tables = data.map((rows, index) => (
    <GridTable
      {...grid}
      // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
      key={index}
      data={rows}
      tableIndex={index}
      currentIndex={page}
      enableFirstRowTitle={(topHoldingsMode || riskProfileCalculationMode) && index === 0}
      firstColumnShadow={firstColumnShadow && (!horizontal || index === 0)}
      rowHeight={grid.rowHeight ?? (horizontal && !minRowHeight ? size(100) : undefined)}
      style={horizontal ? styles.page : topHoldingsMode && { minHeight: room }}
      onLayout={({ nativeEvent: { layout } }) => {
        // Built on `known`, because several tables can report in one pass and none may overwrite
        // another's height.
        if (!horizontal) setHeights((known) => Object.assign([...known], { [index]: layout.height }));
      }}
    />
  ));
  // Stands below the hooks, which must run in the same order at every render.
  if (data.length === 0) return null;
  if (riskProfileCalculationMode) return <View style={styles.window}>{tables}</View>;

  const [before, after] = horizontal ? (['left', 'right'] as const) : (['up', 'down'] as const);
  // The percentage is of the strip's own width, which is one page. Beyond 1 the line goes on: 1.75
  // becomes -175%.
  const translateX = shift.interpolate({ inputRange: [0, 1], outputRange: ['0%', '-100%'] });
  return (
    <View>
      <View style={[styles.window, !horizontal && { height: room + 2 * tableFrame.borderWidth }]}>
        <Animated.View
          style={
            horizontal
              ? [styles.pages, { transform: [{ translateX }] }]
              : { transform: [{ translateY: Animated.multiply(shift, -1) }] }
          }
        >
          {tables}
        </Animated.View>
      </View>
      {page > 0 && <GridScrollArrow direction={before} onPress={() => turnTo(page - 1)} />}
      {page < last && <GridScrollArrow direction={after} onPress={() => turnTo(page + 1)} />}
    </View>
  );
}

/**
 * Of an arrow 30 wide, 18 stand outside the edge and 12 inside.
 */
const over = size(-18);
const places = StyleSheet.create({
  left: { left: over, top: 0, bottom: 0 },
  right: { right: over, top: 0, bottom: 0 },
  up: { top: over, left: 0, right: 0 },
  down: { bottom: over, left: 0, right: 0 },
});

/**
 * `page` must not shrink, or the pages would share one width instead of lying side by side.
 */
const styles = StyleSheet.create({
  window: tableFrame,
  pages: { flexDirection: 'row' },
  page: { flexShrink: 0, width: '100%' },
  place: { position: 'absolute', alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  arrow: {
    width: size(30),
    height: size(30),
    borderRadius: size(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F8F8F8',
    ...shadow.knob,
  },
  pressed: { backgroundColor: tone.sky },
});
