import { StyleSheet, View } from 'react-native';
import type { PlanLine, PolicyLine, PvdPortfolio } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { chartColor } from '@/ui/fund/planChartColors';
import { Header } from '@/ui/Header';
import { Tag } from '@/ui/Tag';
import { edge, figureLine, size, tone } from '@/ui/theme';
import { Chart_Investment } from './PvdCharts';

const texts = textTable({
  next: ['Plan for new contributions', 'แผนเงินเข้าใหม่'],
  current: ['Current plan', 'แผนเงินปัจจุบัน'],
  plan: ['Investment Plan : ', 'แผนการลงทุน : '],
  share: ['New Contribution', 'สัดส่วนเข้าใหม่'],
  details: ['Plan details', 'รายละเอียดแผน'],
  empty: ['There is nothing in this plan yet', 'ยังไม่มีเงินลงทุนในแผนนี้'],
});

/** Whether it is the plan of what is there, or that of what comes in. */
export interface ChosenPlan {
  policy: 'Policy_New' | 'Policy_Current';
  plan: PlanLine;
}

/** "-" where the fund names none. */
const nameOf = ({ policy, plan }: ChosenPlan) =>
  policy === 'Policy_New'
    ? { english: plan.planName_New_EN || '-', thai: plan.planName_New_TH || '-' }
    : { english: plan.planName_Current_EN || '-', thai: plan.planName_Current_TH || '-' };

/** The plans of at most two funds: for new contributions, then for what is there. */
export function PlanLists({ plans, onChoose }: { plans: readonly PlanLine[]; onChoose: (plan: ChosenPlan) => void }) {
  const t = useText();
  const shown = plans.slice(0, 2);
  return (
    <View style={styles.lists}>
      {(['Policy_New', 'Policy_Current'] as const).map((policy) => (
        <View key={policy} style={styles.list}>
          <AppText type="b16" role="heading">
            {t(policy === 'Policy_New' ? texts.next : texts.current)}
          </AppText>
          {shown.map((plan) => (
            <PlanCard key={plan.fund_No} chosen={{ policy, plan }} onChoose={onChoose} />
          ))}
        </View>
      ))}
    </View>
  );
}

function PlanCard({ chosen, onChoose }: { chosen: ChosenPlan; onChoose: (plan: ChosenPlan) => void }) {
  const t = useText();
  const { policy, plan } = chosen;
  const name = nameOf(chosen);
  const isThere = name.english !== '-' && name.thai !== '-';
  const open = () => onChoose(chosen);
  return (
    <Card onPress={isThere ? open : undefined} style={styles.card}>
      <View style={styles.row}>
        <AppText type="b14" style={styles.name}>
          {t(texts.plan) + t(name)}
        </AppText>
        {policy === 'Policy_New' && (
          <View style={styles.share}>
            <AppText type="t12" style={{ color: tone.grey }}>
              {t(texts.share)}
            </AppText>
            <AppText type="b16">{`${formatMoney(plan.fund_InvestPercent_New || 0)}%`}</AppText>
          </View>
        )}
      </View>
      <View style={styles.row}>
        <Tag kind="held">{plan.fund_Code}</Tag>
        {isThere && (
          <AppText type="t12" style={styles.details}>
            {t(texts.details)}
          </AppText>
        )}
      </View>
    </Card>
  );
}

/** How one plan spreads the money, with a way back to the others. */
export function PlanDetail({
  chosen,
  portfolio,
  onLeave,
}: {
  chosen: ChosenPlan;
  portfolio: PvdPortfolio;
  onLeave: () => void;
}) {
  const t = useText();
  const all: readonly PolicyLine[] = portfolio[chosen.policy === 'Policy_New' ? 'policy_New' : 'policy_Current'] ?? [];
  const lines = all.filter(({ fund_No }) => fund_No === chosen.plan.fund_No);
  return (
    <>
      <Header
        color={tone.ink}
        stepBarEnabled={false}
        headerTitle={t(nameOf(chosen))}
        onLeftPress={onLeave}
        containerStyles={styles.head}
      />
      {lines.length > 0 ? (
        <>
          <Chart_Investment data={lines.map(({ subFund_InvestPercent: y }, x) => ({ x, y }))} />
          <Card style={styles.lines}>
            {lines.map((line, index) => (
              <View key={line.subFund_Code} style={figureLine.line}>
                <View style={[styles.dot, { backgroundColor: chartColor[index] ?? chartColor.at(-1) }]} />
                <AppText type="t14" numberOfLines={2} style={figureLine.label}>
                  {t({ english: line.subFund_Name_EN, thai: line.subFund_Name_TH })}
                </AppText>
                <AppText type="b14" style={figureLine.figure}>
                  {`${formatMoney(line.subFund_InvestPercent)}%`}
                </AppText>
              </View>
            ))}
          </Card>
        </>
      ) : (
        <AppText type="t16" style={styles.empty}>
          {t(texts.empty)}
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  head: { marginVertical: size(16) },
  lists: { gap: size(24), marginTop: size(24), paddingHorizontal: edge },
  list: { gap: size(8) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: size(16) },
  card: { gap: size(8) },
  name: { flex: 1 },
  share: { alignItems: 'flex-end' },
  details: { color: tone.grey, textDecorationLine: 'underline' },
  lines: { gap: size(16), marginTop: size(24), marginHorizontal: edge },
  dot: { width: size(10), height: size(10), marginTop: size(7), borderRadius: size(5) },
  empty: { marginTop: size(24), textAlign: 'center', color: tone.grey },
});
