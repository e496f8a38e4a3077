import { text } from '@/shared/language';
import { store } from '@/store';
import { isRiskExpired } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { type ApiResult, get, put, reasonOf } from './http';
import { ordersPaths } from './ordersPaths';
import type { Answer, Fund, Id, OrderCheck, RefusalTexts } from './types';

/** Tells that nobody knows: the check itself has failed. */
function failed(answer: ApiResult<Answer>) {
  store.dispatch(showAlert({ type: 'error', title: '', message: reasonOf(answer) }));
  return 'failed' as const;
}

const askAbout = (fundNo: Id, amount: number) =>
  put<Answer<OrderCheck>>(ordersPaths.meValidatePreOrderSubscription, { params: { amount, fundNo, unit: 0 } });

/** What the service says against an order, where it is against it. */
const objection = (check: OrderCheck) => (check.valid ? undefined : (check.errorDetails?.[0]?.errorDesc ?? ''));

/** What the service has against this amount of a fund. A check that fails is against nothing: the cart has its own. */
export async function objectionTo(fundNo: Id, amount: number) {
  const { data } = await askAbout(fundNo, amount);
  return data && objection(data);
}

/**
 * Has the order service look at every fund of the cart, one after the other, before the order is confirmed. What it says
 * against one of them is handed on.
 */
export async function checkCart(onRefusal?: (fund: Fund, reason: string) => void) {
  let refused = false;
  for (const fund of store.getState().dashboardReducer.selectedFunds) {
    const answer = await askAbout(fund.fund_no, fund.amount);
    if (!answer.data) return failed(answer);
    const reason = objection(answer.data);
    if (reason === undefined) continue;
    refused = true;
    onRefusal?.(fund, reason);
  }
  if (refused) return 'refused';
  return isRiskExpired(store.getState()) ? 'riskExpired' : 'fine';
}

type Verdict = 'fine' | 'limit' | 'invalidFund' | 'noDate' | 'failed';
interface PreOrderCheck {
  ValidatePreOrderSubscriptionResult: { ResultSatus: string; ErrorDetails?: RefusalTexts[] };
}

/** Whether the fund takes an order of this amount now. `reason` is what the service says against it. */
export async function checkAmount(fund: Fund, amount: number): Promise<{ verdict: Verdict; reason?: string }> {
  const fundNo = fund.fund_no;
  const order = await put<Answer<PreOrderCheck>>(ordersPaths.meValidatePreOrderSubscription_V2, {
    params: { amount, fundNo, unit: 0 },
  });
  const result = order.data?.ValidatePreOrderSubscriptionResult;
  if (!result) return { verdict: failed(order) };
  if (result.ResultSatus === 'ERR') {
    const [error] = result.ErrorDetails ?? [];
    return {
      verdict: error?.ErrorDesc_EN === 'Invalid Fund' ? 'invalidFund' : 'limit',
      reason: error && text({ english: error.ErrorDesc_EN, thai: error.ErrorDesc_TH }),
    };
  }
  const path = `${ordersPaths.orderEffectiveDate}&fundNo=${fundNo}&toFundNo=0&transCode=SUB`;
  const date = await get<Answer<{ effectiveDate: string }>>(path);
  if (date.data?.effectiveDate) return { verdict: 'fine' };
  const [detail] = date.errorDetails ?? [];
  if (date.errorCode === 'EPV' && detail?.errorCode === 'Error') return { verdict: 'noDate', reason: detail.errorDesc };
  return { verdict: failed(date) };
}
