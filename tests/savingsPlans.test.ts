import { expect, test } from 'vitest';
import { bookOf } from '../backend/orders.ts';
import { laterOn, type Phone, phones } from './browser.ts';
import { agree, answerRisks, openOrders, personOf, tap, type, typeCode } from './held.ts';

const phone = phones();

async function signIn(name: string) {
  const it = await phone();
  await it.shows('Login');
  await it.signIn(name);
  await it.shows('Feed');
  return it;
}

/** Presses something that is sent. It arrives once the function is called that this gives. */
async function pressOnSlowLine({ page }: Phone, path: string, press: () => Promise<void>) {
  const answer = Promise.withResolvers<void>();
  await page.route(`**/${path}/**`, async (route) => {
    await answer.promise;
    await route.continue();
  });
  const sent = page.waitForRequest(`**/${path}/**`);
  await press();
  await sent;
  return answer.resolve;
}

/** Presses something that is sent, and Back before there is an answer. */
async function pressAndGoBack(it: Phone, path: string, press: () => Promise<void>) {
  const { page } = it;
  const arrive = await pressOnSlowLine(it, path, press);
  const name = await page.title();
  await page.goBack();
  await laterOn(page);
  expect(await page.title()).toBe(name);
  arrive();
}

test('a plan is set up from a fund, lights its mark, and ends with a right code only', async () => {
  const it = await signIn('chatri');
  const { page, server, shows } = it;
  const { plans } = bookOf(personOf(it, 'chatri'));
  await openOrders(it, 'VARNEL GQUALITY');
  await tap(it, 'ปิด');
  const info = page.getByRole('button', { name: 'ข้อมูลกองทุน' }).filter({ visible: true });
  await info.last().click();
  await shows('FundInfo');
  const mark = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).waitFor();
  await mark('ยังไม่มีแผน');
  await tap(it, 'จัดการแผนลงทุนประจำ');
  await shows('Contribute');
  // Below 5,000 baht there is a fee.
  await type(it, '499999');
  await page.getByText('มีค่าธรรมเนียม', { exact: true }).waitFor();
  await tap(it, 'ปฏิเสธ');
  for (const _ of '499999') await page.getByRole('button', { name: 'ลบ' }).filter({ visible: true }).click();
  await type(it, '500000');
  await shows('SetFrequency');
  await page.getByRole('radio', { name: 'ทุก 3 เดือน' }).click();
  await page
    .getByRole('combobox')
    .or(page.getByLabel(/เลือกวันที่ต้องการเริ่มลงทุน/))
    .last()
    .click();
  await page.getByRole('option', { name: '3', exact: true }).click();
  // Another look at the amount changes nothing else.
  await tap(it, 'ย้อนกลับ');
  await shows('Contribute');
  await laterOn(page);
  await tap(it, 'ถัดไป');
  await shows('SetFrequency');
  await agree(it);
  await answerRisks(it);
  await typeCode(it);
  await shows('BankSelect');
  // The second of two accounts.
  const BankAccountNo = '4059103347';
  const account = page.getByText(BankAccountNo).filter({ visible: true });
  await pressAndGoBack(it, 'createRSPTopUp', () => account.click());
  await shows('Completion');
  const [plan] = plans;
  const chosen = { Fund_Code: 'VARNEL GQUALITY', TimeFreqCode: 'QUA', EveryDate: '3', Amount: 5000, BankAccountNo };
  expect(plan).toMatchObject(chosen);
  expect(plan?.StartDate).toMatch(/-03T/);
  await tap(it, 'ตกลง');
  await shows('FundInfo');
  await mark('มีแผน');

  server.world.tell({ type: 'open', name: 'RSP' });
  await shows('HistoricalTransaction');
  await page.getByRole('button', { name: 'ยกเลิก', exact: true }).filter({ visible: true }).click();
  await shows('CancelSavingsPlan');
  await tap(it, 'ถัดไป');
  await shows('OTP_Transaction');
  await expect.poll(() => server.world.codes.some(({ used }) => !used)).toBe(true);
  const { digits = '', reference = '' } = server.world.codes.find(({ used }) => !used) ?? {};
  await page.getByText(reference).waitFor();
  await page.getByLabel('รหัส OTP 6 หลัก').fill(digits === '111111' ? '222222' : '111111');
  await page.getByText('หมายเลข OTP ของท่านไม่ถูกต้อง').waitFor();
  expect(plan?.StatusDesc).toBe('Waiting');
  await page.getByLabel('รหัส OTP 6 หลัก').fill(digits);
  await shows('HasBeenCanceled');
  expect(plan?.StatusDesc).toBe('Cancel');
  await tap(it, 'ตกลง');
  await shows('HistoricalTransaction');
  await page.getByRole('button', { name: /VARNEL GQUALITY.*ยกเลิกแล้ว/ }).waitFor();
  await tap(it, 'ย้อนกลับ');
  await shows('FundInfo');
  await mark('ยังไม่มีแผน');
});

