import type { Id } from '../types';
import { shelf } from './shelf';

/** What makes an order the same as another one: its amount, its account … */
export type Figures = Readonly<Record<string, Id>>;

/** An order that was sent, until its customer knows what came of it. */
export interface Attempt {
  userId: string;
  at: number;
  subject: string;
  figures: Figures;
  /** Numbers of others: what its list held before, and what the customer had been told of. */
  known: string[];
  /** Once it is known to stand. */
  number?: Id;
  /** The service has taken it, without a number: it will show in its list. */
  isTaken?: boolean;
  /** The service has given a reason against it. */
  isAnswered?: boolean;
  /** Numbers of what the customer has taken back since: its own may be among them. */
  takenBack?: string[];
}
export const attempts = shelf<Attempt>('tradeUnderWay');

/** The customer has seen the receipt: whoever orders the same now wants more of it. */
export const receiptSeen = () => void attempts.change((all) => all.filter(({ number }) => number === undefined));

/** What was taken back stands no more, though a list that lags may still say so. */
export const noteTakenBack = (number: Id) =>
  void attempts.change((all) =>
    all.map((each) => ({ ...each, takenBack: [...(each.takenBack ?? []), String(number)] })),
  );

/** Whose order this is, is known: it is none of those that are still looked for, though its list may not tell them apart. */
export const noteOther = (subjects: string, number: Id) =>
  attempts.change((all) =>
    all.map((each) => (each.subject.startsWith(subjects) ? { ...each, known: [...each.known, String(number)] } : each)),
  );
