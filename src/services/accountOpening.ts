import dayjs from 'dayjs';
import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { RouteName } from '@/navigation/pages';
import { callCenter } from '@/platform/callCenter';
import { storage } from '@/platform/storage';
import { instant } from '@/shared/dates';
import { oneAtATime } from '@/shared/oneAtATime';
import { within } from '@/shared/within';
import { type RootState, store } from '@/store';
import {
  calculateFundsAmount,
  getProgress,
  getRiskLevel,
  getStatusCode,
  getUnitholderMF,
  getUnitholderPVD,
  isApplicantRefused,
  isBeingVerified,
  isByPassport,
  isForeignApplicant,
  isForeigner,
  isRiskExpired,
  mustComplete,
} from '@/store/selectors';
import { receiveStepNumber } from '@/store/slices/feed';
import {
  saveProgressChannel,
  setRegistrationChannel,
  uploadIdCard,
  whatIsYourNationality,
} from '@/store/slices/onboarding';
import { bringApplication } from './bringApplication';
import { customerPaths } from './customerPaths';
import { get, put } from './http';
import { makeKnown } from './makeKnown';
import type { Answer, CustomerProgress, Id } from './types';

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

/** The step of the account opening: 3 verifies the identity, 4 fills in the application, 5 waits for the approval. */
export function calculateProgressBar(progress: CustomerProgress, riskLevel?: Id | null) {
  const { isRiskCompleted, isIdentityVerified, isKycCompleted, channel } = progress;
  if (!isRiskCompleted && !(Number(riskLevel) > 0)) return 1;
  if (isIdentityVerified === false) return channel ? 3 : 1;
  // A flag that the service doesn't know counts neither as done nor as to be done.
  if (!isIdentityVerified || isByPassport(progress) || isKycCompleted === null) return 1;
  return isKycCompleted ? 5 : 4;
}

