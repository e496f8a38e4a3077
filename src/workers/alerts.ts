import { detailsOf, reasonOf } from '@/services/answer';
import type { Answer } from '@/services/types';
import { showAlert } from '@/store/slices/global';
import { put } from './effects';

/** The page of the order tells of this limit itself. The service ends both texts with a blank. */
const toldElsewhere = [
  'ไม่สามารถซื้อจำนวนเงินมากกว่าที่กำหนดไว้ได้ (500,000,000.00) ',
  'Purchase order above the specified amount is not allowed. (500,000,000.00) ',
];

/** Tells what a service refused, and why: one text, or the reasons as it lists them. An empty list tells nothing. */
export function* errorDetailsAlert(title = '', details?: string | { errorDesc: string }[] | null) {
  const reasons = Array.isArray(details) ? details.map(({ errorDesc }) => errorDesc) : [details ?? ''];
  if (reasons[0] === undefined || toldElsewhere.includes(reasons[0])) return;
  const message = reasons.join('\n').trim();
  yield* put(showAlert({ type: 'error', title: message && message !== title ? title : '', message: message || title }));
}

type Refusal = Pick<Answer, 'message' | 'errorDetails'>;

/** Tells what a service refused with its reasons. One that gives none is told all the same. */
export function* refusalAlert(refusal: Refusal, title = reasonOf(refusal)) {
  if (detailsOf(refusal)) yield* errorDetailsAlert(title, refusal.errorDetails);
  else yield* errorDetailsAlert(reasonOf(refusal));
}
