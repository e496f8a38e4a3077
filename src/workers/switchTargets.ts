import { get } from '@/services/http';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Fund } from '@/services/types';
import {
  failedFundToSwitch,
  type getFundToSwitch,
  getFundToSwitchResp,
  toggleFundIsFetch,
} from '@/store/slices/orderWizards';
import { put, whileOnline } from './effects';

/** The funds that a held one can be switched into. Those that are known stand when the next load fails, or brings none. */
export function* fundToSwitchWorker({ payload: fundNo }: ReturnType<typeof getFundToSwitch>) {
  const data = (yield* whileOnline(get<{ data: Fund[] }>, ordersPaths.getSwitchFunds + fundNo))?.data;
  yield* put(data?.length ? getFundToSwitchResp(data) : failedFundToSwitch());
  yield* put(toggleFundIsFetch(false));
}
