import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { CurrentPlan } from '@/services/pvd/pvdChanges';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { evenLines } from '@/ui/evenLines';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { refusalTexts } from '@/ui/pvd/refusals';
import { useFundWork } from '@/ui/pvd/useFundWork';
import { size, tone } from '@/ui/theme';
import { ChangeStep } from './ChangeStep';
import { FundPlan } from './FundPlan';
import { changeTexts, closeInCapitals, nameOf, planTitle } from './texts';
import { afterChoice, type Choices, type PlanChoice, pageOf } from './ways';

const texts = textTable({
  choose: ['Select Investment Plan Type', 'เลือกประเภทแผนการลงทุน'],
  keep: ['Use the current investment plan', 'ใช้แผนการลงทุนเดิม'],
  change: ['Switch to the new investment plan', 'สับเปลี่ยนแผนการลงทุนกองทุนนี้'],
  sameOfAllocation: [
    'Investment of rebalance and reallocation\nmust be the same plan,\nplease select the plan.',
    'เนิ่องจากแผนการลงทุนเงินปัจจุบันและเงินเข้าใหม่\nต้องเป็นแผนเดียวกัน\nโปรดกำหนดแผนการลงทุน',
  ],
  sameOfTransfer: [
    'Investment of rebalance and reallocation\nmust be the same plan,\nplease select the plan.',
    'เนื่องจากแผนการลงทุนเงินปัจจุบันและเงินเข้าใหม่\nต้องเป็นแผนเดียวกัน\nโปรดกำหนดแผนการลงทุน',
  ],
});

/** What differs while money is moved as well. */
const ofWay = {
  allocation: {
    steps: [2, 3],
    period: refusalTexts.splitPeriod,
    pending: refusalTexts.splitPending,
    same: texts.sameOfAllocation,
    orders: 'PVD_Change_Investment_Specify_Contribution_Allocation_Pending',
  },
  transfer: {
    steps: [4, 5],
    period: refusalTexts.transferPeriod,
    pending: undefined,
    same: texts.sameOfTransfer,
    orders: 'PVD_Change_Investment_Transfer_Transaction_Pending',
  },
} as const;

/** Whether a fund that gets new contributions keeps its plan for them. The name of the page tells which fund, and why. */
export default function InvestmentPlan({
  route: { params },
}: {
  route: { params?: Choices & { menuReallocate: CurrentPlan } };
}) {
  const t = useText();
  const { name } = useRoute();
  const { way, fund } = pageOf(name);
  const { steps, period, pending, same, orders } = ofWay[way];
  const { menuReallocate: plan, ...others } = params ?? ({} as NonNullable<typeof params>);
  const { fund_No, fund_Name_TH, fund_Name_EN } = plan ?? {};
  const split = { ...others, fund_No, fund_Name_TH, fund_Name_EN } as Choices;
  const work = useFundWork(
    async (choice: PlanChoice) => {
      await askFund(pvdChangePaths.rebalance.validateRebalanceAndReallocate, { fund_No, moneySelection: 'F' });
      return afterChoice(way, fund, choice, split);
    },
    (message2) => ({
      period,
      pending,
      order: [orders, { fromPage: name, dataToContinue: { ...split, message2 } }],
      close: closeInCapitals,
    }),
  );
  if (!plan) return <ChangeStep steps={steps} title={changeTexts.selectPlan} />;
  const share = split.con_AllocationFund.find((each) => Number(each.fund_No) === Number(fund_No));
  const choice = (words: keyof typeof texts, value: PlanChoice) => (
    <PrimaryButton kind="white" content={t(texts[words])} onPress={() => work.start(value)} style={styles.choice} />
  );
  return (
    <ChangeStep steps={steps} title={changeTexts.selectPlan} lead={changeTexts.yourPlan} work={work}>
      <FundPlan
        fund={nameOf(plan)}
        share={share?.contribution_Allocation_Rate ?? 0}
        heading={changeTexts.reallocation}
        title={plan.planCode ? planTitle(plan.planName_TH, plan.planName_EN) : undefined}
        lines={plan.subFundDetails}
      />
      <AppText type={plan.planCode ? 'b16' : 't14'} style={styles.words}>
        {plan.planCode ? t(texts.choose) : evenLines(t(same))}
      </AppText>
      {plan.planCode !== '' && choice('keep', 'Use the current plan')}
      {choice('change', 'Switch to the new plan')}
    </ChangeStep>
  );
}

const styles = StyleSheet.create({
  words: { marginTop: size(24), marginBottom: size(16), color: tone.white },
  choice: { marginBottom: size(16) },
});
