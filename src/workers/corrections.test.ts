/*
 * Runs the correction sagas against the demo server and checks what reaches it, what the company
 * is told and what the customer sees. Signing in fills the store first; a test may then plan
 * failures in `server.world.troubles` before it runs a saga. Results are read from the person's
 * record, the store or the mocked `go`. An edit opened with `beginEdit` holds up the
 * acknowledgement until it is closed.
 */
import { expect, test, vi } from 'vitest';
import { go } from '@/navigation/go';
import { beginEdit } from '@/services/account-opening/applicationStatus';
import { detailsCorrection, spouseCorrection } from '@/services/account-opening/corrections';
import { profileSections } from '@/services/account-opening/profileSections';
import { runWorkers, store } from '@/store';
import { saveInOrder } from '@/store/slices/profile';
import { demo } from '../../tests/demo';
import { acknowledgeDetailsSaga, saveInOrderSaga } from './corrections';
import { getContactAddressSaga, getPersonalDetailsSaga, keepSaved } from './profile';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), goToTab: vi.fn(), reset: vi.fn(), home: vi.fn() }));

const server = demo();

const run = (saga: (...args: never[]) => unknown, action?: object) =>
  runWorkers(saga as (action?: object) => Generator, action).toPromise();
async function signIn(more = {}) {
  const person = server.signIn('orawan', more);
  await run(getPersonalDetailsSaga);
  return person;
}
/**
 * Gives the last part of each path, in the order of sending. Sign-in may add calls of its own, so
 * a test slices those off.
 */
const written = () =>
  server.world.calls.filter(({ method }) => method === 'PUT').map(({ path }) => path.split('/').at(-1));

test('whoever brings accounts along only acknowledges, once nothing is open, and the company hears of it after that', async () => {
  const person = await signIn({ convertedCustomer: true, customerType: 'MF' });
  const from = written().length;
  const endEdit = beginEdit();
  const acknowledged = run(acknowledgeDetailsSaga);
  await expect.poll(() => person.reports).toEqual(['EDITING']);
  expect(written().slice(from)).not.toContain('personalDetailsAcknowledgement');
  endEdit();
  await acknowledged;
  // One report comes from closing the edit, the other from `API_KYC_7_7` at the end of the saga.
  await expect.poll(() => person.reports).toEqual(['EDITING', 'KYC 7/7', 'KYC 7/7']);
  expect(written().slice(from)).not.toContain('convertCustomerComplete');

  // Now nothing is open at the start, and the next edit begins while the saga runs. If that edit
  // held the saga up, `await again` would never end, because `endNext` comes after it. EDITING has
  // to remain the last report although the saga ends with `API_KYC_7_7`.
  const again = run(acknowledgeDetailsSaga);
  await Promise.resolve();
  const endNext = beginEdit();
  await again;
  await expect.poll(() => person.reports?.at(-1)).toBe('EDITING');
  endNext();
});

test('the company hears that nothing is open any more, also when the app is put away or the report gets lost', async () => {
  const person = await signIn();
  const shown = vi.spyOn(document, 'visibilityState', 'get');
  const turn = (state: DocumentVisibilityState) => {
    shown.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const said = (status: string) => expect.poll(() => person.reports?.at(-1)).toBe(status);
  const endEdit = beginEdit();
  await said('EDITING');
  turn('hidden');
  await said('KYC 7/7');
  turn('visible');
  await said('EDITING');

  // Watches the timer without replacing it, from before the report fails. The retry is found by
  // its delay of 10,000 ms and called by hand, which spares the test the wait.
  const late = vi.spyOn(globalThis, 'setTimeout');
  server.world.troubles = [{ path: 'updateUnitholderCustomerStatus', how: 'fail', times: 1 }];
  endEdit();
  await expect.poll(() => late.mock.calls.findLast(([, time]) => time === 10_000)).toBeDefined();
  expect(person.reports?.at(-1)).toBe('EDITING');
  late.mock.calls.findLast(([, time]) => time === 10_000)?.[0]();
  await said('KYC 7/7');
  vi.restoreAllMocks();
});

test('refused details end at the call centre, and nothing after them is sent', async () => {
  const person = await signIn();
  const { profileReducer } = store.getState();
  const { details } = profileSections(profileReducer, [], 'thai');
  const refusal = { status: 400, body: { errorCode: 'EPA', message: 'No' } };
  // A 400 carries a status, so `sendAll` doesn't count the details as possibly arrived. It gives
  // 'impossible' at the first of the two corrections, and `half` stays empty: there is nothing to
  // take back.
  server.world.troubles = [{ path: 'PUT /customer/api/v1/me/personalDetails', how: 'fail', times: 1, ...refusal }];
  const corrections = [detailsCorrection(details, profileReducer, false), spouseCorrection('-', '-')];
  await run(saveInOrderSaga, saveInOrder(corrections));
  expect(go).toHaveBeenLastCalledWith('UnableToProceed', { error: 'ERROR', step: '' });
  expect(person.profile.spouse?.firstName).toBe('ธนา');
});

test.each([
  [400, { message: 'ชื่อไม่ตรงกับบัตรประชาชน' }, 'ชื่อไม่ตรงกับบัตรประชาชน'],
  [500, { message: 'Out of order' }, 'ไม่สามารถบันทึกการแก้ไขได้ กรุณาลองใหม่อีกครั้ง'],
])('a correction that isn’t taken says why, where the service does: %i %j', async (status, body, told) => {
  await signIn();
  server.world.troubles = [{ path: 'PUT /customer/api/v1/me/spouse', how: 'fail', times: 9, status, body }];
  await run(saveInOrderSaga, saveInOrder([spouseCorrection('-', '-')]));
  expect(store.getState().globalReducer.alert?.message).toBe(told);
});

test('what was asked before a correction does not bring the old back', async () => {
  const { profile } = await signIn();
  const address = () => store.getState().profileReducer.contactAddress?.address1;
  // Not awaited yet, so that the correction overtakes this answer. The server never gets 'new',
  // which is why the fresh request at the end brings its own address back.
  const late = run(getContactAddressSaga);
  run(keepSaved, { contactAddress: { ...profile.contactAddress, address1: 'new' } });
  await late;
  expect(address()).toBe('new');
  await run(getContactAddressSaga);
  expect(address()).toBe(profile.contactAddress?.address1);
});
