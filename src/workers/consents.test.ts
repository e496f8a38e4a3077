/*
 * Checks when an investor is shown a consent page, and what becomes of their choice when the
 * service fails or the connection goes. The workers run against a demo server, the mocked
 * navigation writes each move into one list, and the server's record of calls tells how often it
 * was asked. A test signs somebody in, makes their account known or leaves it open, dispatches
 * what a page would, and compares the moves. The server keeps its people between tests, so a
 * choice made in one is still there in the next.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/platform/config';
import { consentRecord } from '@/services/consents';
import { persistor, runWorkers, store } from '@/store';
import * as feed from '@/store/slices/feed';
import { internetConnectionChanged, resetAlert } from '@/store/slices/global';
import { saveConsentVersion, updateUserPdpa } from '@/store/slices/onboarding';
import { receiveData } from '@/store/slices/profile';
import { setToken, setUser } from '@/store/slices/session';
import { startServer } from '../../backend/server';
import { watcherSaga } from '.';

/** What happens on the screen: a page opens, takes the place of another, or goes. */
const moves = vi.hoisted(() => [] as string[]);
// The factory runs before the constants of this module are set, which is why the list comes from
// vi.hoisted. An entry "a > X" means that X took the place of page a, and "a >" that a went
// without a successor.
vi.mock('@/navigation/go', () => ({
  go: (page: string) => moves.push(page),
  replacePage: (key: string, page: string) => moves.push(`${key} > ${page}`),
  removePage: (key: string) => moves.push(`${key} >`),
}));
/**
 * Compares the whole list, so a page too many or in the wrong order fails. It passes at the first
 * match, though: that nothing comes later needs idle().
 */
const seen = (...expected: string[]) => vi.waitFor(() => expect(moves).toEqual(expected), 5000);

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
  runWorkers(watcherSaga);
  await import('./consents');
});
afterAll(() => server.close());

const person = (name: string) => server.world.person(name);
const tellAccount = (name: string) =>
  store.dispatch(receiveData({ name: 'unitholderId', data: person(name).unitholderId }));
/**
 * Leaves the account unknown. A test calls tellAccount itself, which makes the time before that
 * testable.
 */
async function enter(name: string) {
  await persistor.purge();
  store.dispatch(setToken(server.world.grant(person(name))));
  store.dispatch(setUser({ id: person(name).id }));
}
// Emptied in place, because the mocked navigation holds on to this very array.
beforeEach(() => {
  moves.length = 0;
  server.world.troubles = [];
  server.world.calls = [];
});
const asked = (path: string) => server.world.calls.filter((call) => call.path.endsWith(path)).length;
/**
 * Returns after 100 ms without a new call and starts over as long as there were some. A worker
 * that pauses longer than that between two calls looks idle, so the tests first wait for the calls
 * they expect.
 */
const idle = async () => {
  const before = server.world.calls.length;
  await new Promise((resolve) => setTimeout(resolve, 100));
  if (server.world.calls.length > before) await idle();
};

test('without an account only the first two count, and while nobody knows of one it waits', async () => {
  await enter('jintana');
  store.dispatch(feed.getUserPdpa());
  await vi.waitFor(() => expect(asked('consentByConsentType')).toBe(1));
  await idle();
  // The consents have been asked for, but without word about the account no page may open yet.
  expect(moves).toEqual([]);
  tellAccount('jintana');
  await seen('ConsentMarketing');
  // The page doesn't wait for the answer about the next one longer than people do.
  store.dispatch(receiveData({ name: 'unitholderId', data: undefined }));
  // The account is unknown again, so this page can't be decided on. It has to go within the 5
  // seconds that seen() allows, instead of waiting for good.
  store.dispatch(feed.getUserConsentTaxReduceFund('a'));
  await seen('ConsentMarketing', 'a >');
});

// The second and third rows mark the border: three failed calls still end without a page, the
// fourth lets ConsentFund open.
test.each([
  ['/consentVersion', 1, []],
  ['/consentByConsentType', 3, []],
  ['/consentByConsentType', 4, ['ConsentFund']],
])('where %s fails %i times, nobody is asked in vain', async (path, times, pages) => {
  await enter('mali');
  tellAccount('mali');
  server.world.troubles = [{ path, how: 'fail', times }];
  store.dispatch(feed.getUserPdpa());
  // Waits for the failing calls first, as the pauses between tries may be longer than idle()
  // allows for.
  await vi.waitFor(() => expect(asked(path)).toBeGreaterThanOrEqual(times));
  await idle();
  expect(moves).toEqual(pages);
});

