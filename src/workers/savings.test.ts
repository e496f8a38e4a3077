import { beforeAll, expect, test, vi } from 'vitest';
import { store } from '@/store';
import { getTransactionHistory } from '@/store/slices/dashboard';
import { requestATSList, requestRSPList, uploadATSDetails } from '@/store/slices/orderWizards';
import { bookOf } from '../../backend/orders';
import type { Trouble } from '../../backend/world';
import { demo, runAllWorkers } from '../../tests/demo';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), back: vi.fn() }));

const server = demo();
beforeAll(runAllWorkers);

test('what a list held a moment ago stays when it comes empty, and the page learns that it may be out of date', async () => {
  server.signIn('mali');
  const load = async () => {
    for (const ask of [requestATSList(), requestRSPList(), getTransactionHistory(0)]) store.dispatch(ask);
    const running = () => {
      const { atsReducer, rspReducer, dashboardReducer } = store.getState();
      const { requestingTransactionHistory } = dashboardReducer;
      return atsReducer.requestingATSList || rspReducer.requestingRSPList || requestingTransactionHistory;
    };
    await vi.waitFor(() => expect(running()).toBe(false));
    const { atsReducer, rspReducer, dashboardReducer } = store.getState();
    return [atsReducer.atsList, rspReducer.rspList, dashboardReducer.transactionHistory?.data];
  };
  const before = await load();
  for (const list of before) expect(list?.length).toBeGreaterThan(0);
  server.world.troubles = ['ATSAccounts', 'RSPAccounts', 'me/orders'].map((path) => ({
    path,
    how: 'answer',
    status: 204,
    times: 2,
  }));
  expect(await load()).toEqual(before);
  const state = store.getState();
  expect([requestATSList.error(state), requestRSPList.error(state)]).not.toContain(undefined);
  expect(state.dashboardReducer.historyFailed).toBe(true);
});

test.each<[what: string, trouble: Partial<Trouble>, isRegistered: boolean]>([
  ['lost', { how: 'drop' }, true],
  ['no content', { how: 'answer', status: 204 }, true],
  ['null', { how: 'answer', body: null }, true],
  ['none, since nothing arrived', { how: 'cut' }, false],
])('an account for direct debit is told as it stands, though the answer is %s', async (_, trouble, isRegistered) => {
  const { accounts } = bookOf(server.signIn('mali'));
  accounts.length = 1;
  const account = { BankCode: '004', BankShortName: 'KBANK', BankAccountNo: '0418820036', BankAccountName: 'มะลิ' };
  server.world.troubles = [{ path: 'createATSAccount', how: 'fail', times: 1, ...trouble }];
  store.dispatch(uploadATSDetails('thai', account));
  await vi.waitFor(() => expect(store.getState().atsReducer.uploadingATSDetails).toBe(false));
  expect(store.getState().atsReducer.responseATSDetails.value === 200).toBe(isRegistered);
  expect(accounts).toHaveLength(isRegistered ? 2 : 1);
});
