import { go } from '@/navigation/go';
import { detailsOf, saysWhy } from './answer';
import { type ApiResult, reasonOf, type Settled, statusOf } from './http';
import type { Answer } from './types';

type Said = ApiResult<Answer<{ success?: unknown } | null> & { success?: unknown }>;

export type Outcome = 'saved' | 'refused' | 'unanswered';

/** Yes and no come as 1 and 0, true and false, in words or not. Any other word is neither. */
export const isYes = (success: unknown) => /^(1|true|y|yes)$/i.test(String(success));
export const isNo = (success: unknown) => /^(0|false|n|no)$/i.test(String(success));

/** What shows that something was saved, where the service promises no more than that. */
const bringsAnything = ({ data, success }: Said) => Boolean(data ?? success);

/**
 * What has become of something that was sent. It counts as saved, or as refused, only when the service plainly says so:
 * whatever else comes back, or nothing, is no answer. `isSaved` is for services that show it in another way, or may answer
 * without saying anything.
 */
export function outcomeOf(answer: Settled, isSaved: (answer: never) => unknown = bringsAnything): Outcome {
  const { error, errorCode, success, data } = answer as Said;
  const status = statusOf(answer) ?? 0;
  const verdicts = [success, data?.success].filter((each) => each !== undefined);
  if (errorCode || verdicts.some(isNo)) return status < 500 ? 'refused' : 'unanswered';
  const isWhole = status >= 200 && status < 300 && !error && verdicts.every(isYes);
  return isWhole && isSaved(answer as never) ? 'saved' : 'unanswered';
}

/** Whether a service says itself why it didn't do something. */
export const givesReason = (answer: Answer) =>
  Boolean(saysWhy({ message: answer.message, errorCode: answer.errorCode }) || detailsOf(answer)) &&
  (statusOf(answer) ?? 500) < 500;

/** Why something was not done, in one text: what the service says, or that it didn't answer. */
export const whyNot = (answer: Settled) => reasonOf(givesReason(answer as Answer) ? (answer as Answer) : undefined);

/** Tells why something was not saved: what the service says, or that it didn't answer. `more` goes to the notice as well. */
export function tellTrouble(answer: Answer, more: object = { error: 'error' }) {
  const { errorCode, message: errorMessage, errorDetails } = answer;
  if (givesReason(answer)) go('Modal', { ...more, errorCode, errorMessage, errorDetails });
  else go('Modal', { errorCode: 'APIERROR', errorMessage: 'APIERROR' });
}
