import { expect } from 'vitest';
import { bookOf } from '../../backend/orders.ts';
import { type Phone, withKeys } from '../browser.ts';
import { signInSteps, typeCode } from './signIn.ts';
import { button, press, type Road, shown } from './sweep.ts';

const customer = ({ server }: Pick<Phone, 'server'>) => server.world.person('chatri');
const book = (it: Pick<Phone, 'server'>) => bookOf(customer(it));

/** The fund that everything here is about, as a page that leads on gives it. */
const fund = { fund_no: 5, fund_code: ['VARNEL STFI'], fund_name: 'VARNEL STFI', fund_category: '' };

const open = async ({ server }: Phone, name: string, params?: object) =>
  server.world.tell({ type: 'open', name, params });
const next = (it: Phone) => button(it, 'ถัดไป').click();
const back = (it: Phone) => button(it, /^(ย้อนกลับ|ปิด)$/).click();
const accept = (it: Phone) => press(it, 'ตกลง');
const retry = (it: Phone) => press(it, 'ลองอีกครั้ง');

/** Accepts the terms, then each risk. */
async function agree(it: Phone) {
  if (await press(it, 'ยอมรับ')) return;
  if (await retry(it)) return;
  const terms = it.page.getByRole('checkbox').filter({ visible: true });
  if (!(await terms.isChecked())) await terms.click();
  await next(it);
}
/** Types 5,000.00 where nothing stands yet. */
async function typeAmount(it: Phone) {
  if (!(await shown(it, /5,000\.00/).count())) {
    for (const digit of '500000') await button(it, new RegExp(`^${digit}$`)).click();
  }
  await next(it);
}

const steps: Road['steps'] = {
  ...signInSteps('chatri'),
  HowMuch: typeAmount,
  Confirm: agree,
  HowMuchSwitch: typeAmount,
  ConfirmSwitch: agree,
  Amount: typeAmount,
  ConfirmTopUp: agree,
  Contribute: typeAmount,
  SetFrequency: agree,
  OTP_Transaction: typeCode,
  FailedPayment: accept,
  ErrorMessageBack: back,
  unsuccessfuly: accept,
};

/** Signed in, and on the first page of a flow. */
const beginAt = (name: string, params: object) => async (it: Phone) => {
  await it.shows('Login');
  await it.signIn('chatri');
  await it.shows('Feed');
  await open(it, name, params);
  const first: Record<string, string> = { Redeem: 'Pick', Switch: 'SelectFundToSwitch', TopUp: 'Amount' };
  await it.shows(first[name] ?? name);
};

/** Whoever isn't sure of an order gives it again, or finds it in the history. There is one in the end. */
function trade(name: 'Redeem' | 'Switch', transCode: string, more: Road['steps']): Road {
  const again = (it: Phone) => open(it, name, { fund });
  return {
    isMain: name === 'Redeem',
    begin: beginAt(name, { fund }),
    steps: {
      ...steps,
      Feed: again,
      Portfolio: again,
      TransactionHistory: async (it) => (await press(it, 'กองทุนรวม', 'ลองอีกครั้ง')) || back(it),
      ...more,
    },
    async hasEnded(it, seen) {
      const orders = book(it).orders.filter((each) => each.transCode === transCode);
      expect(orders.length, 'number of orders').toBeLessThan(2);
      if (seen.at(-1) !== 'SuccessPayment') return false;
      expect(orders).toHaveLength(1);
      await shown(it, new RegExp(String(orders[0]?.transNo))).waitFor();
      return true;
    },
  };
}

export const redeeming = trade('Redeem', 'RED', { Pick: (it) => press(it, 'ระบุจำนวนเงิน') });
export const switching = trade('Switch', 'SWO', {
  async SelectFundToSwitch(it) {
    if (!(await retry(it))) await button(it, /VARNEL GOLD/).click();
  },
  FundInfoSwitch: next,
  PickSwitch: (it) => press(it, 'ระบุจำนวนเงิน'),
});

