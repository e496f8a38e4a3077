import { expect, test, vi } from 'vitest';
import { type RootState, store } from '@/store';
import type { CartItem } from '@/store/slices/dashboard';
import { confirmationStep, reKycStep } from './accountOpening';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

test('what the button of the confirmation does', () => {
  const { profileReducer, auth, feedReducer, dashboardReducer, onboardingReducer, ...others } = store.getState();
  const step = (
    statusCode: string,
    amount: number,
    more: { web?: boolean; milestone?: number; passport?: boolean; hasNoDay?: boolean; verified?: boolean } = {},
  ) => {
    const personalDetails = { identification: { typeCode: more.passport ? '2' : '1' } };
    const data = JSON.stringify({ milestone: more.milestone, nationality: 'THAI' });
    const state = {
      ...others,
      profileReducer: { ...profileReducer, statusCode, personalDetails },
      onboardingReducer: {
        ...onboardingReducer,
        progress: {
          ...onboardingReducer.progress,
          isIdentityVerified: Boolean(more.verified),
          // An application that is in stands at 11.
          isKycCompleted: more.milestone === 11,
        },
      },
      auth: { ...auth, fromFernlink: Boolean(more.web) },
      feedReducer: { ...feedReducer, remoteStorageData: { data } },
      dashboardReducer: {
        ...dashboardReducer,
        selectedFunds: [{ fund_no: 1, amount, effectiveDate: '2026-01-01' }],
        orderDays: more.hasNoDay ? {} : { 1: { day: '2026-12-28' } },
      },
    } as unknown as RootState;
    const next = confirmationStep(state);
    if (typeof next === 'string') return next;
    const { screen, selectedFunds } = (next[1] ?? {}) as { screen?: string; selectedFunds?: CartItem[] };
    return screen ?? selectedFunds?.[0]?.effectiveDate ?? next[0];
  };
  // Only what is ordered leads to the code, with the day that stood beside it.
  expect(step('2', 200_000, { passport: true })).toBe('2026-12-28');
  expect(step('2', 200_000, { passport: true, hasNoDay: true })).toBe('noDay');
  expect(step('2', 200_000.01, { passport: true })).toBe('foreignerLimit');
  expect(step('1', 1000)).toBe('StartFunding');
  expect(step('3', 1000, { web: true })).toBe('ConfirmTransaction');
  expect(step('6', 1000, { web: true, milestone: 5 })).toBe('incomplete');
  expect(step('', 1000, { milestone: 1 })).toBe('TermsAndCondition');
  expect(step('', 1000, { milestone: 4 })).toBe('Poll');
  expect(step('', 1000, { milestone: 1, verified: true })).toBe('application');
  expect(step('', 1000, { milestone: 11, verified: true })).toBe('StartFunding');
  expect(step('6', 1000, { milestone: 11, verified: true })).toBe('TermsAndCondition');
});

test.each<[milestone: number | undefined, nationality: string, held: string, cart?: string]>([
  [undefined, 'THAI', 'AccountOpeningIntro'],
  [1, 'THAI', 'Selfie'],
  [2, 'THAI', 'FamilyDetails'],
  [3, 'THAI', 'OccupationDetails'],
  [4, 'THAI', 'Poll'],
  [5, 'Other', 'UploadCreditCard'],
  [5, 'THAI', 'UploadBankDetails'],
  [6, 'THAI', 'UploadBankDetails'],
  [7, 'THAI', 'AllDetails'],
  [8, 'Other', 'AllDetails'],
  [9, 'THAI', 'ListOfBanks', 'AccountOpeningIntro'],
  [11, 'THAI', 'AccountOpeningIntro'],
])('an application of the web platform at milestone %s (%s) goes on with %s', (milestone, nationality, held, cart) => {
  const feedReducer = { remoteStorageData: { data: JSON.stringify({ milestone, nationality }) } };
  const from = (begin?: number) => {
    const [page, more] = reKycStep({ feedReducer } as RootState, begin);
    return (more as { screen?: string } | undefined)?.screen ?? page;
  };
  expect([from(), from(9)]).toEqual([held, cart ?? held]);
});
