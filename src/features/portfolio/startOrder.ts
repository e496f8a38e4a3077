import { go, push } from '@/navigation/go';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { reKycStep } from '@/services/accountOpening';
import { riskLevelOf } from '@/services/destination';
import type { HeldFund } from '@/services/types';
import { type RootState, store } from '@/store';

/** A customer of the web platform whose data is incomplete completes it before any order. */
export const mustComplete = ({ auth, profileReducer }: RootState) =>
  auth.fromFernlink && String(profileReducer.statusCode) === '6';

/** Leads to an order on a held fund. */
export async function startOrder(order: 'TopUp' | 'Redeem' | 'Switch', fund: HeldFund) {
  const state = store.getState();
  const { auth, profileReducer, reducerRiskQuiz, globalReducer } = state;
  if (mustComplete(state)) {
    return Number(reducerRiskQuiz.result) ? go(...reKycStep(state)) : go('RiskAssessment');
  }
  if (order !== 'TopUp' || config.NEW_TRANSACTION !== 'true') return push(order, { fund });
  go('SpecifyAmount', {
    selectedLanguage: globalReducer.selectedLanguage,
    fund,
    title: fund.fund_code[0],
    category: fund.fund_category,
    items: profileReducer.unitholderId,
    riskLevel: await storage.read(riskLevelOf(auth.id)),
    screen: 'dashboard',
    isTopup: true,
  });
}
