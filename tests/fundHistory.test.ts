import { expect, test } from 'vitest';
import { phones } from './browser.ts';
import { says, tap, typeCode } from './held.ts';

// The fund's days and times are Thai ones, wherever the phone is.
const phone = phones({ timezoneId: 'UTC' });

test('a member finds what was ordered, year by year, and takes a transfer back', async () => {
  const it = await phone();
  const { page, server, shows, signIn } = it;
  const path = 'inquirySwitchingFund';
  const asked = () => server.world.calls.filter((call) => call.path.endsWith(path)).length;
  const orders = (state = /./) =>
    page.getByRole('button', { name: /รายละเอียดเพิ่มเติม/ }).filter({ visible: true, hasText: state });
  const years = page.getByRole('combobox').filter({ visible: true });
  const now = new Date(Date.now() + 7 * 3_600_000).getUTCFullYear();
  const none = page.getByText('ไม่พบการทำธุรกรรม');
  const choose = async (year: number) => {
    await years.click();
    await page.getByRole('option', { name: String(year) }).click();
  };
  await shows('Login');
  await signIn('yuttana');
  await shows('Portfolio');
  server.world.tell({ type: 'open', name: 'transactionHistoryProvidenceFund' });
  await tap(it, 'ประวัติการโอนย้ายเงินระหว่างกองทุน');
  await page.getByText('รหัสสมาชิก : 7981505').filter({ visible: true }).waitFor();
  await expect.poll(() => orders().count()).toBe(10);
  expect(asked()).toBe(1);

  // Nothing of another year stands below the chosen one, and what could not be read isn't "none".
  server.world.troubles = [{ path, how: 'fail', times: 9 }];
  await choose(now - 1);
  const again = page.getByRole('button', { name: 'ลองอีกครั้ง' });
  await again.waitFor();
  expect([await orders().count(), await none.count()]).toEqual([0, 0]);
  server.world.troubles = [];
  await again.click();
  await expect.poll(() => orders().count()).toBe(2);
  await orders().first().click();
  await shows('Transfer_Between_Funds_History_Detail');
  await tap(it, 'ย้อนกลับ');
  await shows('Transfer_Between_Funds_History');
  expect([await years.textContent(), await orders().count()]).toEqual([String(now - 1), 2]);
  await choose(now - 2);
  await none.waitFor();

  await choose(now);
  await orders(/รออนุมัติ.*โฟกัส.*มาสเตอร์ พูล.*2,250\.50 บาท/).click();
  await says(it, /2,250\.50 บาท.*โฟกัส.*1,250\.50.*1,000\.00.*มาสเตอร์ พูล.*P4.*35\.00%/s);
  await tap(it, 'ยกเลิกการทำรายการ');
  await tap(it, 'ยืนยัน');
  await typeCode(it);
  await shows('PVD_Change_Investment_Transfer_Cancel_Success');
  await tap(it, 'ตกลง');
  await shows('Transfer_Between_Funds_History');
  await expect.poll(() => orders(/^ยกเลิก/).count()).toBe(2);
  expect(await orders(/รออนุมัติ/).count()).toBe(0);
});
