/*
 * Lays out the explanation of the risk calculation in three numbered parts: the scoring criteria
 * as paragraphs, the table of conditions, and a grid of investments for each level. The grid comes
 * from the shared tables of choices, which are turned into rows of cells and then cut into pages.
 */
import { StyleSheet, View } from 'react-native';
import { mapRiskProfileCalculate as texts } from '@/shared/texts/risk';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { ScrollableGrid } from '@/ui/ScrollableGrid';
import { RiskCalculationTable } from '@/ui/suitability/AssessmentScores';
import { assetTexts, DATA } from '@/ui/suitability/riskLevelChoices';
import { scoreTable } from '@/ui/suitability/riskResultData';
import { Colors, size, tone } from '@/ui/theme';

const CalculationSectionTitle = ({ sectionNumber, sectionTitle }: { sectionNumber: string; sectionTitle: string }) => (
  <AppText type="b18" role="heading">{`${sectionNumber} ${sectionTitle}`}</AppText>
);

/** What each level might hold of each kind of investment, three columns at a time. */
function AssetAllocationTable() {
  const t = useText();
  // A header row, then one row for each level. Cells meet their heading by position alone, so the
  // values in `data` must keep the order of the keys in `assetTexts`.
  const rows = [
    [t(scoreTable.head.type), ...Object.values(assetTexts).map(t)],
    ...DATA.map(({ title, data }) => [t(title), ...data.map(({ value }) => value)]),
  ];
  // The page from 0 takes cells 0, 1 and 2 of each row, the page from 3 takes cells 3, 4 and 5.
  // The titles are cell 0 and so stand on the first page only. A seventh column would need a 6 in
  // this list to be shown.
  const pages = [0, 3].map((from) =>
    rows.map((cells) => ({ first: cells[from], second: cells[from + 1], third: cells[from + 2] })),
  );
  // The names in `meta` must match the keys given to the cells above. On the first page the blank
  // corner takes one part of three, so the heading spans just the two value columns; on the second
  // it has the full width.
  return (
    <ScrollableGrid
      data={pages}
      horizontal
      meta={['first', 'second', 'third']}
      firstColumnShadow
      hideHorizontalShadow
      minRowHeight={size(56)}
      renderTopHeader={(onFirstPage) => (
        <View style={styles.top}>
          {onFirstPage && <View style={styles.corner} />}
          <AppText type="b12" style={styles.kinds}>
            {t(texts.assetAllocation)}
          </AppText>
        </View>
      )}
    />
  );
}

/** How the answers lead to a risk level, and a level to its investments. */
export function RiskProfileCalculationContent({ titled = true }: { titled?: boolean }) {
  const t = useText();
  const paragraphs = [texts.totalPoint, texts.notCalculated, texts.pointsCalculate1, texts.pointsCalculate2];
  return (
    <View style={styles.view}>
      {titled && (
        <AppText type="b20" role="heading">
          {t(texts.customerRiskProfile)}
        </AppText>
      )}
      <CalculationSectionTitle sectionNumber={t(texts.part1)} sectionTitle={t(texts.scoringCriteria)} />
      {paragraphs.map((text) => (
        <AppText key={text.english} type="t14">
          {t(text)}
        </AppText>
      ))}
      <View style={styles.line} />
      <CalculationSectionTitle sectionNumber={t(texts.part2)} sectionTitle={t(texts.calculationCondition)} />
      <Card>
        <RiskCalculationTable />
      </Card>
      <View style={styles.line} />
      <CalculationSectionTitle sectionNumber={t(texts.part3)} sectionTitle={t(texts.suitabilityAssessment)} />
      <AssetAllocationTable />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { gap: size(16) },
  top: { flexDirection: 'row', height: size(34) },
  corner: { flex: 1, backgroundColor: tone.white },
  kinds: { flex: 2, paddingVertical: size(9), textAlign: 'center', backgroundColor: Colors.gray08 },
  line: { height: 1, backgroundColor: tone.line },
});
