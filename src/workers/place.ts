import { isUnfound } from '@/services/answer';
import { type Attempt, attempts, type Figures } from '@/services/orders/orderAttempts';
import { latestArrival } from '@/services/orders/shelf';
import { givesReason, type Outcome, outcomeOf } from '@/services/outcome';
import type { Answer, Id } from '@/services/types';
import { forAnswer } from '@/shared/within';
import { call, select, wait, whileOnline } from './effects';

/** An order that is to go out once, and how it is found again. */
export interface Placing<Row, Reply extends Answer> {
  /** What it does with which fund: whoever gives up an attempt and tries again means the same subject. */
  subject: string;
  figures: Figures;
  /** Its service takes others while one waits: whoever orders another subject in place of a lost one hears of that first. */
  takesSeveral?: boolean;
  /** Where it shows, among others. Undefined when that can't be read. */
  list: () => Generator<unknown, readonly Row[] | undefined>;
  /** It asks once more before it comes empty: then there is nothing. */
  knowsNone?: boolean;
  numberOf: (row: Row) => Id;
  /** Whether a row is of this kind, and was neither cancelled nor refused. */
  stands: (row: Row) => boolean;
  /** Whether it was refused after it had arrived, where the list tells that. */
  isRefused?: (row: Row) => boolean;
  /** Whether a row may be what was sent then. */
  fits: (row: Row, sent: Attempt) => boolean;
  send: () => Generator<unknown, Reply>;
  /** The number that the service gives to an order that stands. */
  numberIn: (answer: Reply) => Id | undefined;
  /** How a service with words of its own says yes and no. */
  judge?: (answer: Reply) => Outcome;
}

/**
 * `stands`: there is one such order, whatever became of the answers. `found`: the same was ordered before, unknown to the
 * customer, and nothing went out now. `earlier`: so was another order, which this one may have been meant to replace. `none`:
 * there is no order, and no reason against another try. `unknown`: nobody can say. An order that is there comes with the answer
 * that told so, or its row.
 */
export type Placed<Reply, Row = unknown> =
  | { is: 'stands'; number: Id; answer?: Reply; row?: Row }
  | { is: 'found'; number: Id; row: Row }
  | { is: 'earlier'; number: Id }
  | { is: 'refused'; answer: Reply }
  | { is: 'none' | 'unknown' };

/** How far a list may lag behind an order. */
const lag = 5000;
/** When this app has sent its orders. Any other note is that of another tab, or of before a restart. */
const sentHere = new Set<number>();
/**
 * Numbers of the orders that this app has told of, by their kind: two services may give the same ones. In a list that lags,
 * one of them may look newer than what was sent later.
 */
const toldHere = new Map<string, string[]>();
/** A subject without its fund. */
const kindOf = (subject: string) => subject.slice(0, subject.lastIndexOf(' '));

/** Looks for what was sent after a lost answer. Lists may lag: whoever sees no trace of it yet looks once more. */
export function* lookTwice<Seen>(look: () => Generator<unknown, Seen>, isBehind: (seen: Seen) => boolean) {
  const seen = yield* call(look);
  if (!isBehind(seen)) return seen;
  yield* wait(lag);
  return yield* call(look);
}

const isEqual = (one: Figures, other: Figures) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Sends an order once. Only its number means that it stands, and only a plain no that it is refused: after any other answer
 * its list tells, which has to be known before. It may lag: unless there is a reason against the order, it is asked once more
 * for one that it doesn't show. Reasons without a plain no count once the order isn't there. The phone notes each attempt until
 * its receipt has been seen, since an order can arrive late, and an app can end early: the next try looks for it first.
 */
