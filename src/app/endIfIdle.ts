import { storage } from '@/platform/storage';
import { store } from '@/store';
import { expireSession } from '@/store/slices/global';
import { lastTouch } from './Touches';

const limit = 300_000;

/** Lets a session expire in which nobody has touched the screen and nothing has happened for five minutes. */
export async function endIfIdle() {
  const acted = Number((await storage.read('lastActivity')) ?? Date.now());
  const idle = Date.now() - Math.max(acted, lastTouch());
  if (store.getState().auth.id && idle > limit) store.dispatch(expireSession('idle'));
}
