import { get, put } from '@/services/http';
import { type Outcome, whyNot } from '@/services/outcome';
import { authPaths } from '@/services/paths/authPaths';
import { customerPaths } from '@/services/paths/customerPaths';
import { profilePaths } from '@/services/paths/profilePaths';
import { joiningRecords } from '@/services/pvd/joiningRecords';
import { keepRiskLevel } from '@/services/riskLevel';
import type { Id, RiskAnswer } from '@/services/types';
import { text } from '@/shared/language';
import { notSaved } from '@/shared/texts/risk';
import { within } from '@/shared/within';
import { store } from '@/store';
import { getUnitholderId } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';

/** What the pages of the provident fund's assessment hand on: whose it is, and where it leads. */
export interface FundAssessment {
  resultValue: string;
  memberId: string;
  /** "Confirm-pvdOnboarding-next": the member holds nothing but the fund. */
  message: string;
}

/** Says why the answers, or the level, were not taken. */
export const tellNotSaved = (isRefused: boolean, answer: object = {}) =>
  void store.dispatch(showAlert(isRefused ? text(notSaved) : whyNot(answer)));

/**
 * Saves the answers for the mutual funds once more, now that the membership belongs to the customer. Nobody waits for it.
 * Gives what calls it off.
 */
export function copyAnswers() {
  let wanted = true;
  get<{ data: { answers: RiskAnswer[] } }>(profilePaths.oktagetRiskAnswers).then(({ data }) => {
    if (wanted && data?.answers?.length) put(authPaths.putRiskAnswers, { params: { data: data.answers } });
  });
  return () => {
    wanted = false;
  };
}

/** Tells the company the level of who has joined. Null when the phone doesn't know any more who that was. */
async function completeMember(RiskLevel?: Id) {
  const joined = await joiningRecords.member();
  if (!joined) return null;
  const { UnitholderId, UnitholderMain_Flag, UnitholderName, UnitholderNo, UnitholderType } = joined;
  const member = { AgentNo: '', UnitholderId, UnitholderMain_Flag, UnitholderName, UnitholderNo, UnitholderType };
  const params = { unitholders: [{ ...member, RiskLevel }] };
  const sent = put<{ data: { status: string }[] }>(customerPaths.putConvertCustomerComplete, { params });
  return (await within(15_000, sent)) ?? {};
}

/**
 * The member accepts the level that the fund has found. It becomes that of a customer without mutual funds, too; for them a
 * reply that lists no account means yes. Says so when it was not taken.
 */
export async function acceptFundLevel(level?: Id, isWithoutMutualFunds?: boolean): Promise<Outcome> {
  const { id } = store.getState().auth;
  const answer = await completeMember(level);
  if (store.getState().auth.id !== id) return 'unanswered';
  const accounts = Array.isArray(answer?.data) ? answer.data : undefined;
  const status = accounts?.[0]?.status;
  if (status === 'Success' || (isWithoutMutualFunds && accounts?.length === 0)) {
    const isOwn = isWithoutMutualFunds || getUnitholderId(store.getState()) === null;
    if (isOwn) await keepRiskLevel(String(level)).catch(() => {});
    return 'saved';
  }
  tellNotSaved(answer === null || status !== undefined, answer ?? undefined);
  return status === undefined ? 'unanswered' : 'refused';
}
