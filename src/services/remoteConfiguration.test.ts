import { expect, test } from 'vitest';
import { isNewer } from './remoteConfiguration';

test.each([
  ['1.2.9', '1.2.10', false],
  ['2.0.0', '1.10.0', true],
  ['1.10.0', '1.9.5', true],
  ['1.2', '1.2.0', false],
  ['1.2.0.1', '1.2', true],
  ['', '1.0.0', false],
  ['next', '1.0.0', false],
  ['2.0.0', '', false],
])('published %s against installed %s', (published, installed, newer) => {
  expect(isNewer(published, installed)).toBe(newer);
});
