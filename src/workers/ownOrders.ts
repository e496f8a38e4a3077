/*
 * Sagas that look up the effective date of a redemption or a switching and place such an order for
 * a page that waits for the outcome. The order workers share one generator, which makes sure of a
 * date, places the trade and reduces the result to data or an error. Each worker then puts its
 * received or its failed action, depending on which of the two came back.
 */
import { get, reasonOf } from '@/services/http';
import { ordersPaths } from '@/services/paths/ordersPaths';
import type { Answer, Id } from '@/services/types';
import {
  failedEffectiveDate,
  failedRedemption,
  failedSWEffectiveDate,
  failedSwitching,
  type OwnOrder,
  type PlacedOwn,
  receiveEffectiveDate,
  receiveRedemption,
  receiveSWEffectiveDate,
  receiveSwitching,
  type requestEffectiveDate,
  type requestRedemption,
  type requestSWEffectiveDate,
  type requestSwitching,
} from '@/store/slices/orderWizards';
import { call, put } from './effects';
import { placeTrade, whyNotPlaced } from './trades';

function* askForDate(fundNo: Id, transCode: string, toFundNo: Id = 0) {
  const path = `${ordersPaths.orderEffectiveDate}&fundNo=${fundNo}&toFundNo=${toFundNo}&transCode=${transCode}`;
  return yield* call(get<Answer<{ effectiveDate: string }>>, path);
}

/** Places the order of a page that waits for the outcome by itself: its number, or why there is none. */
function* order(path: string, transCode: string, { effectiveDate, ...body }: OwnOrder): Generator<unknown, PlacedOwn> {
  // A date that the page sends is wrapped like an answer of the server, so the check below serves
  // both cases. An undefined toFundNo goes out as 0.
  const day = effectiveDate ? { data: { effectiveDate } } : yield* askForDate(body.fundNo, transCode, body.toFundNo);
  // Nothing is placed without a date.
  if (!day.data?.effectiveDate) return { error: reasonOf(day) };
  // The body is spread after the two risk flags, so a flag of its own replaces the 'Y'.
  const params = { acceptRiskFx: 'Y', acceptRiskLevel: 'Y', ...body, effectiveDate: day.data.effectiveDate };
  const placed = yield* call(placeTrade, path, transCode, params);
  if (placed.is === 'stands' || placed.is === 'found') return { data: { transactionNo: placed.number } };
  return placed.is === 'refused' ? placed.answer : { error: whyNotPlaced(placed) };
}

export function* redemptionWorker({ body }: ReturnType<typeof requestRedemption>) {
  const answer = yield* order(ordersPaths.redemption, 'RED', body);
  yield* put(answer.error ? failedRedemption(answer.error) : receiveRedemption(answer));
}
export function* switchingWorker({ body }: ReturnType<typeof requestSwitching>) {
  const answer = yield* order(ordersPaths.switching, 'SWO', body);
  yield* put(answer.error ? failedSwitching(answer.error) : receiveSwitching(answer));
}

export function* redemptionEffectiveDateWorker({ data }: ReturnType<typeof requestEffectiveDate>) {
  // A redemption has no target fund: the path carries toFundNo=0.
  const answer = yield* askForDate(data.fundNo, 'RED');
  yield* put(answer.data ? receiveEffectiveDate(answer.data) : failedEffectiveDate(reasonOf(answer)));
}
export function* switchEffectiveDateWorker({ data }: ReturnType<typeof requestSWEffectiveDate>) {
  const answer = yield* askForDate(data.fundNo, 'SWO', data.toFundNo);
  yield* put(answer.data ? receiveSWEffectiveDate(answer.data) : failedSWEffectiveDate(reasonOf(answer)));
}
