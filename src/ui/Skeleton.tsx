import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useText } from '@/store/hooks';
import { Fold } from './pictures/Fold';
import { waiting } from './Ring';
import { radius, size, tone } from './theme';
import { useFelt } from './useFelt';

/** A grey stroke where a text, a figure or a tag is going to stand. */
export const Bone = ({ width, height = 8 }: { width: DimensionValue; height?: 8 | 16 | 24 }) => (
  <View
    style={{
      width: typeof width === 'number' ? size(width) : width,
      height: size(height),
      borderRadius: size(height / 2),
      backgroundColor: tone.off,
    }}
  />
);

/** What a card of a fund or an order looks like before anything is known of it. */
const CardSkeleton = () => (
  <View style={styles.card}>
    <Fold least={0.4} half={800} style={styles.bones}>
      <View style={styles.words}>
        <Bone width={112} />
        <Bone width={144} height={16} />
        <Bone width={64} height={24} />
      </View>
      <View style={styles.figures}>
        <Bone width={24} />
        <Bone width={72} height={16} />
        <Bone width={64} />
      </View>
    </Fold>
  </View>
);

/** The page is known, its list is on its way: so many cards without their words. */
export function Skeleton({ rows = 5 }: { rows?: number }) {
  const t = useText();
  const felt = useFelt();
  return (
    <View role="progressbar" aria-label={t(waiting)} style={[styles.list, !felt && styles.notYet]}>
      {Array.from({ length: rows }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards are alike
        <CardSkeleton key={row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: size(8) },
  notYet: { opacity: 0 },
  /** As high as the card of a fund. */
  card: { height: size(104), padding: size(16), borderRadius: radius.card, backgroundColor: tone.white },
  bones: { flexDirection: 'row', justifyContent: 'space-between' },
  words: { gap: size(8), paddingTop: size(4) },
  figures: { gap: size(4), paddingTop: size(16), alignItems: 'flex-end' },
});
