import { milestoneOf } from '@/services/account-opening/accountOpening';
import { filledFrom } from '@/services/account-opening/filledFrom';
import { beginCorrection } from '@/services/account-opening/openCorrection';
import { endReading } from '@/store/slices/profile';
import { all, call, inTime, put, select } from './effects';
import { applicationSections, keepSaved } from './profile';
import { remoteStorageSaga } from './session';

const patience = 15_000;

/** That nothing was saved counts once it has been said twice: the application would begin anew. */
function* readMilestone() {
  const isRead = yield* call(remoteStorageSaga);
  return isRead && (yield* select(milestoneOf)) === undefined ? yield* call(remoteStorageSaga) : isRead;
}

/**
 * A section that could not be read is no empty one, and what the profile holds of it may be old: then nothing counts as read.
 * What the web platform has told long ago fills in what a section lacks.
 */
export function* readApplicationSaga() {
  const answers = yield* inTime(patience, () => all([readMilestone, ...applicationSections]));
  const isRead = answers?.every(Boolean) === true;
  if (isRead) {
    const { profileReducer } = yield* select((state) => state);
    const filled = filledFrom(profileReducer);
    yield* keepSaved(filled);
    // The company learns of it with the rest.
    if (Object.keys(filled).length > 0) yield* call(beginCorrection);
  }
  yield* put(endReading(isRead));
}
