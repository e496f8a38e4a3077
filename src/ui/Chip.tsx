import { StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { TapArea } from './TapArea';
import { radius, size, tone } from './theme';

interface Props {
  children: string;
  onPress: () => void;
  /** One of several that can be chosen together; without it the chip is a suggestion with a line around it. */
  chosen?: boolean;
  /** Choosing it ends the choice of another one. */
  one?: boolean;
  /** One of two columns. */
  half?: boolean;
  /** White, where it stands on the page itself. */
  white?: boolean;
}

/** A short word to tap: a filter, or what to search for. */
export const Chip = ({ children, onPress, chosen, one, half, white }: Props) => (
  <TapArea
    role={chosen === undefined ? 'button' : one ? 'radio' : 'checkbox'}
    aria-checked={chosen}
    often={chosen !== undefined}
    hitSlop={size(4)}
    onPress={onPress}
    style={(pressed) => [
      styles.chip,
      half && styles.half,
      white && !chosen && styles.white,
      chosen === undefined && !white && styles.suggestion,
      chosen && styles.chosen,
      pressed && styles.pressed,
    ]}
  >
    <AppText type={half && !one ? 't12' : 't14'} numberOfLines={1} style={{ color: chosen ? tone.blue : tone.grey }}>
      {children}
    </AppText>
  </TapArea>
);

const line = (color: string) => ({ backgroundColor: 'transparent', boxShadow: `inset 0 0 0 1px ${color}` });

const styles = StyleSheet.create({
  chip: {
    height: size(40),
    paddingHorizontal: size(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: tone.page,
  },
  half: { width: '48.75%', paddingHorizontal: size(8) },
  chosen: line(tone.blue),
  white: { backgroundColor: tone.white },
  suggestion: line(tone.border),
  pressed: { backgroundColor: tone.sky },
});
