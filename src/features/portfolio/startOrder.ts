import { go, push } from '@/navigation/go';
import { config } from '@/platform/config';
import { tellRefusal } from '@/services/account-opening/invitation';
import { makeKnown } from '@/services/makeKnown';
import { startPlan } from '@/services/orders/startPlan';
import type { HeldFund } from '@/services/types';
import { store } from '@/store';
import { getRiskLevel, isApplicantRefused, mustComplete } from '@/store/selectors';

/** A plan buys every month. */
export type Order = 'TopUp' | 'Redeem' | 'Switch' | 'Plan';

/** Leads to an order on a held fund. `complete` leads on with an application that has to be in before. */
export async function startOrder(order: Order, fund: HeldFund, complete: () => void) {
  if (!(await makeKnown(mustComplete))) return;
  // Whoever sells needs none.
  const needsLevel = order === 'TopUp' || mustComplete(store.getState());
  if (needsLevel && !(await makeKnown(getRiskLevel))) return;
  const state = store.getState();
  const riskLevel = getRiskLevel(state);
  if (mustComplete(state)) return riskLevel ? complete() : go('RiskAssessment');
  if (isApplicantRefused(state) && (order === 'TopUp' || order === 'Plan')) return tellRefusal();
  if (order === 'Plan') return startPlan(fund, 'Portfolio');
  if (order !== 'TopUp' || config.NEW_TRANSACTION !== 'true') return push(order, { fund });
  go('SpecifyAmount', {
    fund,
    items: state.profileReducer.unitholderId,
    screen: 'dashboard',
    isTopup: true,
  });
}
