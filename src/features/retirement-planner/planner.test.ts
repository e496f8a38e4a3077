/*
 * Pins down the planner's rules in tables of input and expected outcome: what typing leaves in a
 * field, how ages push each other, which ages a chart names, and where the money ends. Most cases
 * sit on either side of a limit, so a limit that shifts by one step shows up here. The plans for
 * the last test go through the real resultOf, so they also check how rows become a graph.
 */
import { expect, test } from 'vitest';
import { firstCalculation, inputOf, resultOf, withdrawalPercentForAge } from '@/services/retirementPlan';
import type { RetirementCalculation } from '@/services/types';
import { type Ages, moveAge } from './ages';
import { addDecimalDigi, cleanDecimalInput, commitNumberField, type NumberRule, rules } from './numberFields';
import { ageTicks, amountLines, lastsUntil } from './projection';

test.each([
  ['.', ''],
  ['-', ''],
  ['12.34.', '1234.'],
  ['12.345', '12.34'],
  ['1.2.3', '12.3'],
  ['1.2.3.4', '12.3.4'],
  ['007', '007'],
])('typed "%s" stays as "%s"', (typed, kept) => expect(cleanDecimalInput(typed)).toBe(kept));

test.each<[NumberRule, left: string, shown: string, wrong: boolean]>([
  [rules.amount, '', '0.00', false],
  [rules.amount, '007', '7.00', false],
  [rules.amount, '.5', '0.50', false],
  [rules.amount, '12.', '12.00', false],
  [rules.amount, '1234567.8', '1,234,567.80', false],
  [rules.amount, '10000000000', '10,000,000,000.00', false],
  [rules.amount, '10000000000.01', '0.00', true],
  [rules.amount, '12.3.4', '0.00', true],
  [rules.amount, '1,234', '0.00', true],
  [rules.amount, '1e5', '0.00', true],
  [rules.salary, '', '0.00', true],
  [rules.salary, '0.5', '0.50', true],
  [rules.increase, '10', '10.00', false],
  [rules.increase, '99.4', '99.40', true],
  [rules.increase, '99.5', '0.00', true],
  [rules.inflation, '0', '0.00', true],
  [rules.contribution, '15.01', '15.01', true],
  [rules.yield, '100', '100.00', false],
  [rules.yield, '1000', '0.00', true],
  [rules.yield, '4,5', '0.00', true],
  [rules.socialSecurity, '7500', '7,500.00', false],
  [rules.socialSecurity, '7500.01', '0.00', true],
])('with %o a field that is left with "%s" shows "%s"', (rule, left, text, wrong) => {
  expect(commitNumberField(rule, left)).toEqual({ text, wrong });
  // Formatting what is already formatted must change nothing, thousands commas included.
  expect(addDecimalDigi(text)).toBe(text);
});

// Ages before the moved one are capped by it, those after it are raised to it. Retirement moved to
// 25 gives min(30, 25), 25, max(80, 25).
test.each<[Ages, moved: number, to: number, Ages]>([
  [[30, 60, 80], 0, 61, [61, 61, 80]],
  [[30, 60, 80], 0, 90, [90, 90, 90]],
  [[30, 60, 80], 1, 25, [25, 25, 80]],
  [[30, 60, 80], 2, 55, [30, 55, 55]],
  [[30, 60, 80], 2, 20, [20, 20, 20]],
  [[80, 80, 80], 0, 81, [81, 81, 81]],
])('of the ages %j, number %i moved to %i pushes the others', (ages, moved, to, next) =>
  expect(moveAge(ages, moved, to)).toEqual(next),
);

// The ages stand at the edges of the steps: the rate rises from 56 to 57, from 60 to 61 and from
// 67 to 68.
test('the later the retirement, the more is drawn in a year', () =>
  expect([56, 57, 60, 61, 66, 67, 68].map(withdrawalPercentForAge)).toEqual([3.5, 4, 4, 4.5, 4.5, 4.5, 5]));

// A plain test for falsy values would turn a recorded 0 into 3.00; only null and empty text may do
// so.
test.each([
  [null, '3.00'],
  ['', '3.00'],
  [0, '0'],
])('inflation that is on record as %j counts as %s percent', (P_Inf, percent) => {
  const record = { ...firstCalculation(''), P_Inf } as RetirementCalculation;
  expect(inputOf(record).P_Inflation_Percent).toBe(percent);
});

// The span chooses the step: 41 to 60 is 19 years, thus steps of 3, and the last age named is 59,
// not 60. A span of nothing falls back to 25 to 75.
test.each([
  [25, 80, '25 35 45 55 65 75'],
  [55, 60, '55 56 57 58 59 60'],
  [50, 60, '50 52 54 56 58 60'],
  [41, 60, '41 44 47 50 53 56 59'],
  [35, 60, '35 39 43 47 51 55 59'],
  [60, 60, '25 35 45 55 65 75'],
])('a chart from %i to %i names the ages %s', (from, to, ages) => expect(ageTicks(from, to).join(' ')).toBe(ages));

/** A plan from 59 to 62 with these balances from retirement at 60 on. */
function plan(score: string, ...left: number[]) {
  const row = { Flag_Type: 'AF', BAL_PVD_RET: '', BAL_RMF_RET: '', BAL_TOT_RET: '', Est_AF_TOT_BAL: '900' };
  // The same in every row; only age and balance differ, and the first row is flagged 'BF' instead
  // of 'AF'.
  const summary = { AF_IncomeNeed: '1000', Est_YouHave: '', Est_ShortFall: '', Est_Score_Ratio: score };
  const rows = left.map((balance, year) => ({
    ...row,
    ...summary,
    Age: String(60 + year),
    AF_TOT_BAL: String(balance),
    ...(year === 0 && { Flag_Type: 'BF', BAL_PVD_RET: String(balance), BAL_TOT_RET: String(balance) }),
  }));
  return resultOf(rows, { ...inputOf(firstCalculation('')), P_Age_Start: '59', P_Age_Retire: '60', P_Age_End: '62' });
}

test('the picture names the last age with a balance, and has room for all that it draws', () => {
  expect(lastsUntil(plan('60', 600, 100, -400))).toBe(61);
  // A score of 100 gives the end of the plan at once, though the last balance is 0.
  expect(lastsUntil(plan('100', 1000, 500, 0))).toBe(62);
  expect(lastsUntil(plan('0', 0, -500, -1000))).toBe(60);
  const short = plan('60', 600, 100, -400);
  // The balance of -400 is drawn as 0, so no area dips below the axis.
  expect(short.graph.lineChartEST.map(({ y }) => y)).toEqual([600, 100, 0]);
  expect([amountLines(short, true).to, amountLines(short, false).to]).toEqual([1000, 600]);
  // With nothing to draw the lines still need a height, so a fixed scale up to 500,000 is used.
  expect(amountLines(plan('0', 0, 0, 0), false).to).toBe(500_000);
});
