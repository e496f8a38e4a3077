/*
 * Checks that the portfolio of each person with a membership agrees with itself, and that the last
 * entry of their history ends on the same total.
 */
import { expect, test } from 'vitest';
import { historyOf, membershipOf } from './memberships';
import { portfolioOf, sum } from './pension';
import { castOfPeople } from './people';

test('every sum of a portfolio adds up to the satang', () => {
  for (const person of castOfPeople()) {
    const membership = membershipOf(person);
    if (!membership) continue;
    const { policy_Current = [], planDetails = [], ...all } = portfolioOf(membership);
    const total = (field: 'totalAmount' | 'totalPrnAmt' | 'totalBnfAmt') =>
      sum(policy_Current.map((line) => line[field]));
    // The comparison can be exact because `sum` adds whole satang and divides by 100 once, at the
    // end.
    expect(sum([all.totalCollectAmt, all.totalContribAmt])).toBe(all.totalAmount);
    expect([total('totalAmount'), total('totalPrnAmt'), total('totalBnfAmt')]).toEqual([
      all.totalAmount,
      all.totalPrnAmt,
      all.totalBnfAmt,
    ]);
    expect(sum(planDetails.map(({ totalAmount }) => totalAmount))).toBe(all.totalAmount);
    expect(historyOf(person).at(-1)?.totalAmount).toBe(all.totalAmount);
  }
});
