import { storage } from '@/platform/storage';
import { store } from '@/store';

const keyOf = () => `${store.getState().auth.id}_open_correction`;

/** Whether a correction came to no good end: the company may have something else than the review shows. */
export const hasOpenCorrection = async () => (await storage.read(keyOf())) !== null;

/** Notes that a correction is being sent, and gives what to call once the company has all of it. An earlier one stays open. */
export async function beginCorrection() {
  const key = keyOf();
  const isFirst = !(await hasOpenCorrection());
  await storage.write(key, 'true');
  return async () => {
    if (isFirst) await storage.remove(key);
  };
}

/** The company has all that the review shows. */
export const endCorrections = () => storage.remove(keyOf());
