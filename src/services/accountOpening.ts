import dayjs from 'dayjs';
import { go } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { instant } from '@/shared/dates';
import { type RootState, store } from '@/store';
import {
  calculateFundsAmount,
  getRiskLevel,
  getStatusCode,
  getUnitholderPVD,
  isForeigner,
  isRiskExpired,
  mustComplete,
} from '@/store/selectors';
import { whatIsYourNationality } from '@/store/slices/onboarding';
import { customerPaths } from './customerPaths';
import { get, put } from './http';
import type { Answer, CustomerProgress } from './types';

/** A page and what it is given: `go(...step)` opens it. */
type Step = [page: RouteName, params?: object];

// Where the account opening goes on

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

export const milestoneOf = (state: RootState) => stored(state).milestone;

const inOpening = (screen: RouteName): Step => ['OnBoarding', { screen, params: { isReKyc: true } }];

/** A customer of the web platform, whose data is incomplete, goes on where they stopped. */
export function reKycStep(state: RootState, begin = 0): Step {
  const { milestone = begin, nationality } = stored(state);
  const page = milestone === begin ? undefined : resumeRoute(milestone, nationality);
  return page ? inOpening(page) : ['AccountOpeningIntro'];
}

function openingStep(state: RootState): Step {
  const { milestone = 0, nationality } = stored(state);
  const page = resumeRoute(milestone, nationality);
  if (!page) return ['TermsAndCondition'];
  if (['PENDING', 'CREATED'].includes(state.onboardingReducer.verificationStatus)) return inOpening('VerifyBank');
  return milestone === 1 ? ['TermsAndCondition'] : inOpening(page);
}

export const foreignerLimit = 200_000;

