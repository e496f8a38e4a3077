import { go, push } from '@/navigation/go';
import { config } from '@/platform/config';
import { makeKnown } from '@/services/makeKnown';
import type { HeldFund } from '@/services/types';
import { store } from '@/store';
import { getRiskLevel, mustComplete } from '@/store/selectors';

/** Leads to an order on a held fund. `complete` leads on with an application that has to be in before. */
export async function startOrder(order: 'TopUp' | 'Redeem' | 'Switch', fund: HeldFund, complete: () => void) {
  if (!(await makeKnown(mustComplete))) return;
  // Whoever sells needs none.
  const needsLevel = order === 'TopUp' || mustComplete(store.getState());
  if (needsLevel && !(await makeKnown(getRiskLevel))) return;
  const state = store.getState();
  const riskLevel = getRiskLevel(state);
  if (mustComplete(state)) return riskLevel ? complete() : go('RiskAssessment');
  if (order !== 'TopUp' || config.NEW_TRANSACTION !== 'true') return push(order, { fund });
  go('SpecifyAmount', {
    fund,
    items: state.profileReducer.unitholderId,
    screen: 'dashboard',
    isTopup: true,
  });
}
