import { text } from '@/shared/language';
import { connectionError } from '@/shared/texts/errors';
import type { Answer } from './types';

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

/** What the answer to a path holds, and under which key. */
export interface Content {
  holds?: 'list' | 'record' | 'optional';
  under: string;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const hasWords = (value: unknown): boolean =>
  typeof value === 'object' && value !== null
    ? Object.values(value).some(hasWords)
    : typeof value === 'string' && value !== '';
/** Some services put a status of their own into `value`. */
const saysWhy = ({ message, error, errorCode, value }: Failure) =>
  Boolean(message || error || errorCode || Number(value) >= 400);
const withoutNulls = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));

/**
 * Makes an answer what its path promises, so that nobody else has to look for oddities: either the list or the record is
 * there, or the answer says why not. For a list, null and no content (an undefined body) mean that there is none; it may
 * come bare as well. For an optional record, that and 404 mean the same: it is null then. A field of the answer that is null
 * is left out, and so is an entry of a list.
 */
export function madeRight(body: unknown, status: number, { holds, under }: Content): unknown {
  const isRefused = status >= 400;
  // A refusal without a reason would read like an answer. That something isn't there may be one.
  if (isRefused && status !== 404 && !hasWords(body)) return apiErrorRecord();
  if (!holds) {
    if (body === undefined) return { data: {} };
    if (body === null) return isRefused ? {} : apiErrorRecord();
    return isRecord(body) ? withoutNulls(body) : body;
  }
  const { [under]: value, ...others } = isRecord(body) ? body : { [under]: body ?? null };
  const rest = withoutNulls(others);
  if (holds === 'list' && Array.isArray(value)) return { ...rest, [under]: value.filter((entry) => entry !== null) };
  if (holds !== 'list' && isRecord(value)) return { ...rest, [under]: value };
  const isEmpty = status === 404 || (!isRefused && (value ?? null) === null && !saysWhy(rest));
  if (holds === 'optional' && isEmpty) return { [under]: null };
  if (saysWhy(rest)) return rest;
  return holds === 'list' && value === null && !isRefused ? { ...rest, [under]: [] } : { ...rest, ...apiErrorRecord() };
}
