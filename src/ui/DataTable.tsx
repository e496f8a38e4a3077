import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { TapArea } from './TapArea';
import { radius, shadow, size, tone } from './theme';
import { useSlide } from './useSlide';

const texts = {
  left: { english: 'Previous columns', thai: 'คอลัมน์ก่อนหน้า' },
  right: { english: 'More columns', thai: 'คอลัมน์ถัดไป' },
};

interface ArrowProps {
  direction: keyof typeof texts;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const Arrow = ({ direction, onPress, style }: ArrowProps) => (
  <TapArea
    label={useText()(texts[direction])}
    hitSlop={size(10)}
    onPress={onPress}
    style={(pressed) => [styles.arrow, pressed && styles.pressed, style]}
  >
    <Icon name={direction} size={size(24)} color={tone.blue} />
  </TapArea>
);

interface Props {
  /** The first row names the columns, the first cell of each row names that row. */
  rows: readonly (readonly string[])[];
  /** How many columns show beside the names. */
  beside?: number;
}

/** A small table. The names of its rows stay, the other columns turn by its round arrows. */
export function DataTable({ rows, beside = 2 }: Props) {
  const columns = Math.max(1, (rows[0]?.length ?? 0) - 1);
  const last = Math.max(0, columns - beside);
  const [wanted, turnTo] = useState(0);
  const first = Math.min(wanted, last);
  const translateX = useSlide(first).interpolate({ inputRange: [0, columns], outputRange: ['0%', '-100%'] });
  const track = { width: `${(columns / Math.min(beside, columns)) * 100}%`, transform: [{ translateX }] } as const;
  const names = `${100 / (beside + 1)}%` as const;
  return (
    <View>
      <View role="table" style={styles.table}>
        {rows.map(([name = '', ...cells], row) => (
          <View key={name} role="row" style={[styles.row, row % 2 === 1 && styles.odd]}>
            <View role="rowheader" style={[styles.name, { width: names }, row % 2 === 1 && styles.oddName]}>
              <AppText type="b12">{name}</AppText>
            </View>
            <View style={styles.window}>
              <Animated.View style={[styles.track, track]}>
                {cells.map((value, column) => (
                  <View
                    // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
                    key={column}
                    role={row === 0 ? 'columnheader' : 'cell'}
                    style={[
                      styles.cell,
                      { width: `${100 / columns}%` },
                      first > 0 && column === first && styles.besideArrow,
                    ]}
                  >
                    <AppText type="t12">{value}</AppText>
                  </View>
                ))}
              </Animated.View>
            </View>
          </View>
        ))}
      </View>
      <View style={[styles.arrows, { left: names }]}>
        {first > 0 && <Arrow direction="left" onPress={() => turnTo(Math.max(0, first - beside))} />}
        {first < last && <Arrow direction="right" onPress={() => turnTo(first + beside)} style={styles.right} />}
      </View>
    </View>
  );
}

const cell = { justifyContent: 'center', paddingHorizontal: size(12), paddingVertical: size(8) } as const;

const styles = StyleSheet.create({
  table: { borderRadius: radius.card, overflow: 'hidden' },
  row: { flexDirection: 'row', minHeight: size(64), backgroundColor: 'rgb(234,235,235)' },
  odd: { backgroundColor: '#F6F6F7' },
  cell,
  name: { ...cell, borderRightWidth: 1, borderRightColor: '#CCCCCC', backgroundColor: '#F5F5F5' },
  oddName: { backgroundColor: tone.white },
  window: { flex: 1, overflow: 'hidden' },
  track: { flexGrow: 1, flexDirection: 'row' },
  besideArrow: { paddingLeft: size(44) },
  arrows: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: size(4),
    pointerEvents: 'box-none',
  },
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
  right: { marginLeft: 'auto' },
});
