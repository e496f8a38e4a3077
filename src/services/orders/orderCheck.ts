import { text } from '@/shared/language';
import { mapFundLevelToRiskLevel } from '@/shared/riskLevelMapping';
import { categoryLabel } from '@/shared/texts/fundCategories';
import { store } from '@/store';
import { getRiskLevel, isRiskExpired } from '@/store/selectors';
import type { CartItem } from '@/store/slices/dashboard';
import { showAlert } from '@/store/slices/global';
import { type ApiResult, get, put, reasonOf } from '../http';
import { ordersPaths } from '../paths/ordersPaths';
import type { Answer, Fund, Id, OrderCheck, RefusalTexts, RiskCheck } from '../types';
import { whileConnected } from '../whileConnected';

/** Tells that nobody knows: the check itself has failed. */
function failed(answer: ApiResult<Answer>) {
  store.dispatch(showAlert(reasonOf(answer)));
  return 'failed' as const;
}

/** Customers press for these checks: without a connection they are told so, and not led on when it comes back. */
const ask = async <Body>(request: Promise<ApiResult<Answer<Body>>>): Promise<ApiResult<Answer<Body>>> =>
  (await whileConnected(request)) ?? {};

const askAbout = (fundNo: Id, amount: number) =>
  ask(put<Answer<OrderCheck>>(ordersPaths.meValidatePreOrderSubscription, { params: { amount, fundNo, unit: 0 } }));

/** What the service says against an order, where it is against it. */
const objection = (check: OrderCheck) => (check.valid ? undefined : (check.errorDetails?.[0]?.errorDesc ?? ''));

/** What the service has against this amount of a fund. A check that fails is against nothing: the cart has its own. */
export async function objectionTo(fundNo: Id, amount: number) {
  const { data } = await askAbout(fundNo, amount);
  return data?.valid == null ? undefined : objection(data);
}

/**
 * Has the order service look at every fund of the cart, one after the other, before the order is confirmed. What it says
 * against one of them is handed on.
 */
export async function checkCart(onRefusal?: (fund: Fund, reason: string) => void) {
  let refused = false;
  for (const fund of store.getState().dashboardReducer.selectedFunds) {
    const answer = await askAbout(fund.fund_no, fund.amount);
    // An answer that says neither yes nor no tells nobody that their amount is too high.
    if (answer.data?.valid == null) return failed(answer);
    const reason = objection(answer.data);
    if (reason === undefined) continue;
    refused = true;
    onRefusal?.(fund, reason);
  }
  if (refused) return 'refused';
  return isRiskExpired(store.getState()) ? 'riskExpired' : 'fine';
}

/** What the customer would have to accept with the fund. */
const askForRisk = (fundNo: Id) =>
  ask(put<Answer<RiskCheck>>(ordersPaths.meValidateRiskLevel, { params: { fundNo, transCode: 'SUB' } }));

const risksAreAccepted = ({ acceptedAtLevel }: CartItem) =>
  acceptedAtLevel !== undefined && acceptedAtLevel === getRiskLevel(store.getState());

/**
 * What is still to be accepted in the cart, fund by fund: what comes from another phone or an earlier session brings no
 * acceptance along, and a new risk level asks for a new one. Undefined when the service doesn't say; then that is told.
 */
export async function openRisks() {
  const open = store.getState().dashboardReducer.selectedFunds.filter((fund) => !risksAreAccepted(fund));
  const answers = await Promise.all(open.map(({ fund_no }) => askForRisk(fund_no)));
  const unknown = answers.find(({ data }) => !data);
  if (unknown) return void failed(unknown);
  return open.map((fund, index) => ({ fund, check: answers[index]?.data ?? {} }));
}

type Verdict = 'fine' | 'limit' | 'invalidFund' | 'noDate' | 'failed';
interface PreOrderCheck {
  ValidatePreOrderSubscriptionResult: { ResultSatus: string; ErrorDetails?: RefusalTexts[] };
}

interface AmountCheck {
  verdict: Verdict;
  /** What the service says against it. */
  reason?: string;
  /** What the customer has to accept first. */
  risk?: RiskCheck;
}

/**
 * What the service names, and what it may leave out: that the fund is above the customer's own level, and that it invests
 * abroad. Each is accepted once.
 */
function allRisks(named: RiskCheck, { risk_level, fund_category }: Fund): RiskCheck {
  const level = getRiskLevel(store.getState());
  // Funds have eight levels, customers five.
  const isAbove = level !== undefined && (mapFundLevelToRiskLevel(risk_level) ?? 0) > Number(level);
  const isAbroad = categoryLabel(fund_category) === 'Regional & Global Fund';
  return {
    ...named,
    ...(isAbove && named.acceptRiskLevelStatus !== 'Y' && { acceptRiskLevelStatus: 'Y', acceptRiskLevelDesc: '' }),
    ...(isAbroad && named.acceptRiskFxStatus !== 'Y' && { acceptRiskFxStatus: 'Y', acceptRiskFxDesc: '' }),
  };
}

/** Whether the fund takes an order of this amount now. */
export async function checkAmount(fund: Fund, amount: number): Promise<AmountCheck> {
  const fundNo = fund.fund_no;
  const asked = askForRisk(fundNo);
  const params = { amount, fundNo, unit: 0 };
  const order = await ask(put<Answer<PreOrderCheck>>(ordersPaths.meValidatePreOrderSubscription_V2, { params }));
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
  const date = await ask(get<Answer<{ effectiveDate: string }>>(path));
  if (date.data?.effectiveDate) {
    const risk = await asked;
    return risk.data ? { verdict: 'fine', risk: allRisks(risk.data, fund) } : { verdict: failed(risk) };
  }
  const [detail] = date.errorDetails ?? [];
  if (date.errorCode === 'EPV' && detail?.errorCode === 'Error') return { verdict: 'noDate', reason: detail.errorDesc };
  return { verdict: failed(date) };
}
