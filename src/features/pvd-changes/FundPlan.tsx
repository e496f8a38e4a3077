import { StyleSheet, View } from 'react-native';
import type { Id } from '@/services/types';
import type { TextEntry } from '@/shared/language';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { figureLine, size, tone } from '@/ui/theme';
import { PlanCard } from './PlanCard';
import type { SubFundLine } from './plans';
import { asShare } from './shares';
import { changeTexts } from './texts';
import { usePlanRows } from './usePlanRows';

interface Props {
  fund: TextEntry;
  /** How much of the new contributions the fund gets. */
  share: Id;
  /** None where the fund has no plan for them. */
  title?: TextEntry;
  lines: readonly SubFundLine[];
  /** What stands between the fund and its plan. */
  heading?: TextEntry;
  /** Over its share, and over those of its plan. */
  captions?: readonly [TextEntry, TextEntry];
}

const usual = [changeTexts.newShare, changeTexts.newShare] as const;

/** A fund's share of new contributions, and the plan that they follow. */
export function FundPlan({ fund, share, title, lines, heading, captions = usual }: Props) {
  const t = useText();
  const { shares } = usePlanRows();
  return (
    <View style={styles.fund}>
      <View style={figureLine.line}>
        <AppText type="b16" style={[figureLine.label, styles.white]}>
          {t(fund)}
        </AppText>
        <View style={styles.share}>
          <AppText type="t14" style={styles.white}>
            {t(captions[0])}
          </AppText>
          <AppText type="b16" style={styles.white}>
            {asShare(share)}
          </AppText>
        </View>
      </View>
      {heading && (
        <AppText type="b16" role="heading" style={[styles.white, styles.heading]}>
          {t(heading)}
        </AppText>
      )}
      {title ? (
        <PlanCard title={t(title)} captions={[t(changeTexts.policy), t(captions[1])]} rows={shares(lines)} />
      ) : (
        <NoPlan />
      )}
    </View>
  );
}

/** There was no plan before. */
export function NoPlan() {
  const t = useText();
  return (
    <Card>
      <AppText type="t14" style={styles.none}>
        {t(changeTexts.none)}
      </AppText>
    </Card>
  );
}

const styles = StyleSheet.create({
  white: { color: tone.white },
  fund: { gap: size(8) },
  share: { marginLeft: 'auto', alignItems: 'flex-end' },
  heading: { marginTop: size(16) },
  none: { textAlign: 'center', color: tone.grey },
});
