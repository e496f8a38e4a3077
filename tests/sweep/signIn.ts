import { laterOn, type Phone } from '../browser.ts';
import { button, press, type Road, shown } from './sweep.ts';

/** Types the code that came last, or asks for another one where that was no use. */
export async function typeCode(it: Phone) {
  const { page, server } = it;
  const code = server.world.codes.find(({ used }) => !used);
  if (code && (await shown(it, new RegExp(code.reference)).count()) && !(await page.getByRole('alert').count())) {
    return page.getByLabel('รหัส OTP 6 หลัก').fill(code.digits);
  }
  for (const each of server.world.codes) each.sentAt -= 30_000;
  await page.clock.fastForward(30_000);
  await press(it, /ส่งอีกครั้ง/);
}

/** Where it is unknown whether the phone is the customer's own, a code or a mail confirms it. */
export const signInSteps = (name: string): Road['steps'] => ({
  async Login(it) {
    // Whose session has ended while an answer was awaited is told so first.
    const told = it.page.getByRole('dialog').getByRole('button', { name: 'Ok' });
    if (await told.count()) await told.click();
    await laterOn(it.page);
    await it.signIn(name);
  },
  Otp: typeCode,
  async SuccessEmail({ server }) {
    const mail = server.world.inbox.find(({ link }) => link);
    await fetch(`${server.url}/demo/inbox/${mail?.id}`, { method: 'POST' });
  },
  // Asked for anew where nobody could say whether it was given.
  ConsentFund: (it) => button(it, 'ปิด').click(),
});

/** A newcomer learns their risk level first. */
const assessment: Road['steps'] = {
  NewRiskAssessment: (it) => button(it, 'ทำแบบประเมินความเสี่ยง').click(),
  async Questions(it) {
    await it.page.getByRole('radio').nth(2).click();
    await button(it, 'ดำเนินการต่อ').click();
  },
  async PreQuestion(it) {
    for (const question of [1, 11, 12]) {
      const answers = it.page.getByLabel(new RegExp(`^${question}\\.`)).last();
      await answers.locator('[role=radio], [role=checkbox]').nth(1).click();
    }
    await button(it, 'ยืนยัน').click();
    await shown(it, /สามารถแก้ไขข้อมูล/).waitFor();
    await button(it, 'ยืนยัน').click();
  },
  Result: (it) => button(it, 'รับทราบ').click(),
  RiskSuccess: (it) => button(it, 'ตกลง').click(),
};

/** What is true of a customer, in the words of two pages. */
const truths = {
  mali: { portfolio: '498,356.70', cart: 'เลขที่ผู้ถือหน่วยลงทุน : 1100254871' },
  ploy: { portfolio: '1,456,337.60', cart: 'ยังไม่มีกองทุนในตะกร้า' },
  niran: { portfolio: 'เริ่มลงทุนกับเรา', cart: 'เริ่มลงทุนกับเรา' },
};

/** Signs in and looks around, again and again until nothing went wrong on the way. */
export function signingIn(name: keyof typeof truths): Road {
  const { portfolio, cart } = truths[name];
  // What is known already shows below the news that it could not be read anew.
  const tells = (truth: string, goOn: (it: Phone) => unknown) => async (it: Phone) =>
    (await press(it, 'ลองอีกครั้ง')) || ((await shown(it, truth).count()) > 0 && goOn(it));
  const open = (tab: string) => (it: Phone) => it.page.getByRole('tab', { name: tab }).click();
  return {
    isMain: name === 'mali',
    steps: {
      ...signInSteps(name),
      ...assessment,
      Feed: open('พอร์ตลงทุน'),
      Portfolio: tells(portfolio, open('ทำรายการ')),
      Cart: tells(cart, ({ server }) => server.world.tell({ type: 'logOut' })),
    },
    async hasEnded(_, seen) {
      const round = seen.slice(seen.lastIndexOf('Login', -2));
      return seen.at(-1) === 'Login' && round.includes('Cart') && !round.some((each) => each.startsWith('('));
    },
  };
}
