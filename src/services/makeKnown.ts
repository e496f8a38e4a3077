import { type RootState, store, until } from '@/store';
import type { Known } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { askAgain } from '@/store/slices/profile';
import { reasonOf } from './http';

/** Before a press that depends on these: asks for what is unknown of the customer. False, and told, when nobody can say. */
export async function makeKnown(...facts: ((state: RootState) => Known<unknown>)[]) {
  const areKnown = () => facts.every((fact) => fact(store.getState()) !== undefined);
  if (areKnown()) return true;
  store.dispatch(askAgain());
  await until(({ profileReducer }) => !profileReducer.asksAgain);
  if (areKnown()) return true;
  store.dispatch(showAlert({ type: 'error', title: '', message: reasonOf() }));
  return false;
}
