import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { Box } from './Box';
import { evenLines } from './evenLines';
import { Ring } from './Ring';
import { TapArea } from './TapArea';
import type { TapProps } from './tap';
import { radius, size, tone } from './theme';

/** Fill, what it turns to when pressed, line and words of each kind. On blue pages stand `white` and `clear`. */
const kinds = {
  primary: { fill: tone.press, pressed: tone.night, line: undefined, words: tone.white },
  outline: { fill: 'transparent', pressed: tone.sky, line: tone.deep, words: tone.deep },
  /** Takes something back. */
  undo: { fill: 'transparent', pressed: tone.off, line: tone.loss, words: tone.loss },
  small: { fill: tone.deep, pressed: tone.press, line: undefined, words: tone.white },
  smallOutline: { fill: 'transparent', pressed: tone.sky, line: tone.deep, words: tone.deep },
  white: { fill: tone.white, pressed: tone.sky, line: undefined, words: tone.press },
  clear: { fill: 'transparent', pressed: 'rgba(255,255,255,0.2)', line: tone.white, words: tone.white },
} as const;

/** A ring takes the place of the words, which go on holding it: nothing around them moves. */
export const WordsOrRing = ({ busy, color, children }: { busy?: boolean; color: string; children: ReactNode }) => (
  <Box style={styles.words}>
    <Box style={busy && styles.gone}>{children}</Box>
    {busy && (
      <Box style={styles.ring}>
        <Ring size={size(24)} color={color} />
      </Box>
    )}
  </Box>
);

interface Props extends Omit<TapProps, 'content' | 'children' | 'style'> {
  /** The words, or a drawing with a `label`. */
  content: ReactNode;
  kind?: keyof typeof kinds;
  /** A ring takes the place of the words; the button keeps its size and takes no tap. */
  busy?: boolean;
  /** Drawn as if disabled, but it takes the tap, so that the page can say what is missing. */
  looksOff?: boolean;
  /** Stands at the right end, beside the words in the middle. */
  end?: ReactNode;
  style?: ViewStyle | false;
}

/** The button that moves on, and its quieter kinds. */
export function PrimaryButton({
  content,
  kind = 'primary',
  busy,
  disabled,
  looksOff = disabled,
  end,
  style,
  ...rest
}: Props) {
  const { fill, pressed, line, words } = kinds[kind];
  const isSmall = kind.startsWith('small');
  const color = looksOff ? tone.faint : words;
  return (
    <TapArea
      hitSlop={isSmall ? 0 : undefined}
      {...rest}
      disabled={disabled || busy}
      aria-busy={busy}
      label={rest.label ?? (typeof content === 'string' ? content : undefined)}
      style={(isPressed) => [
        styles.button,
        isSmall && styles.small,
        { backgroundColor: isPressed ? pressed : fill },
        line && { borderWidth: 1, borderColor: line },
        looksOff && { backgroundColor: tone.off, borderColor: tone.off },
        isPressed && styles.pressed,
        style,
      ]}
    >
      <WordsOrRing busy={busy} color={words}>
        {typeof content === 'string' ? (
          <AppText type={isSmall ? 'b14' : 'b16'} style={{ color, textAlign: 'center' }} numberOfLines={2}>
            {evenLines(content)}
          </AppText>
        ) : (
          content
        )}
      </WordsOrRing>
      {end && <Box style={styles.end}>{end}</Box>}
    </TapArea>
  );
}

const styles = StyleSheet.create({
  button: {
    maxWidth: '100%',
    minHeight: size(56),
    paddingHorizontal: size(24),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  small: { minHeight: size(40), paddingHorizontal: size(16) },
  pressed: { transform: [{ scale: 0.98 }] },
  end: { position: 'absolute', right: size(24) },
  words: { flexShrink: 1 },
  gone: { opacity: 0 },
  ring: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
