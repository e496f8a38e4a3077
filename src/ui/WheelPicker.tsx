import { type ComponentRef, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { wantsNoMotion } from './noMotion';
import { moderateScale } from './theme';

export interface Wheel<Value> {
  scrollToIndex: (index: number) => void;
  getSelected: () => Value | undefined;
}

interface Props<Value> {
  /** What the wheel is about. */
  label: string;
  dataSource: readonly Value[];
  selectedIndex?: number;
  /** Called once the wheel stands still on another value. */
  onValueChange?: (value: Value, index: number) => void;
  renderItem?: (value: Value, index: number, isSelected: boolean) => ReactNode;
  itemHeight?: number;
  wrapperHeight?: number;
  wrapperColor?: string;
  style?: ViewStyle;
  ref?: Ref<Wheel<Value>>;
}

/** Still for so long means: the finger, the momentum or the mouse wheel has come to its end. */
const still = 100;

/** Values on a wheel that always comes to rest on one of them. */
export function WheelPicker<Value extends string | number>({
  label,
  dataSource,
  selectedIndex = 0,
  onValueChange,
  renderItem,
  itemHeight = moderateScale(30),
  style,
  wrapperHeight = typeof style?.height === 'number' ? style.height : itemHeight * 5,
  wrapperColor = '#fafafa',
  ref,
}: Props<Value>) {
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const [selected, setSelected] = useState(selectedIndex);
  const moving = useRef({
    offset: 0,
    isHeld: false,
    timer: undefined as ReturnType<typeof setTimeout> | undefined,
  }).current;

  const turnTo = (index: number, animated = !wantsNoMotion()) =>
    view.current?.scrollTo({ y: index * itemHeight, animated });
  const select = (index: number) => {
    const value = dataSource[index];
    if (value === undefined || index === selected) return;
    setSelected(index);
    onValueChange?.(value, index);
  };
  const settle = () => {
    const index = Math.max(0, Math.min(dataSource.length - 1, Math.round(moving.offset / itemHeight)));
    if (Math.abs(index * itemHeight - moving.offset) >= 1) turnTo(index);
    select(index);
  };
  const latest = useRef(settle);
  latest.current = settle;
  const settleSoon = () => {
    clearTimeout(moving.timer);
    if (!moving.isHeld) moving.timer = setTimeout(() => latest.current(), still);
  };
  const hold = (isHeld: boolean) => () => {
    moving.isHeld = isHeld;
    settleSoon();
  };
  const step = (by: number) => {
    const index = Math.max(0, Math.min(dataSource.length - 1, selected + by));
    select(index);
    turnTo(index);
  };

  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => {
      setSelected(index);
      turnTo(index);
    },
    getSelected: () => dataSource[selected],
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: where it starts is said once
  useEffect(() => {
    const start = setTimeout(() => turnTo(selectedIndex, false));
    return () => {
      clearTimeout(start);
      clearTimeout(moving.timer);
    };
  }, []);

  /** A browser scrolls by the arrow keys as well, but by less than one value. */
  const keys = {
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const by = { ArrowUp: -1, ArrowDown: 1 }[event.key];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
  } as object;
  const room = { height: (wrapperHeight - itemHeight) / 2 };
  return (
    <View
      {...keys}
      role="slider"
      aria-label={label}
      aria-valuenow={selected}
      aria-valuemin={0}
      aria-valuemax={dataSource.length - 1}
      aria-valuetext={String(dataSource[selected])}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={[styles.wheel, style, { height: wrapperHeight, backgroundColor: wrapperColor }]}
    >
      <ScrollView
        ref={view}
        tabIndex={-1}
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScrollBeginDrag={hold(true)}
        onScrollEndDrag={hold(false)}
        onScroll={({ nativeEvent }) => {
          moving.offset = nativeEvent.contentOffset.y;
          settleSoon();
        }}
      >
        <View style={room} />
        {dataSource.map((value, index) => (
          <View key={value} style={[styles.item, { height: itemHeight }]}>
            {renderItem ? (
              renderItem(value, index, index === selected)
            ) : (
              <AppText style={{ color: index === selected ? '#333333' : '#999999' }}>{value}</AppText>
            )}
          </View>
        ))}
        <View style={room} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { overflow: 'hidden' },
  item: { alignItems: 'center', justifyContent: 'center' },
});
