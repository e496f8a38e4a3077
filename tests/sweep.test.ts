import { availableParallelism } from 'node:os';
import { expect, test } from 'vitest';
import { bookOf } from '../backend/orders.ts';
import type { Trouble } from '../backend/world.ts';
import { laterOn, type Phone, phones } from './browser.ts';

const phone = phones();
/** A busy machine may need long for a step that takes a moment elsewhere. */
const patience = { timeout: 45_000 };

/** What is bought: the first fund waits in the stored cart, the other one comes from its own page. */
const wanted = [
  { fundNo: 3, amount: 7000 },
  { fundNo: 1, amount: 5000 },
];
const fundPage = { type: 'link', url: 'zolmapp://fundInfo?fund_code=VARNEL%20CASH' };

/** The ways of paying, by what their buttons say. */
const ways = { qr: 'QR Code', ats: 'หักบัญชีอัตโนมัติ', vud: 'แอปธนาคาร VUD', kb: 'แอปธนาคารกสิกรไทย' };
type Way = keyof typeof ways;

const customer = ({ server }: Pick<Phone, 'server'>) => {
  const person = server.world.people.find(({ username }) => username.startsWith('mali'));
  if (!person) throw new Error('Nobody is called mali.');
  return person;
};
const ordersOf = (it: Phone) => bookOf(customer(it)).purchases;

const shown = ({ page }: Phone, text: string) => page.getByText(text).filter({ visible: true }).first();
const button = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name, disabled: false }).filter({ visible: true });
const ready = ({ page }: Phone) => expect.poll(() => page.getByRole('progressbar').count(), patience).toBe(0);

/** What somebody who wants these funds does on each page. */
const steps: Record<string, (it: Phone, way: Way) => Promise<unknown>> = {
  async Login(it) {
    await laterOn(it.page);
    await it.signIn();
  },
  Main2: (it) => it.shows('Feed'),
  Feed: ({ page }) => page.getByRole('tab', { name: 'ทำรายการ' }).click(),
  FundInfo: (it) => button(it, 'ซื้อกองทุน').click(),
  async SpecifyAmount(it) {
    await it.page.getByLabel('จำนวน', { exact: true }).fill('5000');
    await button(it, 'เพิ่มลงตะกร้า').click();
  },
  async Cart(it) {
    await ready(it);
    const confirm = button(it, 'ยืนยันรายการ');
    const next = shown(it, 'รายละเอียดเพิ่มเติม').or(confirm).or(button(it, 'ลองอีกครั้ง')).last();
    if (!(await next.count())) {
      await shown(it, ordersOf(it).length ? 'รอการชำระเงิน' : 'ตะกร้ากองทุน').click();
      await ready(it);
    }
    // A fund whose date could not be had was not added: the customer has been told.
    const lacks = !ordersOf(it).length && (await confirm.count()) && !(await shown(it, 'VARNEL CASH').count());
    if (lacks) return it.server.world.tell(fundPage);
    await next.click();
  },
  async ConfirmTransaction(it) {
    const terms = it.page.getByRole('checkbox');
    if (!(await terms.isChecked())) await terms.click();
    await button(it, 'ชำระเงิน').click();
  },
  async OTP_Transaction(it) {
    const { page, server } = it;
    const field = page.getByLabel('รหัส OTP 6 หลัก');
    await field.waitFor();
    const unused = () => server.world.codes.find(({ used }) => !used);
    const before = unused();
    if (!before || (await page.getByRole('alert').count())) {
      for (const code of server.world.codes) code.sentAt -= 30_000;
      await page.clock.fastForward(30_000);
      await button(it, /ส่งอีกครั้ง/).click();
      await expect.poll(() => unused() && unused() !== before, patience).toBe(true);
    }
    const { reference = '', digits = '' } = unused() ?? {};
    await shown(it, reference).waitFor();
    await field.fill(digits);
  },
  unsuccessfuly: (it) => button(it, 'ตกลง').click(),
  SelectBank: (it, way) => shown(it, ways[way]).click(),
  payment_channel: (it) => button(it, /ยืนยัน/).click(),
  async thaiqr_payment(it) {
    const code = it.page.locator('svg path[stroke-linecap=butt]').first();
    const again = button(it, 'ลองอีกครั้ง');
    await code.or(again).waitFor();
    if (await again.count()) await again.click();
    await code.waitFor();
    await fetch(`${it.server.url}/demo/bills/${ordersOf(it)[0]?.orderId}`, { method: 'POST' });
  },
  Bank: (it) => button(it, 'ตกลง').click(),
  WebViewPayment: ({ page }) => page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click(),
  VudLoading: ({ page }) => page.clock.fastForward(10_000),
  FailedPayment: (it) => button(it, 'ตกลง').click(),
};
const receipts = ['successfuly_qrpayment', 'confirm_payment', 'SuccessPayment'];

