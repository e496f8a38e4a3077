/*
 * Checks that answers stay with the customer who asked, even when somebody else signs in while a
 * request is under way. The first test drives perCustomer directly; the second sends real service
 * calls through the demo server and holds one answer back.
 */
import { expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { setUser } from '@/store/slices/session';
import { demo } from '../../tests/demo';
import { askProviderRecord } from './account-opening/identityRecord';
import { confirmPrivacyNotice } from './consents';
import { perCustomer } from './perCustomer';

const server = demo();

test('the answer that one customer still waits for is not given to the next', async () => {
  const asked: string[] = [];
  const silence = Promise.withResolvers<void>();
  const ask = perCustomer(async () => {
    const { id } = store.getState().auth;
    asked.push(id);
    // Keeps each run open until all four calls are made; otherwise there would be nothing to
    // share.
    await silence.promise;
    return id;
  });
  const answers = ['a', 'a', 'b', 'b'].map((id) => {
    store.dispatch(setUser({ id }));
    return ask();
  });
  silence.resolve();
  expect(await Promise.all(answers)).toEqual(['a', 'a', 'b', 'b']);
  // Four calls make two runs: the second of each pair joins the one its customer already has open.
  expect(asked).toEqual(['a', 'b']);
});

test.each([
  ['GET /customer/api/v1/me/pdpa', confirmPrivacyNotice],
  ['/ndid/identityData', askProviderRecord],
  ['/ndid/log', askProviderRecord],
])('an answer to %s that comes after its customer has left writes nothing for the next', async (path, ask) => {
  const late = Promise.withResolvers<void>();
  server.world.troubles = [{ path, how: 'late', until: late.promise, times: 1 }];
  server.signIn('manop');
  const asks = ask();
  // The customer may change only once the request has met the delay, or it would not be late at
  // all.
  await vi.waitFor(() => expect(server.world.troubles).toEqual([]));
  const next = server.signIn('ploy');
  late.resolve();
  await asks;
  expect([next.pdpa, next.identityLog, await storage.read('isSetPdpa')]).toEqual([undefined, undefined, null]);
  expect(store.getState().onboardingReducer.identityData).toEqual({});
});
