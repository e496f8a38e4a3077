/*
 * Checks the rules of the changes without a screen or a server: limits of rates and amounts, the
 * order of funds, the path through the wizards, the lines of a member's own plan and the choice of
 * pop-up. The wizard tests walk from page to page by feeding the parameters of one step into the
 * next, with askFund replaced by a fake that offers one plan per fund.
 */
import { expect, test, vi } from 'vitest';
import { askFund } from '@/services/pvd/askFund';
import type { PvdRefusal } from '@/services/types';
import { refusalOf } from '@/ui/pvd/refusals';
import { blocked } from './blocked';
import { checkedLines, chosenPlan, type Plan } from './plans';
import { isTooMuch, isWithin } from './shares';
import { afterChoice, afterPlan, afterShares, type Choices, type PlanChoice, sharesOf, ways } from './ways';

// Vitest lifts this call above the imports, so the wizard code already meets the fake. The plan
// number is derived from the fund, 10 for fund 1 and 20 for fund 2, which lets a test see whose
// plan was taken.
vi.mock('@/services/pvd/askFund', () => ({
  askFund: vi.fn(async (_path: string, { fund_No }: { fund_No: number }) => ({
    menuReallocate: [
      { fund_No, planId: fund_No * 10, subFundDetails: [{ subFund_No: fund_No, subFund_Percent: 100 }] },
    ],
  })),
}));

// Both limits belong to the range, and one hundredth beyond either of them is refused.
test.each([
  ['1.99', false],
  ['2', true],
  ['15', true],
  ['15.01', false],
  ['.', false],
  ['', false],
])('between 2 and 15 a rate of "%s": %s', (text, isRight) => {
  expect(isWithin(text, { minRate: 2, maxRate: '15.00' })).toBe(isRight);
  // A missing maximum becomes NaN, and no comparison with NaN holds, so even '2' and '15' are
  // refused here.
  expect(isWithin(text, { minRate: 2 })).toBe(false);
});

test('an amount that fits hides none that is too much elsewhere', () => {
  // The 500.1 there is becomes 50010 hundredths. '500.10' is the same number and fits, while
  // '500.11' gives 50011 and is too much.
  const line = (amount: string) => ({ amount, totalAmount: 500.1 });
  expect(isTooMuch([line('500.10'), line('')])).toBe(false);
  // The last line fits, so a check that looked at it alone would miss the first.
  expect(isTooMuch([line('500.11'), line('20')])).toBe(true);
});

const funds = (...rates: string[]) =>
  rates.map((newRate, index) => ({ fund_No: index + 1, fund_Code: `F${index + 1}`, newRate }));

test('fund A is the one that is left, wherever the fund lists it', () => {
  expect(sharesOf(funds('60', '40')).map((each) => [each.fund_No, each.contribution_Allocation_Rate])).toEqual([
    [1, 60],
    [2, 40],
  ]);
  // The second argument is a fund_No and puts that fund first. Each rate moves with its fund and
  // turns from text into a number.
  expect(sharesOf(funds('0.5', '99.5'), 2).map((each) => [each.fund_No, each.contribution_Allocation_Rate])).toEqual([
    [2, 99.5],
    [1, 0.5],
  ]);
});

test.each([
  [
    ['60', '40'],
    ['plan A', 'plan B', 'end'],
  ],
  [
    ['100', '0'],
    ['plan A', 'end'],
  ],
  [
    ['0', '100'],
    ['plan B', 'end'],
  ],
])('a split of %o asks for the plans of the funds that get something', async (rates, pages) => {
  // Turns page names back into short labels. They are read from ways, so the table above need not
  // repeat them.
  const names = Object.fromEntries([
    ...(['A', 'B'] as const).map((fund) => [ways.allocation.plan[fund], `plan ${fund}`]),
    [ways.allocation.end, 'end'],
  ]);
  let next = await afterShares('allocation', sharesOf(funds(...rates)));
  const seen = [];
  while (next) {
    const [name, params] = next as [string, Choices & { mainFundDetails?: unknown }];
    seen.push(names[name]);
    if (name === ways.allocation.end) {
      // Both funds are ordered, even one with a share of 0 whose plan page was passed over: it
      // still carries its current plan. The 100 comes from subFund_Percent of the fake, and
      // toEqual treats the undefined code like a missing one.
      expect(params.mainFundDetails).toEqual(
        [1, 2].map((fund_No) => ({
          fund_No,
          fund_Code: `F${fund_No}`,
          contribution_Allocation_Rate: Number(rates[fund_No - 1]),
          changeReallocate_Plan: 'N',
          planId: fund_No * 10,
          subFundDetails: [{ subFund_No: fund_No, subFund_Code: undefined, subFund_InvestPercent: 100 }],
        })),
      );
      break;
    }
    next = await afterChoice('allocation', name.endsWith('A') ? 'A' : 'B', 'Use the current plan', params);
  }
  // Should the way stop before its last page, 'end' is missing from the list and the comparison
  // fails.
  expect(seen).toEqual(pages);
});

