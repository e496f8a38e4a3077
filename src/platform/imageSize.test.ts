import { afterEach, expect, test, vi } from 'vitest';
import { checkImageSize } from './imageSize';

afterEach(() => vi.restoreAllMocks());

const picture = (bytes: number) => `data:,${'a'.repeat(bytes)}`;

test.each([
  [1023, 'thai', 'ภาพเล็กเกินไป\nขนาดภาพควรมากกว่า 1KB'],
  [1024, 'thai', undefined],
  [4194304, 'thai', undefined],
  [4194305, undefined, 'Image is too large\nImage size should be less than 4MB'],
] as const)('a picture of %i bytes (%s): %j', async (bytes, language, notice) => {
  const alert = vi.spyOn(window, 'alert').mockImplementation(() => {});
  const accepted = vi.fn();
  await checkImageSize(picture(bytes), accepted, language);
  expect(alert.mock.calls).toEqual(notice ? [[notice]] : []);
  expect(accepted).toHaveBeenCalledTimes(notice ? 0 : 1);
});

test('a picture whose size cannot be read is used', async () => {
  const accepted = vi.fn();
  await checkImageSize('blob:nothing', accepted);
  expect(accepted).toHaveBeenCalledWith(expect.anything());
});
