import { expect, test } from 'vitest';
import { membershipOf } from '../backend/memberships.ts';
import { placeOrder } from '../backend/pensionOrders.ts';
import { phones } from './browser.ts';
import { personOf, tap, typeCode, worth } from './held.ts';

const phone = phones();

async function openAsMember(name = 'anan') {
  const it = await phone();
  await it.shows('Login');
  await it.signIn(name);
  await it.shows('Portfolio');
  return it;
}

test('a member sees what is saved, earned and planned, changes the rate, and takes that back', async () => {
  const it = await openAsMember();
  const { page, shows } = it;
  const text = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
  for (const figure of ['1,284,310.42', '736,204.18', '548,106.24']) await text(figure).waitFor();
  await page.getByRole('checkbox', { name: 'ย้อนหลัง' }).click();
  await text('1,200,000').waitFor();
  await page.getByRole('tab', { name: 'ผลประโยชน์' }).click();
  await text('737,194.18').waitFor();
  await page.getByRole('button', { name: 'รายละเอียดเพิ่มเติม' }).first().click();
  await text('401,000.00').waitFor();
  await page.getByRole('tab', { name: 'แผนการลงทุน' }).click();
  await page
    .getByRole('button', { name: /ความเสี่ยงปานกลาง/ })
    .first()
    .click();
  await text('60.00%').waitFor();
  await page.getByRole('button', { name: 'ย้อนกลับ' }).click();
  await page.getByRole('tab', { name: 'มูลค่า' }).click();
  await page.getByRole('button', { name: 'เปลี่ยนอัตราเงินสะสม' }).click();
  await shows('PVD_deposit_rate');

  const rate = page.getByLabel('ใหม่');
  const ok = page.getByRole('button', { name: 'ตกลง' });
  // Before the zero, where a tap can put the cursor.
  await rate.click({ position: { x: 2, y: 8 } });
  await page.keyboard.type('7');
  expect(await rate.inputValue()).toBe('7');
  for (const [typed, kept, isRight] of [
    ['2', '2', true],
    ['15.01', '15.01', false],
    ['12.345', '12.34', true],
    ['.', '.', false],
    ['7', '7', true],
  ] as const) {
    await rate.fill(typed);
    expect([await rate.inputValue(), await ok.isEnabled()]).toEqual([kept, isRight]);
  }
  await ok.click();
  await typeCode(it);
  await shows('PVD_complete_deposit_rate');
  await tap(it, 'ตกลง');
  await tap(it, /5% ?7%/);
  await tap(it, 'ยกเลิกการทำรายการ');
  await tap(it, 'ยืนยัน');
  await typeCode(it);
  await shows('Contribution_Rate_Change_History_Success');
  await tap(it, 'ตกลง');
  await shows('PVD_deposit_rate');
  await tap(it, 'ย้อนกลับ');
  await shows('Portfolio');
});

test('a portfolio that could not be read is no empty one', async () => {
  const { page, server, shows, signIn } = await phone('', ({ server }) => {
    server.world.troubles = [{ path: 'portfolio_V2', how: 'fail', times: 2 }];
  });
  await shows('Login');
  await signIn('anan');
  const dialog = page.getByRole('dialog');
  const again = { name: 'ลองอีกครั้ง' };
  await dialog.getByText('[PO02]').waitFor();
  await dialog.getByRole('button', { name: 'ยกเลิก' }).click();
  await dialog.waitFor({ state: 'detached' });
  await page.getByRole('button', again).click();
  await dialog.getByRole('button', again).click();
  await page.getByText(worth({ server }, 'anan')).waitFor();
});

test('what members read about their fund comes also with a session whose tokens have run out, and once', async () => {
  const { page, server } = await openAsMember();
  await page.getByText(worth({ server }, 'anan')).waitFor();
  server.world.expireTokens();
  await page.getByRole('tab', { name: 'กองทุน', exact: true }).click();
  const choose = (name: string) => page.getByRole('tab', { name }).click();
  await choose('กองทุนสำรองเลี้ยงชีพ');
  await page.getByText('243,105,276.38').waitFor();
  await choose('ข้อมูลบริษัท');
  await page.getByText('30 พ.ย. 2569').waitFor();
  await choose('ฝ่ายลูกจ้าง');
  await page.getByText('คุณนภา รุ่งโรจน์').waitFor();
  server.world.calls = [];
  await choose('ข้อมูลกองทุน');
  await page.getByText('243,105,276.38').waitFor();
  expect(server.world.calls.filter(({ path }) => path.includes('/pvd/'))).toEqual([]);
  await page.getByRole('combobox', { name: /กองทุนสำรองเลี้ยงชีพ/ }).click();
  await page.getByRole('option', { name: 'VPF FOCUS' }).click();
  await page.getByText('48,621,055.28').waitFor();
});

