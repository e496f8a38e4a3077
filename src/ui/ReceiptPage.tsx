import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from './AppText';
import { evenLines } from './evenLines';
import { isDrawn } from './isDrawn';
import { type Action, Actions } from './NoticePage';
import { GradientBackground } from './Screen';
import { Section } from './Section';
import { size, tone } from './theme';

/** A label over its value, in words or drawn. One that is `wide` has a line of its own. */
export type Figure = readonly [label: string, value: ReactNode, wide?: 'wide'];

interface Props {
  title: string;
  /** Stands at the top right of the blue head. */
  end?: ReactNode;
  children?: ReactNode;
  /** What was ordered, in a section that can be closed. */
  details?: Omit<ComponentProps<typeof Section>, 'card'>;
  action?: Action;
  second?: Action;
}

/** What came of an order: its title in the blue head, below it everything that is on record. */
export function ReceiptPage({ title, end, children, details, ...actions }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: bottom }]} bounces={false}>
      <View style={styles.head}>
        <GradientBackground>
          <View style={[styles.band, { paddingTop: Math.max(top, size(24)) + size(24) }]}>
            <View style={styles.end}>{end}</View>
            <AppText type="l40" role="heading" style={styles.title}>
              {evenLines(title)}
            </AppText>
          </View>
        </GradientBackground>
      </View>
      <View style={styles.body}>
        {children}
        {details && (
          <View style={styles.details}>
            <Section {...details}>
              <View style={styles.last}>{details.children}</View>
            </Section>
          </View>
        )}
      </View>
      <Actions {...actions} />
    </ScrollView>
  );
}

export const Figures = ({ figures }: { figures: readonly Figure[] }) => (
  <View style={styles.figures}>
    {figures.map(([label, value, wide], index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a figure is its place, and two can have one label
      <View key={index} style={wide ? styles.wide : styles.half}>
        <AppText type="t12">{label}</AppText>
        {isDrawn(value) ? value : <AppText type="b16">{value ?? '-'}</AppText>}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tone.page },
  content: { flexGrow: 1 },
  head: { minHeight: size(230) },
  band: { flex: 1, justifyContent: 'space-between', paddingHorizontal: '8%', paddingBottom: size(24) },
  /** Its touch area reaches over the title. */
  end: { alignItems: 'flex-end', minHeight: size(24), zIndex: 1 },
  title: { color: tone.white },
  body: { flexGrow: 1, paddingHorizontal: '8%', paddingVertical: size(24), gap: size(8) },
  details: { marginTop: size(16), marginBottom: size(8), borderTopWidth: 1, borderColor: tone.line },
  /** Closed, the section has a line of its own there. */
  last: { borderBottomWidth: 1, borderColor: tone.line },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: size(16), paddingBottom: size(24) },
  wide: { width: '100%' },
  half: { width: '50%', paddingRight: size(8) },
});
