import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useText } from '@/store/hooks';
import type { RowAction } from '@/store/tableSelectors';
import { AppText } from './AppText';
import { TapArea } from './TapArea';
import { radius, size, tone } from './theme';

const waits = { english: 'waiting...', thai: 'ที่รอคอย...' };

type Cell = string | number | RowAction | null | undefined;

export interface GridProps<Row extends object> {
  /** The columns in their order. */
  meta: readonly (keyof Row & string)[];
  /** How wide each column is beside the others. The first always counts 1. */
  flexMeta?: readonly number[];
  /** The first column names the rows. */
  firstColumnShadow?: boolean;
  /** The first row is a white head. */
  hideHorizontalShadow?: boolean;
  /** The columns after the first are centred. */
  topHoldingsMode?: boolean;
  /** All pages stand one under the other, in lighter shades. */
  riskProfileCalculationMode?: boolean;
  /** Without it the rows share the height that there is. */
  rowHeight?: number;
  minRowHeight?: number;
  /** A line above the rows. */
  renderTopHeader?: (onFirstPage: boolean) => ReactNode;
  /** A cell that offers to cancel something was tapped. */
  onCellPress?: (cell: Extract<RowAction, { type: 'cancel' }>, rows: readonly Row[], column: string) => void;
}

interface Props<Row extends object> extends GridProps<Row> {
  data: readonly Row[];
  /** The page of a grid that shows, and the one that this table is. */
  currentIndex?: number;
  tableIndex?: number;
  enableFirstRowTitle?: boolean;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** Around a table: its lightest shade is that of the page. */
export const tableFrame = {
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: tone.line,
  borderRadius: radius.card,
} as const;

const shades = ['rgb(234,235,235)', '#F6F6F7'];
const lightShades = ['#F6F6F7', 'rgb(237,238,238)'];
const nameShades = ['#F5F5F5', tone.white];

/** A small table: every second row has another shade, a cell without a value has none. */
export function GridTable<Row extends object>({
  data,
  meta,
  flexMeta = [],
  firstColumnShadow,
  hideHorizontalShadow = false,
  topHoldingsMode,
  riskProfileCalculationMode,
  rowHeight,
  minRowHeight = size(48),
  renderTopHeader,
  onCellPress,
  currentIndex = 0,
  tableIndex = 0,
  enableFirstRowTitle,
  style,
  onLayout,
}: Props<Row>) {
  const t = useText();
  const shade = (row: number, isName: boolean) => {
    if (isName) return nameShades[(row + Number(hideHorizontalShadow)) % 2];
    if (hideHorizontalShadow && row === 0) return tone.white;
    return (riskProfileCalculationMode ? lightShades : shades)[row % 2];
  };
  const content = (cell: Cell, key: string, isBold: boolean, isCentred: boolean) => {
    if (typeof cell === 'object' && cell?.type === 'cancel') {
      return (
        <TapArea
          hitSlop={size(12)}
          tabIndex={currentIndex === tableIndex ? 0 : -1}
          onPress={onCellPress && (() => onCellPress(cell, data, key))}
          style={(pressed) => pressed && styles.pressed}
        >
          <AppText type="t12" style={styles.cancel}>
            {cell.text}
          </AppText>
        </TapArea>
      );
    }
    return (
      <AppText type={isBold ? 'b12' : 't12'} style={isCentred && styles.centred}>
        {typeof cell === 'object' ? t(waits) : String(cell).trim()}
      </AppText>
    );
  };
  return (
    <View role="table" style={style} onLayout={onLayout}>
      {renderTopHeader?.(currentIndex === 0)}
      {data.map((record, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
        <View key={row} role="row" style={[styles.row, { height: rowHeight, minHeight: minRowHeight }]}>
          {meta.map((key, column) => {
            const cell = record[key] as Cell;
            const isName = Boolean(firstColumnShadow) && column === 0;
            const isHead = Boolean(enableFirstRowTitle) && row === 0;
            const isCorner = hideHorizontalShadow && row + column + currentIndex === 0;
            const isBold =
              isHead ||
              isCorner ||
              ('isBoldText' in record && record.isBoldText === true) ||
              (isName && !topHoldingsMode && !hideHorizontalShadow);
            return (
              <View
                key={key}
                role={isName ? 'rowheader' : isHead ? 'columnheader' : 'cell'}
                style={[
                  styles.cell,
                  { flexGrow: column === 0 ? 1 : (flexMeta[column] ?? 1) },
                  Boolean(cell) && { backgroundColor: shade(row, isName) },
                  isName && styles.name,
                ]}
              >
                {Boolean(cell) && content(cell, key, isBold, Boolean(topHoldingsMode) && column > 0)}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1 },
  cell: {
    flexBasis: 0,
    justifyContent: 'center',
    paddingVertical: size(8),
    paddingLeft: size(16),
    paddingRight: size(8),
  },
  name: { borderRightWidth: 1, borderRightColor: '#CCCCCC' },
  centred: { textAlign: 'center' },
  cancel: { color: tone.loss, textDecorationLine: 'underline' },
  pressed: { opacity: 0.5 },
});
