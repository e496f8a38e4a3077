import { expect } from 'vitest';
import { bookOf, enterOrder } from '../../backend/orders.ts';
import type { Phone } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, type Road, shown } from './sweep.ts';

/** What is bought: the first fund waits in the stored cart, the other one comes from its own page. */
const wanted = [
  { fundNo: 3, amount: 7000 },
  { fundNo: 1, amount: 5000 },
];

const asText = ({ fundNo, amount }: { fundNo: unknown; amount: unknown }) => `${fundNo}: ${amount}`;

/** The second of two accounts, and the first of the days on which money is needed: none that could be over. */
const account = '0418820046';
const debited = `(เลขบัญชี ${account}) (ตัดชำระเงินอัตโนมัติ 28/12/2099)`;

/** The ways of paying, by what their buttons say. */
const ways = { qr: 'QR Code', ats: 'หักบัญชีอัตโนมัติ (ATS)', vud: 'แอปธนาคารวีอุด', kb: 'แอปธนาคารกสิกรไทย' };

const customer = ({ server }: Pick<Phone, 'server'>) => server.world.person('mali');
const orderOf = (it: Phone) => bookOf(customer(it)).purchases[0];
/** Paid, or to be debited. */
const isDone = (it: Phone) => orderOf(it)?.booked || orderOf(it)?.channel === '2';

const openCart = ({ page }: Phone) => page.getByRole('tab', { name: 'ทำรายการ' }).click();
async function openFund({ server, shows }: Phone) {
  server.world.tell({ type: 'link', url: 'zolmapp://fundInfo?fund_code=VARNEL%20CASH' });
  await shows('FundInfo');
}

/** A receipt names what was ordered, before it is closed. */
async function readReceipt(it: Phone) {
  if (await press(it, 'ลองอีกครั้ง')) return;
  for (const { transNo } of orderOf(it)?.lines ?? []) await shown(it, new RegExp(String(transNo))).waitFor();
  await press(it, 'ตกลง');
}
const accept = (it: Phone) => press(it, 'ตกลง');

/** What somebody who wants these funds does on each page. */
const steps: Road['steps'] = {
  ...signInSteps('mali'),
  Feed: openCart,
  Portfolio: openCart,
  FundInfo: (it) => press(it, /^ซื้อกองทุน/),
  async SpecifyAmount(it) {
    // Added after all, by an answer that came late: more would add up.
    if (await shown(it, /^มีในตะกร้าอยู่แล้ว/).count()) return it.server.world.tell({ type: 'open', name: 'Cart' });
    await it.page.getByLabel('จำนวน', { exact: true }).fill('5000');
    await press(it, 'เพิ่มลงตะกร้า');
  },
  async Cart(it) {
    if (isDone(it)) return press(it, 'ตะกร้ากองทุน');
    if (await press(it, 'รายละเอียดเพิ่มเติม', 'ลองอีกครั้ง')) return;
    // Paid, but the order service has yet to hear of it: a look at the portfolio asks again.
    if (await shown(it, 'ไม่มีรายการรอการชำระเงิน').count()) {
      return it.page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
    }
    if (orderOf(it)) return press(it, 'ยืนยันรายการ', 'รอการชำระเงิน');
    // A fund whose date could not be had was not added: the customer has been told.
    if (await shown(it, 'VARNEL CASH').count()) return press(it, 'ยืนยันรายการ');
    if (await press(it, 'ตะกร้ากองทุน')) await openFund(it);
  },
  async ConfirmTransaction(it) {
    const terms = it.page.getByRole('checkbox');
    if (!(await terms.isChecked())) await terms.click();
    await press(it, 'ชำระเงิน');
  },
  OTP_Transaction: typeCode,
  unsuccessfuly: accept,
  async payment_channel(it) {
    if (await shown(it, /^\(เลขบัญชี/).count()) await shown(it, debited).click();
    await button(it, /ยืนยัน/).click();
  },
  async thaiqr_payment(it) {
    const { page, server } = it;
    if (isDone(it)) return press(it, 'กลับไปยังรายการคำสั่งซื้อ');
    if (await press(it, 'ลองอีกครั้ง')) return;
    await page.locator('svg path[stroke-linecap=butt]').first().waitFor();
    await fetch(`${server.url}/demo/bills/${orderOf(it)?.orderId}`, { method: 'POST' });
  },
  Bank: accept,
  WebViewPayment: (it) => it.page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click(),
  FailedPayment: accept,
  successfuly_qrpayment: readReceipt,
  confirm_payment: readReceipt,
  SuccessPayment: readReceipt,
  successfuly_bank: readReceipt,
  unsuccessfully_call_center: (it) => press(it, 'กลับไปยังหน้าแรก'),
};

/**
 * Buys two funds and pays for them. With another way than the QR code the order stands already: what comes before it is
 * the same for all.
 */
export const purchase = (way: keyof typeof ways): Road => ({
  isMain: way === 'qr',
  async prepare({ page, server }) {
    const mali = customer({ server });
    mali.storage.cart = JSON.stringify(way === 'qr' ? wanted.slice(0, 1) : []);
    Object.assign(bookOf(mali), { purchases: [], orders: [] });
    if (way !== 'qr') {
      enterOrder(
        mali,
        wanted.map((line, index) => ({ ...line, effectiveDate: `2099-12-${29 - index}` })),
      );
    }
    await page.addInitScript((id) => localStorage.setItem(`${id}_IS_CHECK_APPROVE_NOTIFICATION`, 'true'), mali.id);
  },
  async begin(it) {
    await it.shows('Login');
    await it.signIn();
    await it.shows('Feed');
    if (way === 'qr') return openFund(it);
    await openCart(it);
    await shown(it, 'รอการชำระเงิน').click();
    await shown(it, 'รายละเอียดเพิ่มเติม').click();
    await it.shows('SelectBank');
  },
  // Whose accounts could not be read pays in another way.
  steps: { ...steps, SelectBank: (it) => press(it, ways[way], ways.qr, 'แสดง QR Code', 'ลองอีกครั้ง') },
  /** There is one order. Whatever is not in it is still in the cart. */
  async hasEnded(it, seen) {
    const { purchases } = bookOf(customer(it));
    expect(purchases.length, 'number of orders').toBeLessThan(2);
    const lines = purchases.flatMap((order) => order.lines);
    const left = wanted.length - lines.length;
    const isTold = await shown(it, left ? `${left} กองทุน` : 'ยังไม่มีกองทุนในตะกร้า').count();
    if (seen.at(-1) !== 'Cart' || !isDone(it) || !isTold) return false;
    const from = purchases[0]?.account;
    const isCalm = !seen.some((each) => each.startsWith('('));
    if (way === 'ats' && (from || isCalm)) expect(from?.BankAccountNo).toBe(account);
    const all = () => [...lines, ...JSON.parse(customer(it).storage.cart ?? '[]')].map(asText).sort();
    await expect.poll(() => all().join()).toBe(wanted.map(asText).sort().join());
    return true;
  },
});
