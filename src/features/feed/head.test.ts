/*
 * Checks two pure readings of the state: what headOf puts above the sections of the feed, and
 * which news newsOf finds in the verification of an applicant. Each row of a table lists a few
 * facts, stateOf builds a full state from them, and the result is compared with the last column.
 * Nothing is dispatched, so no row can influence another.
 */
import { expect, test, vi } from 'vitest';
import type { CustomerProgress } from '@/services/types';
import { type RootState, store } from '@/store';
import { type Head, headOf } from './head';
import { newsOf } from './verification';

// Vitest lifts this above the imports, so the modules under test receive the mock and nothing
// navigates.
vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

interface Facts {
  /**
   * Given as undefined, it adds nothing to the progress but sets progressKnown to false.
   */
  progress?: Partial<CustomerProgress>;
  account?: string;
  /**
   * Also decides the accounts: undefined leaves them unknown as well, and any string makes them an
   * empty list.
   */
  member?: string;
  guided?: boolean;
  level?: string;
  bank?: string;
  status?: string;
  counter?: string;
  /**
   * Put into the state as a JSON string under data, so the code under test has to parse it; null
   * stays null.
   */
  stored?: object | null;
}

/** Signed in, with a risk level and nothing else. What is given as undefined is unknown. */
function stateOf(facts: Facts): RootState {
  // The facts are spread last, and a spread copies keys whose value is undefined. So { account:
  // undefined } replaces the default and means unknown, while leaving the key out keeps ''.
  const { progress, account, member, guided, level, bank, counter, status, stored } = {
    progress: {},
    account: '',
    member: '',
    guided: true,
    level: '3',
    bank: '',
    counter: '',
    status: '',
    stored: null,
    ...facts,
  };
  const state = store.getState();
  return {
    ...state,
    auth: { ...state.auth, id: 'somebody', unitholderPVD: member, accounts: member === undefined ? undefined : [] },
    profileReducer: { ...state.profileReducer, unitholderId: account, statusCode: status },
    reducerRiskQuiz: { ...state.reducerRiskQuiz, savedLevel: level },
    feedReducer: { ...state.feedReducer, remoteStorageData: stored && { data: JSON.stringify(stored) } },
    onboardingReducer: {
      ...state.onboardingReducer,
      progress: { ...state.onboardingReducer.progress, ...progress },
      progressKnown: progress !== undefined,
      isProgressBarVisible: guided,
      verificationStatus: bank,
      verificationStatusSeven: counter,
    },
  } as RootState;
}

const verified = { isRiskCompleted: true, isIdentityVerified: true };
/**
 * Builds on verified, so the rows for an application that is in carry both earlier steps as well.
 */
const handedIn = { ...verified, isKycCompleted: true, channel: 'ndid' };

test.each<[who: string, facts: Facts, head: Head]>([
  ['a newcomer', {}, { banner: 'NewFeed', step: 1, manuals: 'above' }],
  ['a member', { member: '7' }, { banner: 'NewFeedNoMF', step: 1, manuals: 'above' }],
  ['a member at a bank', { member: '7', progress: { channel: 'ndid' } }, { step: 3, manuals: 'above' }],
  ['an applicant without a level', { level: '', progress: { ...verified, channel: 'ndid' } }, { manuals: 'above' }],
  ['an application that is in', { progress: handedIn }, { step: 5, manuals: 'below' }],
  ['one whose channel is written otherwise', { progress: { ...handedIn, channel: 'NDID' } }, { step: 5 }],
  [
    'a foreigner to be seen',
    { progress: { channel: 'foreigner', isKycCompleted: true } },
    { step: 3, manuals: 'above' },
  ],
  ['an investor', { account: '1', guided: false }, { banner: 'NewFeedPVD', manuals: 'above' }],
  [
    'an investor with both',
    { account: '1', member: '7', guided: false, progress: { ...handedIn, isApproved: true } },
    { manuals: 'below' },
  ],
  [
    'a customer of the web platform whom the company has refused',
    { account: '1', member: '7', guided: false, status: '3', progress: handedIn },
    { step: 5 },
  ],
  ['an account nobody could read', { account: undefined, progress: { channel: 'ndid' } }, {}],
  ['a membership nobody could read', { member: undefined }, { step: 1, manuals: 'above' }],
])('above the sections of %s', (_, facts, head) => {
  // The three undefined keys let a row name only what it expects. toEqual treats undefined like a
  // missing key, so a row without a banner asserts that there is none.
  expect(headOf(stateOf(facts))).toEqual({ banner: undefined, step: undefined, manuals: undefined, ...head });
});

// The minutes may be negative, once the time has run out. The second and third rows fix the limit
// for 'ACCEPTED': it is still told at -1439 and no longer at -1440, a full day of 24 × 60 minutes.
// The second also shows that a milestone stored as the string '10' counts like the number.
test.each<[bank: string, counter: string, stored: object | null, minutes: number, outcome: string | undefined]>([
  ['ACCEPTED', '', { milestone: 10 }, 20, 'ACCEPTED'],
  ['ACCEPTED', '', { milestone: '10' }, -1439, 'ACCEPTED'],
  ['ACCEPTED', '', { milestone: 10 }, -1440, undefined],
  ['ACCEPTED', '', null, 20, undefined],
  ['ACCEPTED', '', {}, 20, 'ACCEPTED'],
  ['ACCEPTED', '', { milestone: 1 }, 20, undefined],
  ['PENDING', '', { milestone: 10 }, -5, undefined],
  ['REJECTED', '', { milestone: 10 }, 20, 'REJECTED'],
  ['TIMEOUT', '', { milestone: 10 }, 5, undefined],
  ['REQUEST_ERROR', '', { milestone: 10 }, 0, 'TIMEOUT'],
  ['REQUEST_ERROR', '', { milestone: 9 }, 0, undefined],
  ['REJECTED', 'IS WAITING', { milestone: 10 }, 0, undefined],
  ['REJECTED', 'IS SUCCESS', { milestone: 4 }, 0, 'COUNTER'],
  ['', 'IS SUCCESS', {}, 0, 'COUNTER'],
  ['CANCELLED', 'IS SUCCESS', { milestone: 0 }, 0, 'COUNTER'],
  ['', 'IS SUCCESS', { milestone: 4 }, 0, undefined],
  ['', 'IS SUCCESS', null, 0, undefined],
])('a bank says %j, a shop %j, stored is %j, with %i minutes left: %s', (bank, counter, stored, minutes, outcome) => {
  // Any word from the shop makes the channel counter_service; without one the applicant counts as
  // coming through ndid.
  const facts = { bank, counter, stored, progress: { channel: counter ? 'counter_service' : 'ndid' } };
  expect(newsOf(stateOf(facts), minutes)).toBe(outcome);
  // Each row runs a second time with an account: whatever the bank or shop says, there is no news
  // once the account exists.
  expect(newsOf(stateOf({ ...facts, account: '1' }), minutes)).toBeUndefined();
});
