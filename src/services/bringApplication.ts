import { storage } from '@/platform/storage';
import { declaredAnswers } from '@/shared/pollQuestions';
import { store, until } from '@/store';
import { bringsFunds } from '@/store/selectors';
import { isOffline } from '@/store/slices/global';
import { savePollAnswers } from '@/store/slices/onboarding';
import { readApplication } from '@/store/slices/profile';
import { mailSourceKey } from './applicationRecords';
import { copySections } from './companyCopies';

/** What was declared long ago stands in the questions, unless they were answered on this phone since. */
export function fillInPoll() {
  const { onboardingReducer, profileReducer } = store.getState();
  if (onboardingReducer.pollAnswers.length > 0) return;
  store.dispatch(savePollAnswers(declaredAnswers(profileReducer.onboardingSurvey)));
}

/** False when something could not be read. */
export async function readAll() {
  store.dispatch(readApplication());
  await until((state) => state.profileReducer.isApplicationRead !== undefined || isOffline(state));
  return store.getState().profileReducer.isApplicationRead === true;
}

/**
 * Whoever has begun their application on another phone finds in the steps what the company has of it. What can't be read is
 * filled in once more.
 */
export async function bringApplication() {
  const state = store.getState();
  // It has nothing before the second step is sent. A phone on which the fourth was reached has all that is long to type.
  const isBegun = !!state.profileReducer.personalDetails?.maritalStatusCode;
  if (!isBegun || bringsFunds(state) || (await storage.read(mailSourceKey()))) return;
  if (!(await readAll())) return;
  await copySections().catch((error) => console.warn('The application could not be filled in.', error));
  fillInPoll();
}
