import { push } from '@/navigation/go';
import type { Flag, FollowPreview, SplitFund, SplitPreview, Transfer } from '@/services/pvd/pvdChanges';
import type { HeldLine, PlanLine } from '@/services/types';

/** A main fund that money is to leave, as the second step of a transfer is opened. */
export interface Leaving {
  /** Some can be left only as a whole. */
  message: 'Both' | 'Transfer_All_Amount_Only';
  /** What lies in it. */
  dataStep2Edit: readonly HeldLine[];
  planDetails_A?: PlanLine;
  from_fund_No: number;
  from_fund_Name: string;
  to_fund_No: number;
  to_fund_Name: string;
}

/** A transfer between two main funds, as it goes from its third step to the end. */
export interface ChosenTransfer extends Transfer {
  /** Whether a new split of contributions goes with it. */
  change_Contribution_Allocation: Flag;
}

/** What the last page is opened with where new contributions change as well: one of the two answers of the fund. */
export interface TransferWithContributions extends ChosenTransfer {
  /** A new split, and the fund's answer to it. */
  mainFundDetails?: readonly SplitFund[];
  contributionAllocation_Details?: SplitPreview;
  /** They follow the money. */
  reAllocate_Details?: FollowPreview;
}

/** What the fund reads of a transfer. */
export const transferIn = (chosen: Partial<Transfer>) => ({
  transferType: chosen.transferType,
  from_fund_No: chosen.from_fund_No,
  to_fund_No: chosen.to_fund_No,
  to_planId: chosen.to_planId,
  from_subFundDetails: chosen.from_subFundDetails,
  to_subFundDetails: chosen.to_subFundDetails,
});

/** Asks for the code that orders a transfer, with the new split if there is one. */
export const orderTransfer = (chosen: Partial<ChosenTransfer>, mainFundDetails?: readonly SplitFund[]) =>
  push('OTP_Transaction', {
    message: `PVD_Change_Investment_Transfer_Fund_${mainFundDetails ? 'contributionAllocation' : 'reAllocate'}`,
    data_changeInvestment: {
      ...transferIn(chosen),
      change_ContributionAllocation: chosen.change_Contribution_Allocation,
      mainFundDetails,
    },
    otherData: {},
  });
