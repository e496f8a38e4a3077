/*
 * Lets the member pick a plan in the receiving fund, then completes the transfer and chooses the
 * next page. The transfer is validated first. A fund that moves as a whole goes to the page where
 * contributions follow; otherwise the service says whether the split may change.
 */
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { SplitCheck, Transfer } from '@/services/pvd/pvdChanges';
import { textTable } from '@/shared/textTable';
import { PlanChoice } from '../PlanChoice';
import { checkedLines } from '../plans';
import { changeTexts } from '../texts';
import type { ChosenTransfer, Leaving } from '../transfers';

const texts = textTable({ to: ['Switching In to', 'ไปยังกองทุนปลายทาง :'] });

/**
 * The target plan and its lines are left out because this page adds them.
 */
type Given = Pick<Leaving, 'message' | 'to_fund_Name'> & Omit<Transfer, 'to_planId' | 'to_subFundDetails'>;

const { validateSwitching_Confirm, validateContribution_Allocation } = pvdChangePaths.switchingFund;

/** The plan that the money follows in the fund that gets it. */
export default function TargetPlan({ route: { params } }: { route: { params?: Given } }) {
  const { message, to_fund_Name, ...moved } = params ?? ({} as Given);
  return (
    <PlanChoice
      steps={[3, 5]}
      lead={texts.to}
      about={to_fund_Name}
      line={() => changeTexts.plan}
      menu="transfer"
      fund_No={moved.to_fund_No}
      onNext={async ({ planId, subFundDetails }) => {
        // The change amount is dropped from each line, and the other fields pass through as they
        // are.
        const to_subFundDetails = checkedLines(subFundDetails).map(({ subFund_ChangeAmount: _, ...line }) => line);
        const transfer: Transfer = { ...moved, to_planId: planId, to_subFundDetails };
        // The answer is not used, but it is awaited so that a failure ends the work here, before
        // the split is asked about.
        await askFund(validateSwitching_Confirm, transfer);
        // N stands until the service answers Y, so both routes that offer no choice of split share
        // this object.
        const keeping: ChosenTransfer = { ...transfer, change_Contribution_Allocation: 'N' };
        if (message === 'Transfer_All_Amount_Only') {
          return [
            'PVD_Change_Investment_Transfer_step_4_contribution_allocation_select_one_only',
            { ...keeping, message },
          ];
        }
        const { change_Contribution_Allocation } = await askFund<SplitCheck>(
          validateContribution_Allocation,
          {},
          (data) => data.change_Contribution_Allocation,
        );
        // The message names the plan page, by which TransferSummary knows that it can order
        // without a further preview.
        return change_Contribution_Allocation === 'Y'
          ? [
              'PVD_Change_Investment_Transfer_step_4_contribution_allocation',
              { ...transfer, change_Contribution_Allocation },
            ]
          : [
              'PVD_Change_Investment_Transfer_step_5_confirm_transferring_between_funds',
              { ...keeping, message: 'PVD_Change_Investment_Transfer_step_3_select_plan' },
            ];
      }}
    />
  );
}
