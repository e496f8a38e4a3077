/*
 * Draws the outcome of a risk assessment as one card, from a record that carries the picture and
 * the words in both languages. The provident fund's variant only looks up its record with
 * `fundRecord` and hands it to the same card, so a change of layout reaches both.
 */
import { StyleSheet, View } from 'react-native';
import type { FundProfile, Id } from '@/services/types';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { Picture } from '../pictures/Picture';
import { isPad, radius, size, tone, widthPercentageToDP } from '../theme';
import { fundRecord, type RiskLevelRecord } from './riskResultData';

/**
 * Kept as a pair and given to `t` while drawing, so the language is not fixed when the module
 * loads.
 */
const heading = { english: 'Assessment Result', thai: 'ผลประเมินความเสี่ยง' };

/** What the assessment has shown. */
export function AssessmentResultCard({ data }: { data: RiskLevelRecord }) {
  // Picks one language out of a pair of texts.
  const t = useText();
  return (
    <View style={styles.card}>
      <AppText type="b18" role="heading">
        {t(heading)}
      </AppText>
      <View style={styles.meter}>
        <Picture of={data.image} width={widthPercentageToDP(isPad ? 14 : 26)} />
        <AppText type="t12" style={styles.level}>
          {t(data.riskLevel)}
        </AppText>
      </View>
      <View style={styles.pill}>
        <AppText type="b16" style={styles.title}>
          {t(data.title)}
        </AppText>
      </View>
      <AppText type="t14" style={styles.description}>
        {t(data.description)}
      </AppText>
    </View>
  );
}

/**
 * Both values go straight to `fundRecord`; a missing `level` reaches it as `undefined`.
 */
interface FundProps {
  dataRiskPvd: FundProfile;
  level?: Id;
}

/** The same of the provident fund, which has its own words for each level. */
export const PvdAssessmentResultCard = ({ dataRiskPvd, level }: FundProps) => (
  <AssessmentResultCard data={fundRecord(dataRiskPvd, level)} />
);

/**
 * The card centres its children, so `description` needs `alignSelf: 'stretch'` to fill the width.
 * The pill takes 60 percent of the screen's width on a phone and 30 on a tablet.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: size(16),
    padding: size(16),
    borderRadius: radius.card,
    backgroundColor: tone.white,
  },
  meter: { alignItems: 'center' },
  level: { color: tone.grey },
  pill: {
    width: widthPercentageToDP(isPad ? 30 : 60),
    alignItems: 'center',
    paddingVertical: size(8),
    paddingHorizontal: size(16),
    borderRadius: radius.full,
    backgroundColor: '#FFD9B8',
  },
  title: { color: tone.risk, textAlign: 'center' },
  description: {
    alignSelf: 'stretch',
    padding: size(16),
    borderRadius: radius.field,
    backgroundColor: tone.page,
    color: tone.dark,
    textAlign: 'center',
  },
});
