import { expect, test } from 'vitest';
import { bookOf } from '../backend/orders.ts';
import { laterOn, phones } from './browser.ts';
import { personOf, worth } from './held.ts';

const phone = phones();

/** Signs in and opens the tab of the portfolio. */
async function openPortfolio(name: string, prepare?: Parameters<typeof phone>[1]) {
  const opened = await phone('', prepare);
  await opened.shows('Login');
  await opened.signIn(name);
  await opened.page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
  return opened;
}

test('what is held shows at its worth, and stands when the next load fails', async () => {
  const { page, server } = await openPortfolio('mali');
  const total = page.getByText('498,356.70');
  await total.waitFor();
  await page.getByText('-3,371.63 (-1.64%)').waitFor();
  await page.getByText('+ 0.00 (+0%)').waitFor();

  const loads = () => server.world.calls.filter(({ path }) => path.includes('/me/portfolio')).length;
  const before = loads();
  server.world.troubles = [{ path: '/portfolio', how: 'fail', times: 99 }];
  for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
  await page.getByText('ความผิดพลาด').waitFor();
  expect(loads()).toBeGreaterThan(before);
  expect(await total.isVisible()).toBe(true);
});

test('holdings that could not be loaded are not taken for none, and can be asked for again', async () => {
  const { page, server } = await openPortfolio('mali', ({ server }) => {
    server.world.troubles = [{ path: '/portfolio', how: 'fail', times: 99 }];
  });
  await page.getByText('เกิดข้อผิดพลาดในการเชื่อมต่อ').waitFor();
  server.world.troubles = [];
  await page.getByRole('button', { name: 'ลองอีกครั้ง' }).click();
  await page.getByText(worth({ server }, 'mali')).waitFor();
});

test.each([
  ['mali', undefined, 'เลขที่ผู้ถือหน่วยลงทุน : 1100254871'],
  ['ploy', undefined, 'ยังไม่มีกองทุนในตะกร้า'],
  ['niran', 'เริ่มลงทุนกับเรา', 'เริ่มลงทุนกับเรา'],
])(
  'when nobody can say who %s is, no page takes that for "none", and one tap is enough',
  async (name, held, inCart) => {
    const questions = ['createdAt', '=statusCode', '=risk', 'Unitholders', 'Progress', 'personalDetails'];
    const { page, server } = await openPortfolio(name, ({ server }) => {
      server.world.troubles = questions.map((path) => ({ path, how: 'fail', times: 999 }));
    });
    const again = page.getByRole('button', { name: 'ลองอีกครั้ง' }).filter({ visible: true });
    await again.waitFor();
    await page.getByRole('tab', { name: 'ทำรายการ' }).click();
    await again.waitFor();
    server.world.troubles = [];
    // The app may have asked by itself just before.
    const right = page.getByText(inCart, { exact: true }).filter({ visible: true });
    await again.or(right).first().click();
    await right.waitFor();
    await page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
    await page
      .getByText(held ?? worth({ server }, name), { exact: true })
      .filter({ visible: true })
      .waitFor();
  },
);

test.each([
  ['two kinds of account', 'ploy', '1100300127'],
  ['been converted', 'suda', '1100045530'],
])('who has %s opens the mutual funds from their home, and comes back to it', async (_, name, number) => {
  const { page, shows } = await openPortfolio(name);
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await tap(/^กองทุนรวม/);
  await shows('Dashboard');
  await page.getByText(`เลขที่ผู้ถือหน่วย ${number}`).waitFor();
  await tap('ย้อนกลับ');
  await page.getByRole('heading', { name: 'พอร์ตลงทุนของท่าน' }).waitFor();
  await laterOn(page);
  await tap(/^กองทุนรวม/);
  await tap('เพิ่มกองทุน');
  await page.getByRole('tab', { name: 'กองทุน', exact: true, selected: true }).waitFor();
});

const worths = [
  { accountType: 'MF', name_th: 'กองทุนรวม', totalAmout: 172_027.18, ratio: 11.81 },
  { accountType: 'PVD', name_th: 'กองทุนสำรองเลี้ยงชีพ', totalAmout: 1_284_310.42, ratio: 88.19 },
];
test.each([
  ['an account', { data: [], totalAmount: 0 }],
  [
    'the worth of an account',
    {
      data: [
        { ...worths[0], ratio: 100 },
        { ...worths[1], totalAmout: null },
      ],
    },
  ],
  ['the totals', { data: worths, totalAmount: null }],
])('what the summary leaves out (%s) is unknown, and neither nothing nor all there is', async (_, given) => {
  const { page, shows } = await openPortfolio('ploy', ({ server }) => {
    const body = { chart: [], ...given };
    server.world.troubles = [{ path: 'summaryPortfolio', how: 'answer', times: 99, body }];
  });
  const savings = page.getByRole('button', { name: /^กองทุนสำรองเลี้ยงชีพ/ });
  await savings.waitFor();
  // Also in "100.00%".
  expect(await page.getByText('0.00').count()).toBe(0);
  await savings.click();
  await shows('PVD_Portfolio');
  await page.getByText('1,284,310.42').filter({ visible: true }).waitFor();
});

test('plans that the fund has left out are asked for, and never said to be none', async () => {
  const { page, server, shows } = await openPortfolio('anan', ({ server }) => {
    const data = { totalAmount: 1234.56, policy_Current: null, policy_New: null, planDetails: null };
    server.world.troubles = [{ path: 'portfolio_V2', how: 'answer', times: 99, body: { value: 200, data } }];
  });
  const change = page.getByRole('button', { name: 'จัดการแผนการลงทุน' });
  await page.getByText('1,234.56').waitFor();
  await change.click();
  await page.getByText('มีปัญหาในการเชื่อมต่อ').waitFor();
  await shows('Portfolio');
  server.world.troubles = [];
  await laterOn(page);
  await change.click();
  await shows('PVD_Change_Investment_Multiple_Manage_Investment');
});

