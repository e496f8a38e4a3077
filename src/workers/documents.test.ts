/*
 * Checks that the customer moves on, or hears of success, only after the service has what was
 * sent. `upload` is mocked and decides whether a picture arrives, while the demo server takes or
 * refuses the progress record. Each test lets a step fail first and then repeats the same action,
 * so the failure must leave neither a new page nor a changed record behind.
 */
import { expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { upload } from '@/services/account-opening/uploads';
import { runWorkers, store } from '@/store';
import { resetAlert } from '@/store/slices/global';
import { saveProgress, sendCreditCard, sendIdCard } from '@/store/slices/onboarding';
import { demo } from '../../tests/demo';
import { sendCreditCardSaga, sendIdCardSaga } from './documents';
import { saveProgressSaga } from './milestones';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), home: vi.fn() }));
// Nothing here can draw a picture.
vi.mock('@/services/account-opening/uploads', () => ({ upload: vi.fn() }));

const server = demo();

/** Runs the worker and gives the kind of alert that it raised. */
async function told(worker: (action: never) => Generator, action: object) {
  // An alert left by an earlier run would otherwise be read as the result of this one.
  store.dispatch(resetAlert());
  await runWorkers(worker as (action: object) => Generator, action).toPromise();
  return store.getState().globalReducer.alert?.type;
}

test.each([
  ['both sides of a card', sendIdCardSaga, sendIdCard({ front: 'front.jpg', back: 'back.jpg' }), 'Selfie'],
  ['what a foreigner has', sendCreditCardSaga, sendCreditCard('statement.jpg'), 'UploadBankDetails'],
] as const)('%s: the next page opens once the service has it', async (_, worker, action, next) => {
  server.signIn('somchai');
  // One failure is enough for the card with two sides: once the front is lost, `sendPapers` skips
  // the back. Without a refusal message the customer gets an alert and `go` isn't called.
  vi.mocked(upload).mockResolvedValueOnce({ saved: false });
  expect([await told(worker, action), vi.mocked(go).mock.calls]).toEqual(['error', []]);
  vi.mocked(upload).mockResolvedValue({ saved: true });
  expect([await told(worker, action), vi.mocked(go).mock.calls]).toEqual([undefined, [[next]]]);
});

test('whoever saves their progress hears that it is saved only when the service has the pictures and the record', async () => {
  const person = server.signIn('wichai');
  await storage.write(`${person.id}imageUri_front`, 'data:front');
  const before = person.storage.progress;
  const save = () => told(saveProgressSaga, saveProgress({ milestone: 1, nationality: 'THAI', tells: true }));
  vi.mocked(upload).mockResolvedValueOnce({ saved: false });
  expect([await save(), person.storage.progress]).toEqual(['error', before]);
  vi.mocked(upload).mockResolvedValue({ saved: true });
  // The picture arrives this time and the record doesn't. The trouble is used up after one call,
  // so the third attempt succeeds.
  server.world.troubles = [{ path: 'PUT /customer/api/v1/me/remoteStorage', how: 'fail', times: 1 }];
  expect([await save(), person.storage.progress]).toEqual(['error', before]);
  expect(await save()).toBe('success');
  // `tells` belongs to the request alone and isn't part of the stored record.
  expect(JSON.parse(person.storage.progress ?? '')).toEqual({ milestone: 1, nationality: 'THAI' });
  expect(upload).toHaveBeenLastCalledWith('identification', 'data:front', { position: 'front' });
});
