/*
 * Supplies the frame that settings pages put around their rows, and a skeleton for rows that are
 * still loading. RowGroup adds the heading and the space below, while WaitingRows repeats one line
 * [height, 160] as often as asked, so rows={2} gives two bones of height 64.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { BoneRows, Placeholder } from '@/ui/Skeleton';
import { size, tone } from '@/ui/theme';

/** Rows on blue under their heading. */
export const RowGroup = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.group}>
    <AppText type="b16" role="heading" style={styles.title}>
      {title}
    </AppText>
    {children}
  </View>
);

/** So many rows are on their way. */
export const WaitingRows = ({ rows = 4, height = 64 }: { rows?: number; height?: number }) => (
  <Placeholder>
    <BoneRows onBlue lines={Array.from({ length: rows }, () => [height, 160] as const)} />
  </Placeholder>
);

const styles = StyleSheet.create({
  group: { marginBottom: size(24) },
  title: { color: tone.white, paddingBottom: size(8) },
});
