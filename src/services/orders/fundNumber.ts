import type { Fund, Id } from '../types';

type Names = 'fund_no' | 'FundNo' | 'Fund_No';

/** The number of a fund, under whichever name its record has it. */
export const fundNumber = (fund: Partial<Pick<Fund, Names>> & { fundNo?: Id } = {}): Id | undefined =>
  fund.fund_no ?? fund.FundNo ?? fund.Fund_No ?? fund.fundNo;
