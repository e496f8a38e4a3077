import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { Box } from './Box';
import { evenLines } from './evenLines';
import { screenWidth, size, tone, type } from './theme';

export interface Figure {
  label: string;
  value: ReactNode;
  color?: string;
}

/** How many digits stand in half a row. */
const digits = (screenWidth - size(64)) / 2 / (0.53 * type.b20.fontSize);
/** An amount and its unit stay on one line. */
const amount = /^[\d,.-]+ \S+$/;
const isLong = (value: ReactNode) =>
  typeof value === 'string' && (amount.test(value) ? [value] : value.split(' ')).some((part) => part.length > digits);

/** Small labels above their values, two in a row. A long figure has one of its own: it is never broken. */
export const Figures = ({ figures }: { figures: readonly Figure[] }) => (
  <Box style={styles.figures}>
    {figures.map(({ label, value, color = tone.dark }) => (
      <Box key={label} style={[styles.figure, isLong(value) && styles.long]}>
        <AppText type="t12" style={{ color: tone.grey }}>
          {evenLines(label)}
        </AppText>
        <AppText type="b20" style={{ color }}>
          {value}
        </AppText>
      </Box>
    ))}
  </Box>
);

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: size(16) },
  /** Beside a label of two lines, the value stands at the same foot. */
  figure: { flexGrow: 1, flexBasis: '45%', justifyContent: 'flex-end' },
  long: { flexBasis: '100%' },
});
