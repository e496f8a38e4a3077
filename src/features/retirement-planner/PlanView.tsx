/*
 * Shows one calculated plan on a card, as a score, a chart or a list of balances, and lets the
 * reader switch between plans with and without inflation. PlanView picks the view by `tab` and
 * draws the chips and the note beneath, which belong to all three. It holds no state: a press goes
 * to onInflation, and the card changes when its owner passes new props.
 */
import { StyleSheet, View } from 'react-native';
import type { RetirementResult } from '@/services/types';
import { formatMoney, withoutZeros } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { Chip } from '@/ui/Chip';
import { evenLines } from '@/ui/evenLines';
import { Icon } from '@/ui/Icon';
import { ScoreGauge } from '@/ui/pictures/ScoreGauge';
import { figureLine, radius, size, tone } from '@/ui/theme';
import { balances, lastsUntil } from './projection';
import { RetirementProjectionChart } from './RetirementProjectionChart';

const texts = textTable({
  covers: ['of what you will need until you are ', 'ของเงินที่ต้องใช้จนถึงอายุ '],
  wouldCover: ['of what you would need until you are ', 'ของเงินที่ต้องใช้จนถึงอายุ '],
  years: ['', ' ปี'],
  never: ['\nif prices never rose', '\nหากราคาสินค้าไม่เพิ่มขึ้น'],
  noScore: ['Enter your spending after retirement to see a score', 'กรุณากรอกค่าใช้จ่ายหลังเกษียณเพื่อดูคะแนน'],
  needed: ['Needed after retirement', 'ต้องใช้หลังเกษียณ'],
  have: ['You can expect to have', 'คาดว่าจะมี'],
  missing: ['Still missing', 'ยังขาดอีก'],
  baht: [' THB', ' บาท'],
  last: ['Savings last until ', 'เงินออมพอใช้ถึงอายุ '],
  wouldLast: ['Savings would last until ', 'เงินออมจะพอใช้ถึงอายุ '],
  left: ['What is left of your savings', 'เงินออมที่เหลือ'],
  atRetirement: ['On the day of retirement, at ', 'ณ วันเกษียณ อายุ '],
  at: ['At ', 'อายุ '],
  inflation: ['Inflation', 'เงินเฟ้อ'],
  with: ['With inflation', 'รวมเงินเฟ้อ'],
  without: ['Without inflation', 'ไม่รวมเงินเฟ้อ'],
  otherView: [
    'This assumes that prices never rise. To plan, choose “With inflation”.',
    'ตัวเลขนี้สมมติว่าราคาสินค้าไม่เพิ่มขึ้นเลย ในการวางแผนจริง กรุณาดูแบบ “รวมเงินเฟ้อ”',
  ],
});

/**
 * These are also the keys of `views`, so a tab added here needs a view there.
 */
export type Tab = 'score' | 'chart' | 'money';

interface ViewProps {
  /**
   * Must already be calculated for the world that withInflation names. Score and Money take their
   * amounts from it as they are, and the flag changes only wording in Score, so a mismatched pair
   * would put the wrong words to the figures.
   */
  result: RetirementResult;
  withInflation: boolean;
}

interface Props extends ViewProps {
  tab: Tab;
  onInflation: (withInflation: boolean) => void;
}

/** One plan, in a world in which prices rise or in one where they never do. */
export function PlanView({ result, tab, withInflation, onInflation }: Props) {
  const t = useText();
  // The views are constants of the module, so this stays the same component between drawings and
  // is replaced only when the tab changes. One made here on the spot would be mounted anew each
  // time and lose its state.
  const Content = views[tab];
  // Used only in the note on rising prices.
  const rise = withoutZeros(Number(result.input.P_Inflation_Percent));
  return (
    <Card style={styles.card}>
      <Content result={result} withInflation={withInflation} />
      <View role="radiogroup" aria-label={t(texts.inflation)} style={styles.worlds}>
        <Chip half one chosen={withInflation} onPress={() => onInflation(true)}>
          {t(texts.with)}
        </Chip>
        <Chip half one chosen={!withInflation} onPress={() => onInflation(false)}>
          {t(texts.without)}
        </Chip>
      </View>
      {withInflation ? (
        <AppText type="t12" style={styles.note}>
          {t({
            english: `Prices rise ${rise}% a year. Amounts in today’s money.`,
            thai: `ราคาสินค้าเพิ่มขึ้นปีละ ${rise}% จำนวนเงินทั้งหมดแสดงเป็นมูลค่าเงินในปัจจุบัน`,
          })}
        </AppText>
      ) : (
        <View style={styles.never}>
          <Icon name="alert" size={size(16)} />
          <AppText type="t12" style={styles.words}>
            {t(texts.otherView)}
          </AppText>
        </View>
      )}
    </Card>
  );
}

