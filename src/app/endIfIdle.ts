import { storage } from '@/platform/storage';
import { store, until } from '@/store';
import { idleLimit, lastTouch } from '@/store/activity';
import { expireSession } from '@/store/slices/global';

/**
 * Lets a session expire in which nobody has touched the screen and nothing has happened for five minutes. Who waits for it
 * goes on once an expired session is gone: what comes from outside may arrive before the app has noticed how long it was
 * away, and whatever that does would count as activity.
 */
export async function endIfIdle() {
  const touched = lastTouch();
  const acted = Number((await storage.read('lastActivity')) ?? Date.now());
  const idle = Date.now() - Math.max(acted, touched);
  if (store.getState().auth.id && idle > idleLimit) store.dispatch(expireSession('idle'));
  await until(({ auth, globalReducer }) => !(auth.id && globalReducer.sessionEnded));
}
