import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { Icon } from '@/ui/Icon';
import { TapArea } from '@/ui/TapArea';
import { size, tone } from '@/ui/theme';

interface Props {
  lines: readonly [first: string, second: string];
  /** Both lines stand in the middle of their place. */
  centred?: boolean;
  /** Without it the badge only tells what is being waited for. */
  onPress?: () => void;
}

/** The small pill at the head of a portfolio: the other kind of account that the customer could have. */
export function TopBadge({ lines: [first, second], centred, onPress }: Props) {
  const place = centred && styles.centred;
  const words = (
    <View style={place && styles.column}>
      <AppText numberOfLines={1} style={[styles.words, styles.first, place]}>
        {first}
      </AppText>
      <AppText numberOfLines={1} style={[styles.words, place]}>
        {second}
      </AppText>
    </View>
  );
  if (!onPress) return <View style={[styles.badge, styles.waits]}>{words}</View>;
  return (
    <TapArea
      label={`${first} ${second}`}
      hitSlop={size(8)}
      onPress={onPress}
      style={(pressed) => [styles.badge, pressed && styles.pressed]}
    >
      {words}
      <Icon name="right" size={size(16)} color={tone.white} />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: size(110),
    height: size(32),
    paddingLeft: size(11),
    paddingRight: size(4),
    borderRadius: size(20),
    backgroundColor: tone.blue,
  },
  waits: { justifyContent: 'center', paddingLeft: size(4), backgroundColor: tone.risk },
  column: { flex: 1 },
  centred: { textAlign: 'center' },
  pressed: { backgroundColor: tone.deep },
  words: { color: tone.white, fontWeight: '600', fontSize: size(8), lineHeight: size(10), letterSpacing: -0.15 },
  first: { fontSize: size(9) },
});