/** How much of what will be needed is there, and what is missing. */
function Score({ result, withInflation }: ViewProps) {
  const t = useText();
  const { AfIncomeNeed, EstYouHave, EstScoreRatio } = result.wealthAfterRetirement;
  // Without a need there is nothing to measure against, so a dash and a request to enter the
  // spending replace the percentage and its sentence. The gauge and the facts are drawn all the
  // same.
  const hasScore = AfIncomeNeed > 0;
  // With inflation and an end age of 85 this reads “of what you will need until you are 85”.
  // Without it, “would” takes the place of “will”, and a second line adds the condition that
  // prices never rose.
  const covers =
    t(withInflation ? texts.covers : texts.wouldCover) +
    result.input.P_Age_End +
    t(texts.years) +
    (withInflation ? '' : t(texts.never));
  // Whoever subtracts what stands here comes to the same.
  const missing = Math.max(0, Math.round(AfIncomeNeed) - Math.round(EstYouHave));
  // `missing` is the difference of the rounded amounts: 1000.4 needed and 600.6 expected give 1000
  // - 601 = 399, while rounding their difference of 399.8 would give 400. Where more is expected
  // than needed it is 0, never negative.
  const facts = [
    [texts.needed, AfIncomeNeed],
    [texts.have, EstYouHave],
    [texts.missing, missing],
  ] as const;
  // The percentage is rounded down, so 99.7 reads 99% and 100% is not shown before it is reached.
  return (
    <>
      <View style={styles.gauge}>
        <ScoreGauge angle={result.wellnessScore.gauge} width={gaugeWidth} />
        <View style={styles.ends}>
          {['0%', '100%'].map((end) => (
            <AppText key={end} type="t12" style={styles.end}>
              {end}
            </AppText>
          ))}
        </View>
        <AppText type="l40">{hasScore ? `${Math.floor(EstScoreRatio)}%` : '-'}</AppText>
        <AppText type="t14" style={styles.note}>
          {hasScore ? covers : t(texts.noScore)}
        </AppText>
      </View>
      <View style={styles.facts}>
        {facts.map(([label, amount]) => {
          // Comparing by identity works because `facts` holds the very entry of `texts`, not a
          // copy. This line gets the rule above it, and its amount takes the loss colour only if
          // something is missing.
          const isLast = label === texts.missing;
          return (
            <View key={label.english} style={[figureLine.line, isLast && styles.last]}>
              <AppText type="t14" style={[figureLine.label, !isLast && { color: tone.grey }]}>
                {t(label)}
              </AppText>
              <AppText type="b16" style={[figureLine.figure, isLast && missing > 0 && { color: tone.loss }]}>
                {formatMoney(amount, 0) + t(texts.baht)}
              </AppText>
            </View>
          );
        })}
      </View>
    </>
  );
}

/** How long the savings last. */
function Chart({ result, withInflation }: ViewProps) {
  // The age in the heading comes from the same result that the chart draws, so the two change
  // together.
  const t = useText();
  return (
    <>
      <AppText type="l24" role="heading">
        {evenLines(t(withInflation ? texts.last : texts.wouldLast) + lastsUntil(result) + t(texts.years))}
      </AppText>
      <RetirementProjectionChart result={result} withInflation={withInflation} />
    </>
  );
}

/** The same in figures. */
function Money({ result }: ViewProps) {
  const t = useText();
  // A number, because x is compared with it by ===: the text "60" would not equal 60, and the day
  // of retirement would lose its own label.
  const retirement = Number(result.input.P_Age_Retire);
  // The age x is also the key of its line, so balances must give each age only once.
  return (
    <>
      <AppText type="l24" role="heading">
        {evenLines(t(texts.left))}
      </AppText>
      <View style={styles.facts}>
        {balances(result).map(({ x, y }) => (
          <View key={x} style={figureLine.line}>
            <AppText type="t14" style={[figureLine.label, { color: tone.grey }]}>
              {t(x === retirement ? texts.atRetirement : texts.at) + x + t(texts.years)}
            </AppText>
            <AppText type="b16" style={figureLine.figure}>
              {formatMoney(y, 0) + t(texts.baht)}
            </AppText>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * All three can be given the same props, which lets PlanView draw whichever is chosen in one way;
 * Money simply leaves withInflation unread.
 */
const views = { score: Score, chart: Chart, money: Money };

/**
 * Shared by the gauge and the row of labels beneath it, so that their ends line up. It has to
 * stand above `styles`, which reads it while the module loads.
 */
const gaugeWidth = size(216);

/**
 * `end` has a fixed width and centred text, so that the middles of 0% and 100% lie equally far
 * from the edges although the texts differ in length. The negative margin of `ends` draws them up
 * towards the gauge.
 */
const styles = StyleSheet.create({
  card: { marginTop: size(16), borderRadius: radius.sheet },
  gauge: { alignItems: 'center' },
  ends: { flexDirection: 'row', justifyContent: 'space-between', width: gaugeWidth, marginTop: size(-8) },
  end: { width: size(35), textAlign: 'center', color: tone.grey },
  facts: { gap: size(8), marginTop: size(24) },
  last: { paddingTop: size(8), borderTopWidth: 1, borderTopColor: tone.line },
  worlds: { flexDirection: 'row', justifyContent: 'space-between', marginTop: size(24), marginBottom: size(8) },
  note: { textAlign: 'center', color: tone.grey },
  never: { flexDirection: 'row', justifyContent: 'center', gap: size(4) },
  words: { flexShrink: 1 },
});
