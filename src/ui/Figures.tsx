import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { Box } from './Box';
import { size, tone } from './theme';

export interface Figure {
  label: string;
  value: ReactNode;
  color?: string;
}

/** Small labels above their values, two in a row. */
export const Figures = ({ figures }: { figures: readonly Figure[] }) => (
  <Box style={styles.figures}>
    {figures.map(({ label, value, color = tone.dark }) => (
      <Box key={label} style={styles.figure}>
        <AppText type="t12" style={{ color: tone.grey }}>
          {label}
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
  figure: { flexGrow: 1, flexBasis: '45%' },
});
