import { expect } from 'vitest';
import { laterOn, type Phone } from '../browser.ts';
import { button, type Road, shown } from './sweep.ts';

const strangers = ({ server }: Phone) => server.world.people.filter(({ email }) => email.startsWith('new'));
/** Each stranger signs up until the link in the mail has been followed. */
const addressOf = (it: Phone) => `new${strangers(it).filter(({ emailVerified }) => emailVerified).length}@example.com`;

const followLink = ({ server }: Phone) =>
  fetch(`${server.url}/demo/inbox/${server.world.inbox[0]?.id}`, { method: 'POST' });

/** One stranger after the other signs up, until nothing went wrong on the way. */
export const signingUp: Road = {
  steps: {
    Login: (it) => button(it, 'ลงทะเบียนผู้ใช้งานใหม่').click(),
    async Register_Condition(it) {
      const box = it.page.getByRole('checkbox');
      if (await box.isChecked()) return button(it, 'ตกลง').click();
      await shown(it, /ภายใต้บังคับแห่งกฎหมายไทย/).evaluate((end) => end.scrollIntoView());
      await box.click();
    },
    ConsentMarketing: (it) => button(it, /^ยินยอม/).click(),
    async SecureYourAccount(it) {
      const { page } = it;
      // Whoever closed the app as the account was being made has its mail all the same.
      if (await shown(it, 'อีเมลนี้ถูกใช้แล้ว').count()) await followLink(it);
      if (!(await page.getByRole('dialog').count())) {
        await page.getByLabel('อีเมล', { exact: true }).fill(addressOf(it));
        await page.getByLabel('รหัสผ่าน 8-12 ตัวอักษร').fill('Varnel2026');
        await page.getByLabel('ยืนยันรหัสผ่าน').fill('Varnel2026');
      }
      await laterOn(page);
      await button(it, 'ตกลง').click();
    },
    async Rate_Limit(it) {
      for (const mail of it.server.world.inbox) mail.at -= 60_000;
      await button(it, 'ตกลง').click();
    },
    SuccessEmail: followLink,
  },
  async hasEnded(it, seen) {
    if (seen.at(-1) !== 'SuccessEmail') return false;
    const email = addressOf(it);
    expect(strangers(it).filter((person) => person.email === email)).toHaveLength(1);
    return !seen.slice(seen.lastIndexOf('Login')).some((each) => each.startsWith('('));
  },
};
