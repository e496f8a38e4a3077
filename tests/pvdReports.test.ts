import { expect, test } from 'vitest';
import { phones } from './browser.ts';

const phone = phones();

test('a report goes out once for each press, for what the form shows, and is only called sent when it is', async () => {
  const { page, server, shows, signIn } = await phone();
  const asked: { startDate: string }[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('inquiryFinTransactionReport')) asked.push(request.postDataJSON());
  });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const choose = async (field: string, entry: string) => {
    await page.getByRole('combobox', { name: field, exact: true }).click();
    await page.getByRole('option', { name: entry }).click();
  };
  await shows('Login');
  await signIn('ubon');
  await shows('Portfolio');
  await page.getByRole('tab', { name: 'เมนู' }).click();
  await press('รายงานกองทุนสำรองเลี้ยงชีพ');
  await press('ประวัติการเคลื่อนไหวทางการเงิน');

  await choose('กองทุน', 'VPF MASTER');
  await choose('กองทุนย่อย', 'หุ้นไทย');
  await page.getByRole('combobox', { name: /^กองทุน, / }).click();
  await page.getByRole('option', { name: 'VPF FOCUS' }).click();
  await page.getByRole('combobox', { name: 'จากวันที่' }).click();
  await page.getByRole('button', { name: /^\D+ 25\d\d$/ }).click();
  for (const part of ['2567', 'กุมภาพันธ์', '29 กุมภาพันธ์ 2567']) await press(part);
  await page.getByRole('combobox', { name: 'จากวันที่, 29/2/2567' }).waitFor();
  await page.getByRole('combobox', { name: 'ถึงวันที่' }).click();
  // The days go out in order, whichever was chosen as the first.
  await press('28 กุมภาพันธ์ 2567');
  await press('ส่งคำขอ');
  await page.getByRole('dialog').getByText('@example.com').waitFor();
  await page.getByRole('button', { name: 'ตกลง' }).dblclick();

  await shows('Successful_Sent_Email');
  const all = { transCode: '', consolFlag: 'N', startDate: '20240228', endDate: '20240229' };
  expect(asked).toMatchObject([{ fund_No: '102', subfund_No: '', ...all }]);
  const mails = () => server.world.inbox.filter(({ text }) => text.includes('29/02/2024'));
  expect(mails()).toHaveLength(1);

  server.world.troubles = [{ path: 'inquiryFinTransactionReport', how: 'drop', times: 1 }];
  await press('ส่งอีเมลอีกครั้ง');
  await shows('Fail_Sent_Email');
  expect(asked[1]).toEqual(asked[0]);
  await press('ตกลง');
  await shows('Provident_Fund_Report');
});
