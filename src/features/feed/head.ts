import { calculateProgressBar } from '@/services/account-opening/invitation';
import type { RootState } from '@/store';
import {
  getProgress,
  getRiskLevel,
  getUnitholderId,
  getUnitholderPVD,
  isApplicantRefused,
  isByPassport,
} from '@/store/selectors';

/** What stands above the sections, for whom. */
export interface Head {
  banner?: 'NewFeed' | 'NewFeedNoMF' | 'NewFeedPVD';
  /** Of the account opening, where the guide shows it. */
  step?: number;
  /** Where the manuals are offered. */
  manuals?: 'above' | 'below';
}

/** The step of the account opening. Undefined while nobody knows how far it has come. */
export const stepOf = (state: RootState) =>
  getProgress(state) === undefined
    ? undefined
    : calculateProgressBar(state.onboardingReducer.progress, getRiskLevel(state));

/** The channels of an account that was opened in the app, as the service writes them. */
const ownChannels = ['ndid', 'seven', '7-11', 'counter_service'];

/** What is unknown invites to nothing: none but a known null is "none". */
export function headOf(state: RootState): Head {
  const step = stepOf(state);
  if (step === undefined) return {};
  const { isProgressBarVisible: isGuided, progress } = state.onboardingReducer;
  const [account, member] = [getUnitholderId(state), getUnitholderPVD(state)];
  const isForeign = isByPassport(progress);
  const isRefused = isApplicantRefused(state);
  const banners: Record<NonNullable<Head['banner']>, unknown> = {
    NewFeed:
      !progress.channel && !['MF', 'PVD'].includes(state.auth.customerType) && account === null && member === null,
    NewFeedNoMF: (!progress.channel || isForeign) && account === null && member && step < 3,
    NewFeedPVD: account && member === null && !isGuided,
  };
  const isAbove = isGuided
    ? account === null && ((step <= 4 && !progress.isKycCompleted) || (member === null && isForeign && step === 3))
    : member === null;
  const isHandedIn = step === 5 && ownChannels.includes(progress.channel ?? '');
  const isBelow = isHandedIn && (isGuided ? !progress.isApproved : progress.isApproved && account && member);
  return {
    banner: isRefused ? undefined : (Object.keys(banners) as (keyof typeof banners)[]).find((name) => banners[name]),
    step: isRefused || (isGuided && account === null && getRiskLevel(state)) ? step : undefined,
    manuals: isAbove ? 'above' : isBelow ? 'below' : undefined,
  };
}
