import { declaredAnswers } from '@/shared/pollQuestions';
import { within } from '@/shared/within';
import { store, until } from '@/store';
import { isOffline } from '@/store/slices/global';
import { savePollAnswers } from '@/store/slices/onboarding';
import { readApplication } from '@/store/slices/profile';
import { get } from '../http';
import { profilePaths } from '../paths/profilePaths';
import type { Answer, PersonalDetails } from '../types';
import { whileConnected } from '../whileConnected';
import { copySections } from './companyCopies';

const patience = 10_000;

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
  // The company has nothing before the second one is sent. That may have happened since the sign-in on this phone.
  const person = await within(patience, whileConnected(get<Answer<PersonalDetails>>(profilePaths.getPersonalDetails)));
  if (!person?.data?.maritalStatusCode || !(await readAll())) return;
  await copySections().catch((error) => console.warn('The application could not be filled in.', error));
  fillInPoll();
}
