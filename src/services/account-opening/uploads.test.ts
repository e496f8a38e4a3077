import { expect, test, vi } from 'vitest';
import { upload } from './uploads';

vi.mock('@/navigation/go', () => ({}));

test('a picture that the company has counts as sent, and one without an address doesn’t', async () => {
  expect(await upload('avatar', 'https://pictures.example.com/1')).toEqual({ saved: true });
  expect(await upload('avatar', '')).toEqual({ saved: false });
});