/** What the button of the confirmation does with the cart, by how far the customer's account is: that has to be known. */
export function confirmationStep(state: RootState, isTopup = false): Step | 'foreignerLimit' | 'riskExpired' | 'noDay' {
  const { profileReducer, dashboardReducer } = state;
  const status = getStatusCode(state);
  if (mustComplete(state)) return reKycStep(state, 9);
  if (status === null || status === '6') return openingStep(state);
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

// What a customer without an account is invited to

/** Where a customer stands who has no account yet. */
export interface Opening {
  /** The risk assessment is done. */
  assessed: boolean;
  verified: boolean;
  filledIn: boolean;
  /** How the identity is verified: "NDID", "counter_service", "foreigner" … */
  channel: string;
  /** Step of the guide on the feed. */
  step: number;
  guided: boolean;
  /** Holds a provident fund. */
  member: boolean;
  converted: boolean;
  customerType: string;
}

export function openingOf(state: RootState): Opening {
  const { onboardingReducer, feedReducer, auth } = state;
  const { progress, isProgressBarVisible } = onboardingReducer;
  return {
    assessed: Boolean(progress.isRiskCompleted || getRiskLevel(state)),
    verified: Boolean(progress.isIdentityVerified),
    filledIn: Boolean(progress.isKycCompleted),
    channel: progress.channel ?? '',
    step: feedReducer.stepNumber,
    guided: isProgressBarVisible,
    member: Boolean(getUnitholderPVD(state)),
    converted: auth.convertedCustomer,
    customerType: auth.customerType,
  };
}

/** The portfolio and the cart differ in what they say, and in where their buttons lead. */
export type PromptPlace = 'dashboard' | 'cart';

const sayings = {
  choose: [0, 1, 2],
  fillIn: [9, 10, 11],
  start: [12, 13, 14],
  submitted: [17, 18, 26],
  visit: [22, 23],
} as const;

export interface PromptView {
  /** Title, text and button, by their numbers in `promptTexts`. */
  texts: readonly (keyof typeof import('@/shared/texts/prompt').promptTexts)[];
  /** The offer for the provident fund: joining it, or the portfolio of who has joined. */
  second?: 'register' | 'portfolio';
  /** Stands between the two. */
  or: boolean;
}

/** When it applies, what it says, and whether the offer for the provident fund follows, with "or" before it. */
type Rule = [applies: (opening: Opening) => boolean, saying: keyof typeof sayings, offer: 'or' | 'below' | 'none'];

const isForeign = ({ channel }: Opening) => channel === 'foreigner';

/** The first that applies tells what shows. */
const views: Record<PromptPlace, Rule[]> = {
  dashboard: [
    [({ guided }) => !guided, 'choose', 'or'],
    [({ assessed }) => !assessed, 'start', 'below'],
    [(opening) => !opening.verified && !isForeign(opening), 'start', 'or'],
    [({ verified, filledIn }) => verified && !filledIn, 'fillIn', 'or'],
    [({ verified, filledIn, step }) => !verified && !filledIn && step === 3, 'start', 'or'],
    [() => true, 'submitted', 'or'],
  ],
  cart: [
    [({ assessed }) => !assessed, 'start', 'below'],
    [({ verified, filledIn }) => verified && !filledIn, 'fillIn', 'or'],
    [({ verified }) => verified, 'choose', 'none'],
    [(opening) => opening.customerType !== 'MF' && (opening.member || !isForeign(opening)), 'start', 'or'],
    [(opening) => opening.member || !isForeign(opening), 'choose', 'none'],
    [({ step }) => step === 3, 'start', 'or'],
    [() => true, 'visit', 'none'],
  ],
};

function viewOf(place: PromptPlace, opening: Opening) {
  const [, saying, offer] = views[place].find(([applies]) => applies(opening)) as Rule;
  return { saying, offer };
}

export function promptOf(place: PromptPlace, opening: Opening): PromptView {
  const { saying, offer } = viewOf(place, opening);
  const second = place === 'cart' && opening.member ? 'portfolio' : 'register';
  return { texts: sayings[saying], second: offer === 'none' ? undefined : second, or: offer === 'or' };
}

/** Whole minutes until a request to an identity provider runs out, an hour after it. Undefined without a request. */
export function minutesLeft(verifyAttempt: string, countdown: string | null, now = Date.now()) {
  const end = verifyAttempt ? instant(verifyAttempt) + 3_600_000 : countdown ? instant(countdown) : Number.NaN;
  return Number.isNaN(end) ? undefined : Math.trunc((end - now) / 60_000);
}

/** An identity that was just verified is congratulated on once; afterwards the application goes on. */
type Next = Step | 'congratulation';

const byIdentityProvider = ({ channel }: Opening) => ['NDID', 'ndid', ''].includes(channel);
const atCounter = ({ channel }: Opening) => channel === 'counter_service';
const funds: Step = ['Funds'];
const terms: Step = ['TermsAndCondition'];
const assessment: Step = ['NewRiskAssessment', { currentQuestion: 1 }];
const joining: Step = ['PVDOnboadingVerifyMember', { message: 'pvd_onboarding' }];

/** Where the main button of the prompt leads. */
export function nextOf(place: PromptPlace, opening: Opening, minutes = 0): Next {
  const { verified, filledIn, assessed, converted, channel, step } = opening;
  const { saying } = viewOf(place, opening);
  if (place === 'dashboard') {
    if (saying === 'choose' || (verified && filledIn && saying !== 'submitted')) return funds;
    if (saying === 'submitted') return ['Profile', { backScreen: 'Main2' }];
    if (!assessed) return assessment;
  } else if (!channel && assessed && step <= 3) return terms;
  const waits = (!verified && byIdentityProvider(opening)) || (place === 'cart' && converted && !atCounter(opening));
  if (waits && minutes > 0) return ['VerifyBank'];
  if (atCounter(opening)) return verified ? 'congratulation' : ['qr_code'];
  if (verified && byIdentityProvider(opening)) return 'congratulation';
  return verified && filledIn ? funds : terms;
}

/** Where the offer for the provident fund leads. */
export function secondOf(place: PromptPlace, opening: Opening): Step {
  const { verified, filledIn, assessed } = opening;
  const { saying } = viewOf(place, opening);
  if (place === 'cart' && opening.member) return ['Portfolio'];
  if (place === 'dashboard' && (saying === 'choose' || saying === 'submitted')) return joining;
  if (verified && filledIn) return funds;
  return place === 'dashboard' && !assessed ? assessment : joining;
}

/** The service remembers that it was shown. */
async function congratulate(byProvider: boolean) {
  const { data } = await get<Answer<CustomerProgress>>(customerPaths.getUserProgress);
  if (Number(data?.congratulationStatus ?? 0) === 0) {
    await put(customerPaths.putUserProgressCongratulation, { params: { congratulationStatus: 1 } });
    return go('newCongratulation', byProvider ? { isReKyc: true } : { message: '7-11' });
  }
  const type = byProvider ? {} : { type: '7-11' };
  go('Password', { nextScreen: 'NDID_Personal_Details', callback: null, ...type });
}

/** The identity is verified: only Thai customers can do that here, and the provider's page has served its purpose. */
async function settleIdentity(opening: Opening, id: string) {
  store.dispatch(whatIsYourNationality('THAI'));
  if (byIdentityProvider(opening)) await storage.remove(`${id}_ndid_confirmation`);
}

/** The main button of the prompt. */
export async function pressPrompt(place: PromptPlace) {
  const state = store.getState();
  const { id } = state.auth;
  const opening = openingOf(state);
  const countdown = await storage.read(`${id}_VERIFY_BANK_COUNTDOWN`);
  const next = nextOf(place, opening, minutesLeft(state.onboardingReducer.verifyAttempt, countdown));
  if (next !== 'congratulation') return go(...next);
  if (place === 'cart' || !atCounter(opening)) await settleIdentity(opening, id);
  await congratulate(['NDID', 'ndid'].includes(opening.channel));
}

/** The button that offers the provident fund. */
export async function pressSecond(place: PromptPlace) {
  const state = store.getState();
  const opening = openingOf(state);
  if (opening.verified && byIdentityProvider(opening)) await settleIdentity(opening, state.auth.id);
  go(...secondOf(place, opening));
}
