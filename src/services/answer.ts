import { text } from '@/shared/language';
import { connectionError } from '@/shared/texts/errors';
import { asUnfound, completed, type Row, settleFields } from './fields';
import type { Answer } from './types';

export { asUnfound, isUnfound } from './fields';

export const apiErrorRecord = () => ({ error: text(connectionError) });

type Failure = Pick<Answer, 'message' | 'errorCode' | 'errorDetails' | 'value'> & { error?: string };

/** What a service says against something in detail: empty where it says no more than that. */
export const detailsOf = ({ errorDetails }: Pick<Failure, 'errorDetails'>) =>
  (errorDetails ?? []).map(({ errorDesc }) => errorDesc).join('\n');

/** Why a service gave no answer, in one text. */
export const reasonOf = (answer: Failure = {}) =>
  [answer.message ?? ''].flat().join('\n') || detailsOf(answer) || answer.error || text(connectionError);

/** A list that only grows. One that has emptied all of a sudden got lost, and is undefined. */
export const unlessLost = <Row>(rows: Row[] | undefined, known: readonly Row[] = []) =>
  rows?.length || !known.length ? rows : undefined;

/** Some services are friendly beside the data. */
const isFriendly = (message: unknown) => typeof message === 'string' && /^(ok|suc|success|successful)$/i.test(message);
/** Some services put a status of their own into `value`. */
export const saysWhy = ({ message, error, errorCode, value }: Failure) =>
  Boolean((message && !isFriendly(message)) || error || errorCode || Number(value) >= 400);

/** What the answer to a path holds, and under which key. */
export interface Content {
  holds?: 'list' | 'record' | 'optional';
  under: string;
  /** Names and lists without which no page can show it. */
  least?: Row;
  /** This service says by a refusal, `value` 400 with a message, that a list is empty. */
  refusesNone?: boolean;
  /** Who asks has it: that a service knows of none is a failure. */
  isHeld?: boolean;
  /** What it says is passed on to others just as it is written. */
  isVerbatim?: boolean;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const hasWords = (value: unknown): boolean =>
  typeof value === 'object' && value !== null
    ? Object.values(value).some(hasWords)
    : typeof value === 'string' && value !== '';
const withoutNulls = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));

/**
 * Makes an answer what its path promises, so that nobody else has to look for oddities: either the list or the record is
 * there, or the answer says why not. For a list, nothing at all means that there is none, and so does 404; it may come bare
 * as well. For an optional record, that and 404 mean the same: it is null then. A field of the answer that is null is left
 * out, and so is an entry of a list. What pages can't do without is laid under what is missing.
 */
export function madeRight(body: unknown, status: number, content: Content): unknown {
  const answer = arranged(content.isVerbatim ? body : settleFields(body), status, content);
  const isGiven = isRecord(answer) && answer[content.under];
  return content.least && isGiven ? completed(answer, content.least) : answer;
}

function arranged(body: unknown, status: number, { holds, under, refusesNone, isHeld }: Content): unknown {
  const isRefused = status >= 400;
  const isMissing = status === 404;
  // A refusal without a reason would read like an answer. That something isn't there may be one.
  if (isRefused && !isMissing && !hasWords(body)) return apiErrorRecord();
  if (!holds) {
    if (isRefused && (body ?? null) === null) return {};
    if (body === undefined) return { data: {} };
    if (body === null) return apiErrorRecord();
    // A word alone has no place for a status beside it.
    if (typeof body !== 'object') return isRefused ? { message: String(body) } : apiErrorRecord();
    return isRecord(body) ? withoutNulls(body) : body;
  }
  const { [under]: value, ...others } = isRecord(body) ? body : { [under]: body };
  const rest = withoutNulls(others);
  const saysNone = refusesNone && Number(rest.value) === 400 && Boolean(rest.message) && status < 500;
  if (holds === 'list' && ((isMissing && !isHeld) || saysNone)) return { [under]: asUnfound([]) };
  if (holds === 'list' && Array.isArray(value)) return { ...rest, [under]: value.filter((entry) => entry !== null) };
  if (holds !== 'list' && isRecord(value)) return { ...rest, [under]: value };
  const isLeftOut = value === undefined && status !== 204;
  const isEmpty = (isMissing && !isHeld) || (!isRefused && (value ?? null) === null && !saysWhy(rest));
  if (isEmpty && holds === 'optional') return { [under]: null };
  if (isEmpty && holds === 'list') return { ...rest, [under]: isLeftOut ? asUnfound([]) : [] };
  return saysWhy(rest) ? rest : { ...rest, message: undefined, ...apiErrorRecord() };
}
