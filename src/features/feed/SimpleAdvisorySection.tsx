/*
 * Lists the suggested investment plans of the store as cards, each with its name, expected return
 * and volatility. A tap goes from the card to the section, which records it if the plan has a key
 * and then opens the allocation page. The card holds no state and can be used outside the section.
 */
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import { recordTap } from '@/services/activity';
import type { SimpleAdvisoryPlan } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { size, tone } from '@/ui/theme';
import { FeedSection, feedColumn } from './FeedSection';
import { feedPlace } from './records';
import { planKeys } from './samplePlans';

const texts = textTable({
  title: ['Suggested Investment Plans', 'แผนการลงทุนแนะนำ'],
  plan: ['Investment plan', 'แผนการลงทุน'],
  volatility: ['Return Volatility', 'Return Volatility'],
  expected: ['Expected Return 3Y', 'อัตราผลตอบแทนคาดการณ์ 3 ปี'],
  yearly: ['% Per year', '% ต่อปี'],
});

interface CardProps {
  item: SimpleAdvisoryPlan;
  /**
   * Gets the plan back, so that one handler can serve a whole list of cards.
   */
  onPress: (plan: SimpleAdvisoryPlan) => void;
}

/** A sample plan: its name left, what it may earn right. */
export function SamplePlanCard({ item, onPress }: CardProps) {
  const t = useText();
  const language = useLanguage();
  // The two figures treat zero differently: an expected return of 0 is shown as a dash, as a
  // missing one is, while a volatility of 0 is formatted as a percentage and only null, undefined
  // or '' gives the dash.
  const { return_volatility: volatility, expected_return_3y: expected } = item;
  return (
    <Card onPress={() => onPress(item)}>
      <View style={styles.line}>
        <View style={styles.name}>
          <AppText type="t10" style={styles.label}>
            {t(texts.plan)}
          </AppText>
          <AppText type="b18">{language === 'thai' ? item.port_name_th : item.port_name_en}</AppText>
        </View>
        <View style={styles.figures}>
          <AppText type="t10" style={styles.label}>
            {t(texts.expected)}
          </AppText>
          <AppText type="b18" style={styles.figure}>
            {expected ? `${formatMoney(expected)}${t(texts.yearly)}` : '-'}
          </AppText>
        </View>
      </View>
      <View style={styles.volatility}>
        <AppText type="t12" style={styles.label}>
          {t(texts.volatility)}
        </AppText>
        <AppText type="b12">{volatility == null || volatility === '' ? '-' : `${formatMoney(volatility)}%`}</AppText>
      </View>
    </Card>
  );
}

/** Model portfolios, each with what to expect of it. */
export function SimpleAdvisorySection() {
  const t = useText();
  const plans = useAppSelector(({ feedReducer }) => feedReducer.simpleAdvisoryData);
  const open = ({ id }: SimpleAdvisoryPlan) => {
    const element = planKeys[id];
    // A plan without an entry in planKeys isn't recorded, but it still opens.
    if (element) recordTap({ ...feedPlace, element, location: 'simple advisory', type: 'list item' }, 'tap_card');
    // The page gets the whole list along with the id of the tapped plan, so it has the other plans
    // at hand too.
    go('AssetAllocationPlan', { id, data: plans });
  };
  return (
    <FeedSection title={t(texts.title)}>
      <View style={styles.list}>
        {plans.map((plan) => (
          <SamplePlanCard key={plan.id} item={plan} onPress={open} />
        ))}
      </View>
    </FeedSection>
  );
}

/**
 * In line, name may shrink and figures may not, so a long plan name wraps instead of pushing the
 * expected return off the card.
 */
const styles = StyleSheet.create({
  list: { width: feedColumn, gap: size(8), alignSelf: 'center' },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: size(16) },
  name: { flexShrink: 1 },
  label: { color: tone.grey },
  volatility: { flexDirection: 'row', gap: size(8), marginTop: size(8) },
  figures: { alignItems: 'flex-end' },
  figure: { color: tone.blue },
});
