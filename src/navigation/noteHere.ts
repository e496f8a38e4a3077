import { store } from '@/store';
import { getActiveKey } from '@/store/slices/navigation';

/**
 * A late answer may bring news, never the next form: that opens only while the page that asked is still in front,
 * in the same session.
 *
 *     const isHere = noteHere();
 *     const answer = await post(…);
 *     if (isHere()) go('new_otp', …);
 *
 * `useWork` and `stepWorker` do so with the page that their work gives. What has happened is told by `go`, wherever people
 * are by then.
 */
export function noteHere() {
  const place = () => `${store.getState().auth.id} ${getActiveKey(store.getState())}`;
  const before = place();
  return () => place() === before;
}
