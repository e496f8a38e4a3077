import { get } from '@/services/http';
import { ordersPaths } from '@/services/ordersPaths';
import type { Fund } from '@/services/types';
import {
  failedFundToSwitch,
  type getFundToSwitch,
  getFundToSwitchResp,
  toggleFundIsFetch,
} from '@/store/slices/orderWizards';
import { call, put } from './effects';

/** The funds that a held one can be switched into. Those that are known stand when the next load fails. */
export function* fundToSwitchWorker({ payload: fundNo }: ReturnType<typeof getFundToSwitch>) {
  const { data } = yield* call(get<{ data: Fund[] }>, ordersPaths.getSwitchFunds + fundNo);
  yield* put(data ? getFundToSwitchResp(data) : failedFundToSwitch());
  yield* put(toggleFundIsFetch(false));
}
