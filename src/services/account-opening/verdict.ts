import { saysWhy } from '../answer';
import { isYes, outcomeOf } from '../outcome';
import type { Answer } from '../types';

/** What has become of something that a service takes without a word. A `value` from 400 on is a no, whatever the status. */
export const verdictOf = (answer: object) => outcomeOf(answer, ({ value }: Answer) => !(Number(value) >= 400));

/** Words without a plain yes beside them may thank for it, or say why not. */
export const isUnclear = (answer: Answer<unknown>) =>
  saysWhy(answer) && !isYes((answer.data as { success?: unknown } | null)?.success) && !(Number(answer.value) < 400);
