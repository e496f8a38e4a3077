import { expect, test } from 'vitest';
import { phones } from './browser.ts';

const phone = phones();

test('the first page stands in Thai, and in English once that was chosen, also after a new start', async () => {
  const { page, shows } = await phone();
  await shows('Login');
  await page.getByRole('button', { name: 'เลือกภาษา' }).click();
  await page.getByRole('button', { name: 'อังกฤษ' }).click();
  await page.getByRole('button', { name: 'Register new account' }).waitFor();
  await page.reload();
  await page.getByRole('button', { name: 'Register new account' }).waitFor();
});

test.each([
  ['1.2.10', { iosVersion: '1.2.9' }, undefined],
  ['1.10.0', { iosVersion: '2.0.0' }, 'คุณจำเป็นต้องอัพเดทเวอร์ชั่น'],
  ['2.0.0', { iosVersion: '2.0.0' }, undefined],
  ['1.0.0', { iosVersion: '2.0.0', forceUpdateApplication: 'false' }, undefined],
  ['1.0.0', { applicationMaintenanceMode: true }, '27 ธันวาคม 2569 เวลา 01:00–05:00 น.'],
  ['1.0.0', { iosVersion: '2.0.0', openAccountNDID: 'unreadable' }, 'คุณจำเป็นต้องอัพเดทเวอร์ชั่น'],
])('installed %s, configured %j: covered by %s', async (installed, remote, notice) => {
  const { page, shows } = await phone(`?version=${installed}`, ({ page, server }) => {
    Object.assign(server.world.remoteConfig, remote);
    return page.addInitScript(() => performance.setResourceTimingBufferSize(10_000));
  });
  await shows('Login');
  if (notice) return page.getByText(notice).waitFor();
  await page.waitForFunction(() => performance.getEntriesByName(`${location.origin}/demo/remoteConfig`).length);
  // Nothing lies over the page: it still takes a tap.
  await page.getByRole('button', { name: 'เลือกภาษา' }).click();
  expect(await page.getByText('อัพเดท').count()).toBe(0);
});

test('an idle session ends after five minutes; one that is used does not, nor does none', async () => {
  const { page, shows, signIn } = await phone('', ({ page }) => page.clock.install());
  await shows('Login');
  const expired = page.getByRole('heading', { name: 'เซสชันหมดอายุุ' });
  await page.clock.runFor(6 * 60_000);
  expect(await expired.count()).toBe(0);
  await signIn();
  await page.clock.runFor(2000);
  await shows('Feed');
  for (let minute = 0; minute < 7; minute++) {
    await page.clock.runFor(60_000);
    await page.mouse.click(195, 300);
  }
  expect(await expired.count()).toBe(0);
  await page.clock.runFor(5 * 60_000 + 11_000);
  await expired.waitFor();
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.clock.runFor(5000);
  await shows('Login');
});
