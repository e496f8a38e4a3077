import dayjs from 'dayjs';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { RouteName } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { type RootState, store } from '@/store';
import {
  calculateFundsAmount,
  getStatusCode,
  isApplicantRefused,
  isBeingVerified,
  isByPassport,
  isForeigner,
  isRiskExpired,
  mustComplete,
} from '@/store/selectors';
import {
  saveProgressChannel,
  setRegistrationChannel,
  uploadIdCard,
  whatIsYourNationality,
} from '@/store/slices/onboarding';
import { bringApplication } from './bringApplication';

/** A page and what it is given: `go(...step)` opens it. */
export type Step = [page: RouteName, params?: object];

const pages: readonly (RouteName | undefined)[] = [
  undefined,
  'Selfie',
  'FamilyDetails',
  'OccupationDetails',
  'Poll',
  'UploadCreditCard',
  'UploadBankDetails',
  'AllDetails',
  'AllDetails',
  'ListOfBanks',
  'UnableToProceed',
];

/** The page of a milestone. A Thai customer needs no credit card. */
export const resumeRoute = (milestone: number, nationality?: string) =>
  pages[milestone === 5 && nationality === 'THAI' ? 6 : milestone];

/** The page of each step that an application can have stopped at, and whether it is told the channel. */
const steps: Readonly<Record<string, [page: RouteName, withType?: true]>> = {
  'take a selfie': ['selfie_idcard_example', true],
  '1': ['NDID_Personal_Details', true],
  '1.2': ['SpouseDetail'],
  '2': ['PersonalAdd', true],
  '3': ['PersonalOcc'],
  '4': ['PersonalAddforDoc'],
  '5': ['Poll'],
  '6': ['UploadBankDetails'],
  '7': ['AllDetails'],
};

/** Leads back to where the customer stopped, or where `begin` says when there is no page for that. */
export async function resumeApplication(type: string, begin: (step: string) => Step) {
  const isHere = noteHere();
  await bringApplication();
  if (!isHere()) return;
  const step = (await storage.read(`${store.getState().auth.id}_onboarding_step`)) ?? '';
  // The first numbered step comes after the photos.
  if (Number(step) >= 1) store.dispatch(uploadIdCard(true));
  const [page, withType] = steps[step] ?? [];
  // Some of these pages stand elsewhere, too.
  go(...(page ? inOpening(page, { message: '', type: withType ? type : '' }) : begin(step)));
}

interface Stored {
  milestone?: number;
  nationality?: string;
}

/** How far it has come, as the service keeps it for the app. */
function stored({ feedReducer }: RootState): Stored {
  try {
    return JSON.parse(feedReducer.remoteStorageData?.data ?? '{}') ?? {};
  } catch {
    return {};
  }
}

/** Undefined where nothing is stored. */
export function milestoneOf(state: RootState) {
  const { milestone } = stored(state);
  return milestone === undefined ? undefined : Number(milestone);
}

/** Where the application comes from, by what is stored of it. */
export function nationalityOf(state: RootState) {
  if (!state.feedReducer.remoteStorageData?.data) return undefined;
  return stored(state).nationality?.toUpperCase() === 'THAI' ? 'THAI' : 'Other';
}

/**
 * Whether the applicant comes with a Thai ID card: by the way in which they prove who they are, else by what they said, which
 * a log-out forgets, else by what the service has on record.
 */
export async function isThaiApplicant() {
  const state = store.getState();
  const { progress, nationality } = state.onboardingReducer;
  if (progress.channel) return !isByPassport(progress);
  const said = (await storage.read(`${state.auth.id}_nationality`)) || nationality;
  if (said) return said === 'THAI';
  const { nationalityCode } = state.profileReducer.personalDetails ?? {};
  return nationalityCode ? nationalityCode === '0' : nationalityOf(state) !== 'Other';
}

/**
 * Who comes with a passport shows it in person, others prove who they are. Another nationality than before has other papers to
 * photograph: the application goes on from no later step.
 */
export async function noteNationality(nationality: 'THAI' | 'Other', keepsChannel = false) {
  const { id } = store.getState().auth;
  const channel = nationality === 'THAI' ? '' : 'foreigner';
  if (!keepsChannel) {
    store.dispatch(saveProgressChannel(channel));
    store.dispatch(setRegistrationChannel(channel));
  }
  store.dispatch(whatIsYourNationality(nationality));
  const key = `${id}_nationality`;
  if ((await storage.read(key)) !== nationality) await storage.remove(`${id}_onboarding_step`);
  await storage.write(key, nationality).catch(() => {});
}

const inOpening = (screen: RouteName, params: object = { isReKyc: true }): Step => ['OnBoarding', { screen, params }];

/** A customer of the web platform, whose data is incomplete, goes on where they stopped, or begins at the milestone given. */
export function reKycStep(state: RootState, begin = 0): Step {
  const { milestone = begin, nationality } = stored(state);
  const page = milestone === begin ? undefined : resumeRoute(milestone, nationality);
  return page ? inOpening(page) : ['AccountOpeningIntro'];
}

/** Whoever has proven who they are, or will in person, only has to fill in the application. */
export const fillsIn = ({ onboardingReducer: { progress } }: RootState) =>
  !progress.isKycCompleted && (progress.isIdentityVerified || isByPassport(progress));

function openingStep(state: RootState): Step | 'application' {
  if (fillsIn(state)) return 'application';
  const { milestone = 0, nationality } = stored(state);
  const page = resumeRoute(milestone, nationality);
  if (!page) return ['TermsAndCondition'];
  if (isBeingVerified(state)) return inOpening('VerifyBank');
  return milestone === 1 ? ['TermsAndCondition'] : inOpening(page);
}

export const foreignerLimit = 200_000;

/** What the button of the confirmation does with the cart, by how far the customer's account is: that has to be known. */
export function confirmationStep(
  state: RootState,
  isTopup = false,
): Step | 'incomplete' | 'application' | 'foreignerLimit' | 'riskExpired' | 'noDay' {
  const { profileReducer, dashboardReducer } = state;
  const status = getStatusCode(state);
  if (mustComplete(state)) return 'incomplete';
  // Who has just handed in an application may have no status yet.
  if (status === null && state.onboardingReducer.progress.isKycCompleted) return ['StartFunding'];
  if (status === null || status === '6') return openingStep(state);
  // That page says so, and whom to call.
  if (isApplicantRefused(state)) return ['ConfirmTransaction'];
  if (status !== '2') return ['StartFunding'];
  if (isRiskExpired(state)) return 'riskExpired';
  const amount = calculateFundsAmount(state);
  if (isForeigner(state) && amount > foreignerLimit) return 'foreignerLimit';
  // What is confirmed is ordered for the day that stands beside it.
  const selectedFunds = dashboardReducer.selectedFunds.flatMap((fund) => {
    const known = dashboardReducer.orderDays[fund.fund_no];
    return known && 'day' in known ? { ...fund, effectiveDate: known.day } : [];
  });
  if (selectedFunds.length < dashboardReducer.selectedFunds.length) return 'noDay';
  return [
    'OTP_Transaction',
    {
      message: 'Confirm-Subscription',
      backScreen: 'Cart',
      nextScreen: 'SelectBank',
      fund: selectedFunds,
      selectedFunds,
      amount,
      isTopup,
      timedate: dayjs().format('YYYY-MM-DD HH:mm:ss'),
      unitholdermf: profileReducer.unitholderId,
    },
  ];
}
