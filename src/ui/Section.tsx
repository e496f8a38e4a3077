import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { Ring } from './Ring';
import { TapArea } from './TapArea';
import { radius, size, tone } from './theme';
import { useSlide } from './useSlide';
import { useUnfolding } from './useUnfolding';

interface Props {
  title: string;
  note?: string;
  icon?: ReactNode;
  /** Takes the place of icon, title and note. */
  head?: ReactNode;
  /** Whether it begins open. */
  open?: boolean;
  /** Whether it is open, where its list decides. */
  isOpen?: boolean;
  onChange?: (open: boolean) => void;
  /** A ring takes the place of the arrow. */
  busy?: boolean;
  /** A white card of its own, as in a list of orders. */
  card?: boolean;
  children: ReactNode;
}

/** A title that opens what belongs to it, and turns its arrow down. What is closed isn't drawn. */
export function Section({
  title,
  note,
  icon,
  head,
  open: begins = false,
  isOpen,
  onChange,
  busy,
  card,
  children,
}: Props) {
  const [own, setOwn] = useState(begins);
  const open = isOpen ?? own;
  const { drawn, unfold } = useUnfolding(open);
  const rotate = useSlide(open ? 1 : 0).interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-90deg'] });
  const toggle = () => {
    setOwn(!open);
    onChange?.(!open);
  };
  return (
    <View style={card && styles.card}>
      <TapArea
        aria-expanded={open}
        often
        onPress={toggle}
        style={(pressed) => [
          styles.head,
          card ? styles.cardHead : [styles.rule, drawn && styles.open],
          pressed && styles.pressed,
        ]}
      >
        {!head && icon}
        <View style={styles.words}>
          {head ?? <AppText type="b16">{title}</AppText>}
          {!head && note && <AppText type="t12">{note}</AppText>}
        </View>
        {busy ? (
          <Ring size={size(24)} />
        ) : (
          <Animated.View style={[!card && styles.edge, { transform: [{ rotate }] }]}>
            <Icon name="left" size={size(24)} color={tone.blue} />
          </Animated.View>
        )}
      </TapArea>
      {unfold(children, card && styles.body)}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.card, backgroundColor: tone.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(16), minHeight: size(56) },
  cardHead: { padding: size(16) },
  rule: { borderBottomWidth: 1, borderBottomColor: tone.line },
  open: { borderBottomColor: 'transparent' },
  pressed: { opacity: 0.5 },
  words: { flex: 1 },
  /** The line of the arrow, not its box, ends at the column. */
  edge: { marginRight: size(-4) },
  body: {
    marginHorizontal: size(16),
    paddingVertical: size(16),
    borderTopWidth: 1,
    borderTopColor: tone.line,
  },
});
