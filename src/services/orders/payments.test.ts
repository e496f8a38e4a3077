import { afterEach, expect, test, vi } from 'vitest';
import type { PendingOrder } from '../types';
import { paymentOrder, transferDate } from './payments';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

afterEach(() => vi.useRealTimers());

test('abroad on New Year’s Eve, an order is paid in the new year of Thailand, and not debited in the old one', () => {
  vi.useFakeTimers({ now: Date.parse('2026-12-31T17:30:00Z') });
  const { OrderDate, PaymentDate } = paymentOrder({ OrderAmount: 500 } as PendingOrder, 'ats');
  expect([OrderDate, PaymentDate]).toEqual(Array(2).fill('2027-01-01 00:30:00'));
  const debited = (...days: string[]) =>
    transferDate({ OrderDetail: days.map((EffectiveDate) => ({ EffectiveDate })) });
  expect(debited('2027-01-05', '2027-01-01T00:00:00')).toBe('01/01/2027');
  expect(debited('2027-01-05', '2026-12-31')).toBe('');
  expect(debited('')).toBe('-');
});
