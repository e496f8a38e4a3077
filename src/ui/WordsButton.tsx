import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { WordsOrRing } from './PrimaryButton';
import { TapArea } from './TapArea';
import { type TapProps, tapHeight } from './tap';
import { size, type TypeName, tone } from './theme';

interface Props extends Omit<TapProps, 'content' | 'children' | 'style'> {
  content: string;
  type?: TypeName;
  color?: string;
  /** A ring takes the place of the words. */
  busy?: boolean;
  /** Stands at the left of the column, as text does. */
  isText?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Words that can be tapped: the quietest button, and the way to more. */
export const WordsButton = ({
  content,
  type = 'b14',
  color = tone.deep,
  busy,
  disabled,
  isText,
  style,
  ...rest
}: Props) => (
  <TapArea
    {...rest}
    label={rest.label ?? content}
    disabled={disabled || busy}
    aria-busy={busy}
    style={(pressed) => [styles.button, isText && styles.left, pressed && styles.pressed, style]}
  >
    <WordsOrRing busy={busy} color={color}>
      <AppText
        type={type}
        style={[
          !isText && styles.words,
          disabled ? (color === tone.white ? styles.offOnBlue : styles.off) : [styles.link, { color }],
        ]}
      >
        {content}
      </AppText>
    </WordsOrRing>
  </TapArea>
);

const styles = StyleSheet.create({
  button: { minHeight: Math.max(tapHeight, size(48)), alignItems: 'center', justifyContent: 'center' },
  left: { alignSelf: 'flex-start', alignItems: 'flex-start' },
  pressed: { opacity: 0.5 },
  words: { textAlign: 'center' },
  off: { color: tone.faint },
  offOnBlue: { color: tone.white, opacity: 0.5 },
  /** A browser draws the line thin and a little below; a phone does so by itself. */
  link: { textDecorationLine: 'underline', textDecorationThickness: 1, textUnderlineOffset: 3 } as TextStyle,
});
