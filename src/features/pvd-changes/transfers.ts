import { push } from '@/navigation/go';
import type { Flag, FollowPreview, SplitFund, SplitPreview, Transfer } from '@/services/pvdChanges';

/** A transfer between two main funds, as it goes from its third step to the end. */
export interface ChosenTransfer extends Transfer {
  /** Whether a new split of contributions goes with it. */
  change_Contribution_Allocation: Flag;
}

/** What the last page is opened with where new contributions change as well: one of the two answers of the fund. */
export interface TransferWithContributions extends ChosenTransfer {
  /** A new split, and the fund's answer to it. */
  mainFundDetails?: SplitFund[];
  contributionAllocation_Details?: SplitPreview;
  /** They follow the money. */
  reAllocate_Details?: FollowPreview;
}

/** Asks for the code that orders a transfer, with the new split if there is one. */
export function orderTransfer(transfer: ChosenTransfer & { mainFundDetails?: SplitFund[] }) {
  const { transferType, from_fund_No, to_fund_No, to_planId, from_subFundDetails, to_subFundDetails } = transfer;
  const { change_Contribution_Allocation: change_ContributionAllocation, mainFundDetails } = transfer;
  push('OTP_Transaction', {
    message: `PVD_Change_Investment_Transfer_Fund_${mainFundDetails ? 'contributionAllocation' : 'reAllocate'}`,
    data_changeInvestment: {
      transferType,
      from_fund_No,
      to_fund_No,
      to_planId,
      from_subFundDetails,
      to_subFundDetails,
      change_ContributionAllocation,
      mainFundDetails,
    },
    otherData: {},
  });
}
