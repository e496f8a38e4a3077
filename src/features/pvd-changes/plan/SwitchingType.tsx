import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { PageProps } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { MoneySelection, RebalancePeriod, SwitchingTypes } from '@/services/pvd/pvdChanges';
import { countWaiting } from '@/services/pvd/pvdOrders';
import { knownMoney } from '@/shared/formats';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { refusalTexts } from '@/ui/pvd/refusals';
import { useFundWork } from '@/ui/pvd/useFundWork';
import { size, tone } from '@/ui/theme';
import { ChangeStep } from '../ChangeStep';
import { NoPlan } from '../FundPlan';
import { PlanCard } from '../PlanCard';
import { GrandTotal, Rule } from '../PlanPreview';
import { switchings } from '../plans';
import { changeTexts, planTitle } from '../texts';
import { useOpening } from '../useOpening';
import { usePlanRows } from '../usePlanRows';
import { type Begun, type BegunOfSeveral, type Chosen, heldInOne, heldInOneOfSeveral, isOfOne } from './planChange';

const texts = textTable({
  type: ['Select Switching Type', 'เลือกประเภทการสับเปลี่ยน'],
  typeOfSeveral: ['Select Switching Plan', 'เลือกประเภทการสับเปลี่ยน'],
  amount: ['Total Amount', 'จำนวนเงิน'],
});
const choices = textTable<MoneySelection>({
  F: ['Reallocation plan', 'สับเปลี่ยนเฉพาะแผนเงินเข้าใหม่'],
  C: ['Rebalancing plan', 'สับเปลี่ยนเฉพาะแผนเงินปัจจุบัน'],
  B: ['Rebalancing and reallocation plan', 'สับเปลี่ยนแผนเงินเข้าใหม่และเงินปัจจุบัน'],
});

const { rebalance } = pvdChangePaths;

const ofOne = {
  steps: [1, 3],
  title: texts.type,
  held: heldInOne,
  askOpen: async (fund_No?: number) => {
    const fields = { fund_No, moneySelection: 'A' };
    const reads = (data: RebalancePeriod) => Array.isArray(data.moneySelection);
    return (await askFund<RebalancePeriod>(rebalance.inquiryRebalancePeriod, fields, reads)).moneySelection;
  },
  /** The last of several reasons tells why not. */
  counts: -1,
  pending: 'PVD_Change_Investment_Single_Transaction_Pending',
  next: 'PVD_Change_Investment_Single_step_2',
} as const;
const ofSeveral = {
  steps: [2, 4],
  title: texts.typeOfSeveral,
  held: heldInOneOfSeveral,
  askOpen: async (fund_No?: number) => {
    const reads = (data: SwitchingTypes) => Array.isArray(data.switchingType);
    const { switchingType } = await askFund<SwitchingTypes>(rebalance.inquirySwitchingType, { fund_No }, reads);
    return switchingType.map(({ moneySelection }) => moneySelection);
  },
  counts: 0,
  pending: 'PVD_Change_Investment_Multiple_Transaction_Pending',
  next: 'PVD_Change_Investment_Multiple_step_3',
} as const;

/** Whether an earlier order for the same money waits. */
async function isBlocked(fund_No: number | undefined, transType: string) {
  const fields = { transType, fund_No };
  const { totalRecord, totalPage = 0 } = await countWaiting(rebalance.inquiryRebalanceAndReallocate_Pending, fields);
  return Number(totalRecord) !== 0 || Number(totalPage) !== 0;
}

/** What of a fund gets another plan: what comes in, what is there, or both. The name of the page tells whether there are other funds. */
export default function SwitchingType({ route: { params = {} } }: PageProps<Begun & BegunOfSeveral>) {
  const t = useText();
  const isOne = isOfOne(useRoute().name);
  const { steps, title, held, askOpen, counts, pending, next } = isOne ? ofOne : ofSeveral;
  const { shares, balance } = usePlanRows();
  const { PVD_portfolio, fund_No } = params;
  const { name, total, plan, policy_New, policy_Current } = held(params);
  const opening = useOpening(`switching types ${fund_No}`, () => askOpen(fund_No));

  const orderPage = (moneySelection: MoneySelection) =>
    [
      pending,
      isOne ? { transType: switchings[moneySelection].blockedBy } : { transType: moneySelection, fund_No },
    ] as const;
  const work = useFundWork(
    async (moneySelection: MoneySelection) => {
      const { message, blockedBy } = switchings[moneySelection];
      if (!isOne && (await isBlocked(fund_No, blockedBy))) return { order: [...orderPage(moneySelection)] };
      await askFund(rebalance.validateRebalanceAndReallocate, { fund_No, moneySelection }, undefined, counts);
      const chosen: Partial<Chosen> = {
        message,
        fund_No,
        moneySelection,
        PVD_portfolio,
        policy_data_New: params.policy_data_New ?? params.policy_data_New1,
        policy_data_Current: params.policy_data_Current ?? params.policy_data_Current1,
      };
      return [next, chosen];
    },
    (moneySelection) => ({ period: refusalTexts.switchPeriod, order: [...orderPage(moneySelection)] }),
  );
  const amount = knownMoney(total);
  return (
    <ChangeStep steps={steps} title={title} lead={changeTexts.yourPlan} about={t(name)} opening={opening} work={work}>
      <AppText type="b16" role="heading" style={[styles.white, styles.first]}>
        {t(changeTexts.reallocation)}
      </AppText>
      {policy_New.length > 0 ? (
        <PlanCard
          title={t(planTitle(plan?.planCode_New_TH, plan?.planCode_New_EN))}
          captions={[t(changeTexts.policy), t(changeTexts.newShare)]}
          rows={shares(policy_New)}
        />
      ) : (
        <NoPlan />
      )}
      <AppText type="b16" role="heading" style={[styles.white, styles.heading]}>
        {t(changeTexts.rebalancing)}
      </AppText>
      {policy_Current.length > 0 ? (
        <PlanCard
          title={t(planTitle(plan?.planCode_Current_TH, plan?.planCode_Current_EN))}
          worth={[t(texts.amount), amount]}
          captions={[t(changeTexts.policy), t(texts.amount)]}
          rows={balance(policy_Current)}
        />
      ) : (
        <NoPlan />
      )}
      <GrandTotal amount={amount} />
      <Rule />
      <AppText type="b16" role="heading" style={styles.white}>
        {t(texts.type)}
      </AppText>
      {(['F', 'C', 'B'] as const).map(
        (moneySelection) =>
          opening.answer?.includes(moneySelection) && (
            <PrimaryButton
              key={moneySelection}
              kind="white"
              content={t(choices[moneySelection])}
              onPress={() => work.start(moneySelection)}
              style={styles.choice}
            />
          ),
      )}
    </ChangeStep>
  );
}

const styles = StyleSheet.create({
  white: { color: tone.white },
  first: { marginTop: size(8), marginBottom: size(8) },
  heading: { marginTop: size(24), marginBottom: size(8) },
  choice: { marginTop: size(16) },
});
