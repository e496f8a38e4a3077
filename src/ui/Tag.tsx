import { StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { Box } from './Box';
import { radius, size, tone } from './theme';

/** Fill and words: what a fund is, how an order stands, then how an application and its papers do. */
const kinds = {
  ipo: [tone.mint, tone.gain],
  pick: [tone.sky, tone.blue],
  category: [tone.off, tone.grey],
  held: [tone.off, tone.blue],
  waits: [tone.risk, tone.white],
  done: [tone.gain, tone.white],
  refused: [tone.loss, tone.white],
  ended: [tone.border, tone.grey],
  pending: ['rgb(255,176,72)', tone.ink],
  approved: ['rgb(63,157,131)', tone.white],
  rejected: ['rgb(236,29,36)', tone.white],
  inReview: [tone.deep, tone.white],
} as const;

/** Tells something in a word. It can't be tapped. */
export function Tag({ kind, children }: { kind: keyof typeof kinds; children: string }) {
  const [backgroundColor, color] = kinds[kind];
  return (
    <Box style={[styles.tag, (kind === 'category' || kind === 'held') && styles.long, { backgroundColor }]}>
      <AppText type="b10" numberOfLines={1} style={{ color }}>
        {children}
      </AppText>
    </Box>
  );
}

const styles = StyleSheet.create({
  tag: {
    height: size(24),
    paddingHorizontal: size(10),
    justifyContent: 'center',
    alignSelf: 'flex-start',
    borderRadius: radius.full,
  },
  /** What a fund is called by can be long: it gives way to the figures beside it. */
  long: { flexShrink: 1 },
});