/** Where a customer stands who has no account yet. */
export interface Opening {
  /** The risk assessment is done. */
  assessed: boolean;
  verified: boolean;
  filledIn: boolean;
  /** The company has refused the application. */
  refused: boolean;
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
    refused: isApplicantRefused(state),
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
  refused: [27, 28, 29],
  showPassport: [17, 23, 26],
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

/** The first that applies tells what shows. */
const views: Record<PromptPlace, Rule[]> = {
  dashboard: [
    [({ guided }) => !guided, 'choose', 'or'],
    [({ assessed }) => !assessed, 'start', 'below'],
    [(opening) => !opening.verified && !isByPassport(opening), 'start', 'or'],
    [({ verified, filledIn }) => verified && !filledIn, 'fillIn', 'or'],
    [({ verified, filledIn, step }) => !verified && !filledIn && step === 3, 'start', 'or'],
    [() => true, 'submitted', 'or'],
  ],
  cart: [
    [({ assessed }) => !assessed, 'start', 'below'],
    [({ verified, filledIn }) => verified && !filledIn, 'fillIn', 'or'],
    [({ verified }) => verified, 'choose', 'none'],
    [(opening) => opening.customerType !== 'MF' && (opening.member || !isByPassport(opening)), 'start', 'or'],
    [(opening) => opening.member || !isByPassport(opening), 'choose', 'none'],
    [({ step }) => step === 3, 'start', 'or'],
    [() => true, 'visit', 'none'],
  ],
};

function viewOf(place: PromptPlace, opening: Opening): { saying: Rule[1]; offer: Rule[2] } {
  if (opening.refused) return { saying: 'refused', offer: 'or' };
  const [, saying, offer] = views[place].find(([applies]) => applies(opening)) as Rule;
  return { saying, offer };
}

export function promptOf(place: PromptPlace, opening: Opening): PromptView {
  const { saying, offer } = viewOf(place, opening);
  const second = place === 'cart' && opening.member ? 'portfolio' : 'register';
  // The company waits for a foreigner, and not the other way round.
  const isAwaited = saying === 'submitted' && isByPassport(opening) && !opening.verified;
  return {
    texts: sayings[isAwaited ? 'showPassport' : saying],
    second: offer === 'none' ? undefined : second,
    or: offer === 'or',
  };
}

/** When a request to an identity provider runs out, an hour after it. One without a readable time ran out long ago. */
export const ndidDeadline = (verifyAttempt: string) => instant(verifyAttempt) + 3_600_000 || 0;

/** Whole minutes until then. The countdown that the phone keeps counts where no request is known. */
export const minutesLeft = (verifyAttempt: string, countdown = '', now = Date.now()) =>
  Math.trunc(((verifyAttempt ? ndidDeadline(verifyAttempt) : instant(countdown) || 0) - now) / 60_000);

/** An identity that was just verified is congratulated on once; afterwards the application goes on. */
type Next = Step | 'congratulation';

const byIdentityProvider = ({ channel }: Opening) => ['NDID', 'ndid', ''].includes(channel);
const atCounter = ({ channel }: Opening) => channel === 'counter_service';
const funds: Step = ['Funds'];
/** Where the opening of a mutual-fund account begins. */
export const terms: Step = ['TermsAndCondition'];
const assessment: Step = ['NewRiskAssessment'];
/** Where a member of a provident fund makes themselves known. */
export const joining: Step = ['PVDOnboadingVerifyMember', { message: 'pvd_onboarding' }];

/** Where the main button of the prompt leads. */
export function nextOf(place: PromptPlace, opening: Opening, minutes = 0): Next {
  const { verified, filledIn, assessed, channel, step } = opening;
  const { saying } = viewOf(place, opening);
  if (place === 'dashboard') {
    if (saying === 'choose' || (verified && filledIn && saying !== 'submitted')) return funds;
    if (saying === 'submitted') return ['Profile', { backScreen: 'Main2' }];
    if (!assessed) return assessment;
  } else if (!channel && assessed && step <= 3) return terms;
  // The page of the countdown begins the application anew: nobody who is verified may come back to it.
  if (!verified && byIdentityProvider(opening) && minutes > 0) return ['VerifyBank'];
  if (atCounter(opening)) return verified ? 'congratulation' : ['qr_code'];
  if (verified && byIdentityProvider(opening)) return 'congratulation';
  return verified && filledIn ? funds : terms;
}

/** Where the retirement planner leads who wants to invest and has no account yet. */
export function nextOfPlanner(opening: Opening, minutes = 0): Step | 'application' {
  const { assessed, verified, filledIn, converted } = opening;
  const hasProof = verified || isByPassport(opening);
  if (!hasProof && (converted || byIdentityProvider(opening))) return minutes > 0 ? ['VerifyBank'] : terms;
  if (assessed && !filledIn && hasProof) return 'application';
  return ['Main2'];
}

/** Where the offer for the provident fund leads. */
export function secondOf(place: PromptPlace, opening: Opening): Step {
  const { verified, filledIn, assessed } = opening;
  const { saying } = viewOf(place, opening);
  if (place === 'cart' && opening.member) return ['Portfolio'];
  if (saying === 'refused' || (place === 'dashboard' && (saying === 'choose' || saying === 'submitted')))
    return joining;
  if (verified && filledIn) return funds;
  return place === 'dashboard' && !assessed ? assessment : joining;
}

const patience = 15_000;
const inTurn = oneAtATime();

/**
 * Congratulates on a verified identity, once ever: the service remembers it. Tells whether it had been done before. Who has
 * signed out meanwhile, or has gone from where it was asked for, hears of it another time.
 */
export const congratulate = (byProvider: boolean, isHere = () => true) =>
  inTurn(async () => {
    const { id } = store.getState().auth;
    const answer = await within(patience, get<Answer<CustomerProgress>>(customerPaths.getUserProgress));
    if (Number(answer?.data?.congratulationStatus ?? 0) !== 0) return true;
    if (store.getState().auth.id !== id || !isHere()) return false;
    // An open page keeps what isn't named.
    const told = { isReKyc: byProvider, message: byProvider ? '' : '7-11' };
    go('newCongratulation', told);
    const shown = { params: { congratulationStatus: 1 } };
    await within(patience, put(customerPaths.putUserProgressCongratulation, shown));
    return false;
  });

/** With a verified identity the customer is congratulated, and fills in the application after that. */
export async function fillInVerified(byProvider: boolean) {
  const isHere = noteHere();
  if (!(await congratulate(byProvider, isHere)) || !isHere()) return;
  go('Password', { nextScreen: 'NDID_Personal_Details', type: byProvider ? '' : '7-11' });
}

/** The identity is verified: only Thai customers can do that here, and the provider's page has served its purpose. */
async function settleIdentity(opening: Opening, id: string) {
  store.dispatch(whatIsYourNationality('THAI'));
  if (byIdentityProvider(opening)) await storage.remove(`${id}_ndid_confirmation`);
}

/** The button of the guide, once the identity is verified. */
export async function fillInApplication() {
  const { auth, ...state } = store.getState();
  const opening = openingOf({ auth, ...state });
  await settleIdentity(opening, auth.id);
  await fillInVerified(!atCounter(opening));
}

/** Either kind of account begins with the risk assessment. Nothing begins twice. */
export async function pressDoor(account: 'mutualFund' | 'providentFund') {
  if (!(await makeKnown(getProgress, getRiskLevel))) return;
  const { assessed, channel } = openingOf(store.getState());
  if (!assessed) go(...assessment);
  else if (!channel) go(...(account === 'mutualFund' ? terms : joining));
}

/** Leads on with an application from where it stopped, as the guide of the home does. */
export const continueApplication = () =>
  isForeignApplicant(store.getState()) ? resumeApplication('', () => terms) : fillInApplication();

/** How many minutes the bank still has to vouch for the customer. Nobody waits for one that has said no. */
async function minutesForBank(state: RootState) {
  const countdown = (await storage.read(`${state.auth.id}_VERIFY_BANK_COUNTDOWN`)) ?? undefined;
  const { verifyAttempt, verificationStatus } = state.onboardingReducer;
  const isOver = !isBeingVerified(state) && !['', 'ACCEPTED'].includes(verificationStatus);
  return isOver ? 0 : minutesLeft(verifyAttempt, countdown);
}

/** From the retirement planner to the funds, or to where the opening of an account goes on. */
export async function pressInvest() {
  const isHere = noteHere();
  if (!(await makeKnown(getUnitholderMF))) return;
  if (getUnitholderMF(store.getState())) return go(...funds);
  if (!(await makeKnown(getProgress, getRiskLevel))) return;
  const state = store.getState();
  store.dispatch(receiveStepNumber(calculateProgressBar(state.onboardingReducer.progress, getRiskLevel(state))));
  const next = nextOfPlanner(openingOf(state), await minutesForBank(state));
  if (!isHere()) return;
  if (next === 'application') await continueApplication();
  else go(...next);
}

/** The main button of the prompt. */
export async function pressPrompt(place: PromptPlace) {
  const state = store.getState();
  const { id } = state.auth;
  const opening = openingOf(state);
  if (opening.refused) return callCenter();
  const next = nextOf(place, opening, await minutesForBank(state));
  // A foreigner has nothing to wait for before the application, and proves who they are after it.
  if (next === terms && isByPassport(opening)) {
    return opening.filledIn ? go('StartFunding') : continueApplication();
  }
  if (next !== 'congratulation') return go(...next);
  if (place === 'cart' || !atCounter(opening)) await settleIdentity(opening, id);
  await fillInVerified(['NDID', 'ndid'].includes(opening.channel));
}

/** The button that offers the provident fund. */
export async function pressSecond(place: PromptPlace) {
  const state = store.getState();
  const opening = openingOf(state);
  if (opening.verified && byIdentityProvider(opening)) await settleIdentity(opening, state.auth.id);
  go(...secondOf(place, opening));
}
