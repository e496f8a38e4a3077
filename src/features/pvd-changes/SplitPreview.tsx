import { StyleSheet, View } from 'react-native';
import type { Id } from '@/services/types';
import { dayInDigits } from '@/shared/dates';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Box } from '@/ui/Box';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { figureLine, size, tone } from '@/ui/theme';
import { percentOf, type SubFundLine, sideBySide } from './plans';
import { asShare } from './shares';
import { changeTexts, planTitle } from './texts';

const texts = textTable({
  current: ['Current', 'ปัจจุบัน'],
  next: ['New', 'ใหม่'],
  share: ['Proportion', 'สัดส่วนเงินเข้า'],
});

/** The new contributions of a fund, today or afterwards. */
export interface FundSide {
  /** In percent; none where the split stays. */
  share?: Id;
  planCode?: string;
  lines: readonly SubFundLine[];
}

interface Props {
  funds: readonly { name: TextEntry; today: FundSide; after: FundSide }[];
  effectiveDate?: string;
}

/** What a change does to the new contributions of each fund: today's shares beside those after it. */
export function SplitPreview({ funds, effectiveDate }: Props) {
  const t = useText();
  return (
    <Card>
      {funds.map(({ name, today, after }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a fund is its place
        <View key={index} style={styles.fund}>
          <AppText type="b16" style={styles.name}>
            {t(name)}
          </AppText>
          <Box style={styles.row}>
            <Box style={styles.label} />
            <AppText type="t12" style={[styles.today, styles.grey]}>
              {t(texts.current)}
            </AppText>
            <AppText type="t12" style={[styles.after, styles.grey]}>
              {t(texts.next)}
            </AppText>
          </Box>
          {after.share !== undefined && (
            <Box style={styles.row}>
              <AppText type="b14" style={styles.label}>
                {t(texts.share)}
              </AppText>
              <AppText type="b16" style={[styles.today, styles.grey]}>
                {today.share === undefined ? '-' : asShare(today.share)}
              </AppText>
              <AppText type="b20" style={styles.after}>
                {asShare(after.share)}
              </AppText>
            </Box>
          )}
          <View style={styles.plans}>
            <AppText type="t12" style={styles.grey}>
              {t(planTitle(today.planCode || '-'))}
            </AppText>
            {after.planCode !== today.planCode && <Icon name="arrow" size={size(16)} color={tone.grey} />}
            {after.planCode !== today.planCode && (
              <AppText type="t12" style={styles.grey}>
                {after.planCode}
              </AppText>
            )}
          </View>
          {today.lines.length === 0 && (
            <AppText type="t14" style={styles.grey}>
              {t(changeTexts.none)}
            </AppText>
          )}
          {sideBySide(today.lines, after.lines).map(([before, next]) => {
            const line = next ?? before;
            return (
              <Box key={line?.subFund_No} style={styles.row}>
                <AppText type="t14" style={styles.label}>
                  {t({ english: line?.subFund_Name_EN ?? '', thai: line?.subFund_Name_TH ?? '' })}
                </AppText>
                <AppText type="t14" style={[styles.today, styles.grey]}>
                  {before ? asShare(percentOf(before)) : '-'}
                </AppText>
                <AppText type="b14" style={styles.after}>
                  {next ? asShare(percentOf(next)) : '-'}
                </AppText>
              </Box>
            );
          })}
        </View>
      ))}
      {effectiveDate && (
        <View style={figureLine.line}>
          <AppText type="t14" style={figureLine.label}>
            {t(changeTexts.effectiveDate)}
          </AppText>
          <AppText type="b14" style={figureLine.figure}>
            {dayInDigits(effectiveDate)}
          </AppText>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  grey: { color: tone.grey },
  fund: { marginBottom: size(16), paddingBottom: size(16), borderBottomWidth: 1, borderBottomColor: tone.line },
  name: { marginBottom: size(8), color: tone.dark },
  row: { flexDirection: 'row', alignItems: 'baseline' },
  label: { flex: 1 },
  today: { width: size(72), textAlign: 'right' },
  after: { width: size(88), textAlign: 'right' },
  plans: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: size(4), marginVertical: size(8) },
});
