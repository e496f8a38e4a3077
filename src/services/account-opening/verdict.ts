import { saysWhy } from '../answer';
import { isYes, outcomeOf } from '../outcome';
import type { Answer } from '../types';

/**
 * What has become of something that a service takes without a word. Words are a no, whatever the status of the answer, unless
 * they come with a plain yes.
 */
export const verdictOf = (answer: object) =>
  outcomeOf(
    answer,
    (said: Answer<{ success?: unknown }>) => isYes(said.data?.success) || Number(said.value) < 400 || !saysWhy(said),
  );
