import { CANCEL } from 'redux-saga';
import { go, removePage, replacePage } from '@/navigation/go';
import { type Consent, consents, isAnswered, loadConsentVersions, versionOf } from '@/services/consents';
import { put as send } from '@/services/http';
import { outcomeOf, whyNot } from '@/services/outcome';
import { customerPaths } from '@/services/paths/customerPaths';
import type { Answer } from '@/services/types';
import { oneAtATime } from '@/shared/oneAtATime';
import { store } from '@/store';
import { getUnitholderId } from '@/store/selectors';
import type { getUserConsentFund } from '@/store/slices/feed';
import { isOffline, showAlert } from '@/store/slices/global';
import type { updateUserPdpa } from '@/store/slices/onboarding';
import { aside, call, inTime, put, select, until, wait, whileOnline } from './effects';

/** Later than this an answer isn't waited for any more. */
const patience = 15_000;
/** Nor does a page that has its answer wait so long for the next one. */
const atMost = 3000;

const order = ['termsOfUse', 'fundTerms', 'marketing', 'taxDeduction'] as const satisfies Consent[];
/** Others have no account to which these could apply. */
const ofInvestors: readonly Consent[] = ['fundTerms', 'taxDeduction'];

/**
 * Whether its page opens. What the service doesn't tell counts as given, but for the notice to the tax office. Without a
 * connection it has no say: it is asked once the network is back.
 */
function* isMissing(consent: Consent) {
  let answered: boolean | undefined;
  do {
    yield* until((state) => !isOffline(state));
    answered = yield* whileOnline(inTime, patience, () => isAnswered(consent));
  } while (answered === undefined && (yield* select(isOffline)));
  return answered === undefined ? consent === 'taxDeduction' : !answered;
}

/** The first one from here on that is missing. */
function* firstMissing(begin: (typeof order)[number]) {
  // Nobody agrees to a text that can't be shown.
  if (!versionOf(consents[begin].type) && !(yield* inTime(patience, loadConsentVersions))) return undefined;
  for (const consent of order.slice(order.indexOf(begin))) {
    if (ofInvestors.includes(consent)) {
      yield* until((state) => getUnitholderId(state) !== undefined);
      if (!(yield* select(getUnitholderId))) continue;
    }
    if (yield* isMissing(consent)) return consent;
  }
  return undefined;
}

/**
 * Opens the page of the first consent that is missing. Once it has its answer it leads on here and tells its key: the next
 * one takes its place. When nothing is missing any more it goes, and what lay below is there again.
 */
function* checkFrom(begin: (typeof order)[number], answered?: string) {
  let page = answered;
  const leave = () => {
    if (page) removePage(page);
    page = undefined;
  };
  const impatience = yield* aside(function* () {
    yield* wait(atMost);
    leave();
  });
  const missing = yield* firstMissing(begin);
  impatience.cancel();
  if (!missing) return leave();
  const next = [consents[missing].page, { checkPdpaFrom: 'Feed' }] as const;
  if (page) replacePage(page, ...next);
  else go(...next);
}

type Answered = ReturnType<typeof getUserConsentFund>;
export const getUserPdpaSaga = () => checkFrom('termsOfUse');
export const getUserConsentFundSaga = ({ page }: Answered) => checkFrom('fundTerms', page);
export const getUserConsentMarketingSaga = ({ page }: Answered) => checkFrom('marketing', page);
export const getUserConsentTaxReduceFundSaga = ({ page }: Answered) => checkFrom('taxDeduction', page);

const inTurn = oneAtATime();

/**
 * One answer after another, so that the last one stands. Nobody's goes out in the name of the next customer, and none that
 * has been given up: its customer knows that it was not written down.
 */
function write({ payload }: ReturnType<typeof updateUserPdpa>, id: string) {
  let isGivenUp = false;
  let request: ReturnType<typeof send<Answer>> | undefined;
  const written = inTurn(async () => {
    // Where the texts in force could not be read before, they are asked for once more.
    if (!payload.version) await loadConsentVersions();
    if (isGivenUp || store.getState().auth.id !== id) return undefined;
    const version = payload.version || versionOf(payload.consentType);
    const params = { ...payload, version, consentBy: 'MOB' };
    request = send<Answer>(customerPaths.putUserPdpa, { params });
    return request;
  });
  const giveUp = () => {
    isGivenUp = true;
    request?.[CANCEL]?.();
  };
  return Object.assign(written, { [CANCEL]: giveUp });
}

/** Writes an answer down. Whoever changes their mind in the settings is told when that could not be done. */
export function* updateUserPdpaSaga(action: ReturnType<typeof updateUserPdpa>) {
  const id = yield* select((state) => state.auth.id);
  if (!action.tells) return yield* call(write, action, id);
  const answer = (yield* whileOnline(write, action, id)) ?? {};
  if (outcomeOf(answer, () => true) === 'saved') return;
  yield* put(showAlert(whyNot(answer)));
}
