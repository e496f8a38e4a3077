import { back } from '@/navigation/go';
import { get, reasonOf } from '@/services/http';
import { savingsPaths } from '@/services/savingsPaths';
import type { AtsAccount, SavingsPlan } from '@/services/types';
import {
  failedATSList,
  failedRSPList,
  receiveATSList,
  receiveRSPList,
  type requestATSList,
} from '@/store/slices/orderWizards';
import { call, put, select } from './effects';

function* list<Row>(path: string) {
  const id = yield* select(({ auth }) => auth.id);
  return yield* call(get<{ data: Row[] }>, path + id);
}

/** The accounts that orders may be debited from. */
export function* receiveATSListWorker(request: ReturnType<typeof requestATSList>) {
  const answer = yield* list<AtsAccount>(savingsPaths.getAllATSAccountsForTopupTransaction);
  if (answer.data) return yield* put(receiveATSList(answer.data));
  yield* put(failedATSList(reasonOf(answer)));
  if ('goBackOnFail' in request && request.goBackOnFail) back();
}

export function* receiveRSPListWorker() {
  const answer = yield* list<SavingsPlan>(savingsPaths.getActiveRSPAccounts);
  yield* put(answer.data ? receiveRSPList(answer.data) : failedRSPList(reasonOf(answer)));
}
