import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { SlidingPill } from './SlidingPill';
import { TapArea } from './TapArea';
import { Colors, radius, screenWidth, size, tone } from './theme';

interface Place {
  x: number;
  width: number;
}

interface Props<Value> {
  /** What the parts are about, for a screen reader. */
  label: string;
  parts: readonly { value: Value; label: string; icon?: ReactNode }[];
  value: Value;
  onChange: (value: Value) => void;
  /** Two equal parts, larger than those of a bar. */
  halves?: boolean;
  /** All parts are as wide, whatever they say. */
  even?: boolean;
  /** On blue the chosen part is white. */
  onBlue?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A bar of parts, one of which shows. The pill slides to the one that is tapped. */
export function Segmented<Value extends string | number>({
  label,
  parts,
  value,
  onChange,
  halves,
  even = halves,
  onBlue,
  style,
}: Props<Value>) {
  const [places, setPlaces] = useState<Partial<Record<Value, Place>>>({});
  const place = places[value];
  // The longest words that a small phone has to find room for.
  const face = halves && !(screenWidth < 360 && parts.some(({ label }) => label.length > 18)) ? 'b14' : 'b12';
  const [pill, words, others] = onBlue ? [tone.white, tone.ink, tone.white] : [tone.blue, tone.white, tone.faint];
  return (
    <View
      role="tablist"
      aria-label={label}
      style={[styles.bar, halves && styles.halves, onBlue && styles.onBlue, style]}
    >
      {place && (
        <SlidingPill
          left={place.x}
          width={place.width}
          style={[styles.pill, { backgroundColor: pill }, halves && styles.low]}
        />
      )}
      {parts.map(({ value: part, label, icon }) => (
        <TapArea
          key={part}
          role="tab"
          aria-selected={part === value}
          often
          hitSlop={0}
          onPress={() => onChange(part)}
          onLayout={({ nativeEvent: { layout } }) =>
            setPlaces((known) => ({ ...known, [part]: { x: layout.x, width: layout.width } }))
          }
          style={[styles.part, even && styles.even, part === value && !place && { backgroundColor: pill }]}
        >
          {icon}
          <AppText type={face} numberOfLines={1} style={{ color: part === value ? words : others }}>
            {label}
          </AppText>
        </TapArea>
      ))}
    </View>
  );
}

interface SwitchProps<Kind extends string> {
  label: string;
  /** What each half says, by the word that a tap on it reports. */
  labels: Readonly<Record<Kind, string>>;
  /** The first half shows. */
  detailsSelected: boolean;
  onPress: (kind: Kind) => void;
  /** False where one of them says much more than the other. */
  even?: boolean;
  onBlue?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The two halves over the details of something. */
export function SwitchButton<Kind extends string>({ labels, detailsSelected, onPress, ...rest }: SwitchProps<Kind>) {
  const kinds = Object.keys(labels) as [Kind, Kind];
  const parts = kinds.map((value) => ({ value, label: labels[value] }));
  return <Segmented {...rest} halves parts={parts} value={kinds[detailsSelected ? 0 : 1]} onChange={onPress} />;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: size(40),
    padding: size(4),
    borderRadius: radius.full,
    backgroundColor: tone.white,
  },
  halves: { height: size(48), padding: size(8) },
  onBlue: { backgroundColor: Colors.white03 },
  part: {
    flexDirection: 'row',
    flexGrow: 1,
    flexShrink: 1,
    gap: size(8),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(8),
    borderRadius: radius.full,
  },
  even: { flexBasis: 0 },
  pill: { position: 'absolute', top: size(4), bottom: size(4), borderRadius: radius.full },
  low: { top: size(8), bottom: size(8) },
});
