import { expect } from 'vitest';
import { membershipOf } from '../../backend/memberships.ts';
import type { Phone } from '../browser.ts';
import { personOf } from '../held.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, type Road } from './sweep.ts';

export const retry = (it: Phone) => press(it, 'ลองอีกครั้ง');

/** The pages that end a change, by what they tell. */
type Ends = Record<'success' | 'failure' | 'pending' | 'cancelled', string>;

/**
 * Orders a change of a membership in the provident fund, and takes it back once it is in the way of the next one. Whatever
 * goes wrong, there is one order.
 */
export function changing(name: string, ends: Ends, steps: Road['steps']): Road {
  const orders = (it: Phone) => membershipOf(personOf(it, name))?.orders ?? [];
  return {
    spoils: /rebalance|contributionAllocation|inquiryRisk|OTP/i,
    steps: {
      ...signInSteps(name),
      OTP_Transaction: typeCode,
      [ends.failure]: (it) => button(it, 'ตกลง').click(),
      async [ends.success](it) {
        expect(orders(it)).toMatchObject([{ state: 'waiting' }]);
        await press(it, 'ไปยังภาพรวมการลงทุน');
      },
      async [ends.pending](it) {
        if (await retry(it)) return;
        await press(it, 'ยกเลิกการทำรายการ');
        await button(it, 'ยืนยัน').click();
      },
      ...steps,
    },
    async hasEnded(it, seen) {
      const [order, ...others] = orders(it);
      expect(others).toEqual([]);
      const isTold = seen.at(-1) === ends.cancelled;
      if (isTold) expect(order?.state).toBe('cancelled');
      // Whose app has ended meanwhile begins anew.
      return isTold || (order?.state === 'cancelled' && seen.at(-1) === 'Portfolio');
    },
  };
}
