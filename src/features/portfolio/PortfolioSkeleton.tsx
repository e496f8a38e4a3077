import { StyleSheet } from 'react-native';
import { Donut } from '@/ui/Donut';
import { type BoneLines, Breath, Skeleton } from '@/ui/Skeleton';
import { edge, size } from '@/ui/theme';
import { portfolioRing } from './PortfolioDonutChart';

const heldFund: BoneLines = [
  [8],
  [32, 184],
  [8],
  [24, 144, 24],
  [32, 72, 72],
  [24],
  [16, 80, 64],
  [32, 64, 112],
  [24, 0, 128],
  [36],
];
const account: BoneLines = [[24, 96, 16], [16, 176], [8], [24, 72, 96], [32, 112, 112], [32, 56, 128]];

/** The chart and the cards below it are on their way: those of the held funds, or of `several` portfolios. */
export const PortfolioSkeleton = ({ several }: { several?: boolean }) => (
  <Skeleton rows={2} lines={several ? account : heldFund} style={[styles.list, !several && styles.funds]}>
    <Breath style={several && styles.chart}>
      <Donut parts={[]} colors={[]} {...portfolioRing} />
    </Breath>
  </Skeleton>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: edge },
  funds: { gap: size(16), marginTop: size(8) },
  chart: { marginBottom: size(8) },
});