/** Sets a plan up, and ends it. */
export const saving: Road = {
  isMain: true,
  begin: beginAt('Contribute', { fund }),
  async prepare(it) {
    book(it).plans.length = 0;
  },
  steps: {
    ...steps,
    Feed: (it) => (book(it).plans.length ? open(it, 'RSP') : open(it, 'Contribute', { fund })),
    async BankSelect(it) {
      if (!(await retry(it))) await shown(it, '4051872296').click();
    },
    Completion: accept,
    async HistoricalTransaction(it) {
      if (await press(it, 'ลองอีกครั้ง', 'ยกเลิก')) return;
      await back(it);
    },
    CancelSavingsPlan: next,
    HasBeenCanceled: accept,
  },
  async hasEnded(it, seen) {
    const { plans } = book(it);
    expect(plans.length, 'number of plans').toBeLessThan(2);
    const isOver = plans[0]?.StatusDesc === 'Cancel';
    if (seen.at(-1) === 'HasBeenCanceled') expect(isOver).toBe(true);
    if (seen.at(-1) === 'Completion') expect(plans).toHaveLength(1);
    return isOver && seen.at(-1) === 'HistoricalTransaction' && (await button(it, /ยกเลิกแล้ว/).count()) > 0;
  },
};

/** Registers an account for direct debit. */
export const registering: Road = {
  begin: beginAt('ATS', {}),
  steps: {
    ...steps,
    Feed: (it) => open(it, 'ATS'),
    ATS: (it) => press(it, 'เพิ่มบัญชี', 'สมัครบริการ'),
    async UploadDocuments(it) {
      const { page } = it;
      if (await retry(it)) return;
      if (!(await page.locator('img[src^="blob:"]').count())) {
        const chooser = page.waitForEvent('filechooser');
        await button(it, 'เลือกรูปภาพ').click();
        const book = new URL('../../backend/files/photos/bankbook.jpg', import.meta.url).pathname;
        await (await chooser).setFiles(book);
        await page.locator('img[src^="blob:"]').waitFor();
      }
      const bank = page.getByLabel(/^ธนาคาร/).last();
      if (!(await shown(it, 'ธนาคารทิสโก้').count())) {
        await bank.click();
        await page.getByRole('option', { name: 'ธนาคารทิสโก้' }).click();
      }
      await page.getByLabel('เลขที่บัญชี').fill('1234567890');
      await page.getByLabel('ชื่อบัญชี').fill('ชาตรี วงศ์ทอง');
      await next(it);
    },
  },
  async hasEnded(it, seen) {
    const registered = book(it).accounts.filter(({ BankCode }) => BankCode === '067');
    expect(registered.length).toBeLessThan(2);
    if (seen.at(-1) !== 'ATSComplete') return false;
    expect(registered).toHaveLength(1);
    expect(it.server.world.uploads.length).toBeGreaterThan(0);
    return true;
  },
};

/** Whoever is told after all that the order stands looks for it where orders wait for their payment. */
const payOrBuy = (it: Phone) =>
  book(it).purchases.length ? it.page.getByRole('tab', { name: 'ทำรายการ' }).click() : open(it, 'TopUp', { fund });

/** Buys more of a held fund, up to its payment. */
export const toppingUp: Road = {
  prepare: ({ page }) => withKeys(page, { NEW_TRANSACTION: 'false' }),
  begin: beginAt('TopUp', { fund }),
  steps: {
    ...steps,
    Feed: payOrBuy,
    async Cart(it) {
      if (await press(it, 'รายละเอียดเพิ่มเติม', 'ลองอีกครั้ง')) return;
      await (book(it).purchases.length ? press(it, 'รอการชำระเงิน') : open(it, 'TopUp', { fund }));
    },
  },
  async hasEnded(it, seen) {
    const { purchases } = book(it);
    expect(purchases.length, 'number of orders').toBeLessThan(2);
    if (seen.at(-1) !== 'SelectBank') return false;
    expect(purchases.flatMap(({ lines }) => lines.map(({ amount }) => amount))).toEqual([5000]);
    return true;
  },
};