test('whoever has no account for direct debit registers one first, with its bank book, and no code is spent', async () => {
  const it = await signIn('duangjai');
  const { page, server, shows } = it;
  const { accounts, plans } = bookOf(personOf(it, 'duangjai'));
  await openOrders(it, 'VARNEL BOND');
  await tap(it, 'Regular savings plan');
  await shows('ATS');
  expect(server.world.codes).toEqual([]);
  await tap(it, 'เพิ่มบัญชี');
  await shows('UploadDocuments');
  const chooser = page.waitForEvent('filechooser');
  await tap(it, 'เลือกรูปภาพ');
  await (await chooser).setFiles(new URL('../backend/files/photos/bankbook.jpg', import.meta.url).pathname);
  await page
    .getByRole('combobox')
    .or(page.getByLabel('ธนาคาร', { exact: true }))
    .last()
    .click();
  await page.getByRole('option', { name: 'ธนาคารวีอุด' }).click();
  await page.getByLabel('เลขที่บัญชี').fill('405-187 2296');
  await page.getByLabel('ชื่อบัญชี').fill('ดวงใจ แสงทอง');
  // Each refusal says why, and leads back to what was filled in.
  for (const trouble of [{ how: 'answer', body: { value: 400, message: 'ไม่รับบัญชีนี้' } }, { how: 'fail' }] as const) {
    server.world.troubles = [{ path: 'createATSAccount', times: 1, ...trouble }];
    await laterOn(page);
    await tap(it, 'ถัดไป');
    await shows('ErrorMessageBack');
    await page.getByText('body' in trouble ? 'ไม่รับบัญชีนี้' : 'ขณะนี้ระบบไม่พร้อมให้บริการ').waitFor();
    await tap(it, 'ย้อนกลับ');
    await shows('UploadDocuments');
  }
  await laterOn(page);
  // A picture whose answer says nothing goes out once more.
  server.world.troubles = [{ path: 'uploadDocForCreateATSAccount', how: 'answer', status: 204, times: 1 }];
  await pressAndGoBack(it, 'createATSAccount', () => tap(it, 'ถัดไป'));
  await shows('ATSComplete');
  expect(server.world.uploads.at(-1)?.picture?.subarray(0, 2).toString('hex')).toBe('ffd8');
  expect(accounts).toMatchObject([{ BankAccountNo: '4051872296', ApproveDesc: 'Waiting' }]);
  await tap(it, 'ตกลง');
  await shows('Portfolio');

  await fetch(`${server.url}/demo/savings/4/4051872296/approve`, { method: 'POST' });
  await openOrders(it, 'VARNEL BOND');
  await tap(it, 'Regular savings plan');
  await shows('Contribute');
  await type(it, '500000');
  await shows('SetFrequency');
  // Nothing goes out while the date of the plan is unknown.
  await page
    .getByText(/^\d{1,2}$/)
    .filter({ visible: true })
    .last()
    .waitFor();
  server.world.troubles = [{ path: 'getFundEffectiveDate', how: 'hang', times: 1 }];
  await page.getByRole('radio', { name: 'ทุก 6 เดือน' }).click();
  await agree(it);
  expect(await page.title()).toBe('SetFrequency');
  await page.getByRole('radio', { name: 'ทุกปี' }).click();
  await page
    .getByText(/\d{4}$/)
    .last()
    .waitFor();
  await laterOn(page);
  await tap(it, 'ถัดไป');
  await tap(it, 'ยอมรับ');
  await typeCode(it);
  await shows('BankSelect');
  await page.getByText('4051872296').filter({ visible: true }).click();
  await shows('Completion');
  expect(plans).toMatchObject([{ Fund_Code: 'VARNEL BOND', TimeFreqCode: 'YEA' }]);
  await tap(it, 'ตกลง');
  await shows('Portfolio');
});

test('who leaves while a plan is being sent learns what became of it', async () => {
  const it = await signIn('duangjai');
  const { page, server, shows } = it;
  const { accounts, plans } = bookOf(personOf(it, 'duangjai'));
  const [account] = accounts;
  /** Presses what sends, and follows a message to another page before there is an answer. */
  const leaveDuring = async (path: string, press: () => Promise<void>) => {
    const arrive = await pressOnSlowLine(it, path, press);
    server.world.tell({ type: 'open', name: 'Feed' });
    await shows('Feed');
    arrive();
  };
  const plan = { fund: { fund_no: 1, fund_name: 'VARNEL CASH' }, amount: '5000.00', effectiveDate: '2027-03-03' };
  const choose = async () => {
    await laterOn(page);
    server.world.tell({ type: 'open', name: 'BankSelect', params: plan });
    await shows('BankSelect');
    await page
      .getByText(account?.BankAccountNo ?? '')
      .filter({ visible: true })
      .click();
  };
  // Approved since the app has asked.
  Object.assign(account ?? {}, { ApproveCode: 'A', ApproveDesc: 'Approved' });
  server.world.tell({ type: 'open', name: 'PaymentInformation' });
  await shows('PaymentInformation');
  await tap(it, 'จัดการแผนลงทุนประจำ');
  await shows('HistoricalTransaction');
  server.world.troubles = [
    { path: 'createRSPTopUp', how: 'answer', body: { value: 400, message: ['ไม่รับแผนนี้'] }, times: 1 },
  ];
  await leaveDuring('createRSPTopUp', choose);
  await page.getByText('ไม่รับแผนนี้').waitFor();
  expect(await page.title()).toBe('Feed');
  await page.unrouteAll();
  await leaveDuring('createRSPTopUp', choose);
  await shows('Completion');
  await page.getByText(String(plans[0]?.TransNo)).waitFor();
});
