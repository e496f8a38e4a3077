import { instant } from '@/shared/dates';

/** How far the clock of our services is ahead of the phone's, in milliseconds. */
let lead = 0;

/**
 * Learns from the `Date` of an answer, which was given at some time between the question and now. A clock that fits stays as
 * it is: neither full seconds nor a slow line move a deadline.
 */
export function learnClock(date: string | null, asked: number) {
  const given = Date.parse(date ?? '');
  if (given) lead = Math.max(given - Date.now(), Math.min(lead, given + 1000 - asked));
}

/** What the phone's clock shows at a moment that a service has told; NaN for what is none. */
export const onPhone = (told: unknown) => (typeof told === 'number' ? told : instant(told)) - lead;
