import { expect } from 'vitest';
import { laterOn, type Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, type Road } from './sweep.ts';

const customer = ({ server }: Pick<Phone, 'server'>) => {
  const person = server.world.people.find(({ username }) => username.startsWith('nalin'));
  if (!person) throw new Error('Nobody is called nalin.');
  return person;
};
const openPortfolio = ({ page }: Phone) => page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
const next = (it: Phone) => button(it, /^(ตกลง|ถัดไป|เริ่มกรอกข้อมูล)$/).click();

/** A newcomer opens an account and proves who they are at the counter of a shop. */
export const provingAtShop: Road = {
  async begin(it) {
    await it.shows('Login');
    await it.signIn('nalin');
    await it.shows('Feed');
  },
  steps: {
    ...signInSteps('nalin'),
    Feed: openPortfolio,
    Cart: openPortfolio,
    Portfolio: (it) => press(it, 'กรอกข้อมูลใบสมัคร', 'เริ่มลงทุน', 'ลองอีกครั้ง'),
    async TermsAndCondition(it) {
      const box = it.page.getByRole('checkbox').filter({ visible: true });
      if (!(await box.isChecked())) await box.click();
      await next(it);
    },
    AccountOpeningIntro: next,
    WhatIsYourNationality: (it) => press(it, 'ไทย'),
    VerifyMethod: (it) => press(it, '7-Eleven'),
    SevenEleven: (it) => button(it, 'ข้าม').click(),
    async otp_form(it) {
      await it.page.getByLabel('หมายเลขโทรศัพท์', { exact: true }).filter({ visible: true }).fill('0898765432');
      await laterOn(it.page);
      await next(it);
    },
    Modal: (it) => press(it, 'รับทราบ'),
    Otp7: typeCode,
    async qr_code(it) {
      if (await press(it, 'ลองอีกครั้ง')) return;
      await fetch(`${it.server.url}/demo/identityChecks/${customer(it).key}/verify`, { method: 'POST' });
      await it.page.clock.fastForward(5000);
    },
    newCongratulation: next,
    async Password(it) {
      await it.page.getByLabel('รหัสผ่าน', { exact: true }).filter({ visible: true }).fill('Varnel2026');
      await laterOn(it.page);
      await next(it);
    },
    idcard_front_example: async ({ server }) => server.world.tell({ type: 'open', name: 'Feed' }),
  },
  /** The photographs follow, and the service knows what the shop has said. Where it doesn't, the next visit tells it. */
  async hasEnded(it, seen) {
    const { progress, counter, mobile } = customer(it);
    if (!progress?.isIdentityVerified) return false;
    expect([counter, mobile]).toEqual(['IS SUCCESS', '0898765432']);
    return seen.at(-1) === 'idcard_front_example';
  },
};