test('a wizard goes on where an order was in its way, with what was chosen there', async () => {
  // Fund 2 is the one that is left, so it is A with 40, and fund 1 is B with 60.
  const split = (
    await afterShares('transfer', sharesOf(funds('60', '40'), 2), { transferType: 'ALL' })
  )?.[1] as Choices;
  const onward = (fund: 'A' | 'B', message2: PlanChoice) =>
    blocked[ways.transfer.plan[fund]]?.next?.({ ...split, message2 });
  expect((await onward('A', 'Switch to the new plan'))?.[0]).toBe(ways.transfer.select.A);
  expect(await onward('A', 'Use the current plan')).toEqual([
    ways.transfer.plan.B,
    expect.objectContaining({ transferType: 'ALL', menuReallocate: expect.objectContaining({ fund_No: 1 }) }),
  ]);
  // A member's own plan has the planId -1. Chosen for A, it must survive the step of B and not be
  // replaced by the current plan 20.
  const changed = { ...split, changeReallocate_Plan_A: 'Y', planID_A: -1 } as Choices;
  expect((await afterPlan('transfer', 'B', ways.transfer.plan.B, changed))?.[1]).toMatchObject({
    changeReallocate_Plan_A: 'Y',
    changeReallocate_Plan_B: 'N',
    mainFundDetails: [{ fund_No: 2, planId: -1 }, { fund_No: 1 }],
  });
  expect(askFund).toHaveBeenCalled();
});

test('the member’s own plan has what was typed, in the spelling of each menu', () => {
  const own = (line: object): Plan => ({
    planId: -1,
    planCode: 'DIY',
    planName_TH: 'DIY',
    planName_EN: 'DIY',
    subFundDetails: [1, 2].map((subFund_No) => ({ subFund_No, subFund_Code: `S${subFund_No}`, ...line })),
  });
  // The fund checks it under the name that its menu has for it.
  expect(chosenPlan(own({}), []).planId).toBe(-1);
  // Typed texts belong to lines by position: 96.85 to the first sub-fund, 3.15 to the second.
  const lines = (plan: Plan) => checkedLines(chosenPlan(plan, ['96.85', '3.15']).subFundDetails);
  expect(lines(own({ subFund_InvestPercent: 0, subFund_TotalAmount: 7, subFund_ChangeAmount: 3 }))[0]).toEqual({
    subFund_No: 1,
    subFund_Code: 'S1',
    subFund_InvestPercent: 96.85,
    subFund_TotalAmount: 7,
    subFund_ChangeAmount: 3,
  });
  // In this spelling subFund_Amount becomes the total, and the change is 0 because subFund_Percent
  // is present.
  expect(lines(own({ subFund_Percent: 0, subFund_Amount: 7 }))[1]).toMatchObject({
    subFund_InvestPercent: 3.15,
    subFund_TotalAmount: 7,
    subFund_ChangeAmount: 0,
  });
});

const sentence = { english: 'Not now', thai: 'ยังไม่ได้' };
const order = ['PVD_Change_Investment_Single_Transaction_Pending'] as [never];
test.each([
  ['Period', { sentence, startDate: '2024-10-01', endDate: '2024-10-31' }],
  ['TransPending', { order }],
  ['SW_TYPE', { errorDesc_EN: 'Why' }],
])('"%s" opens its own pop-up, and the plain one where the page has no words for it', (errorCode, opened) => {
  // Each record has the same dates and description, so only the code and the words of the page
  // decide what opens.
  const record: PvdRefusal = { errorCode, errorDesc_EN: 'Why', startDate: '2024-10-01', endDate: '2024-10-31' };
  expect(refusalOf(record, { period: sentence, order })).toEqual(opened);
  expect(refusalOf(record)).toEqual({ errorDesc_EN: 'Why' });
});
