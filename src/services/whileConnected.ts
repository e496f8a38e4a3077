import { CANCEL } from 'redux-saga';
import { until } from '@/store';
import { isOffline } from '@/store/slices/global';

/**
 * What a request gives, or undefined once the connection is known to be lost: then it is given up. For pages that wait behind
 * a loader.
 */
export async function whileConnected<Value>(request: Promise<Value>) {
  const isOver = new AbortController();
  const lost = until(isOffline, isOver.signal);
  const answer = await Promise.race([request, lost.then(() => undefined)]);
  isOver.abort();
  if (answer === undefined) (request as object as { [CANCEL]?: () => void })[CANCEL]?.();
  return answer;
}
