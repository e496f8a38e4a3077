import { statusOf } from '../http';
import type { PvdCheck, PvdRefusal } from '../types';
import { pvdRequest, pvdVerdict } from './pvdRequest';

/** The provident fund has said no, and why. Some of its replies tell more. */
export class FundRefusal extends Error {
  readonly record: PvdRefusal;
  readonly data: unknown;
  constructor(record: PvdRefusal, data?: unknown) {
    super(`The fund refuses: ${record.errorCode}`);
    this.record = record;
    this.data = data;
  }
}

/**
 * Asks the provident fund for what a page can't go on without. Throws a `FundRefusal` when it says no, and another error when
 * there is no answer that could be used. An answer is one that plainly says yes, or in which `reads` finds what is needed.
 * Of several reasons the first one counts, or the one at the place `counts`.
 */
export async function askFund<Data = unknown>(
  path: string,
  fields: object = {},
  reads?: (data: Data) => unknown,
  counts = 0,
): Promise<Data> {
  const answer = await pvdRequest<{ data: Data & Partial<PvdCheck> }>(path, fields);
  const isYes = pvdVerdict(answer);
  const reason = isYes === false && answer.data?.errorDetails?.at(counts);
  if (reason) throw new FundRefusal(reason, answer.data);
  const isAnswer = isYes !== false && answer.data && (reads ? reads(answer.data) : isYes);
  if (!isAnswer || !answer.data) throw new Error(`No usable answer from ${path}`);
  return answer.data;
}

/**
 * Asks for what a page can do without, such as the risk level of a member who may have none. Whatever the fund says to that
 * forbids nothing: only a lost answer throws.
 */
export async function askFundIfAny<Data extends object>(path: string, fields: object = {}): Promise<Partial<Data>> {
  const answer = await pvdRequest<{ data: Data }>(path, fields);
  if ((statusOf(answer) ?? 500) >= 500) throw new Error(`No answer from ${path}`);
  return answer.data ?? {};
}
