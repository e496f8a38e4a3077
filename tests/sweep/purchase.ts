import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { bookOf, enterOrder } from '../../backend/orders.ts';
import type { Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { patience, type Road } from './sweep.ts';

/** What is bought: the first fund waits in the stored cart, the other one comes from its own page. */
const wanted = [
  { fundNo: 3, amount: 7000 },
  { fundNo: 1, amount: 5000 },
];
const fundPage = { type: 'link', url: 'zolmapp://fundInfo?fund_code=VARNEL%20CASH' };

/** The ways of paying, by what their buttons say. */
const ways = { qr: 'QR Code', ats: 'หักบัญชีอัตโนมัติ', vud: 'แอปธนาคาร VUD', kb: 'แอปธนาคารกสิกรไทย' };

const customer = ({ server }: Pick<Phone, 'server'>) => {
  const person = server.world.people.find(({ username }) => username.startsWith('mali'));
  if (!person) throw new Error('Nobody is called mali.');
  return person;
};
const ordersOf = (it: Phone) => bookOf(customer(it)).purchases;

const shown = (here: Page | Locator, text: string) => here.getByText(text).filter({ visible: true }).first();
const button = (here: Page | Locator, name: string | RegExp) =>
  here.getByRole('button', { name, disabled: false }).filter({ visible: true });
const ready = (here: Locator) => expect.poll(() => here.getByRole('progressbar').count(), patience).toBe(0);

/** What somebody who wants these funds does on each page. */
const steps: Road['steps'] = {
  ...signInSteps('mali'),
  Feed: (here) => here.getByRole('tab', { name: 'ทำรายการ' }).click(),
  FundInfo: (here) => button(here, 'ซื้อกองทุน').click(),
  async SpecifyAmount(here) {
    await here.getByLabel('จำนวน', { exact: true }).fill('5000');
    await button(here, 'เพิ่มลงตะกร้า').click();
  },
  async Cart(here, it) {
    await ready(here);
    const confirm = button(here, 'ยืนยันรายการ');
    const next = shown(here, 'รายละเอียดเพิ่มเติม').or(confirm).or(button(here, 'ลองอีกครั้ง')).last();
    if (!(await next.count())) {
      await shown(here, ordersOf(it).length ? 'รอการชำระเงิน' : 'ตะกร้ากองทุน').click();
      await ready(here);
    }
    // A fund whose date could not be had was not added: the customer has been told.
    const lacks = !ordersOf(it).length && (await confirm.count()) && !(await shown(here, 'VARNEL CASH').count());
    if (lacks) return it.server.world.tell(fundPage);
    // What should be there and isn't, people look for once more.
    await ((await next.count()) ? next : here.getByRole('tab', { name: 'หน้าแรก' })).click();
  },
  async ConfirmTransaction(here) {
    const terms = here.getByRole('checkbox');
    if (!(await terms.isChecked())) await terms.click();
    await button(here, 'ชำระเงิน').click();
  },
  OTP_Transaction: typeCode,
  unsuccessfuly: (here) => button(here, 'ตกลง').click(),
  payment_channel: (here) => button(here, /ยืนยัน/).click(),
  async thaiqr_payment(here, it) {
    const code = here.locator('svg path[stroke-linecap=butt]').first();
    const again = button(here, 'ลองอีกครั้ง');
    await code.or(again).waitFor();
    if (await again.count()) await again.click();
    await code.waitFor();
    await fetch(`${it.server.url}/demo/bills/${ordersOf(it)[0]?.orderId}`, { method: 'POST' });
  },
  Bank: (here) => button(here, 'ตกลง').click(),
  WebViewPayment: (here) => here.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click(),
  VudLoading: (_, { page }) => page.clock.fastForward(10_000),
  FailedPayment: (here) => button(here, 'ตกลง').click(),
};
const receipts = ['successfuly_qrpayment', 'confirm_payment', 'SuccessPayment'];

/**
 * Buys two funds and pays for them. With another way than the QR code the order stands already: what comes before it is
 * the same for all.
 */
export const purchase = (way: keyof typeof ways): Road => ({
  async begin(phone, prepare) {
    const it = await phone('', async ({ page, server }) => {
      const mali = customer({ server });
      mali.storage.cart = JSON.stringify(way === 'qr' ? wanted.slice(0, 1) : []);
      Object.assign(bookOf(mali), { purchases: [], orders: [] });
      const lines = wanted.map((line) => ({ ...line, effectiveDate: '2026-12-28' }));
      if (way !== 'qr') enterOrder(mali, lines);
      page.setDefaultTimeout(patience.timeout);
      await page.addInitScript((id) => localStorage.setItem(`${id}_IS_CHECK_APPROVE_NOTIFICATION`, 'true'), mali.id);
      await page.clock.install();
    });
    await it.shows('Login');
    await it.signIn();
    await it.shows('Feed');
    if (way === 'qr') {
      const isCartBack = () => it.server.world.calls.some(({ path }) => path.includes('orderEffectiveDate'));
      await expect.poll(isCartBack, patience).toBe(true);
      it.server.world.tell(fundPage);
      await it.shows('FundInfo');
    }
    prepare(it);
    return it;
  },
  steps: {
    ...steps,
    async SelectBank(here) {
      const wanted = shown(here, ways[way]);
      // Whose accounts could not be read pays in another way.
      await wanted.waitFor({ timeout: 5000 }).catch(() => {});
      await ((await wanted.count()) ? wanted : shown(here, ways.qr)).click();
    },
  },
  // Who starts anew after the payment finds it done.
  hasEnded: (visited, it) => {
    const title = visited.at(-1) ?? '';
    return receipts.includes(title) || (title === 'Cart' && Boolean(ordersOf(it)[0]?.booked));
  },
  check,
});

/** There is one order, and a receipt only for what was ordered. Whatever is not in the order is still in the cart. */
async function check(it: Phone) {
  const { page } = it;
  const orders = ordersOf(it);
  expect(orders.length).toBe(1);
  const lines = orders.flatMap((order) => order.lines);
  const all = () => {
    const ordered = lines.map(({ fundNo, amount }) => ({ fundNo: Number(fundNo), amount }));
    return [...ordered, ...JSON.parse(customer(it).storage.cart ?? '[]')].sort((one, two) => two.fundNo - one.fundNo);
  };
  await expect.poll(all, patience).toEqual(wanted);
  if ((await page.title()) !== 'Cart') {
    // Where the order could not be read, the call centre knows more.
    const home = shown(page, 'กลับไปยังหน้าแรก');
    const receipt = lines.map(({ transNo }) => shown(page, String(transNo)));
    await home
      .or(receipt[0] ?? home)
      .first()
      .waitFor();
    if (await home.count()) await home.click();
    else for (const line of receipt) await line.waitFor();
  }
  // It is closed now, and also if it comes later, over the cart.
  await page.addLocatorHandler(button(page, 'ตกลง').first(), (ok) => ok.click());
  await page.getByRole('tab', { name: 'ทำรายการ' }).click();
  await it.shows('Cart');
  await shown(page, 'ตะกร้ากองทุน').click();
  const left = wanted.length - lines.length;
  await shown(page, left ? `${left} กองทุน` : 'ยังไม่มีกองทุนในตะกร้า').waitFor();
}
