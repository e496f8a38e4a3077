/*
 * Lays out labelled samples: a titled block, a full-width strip of gradient and a wrapping grid of
 * captioned items. The strip cancels 24 units of side margin and puts the same 24 back as padding,
 * so its contents stay in line with what stands outside it. Text colour does not follow the strip
 * by itself; the caller passes onBlue to get white names. The mapping helper keeps a record's
 * keys, so its result can go straight into the grid as captions.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { GradientBackground } from '@/ui/Screen';
import { size, tone } from '@/ui/theme';

/** One component of a sheet, under its name. */
export const Part = ({
  name,
  note,
  onBlue,
  children,
}: {
  name: string;
  note?: string;
  /**
   * Without it the name keeps the colour of AppText, while the note falls back to grey.
   */
  onBlue?: boolean;
  children: ReactNode;
}) => (
  <View style={{ gap: size(8) }}>
    <AppText type="b14" style={onBlue && { color: tone.white }}>
      {name}
      {note && (
        <AppText type="t12" style={{ color: onBlue ? tone.white : tone.grey }}>
          {`  ${note}`}
        </AppText>
      )}
    </AppText>
    {children}
  </View>
);

/** A piece of the blue page, from edge to edge. */
export const OnBlue = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: size(-24) }}>
    <GradientBackground>
      <View style={{ padding: size(24), gap: size(24) }}>{children}</View>
    </GradientBackground>
  </View>
);

/** Small things side by side, each over its name. */
export const Tiles = ({
  of,
  columns,
  onBlue,
}: {
  of: Record<string, ReactNode>;
  /**
   * Must be above zero, since each tile takes 100 / columns percent of the row: 4 gives 25%.
   */
  columns: number;
  onBlue?: boolean;
}) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: size(16), paddingTop: size(8) }}>
    {Object.entries(of).map(([name, thing]) => (
      <View key={name} style={{ width: `${100 / columns}%`, alignItems: 'center', gap: size(8) }}>
        <View style={{ flexGrow: 1, justifyContent: 'center' }}>{thing}</View>
        <AppText type="t12" numberOfLines={1} style={{ color: onBlue ? tone.white : tone.grey }}>
          {name}
        </AppText>
      </View>
    ))}
  </View>
);

/** The same record, each value drawn. */
export const drawn = <Value,>(record: Readonly<Record<string, Value>>, draw: (value: Value) => ReactNode) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, draw(value)]));
