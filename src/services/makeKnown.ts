import { noteHere } from '@/navigation/noteHere';
import { within } from '@/shared/within';
import { type RootState, store, until } from '@/store';
import type { Known } from '@/store/selectors';
import { isOffline, showAlert } from '@/store/slices/global';
import { askAgain } from '@/store/slices/profile';
import { reasonOf } from './http';

const patience = 10_000;
let presses = 0;

/**
 * Before a press that depends on these: asks for what is unknown of the customer. False, and told, when nobody can say. A
 * press counts no more once its customer has pressed again, gone to another page or signed out.
 */
export async function makeKnown(...facts: ((state: RootState) => Known<unknown>)[]) {
  const areKnown = () => facts.every((fact) => fact(store.getState()) !== undefined);
  if (areKnown()) return true;
  const press = ++presses;
  const isHere = noteHere();
  store.dispatch(askAgain());
  // Without a connection the questions wait for it to come back. The customer doesn't.
  const isOver = (state: RootState) => areKnown() || !state.profileReducer.asksAgain || isOffline(state);
  await within(patience, until(isOver));
  if (press !== presses || !isHere()) return false;
  if (areKnown()) return true;
  store.dispatch(showAlert(reasonOf()));
  return false;
}
