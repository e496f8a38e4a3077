/*
 * Runs the order checks through the store and its workers against a demo server, with only the
 * page changes mocked. Every test dispatches actions and then waits, since the workers answer
 * later; what they did is read from the store or from the calls to `go` and `back`. The connection
 * state lives in the shared store, so each test sets it before it asks for anything.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { back, go } from '@/navigation/go';
import { openRisks } from '@/services/orders/orderCheck';
import type { Fund } from '@/services/types';
import { store } from '@/store';
import { redeemValidation, successSelectFund, switchValidation, topUpValidation } from '@/store/slices/dashboard';
import { internetConnectionChanged } from '@/store/slices/global';
import { navigated } from '@/store/slices/navigation';
import { requestATSList, requestRSPList, uploadATSDetails } from '@/store/slices/orderWizards';
import { saveRiskLevel } from '@/store/slices/riskQuiz';
import { bookOf } from '../../backend/orders';
import type { Person } from '../../backend/person';
import { demo, runAllWorkers } from '../../tests/demo';

vi.mock('@/navigation/go', () => ({ go: vi.fn(), back: vi.fn() }));

const server = demo();
let mali: Person;
beforeAll(runAllWorkers);
beforeEach(async () => {
  mali = server.signIn('mali');
});

const toFund = { fund_no: 1 } as Fund;
/**
 * The key is also the page that has to open, so one name in a row picks both the action and the
 * expected call.
 */
const checks: Record<string, (fund: Fund, amount: number) => UnknownAction> = {
  ConfirmTopUp: (fund, amount) => topUpValidation({ fund, amount: String(amount) }),
  Confirm: (fund, amount) => redeemValidation({ fund, amount, unit: 0 }),
  ConfirmSwitch: (fund, amount) => switchValidation({ fund, toFund, amount, unit: 0 }),
};

test.each<[page: string, amount: number, failing: string, opens: boolean]>([
  ['ConfirmTopUp', 5000, '', true],
  ['ConfirmTopUp', 0.01, '', false],
  ['Confirm', 5000, '', true],
  ['Confirm', 9_000_000, '', false],
  ['Confirm', 5000, 'orderEffectiveDate', false],
  ['ConfirmSwitch', 5000, '', true],
  ['ConfirmSwitch', 5000, 'validateOrderSwitching', false],
  ['ConfirmSwitch', 5000, 'the network', false],
])('%s of %d baht, the answer of "%s" lost: opens %s, or tells why not', async (page, amount, failing, opens) => {
  // An empty `failing` disturbs nothing, a path loses one answer, and 'the network' takes the
  // connection away in the store.
  server.world.troubles = failing ? [{ path: failing, how: 'drop', times: 1 }] : [];
  store.dispatch(internetConnectionChanged(failing !== 'the network'));
  const fund = { fund_no: bookOf(mali).holdings[0]?.fundNo } as Fund;
  store.dispatch(checks[page]?.(fund, amount) as UnknownAction);
  // Where nothing opens, the first expectation holds from the start, so it is the alert that makes
  // this wait. The loaders go off only after the alert, which is why they are waited for too.
  await vi.waitFor(() => {
    const { globalReducer, dashboardReducer, redeemReducer, switchReducer } = store.getState();
    expect(vi.mocked(go).mock.calls.map(([name]) => name)).toEqual(opens ? [page] : []);
    expect(Boolean(globalReducer.alert)).toBe(!opens);
    expect([dashboardReducer.topUpValidationLoading, redeemReducer.loading, switchReducer.loading]).not.toContain(true);
  });
});

test('risks that were accepted in the cart are to be accepted anew with another risk level', async () => {
  store.dispatch(internetConnectionChanged(true));
  store.dispatch(successSelectFund({ ...toFund, amount: 5000, acceptedAtLevel: 3 }, toFund.fund_no));
  const open = [];
  // The line was accepted at level 3: with '3' no risk is open, with '2' it is open again.
  for (const level of ['3', '2']) {
    store.dispatch(saveRiskLevel(level));
    // An absent answer gives undefined here and fails the test, instead of passing for no open
    // risks.
    open.push((await openRisks())?.length);
  }
  expect(open).toEqual([0, 1]);
});

test('accounts for direct debit and savings plans are listed, and a failure keeps them', async () => {
  store.dispatch(internetConnectionChanged(true));
  const lists = () => [store.getState().atsReducer.atsList, store.getState().rspReducer.rspList];
  const { accounts, plans } = bookOf(mali);
  store.dispatch(requestATSList());
  store.dispatch(requestRSPList());
  await vi.waitFor(() => expect(lists()).toEqual([accounts, plans]));
  // The page of the accounts closes then. Whoever has left it before stays where they are.
  for (const routeName of ['Settings', 'ATS']) {
    // In the second round this shows that the failed request on 'Settings' led nobody back; the
    // one on 'ATS' then does so once.
    expect(back).not.toHaveBeenCalled();
    store.dispatch(navigated({ routes: [{ key: routeName, routeName }], index: 0 }));
    // A trouble with `times: 1` is used up by one request, so each round sets its own.
    server.world.troubles = [{ path: '/rsp/', how: 'fail', times: 1 }];
    store.dispatch(requestATSList(true));
    await vi.waitFor(() => expect(store.getState().atsReducer.requestingATSList).toBe(false));
  }
  await vi.waitFor(() => expect(back).toHaveBeenCalledOnce());
  expect(lists()).toEqual([accounts, plans]);
  const account = { BankCode: '014', BankShortName: 'SCB', BankAccountNo: '4051870000', BankAccountName: 'Mali' };
  store.dispatch(uploadATSDetails('thai', { ...account, DefaultAccount: 'Y' }));
  await vi.waitFor(() => expect(lists()[0]).toContainEqual(expect.objectContaining(account)));
});
