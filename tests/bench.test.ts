/*
 * One walk through the page at the server's root, which holds the app in the frame `#app` with
 * controls around it. The controls start the app by a link, sign in and out, cause trouble and
 * change the configuration, and the app or the back end has to follow. The steps build on each
 * other, so their order matters.
 */
import { expect, test } from 'vitest';
import { phones } from './browser.ts';

const phone = phones();

test('the bench stands in for all that is around a phone', async () => {
  const { page, server } = await phone();
  await page.setViewportSize({ width: 1440, height: 960 });
  await page.goto(server.url);
  const app = page.frameLocator('#app');
  // The app's title is that of the first frame, not of the page around it, so the `shows` that
  // `phone()` returns would watch the wrong document here.
  const shows = (name: string) => page.waitForFunction((wanted) => frames[0]?.document.title === wanted, name);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const unfold = (name: string) => page.locator('summary', { hasText: name }).click();

  // A new phone is confirmed by the link in a mail, and a fund that was asked for before opens then.
  await unfold('Links and pages');
  await page.getByLabel('Link into the app').fill('zolmapp://fundInfo?fund_code=VARNEL%20GTECH');
  await press('Start the app with it');
  await page.waitForFunction(() => localStorage.getItem('deeplink_to_route'));
  await app.getByLabel('อีเมล หรือ รหัสผู้ใช้งาน').fill('wanida@example.com');
  await app.getByLabel('รหัสผ่าน', { exact: true }).fill('Varnel2026');
  await app.getByRole('button', { name: 'เข้าสู่ระบบ' }).click();
  await shows('SuccessEmail');
  await page
    .locator('#inbox')
    .getByRole('button', { name: /Confirm/ })
    .click();
  await shows('FundInfo');

  await press('Log out');
  await shows('Login');
  await press('Sign in as Mali');
  await shows('Feed');

  await unfold('Trouble');
  await page.getByLabel('The next call to').fill('/genders');
  await press('Set');
  // The trouble has to stand in the list before the fetch below, or that call could still get its
  // usual answer.
  await page.locator('#troubles').getByText('/genders').waitFor();
  expect((await fetch(`${server.url}/customer/api/v1/genders`)).status).toBe(500);

  await unfold('Remote configuration');
  await page.waitForFunction(() => document.querySelector<HTMLInputElement>('[name=published]')?.value);
  await page.getByLabel('Closed for maintenance').check();
  await press('Save and restart the app');
  await app.getByText('27 ธันวาคม 2569').waitFor();
});
