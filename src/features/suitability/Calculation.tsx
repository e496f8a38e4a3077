/*
 * Renders an explanatory page from fixed texts and the DATA table, without any request or state of
 * its own. The score paragraphs come first, then ScoreTable, then a grid whose cells are worked
 * out anew from DATA at each render, in the current language. The grid shows that table in two
 * pages of three columns, so rows and pages have to agree on the column order. The title can be
 * switched off by a parent that shows its own.
 */
import { StyleSheet, View } from 'react-native';
import { mapRiskProfileCalculate as texts } from '@/shared/texts/risk';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { ScrollableGrid } from '@/ui/ScrollableGrid';
import { ScoreTable } from '@/ui/suitability/AssessmentScores';
import { DATA } from '@/ui/suitability/riskLevelChoices';
import { Colors, size, tone } from '@/ui/theme';

const SectionTitle = ({ number, title }: { number: string; title: string }) => (
  <AppText type="b18" role="heading">{`${number} ${title}`}</AppText>
);

/** How the answers lead to a risk level, and a level to its investments. */
export function Calculation({ titled = true }: { titled?: boolean }) {
  const t = useText();
  const paragraphs = [texts.totalPoint, texts.notCalculated, texts.pointsCalculate1, texts.pointsCalculate2];
  // The first row holds an empty corner and the labels of the first DATA entry; each later row
  // holds a title and its values. Values are matched to labels by position alone, so the entries
  // of DATA must list their data in the same order.
  const rows = [
    ['', ...(DATA[0]?.data.map(({ label }) => t(label)) ?? [])],
    ...DATA.map(({ title, data }) => [t(title), ...data.map(({ value }) => value)]),
  ];
  // Cuts each row into cells 0 to 2 for the first page and 3 to 5 for the second. A seventh cell
  // would not be shown, and a shorter row leaves undefined in its place.
  const pages = [0, 3].map((from) =>
    rows.map((cells) => ({ first: cells[from], second: cells[from + 1], third: cells[from + 2] })),
  );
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
      <Card>
        <ScoreTable />
      </Card>
      <View style={styles.line} />
      <SectionTitle number={t(texts.part3)} title={t(texts.suitabilityAssessment)} />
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
