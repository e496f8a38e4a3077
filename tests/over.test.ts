import { expect, test } from 'vitest';
import { phones } from './browser.ts';

const phone = phones();

test('what lies over a page takes the keyboard, gives it back, closes by Escape where it may, and stays with its page', async () => {
  const { page, server, shows, signIn } = await phone();
  await shows('Login');
  await signIn();
  await shows('Feed');
  server.world.tell({ type: 'open', name: 'Gallery', params: { sheet: 'Over' } });
  const openers = page.getByRole('button', { name: 'เปิด', exact: true });
  const over = page.getByRole('dialog');
  const focusIsOn = (place: typeof over) => place.evaluate((element) => element.contains(document.activeElement));

  for (const [index, closes] of [true, true, false].entries()) {
    const opener = openers.nth(index);
    await opener.press('Enter');
    await over.waitFor();
    expect(await focusIsOn(over)).toBe(true);
    await page.keyboard.press('Tab');
    expect(await focusIsOn(over)).toBe(true);
    await page.keyboard.press('Escape');
    if (!closes) {
      await page.keyboard.press('Escape');
      await page.waitForTimeout(400);
      await over.getByRole('button').last().press('Enter');
    }
    await over.waitFor({ state: 'detached' });
    expect(await focusIsOn(opener)).toBe(true);
  }

  // A page that opens meanwhile is not hidden by what belongs to the one below it.
  await openers.first().press('Enter');
  await over.waitFor();
  server.world.tell({ type: 'open', name: 'TransactionHistory' });
  await shows('TransactionHistory');
  await over.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'ย้อนกลับ' }).click();
  await over.waitFor();
});