type Prepare = (it: Pick<Phone, 'page' | 'server'>) => void;
/** Signs in and opens the page of a fund. What `prepare` does comes before the sign-in, or after it. */
async function openFund(prepare: Prepare, when: 'before' | 'after') {
  const it = await phone('', async ({ page, server }) => {
    const mali = customer({ server });
    mali.storage.cart = JSON.stringify(wanted.slice(0, 1));
    Object.assign(bookOf(mali), { purchases: [], orders: [] });
    page.setDefaultTimeout(patience.timeout);
    await page.addInitScript((id) => localStorage.setItem(`${id}_IS_CHECK_APPROVE_NOTIFICATION`, 'true'), mali.id);
    await page.clock.install();
    if (when === 'before') prepare({ page, server });
  });
  await it.shows('Login');
  await it.signIn();
  await it.shows('Feed');
  const isCartBack = () => it.server.world.calls.some(({ path }) => path.includes('orderEffectiveDate'));
  if (when === 'after') await expect.poll(isCartBack, patience).toBe(true);
  const follow = () => {
    it.server.world.tell(fundPage);
    return it.shows('FundInfo');
  };
  // The leap of the clock that ends a hanging call may end the link's own search, too: then it is followed again.
  await follow().catch(follow);
  if (when === 'after') prepare(it);
  return it;
}

/** Goes on from page to page, whatever happens, until there is a receipt. */
async function buy(it: Phone, way: Way, visited: string[]) {
  const { page } = it;
  page.setDefaultTimeout(15_000);
  let stuck = 0;
  for (let count = 0; count < 20; count++) {
    // While it starts, the app has no page yet, and the title is its own name.
    const started = await page.waitForFunction(() => /^(?!Varnel$)\w+$/.test(document.title) && document.title);
    const title = String(await started.jsonValue());
    visited.push(title);
    // Who starts anew after the payment finds it done.
    if (receipts.includes(title) || (title === 'Cart' && ordersOf(it)[0]?.booked)) return;
    const step = steps[title];
    if (!step) throw new Error('There is no way on.');
    const moved = page.waitForFunction((before) => document.title !== before, title);
    const told = async () => {
      await step(it, way);
      await page.locator('[role=alert], dialog').first().waitFor();
      await ready(it);
    };
    // The page may have changed under the customer's finger. Another look tells.
    await Promise.race([moved, told()]).catch((error) => {
      if (++stuck === 3) throw error;
    });
  }
  throw new Error('It never ends.');
}

/** There is one order, and a receipt only for what was ordered. Whatever is not in the order is still in the cart. */
async function check(it: Phone) {
  const { page } = it;
  page.setDefaultTimeout(patience.timeout);
  const orders = ordersOf(it);
  expect(orders.length).toBe(1);
  const lines = orders.flatMap((order) => order.lines);
  const all = () => {
    const ordered = lines.map(({ fundNo, amount }) => ({ fundNo: Number(fundNo), amount }));
    return [...ordered, ...JSON.parse(customer(it).storage.cart ?? '[]')].sort((one, two) => two.fundNo - one.fundNo);
  };
  await expect.poll(all, patience).toEqual(wanted);
  if (receipts.includes(await page.title())) {
    for (const { transNo } of lines) await shown(it, String(transNo)).waitFor();
    await button(it, 'ตกลง').click();
  }
  await page.getByRole('tab', { name: 'ทำรายการ' }).click();
  await it.shows('Cart');
  await shown(it, 'ตะกร้ากองทุน').click();
  const left = wanted.length - lines.length;
  await shown(it, left ? `${left} กองทุน` : 'ยังไม่มีกองทุนในตะกร้า').waitFor();
}

/** A call without what differs each time. */
const nameOf = ({ method, path }: { method: string; path: string }) =>
  `${method} ${path.replace(/\/([\da-f-]{36}|[\dA-Z]{8}|\d+|…)(?=\/|$)/g, '')}`;
/** These only ask. Whatever else is called may order, pay or change something. */
const asks = /^GET|search|inquiry|validate(?!OTP)|activityLog/i;

