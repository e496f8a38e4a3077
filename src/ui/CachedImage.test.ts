import { createElement } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import withCachedImage from './CachedImage';
import { DefaultImageUri } from './pictures/defaultImage';

const downloads = vi.hoisted(() => new Map<string, { end: (file: string) => void; fail: () => void }>());

vi.mock('@/platform/imageStorage', () => ({
  imageStorage: {
    find: () => null,
    isInvalidUri: () => false,
    fetch: (address: string) => new Promise((end, fail) => downloads.set(address, { end, fail })),
  },
}));

test('a picture follows its address, whichever download ends first, and falls back to the default one', async () => {
  const place = document.createElement('div');
  const root = createRoot(place);
  const Picture = withCachedImage(({ source }: { source?: { uri: string } }) => source?.uri);
  const show = (uri?: string) => flushSync(() => root.render(createElement(Picture, { source: { uri } })));
  const shown = () => place.textContent;

  show('slow');
  show('quick');
  downloads.get('quick')?.end('quick.jpg');
  downloads.get('slow')?.end('slow.jpg');
  await expect.poll(shown).toBe('quick.jpg');

  show('missing');
  expect(shown()).toBe('missing');
  downloads.get('missing')?.fail();
  await expect.poll(shown).toBe(DefaultImageUri);

  show(undefined);
  expect(shown()).toBe(DefaultImageUri);
});
