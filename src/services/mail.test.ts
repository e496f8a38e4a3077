/*
 * Runs sendMail against a demo server that gives one prepared answer per case, checking that
 * status and body together decide whether a mail counts as sent.
 */
import { expect, test, vi } from 'vitest';
import { config } from '@/platform/config';
import { demo } from '../../tests/demo';
import { sendMail } from './mail';
import { authPaths } from './paths/authPaths';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();

test.each([
  [200, undefined, true],
  [202, null, true],
  [200, 'OK', true],
  [200, { message: 'Success' }, true],
  [200, { success: false }, false],
  [200, { errorCode: 'E1' }, false],
  [200, { error: 'No such receiver' }, false],
  [500, undefined, false],
  [400, 'No such receiver', false],
])('a mail that is answered with %i and %j has been sent: %s', async (status, body, isSent) => {
  // The path used below is not in atCommonAddress, so askForMail posts it to ENDPOINT_WEB, which
  // therefore has to lead to the demo server.
  config.ENDPOINT_WEB = server.url;
  server.signIn('mali');
  server.world.troubles = [{ path: 'verifyEmail', how: 'answer', status, body, times: 1 }];
  expect(await sendMail(authPaths.sendVerifyByEmail, { to: 'mali@example.com' })).toBe(isSent);
});