export function* place<Row, Reply extends Answer>(order: Placing<Row, Reply>): Generator<unknown, Placed<Reply, Row>> {
  const { subject, figures, list, numberOf } = order;
  const toldBefore = () => toldHere.get(kindOf(subject)) ?? [];
  const userId = yield* select(({ auth }) => auth.id);
  const isMine = (each: Attempt) => each.userId === userId;
  const isRecent = ({ at }: Attempt) => Date.now() - at < latestArrival;
  /** All notes but that of one subject. */
  const others = (all: Attempt[], one = subject) =>
    all.filter((each) => isRecent(each) && !(isMine(each) && each.subject === one));
  const isIt = (row: Row, sent: Attempt) =>
    sent.number === undefined
      ? !sent.known.includes(String(numberOf(row))) && order.fits(row, sent)
      : String(numberOf(row)) === String(sent.number);
  const find = (rows: readonly Row[], sent: Attempt, is = order.stands) =>
    rows.find((row) => is(row) && isIt(row, sent) && !sent.takenBack?.includes(String(numberOf(row))));
  /** Until the receipt has been seen. */
  function* note(attempt: Attempt) {
    if (attempt.number !== undefined) toldHere.set(kindOf(subject), [...toldBefore(), String(attempt.number)]);
    yield* call(attempts.change, (all) => [...others(all), attempt]);
  }

  const before = yield* whileOnline(list);
  const mine = (yield* call(attempts.read)).filter((each) => isMine(each) && isRecent(each));
  const earlier = mine.find((each) => each.subject === subject);
  const open = earlier?.number === undefined ? earlier : undefined;
  if (!before) return { is: open && !open.isAnswered ? 'unknown' : 'none' };
  // Whoever has read that an order wasn't placed may want another one now, or something else instead.
  const isLookedFor = (each: Attempt) => each === earlier || (order.takesSeveral && each.number === undefined);
  for (const attempt of mine.filter(isLookedFor)) {
    const row = find(before, attempt);
    if (!row) continue;
    const number = numberOf(row);
    const isWanted = attempt === earlier && isEqual(attempt.figures, figures);
    if (isWanted) yield* note({ ...attempt, number });
    else yield* call(attempts.change, (all) => others(all, attempt.subject));
    return isWanted ? { is: 'found', number, row } : { is: 'earlier', number };
  }
  // One from the future was sent before the clock was put back.
  const age = Math.abs(Date.now() - (open?.at ?? 0));
  // What was taken will show yet. That there is no record of orders proves nothing while one may still arrive.
  const isAwaited = open?.isTaken
    ? !before.some((row) => isIt(row, open))
    : open && !open.isAnswered && isUnfound(before);
  if (isAwaited && age < latestArrival) return { is: 'unknown' };
  // It may still be on its way.
  if (open && !sentHere.has(open.at) && age < forAnswer) {
    yield* wait(3000);
    return yield* place(order);
  }

  const known = [...toldBefore(), ...before.map((row) => String(numberOf(row)))];
  const sent: Attempt = { userId, at: Date.now(), subject, figures, known };
  sentHere.add(sent.at);
  yield* note(sent);
  const answer = yield* call(order.send);
  const outcome = order.judge?.(answer) ?? outcomeOf(answer, order.numberIn);
  const told = order.numberIn(answer) || undefined;
  if (outcome === 'refused' && !told) {
    yield* call(attempts.change, others);
    return { is: 'refused', answer };
  }
  const isTaken = outcome === 'saved';
  if (isTaken) yield* note({ ...sent, number: told, isTaken });
  if (isTaken && told !== undefined) return { is: 'stands', number: told, answer };
  const isRefused = (rows: readonly Row[]) => Boolean(order.isRefused && find(rows, sent, order.isRefused));
  const isBehind = (rows?: readonly Row[]) =>
    rows !== undefined && !find(rows, sent) && !isRefused(rows) && !givesReason(answer);
  const after = yield* whileOnline(() => lookTwice(list, isBehind));
  const row = after && find(after, sent);
  if (row) {
    yield* note({ ...sent, number: numberOf(row) });
    return { is: 'stands', number: numberOf(row), row };
  }
  if (after && isRefused(after)) {
    yield* call(attempts.change, others);
    return { is: 'refused', answer };
  }
  // Orders don't vanish: a list that lacks some of before says nothing. Nor does an empty one.
  if (isTaken || !after || after.length < before.length) return { is: 'unknown' };
  if (givesReason(answer)) {
    yield* note({ ...sent, isAnswered: true });
    return { is: 'refused', answer };
  }
  return { is: (after.length || order.knowsNone) && !isUnfound(after) ? 'none' : 'unknown' };
}
