import { expect, test } from 'vitest';
import { platform } from './app.ts';
import { phones } from './phone.ts';

const phone = phones();

test.runIf(platform === 'android')('the phone’s back button leaves no page, and closes layers one by one', async () => {
  const it = await phone();
  await it.signIn();
  await it.shows('Feed');
  it.open('About');
  await it.shows('About');
  const { drawLayer, removeLayer, openLayers } = it.moduleWith('drawLayer');
  for (const id of ['below', 'above']) {
    drawLayer({ id, label: id, height: 0, onClose: () => removeLayer(id), content: null });
  }
  await it.rests();
  for (const left of [1, 0, 0]) {
    await it.pressBack();
    expect(openLayers()).toHaveLength(left);
    expect(it.page()).toBe('About');
  }
});