test('who has two main funds sees which of them has earned what, and what a new rate has to wait for', async () => {
  const it = await openAsMember('ubon');
  placeOrder(membershipOf(personOf(it, 'ubon')) ?? expect.fail(), 'contributionRate', { rate: 7 });
  await tap(it, 'เปลี่ยนอัตราเงินสะสม');
  await tap(it, 'ดูรายละเอียดรายการ');
  await it.page.getByText(/5% ?7%/).waitFor();
  await tap(it, 'ย้อนกลับ');
  await it.shows('Portfolio');
  await it.page.getByRole('tab', { name: 'ผลประโยชน์' }).click();
  await expect.poll(() => it.page.getByText('VPF FOCUS').count()).toBe(2);
});

test('money moves between main funds with a new split, past an order in the way, and whatever becomes of the answer', async () => {
  const it = await openAsMember('veera');
  const { page, server, shows } = it;
  const membership = membershipOf(personOf(it, 'veera'));
  if (!membership) throw new Error('Veera is no member.');
  membership.orders = membership.orders.filter(({ area }) => area === 'contributionAllocation');
  // The fund has nothing to say of their risk: that stands in nobody's way.
  personOf(it, 'veera').lacksFundLevel = true;
  const field = (place: number) => page.getByRole('textbox').filter({ visible: true }).nth(place);
  const next = page.getByRole('button', { name: 'ถัดไป' }).filter({ visible: true });
  const says = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true }).first().waitFor();
  const step = (name: string) => shows(`PVD_Change_Investment_Transfer_${name}`);

  await tap(it, 'จัดการแผนการลงทุน');
  await tap(it, /^โอนย้ายเงิน/);
  await tap(it, /โฟกัส/);
  await tap(it, 'โอนย้ายออกแบบระบุจำนวนเงิน');
  await step('step_2_edit');
  await field(0).fill('3500.76');
  // A browser selects what stands there a moment after the tap.
  await field(1).focus();
  await page.evaluate(() => new Promise((done) => setTimeout(done)));
  await field(1).pressSequentially('1,200');
  await page.getByRole('status').getByText('มากกว่าจำนวนเงินปัจจุบัน').waitFor();
  expect(await next.isEnabled()).toBe(false);
  await field(0).fill('');
  await next.click();
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: 'ความเสี่ยงสูง', exact: true }).click();
  await next.click();

  await tap(it, 'กำหนดสัดส่วนเงินเข้ากองทุน');
  await tap(it, 'ดูรายละเอียดรายการ');
  await tap(it, 'ยกเลิกการทำรายการ');
  await tap(it, 'ยืนยัน');
  await typeCode(it);
  await step('Cancel_Success');
  await tap(it, 'ตกลง');
  await step('step_4_specify_proportion');
  await field(1).fill('100');
  await next.click();
  await step('step_4_investment_plan_A');
  await says('100.00%');
  await tap(it, 'ใช้แผนการลงทุนเดิม');
  await step('step_5_confirm_transferring_between_funds');
  await says('-1,200.00');
  await tap(it, 'ยืนยัน');
  await step('step_5_contributionAllocation_confirm');
  await tap(it, 'ยืนยัน');
  server.world.troubles = [{ path: 'switchingFund/submit', how: 'drop', times: 1 }];
  await typeCode(it);
  await step('Transaction_Success');
  await says(String(membership.orders[0]?.effectiveDate.split('-').reverse().join('/')));
  expect(membership.orders.map(({ area, state, change }) => [area, state, change])).toEqual([
    [
      'switchingFund',
      'waiting',
      {
        move: expect.objectContaining({ from: 102, to: 101, amounts: { 1: 0, 4: 1200 } }),
        funds: [
          { no: 102, share: 100 },
          { no: 101, share: 0 },
        ],
      },
    ],
    ['contributionAllocation', 'cancelled', expect.anything()],
  ]);
});
