import { go } from '@/navigation/go';
import { store, until } from '@/store';
import { getActiveRouteName } from '@/store/slices/navigation';

/** The retirement planner begins with the score of somebody who has one. Who is quicker than the record waits for it. */
export async function openPlanner() {
  const place = () => `${store.getState().auth.id} ${getActiveRouteName(store.getState())}`;
  const before = place();
  if (!store.getState().auth.id) return;
  await until((state) => !state.feedReducer.loadingForLastMemberCAL || place() !== before);
  const { lastMemberCAL } = store.getState().feedReducer;
  if (!lastMemberCAL || place() !== before) return;
  if (lastMemberCAL.CalType === 'Y') go('VLScore', {});
  else if (lastMemberCAL.CalType === 'N') go('SNGetStart', {});
}
