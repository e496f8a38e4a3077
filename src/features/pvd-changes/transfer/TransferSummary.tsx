/*
 * Shows what a transfer takes and brings, and on confirming either orders it or leads to one more
 * preview. The summary is asked for with the chosen transfer, and its answer fills both the page
 * and the order that confirm builds. What follows depends on the route: a new split is previewed
 * first, contributions that follow the money get a preview of their own, and a kept split is
 * ordered at once. The two preview pages carry the same transfer on to be ordered there.
 */
import { back } from '@/navigation/go';
import type { Next, PageProps, RouteName } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type {
  AmountLine,
  ChosenLine,
  FollowPreview,
  SplitFund,
  SplitPreview,
  TransferSummary as Summary,
  TransferType,
} from '@/services/pvd/pvdChanges';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { useFundWork } from '@/ui/pvd/useFundWork';
import { ChangeStep } from '../ChangeStep';
import { PlanPreview } from '../PlanPreview';
import { changeTexts, closeInCapitals } from '../texts';
import { type ChosenTransfer, orderTransfer, transferIn } from '../transfers';
import { useOpening } from '../useOpening';
import { usePlanRows } from '../usePlanRows';

/**
 * The English estimate is the shared one, while the Thai one is written out here because it opens
 * with one star instead of two.
 */
const texts = textTable({
  lead: ['Confirm Transferring Between Funds', 'ยืนยันรายการโอนย้ายเงินระหว่างกองทุน'],
  from: ['Transfer From Fund', 'โอนย้ายเงินจากกองทุนต้นทาง'],
  to: ['To Fund', 'ไปยังกองทุนปลายทาง'],
  current: ['Current Amount', 'สัดส่วนเข้าใหม่'],
  after: ['Total Amount after Switching', 'สัดส่วนเข้าใหม่'],
  estimate: [
    changeTexts.estimate.english,
    '* มูลค่าเงินที่แสดงเป็นค่าประมาณการ ซึ่งมูลค่าเงินที่เกิดขึ้นจริงอาจจะมากกว่า หรือน้อยกว่าที่แสดงได้',
  ],
});

type Given = ChosenTransfer & {
  /** The page that led here. */
  message: RouteName;
  /** The new split, if there is one. */
  mainFundDetails?: SplitFund[];
};

/** What is ordered is what was shown. */
const confirmed = (lines: readonly AmountLine[], type: TransferType): ChosenLine[] =>
  lines.map(({ subFund_No, subFund_Code, subFund_InvestPercent, subFund_TotalAmount, subFund_ChangeAmount }) => ({
    subFund_No,
    subFund_Code,
    subFund_InvestPercent,
    subFund_TotalAmount: type === 'ALL' ? subFund_TotalAmount : subFund_ChangeAmount,
  }));

/**
 * The length itself is the verdict: a missing list and an empty one are both falsy, so neither
 * passes as a preview.
 */
const hasFunds = ({ mainFundDetails }: Partial<SplitPreview | FollowPreview>) => mainFundDetails?.length;

const { switchingFund, contributionAllocation } = pvdChangePaths;

/** What a transfer takes from one main fund and brings to the other. */
export default function TransferSummary({ route: { params } }: PageProps<Given>) {
  const t = useText();
  const { balance, arrived } = usePlanRows();
  // Spreading allows for missing params, which then give undefined fields instead of an error. The
  // three fields named first steer this page and are kept out of the request for the summary.
  const { message, mainFundDetails, change_Contribution_Allocation, ...chosen } = { ...params } as Given;
  const opening = useOpening('summary', () =>
    askFund<Summary>(
      switchingFund.switchingFund_Confirm,
      transferIn(chosen),
      (data) => data.from_SubFundDetails && data.to_SubFundDetails,
    ),
  );
  const summary = opening.answer;
  const work = useFundWork(
    async (transfer: ChosenTransfer): Promise<Next> => {
      // A new split is looked at before the message, so it wins whatever page led here.
      // ConfirmTransfer needs mainFundDetails as well as the preview, as it orders with them.
      if (mainFundDetails) {
        const contributionAllocation_Details = await askFund<SplitPreview>(
          contributionAllocation.contributionAllocation_Confirm,
          { mainFundDetails },
          hasFunds,
        );
        return [
          'PVD_Change_Investment_Transfer_step_5_contributionAllocation_confirm',
          { ...transfer, mainFundDetails, contributionAllocation_Details },
        ];
      }
      // Keeping the split arrives with the name of the plan page, whether from TodaysSplit or
      // straight from TargetPlan. Any other message means that contributions follow the money, and
      // that change is shown before it is ordered.
      if (message !== 'PVD_Change_Investment_Transfer_step_3_select_plan') {
        const reAllocate_Details = await askFund<FollowPreview>(
          switchingFund.reAllocate_Confirm,
          transferIn(transfer),
          hasFunds,
        );
        return ['PVD_Change_Investment_Transfer_step_5_reAllocate_confirm', { ...transfer, reAllocate_Details }];
      }
      // Nothing is returned, so the work names no next page and does not wait for the order.
      return void orderTransfer(transfer);
    },
    () => ({ close: closeInCapitals }),
  );
  // Fund numbers and lines come from the summary's answer, whose keys have a capital F that the
  // transfer's have not. The type, the plan and the flag for the split come from the route. For
  // ALL a line keeps its total; otherwise its change amount takes that place, so a line with a
  // total of 400 and a change of 100 is ordered as 100.
  const confirm = ({ from_Fund_No, to_Fund_No, from_SubFundDetails, to_SubFundDetails }: Summary) =>
    work.start({
      transferType: chosen.transferType,
      from_fund_No: from_Fund_No,
      to_fund_No: to_Fund_No,
      to_planId: chosen.to_planId,
      from_subFundDetails: confirmed(from_SubFundDetails, chosen.transferType),
      to_subFundDetails: confirmed(to_SubFundDetails, chosen.transferType),
      change_Contribution_Allocation,
    });
  // A refused opening goes back to the page before. Until the summary is there, pressing confirm
  // does nothing, as there are no lines to order.
  return (
    <ChangeStep
      steps={[5, 5]}
      title={changeTexts.confirmStep}
      lead={texts.lead}
      opening={opening}
      onRefused={back}
      closeWords={closeInCapitals}
      work={work}
      next={{ content: changeTexts.confirm, onPress: () => summary && confirm(summary) }}
    >
      {summary && (
        <PlanPreview
          today={{
            heading: texts.from,
            name: t({ english: summary.from_Fund_Name_EN, thai: summary.from_Fund_Name_TH }),
            parts: [
              {
                planCode: summary.from_PlanCode,
                caption: texts.current,
                rows: balance(summary.from_SubFundDetails),
                total: summary.from_TotalAmount,
              },
            ],
          }}
          after={{
            heading: texts.to,
            name: t({ english: summary.to_Fund_Name_EN, thai: summary.to_Fund_Name_TH }),
            parts: [
              {
                planCode: summary.to_PlanCode,
                caption: texts.after,
                rows: arrived(summary.to_SubFundDetails),
                total: summary.to_TotalAmount,
              },
            ],
          }}
          effectiveDate={summary.effectiveDate}
          isEstimate
          estimate={texts.estimate}
        />
      )}
    </ChangeStep>
  );
}
