import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { PlanCard } from '@/ui/pvd/PlanCard';
import { size, tone } from '@/ui/theme';
import { changeTexts } from './texts';

interface Part {
  /** Which money it is about. */
  name?: string;
  card: ComponentProps<typeof PlanCard>;
  total?: { amount: string; color?: string };
}

interface Side {
  heading: TextEntry;
  /** The fund, where there are several. */
  name?: string;
  parts: readonly Part[];
}

interface Props {
  today: Side;
  after: Side;
  /** Says that amounts can still change. */
  isEstimate?: boolean;
  estimate?: TextEntry;
}

/** Parts what stands on the blue page. */
export const Rule = () => <View style={styles.rule} />;

/** What a change does to the plans of a fund: today's above, those after it below. */
export function PlanPreview({ today, after, isEstimate, estimate = changeTexts.estimate }: Props) {
  const t = useText();
  return (
    <View>
      <PlanSide {...today} />
      <Rule />
      <PlanSide {...after} />
      {isEstimate && (
        <AppText type="t14" style={[styles.white, styles.note]}>
          {evenLines(t(estimate))}
        </AppText>
      )}
      <Rule />
    </View>
  );
}

function PlanSide({ heading, name, parts }: Side) {
  const t = useText();
  return (
    <View style={styles.side}>
      <View>
        <AppText type="b16" role="heading" style={styles.white}>
          {t(heading)}
        </AppText>
        {name && (
          <AppText type="t14" style={styles.white}>
            {name}
          </AppText>
        )}
      </View>
      {parts.map(({ name: money, card, total }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
        <View key={index} style={styles.part}>
          {money && (
            <AppText type="t14" style={styles.white}>
              {money}
            </AppText>
          )}
          <PlanCard {...card} />
          {total && <GrandTotal {...total} />}
        </View>
      ))}
    </View>
  );
}

/** All that lies in a fund. */
export function GrandTotal({ amount, color = tone.white }: { amount: string; color?: string }) {
  const t = useText();
  return (
    <View style={styles.total}>
      <AppText type="t14" style={styles.white}>
        {t(changeTexts.total)}
      </AppText>
      <AppText type="b20" style={{ color }}>
        {amount}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  white: { color: tone.white },
  side: { gap: size(8) },
  part: { gap: size(8) },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: size(8),
    marginVertical: size(8),
  },
  rule: { height: 1, marginVertical: size(16), backgroundColor: 'rgba(255,255,255,0.4)' },
  /** Keeps away from the light edge. */
  note: { maxWidth: size(312), marginTop: size(16) },
});
