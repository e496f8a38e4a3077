import { go } from '@/navigation/go';
import { makeKnown } from '@/services/makeKnown';
import type { Fund, Id } from '@/services/types';
import { store } from '@/store';
import { getRiskLevel, getUnitholderId } from '@/store/selectors';
import { requestPublicValidateRiskLevel, requestValidateRiskLevel } from '@/store/slices/dashboard';

/** The store keeps one answer for the whole app: that about this fund. */
let checked: Id | undefined;

/** Has the order service say what the customer would have to accept with the fund. */
export function checkRisk({ FundNo, fund_no }: Fund) {
  const { auth, reducerRiskQuiz } = store.getState();
  const { riskFXStatus: riskFx, score: riskScore } = reducerRiskQuiz;
  const order = { fundNo: FundNo ?? fund_no, transCode: 'SUB' };
  checked = fund_no;
  store.dispatch(
    auth.email ? requestValidateRiskLevel(order) : requestPublicValidateRiskLevel({ ...order, riskFx, riskScore }),
  );
}

/** What it has said. Nothing after a failure, or when another fund has been looked at since. */
export const riskOf = ({ fund_no }: Fund) =>
  checked === fund_no ? store.getState().dashboardReducer.validatedRiskLevelResponse : null;

/** Leads to the amount for more of the fund, with the accounts that it can be bought for. */
export async function buyFund(fund: Fund) {
  if (!(await makeKnown(getUnitholderId, getRiskLevel))) return;
  const state = store.getState();
  const unitholderId = getUnitholderId(state);
  if (!unitholderId) return;
  const known = state.atsReducer.atsList.flatMap((account) => account.UnitholderId ?? []);
  // Without direct debit there is no such list, but the customer still has an account.
  const unitholder = [...new Set(known.length ? known : [unitholderId])];
  const fromWebPlatform = state.fernlinkReducer.userDetails_Fernlink !== null;
  go('SpecifyAmount', {
    selectedLanguage: state.globalReducer.selectedLanguage,
    fund,
    title: fund.fund_name,
    category: fund.fund_category,
    riskLevel: getRiskLevel(state),
    ...(fromWebPlatform ? { unitholder: unitholderId } : { unitholder, items: { holderID: unitholder[0] } }),
  });
}
