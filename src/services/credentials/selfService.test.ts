/*
 * Scripts the service's answer for each spelling of success and checks that isCodeRight turns it
 * into true, false or, for a word or null that is neither yes nor no, undefined.
 */
import { expect, test, vi } from 'vitest';
import { demo } from '../../../tests/demo';
import { isCodeRight } from './selfService';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();

test.each([
  [true, true],
  ['true', true],
  [1, true],
  [false, false],
  ['false', false],
  ['N', false],
  [0, false],
  ['perhaps', undefined],
  [null, undefined],
])('a code is right when the service says so: %j', async (success, isRight) => {
  server.signIn('mali');
  server.world.troubles = [{ path: 'sms/authenticate', how: 'answer', body: { success }, times: 1 }];
  expect(await isCodeRight({ token: 'token', reference: 'ABCD' }, '123456')).toBe(isRight);
});
