import { back } from '@/navigation/go';
import { get } from '@/services/http';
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
  const { data } = yield* call(get<{ data: Row[] }>, path + id);
  return data;
}

/** The accounts that orders may be debited from. */
export function* receiveATSListWorker(request: ReturnType<typeof requestATSList>) {
  const accounts = yield* list<AtsAccount>(savingsPaths.getAllATSAccountsForTopupTransaction);
  yield* put(accounts ? receiveATSList(accounts) : failedATSList());
  if (!accounts && 'goBackOnFail' in request && request.goBackOnFail) back();
}

export function* receiveRSPListWorker() {
  const plans = yield* list<SavingsPlan>(savingsPaths.getActiveRSPAccounts);
  yield* put(plans ? receiveRSPList(plans) : failedRSPList());
}
