import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { TapCard } from '../TapCard';
import { size, tone } from '../theme';

interface Props {
  title: string;
  text: string;
  /** Stands below the text. */
  more?: string;
  /** What belongs to it, below a line. */
  below?: readonly string[];
  /** Chosen, or settled. */
  isOn?: boolean;
  /** What stands before the title: a bare tick can't be taken off again. */
  sign?: 'tick' | 'box' | 'dot';
  /** Whether the box is ticked, where that is not the same as `isOn`. */
  isTicked?: boolean;
  onPress?: () => void;
}

const signs = { tick: ['tick', 'tick'], box: ['box', 'ticked'] } as const;
const roles = { box: 'checkbox', dot: 'radio' } as const;

/** An account of the earlier systems, or a way to reach its owner: to choose, or only to read. */
export function EarlierCard({ title, text, more, below = [], isOn = false, sign, isTicked = isOn, onPress }: Props) {
  const color = isOn ? tone.white : tone.blue;
  const choice = onPress && sign && sign !== 'tick' ? { role: roles[sign], 'aria-checked': isTicked } : {};
  return (
    <TapCard {...choice} backgroundColor={isOn ? tone.deep : 'white'} onPress={onPress} style={styles.card}>
      {sign === 'dot' && (
        <View style={[styles.ring, { borderColor: color }]}>{isOn && <View style={styles.dot} />}</View>
      )}
      {sign && sign !== 'dot' && (
        <View style={styles.sign}>
          <Icon name={signs[sign][isTicked ? 1 : 0]} size={size(24)} color={color} />
        </View>
      )}
      <View style={styles.words}>
        <AppText type="b18" style={{ color }}>
          {title}
        </AppText>
        {[text, more].map(
          (line) =>
            line !== undefined && (
              <AppText key={line} type="t14" style={{ color }}>
                {line}
              </AppText>
            ),
        )}
        {below.length > 0 && <View style={styles.line} />}
        {below.map((line) => (
          <AppText key={line} type="t14" style={{ color }}>
            {line}
          </AppText>
        ))}
      </View>
    </TapCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: size(8), padding: size(24) },
  /** The line of the box, not its edge, stands at the column. */
  sign: { marginLeft: size(-3) },
  ring: {
    width: size(20),
    height: size(20),
    marginTop: size(3),
    borderWidth: 2,
    borderRadius: size(10),
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: size(10), height: size(10), borderRadius: size(5), backgroundColor: tone.white },
  words: { flex: 1, gap: size(8) },
  line: { height: 1, marginVertical: size(8), backgroundColor: tone.line },
});
