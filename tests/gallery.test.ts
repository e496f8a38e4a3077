import { expect, test } from 'vitest';
import { phones } from './browser.ts';

const phone = phones();

test('every sheet of the gallery draws in both languages, with all its pictures and a name for every control', async () => {
  const { page, server, shows } = await phone();
  await shows('Login');
  server.world.tell({ type: 'open', name: 'Gallery' });
  await page.getByRole('tabpanel').waitFor();
  const sheets = await page.getByRole('tablist').first().getByRole('tab').allTextContents();
  expect(sheets).toContain('Pictures');

  for (const switchLanguage of ['เปลี่ยนเป็นภาษาอังกฤษ', 'Switch to Thai']) {
    await page.getByRole('button', { name: switchLanguage }).click();
    for (const sheet of sheets) {
      server.world.tell({ type: 'open', name: 'Gallery', params: { sheet } });
      const shown = page.getByRole('tabpanel', { name: sheet });
      await shown.waitFor();
      const faults = await shown.evaluate(async (panel) => {
        const pictures = [...panel.querySelectorAll('img')];
        const broken = await Promise.all(
          pictures.map((each) =>
            each.decode().then(
              () => [],
              () => [each.src],
            ),
          ),
        );
        const controls = 'input, [role=button], button, [role=checkbox], [role=radio], [role=switch], [role=tab]';
        const nameless = [...panel.querySelectorAll(controls)].filter((each) => !each.ariaLabel && !each.textContent);
        return [...broken.flat(), ...nameless.map((each) => each.outerHTML)];
      });
      expect(faults, sheet).toEqual([]);
    }
  }
});

test('controls answer the keys that people know from a browser', async () => {
  const { page, server, shows } = await phone();
  await shows('Login');
  server.world.tell({ type: 'open', name: 'Gallery', params: { sheet: 'Choices' } });

  const radio = page.getByRole('radiogroup').first().getByRole('radio', { checked: true });
  const [first] = await radio.allTextContents();
  await radio.press('ArrowDown');
  await expect.poll(() => radio.allTextContents()).not.toEqual([first]);

  const tab = page.getByRole('tablist').first().getByRole('tab', { selected: true });
  await tab.press('ArrowLeft');
  expect(await tab.allTextContents(), 'here it only leads on').toEqual(['Choices']);
  await page.keyboard.press('Space');
  await expect.poll(() => tab.allTextContents()).toEqual(['Numbers']);
});
