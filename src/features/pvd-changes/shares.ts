import type { Id } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { hundredthsIn, type NumberField } from './typedNumber';

/** The fields of the changes. Shares and amounts are compared and summed in whole hundredths. */
export const fields = {
  rate: { characters: 6 },
  split: { characters: 6 },
  /** Of new contributions, while money is moved between the funds. */
  splitOfTransfer: { characters: 6, rewrites: true },
  /** A member's own plan, where the member has one fund, and where there are several. */
  own: { characters: 6, rewrites: true, most: 100 },
  ownOfSeveral: { characters: 6, rewrites: true },
  amount: { characters: 11, dropsZeros: true },
} as const satisfies Record<string, NumberField>;

/** 100 %. */
export const whole = 10_000;

/** What is not yet a number counts as nothing. */
export const sumOf = (texts: readonly string[]) => texts.reduce((sum, text) => sum + (hundredthsIn(text) ?? 0), 0);

/** "1,234.50" */
export const inHundredths = (hundredths: number) => formatMoney(hundredths / 100);

/** "60.00%" */
export const asShare = (share: Id) => `${formatMoney(share)}%`;

const limit = (value?: Id | null) => (value == null || value === '' ? Number.NaN : Number(value));

/** Whether a rate may be chosen. Nobody knows as long as a limit is missing. */
export function isWithin(text: string, { minRate, maxRate }: { minRate?: Id | null; maxRate?: Id | null }) {
  const rate = hundredthsIn(text);
  return rate !== undefined && rate / 100 >= limit(minRate) && rate / 100 <= limit(maxRate);
}

interface AmountLine {
  /** What was typed. */
  amount: string;
  /** What there is to move. */
  totalAmount: Id;
}
export const inBaht = (amount: Id) => Math.round(Number(amount) * 100);

/** Whether a line moves more than there is. All of them count, whichever was typed last. */
export const isTooMuch = (lines: readonly AmountLine[]) =>
  lines.some(({ amount, totalAmount }) => (hundredthsIn(amount) ?? 0) > inBaht(totalAmount));
