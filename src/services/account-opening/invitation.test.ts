/*
 * Checks what the prompts for opening an account say and where their buttons lead. Most tests lay
 * a few facts over one base opening and pass them straight to the deciding functions, with the
 * minutes left for the bank given by hand. The last test goes through the store and pressPrompt
 * instead, where those minutes come from the time and status of the request.
 */
import { expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { store } from '@/store';
import { receiveUserProgress, receiveVerificationStatus, receiveVerifyAttempt } from '@/store/slices/onboarding';
import { minutesLeft, nextOf, nextOfPlanner, type Opening, pressPrompt, promptOf, secondOf } from './invitation';

// Stands in for the navigation, so the last test can read which page was asked for.
vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

/**
 * Assessed and guided, with nothing else begun. The empty channel counts as an identity provider
 * in byIdentityProvider, so rows that leave it out take that path.
 */
const newcomer: Opening = {
  assessed: true,
  verified: false,
  filledIn: false,
  refused: false,
  channel: '',
  step: 0,
  guided: true,
  member: false,
  converted: false,
  customerType: '',
};

// Both pairs hold the number of the title and the page of the main button. A foreigner to visit
// gets 17 and Profile on the dashboard, but falls through to the last rule of the cart: 22 and the
// terms.
test.each<[who: string, facts: Partial<Opening>, minutes: number, dashboard: unknown[], cart: unknown[]]>([
  ['no risk level', { assessed: false }, 0, [12, 'NewRiskAssessment'], [12, 'TermsAndCondition']],
  ['nothing begun', {}, 0, [12, 'TermsAndCondition'], [12, 'TermsAndCondition']],
  ['asked a bank 20 minutes ago', { channel: 'ndid' }, 40, [12, 'VerifyBank'], [12, 'VerifyBank']],
  ['asked a bank an hour ago', { channel: 'ndid' }, 0, [12, 'TermsAndCondition'], [12, 'TermsAndCondition']],
  ['at the counter, unverified', { channel: 'counter_service' }, 0, [12, 'qr_code'], [12, 'qr_code']],
  ['verified', { channel: 'NDID', verified: true }, 0, [9, 'congratulation'], [9, 'congratulation']],
  [
    'converted, verified 20 minutes ago',
    { channel: 'ndid', verified: true, converted: true, member: true },
    40,
    [9, 'congratulation'],
    [9, 'congratulation'],
  ],
  ['submitted', { channel: 'foreigner', verified: true, filledIn: true }, 0, [17, 'Profile'], [0, 'Funds']],
  ['foreigner to visit', { channel: 'foreigner' }, 0, [17, 'Profile'], [22, 'TermsAndCondition']],
  ['foreigner at step 3', { channel: 'foreigner', step: 3 }, 0, [12, 'TermsAndCondition'], [12, 'TermsAndCondition']],
  ['approved', { guided: false, verified: true, filledIn: true, channel: 'x' }, 0, [0, 'Funds'], [0, 'Funds']],
])('%s', (_, facts, minutes, dashboard, cart) => {
  const opening = { ...newcomer, ...facts };
  // A next is either a list that begins with its page or the bare word 'congratulation';
  // flattening lets both be read by their first entry.
  const seen = (place: 'dashboard' | 'cart') => [
    promptOf(place, opening).texts[0],
    [nextOf(place, opening, minutes)].flat()[0],
  ];
  expect(seen('dashboard')).toEqual(dashboard);
  expect(seen('cart')).toEqual(cart);
});

// Being converted matters only without proof: at the counter it leads to the terms, where others
// get Main2.
test.each<[who: string, facts: Partial<Opening>, minutes: number, next: string]>([
  ['nothing begun', {}, 0, 'TermsAndCondition'],
  ['asked a bank 20 minutes ago', { channel: 'ndid' }, 40, 'VerifyBank'],
  ['converted, at the counter', { converted: true, channel: 'counter_service' }, 0, 'TermsAndCondition'],
  ['converted, verified 20 minutes ago', { converted: true, channel: 'ndid', verified: true }, 40, 'application'],
  ['verified', { channel: 'NDID', verified: true }, 0, 'application'],
  ['verified at the counter', { channel: 'counter_service', verified: true }, 0, 'application'],
  ['at the counter, unverified', { channel: 'counter_service' }, 0, 'Main2'],
  ['foreigner, unverified', { channel: 'foreigner' }, 0, 'application'],
  ['foreigner who has handed in', { channel: 'foreigner', filledIn: true }, 0, 'Main2'],
  ['submitted', { channel: 'NDID', verified: true, filledIn: true }, 0, 'Main2'],
])('from the planner, %s', (_, facts, minutes, next) =>
  expect([nextOfPlanner({ ...newcomer, ...facts }, minutes)].flat()[0]).toBe(next),
);

test('a foreigner who has handed in reads that they are awaited, until they have been there', () => {
  const submitted = { ...newcomer, channel: 'foreigner', filledIn: true };
  const text = (verified: boolean) => promptOf('dashboard', { ...submitted, verified }).texts[1];
  // The title is 17 either way; only the text under it changes, from showPassport to submitted.
  expect([text(false), text(true)]).toEqual([23, 18]);
});

test.each(['dashboard', 'cart'] as const)(
  'whoever was refused reads that on the %s, and may join the fund',
  (place) => {
    // Without the refusal these facts would give 'submitted' on the dashboard and 'choose' in the
    // cart; viewOf looks at the refusal before its rules.
    const refused = { ...newcomer, refused: true, verified: true, filledIn: true, step: 5 };
    expect(promptOf(place, refused)).toMatchObject({ texts: [27, 28, 29], second: 'register' });
    expect(secondOf(place, refused)[0]).toBe('PVDOnboadingVerifyMember');
  },
);

test('a member is offered the portfolio in the cart, and joins nothing twice', () => {
  const member = { ...newcomer, member: true };
  expect([promptOf('cart', member).second, secondOf('cart', member)[0]]).toEqual(['portfolio', 'Portfolio']);
  expect(secondOf('cart', newcomer)[0]).toBe('PVDOnboadingVerifyMember');
});

test('an identity request lasts an hour, wherever the phone’s clock stands', () => {
  const now = Date.parse('2026-12-26T08:20:00Z');
  // Made at 08:00, it runs out at 09:00, which is 40 minutes after 08:20.
  expect(minutesLeft('2026-12-26T08:00:00.000Z', '', now)).toBe(40);
  expect(minutesLeft('2026-12-26T07:19:00.000Z', '', now)).toBe(-1);
  // A time that can't be read counts as zero, the start of 1970, so the result lies far more than
  // a day (1440 minutes) in the past.
  for (const unreadable of ['', 'soon']) expect(minutesLeft(unreadable, '', now)).toBeLessThan(-1440);
});

// Both requests have 40 minutes left by the clock, but a status that ends the request sets them to
// 0, and the terms follow.
test.each([
  ['PENDING', 'VerifyBank'],
  ['REQUEST_ERROR', 'TermsAndCondition'],
])('a request made 20 minutes ago that is %s leads to %s', async (status, page) => {
  const { progress } = store.getState().onboardingReducer;
  store.dispatch(
    receiveUserProgress({ ...progress, isRiskCompleted: true, isIdentityVerified: false, channel: 'ndid' }),
  );
  // Counted back from the real clock, because pressPrompt takes no time of its own.
  store.dispatch(receiveVerifyAttempt(new Date(Date.now() - 20 * 60_000).toISOString()));
  store.dispatch(receiveVerificationStatus(status));
  await pressPrompt('dashboard');
  // The rows share one mock, so only its latest call belongs to this row.
  expect(go).toHaveBeenLastCalledWith(page);
});
