/*
 * Lets the fund work out what a new split of contributions changes, shows that as the last of
 * three steps, and passes the split on to the OTP page once confirmed. The preview appears only
 * when an answer is there.
 */
import { push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { pvdChangePaths } from '@/services/paths/pvdPaths';
import { askFund } from '@/services/pvd/askFund';
import type { SplitPreview as Preview, Split } from '@/services/pvd/pvdChanges';
import { ChangeStep } from '../ChangeStep';
import { SplitPreview } from '../SplitPreview';
import { changeTexts } from '../texts';
import { useOpening } from '../useOpening';

/** What a new split of contributions will change. The code that follows orders it. */
export default function ConfirmSplit({ route: { params } }: PageProps<Split>) {
  const { mainFundDetails = [] } = params ?? {};
  // The 'Y' is set for each fund on copies made for this question alone. The route's own list
  // stays as it was.
  const opening = useOpening('new split', () =>
    askFund<Preview>(
      pvdChangePaths.contributionAllocation.contributionAllocation_Confirm,
      // The order tells the truth about the plans that stay.
      { mainFundDetails: mainFundDetails.map((fund) => ({ ...fund, changeReallocate_Plan: 'Y' })) },
      (data) => data.mainFundDetails?.length,
    ),
  );
  // Sends the list as it came, with its own changeReallocate_Plan values and not those of the
  // preview.
  const confirm = () =>
    push('OTP_Transaction', {
      message: 'PVD_Change_Investment_Specify_Contribution_Allocation',
      data_changeInvestment: { mainFundDetails },
    });
  return (
    <ChangeStep
      steps={[3, 3]}
      title={changeTexts.confirmStep}
      lead={changeTexts.confirmSplit}
      opening={opening}
      next={{ content: changeTexts.confirm, onPress: confirm }}
    >
      {opening.answer && <SplitPreview {...opening.answer} />}
    </ChangeStep>
  );
}
