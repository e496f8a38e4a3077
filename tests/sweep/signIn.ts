import type { Locator } from 'playwright-core';
import { expect } from 'vitest';
import { laterOn, type Phone } from '../browser.ts';
import { patience, type Road } from './sweep.ts';

/** Types the code that came last, or asks for another one where that was no use. */
export async function typeCode(here: Locator, { page, server }: Phone) {
  const field = here.getByLabel('รหัส OTP 6 หลัก');
  await field.waitFor();
  const unused = () => server.world.codes.find(({ used }) => !used);
  const before = unused();
  if (!before || (await here.getByRole('alert').count())) {
    for (const code of server.world.codes) code.sentAt -= 30_000;
    await page.clock.fastForward(30_000);
    await here.getByRole('button', { name: /ส่งอีกครั้ง/, disabled: false }).click();
    await expect.poll(() => unused() && unused() !== before, patience).toBe(true);
  }
  const { reference = '', digits = '' } = unused() ?? {};
  await here.getByText(reference).filter({ visible: true }).first().waitFor();
  await field.fill(digits);
}

/** Where it is unknown whether the phone is the customer's own, a code or a mail confirms it. */
export const signInSteps = (name: string): Road['steps'] => ({
  async Login(_, it) {
    await laterOn(it.page);
    await it.signIn(name);
  },
  Otp: typeCode,
  async SuccessEmail(_, { server }) {
    const mail = server.world.inbox.find(({ link }) => link);
    await fetch(`${server.url}/demo/inbox/${mail?.id}`, { method: 'POST' });
  },
  Main2: (_, it) => it.shows('Feed'),
  // Asked for anew where nobody could say whether it was given.
  ConsentFund: (here) => here.getByRole('button', { name: 'ปิด' }).last().click(),
});

/** What is true of a customer, in the words of two pages. */
const truths = {
  mali: { portfolio: '498,356.70', cart: 'เลขที่ผู้ถือหน่วยลงทุน : 1100254871' },
  ploy: { portfolio: '1,456,337.60', cart: 'ยังไม่มีกองทุนในตะกร้า' },
  niran: { portfolio: 'เริ่มลงทุนกับเรา', cart: 'เริ่มลงทุนกับเรา' },
};

/** The page says so at once, or after one tap on "try again". */
async function tells(here: Locator, truth: string) {
  const right = here.getByText(truth, { exact: true }).filter({ visible: true }).first();
  const again = here.getByRole('button', { name: 'ลองอีกครั้ง' }).filter({ visible: true });
  await right.or(again).first().waitFor();
  // The app may have asked by itself just before.
  if (!(await right.count())) await right.or(again).first().click();
  await right.waitFor();
}

/** Signs in and looks around, again and again until nothing went wrong on the way. */
export function signingIn(name: keyof typeof truths): Road {
  const { portfolio, cart } = truths[name];
  const open = (here: Locator, tab: string) => here.getByRole('tab', { name: tab }).click();
  return {
    begin: (phone, prepare) =>
      phone('', async (it) => {
        await it.page.clock.install();
        prepare(it);
      }),
    steps: {
      ...signInSteps(name),
      Feed: (here) => open(here, 'พอร์ตลงทุน'),
      async Portfolio(here) {
        await tells(here, portfolio);
        await open(here, 'ทำรายการ');
      },
      async Cart(here, { server }) {
        await tells(here, cart);
        server.world.tell({ type: 'logOut' });
      },
    },
    hasEnded(visited) {
      const round = visited.slice(visited.lastIndexOf('Login', -2));
      return visited.at(-1) === 'Login' && round.includes('Cart') && !round.some((each) => each.startsWith('('));
    },
    check: async () => {},
  };
}
