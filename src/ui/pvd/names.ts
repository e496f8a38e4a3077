import type { TextEntry } from '@/shared/language';

/** "Investment Plan: GROWTH" */
export const planTitle = (thai = '', english = thai): TextEntry => ({
  english: `Investment Plan: ${english}`,
  thai: `แผนการลงทุน : ${thai}`,
});

interface Named {
  fund_Name_TH?: string;
  fund_Name_EN?: string;
  subFund_Name_TH?: string;
  subFund_Name_EN?: string;
}
/** The name of a fund or a sub-fund. */
export const nameOf = (of: Named): TextEntry => ({
  english: of.fund_Name_EN ?? of.subFund_Name_EN ?? '',
  thai: of.fund_Name_TH ?? of.subFund_Name_TH ?? '',
});
