import { afterEach, expect, test, vi } from 'vitest';
import { requestPermission } from './permissions';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const refusal = new DOMException('', 'NotAllowedError');
const noCamera = new DOMException('', 'NotFoundError');
const notice = 'Access to camera denied\nPlease, allow camera usage for this app in phone settings';

test.each([
  ['allowed', undefined, ['granted']],
  ['refused', refusal, [notice]],
  ['impossible', noCamera, [noCamera]],
])('a camera that is %s', async (_answer, error, expected) => {
  const stop = vi.fn();
  const getUserMedia = async () => {
    if (error) throw error;
    return { getTracks: () => [{ stop }] };
  };
  vi.stubGlobal('navigator', { mediaDevices: { getUserMedia } });
  const told: unknown[] = [];
  vi.spyOn(window, 'alert').mockImplementation((text) => told.push(text));
  await requestPermission(
    'camera',
    () => told.push('granted'),
    (reason) => told.push(reason),
  );
  expect(told).toEqual(expected);
  expect(stop).toHaveBeenCalledTimes(error ? 0 : 1);
});
