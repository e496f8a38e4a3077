/*
 * Checks what stands over or in place of the first page: its language, the notices of the remote
 * configuration, and the end of a session. Configuration and troubles are set on the server, time
 * is run on by the page's clock, and the state of a token is read back from the server.
 */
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

// Versions compare number by number: as text, 1.2.10 would come before 1.2.9 and wrongly ask for
// an update. The last row pairs a due update with a value that can't be read, which must not
// suppress the notice.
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
    // The browser keeps a limited number of timing entries and drops later ones. With a larger
    // buffer the entry for the configuration, awaited below, can't be lost.
    return page.addInitScript(() => performance.setResourceTimingBufferSize(10_000));
  });
  await shows('Login');
  if (notice) return page.getByText(notice).waitFor();
  // That no notice is shown proves something only after the configuration has been fetched, so
  // this waits for it first.
  await page.waitForFunction(() => performance.getEntriesByName(`${location.origin}/demo/remoteConfig`).length);
  // Nothing lies over the page: it still takes a tap.
  await page.getByRole('button', { name: 'เลือกภาษา' }).click();
  expect(await page.getByText('อัพเดท').count()).toBe(0);
});

test('an idle session leaves nothing to be read or used; one in use goes on, and none has no end', async () => {
  const { page, server, shows, signIn } = await phone('', ({ page }) => page.clock.install());
  await shows('Login');
  const expired = page.getByRole('heading', { name: 'เซสชันหมดอายุ', exact: true });
  // Six minutes without a session, longer than the five after which one ends.
  await page.clock.runFor(6 * 60_000);
  expect(await expired.count()).toBe(0);
  // The wait for the answer starts together with the sign-in, or the token could arrive before
  // anyone listens.
  const [granted] = await Promise.all([page.waitForResponse('**/oauth/token'), signIn()]);
  const { access_token } = await granted.json();
  await page.clock.runFor(2000);
  await shows('Feed');
  // What is still asked for would have waited for minutes, and given up.
  await page.getByRole('region', { name: 'แนะนำ', exact: true }).waitFor();
  // Seven minutes in all, but never more than one without a tap, so the session must go on.
  for (let minute = 0; minute < 7; minute++) {
    await page.clock.runFor(60_000);
    await page.mouse.click(195, 10);
  }
  expect(await expired.count()).toBe(0);
  // Opens a page with amounts and a dialog over it, so that there is something to be cleared away
  // when the session ends.
  await page.getByRole('tab', { name: 'พอร์ตลงทุน' }).click();
  for (const name of ['รายละเอียดเพิ่มเติม', 'ทำรายการ']) {
    await page.clock.runFor(1000);
    await page.getByRole('button', { name }).first().click();
  }
  await page.getByRole('dialog').waitFor();
  expect(server.world.bearer(access_token)).toBeDefined();

  // No tap for five minutes and 11 seconds. The session has to be over by then, on the page as
  // well as for its token on the server.
  await page.clock.runFor(5 * 60_000 + 11_000);
  await expired.waitFor();
  await shows('Login');
  // Looks for a digit, a dot or comma and a digit, as in 1,234.50: no amount may remain in the
  // text of the page.
  expect(await page.locator('body').innerText()).not.toMatch(/\d[.,]\d/);
  await expect.poll(() => server.world.bearer(access_token)).toBeUndefined();
  await page.getByRole('button', { name: 'Ok' }).click();
  await expired.waitFor({ state: 'detached' });
  await shows('Login');
});

test('a session whose renewal got lost ends with the next call, and the password leads home again', async () => {
  const { page, server, shows, signIn } = await phone();
  await signIn();
  await shows('Feed');
  server.world.expireTokens();
  server.world.troubles = [{ path: '/gateway/oauth/token', how: 'drop', times: 1 }];
  const renewals = () => server.world.calls.filter(({ path }) => path === '/gateway/oauth/token').length;
  for (const tries of [1, 2]) {
    // Going to the background and back makes the page renew its token. The answer to the first
    // renewal is dropped, and the second round has to bring a further attempt.
    for (const state of ['background', 'active']) server.world.tell({ type: 'appState', state });
    // What the home is still reading may be the next call.
    await expect.poll(renewals).toBeGreaterThanOrEqual(tries);
  }
  await page.getByRole('heading', { name: 'เซสชันหมดอายุ', exact: true }).waitFor();
  // The heading is the one of an idle session, but the sentence about not having been active must
  // be missing, as that was not the reason.
  expect(await page.getByText('คุณไม่ได้ทำรายการในเวลาที่กำหนด').count()).toBe(0);
  await shows('Login');
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await signIn();
  await shows('Feed');
});
