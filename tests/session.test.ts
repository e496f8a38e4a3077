import { expect, test } from 'vitest';
import { laterOn, phones, troubles } from './browser.ts';

const phone = phones();

test('a wrong password is told, the right one leads on, and the log-out leaves nothing open', async () => {
  const { page, server, shows, signIn } = await phone();
  await shows('Login');
  await page.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill('mali@example.com');
  await page.getByLabel('รหัสผ่าน', { exact: true }).fill('wrong');
  await page.getByRole('button', { name: 'เข้าสู่ระบบ' }).click();
  await page.getByText('รหัสผู้ใช้งานหรือรหัสผ่านไม่ถูกต้อง').waitFor();
  await laterOn(page);
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'logOut' });
  await shows('Login');
  expect(await page.getByLabel('รหัสผ่าน', { exact: true }).inputValue()).toBe('');
});

test.each(['/gateway/oauth/token', '/registerDevice/'].flatMap((path) => troubles.map((how) => [path, how] as const)))(
  '%s that would %s leaves no wait behind and lets the customer try again',
  async (path, how) => {
    const { page, server, shows, signIn } = await phone('', ({ page }) => page.clock.install());
    await shows('Login');
    server.world.troubles = [{ path, how, times: 1 }];
    await signIn();
    // The service answers in real time, the app waits in its own.
    for (let turn = 0; turn < 20; turn++) {
      await page.clock.runFor(4000);
      await new Promise((resolve) => setTimeout(resolve, 30));
    }
    const again = page.getByRole('button', { name: 'เข้าสู่ระบบ' });
    if (path.includes('oauth')) {
      await again.click();
      await page.clock.runFor(2000);
      await shows('Feed');
    } else {
      // Unknown whether the phone is the customer's own: it is asked for a code, and never let in.
      await shows('Otp');
    }
  },
);
