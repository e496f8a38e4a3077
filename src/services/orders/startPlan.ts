import { go, push } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { RouteName } from '@/navigation/pages';
import { within } from '@/shared/within';
import { store, until } from '@/store';
import { atsIsApproved } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { requestATSList } from '@/store/slices/orderWizards';
import { reasonOf } from '../http';
import type { Fund } from '../types';

const patience = 10_000;

/**
 * Opens what needs an account that can be debited. Whoever has none registers one first: it may have been approved since the
 * list was last read.
 */
async function withDebitAccount(open: () => void, registration?: { popToFund: boolean }) {
  const isHere = noteHere();
  if (!atsIsApproved(store.getState())) {
    store.dispatch(requestATSList());
    await within(
      patience,
      until(({ atsReducer }) => !atsReducer.requestingATSList),
    );
  }
  const state = store.getState();
  if (!isHere()) return;
  const isUnknown = state.atsReducer.requestingATSList || requestATSList.error(state) !== undefined;
  if (atsIsApproved(state)) open();
  else if (isUnknown) store.dispatch(showAlert(reasonOf()));
  else go('ATS', registration);
}

/** Leads from a held fund to a savings plan for it. */
export const startPlan = (fund: Fund, backScreen: RouteName) =>
  withDebitAccount(() => go('Contribute', { fund, popToFund: true, backScreen }), { popToFund: true });
export const managePlans = () => withDebitAccount(() => push('RSP'));
