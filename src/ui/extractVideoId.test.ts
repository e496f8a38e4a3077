import { expect, test, vi } from 'vitest';
import { extractVideoId } from './extractVideoId';

vi.mock('@/platform/config', () => ({ config: { VIDEO_SHORT_LINK_PREFIX: 'https://clip.example/' } }));

test.each([
  ['https://clip.example/a_B-9?t=30', 'a_B-9'],
  ['https://www.video.example/watch?list=2&v=a_B-9&t=30', 'a_B-9'],
  ['https://www.video.example/embed/a_B-9', 'a_B-9'],
  ['https://www.video.example/v/a_B-9/v/other', 'a_B-9'],
  ['https://clipsexample/watch', 'https://clipsexample/watch'],
  ['a_B-9', 'a_B-9'],
  ['https://clip.example/', ''],
])('%s holds the video "%s"', (link, id) => {
  expect(extractVideoId(link)).toBe(id);
});
