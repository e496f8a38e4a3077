import { outcomeOf } from '@/services/outcome';
import { shelf } from '@/services/shelf';
import type { Answer, Id } from '@/services/types';
import { call, select, wait, whileOnline } from './effects';

/** What makes an order the same as another one: its amount, its account … */
export type Figures = Readonly<Record<string, Id>>;

/** An order that is to go out once, and how it is found again. */
export interface Placing<Row, Reply extends Answer> {
  /** What it does with which fund: whoever gives up an attempt and tries again means the same subject. */
  subject: string;
  figures: Figures;
  /** Where it shows once it stands. Undefined when that can't be read. */
  list: () => Generator<unknown, readonly Row[] | undefined>;
  numberOf: (row: Row) => Id;
  /** Whether a row may be an order with these figures. */
  fits: (row: Row, figures: Figures) => boolean;
  send: () => Generator<unknown, Reply>;
  /** The number that the service gives to an order that stands. */
  numberIn: (answer: Reply) => Id | undefined;
  /** Whether the service plainly says no. */
  isRefused?: (answer: Reply) => boolean;
}

/**
 * `stands`: there is one such order, whatever became of the answers. `earlier`: an attempt of before has arrived after all,
 * with other figures, and nothing went out now. `none`: there is no order, and no reason against another try. `unknown`:
 * nobody can say.
 */
export type Placed<Reply> =
  { is: 'stands' | 'earlier'; number: Id } | { is: 'refused'; answer: Reply } | { is: 'none' | 'unknown' };

/** An attempt whose outcome is not known yet. */
interface Sent {
  userId: string;
  at: number;
  subject: string;
  figures: Figures;
  /** Numbers of what its list held before. */
  known: string[];
}
const attempts = shelf<Sent>('tradeUnderWay');

/** What hasn't reached the service by then never will. */
const latestArrival = 15 * 60_000;
/** How long the service may take to answer. */
const patience = 30_000;
/** When this app has sent its orders. Any other note is that of another tab, or of before a restart. */
const sentHere = new Set<number>();

const isEqual = (one: Figures, other: Figures) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Sends an order once. Only its number means that it stands, and only plain words that it is refused: after any other answer
 * its list tells, which has to be known before. The phone notes each attempt until its outcome is known, since an order can
 * arrive late: the next try looks for it first.
 */
export function* place<Row, Reply extends Answer>(order: Placing<Row, Reply>): Generator<unknown, Placed<Reply>> {
  const { subject, figures, list, numberOf } = order;
  const userId = yield* select(({ auth }) => auth.id);
  const isSame = (each: Sent) => each.userId === userId && each.subject === subject;
  const isRecent = ({ at }: Sent) => Date.now() - at < latestArrival;
  const others = (all: Sent[]) => all.filter((each) => !isSame(each) && isRecent(each));
  const find = (rows: readonly Row[], sent: Sent) => {
    const found = rows.find((row) => !sent.known.includes(String(numberOf(row))) && order.fits(row, sent.figures));
    return found && numberOf(found);
  };

  const before = yield* whileOnline(list);
  if (!before) return { is: 'none' };
  const earlier = (yield* call(attempts.read)).find((each) => isSame(each) && isRecent(each));
  const arrived = earlier && find(before, earlier);
  if (arrived) {
    yield* call(attempts.change, others);
    return { is: isEqual(earlier.figures, figures) ? 'stands' : 'earlier', number: arrived };
  }
  // It may still be on its way.
  if (earlier && !sentHere.has(earlier.at) && Date.now() - earlier.at < patience) {
    yield* wait(3000);
    return yield* place(order);
  }

  const sent: Sent = { userId, at: Date.now(), subject, figures, known: before.map((row) => String(numberOf(row))) };
  sentHere.add(sent.at);
  yield* call(attempts.change, (all) => [...others(all), sent]);
  const answer = yield* call(order.send);
  const number = order.numberIn(answer);
  const isRefused = order.isRefused ?? ((reply: Reply) => outcomeOf(reply, order.numberIn) === 'refused');
  if (number === undefined && !isRefused(answer)) {
    const after = yield* whileOnline(list);
    const found = after && find(after, sent);
    if (!found) return { is: after ? 'none' : 'unknown' };
    yield* call(attempts.change, others);
    return { is: 'stands', number: found };
  }
  yield* call(attempts.change, others);
  return number === undefined ? { is: 'refused', answer } : { is: 'stands', number };
}
