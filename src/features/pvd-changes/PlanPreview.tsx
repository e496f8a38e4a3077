import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayInDigits } from '@/shared/dates';
import { formatMoney } from '@/shared/formats';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { size, tone } from '@/ui/theme';
import { NoPlan } from './FundPlan';
import { PlanCard, type PlanRow } from './PlanCard';
import { changeTexts, planTitle } from './texts';

interface Part {
  /** Which money it is about. */
  name?: TextEntry;
  planCode: string;
  /** Over the figures. */
  caption: TextEntry;
  /** None where there was no plan before. */
  rows: readonly PlanRow[];
  total?: number;
  totalColor?: string;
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
  effectiveDate?: string;
  /** Says that amounts can still change. */
  isEstimate?: boolean;
  estimate?: TextEntry;
}

/** Parts what stands on the blue page. */
export const Rule = () => <View style={styles.rule} />;

/** What a change does to the plans of a fund: today's above, those after it below. */
export function PlanPreview({ today, after, effectiveDate, isEstimate, estimate = changeTexts.estimate }: Props) {
  const t = useText();
  return (
    <View>
      <PlanSide {...today} isEnding />
      <Rule />
      <PlanSide
        {...after}
        last={effectiveDate ? [t(changeTexts.effectiveDate), dayInDigits(effectiveDate)] : undefined}
      />
      {isEstimate && (
        <AppText type="t14" style={[styles.white, styles.note]}>
          {evenLines(t(estimate))}
        </AppText>
      )}
      <Rule />
    </View>
  );
}

function PlanSide({
  heading,
  name,
  parts,
  isEnding,
  last,
}: Side & Pick<ComponentProps<typeof PlanCard>, 'isEnding' | 'last'>) {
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
      {parts.map(({ name: money, planCode, caption, rows, total, totalColor }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
        <View key={index} style={styles.part}>
          {money && (
            <AppText type="t14" style={styles.white}>
              {t(money)}
            </AppText>
          )}
          {rows.length > 0 ? (
            <PlanCard
              title={t(planTitle(planCode))}
              captions={[t(changeTexts.policy), t(caption)]}
              rows={rows}
              isEnding={isEnding}
              last={index === parts.length - 1 ? last : undefined}
            />
          ) : (
            <NoPlan />
          )}
          {total !== undefined && <GrandTotal amount={formatMoney(total)} color={totalColor} />}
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
