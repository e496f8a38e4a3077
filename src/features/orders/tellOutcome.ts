import { push } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { RouteName } from '@/navigation/pages';
import { type RootState, store, until } from '@/store';
import { getId } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { clearResponse } from '@/store/slices/orderWizards';

interface Sent {
  /** Where a refusal leads back to. */
  backScreen: RouteName;
  isSending: (state: RootState) => boolean;
  /** Why it was refused, or what leads on. Undefined when the answer is to something else. */
  judge: (state: RootState) => readonly string[] | (() => void) | undefined;
}

/**
 * Tells what became of something that a page has just sent. Whoever has left that page by then, for a message that came in,
 * say, learns it all the same: of a refusal by an alert, since there is nothing to go back to.
 */
export async function tellOutcome({ backScreen, isSending, judge }: Sent) {
  const isHere = noteHere();
  const whose = getId(store.getState());
  await until((state) => !isSending(state) || getId(state) !== whose);
  const state = store.getState();
  const outcome = getId(state) === whose ? judge(state) : undefined;
  if (!outcome) return;
  store.dispatch(clearResponse());
  if (typeof outcome === 'function') outcome();
  else if (isHere()) push('ErrorMessageBack', { backScreen, messages: outcome });
  else store.dispatch(showAlert(outcome.join('\n')));
}
