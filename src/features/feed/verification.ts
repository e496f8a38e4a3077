import { go } from '@/navigation/go';
import { biometry } from '@/platform/biometry';
import { milestoneOf } from '@/services/account-opening/accountOpening';
import { congratulate, openingOf } from '@/services/account-opening/invitation';
import { biometricChoice } from '@/services/session/biometricChoice';
import { type RootState, store } from '@/store';
import { getUnitholderId } from '@/store/selectors';
import { setLoadingForTimeout } from '@/store/slices/feed';
import { getActiveRouteName } from '@/store/slices/navigation';
import { whatIsYourNationality } from '@/store/slices/onboarding';

/** How the verification of an applicant's identity has ended: with a bank's yes, at a shop's counter, or not at all. */
export type News = 'ACCEPTED' | 'COUNTER' | 'REJECTED' | 'TIMEOUT';

const failures = ['TIMEOUT', 'REQUEST_ERROR', 'IDP_OR_AS_ERROR'];

/** Whoever fills in the application has heard the news. That a request was made may not have been noted, or not yet. */
const fillsIn = (milestone = 0) => ![0, 9, 10].includes(milestone);

/** Undefined while it goes on, and when there is no news in it. The minutes are those left for the bank's answer. */
export function newsOf(state: RootState, minutes: number): News | undefined {
  if (getUnitholderId(state) !== null) return undefined;
  const { feedReducer, onboardingReducer } = state;
  const { verificationStatus: bank, verificationStatusSeven: counter } = onboardingReducer;
  const hasFailed = bank === 'REJECTED' || failures.includes(bank);
  const isNews = feedReducer.remoteStorageData !== null && !fillsIn(milestoneOf(state));
  if (counter === 'IS SUCCESS') return hasFailed || isNews ? 'COUNTER' : undefined;
  // Who has gone on to a shop no longer cares what a bank says, unless they have come back to it.
  const { channel } = openingOf(state);
  if (channel.toLowerCase() !== 'ndid' && (channel !== '' || counter !== '')) return undefined;
  if (bank === 'ACCEPTED') {
    const isRecent = minutes > -24 * 60;
    return isNews && feedReducer.loadingForTimeout && isRecent ? bank : undefined;
  }
  if (bank === 'REJECTED') return bank;
  // A refusal at once was told at once.
  const isTold = feedReducer.remoteStorageData === null || milestoneOf(state) === 9;
  return hasFailed && minutes <= 0 && !isTold ? 'TIMEOUT' : undefined;
}

/** News does not come before the offer to sign in by face or finger, which a phone without a sensor never makes. */
const hasChosenBiometry = async () =>
  (await biometricChoice()) !== undefined || !(await biometry.sensor().catch(() => null));

/** Tells the customer, whatever page shows: most people wait on that of the bank. */
export async function tellNews(outcome: News) {
  if (outcome === 'REJECTED' || outcome === 'TIMEOUT') {
    // The page may be there already, and say more.
    const page = 'NDID_Error_Message_All';
    if (getActiveRouteName(store.getState()) !== page) go(page, { message: outcome });
  } else if (await hasChosenBiometry()) {
    if (outcome === 'COUNTER') store.dispatch(whatIsYourNationality('THAI'));
    else store.dispatch(setLoadingForTimeout(false));
    await congratulate(outcome === 'ACCEPTED');
  }
}
