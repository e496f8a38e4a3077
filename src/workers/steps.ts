import type { Effect } from 'redux-saga/effects';
import { go, goToTab } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { Next } from '@/navigation/pages';
import { mayStillSend } from '@/services/account-opening/handedIn';
import { beginCorrection } from '@/services/account-opening/openCorrection';
import { put as send } from '@/services/http';
import { outcomeOf, tellTrouble } from '@/services/outcome';
import type { Answer } from '@/services/types';
import { getReviewPage } from '@/store/selectors';
import { call, endsOnline, select } from './effects';
import { behindLoader } from './progress';

/** Sends one part of an application. True once it is saved; otherwise the customer has been told why not. */
export function* savePart(path: string, params: unknown) {
  const answer = yield* call(send<Answer>, path, { params });
  if (outcomeOf(answer) === 'saved') return true;
  tellTrouble(answer);
  return false;
}

/** Sent from the settings, which correct what the company has. */
export const ofAccount = 'editingSetting';

interface Way {
  /** From where the page was opened: "id card", "editing" … */
  key?: string;
  /** The application is only put aside: the home follows, whatever the step leads to. */
  isSave?: boolean;
}

/**
 * Makes the worker of one step: it sends what the page holds and gives the page that comes next, or undefined when it has
 * told what is wrong. The page waits behind the loader and keeps what was typed. Whoever has left it meanwhile stays where
 * they are, and nobody waits for a connection that is lost.
 */
export const stepWorker = <Values extends object>(
  work: (values: Values, way: Way) => Generator<Effect, Next, unknown>,
) =>
  function* ({ payload, key }: { payload: Values & { isSave?: boolean }; key?: string }) {
    const { isSave, ...values } = payload;
    const isHere = noteHere();
    let next: Next;
    yield* behindLoader(function* () {
      if (key !== ofAccount && !(yield* call(mayStillSend))) return;
      const end = key === 'editing' ? yield* call(beginCorrection) : undefined;
      const isAnswered = yield* endsOnline(function* () {
        next = yield* work(values as Values, { key, isSave });
      });
      if (!isAnswered) tellTrouble({});
      // Until the review follows, something is missing yet.
      if (end && next?.[0] === (yield* select(getReviewPage))) yield* call(end);
    });
    if (!next || !isHere()) return;
    if (isSave) goToTab('Feed');
    else go(next[0], next[1]);
  };
