import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { nationalityOf, noteNationality, reKycStep } from '@/services/account-opening/accountOpening';
import { fillInPoll, readAll } from '@/services/account-opening/bringApplication';
import { copySections } from '@/services/account-opening/companyCopies';
import { store } from '@/store';
import { hasHandedIn, isByPassport } from '@/store/selectors';

export type Begin = number | 'anew';

/** Nobody is asked for their nationality whose papers are on record. */
async function noteRoad() {
  const state = store.getState();
  const { typeCode } = state.profileReducer.personalDetails?.identification ?? {};
  const isThai = typeCode ? typeCode !== '2' : nationalityOf(state) !== 'Other';
  await noteNationality(isThai ? 'THAI' : 'Other', isByPassport(state.onboardingReducer.progress) !== isThai);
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
