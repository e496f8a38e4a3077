/*
 * Checks the card comparison and the request to an identity provider against a started backend.
 * Server, store, sign-in and running watcher are shared by all tests, so a dispatched action
 * travels the same way as in the app. Prepared troubles make single requests fail, and the tests
 * then look at the result, the page opened, the calls received and the progress stored for the
 * customer.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { config } from '@/platform/config';
import { checkCard, type IdentityDetail, identityDetailKey, openRequest } from '@/services/account-opening/ndid';
import { write } from '@/services/account-opening/onboardingStorage';
import { identity } from '@/services/session/identity';
import { runWorkers, store } from '@/store';
import { sendIdpValue } from '@/store/slices/onboarding';
import { setToken, setUser } from '@/store/slices/session';
import { startServer } from '../../backend/server';
import { watcherSaga } from '.';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), reset: vi.fn(), home: vi.fn() }));

/**
 * Both date fields mean the same day: the Buddhist year 2543 less 543 is 2000, a leap year. Read
 * as a common year, 2543 would have no 29 February.
 */
const card: IdentityDetail = {
  numberId: '1100000000164',
  firstNameTh: 'นลิน',
  lastNameTh: 'สุขสวัสดิ์',
  lazerCode: 'JT0123456789',
  birthday: '29 กุมภาพันธ์ 2543',
  birth_date: '2000-02-29T00:00:00.000Z',
};
const [vud, refusing] = ['7ED9E82B-CCC0-419E-B7F2-9008C9925534', '5B0E2C1A-6D4F-4C0B-9A57-1F3E8D2B7C60'];

let server: Awaited<ReturnType<typeof startServer>>;
const nalin = () => server.world.person('nalin');
beforeAll(async () => {
  server = await startServer();
  config.ENDPOINT = server.url;
  // The watcher is left running for the whole file, so this promise is not awaited.
  runWorkers(watcherSaga);
  const answer = await identity.signIn('nalin@example.com', 'Varnel2026');
  store.dispatch(setToken(answer));
  store.dispatch(setUser({ id: identity.keep(answer)?.customerId }));
  await write.stored_identity_detail(identityDetailKey(), JSON.stringify(card));
  expect(await checkCard(card)).toBe('passed');
  expect(nalin()?.card?.birthDate).toBe('2000-02-29');
});
afterAll(() => server.close());
// The order matters: old troubles go first, or they could hit openRequest, and the calls are
// emptied last, so that its own requests aren't counted.
beforeEach(async () => {
  server.world.troubles = [];
  expect(await openRequest()).toBe(true);
  vi.mocked(go).mockClear();
  server.world.calls = [];
});

// Only the named error means that the card differs. Empty data gives 'unsaid', and an answer
// without data gives undefined.
test.each([
  [{ body: { data: { name: 'DataNotFoundError' } } }, 'differs'],
  // Some pages take it for a no, others for no answer.
  [{ body: { data: {} } }, 'unsaid'],
  [{ body: {} }, undefined],
  [{ status: 204 }, undefined],
])('a card that the register answers with %j: %s', async (answer, found) => {
  server.world.troubles = [{ path: 'dopa', how: 'answer', times: 1, ...answer }];
  expect(await checkCard(card)).toBe(found);
});

const verify = 'PUT /customer/api/v1/me/ndid/verifyIdentity';
/**
 * The question mark keeps this apart from longer paths under ndid, such as the one above.
 */
const status = 'GET /customer/api/v1/me/ndid?';
const withError = (errorCode: unknown) => ({
  data: { verificationStatus: 'PENDING', verificationErrors: [{ errorCode }] },
});

// The last column is the milestone expected in the stored progress; undefined skips that check. A
// lost answer still counts as asked and gives 10, whereas a failure before asking gives 9. The
// code 30200 is passed on only as a number; as text it becomes 30000.
test.each<[what: string, troubles: object[], provider: string, page: unknown[], milestone: number | undefined]>([
  ['the provider is asked', [], vud, ['VerifyBank'], 10],
  ['its answer is lost', [{ path: verify, how: 'drop' }], vud, ['VerifyBank'], 10],
  ['the service fails before it asks', [{ path: verify, how: 'fail' }], vud, ['UnableToProceed'], 9],
  ['the status can’t be read', [{ path: status, how: 'fail', times: 2 }], vud, ['VerifyBank'], 10],
  ['the provider refuses at once', [], refusing, ['UnableToProceed'], 9],
  [
    'an error has a page',
    [{ path: status, how: 'answer', body: withError(30200) }],
    vud,
    ['NDID_Error_Message_All', { message: 30200 }],
    undefined,
  ],
  [
    'a code comes as text',
    [{ path: status, how: 'answer', body: withError('30200') }],
    vud,
    ['NDID_Error_Message_All', { message: 30000 }],
    undefined,
  ],
])('%s: one page opens, after one question', async (_, troubles, idpId, page, milestone) => {
  // The row is spread last, so its own times, such as 2 for the unreadable status, replaces the 1.
  for (const trouble of troubles) server.world.troubles.push({ times: 1, ...trouble } as never);
  const person = nalin();
  // Progress left by an earlier row could otherwise satisfy the milestone check at once.
  if (person) person.storage = {};
  store.dispatch(sendIdpValue({ idpId, bypassIdentityCheck: false }));
  // The second dispatch stands for a repeated tap. It must cause neither another verifyIdentity
  // call nor another page.
  store.dispatch(sendIdpValue({ idpId, bypassIdentityCheck: false }));
  await vi.waitFor(() => expect(go).toHaveBeenCalled(), 5000);
  // The outer list has one entry, so a second page would fail here; further arguments of that one
  // call are allowed.
  expect(vi.mocked(go).mock.calls).toEqual([expect.arrayContaining(page)]);
  expect(server.world.calls.filter(({ path }) => path.endsWith('verifyIdentity'))).toHaveLength(1);
  if (milestone) {
    // Progress may reach the server after the page has opened, hence the wait. The comma ends the
    // number, so 10 can't match 100.
    await vi.waitFor(() => expect(nalin()?.storage.progress).toContain(`"milestone":${milestone},`));
  }
});
