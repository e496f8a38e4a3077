import { expect, test } from 'vitest';
import { type Phone, phones } from './browser.ts';

const phone = phones();

async function openMenu({ page, shows, signIn }: Phone, name = 'mali') {
  await shows('Login');
  await signIn(name);
  await page.getByRole('tab', { name: 'เมนู' }).click();
  await shows('Settings');
}

async function logOut({ page, shows }: Phone) {
  await page.getByRole('button', { name: 'ออกจากระบบ' }).click();
  await page.getByRole('button', { name: 'ยืนยัน' }).click();
  await shows('Logout');
}

const stored = ({ page }: Phone) => page.evaluate(() => ({ ...localStorage }));

test('whoever signs in after a log-out finds nothing of the customer before, and loads everything once', async () => {
  const opened = await phone('', ({ server }) => {
    server.world.troubles = [{ path: '/funds/', how: 'hang', times: 50 }];
  });
  const { page, server } = opened;
  await openMenu(opened);
  await page.getByRole('heading', { name: 'คุณ มะลิ' }).waitFor();
  await logOut(opened);
  await expect.poll(() => stored(opened)).toEqual({ _LANGUAGE_KEY: 'thai' });
  const told = server.world.calls.map(({ path }) => path.split('/').at(-1));
  expect(told.filter((path) => path === 'deregisterDevice' || path === 'logout')).toEqual([
    'deregisterDevice',
    'logout',
  ]);

  server.world.troubles = [];
  const asked: string[] = [];
  const answered: string[] = [];
  const line = (request: { method(): string; url(): string; postData(): string | null }) =>
    `${request.method()} ${request.url()} ${request.postData() ?? ''}`;
  page.on('request', (request) => {
    if (request.resourceType() === 'fetch' && !/\/demo\/|activityLog/.test(request.url())) asked.push(line(request));
  });
  page.on('response', (response) => response.ok() && answered.push(line(response.request())));
  await page.getByRole('button', { name: 'กลับไปหน้าเข้าสู่ระบบ' }).click();
  await openMenu(opened, 'anan');
  await page.getByText('คุณ อนันต์').waitFor();
  await expect.poll(() => asked.filter((each) => !answered.includes(each))).toEqual([]);
  // Each of the four addresses has its own list of districts, and of postcodes.
  const alike = asked.filter((each, index) => asked.indexOf(each) !== index && !/districts|postCodes/.test(each));
  expect(alike).toEqual([]);
  expect(asked.join()).toContain('/funds/');
  expect(JSON.stringify([await stored(opened), asked, await page.content()])).not.toMatch(/mali|มะลิ|aaaaaaaa/i);
});

test('a language chosen in one menu holds everywhere, and outlives a log-out without a connection', async () => {
  const opened = await phone();
  const { page, server, shows } = opened;
  await openMenu(opened, 'anan');
  server.world.tell({ type: 'open', name: 'FundInfo' });
  await shows('FundInfo');
  server.world.tell({ type: 'open', name: 'Settings', params: { message: 'setting' } });
  await shows('Settings');
  await page.getByRole('tab', { name: 'ENGLISH' }).last().click();
  await page.getByRole('button', { name: 'Back' }).click();
  await shows('FundInfo');
  server.world.tell({ type: 'open', name: 'Main2' });
  await shows('Settings');
  await page.getByRole('tab', { name: 'ENGLISH', selected: true }).waitFor();
  await page.getByRole('tab', { name: 'Menu' }).waitFor();

  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await shows('Logout');
  await expect.poll(() => stored(opened)).toEqual({ _LANGUAGE_KEY: 'english' });
  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Back to the log-in page' }).click();
  await page.getByRole('button', { name: 'Log in' }).waitFor();
});

test('a service that never answers holds a log-out up for seconds, and the restart waits for its end', async () => {
  const opened = await phone('', ({ page }) => page.clock.install());
  const { page, server, shows } = opened;
  await openMenu(opened);
  server.world.troubles = ['/deregisterDevice', '/user/logout'].map((path) => ({ path, how: 'hang', times: 1 }));
  await logOut(opened);
  const restart = page.getByRole('button', { name: 'กลับไปหน้าเข้าสู่ระบบ' });
  await restart.click();
  await page.clock.runFor(4000);
  expect(await stored(opened)).toHaveProperty('OKTA_USER');
  await page.clock.runFor(1000);
  await expect.poll(() => server.world.troubles).toEqual([]);
  await page.clock.runFor(2000);
  await expect.poll(() => stored(opened)).toEqual({ _LANGUAGE_KEY: 'thai' });
  await restart.click();
  await shows('Login');
});
