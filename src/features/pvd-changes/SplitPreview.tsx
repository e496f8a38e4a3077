import { StyleSheet, View } from 'react-native';
import type { SplitPreview as Preview } from '@/services/pvd/pvdChanges';
import { dayInDigits } from '@/shared/dates';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Box } from '@/ui/Box';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { figureLine, size, tone } from '@/ui/theme';
import { percentOf, type SubFundLine, sideBySide } from './plans';
import { asShare } from './shares';
import { changeTexts, nameOf, planTitle } from './texts';

const texts = textTable({
  current: ['Current', 'ปัจจุบัน'],
  next: ['New', 'ใหม่'],
  share: ['Proportion', 'สัดส่วนเงินเข้า'],
});

type Props = Pick<Preview<SubFundLine>, 'mainFundDetails'> & Partial<Pick<Preview, 'effectiveDate'>>;

/** What a change does to the new contributions of each fund: today's shares beside those after it. */
export function SplitPreview({ mainFundDetails, effectiveDate }: Props) {
  const t = useText();
  return (
    <Card>
      {mainFundDetails.map(({ current: today, new: after, ...fund }) => (
        <View key={fund.fund_No} style={styles.fund}>
          <AppText type="b16" style={styles.name}>
            {t(nameOf(fund))}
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
          <Box style={styles.row}>
            <AppText type="b14" style={styles.label}>
              {t(texts.share)}
            </AppText>
            <AppText type="b16" style={[styles.today, styles.grey]}>
              {asShare(today.contribution_Allocation_Rate)}
            </AppText>
            <AppText type="b20" style={styles.after}>
              {asShare(after.contribution_Allocation_Rate)}
            </AppText>
          </Box>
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
          {today.subFundDetails.length === 0 && (
            <AppText type="t14" style={styles.grey}>
              {t(changeTexts.none)}
            </AppText>
          )}
          {sideBySide(today.subFundDetails, after.subFundDetails).map(([before, next]) => {
            const line = next ?? before;
            return (
              <Box key={line?.subFund_No} style={styles.row}>
                <AppText type="t14" style={styles.label}>
                  {t(nameOf(line ?? {}))}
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
  after: { width: size(96), textAlign: 'right' },
  plans: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: size(4), marginVertical: size(8) },
});
