import { expect, test, vi } from 'vitest';
import type { Answer } from '../types';
import { isUnclear } from './verdict';

vi.mock('@/navigation/go', () => ({}));

test.each<[Partial<Answer<unknown>>, boolean]>([
  [{}, false],
  [{ message: 'Success' }, false],
  [{ message: 'บันทึกแล้ว', value: 200 }, false],
  [{ message: 'บันทึกแล้ว', data: { success: true } }, false],
  [{ message: 'ขณะนี้ระบบไม่พร้อมให้บริการ' }, true],
  [{ message: 'ขณะนี้ระบบไม่พร้อมให้บริการ', data: null }, true],
])('words without a plain yes may be a no: %j', (answer, expected) => {
  expect(isUnclear(answer as Answer<unknown>)).toBe(expected);
});
