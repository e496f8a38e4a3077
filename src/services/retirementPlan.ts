import type { RetirementCalculation, RetirementCalculationInput, RetirementResult } from './types';

/** What the planner calculates with, and where the record of the last calculation keeps it. A new input begins here. */
const fields = {
  P_CalType: 'CalType',
  P_Age_Start: 'Age_Curr',
  P_Age_Retire: 'Age_RET',
  P_Age_End: 'Age_End',
  P_Salary_PerYear: 'Salary_Year',
  P_Salary_PercentUp: 'Salary_Up',
  P_PrePVD_Percent: 'P_Pre_PVD',
  P_PostReturn_Percent: 'P_Post',
  P_Inflation_Percent: 'P_Inf',
  P_Want_Use: 'P_Want_Use',
  P_Withdrawl_Percent: 'P_Withdraw',
  P_PVD_Balance: 'Bal_401K',
  P_CON_MBR_Percent: 'P_PVD_MBR',
  P_CON_EMP_Percent: 'P_PVD_EMP',
  P_Pension_OTH: 'Pension_OTH',
  P_Pension_SSO: 'Pension_SSO',
  P_Pension_INS: 'Pension_INS',
  P_OTH_Balance: 'Bal_Other',
  P_RMF_Balance: 'Bal_RMF',
  P_Annual_Amount: 'EeOtherAnnual',
  P_PreINV_Percent: 'P_Pre_INV',
  P_LTF_SSF_Balance: 'Bal_LTF',
  P_INS_Balance: 'Bal_Insurance',
} as const satisfies Record<keyof RetirementCalculationInput, keyof RetirementCalculation>;

type Field = keyof typeof fields;
export const inputFields = Object.keys(fields) as Field[];

/** With whom asks, and when. */
export type RetirementCalculationRequest = RetirementCalculationInput &
  Record<'P_API_System' | 'P_Source' | 'P_MemberID' | 'P_Date_20MMYY', string>;

/**
 * The inputs that the record of a calculation holds: as texts, however the service writes them. It takes nothing else. What
 * the record lacks is as for somebody who begins.
 */
export function inputOf(record: RetirementCalculation) {
  const first = firstCalculation('');
  return Object.fromEntries(
    inputFields.map((field) => [field, String(record[fields[field]] ?? '') || first[fields[field]]]),
  ) as unknown as RetirementCalculationInput;
}

/** The record that the service keeps of a calculation. */
export const recordOf = (
  input: RetirementCalculationInput,
  MemberID: string,
  ValueDate: string,
): RetirementCalculation => ({
  ...(Object.fromEntries(inputFields.map((field) => [fields[field], input[field]])) as RetirementCalculation),
  MemberID,
  ValueDate,
  CalType: 'Y',
  Salary: (Number(input.P_Salary_PerYear) / 12).toFixed(2),
  P_Ratio: '0.00',
});

/** These only travel along. */
const idle: readonly Field[] = ['P_CalType', 'P_Withdrawl_Percent'];

/** Whether both come to the same result, however their figures are written. */
export const isSamePlan = (one: RetirementCalculationInput, other: RetirementCalculationInput) =>
  inputFields.every((field) => idle.includes(field) || Object.is(Number(one[field]), Number(other[field])));

/** What somebody begins with who has never used the planner. */
export const firstCalculation = (MemberID: string): RetirementCalculation => ({
  ...(Object.fromEntries(Object.values(fields).map((field) => [field, '0.00'])) as RetirementCalculation),
  MemberID,
  ValueDate: '',
  CalType: 'N',
  Age_Curr: '25',
  Age_RET: '60',
  Age_End: '80',
  Salary: '0.00',
  Salary_Up: '3.00',
  P_Inf: '3.00',
  P_Ratio: '0.00',
});

/** How much of the savings is drawn in a year after retirement, in percent. */
export const withdrawalPercentForAge = (age: number) => (age < 57 ? 3.5 : age < 61 ? 4 : age < 68 ? 4.5 : 5);

/** One year of the plan, as the service answers it: texts, in today's money. Only the day of retirement has a summary. */
export type RetirementProjectionRow = Record<
  | 'Age'
  | 'Flag_Type'
  | 'BAL_PVD_RET'
  | 'BAL_RMF_RET'
  | 'BAL_TOT_RET'
  | 'AF_TOT_BAL'
  | 'Est_AF_TOT_BAL'
  | 'AF_IncomeNeed'
  | 'Est_YouHave'
  | 'Est_ShortFall'
  | 'Est_Score_Ratio',
  string
>;

/** The figures of the day of retirement: the savings, what is needed, what will be there, what is missing, the score. */
export interface RetirementSummary {
  Actual_BAL_RET_AllYear: number;
  AF_IncomeNeed: number;
  Est_YouHave: number;
  Est_ShortFall: number;
  Est_Score_Ratio: number;
}

/** Makes one result of the years that the service answers. What is missing counts as 0. */
export function resultOf(
  rows: readonly RetirementProjectionRow[],
  input: RetirementCalculationInput,
): RetirementResult {
  const graph: RetirementResult['graph'] = {
    lineChartRMF: [],
    lineChartPVD: [],
    lineChartEST: [],
    lineChartAFRT: [],
  };
  let summary: RetirementSummary = {
    Actual_BAL_RET_AllYear: 0,
    AF_IncomeNeed: 0,
    Est_YouHave: 0,
    Est_ShortFall: 0,
    Est_Score_Ratio: 0,
  };
  for (const row of rows) {
    const x = Number(row.Age);
    const isRetirement = x === Number(input.P_Age_Retire);
    const isBefore = row.Flag_Type === 'BF';
    const rmf = Number(row.BAL_RMF_RET);
    const saved = { x, y: Number(row.BAL_PVD_RET) + rmf };
    const left = Math.max(0, Number(row.AF_TOT_BAL));
    const needed = Math.max(0, Number(row.Est_AF_TOT_BAL));
    if (isBefore) {
      graph.lineChartRMF.push({ x, y: rmf });
      graph.lineChartPVD.push(saved);
    }
    if (!isBefore || isRetirement) {
      graph.lineChartEST.push(isBefore ? saved : { x, y: left });
      if (needed > left) graph.lineChartAFRT.push({ x, y: needed });
    }
    if (isRetirement) {
      summary = {
        Actual_BAL_RET_AllYear: Number(row.BAL_TOT_RET || summary.Actual_BAL_RET_AllYear),
        AF_IncomeNeed: Number(row.AF_IncomeNeed || summary.AF_IncomeNeed),
        Est_YouHave: Number(row.Est_YouHave || summary.Est_YouHave),
        Est_ShortFall: Number(row.Est_ShortFall || summary.Est_ShortFall),
        Est_Score_Ratio: Number(row.Est_Score_Ratio || summary.Est_Score_Ratio),
      };
    }
  }
  return {
    input,
    wellnessScore: {
      gauge: (summary.Est_Score_Ratio / 100) * 180,
      actualBalRetAllYear: summary.Actual_BAL_RET_AllYear,
    },
    graph,
    wealthAfterRetirement: {
      AfIncomeNeed: summary.AF_IncomeNeed,
      EstYouHave: summary.Est_YouHave,
      EstShortFall: summary.Est_ShortFall,
      EstScoreRatio: summary.Est_Score_Ratio,
    },
  };
}