test.each([18, 14])('who has agreed is not asked anew because the connection was away for %i s', async (away) => {
  await enter('mali');
  tellAccount('mali');
  const path = '/consentByConsentType';
  const slow = Promise.withResolvers<void>();
  // The first call gets no answer at all. Those after it are held until slow is resolved, so the
  // worker has to sit through a long wait without taking it for a missing consent.
  server.world.troubles = [
    { path, how: 'hang', times: 1 },
    { path, how: 'late', until: slow.promise, times: 9 },
  ];
  // Just these two are faked, so 18 seconds away pass at once.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  store.dispatch(feed.getUserConsentTaxReduceFund('a'));
  await vi.waitFor(() => expect(asked(path)).toBe(1));
  store.dispatch(internetConnectionChanged(false));
  await vi.advanceTimersByTimeAsync(away * 1000);
  store.dispatch(internetConnectionChanged(true));
  await vi.advanceTimersByTimeAsync(2000);
  // Has to come before idle(), which waits on setTimeout and would hang on a faked one.
  vi.useRealTimers();
  slow.resolve();
  await idle();
  // More than one call shows that it asked again after the first had hung, and "a >" that the page
  // went without a question.
  expect([asked(path) > 1, moves]).toEqual([true, ['a >']]);
});

test('a choice in the settings that could not be written is told, and the last one stands', async () => {
  await enter('mali');
  const alert = () => store.getState().globalReducer.alert;
  const choose = (agrees: boolean) => store.dispatch(updateUserPdpa(consentRecord('marketing', agrees), true));
  server.world.troubles = [{ path: '/pdpa_v3', how: 'fail', times: 1 }];
  choose(false);
  await vi.waitFor(() => expect(alert()?.type).toBe('error'));
  store.dispatch(resetAlert());
  expect(person('mali').consents[2]).toBe('1');
  choose(true);
  choose(false);
  // One failed call and the two choices after it make three, so the failed one was not sent again
  // by itself.
  await vi.waitFor(() => expect(asked('/pdpa_v3')).toBe(3));
  await vi.waitFor(() => expect(person('mali').consents[2]).toBe('2'));
  expect(alert()).toBeFalsy();
});

test('a choice without a connection is told as not written, and never is', async () => {
  await enter('mali');
  // The test before left this person at 2, for no. Without setting it back, a choice that was
  // never written could not be told from one that was.
  person('mali').consents[2] = '1';
  server.world.troubles = [{ path: '/pdpa_v3', how: 'hang', times: 1 }];
  const choose = (agrees: boolean) => store.dispatch(updateUserPdpa(consentRecord('marketing', agrees), true));
  choose(false);
  choose(false);
  // The second choice is held back while the first hangs, so there is one call and not two.
  await vi.waitFor(() => expect(asked('/pdpa_v3')).toBe(1));
  store.dispatch(internetConnectionChanged(false));
  await vi.waitFor(() => expect(store.getState().globalReducer.alert?.type).toBe('error'));
  await idle();
  store.dispatch(internetConnectionChanged(true));
  await idle();
  // Still one call after the connection is back: a choice already told as not written must not be
  // written later behind the customer's back.
  expect([asked('/pdpa_v3'), person('mali').consents[2]]).toEqual([1, '1']);
  store.dispatch(resetAlert());
});

test('an investor is asked for each consent once, and for a new text of it again', async () => {
  await enter('kosin');
  tellAccount('kosin');
  const agree = (consent: Parameters<typeof consentRecord>[0]) =>
    store.dispatch(updateUserPdpa(consentRecord(consent, true)));
  store.dispatch(feed.getUserPdpa());
  await seen('PrefixPdpa');
  agree('termsOfUse');
  store.dispatch(feed.getUserConsentFund('a'));
  await seen('PrefixPdpa', 'a > TermsAndCondition');
  agree('fundTerms');
  store.dispatch(feed.getUserConsentMaketing('b'));
  await seen('PrefixPdpa', 'a > TermsAndCondition', 'b > ConsentMarketing');
  store.dispatch(updateUserPdpa(consentRecord('marketing', false)));
  store.dispatch(feed.getUserConsentTaxReduceFund('c'));
  await seen('PrefixPdpa', 'a > TermsAndCondition', 'b > ConsentMarketing', 'c > ConsentFund');
  agree('taxDeduction');
  // Marketing was declined and stands as 2 under its number 2, the three that were agreed to as 1.
  // A refusal is an answer too, and is kept like one.
  await vi.waitFor(() => expect(person('kosin').consents).toEqual({ 1: '1', 2: '2', 3: '1', 4: '1' }));

  moves.length = 0;
  await fetch(`${server.url}/demo/consents/1`, { method: 'POST' });
  // Forgets the versions this phone has stored, so that the next question has to learn of the new
  // text from the server.
  store.dispatch(saveConsentVersion([]));
  store.dispatch(feed.getUserPdpa());
  await seen('PrefixPdpa');
  agree('termsOfUse');
  store.dispatch(feed.getUserConsentFund('d'));
  // Only the first consent has a new text. The agreement to the fund terms still holds, so page d
  // goes without asking.
  await seen('PrefixPdpa', 'd >');
});
