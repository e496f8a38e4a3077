import { useNavigation, useRoute } from '@react-navigation/native';
import { push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { MoneySelection, PlanBalance, PlanPreview as Preview } from '@/services/pvd/pvdChanges';
import type { TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { tone } from '@/ui/theme';
import { ChangeStep } from '../ChangeStep';
import type { PlanRow } from '../PlanCard';
import { PlanPreview } from '../PlanPreview';
import { checkedLines, shareLines } from '../plans';
import { changeTexts } from '../texts';
import { useOpening } from '../useOpening';
import { usePlanRows } from '../usePlanRows';
import { isOfOne, type Planned } from './planChange';

const texts = textTable({
  title: ['Confirm Switching Plan', 'ยืนยันรายการสับเปลี่ยนแผน'],
  today: ['Current Investment Plan', 'แผนการลงทุนเดิมของท่าน'],
  after: ['Switch Investment Plan to', 'สับเปลี่ยนแผนการลงทุนไปยัง'],
  amount: ['Current Amount', 'จำนวนเงินปัจจุบัน'],
  amountAfter: ['Total Amount after Switching', 'จำนวนเงินปัจจุบัน'],
});

const { reAllocate, reBalance, reBalanceAndReAllocate } = pvdChangePaths.rebalance;
const previews: Readonly<Record<MoneySelection, string>> = {
  F: reAllocate,
  C: reBalance,
  B: reBalanceAndReAllocate,
};

const ofOne = {
  steps: [3, 3],
  gain: tone.blue,
  debt: tone.white,
  message: 'PVD_Change_Investment_Single_Fund',
  failed: 'PVD_Change_Investment_Single_Transaction_Fail',
} as const;
const ofSeveral = {
  steps: [4, 4],
  gain: tone.gain,
  debt: tone.loss,
  message: 'PVD_Change_Investment_Multiple_Fund',
  failed: 'PVD_Change_Investment_Multiple_Transaction_Fail',
} as const;

/** The lines of the order: where only new contributions change, each stands beside all that lies in the fund. */
const orderedLines = ({ current_Balance, new_Balance }: Preview, moneySelection: MoneySelection) =>
  checkedLines(
    moneySelection === 'F'
      ? new_Balance.policy_New.map((line) => ({
          ...line,
          subFund_TotalAmount: current_Balance.totalAmount,
          subFund_ChangeAmount: 0,
        }))
      : new_Balance.policy_Current,
  );

/** Today's plan above the new one, as the fund works them out. The code that follows orders it. */
export default function ConfirmPlan({ route: { params = {} } }: PageProps<Planned>) {
  const { isFocused } = useNavigation();
  const { steps, gain, debt, message, failed } = isOfOne(useRoute().name) ? ofOne : ofSeveral;
  const { fund_No, moneySelection = 'F', fundDetails: [plan] = [] } = params;
  const opening = useOpening('preview', async () => {
    const lines = plan?.subFundDetails ?? [];
    const subFundDetails = moneySelection === 'F' ? shareLines(lines) : checkedLines(lines);
    const fields = { fund_No, planId: plan?.planId, moneySelection, subFundDetails };
    const reads = (data: Preview) => data.current_Balance && data.new_Balance;
    try {
      return await askFund<Preview>(previews[moneySelection], fields, reads);
    } catch {
      if (isFocused()) push(failed);
      throw new Error('There is no preview.');
    }
  });

  const { answer: preview } = opening;
  const confirm = () =>
    preview &&
    push('OTP_Transaction', {
      message,
      data_changeInvestment: orderedLines(preview, moneySelection),
      otherData: { moneySelection, fund_No, planId: plan?.planId },
    });
  return (
    <ChangeStep
      steps={steps}
      title={changeTexts.confirmStep}
      lead={texts.title}
      opening={opening}
      next={{ content: changeTexts.confirm, onPress: confirm }}
    >
      {preview && <TodayAndAfter {...preview} moneySelection={moneySelection} gain={gain} debt={debt} />}
    </ChangeStep>
  );
}

/** Which plans change: that of what comes in, that of what is there, or both. */
const changing = { F: [0, 1], C: [1, 2], B: [0, 2] } as const;

interface Props extends Preview {
  moneySelection: MoneySelection;
  gain: string;
  debt: string;
}

function TodayAndAfter({ current_Balance, new_Balance, effectiveDate, moneySelection, gain, debt }: Props) {
  const { shares, balance, after } = usePlanRows();
  const partsOf = (of: PlanBalance, caption: TextEntry, rows: PlanRow[], totalColor?: string) =>
    [
      {
        name: changeTexts.reallocation,
        planCode: of.planCode_New,
        caption: changeTexts.newShare,
        rows: shares(of.policy_New),
      },
      {
        name: changeTexts.rebalancing,
        planCode: of.planCode_Current,
        caption,
        rows,
        total: of.totalAmount,
        totalColor,
      },
    ].slice(...changing[moneySelection]);
  const held = balance(current_Balance.policy_Current, gain);
  const color = current_Balance.totalAmount < 0 ? debt : undefined;
  return (
    <PlanPreview
      today={{ heading: texts.today, parts: partsOf(current_Balance, texts.amount, held, color) }}
      after={{
        heading: texts.after,
        parts: partsOf(new_Balance, texts.amountAfter, after(new_Balance.policy_Current)),
      }}
      effectiveDate={effectiveDate}
      isEstimate={moneySelection !== 'F'}
    />
  );
}
