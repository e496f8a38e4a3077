import { expect, test } from 'vitest';
import { bookOf } from '../backend/orders.ts';
import { laterOn, phones, troubles } from './browser.ts';
import { personOf } from './held.ts';

const phone = phones();

test('a wrong password is told, the right one leads on, and the log-out leaves nothing open', async () => {
  const { page, server, shows, signIn } = await phone();
  await shows('Login');
  await page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill('mali@example.com');
  await page.getByLabel('รหัสผ่าน', { exact: true }).fill('wrong');
  await page.getByRole('button', { name: 'เข้าสู่ระบบ' }).click();
  await page.getByText('รหัสผู้ใช้งานหรือรหัสผ่านไม่ถูกต้อง').waitFor();
  expect(await page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').inputValue()).toBe('mali@example.com');
  await laterOn(page);
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'logOut' });
  await shows('Login');
  expect(await page.getByLabel('รหัสผ่าน', { exact: true }).inputValue()).toBe('');
});

test.each(['/identity/oauth/token', '/registerDevice/'].flatMap((path) => troubles.map((how) => [path, how] as const)))(
  '%s that would %s leaves no wait behind and lets the customer try again',
  async (path, how) => {
    const { page, server, shows, signIn } = await phone('', ({ page }) => page.clock.install());
    await shows('Login');
    server.world.troubles = [{ path, how, times: 1 }];
    await signIn();
    // The service answers in real time, the app waits in its own.
    await expect.poll(() => server.world.calls.some((call) => call.path.includes(path))).toBe(true);
    for (let turn = 0; turn < 20; turn++) {
      await page.clock.runFor(4000);
      await new Promise((resolve) => setTimeout(resolve, 150));
    }
    const again = page.getByRole('button', { name: 'เข้าสู่ระบบ' });
    if (path.includes('oauth')) {
      await again.click();
      await page.clock.runFor(2000);
      await shows('Feed');
    } else {
      // A phone that stays unknown is asked for a code, and never let in.
      await shows(how === 'hang' ? 'Otp' : 'Feed');
    }
  },
);

test('without a connection the page says so, and a second press of the return key cancels no sign-in', async () => {
  const { page, shows, signIn } = await phone();
  await shows('Login');
  await signIn('pim');
  await page.getByRole('dialog').getByRole('button', { name: 'ปิด' }).click();
  await laterOn(page);
  await page.context().setOffline(true);
  await signIn();
  await page.getByText('มีปัญหาในการเชื่อมต่อกับเซิร์ฟเวอร์').waitFor();
  await page.context().setOffline(false);
  await laterOn(page);

  const slow = Promise.withResolvers<void>();
  await page.route('**/registerDevice/*', (route) => slow.promise.then(() => route.continue()));
  const password = page.getByLabel('รหัสผ่าน', { exact: true });
  await Promise.all([page.waitForRequest('**/registerDevice/*'), password.press('Enter')]);
  await password.press('Enter');
  slow.resolve();
  await shows('Feed');
});

test('the browser remembers the name, and keeps neither password nor token', async () => {
  const { page, shows, signIn } = await phone();
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));
  await shows('Login');
  await page.getByRole('checkbox', { name: 'จำฉันไว้ในระบบ' }).click();
  const [granted] = await Promise.all([page.waitForResponse('**/oauth/token'), signIn()]);
  const { access_token, refresh_token, id_token } = await granted.json();
  await shows('Feed');
  const kept = await page.evaluate(() => [{ ...localStorage, ...sessionStorage }, document.cookie, location.href]);
  for (const secret of ['Varnel2026', access_token, refresh_token, id_token]) {
    expect(JSON.stringify([kept, logged])).not.toContain(secret);
  }
  await page.reload();
  await expect.poll(() => page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').inputValue()).toBe('mali@example.com');
  expect(await page.getByLabel('รหัสผ่าน', { exact: true }).inputValue()).toBe('');
});

test.each([
  ['before', ['push', 'active']],
  ['after', ['active', 'push']],
])(
  'a payment notification tapped %s the app knows of a night asleep shows nothing without a sign-in',
  async (_, order) => {
    const it = await phone('', ({ page }) => page.clock.install());
    const { page, server, shows, signIn } = it;
    await shows('Login');
    await signIn();
    await shows('Feed');
    const order_id = bookOf(personOf(it, 'mali')).purchases[0]?.orderId;
    const titles = await page.evaluateHandle(() => {
      const seen: string[] = [];
      new MutationObserver(() => seen.push(document.title)).observe(document.head, { childList: true, subtree: true });
      return seen;
    });
    await page.clock.setSystemTime(Date.now() + 8 * 3_600_000);
    for (const event of order) {
      if (event === 'active') server.world.tell({ type: 'appState', state: 'active' });
      else server.world.tell({ type: 'push', how: 'opened', data: { type: 'qr_code', order_id } });
    }
    const notice = page.getByRole('dialog', { name: 'เซสชันหมดอายุ' });
    await notice.waitFor();
    await shows('Login');
    expect(await titles.jsonValue()).not.toContain('successfuly_qrpayment');
    await Promise.all([page.waitForEvent('load'), notice.getByRole('button').click()]);
    await signIn();
    await shows('successfuly_qrpayment');
  },
);

test('a second tap on the way out of a locked account leads to no sign-in page that is about to start anew', async () => {
  const { page, server, shows, signIn } = await phone();
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'Help', params: { accountLockedOut: true } });
  await shows('Help');
  await page.route('**/user/logout', async (route) => {
    await page.waitForTimeout(1200);
    await route.continue();
  });
  await page.evaluate(() => Object.assign(window, { isOld: true }));
  const arrival = page.waitForFunction(() => document.title === 'Login' && { isNew: !('isOld' in window) });
  await page.getByRole('button', { name: 'กลับ' }).evaluate((button: HTMLElement) => {
    for (const at of [0, 600]) setTimeout(() => button.click(), at);
  });
  expect(await (await arrival).jsonValue()).toEqual({ isNew: true });
  expect(server.world.calls.some(({ path }) => path.endsWith('/user/logout'))).toBe(true);
});

test('a member of a provident fund arrives at the portfolio, also while that is slow to load', async () => {
  const { server, shows, signIn } = await phone();
  server.world.troubles = [{ path: '/order/api/v1/me/portfolio', how: 'hang', times: 1 }];
  await signIn('ploy');
  await shows('Portfolio');
});
