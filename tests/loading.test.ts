import { expect, test } from 'vitest';
import { phones } from './browser.ts';

const phone = phones();

test('pages are fetched ahead, and one whose code was lost on its way is fetched again', async () => {
  let tries = 0;
  const { page, server, shows } = await phone('', ({ page }) =>
    page.route(/\/Gallery-/, (route) => (++tries < 3 ? route.abort() : route.continue())),
  );
  await shows('Login');
  await expect.poll(() => tries, { timeout: 30_000 }).toBe(1);
  server.world.tell({ type: 'open', name: 'Gallery' });
  await page.getByRole('tab', { name: 'Buttons' }).first().waitFor({ timeout: 20_000 });
  expect(tries).toBe(3);
});
