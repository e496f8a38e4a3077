import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { declaredAnswers } from '@/shared/pollQuestions';
import { store, until } from '@/store';
import { bringsFunds, hasHandedIn, isByPassport } from '@/store/selectors';
import { isOffline } from '@/store/slices/global';
import { savePollAnswers } from '@/store/slices/onboarding';
import { readApplication } from '@/store/slices/profile';
import { nationalityOf, noteNationality, reKycStep } from './accountOpening';
import { storedSection } from './applicationRecords';
import { copySections } from './companyCopies';

export type Begin = number | 'anew';

/** Nobody is asked for their nationality whose papers are on record. */
async function noteRoad() {
  const state = store.getState();
  const { typeCode } = state.profileReducer.personalDetails?.identification ?? {};
  const isThai = typeCode ? typeCode !== '2' : nationalityOf(state) !== 'Other';
  await noteNationality(isThai ? 'THAI' : 'Other', isByPassport(state.onboardingReducer.progress) !== isThai);
}

/** What was declared long ago stands in the questions, unless they were answered on this phone since. */
function fillInPoll() {
  const { onboardingReducer, profileReducer } = store.getState();
  if (onboardingReducer.pollAnswers.length > 0) return;
  store.dispatch(savePollAnswers(declaredAnswers(profileReducer.onboardingSurvey)));
}

/** False when something could not be read. */
async function readAll() {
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
  // It has nothing before the second step is sent, and the phone that sent it has kept it.
  const isBegun = !!state.profileReducer.personalDetails?.maritalStatusCode;
  if (!isBegun || bringsFunds(state) || (await storedSection('residential_address'))) return;
  if (!(await readAll())) return;
  await copySections().catch((error) => console.warn('The application could not be filled in.', error));
  fillInPoll();
}

/**
 * A customer of the web platform completes their data: the page opens at which they once stopped, filled in with all that the
 * company has. `begin` is the milestone that stands for the beginning; "anew" begins there whatever is saved. False when
 * something could not be read: then no page opens, since an empty form would overwrite what is there. "handedIn" when that was
 * done meanwhile on another phone: then nothing is left to complete.
 */
export async function completeData(begin?: Begin) {
  const isHere = noteHere();
  const isRead = await readAll();
  if (!isHere()) return true;
  if (!isRead) return false;
  if (hasHandedIn(store.getState())) return 'handedIn';
  try {
    await noteRoad();
    await copySections();
    fillInPoll();
  } catch (error) {
    console.warn('The application could not be filled in.', error);
    return false;
  }
  if (!isHere()) return true;
  if (begin === 'anew') go('AccountOpeningIntro');
  else go(...reKycStep(store.getState(), begin));
  return true;
}
