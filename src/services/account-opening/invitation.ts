import { go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { callCenter } from '@/platform/callCenter';
import { config } from '@/platform/config';
import { storage } from '@/platform/storage';
import { instant } from '@/shared/dates';
import { text } from '@/shared/language';
import { oneAtATime } from '@/shared/oneAtATime';
import { promptTexts } from '@/shared/texts/prompt';
import { within } from '@/shared/within';
import { type RootState, store } from '@/store';
import {
  getProgress,
  getRiskLevel,
  getUnitholderMF,
  getUnitholderPVD,
  isApplicantRefused,
  isBeingVerified,
  isByPassport,
  isForeignApplicant,
} from '@/store/selectors';
import { receiveStepNumber } from '@/store/slices/feed';
import { showAlert } from '@/store/slices/global';
import { whatIsYourNationality } from '@/store/slices/onboarding';
import { get, put } from '../http';
import { makeKnown } from '../makeKnown';
import { customerPaths } from '../paths/customerPaths';
import { onPhone } from '../serviceClock';
import type { Answer, CustomerProgress, Id } from '../types';
import { resumeApplication, type Step } from './accountOpening';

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

/**
 * When a request to an identity provider runs out, an hour after it, by the phone's clock. One without a readable time ran out
 * long ago.
 */
export const ndidDeadline = (verifyAttempt: string) => onPhone(verifyAttempt) + 3_600_000 || 0;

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

/** To who wants to buy, and whose application the company has refused. */
export function tellRefusal() {
  const message = `${text(promptTexts[28])}\n${config.CALL_CENTER}`;
  store.dispatch(showAlert({ type: 'error', title: text(promptTexts[27]), message }));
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
