import type { PageProps } from '@/navigation/pages';
import { textTable } from '@/shared/textTable';
import { ChangeStep } from '../ChangeStep';
import { SplitPreview } from '../SplitPreview';
import { changeTexts } from '../texts';
import { orderTransfer, type TransferWithContributions } from '../transfers';

const texts = textTable({ follows: ['Confirm Reallocation Plan', 'ยืนยันแผนเงินเข้าใหม่'] });

/** What a transfer will change of new contributions: their split, or that they follow the money. The code that follows orders it. */
export default function ConfirmTransfer({ route: { params } }: PageProps<TransferWithContributions>) {
  const { mainFundDetails, contributionAllocation_Details, reAllocate_Details } = params ?? {};
  const preview = contributionAllocation_Details ?? reAllocate_Details;
  return (
    <ChangeStep
      steps={[5, 5]}
      title={changeTexts.confirmStep}
      lead={mainFundDetails ? changeTexts.confirmSplit : texts.follows}
      next={params && { content: changeTexts.confirm, onPress: () => orderTransfer(params, mainFundDetails) }}
    >
      {preview && <SplitPreview {...preview} />}
    </ChangeStep>
  );
}
