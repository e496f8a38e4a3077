import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { store, until } from '@/store';

/** The retirement planner begins with the score of somebody who has one. Who is quicker than the record waits for it. */
export async function openPlanner() {
  const isHere = noteHere();
  if (!store.getState().auth.id) return;
  await until((state) => !state.feedReducer.loadingForLastMemberCAL || !isHere());
  const { lastMemberCAL } = store.getState().feedReducer;
  if (!lastMemberCAL || !isHere()) return;
  if (lastMemberCAL.CalType === 'Y') go('VLScore');
  else if (lastMemberCAL.CalType === 'N') go('SNGetStart');
}