interface Case {
  call: string;
  /** Which of these calls, counted from the page of the fund, or from the sign-in. */
  nth: number;
  from: 'fund' | 'signIn';
  /** Or the app is closed meanwhile, and started anew. */
  how: Trouble['how'] | 'restart';
  way: Way;
}

/** What is wrong with the purchase when this goes wrong with one of its calls. */
async function tryWith({ call, nth, from, how, way }: Case, mayRepeat = true): Promise<string | undefined> {
  const visited: string[] = [];
  let seen = 0;
  const spoil: Prepare = ({ page, server }) => {
    let open = 0;
    const count = (step: number) => (request: { url(): string }) => {
      if (request.url().includes('/api/')) open += step;
    };
    page.on('request', count(1)).on('requestfinished', count(-1)).on('requestfailed', count(-1));
    /** Nobody waits half a minute here. All other calls have their answers first. */
    const giveUp = async () => {
      await expect.poll(() => open, patience).toBeLessThan(2);
      await page.clock.fastForward(31_000);
    };
    server.world.trouble = (path) => {
      const last = server.world.calls.at(-1);
      if (!last || nameOf(last) !== call || ++seen !== nth) return undefined;
      visited.push(`(${how})`);
      if (how === 'hang') giveUp().catch(() => {});
      if (how !== 'restart') return { path, how, times: 1 };
      page.reload().catch(() => {});
      return undefined;
    };
  };
  let it: Phone | undefined;
  let hasEnded = false;
  try {
    it = await openFund(spoil, from === 'signIn' ? 'before' : 'after');
    await buy(it, way, visited);
    hasEnded = true;
    await check(it);
    return seen < nth ? 'missed' : undefined;
  } catch (error) {
    const told = `${nth}. ${call}: ${how}, ${way}\n${visited.join(' → ')}\n${(error as Error).message}\n`;
    // On a busy machine the walk itself can lose its way, once. What is wrong with the money gets no second chance.
    if (!mayRepeat || hasEnded || (it && ordersOf(it).length > 1)) return told;
    console.warn(`Walked once more: ${told}`);
    return tryWith({ call, nth, from, how, way }, false);
  } finally {
    await it?.page.context().close();
    await it?.server.close();
  }
}

/** As many phones at a time as the machine can bear. */
async function sideBySide<Item>(items: readonly Item[], work: (item: Item) => Promise<void>) {
  const left = [...items];
  const one = async () => {
    for (let item = left.shift(); item; item = left.shift()) await work(item);
  };
  await Promise.all(Array.from({ length: Math.max(2, availableParallelism() - 2) }, one));
}

test('whatever goes wrong with a call, one purchase makes one order and the cart keeps the rest', async () => {
  const calls = new Map<string, Way[]>();
  const first = new Set<string>();
  await sideBySide(Object.keys(ways) as Way[], async (way) => {
    const it = await openFund(({ server }) => {
      for (const call of server.world.calls.splice(0)) if (/cart|order/.test(call.path)) first.add(nameOf(call));
    }, 'after');
    const visited: string[] = [];
    await buy(it, way, visited);
    await check(it);
    for (const call of it.server.world.calls) calls.set(nameOf(call), [...(calls.get(nameOf(call)) ?? []), way]);
  });

  const cases: Case[] = [];
  const add = (call: string, nth: number, from: Case['from'], on: Way[], troubles: Case['how'][]) => {
    for (const how of on.length ? troubles : []) {
      cases.push({ call, nth, from, how, way: on[cases.length % on.length] as Way });
    }
  };
  for (const call of first) add(call, 1, 'signIn', ['ats'], ['fail', 'hang']);
  for (const [call, on] of calls) {
    const twice = on.filter((way, index) => on.indexOf(way) !== index);
    const acts = !asks.test(call);
    const troubles: Case['how'][] = acts ? ['fail', 'hang', 'cut', 'drop'] : ['fail', 'hang', 'drop'];
    add(call, 1, 'fund', on, acts ? [...troubles, 'restart'] : troubles);
    add(call, 2, 'fund', twice, troubles);
  }
  const results: (string | undefined)[] = [];
  await sideBySide(cases, async (each) => void results.push(await tryWith(each)));
  const missed = results.filter((result) => result === 'missed');
  expect(results.filter((result) => result && result !== 'missed').join('\n')).toBe('');
  expect(missed.length).toBeLessThan(cases.length / 10);
}, 1_500_000);
