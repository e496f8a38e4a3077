import { expect } from 'vitest';
import type { Phone } from '../browser.ts';
import { button, type Road, shown, sweep } from './sweep.ts';

const lek = ({ server }: Phone) => server.world.person('lek');
const field = ({ page }: Phone, name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true });
const next = (it: Phone) => button(it, 'ถัดไป').click();
const password = 'Sukjai2026';

/** Lek asks for an account of the app again and again, until nothing went wrong on the way to it. */
const comingAlong: Road = {
  steps: {
    Login: async ({ server }) => server.world.tell({ type: 'link', url: 'zolmapp://Fernlink' }),
    async Fernlink(it) {
      await field(it, 'เลขที่ผู้ถือหน่วยลงทุน').fill('1100098517');
      await field(it, 'เลขบัตรประชาชนหรือหนังสือเดินทาง').fill('1100000000245');
      const day = it.page.getByRole('combobox', { name: 'วันเกิด', exact: true });
      if (await day.count()) {
        await day.click();
        for (const part of ['2527', 'มีนาคม', '14 มีนาคม 2527']) await button(it, part).click();
      }
      await next(it);
    },
    FernlinkModal: (it) => button(it, 'ยืนยัน').click(),
    async VerifyFernlink(it) {
      const { page, server } = it;
      if (await shown(it, 'หมายเลข OTP ของท่านไม่ถูกต้อง').count()) {
        await page.clock.fastForward(181_000);
        await button(it, 'ส่งอีกครั้ง').click();
      }
      await page
        .getByRole('textbox')
        .filter({ visible: true })
        .fill(server.world.codes.at(-1)?.digits ?? '');
      await next(it);
    },
    async TermsFernlink(it) {
      const box = it.page.getByRole('checkbox');
      if (!(await box.isChecked())) await box.click();
      await next(it);
    },
    async SecureAccountFernlink(it) {
      for (const name of ['รหัสผ่าน', 'ยืนยันรหัสผ่าน']) await field(it, name).fill(password);
      await next(it);
    },
    SuccessFernlink: next,
  },
  async hasEnded(it, seen) {
    const person = lek(it);
    const isMade = person.status === 'ACTIVE';
    if (seen.at(-1) === 'SuccessFernlink') expect(isMade).toBe(true);
    if (!isMade || seen.at(-1) !== 'Login') return false;
    expect(person.password).toBe(password);
    if (!seen.slice(seen.lastIndexOf('Fernlink')).some((each) => each.startsWith('('))) return true;
    person.status = 'User not found';
    return false;
  },
};

sweep('a customer of the web platform comes along', comingAlong);
