import { back } from '@/navigation/go';
import { unlessLost } from '@/services/answer';
import { get, post, reasonOf } from '@/services/http';
import { fundsPaths } from '@/services/paths/fundsPaths';
import { savingsPaths } from '@/services/paths/savingsPaths';
import type { Answer, AtsAccount, Fund, PlanRiskCheck, SavingsPlan } from '@/services/types';
import { isSameBank } from '@/shared/isSameBank';
import { text } from '@/shared/language';
import { getActiveFunds } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { getActiveRouteName } from '@/store/slices/navigation';
import {
  failedApprovedRSPList,
  failedATSList,
  failedListOfBanks,
  failedListOfFunds,
  failedRSPEffectiveDate,
  failedRSPList,
  failedRSPValidateRiskLevel,
  failedUploadATSDetails,
  failedUploadATSImage,
  type Reply,
  receiveApprovedRSPList,
  receiveATSList,
  receiveListOfBanks,
  receiveListOfFunds,
  receiveRSPEffectiveDate,
  receiveRSPList,
  receiveRSPValidateRiskLevel,
  requestATSList,
  type requestListOfBanks,
  type requestRSPEffectiveDate,
  type requestRSPValidateRiskLevel,
  successUploadATSDetails,
  successUploadATSImage,
  type uploadATSDetails,
  type uploadATSImage,
} from '@/store/slices/orderWizards';
import type { ReferenceItem } from '@/store/slices/reference';
import { call, put, select, wait, whileOnline } from './effects';

function* ofCustomer(path: string) {
  return path + (yield* select(({ auth }) => auth.id));
}
function* list<Row>(path: string) {
  return yield* call(get<{ data: Row[] }>, yield* ofCustomer(path));
}

// Direct debit

const pictureIsLost = {
  english: 'The picture of your bank book may not have arrived. Please send it again.',
  thai: 'ภาพสมุดบัญชีของท่านอาจยังส่งไม่สำเร็จ กรุณาส่งอีกครั้ง',
};

const readAccounts = () => list<AtsAccount>(savingsPaths.getAllATSAccountsForTopupTransaction);

/** The accounts that orders may be debited from. */
export function* receiveATSListWorker({ goBackOnFail }: ReturnType<typeof requestATSList>) {
  // A page that closes without them doesn't wait for a lost connection either.
  const answer = goBackOnFail ? ((yield* whileOnline(readAccounts)) ?? {}) : yield* readAccounts();
  const accounts = unlessLost(answer.data, yield* select(({ atsReducer }) => atsReducer.atsList));
  if (accounts) return yield* put(receiveATSList(accounts));
  yield* put(failedATSList(reasonOf(answer)));
  if (!goBackOnFail) return;
  // Without a connection the page is only just opening. Whoever has left it meanwhile stays where they are.
  yield* wait(0);
  if (!['ATS', 'ATSSetup'].includes((yield* select(getActiveRouteName)) ?? '')) return;
  yield* put(showAlert(reasonOf(answer)));
  back();
}

export function* bankListWorker({ selectedLanguage: language }: ReturnType<typeof requestListOfBanks>) {
  const answer = yield* call(get<{ data: ReferenceItem[] }>, savingsPaths.getBanks, { language });
  yield* put(answer.data?.length ? receiveListOfBanks(answer.data) : failedListOfBanks(reasonOf(answer)));
}

export function* uploadATSDetailsWorker({ data }: ReturnType<typeof uploadATSDetails>) {
  const path = yield* ofCustomer(savingsPaths.createATSAccount);
  const isIt = ({ BankCode, BankAccountNo }: AtsAccount) =>
    isSameBank(BankCode, data.BankCode) && BankAccountNo === data.BankAccountNo;
  const wasKnown = (yield* select(({ atsReducer }) => atsReducer.atsList)).some(isIt);
  let answer: Reply = yield* call(post<Answer>, path, { params: data });
  // The answer may be lost, and the account stand there all the same.
  if (!answer.value && !wasKnown && (yield* whileOnline(readAccounts))?.data?.some(isIt)) answer = { value: 200 };
  yield* put(answer.error ? failedUploadATSDetails(answer) : successUploadATSDetails(answer));
  yield* put(requestATSList());
}
export function* uploadATSImageWorker({ data }: ReturnType<typeof uploadATSImage>) {
  const path = yield* ofCustomer(savingsPaths.uploadDocForCreateATSAccount);
  const send = () => post<Answer>(path, { params: data, formData: true });
  const first: Reply = yield* call(send);
  // A picture too many does no harm. Without one nobody can approve the account.
  const answer: Reply = first.value ? first : yield* call(send);
  yield* put(answer.value ? successUploadATSImage(answer) : failedUploadATSImage({ error: text(pictureIsLost) }));
}

// Savings plans

export function* readPlans() {
  return (yield* list<SavingsPlan>(savingsPaths.getActiveRSPAccounts)).data;
}
export function* receiveRSPListWorker() {
  const answer = yield* list<SavingsPlan>(savingsPaths.getActiveRSPAccounts);
  const plans = unlessLost(answer.data, yield* select(({ rspReducer }) => rspReducer.rspList));
  yield* put(plans ? receiveRSPList(plans) : failedRSPList(reasonOf(answer)));
}

/** The page judges the answer: it may be a refusal. */
export function* receiveRSPApprovedListWorker() {
  const path = yield* ofCustomer(savingsPaths.getApprovedATSAccountsForTopupTransaction);
  const answer: Reply<AtsAccount[]> = (yield* whileOnline(get<Answer<AtsAccount[]>>, path)) ?? {};
  const isAnswer = Array.isArray(answer.data) || answer.message;
  yield* put(isAnswer ? receiveApprovedRSPList(answer) : failedApprovedRSPList(reasonOf(answer)));
}

/** The funds that a plan can buy: those that are known already, else the service tells them. */
export function* receiveListOfFundsWorker() {
  const known = yield* select(getActiveFunds);
  if (known.length) return yield* put(receiveListOfFunds(known));
  const params = { fundCategory: 'All' };
  const answer = yield* whileOnline(post<{ data: Fund[] }>, fundsPaths.searchFundsByFundCategory, { params });
  yield* put(answer?.data?.length ? receiveListOfFunds(answer.data) : failedListOfFunds(reasonOf(answer)));
}

export function* rspEffectiveDateWorker({ body }: ReturnType<typeof requestRSPEffectiveDate>) {
  const answer: Reply = yield* call(post<Answer>, savingsPaths.getFundEffectiveDate, { params: body });
  yield* put(answer.value ? receiveRSPEffectiveDate(answer) : failedRSPEffectiveDate(reasonOf(answer)));
}

/** Without an answer nobody knows what there is to accept: none is kept. */
export function* validateRiskLevelWorker({ body }: ReturnType<typeof requestRSPValidateRiskLevel>) {
  const answer = yield* call(post<{ data: PlanRiskCheck }>, savingsPaths.validateRiskLevel, { params: body });
  if (answer.data) return yield* put(receiveRSPValidateRiskLevel(answer.data));
  yield* put(failedRSPValidateRiskLevel(reasonOf(answer)));
}
