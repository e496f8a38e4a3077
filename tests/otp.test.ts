import { expect, test } from 'vitest';
import type { Trouble } from '../backend/world.ts';
import { type Phone, phones } from './browser.ts';

const phone = phones();
const wrong = 'หมายเลข OTP ของท่านไม่ถูกต้อง';

/** Mali, on a phone that isn't known to be hers. */
async function newPhone(troubles: Trouble[] = []) {
  const opened = await phone('', ({ page, server }) => {
    server.world.troubles = troubles;
    for (const person of server.world.people) person.devices = [];
    return page.clock.install();
  });
  await opened.shows('Login');
  await opened.signIn();
  return opened;
}
const messages = ({ server }: Phone) => server.world.inbox.filter(({ kind }) => kind === 'sms');
const lastCode = (opened: Phone) => /\d{6}/.exec(messages(opened)[0]?.text ?? '')?.[0] ?? '';
const otherThan = (code: string) => (code === '111111' ? '222222' : '111111');

test('a new phone is registered by the right code alone', async () => {
  const opened = await newPhone();
  const { page, server, shows } = opened;
  await page.getByText('081-234-5xxx').waitFor();
  const cells = page.getByLabel('รหัส OTP 6 หลัก');
  await cells.fill(otherThan(lastCode(opened)));
  await page.getByText(wrong).waitFor();
  expect(await cells.inputValue()).toBe('');
  expect(server.world.people.flatMap(({ devices }) => devices)).toEqual([]);

  await cells.fill(lastCode(opened));
  await shows('Feed');
  expect(server.world.person('mali').devices).toHaveLength(1);
  expect(messages(opened)).toHaveLength(1);
  expect(JSON.stringify(server.world.calls)).not.toContain(lastCode(opened));
});

test('nobody is asked for a code that leads nowhere: its page closes', async () => {
  const { page, server, shows, signIn } = await phone();
  await signIn();
  await shows('Feed');
  await page.evaluate(() => {
    const { dataset } = document.body;
    // What a page is made of stands in the head, too.
    const note = () => {
      if (!dataset.seen?.endsWith(document.title)) dataset.seen = `${dataset.seen ?? ''} ${document.title}`;
    };
    new MutationObserver(note).observe(document.head, { childList: true, characterData: true, subtree: true });
  });
  server.world.tell({ type: 'open', name: 'Otp' });
  await page.locator('body[data-seen$="Otp Feed"]').waitFor();
  expect(server.world.inbox.filter(({ kind }) => kind === 'sms')).toEqual([]);
});

test('another code can be had after thirty seconds, also when the phone slept meanwhile', async () => {
  const opened = await newPhone();
  const { page, server } = opened;
  await page.getByText('081-234-5xxx').waitFor();
  const first = lastCode(opened);
  const resend = page.getByRole('button', { name: 'ส่งอีกครั้ง' });
  expect(await resend.isDisabled()).toBe(true);
  // After five wrong codes not even the right one is taken: the page says what helps.
  for (let tries = 1; tries <= 5; tries++) {
    await page.getByLabel('รหัส OTP 6 หลัก').fill(otherThan(first));
    await expect.poll(() => server.world.codes[0]?.wrong).toBe(tries);
    await page.getByText(tries < 5 ? wrong : 'กรุณาขอรหัสใหม่').waitFor();
  }
  for (const code of server.world.codes) code.sentAt -= 30_000;
  await page.clock.fastForward(30_000);
  server.world.troubles = [{ path: 'requestOTP', how: 'fail', times: 1 }];
  await resend.click();
  // The first code is as old as it was.
  await page.getByText(/ 2:(30|2\d) /).waitFor();
  await page.clock.fastForward(30_000);
  await resend.click();
  await page.getByText('3:00').waitFor();
  await expect.poll(() => messages(opened).length).toBe(2);
  // A clock that is put back makes it no younger.
  await page.clock.setSystemTime(Date.now() - 20 * 60_000);
  await page.getByText(/ 2:5\d /).waitFor();
  await page.getByLabel('รหัส OTP 6 หลัก').fill(first);
  await page.getByText(wrong).waitFor();
});

test('without a connection for its first code a new phone starts anew', async () => {
  const { page, server, shows } = await newPhone([{ path: 'requestOTP', how: 'fail', times: 1 }]);
  await page.getByText('เกิดข้อผิดพลาดในการเชื่อมต่อ').waitFor();
  await page.getByRole('button', { name: 'รับทราบ' }).click();
  await shows('Login');
  expect(server.world.calls.map(({ path }) => path)).toContain('/gateway/api/user/logout');
});

test('a transaction without a number to send its code to says who can help, and can be left', async () => {
  const { page, server, shows, signIn } = await phone('', ({ server }) => {
    for (const person of server.world.people) person.mobile = '';
  });
  await shows('Login');
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'OTP_Transaction', params: { message: 'Forgot-Password2' } });
  await page.getByRole('button', { name: 'ติดต่อ ฝ่ายบริการลูกค้า' }).waitFor();
  expect(await page.getByLabel('รหัส OTP 6 หลัก').count()).toBe(0);
  await page.getByRole('button', { name: 'กลับ' }).click();
  await shows('Feed');
});

test('a transaction whose number could not be read says so, and can be left', async () => {
  const { page, server, shows, signIn } = await phone('', ({ page }) => page.clock.install());
  await shows('Login');
  await signIn();
  await shows('Feed');
  // What the sign-in had to tell is gone by then.
  await page.clock.runFor(5000);
  server.world.troubles = [{ path: '/personalDetails', how: 'fail', times: 1 }];
  server.world.tell({ type: 'open', name: 'OTP_Transaction', params: { message: 'Forgot-Password2' } });
  await page.getByText('มีปัญหาในการเชื่อมต่อ').click();
  expect(await page.getByText('รหัสถูกส่งไปที่เบอร์').count()).toBe(0);
  await page.getByRole('button', { name: 'ย้อนกลับ' }).click();
  await shows('Feed');
});

test('a forgotten password gets its link after the right code alone, and another one with a new reference', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  await opened.signIn();
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'OTP_Transaction', params: { message: 'Forgot-Password2' } });
  await page.getByText('081-234-5xxx').waitFor();
  const links = () => server.world.inbox.filter(({ link }) => link);
  const cells = page.getByLabel('รหัส OTP 6 หลัก');
  await cells.fill(otherThan(lastCode(opened)));
  await page.getByText(wrong).waitFor();
  expect(links()).toEqual([]);

  // Pasted, with what a message has around it.
  await cells.fill(`${lastCode(opened).replace(/.../, '$& ')}.`);
  await shows('SuccessEmail');
  expect(messages(opened)).toHaveLength(1);
  await page.getByRole('button', { name: 'ส่งอีเมลอีกครั้ง' }).click();
  await expect.poll(() => links().length).toBe(2);
  await page.getByText(/VR\d{4}/.exec(links()[0]?.title ?? '')?.[0] ?? 'none').waitFor();
  await page.getByRole('button', { name: 'ตกลง' }).click();
  await shows('Feed');
});
