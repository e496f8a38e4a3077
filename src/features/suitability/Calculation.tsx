import { StyleSheet, View } from 'react-native';
import { mapRiskProfileCalculate as texts } from '@/shared/texts/risk';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { DataTable } from '@/ui/DataTable';
import { ScoreTable } from '@/ui/suitability/AssessmentScores';
import { DATA } from '@/ui/suitability/riskLevelChoices';
import { size, tone } from '@/ui/theme';

const SectionTitle = ({ number, title }: { number: string; title: string }) => (
  <AppText type="b18" role="heading">{`${number} ${title}`}</AppText>
);

/** How the answers lead to a risk level, and a level to its investments. */
export function Calculation({ titled = true }: { titled?: boolean }) {
  const t = useText();
  const paragraphs = [texts.totalPoint, texts.notCalculated, texts.pointsCalculate1, texts.pointsCalculate2];
  const kinds = DATA[0]?.data.map(({ label }) => t(label)) ?? [];
  return (
    <View style={styles.view}>
      {titled && (
        <AppText type="b20" role="heading">
          {t(texts.customerRiskProfile)}
        </AppText>
      )}
      <SectionTitle number={t(texts.part1)} title={t(texts.scoringCriteria)} />
      {paragraphs.map((text) => (
        <AppText key={text.english} type="t14">
          {t(text)}
        </AppText>
      ))}
      <View style={styles.line} />
      <SectionTitle number={t(texts.part2)} title={t(texts.calculationCondition)} />
      <ScoreTable />
      <View style={styles.line} />
      <SectionTitle number={t(texts.part3)} title={t(texts.suitabilityAssessment)} />
      <DataTable
        rows={[
          [t(texts.assetAllocation), ...kinds],
          ...DATA.map(({ title, data }) => [t(title), ...data.map(({ value }) => value)]),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { gap: size(16) },
  line: { height: 1, backgroundColor: tone.line },
});
