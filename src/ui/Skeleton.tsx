import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useText } from '@/store/hooks';
import { Fold, type FoldProps } from './pictures/Fold';
import { waiting } from './Ring';
import { Colors, radius, size, tone } from './theme';
import { useFelt } from './useFelt';

interface BoneProps {
  width: DimensionValue;
  height?: 8 | 16 | 24;
  onBlue?: boolean;
}

/** A grey stroke where a text, a figure or a tag is going to stand. */
export const Bone = ({ width, height = 8, onBlue }: BoneProps) => (
  <View
    style={{
      width: typeof width === 'number' ? size(width) : width,
      height: size(height),
      borderRadius: size(height / 2),
      backgroundColor: onBlue ? Colors.white03 : tone.off,
    }}
  />
);

/** The strokes breathe, the cards around them stand still. */
export const Breath = ({ style = null, children }: Pick<FoldProps, 'style' | 'children'>) => (
  <Fold least={0.4} half={800} style={style}>
    {children}
  </Fold>
);

/** Holds the place of what is on its way, once the wait can be felt. */
export function Placeholder({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const t = useText();
  const felt = useFelt();
  return (
    <View role="progressbar" aria-label={t(waiting)} style={[style, !felt && styles.notYet]}>
      {children}
    </View>
  );
}

/** How high each line is, and how long its words are, left and right. */
export type BoneLines = readonly (readonly [height: number, left?: number, right?: number])[];

export const BoneRows = ({ lines, onBlue }: { lines: BoneLines; onBlue?: boolean }) => (
  <Breath>
    {lines.map(([height, left = 0, right = 0], place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
      <View key={place} style={[styles.line, { height: size(height) }]}>
        {[left, right].map((width, end) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: left or right
          <Bone key={end} width={width} height={height < 24 ? 8 : 16} onBlue={onBlue} />
        ))}
      </View>
    ))}
  </Breath>
);

/** What a card of a fund or an order looks like before anything is known of it. */
const FundBones = () => (
  <Breath style={styles.bones}>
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
  </Breath>
);

interface Props {
  rows?: number;
  /** Of cards that aren't those of a fund: they are as high as the real ones. */
  lines?: BoneLines;
  style?: StyleProp<ViewStyle>;
  /** What stands above the cards. */
  children?: ReactNode;
}

/** The page is known, its list is on its way: so many cards without their words. */
export const Skeleton = ({ rows = 5, lines, style, children }: Props) => (
  <Placeholder style={[styles.list, style]}>
    {children}
    {Array.from({ length: rows }, (_, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the cards are alike
      <View key={row} style={[styles.card, !lines && styles.fund]}>
        {lines ? <BoneRows lines={lines} /> : <FundBones />}
      </View>
    ))}
  </Placeholder>
);

const styles = StyleSheet.create({
  list: { gap: size(8) },
  notYet: { opacity: 0 },
  card: { padding: size(16), borderRadius: radius.card, backgroundColor: tone.white },
  /** As high as the card of a fund. */
  fund: { height: size(104) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bones: { flexDirection: 'row', justifyContent: 'space-between' },
  words: { gap: size(8), paddingTop: size(4) },
  figures: { gap: size(4), paddingTop: size(16), alignItems: 'flex-end' },
});