test.each(['Verify_V2', 'B2cPvd/token', 'summaryPortfolio'])(
  'when %s fails the home says so and tries again',
  async (path) => {
    const { page, server, shows, signIn } = await phone('', ({ server }) => {
      server.world.troubles = [{ path, how: 'fail', times: 99 }];
    });
    await shows('Login');
    await signIn('ploy');
    await page.getByText('เกิดข้อผิดพลาดในการเชื่อมต่อ').waitFor();
    server.world.troubles = [];
    await page.getByRole('button', { name: 'ลองอีกครั้ง' }).click();
    await page.getByText(worth({ server }, 'ploy')).waitFor();
  },
);

test('without the provident fund the mutual funds can still be reached', async () => {
  const { page, shows, signIn } = await phone('', ({ server }) => {
    server.world.troubles = [{ path: 'B2cPvd/token', how: 'fail', times: 99 }];
  });
  await shows('Login');
  await signIn('ploy');
  await page.getByRole('button', { name: 'ยกเลิก' }).click();
  await page.getByRole('button', { name: /^กองทุนรวม/ }).click();
  await shows('Dashboard');
  await page.getByRole('button', { name: 'รายละเอียดเพิ่มเติม' }).first().waitFor();
});

test.each([
  [20, 'VerifyBank'],
  [61, 'TermsAndCondition'],
])('an identity request %i minutes old leads to %s', async (minutes, next) => {
  const { page, shows, signIn } = await phone('', (opened) => {
    const { verification } = personOf(opened, 'kamon');
    if (verification) verification.verifyAttemptAt = new Date(Date.now() - minutes * 60_000).toISOString();
  });
  await signIn('kamon');
  if (minutes > 60) {
    // Whose time has run out hears of it first.
    await shows('NDID_Error_Message_All');
    await page.getByRole('button', { name: 'กลับ' }).filter({ visible: true }).click();
  }
  await shows('Feed');
  await page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
  await page.getByRole('button', { name: 'เริ่มลงทุน' }).click();
  await shows(next);
});

test('more of a held fund leads to the amount', async () => {
  const { page, shows } = await openPortfolio('mali');
  for (const name of ['รายละเอียดเพิ่มเติม', 'ทำรายการ', 'ซื้อ']) {
    await page.getByRole('button', { name, exact: true }).first().click();
  }
  await shows('SpecifyAmount');
});

test('a history that can’t be read is never taken for an empty one, and one of before says that it is', async () => {
  const opened = await openPortfolio('mali');
  const { page, server, shows } = opened;
  const book = bookOf(personOf(opened, 'mali'));
  const { orders } = book;
  const none = page.getByText('ไม่พบการทำธุรกรรม');
  const again = page.getByRole('button', { name: 'ลองอีกครั้ง' }).filter({ visible: true });
  const openHistory = async (isReadable: boolean) => {
    server.world.troubles = isReadable ? [] : [{ path: '/me/orders', how: 'fail', times: 99 }];
    server.world.tell({ type: 'open', name: 'TransactionHistory' });
    await page.getByRole('button', { name: /^บัญชีกองทุนรวม/ }).click();
  };
  const leave = async () => {
    await page.getByRole('button', { name: 'ย้อนกลับ' }).filter({ visible: true }).click();
    await shows('Portfolio');
  };
  book.orders = [];
  await openHistory(true);
  await none.waitFor();
  await leave();
  // Something was ordered since.
  book.orders = orders;
  await openHistory(false);
  await again.waitFor();
  expect(await none.count()).toBe(0);
  server.world.troubles = [];
  await again.click();
  await page.getByText('Buy', { exact: true }).waitFor();
  await leave();
  await openHistory(false);
  await page.getByRole('alert').waitFor();
  await page.getByText('Buy', { exact: true }).waitFor();
});

test('a pending order is cancelled by the right code alone, unless it buys', async () => {
  const opened = await openPortfolio('mali');
  const { page, server, shows } = opened;
  server.world.tell({ type: 'open', name: 'TransactionHistory' });
  await shows('TransactionHistory');
  await page.getByRole('button', { name: /^บัญชีกองทุนรวม/ }).click();
  // The latest order stands open: it buys.
  await page.getByText('Buy', { exact: true }).waitFor();
  const cancel = page.getByRole('button', { name: 'ยกเลิกคำสั่ง' });
  expect(await cancel.count()).toBe(0);
  await page.getByRole('button', { name: /GTECH/ }).first().click();
  await cancel.click();
  await page.getByRole('button', { name: 'ยืนยัน' }).click();
  await shows('OTP_Transaction');
  await page.locator('dialog').waitFor({ state: 'detached' });

  const order = bookOf(personOf(opened, 'mali')).orders.find(({ transCode }) => transCode === 'RED');
  await expect.poll(() => server.world.inbox[0]?.kind).toBe('sms');
  const [code = '', reference = ''] = server.world.inbox[0]?.text.match(/\b[A-Z\d]{6,8}\b/g) ?? [];
  await page.getByText(reference).waitFor();
  const cells = page.getByLabel('รหัส OTP 6 หลัก');
  await cells.fill(code === '111111' ? '222222' : '111111');
  await page.getByText('หมายเลข OTP ของท่านไม่ถูกต้อง').waitFor();
  expect(order?.statusCode).toBe(1);
  await cells.fill(code);
  await shows('TransactionHistory');
  await page.getByText('ยกเลิก', { exact: true }).waitFor();
  expect(await cancel.count()).toBe(0);
  expect(order?.statusCode).toBe(4);
});
