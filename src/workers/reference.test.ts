/*
 * Checks the workers that load lists to choose from: an answer without entries must end in an
 * error and leave the next request free to fetch the list.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { store } from '@/store';
import { requestListOfBanks, requestListOfFunds } from '@/store/slices/orderWizards';
import { requestCountries, requestDistricts } from '@/store/slices/reference';
import { demo, runAllWorkers } from '../../tests/demo';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();
beforeAll(runAllWorkers);

test.each([
  ['countries', requestCountries, () => requestCountries(), () => store.getState().editReducer.countries],
  ['districts', requestDistricts, () => requestDistricts(null, '10'), () => store.getState().editReducer.districts],
  ['funds', requestListOfFunds, () => requestListOfFunds(), () => store.getState().rspReducer.fundList],
  ['banks', requestListOfBanks, () => requestListOfBanks('thai'), () => store.getState().atsReducer.bankList],
])(
  'where %s are to be chosen from, an empty list has got lost: it is asked for again',
  async (path, asked, ask, list) => {
    server.signIn('mali');
    // Spoils one answer only, so the second dispatch gets a filled list. In a worker built by
    // listWorker, null data takes the branch that puts the failure.
    server.world.troubles = [{ path, how: 'answer', times: 1, body: { data: null } }];
    store.dispatch(ask());
    await vi.waitFor(() => expect(asked.error(store.getState())).toBeTruthy());
    store.dispatch(ask());
    await vi.waitFor(() => expect(list()?.length).toBeGreaterThan(0));
    // The error of the first try must not outlive the success.
    expect(asked.error(store.getState())).toBeUndefined();
  },
);
