import { expect } from 'vitest';
import type { Phone } from '../browser.ts';
import { worth } from '../held.ts';
import { signInSteps } from './signIn.ts';
import { button, press, shown, sweep } from './sweep.ts';

const next = (it: Phone) => button(it, 'ถัดไป').click();
async function fill({ page }: Phone, values: Record<string, string>) {
  for (const [label, value] of Object.entries(values)) {
    await page
      .getByRole('textbox', { name: new RegExp(`^${label}`) })
      .filter({ visible: true })
      .fill(value);
  }
}

sweep('a member plans their retirement', {
  steps: {
    ...signInSteps('anan'),
    async Portfolio(it) {
      const again = button(it, 'ลองอีกครั้ง');
      return (await again.count()) ? again.click() : it.page.getByRole('tab', { name: 'หน้าแรก' }).click();
    },
    Feed: async (it) =>
      (await press(it, 'ลองอีกครั้ง')) || button(it, /^ชีวิตหลังเกษียณ/).dispatchEvent('click', undefined, { timeout: 1000 }),
    SNGetStart: (it) => press(it, 'เริ่มเลย', 'ลองอีกครั้ง'),
    async SNVLpersonal_info(it) {
      await fill(it, { 'เงินเดือน \\(': '30000', ค่าใช้จ่าย: '20000' });
      await next(it);
    },
    async SNVLprovident_fund(it) {
      // A plan without what is in the fund would be wrong.
      await shown(it, /มูลค่ากองทุนปัจจุบัน/).waitFor();
      expect(await it.page.getByRole('textbox', { name: /^มูลค่า/ }).filter({ visible: true }).inputValue()).toBe(
        worth(it, 'anan'),
      );
      await next(it);
    },
    SNVLinvestment_amount: next,
    VLScore: (it) => press(it, 'ลองอีกครั้ง'),
  },
  spoils: /TSN|Token_GetNew|customerUnitholders|B2cPvd|Verify_V2/,
  async hasEnded(it, seen) {
    if (seen.at(-1) !== 'VLScore' || (await shown(it, /\[SN/).count())) return false;
    return (await shown(it, '6,448,890 บาท').count()) > 0 && (await shown(it, '7%').count()) > 0;
  },
});
