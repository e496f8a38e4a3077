import { expect } from 'vitest';
import type { Phone } from '../browser.ts';
import { signInSteps } from './signIn.ts';
import { button, press, type Road, shown, sweep } from './sweep.ts';

const mails = ({ server }: Phone) => server.world.inbox.filter(({ title }) => title.includes('Statement')).length;

/** A member orders a statement. However often it has to be tried, no press brings two mails. */
function ordering(): Road {
  const presses = new WeakMap<Phone['page'], number>();
  const pressed = ({ page }: Phone) => presses.get(page) ?? 0;
  const count = (it: Phone) => presses.set(it.page, pressed(it) + 1);
  const choose = async ({ page }: Phone, field: string) => {
    await page.getByRole('combobox', { name: field, exact: true }).filter({ visible: true }).click();
    await page.getByRole('option').first().click();
  };
  return {
    spoils: /inquiryReport/,
    steps: {
      ...signInSteps('ploy'),
      Feed: async ({ server }) => server.world.tell({ type: 'open', name: 'Provident_Fund_Report' }),
      Provident_Fund_Report: (it) => press(it, /^ใบรับรอง/),
      async Statement_of_Provident_Fund(it) {
        const { page } = it;
        if (await shown(it, /^โหลดรายการไม่สำเร็จ/).count()) return page.getByRole('combobox', { name: 'ปี' }).click();
        if (await page.getByRole('combobox', { name: 'ปี', exact: true }).count()) await choose(it, 'ปี');
        if (await page.getByRole('combobox', { name: 'เดือน', exact: true }).count()) await choose(it, 'เดือน');
        await button(it, 'ส่งคำขอ').click();
        count(it);
        await button(it, 'ตกลง').dblclick();
      },
      Fail_Sent_Email: (it) => press(it, 'ตกลง'),
    },
    async hasEnded(it, seen) {
      expect(mails(it)).toBeLessThanOrEqual(pressed(it));
      if (seen.at(-1) !== 'Successful_Sent_Email') return false;
      expect(mails(it)).toBeGreaterThan(0);
      return true;
    },
  };
}

sweep('a statement is ordered', ordering());
