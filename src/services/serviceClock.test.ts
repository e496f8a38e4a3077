import { expect, test, vi } from 'vitest';
import { demo } from '../../tests/demo';
import { minutesLeft } from './account-opening/invitation';
import { get, post } from './http';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

demo();
const service = Date.now;

test.each([65, -65])('on a phone %i minutes ahead a bank has the hour that its service counts', async (minutes) => {
  const asked = new Date(service() - 19 * 60_000 - 50_000).toISOString();
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => service() + minutes * 60_000);
  // What is read may have been kept on the way, and says nothing of the time.
  await get('/');
  expect(minutesLeft(asked)).not.toBe(40);
  await post('/');
  expect(minutesLeft(asked)).toBe(40);
  clock.mockRestore();
});
