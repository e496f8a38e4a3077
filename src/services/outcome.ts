import { go } from '@/navigation/go';
import { type ApiResult, statusOf } from './http';
import type { Answer } from './types';

/** Most services say that something was saved by `data.success`. */
const succeeded = ({ data }: ApiResult<Answer<{ success?: unknown }>>) => Number(data?.success) === 1;

/**
 * What has become of something that was sent. It counts as saved, or as refused, only when the service plainly says so:
 * whatever else comes back, or nothing, is no answer. `isSaved` is for services that say it in another way.
 */
export function outcomeOf(answer: object, isSaved: (answer: never) => unknown = succeeded) {
  const { error, errorCode } = answer as ApiResult<Answer>;
  const status = statusOf(answer) ?? 0;
  if (status >= 200 && status < 300 && !error && !errorCode && isSaved(answer as never)) return 'saved';
  return errorCode && status < 500 ? 'refused' : 'unanswered';
}

/** Tells why something was not saved: what the service says, or that it didn't answer. `more` goes to the notice as well. */
export function tellTrouble(answer: Answer, more: object = { error: 'error' }) {
  const { errorCode, message: errorMessage, errorDetails } = answer;
  if (outcomeOf(answer) === 'refused') go('Modal', { ...more, errorCode, errorMessage, errorDetails });
  else go('Modal', { errorCode: 'APIERROR', errorMessage: 'APIERROR' });
}
