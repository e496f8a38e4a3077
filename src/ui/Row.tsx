import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { evenLines } from './evenLines';
import { Icon, type IconName } from './Icon';
import { isDrawn } from './isDrawn';
import { TapArea } from './TapArea';
import { figureLine, size, tone } from './theme';

interface Props {
  icon?: IconName;
  /** Its place in the list, before the words. */
  number?: number;
  /** Stands before the words, in a higher row. It leads somewhere without an arrow. */
  picture?: ReactNode;
  title: string;
  note?: string;
  /** What stands at the right; an arrow where the row leads somewhere. */
  end?: ReactNode;
  onPress?: () => void;
  /** Dimmed, and takes no tap: the note says why. */
  disabled?: boolean;
  /** A rule parts the rows of a list: the last one has none. */
  last?: boolean;
  onBlue?: boolean;
  /** The note says as much as the title, and is as easy to read. */
  roomy?: boolean;
  /** Of the title, where it says something by itself. */
  color?: string;
}

/** A line of a list. */
export function Row({
  icon,
  number,
  picture,
  title,
  note,
  end,
  onPress,
  disabled,
  last,
  onBlue,
  roomy = onBlue,
  color,
}: Props) {
  const [mark, words, small] = onBlue ? [tone.white, tone.white, tone.white] : [tone.blue, tone.ink, tone.grey];
  const arrow = onPress && !picture && (
    <View style={styles.arrow}>
      <Icon name="right" size={size(24)} color={mark} />
    </View>
  );
  const style = [
    styles.row,
    roomy && note ? styles.roomy : null,
    picture ? styles.high : null,
    !last && [styles.rule, onBlue && styles.ruleOnBlue],
    disabled && styles.pressed,
  ];
  const content = (
    <>
      {icon && (
        <View style={icon === 'mobile' && note ? styles.narrow : null}>
          <Icon name={icon} size={size(24)} color={mark} />
        </View>
      )}
      {picture}
      <View style={styles.words}>
        <View style={styles.title}>
          {number !== undefined && (
            <AppText type="t16" style={[styles.number, { color: color ?? words }]}>
              {`${number}.`}
            </AppText>
          )}
          <AppText type="t16" style={[styles.words, { color: color ?? words }]}>
            {number === undefined ? title : evenLines(String(title))}
          </AppText>
        </View>
        {note && (
          <AppText type={roomy ? 't14' : 't12'} style={{ color: small }}>
            {note}
          </AppText>
        )}
      </View>
      {end ?? arrow}
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <TapArea onPress={onPress} disabled={disabled} style={(pressed) => [style, pressed && styles.pressed]}>
      {content}
    </TapArea>
  );
}

/** What is drawn in place of words stands at the right, too. A total is larger; a long name breaks before its label does. */
export type Fact = readonly [label: string, value: ReactNode, kind?: 'total' | 'name'];

interface FactsProps {
  facts: readonly Fact[];
  /** Of a page that shows nothing else. */
  large?: boolean;
}

/** Words left, figures right. */
export const Facts = ({ facts, large }: FactsProps) => (
  <View style={styles.facts}>
    {facts.map(([label, value, kind]) => (
      <View
        key={label}
        style={[
          styles.fact,
          (kind === 'total' || large || isDrawn(value)) && styles.level,
          kind === 'name' && styles.ofName,
        ]}
      >
        <AppText type={large ? 't14' : 't12'} style={[styles.label, kind === 'name' && styles.whole]}>
          {label}
        </AppText>
        {isDrawn(value) ? (
          <View style={styles.drawn}>{value}</View>
        ) : (
          <AppText
            type={kind === 'total' ? (large ? 'b20' : 'b16') : large ? 'b14' : 'b12'}
            style={[figureLine.figure, kind === 'name' && styles.name]}
          >
            {kind === 'name' ? evenLines(String(value ?? '-')) : (value ?? '-')}
          </AppText>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    minHeight: size(56),
    paddingVertical: size(8),
  },
  roomy: { paddingVertical: size(16) },
  high: { minHeight: size(97), paddingVertical: size(16) },
  rule: { borderBottomWidth: 1, borderBottomColor: tone.line },
  ruleOnBlue: { borderBottomColor: 'rgba(255,255,255,0.4)' },
  pressed: { opacity: 0.5 },
  words: { flex: 1 },
  /** The line of an icon, not its box, begins at the column. */
  narrow: { marginHorizontal: size(-6) },
  /** Its line, not its box, ends at the column. */
  arrow: { marginRight: size(-8) },
  /** A second line stands below the words, not below the number. */
  title: { flexDirection: 'row' },
  number: { minWidth: size(20) },
  facts: { gap: size(8) },
  fact: { ...figureLine.line, alignItems: 'flex-start' },
  level: { alignItems: 'center' },
  ofName: { flexWrap: 'nowrap' },
  whole: { flexShrink: 0, flexBasis: 'auto' },
  name: { flexShrink: 1 },
  drawn: { marginLeft: 'auto' },
  label: { ...figureLine.label, color: tone.grey },
});
