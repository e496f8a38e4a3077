/*
 * Shows a loader while it asks, by the e-mail address in the store, when the customer last signed
 * in, then stores one text for both languages, or a failure where the answer yields no time.
 */
import { getText } from '@/services/http';
import { authPaths } from '@/services/paths/authPaths';
import { lastLoginTexts } from '@/shared/lastLogin';
import { failedLastLogin, receiveLastLogin, toggleLastLoginLoader } from '@/store/slices/settings';
import { call, put, select } from './effects';

/** When the customer signed in before. An empty answer, nothing known, leaves what is shown. */
export function* lastLoginWorkerSaga() {
  yield* put(toggleLastLoginLoader(true));
  try {
    const email = yield* select(({ auth }) => auth.email);
    const told = yield* call(getText, authPaths.oktaGetLastLogin + encodeURIComponent(email));
    // The early return still runs finally, so the loader goes off.
    if (told === '') return;
    const time = lastLoginTexts(told)?.shown;
    yield* put(time ? receiveLastLogin({ english: time, thai: time }) : failedLastLogin());
  } finally {
    yield* put(toggleLastLoginLoader(false));
  }
}
