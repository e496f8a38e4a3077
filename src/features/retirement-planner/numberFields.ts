import { formatMoney } from '@/shared/formats';
import type { TextEntry } from '@/shared/language';

/** What a field takes. Outside the range it is in error; a number that is no answer at all leaves "0.00" behind. */
export interface NumberRule {
  least: number;
  most: number;
  message: TextEntry;
  /** Of a percentage: so many digits have no room. Amounts end with their range. */
  width?: number;
}

/** One field of a step, as it shows. */
export interface RetirementNumberField {
  text: string;
  wrong: boolean;
}

const largest = 10_000_000_000;

const between = (least: number, most: number): NumberRule => {
  const [from, to] = [formatMoney(least), formatMoney(most)];
  return {
    least,
    most,
    width: most === 100 ? 4 : 3,
    message: { english: `Please fill in between ${from}% - ${to}%`, thai: `โปรดระบุจำนวน ${from}% - ${to}%` },
  };
};

export const rules = {
  amount: {
    least: 0,
    most: largest,
    message: { english: 'Please fill in the correct amount', thai: 'โปรดระบุจำนวนให้ถูกต้อง' },
  },
  salary: {
    least: 1,
    most: largest,
    message: { english: 'Please fill in from 1.00', thai: 'โปรดระบุจำนวนตั้งแต่ 1.00' },
  },
  socialSecurity: {
    least: 0,
    most: 7500,
    message: { english: 'Please fill in from 1.00 - 7,500.00', thai: 'โปรดระบุจำนวนตั้งแต่ 1.00 - 7,500.00' },
  },
  increase: between(0, 10),
  inflation: between(1, 10),
  contribution: between(0, 15),
  yield: between(0, 100),
} as const satisfies Record<string, NumberRule>;

/** What typing leaves in a field: a second point takes the place of the first, and a third decimal finds no room. */
export function cleanDecimalInput(typed: string) {
  if (typed === '.' || typed === '-') return '';
  const text = typed.split('.').length > 2 ? typed.replace('.', '') : typed;
  const isLong = typed.includes('.') && text.length - text.lastIndexOf('.') > 3;
  return isLong ? text.slice(0, text.indexOf('.') + 3) : text;
}

/** The number of a text: digits with at most one point. Nothing counts as 0. */
export const numberIn = (text: string) => (/^\d*\.?\d*$/.test(text) ? Number(text || 0) : Number.NaN);

/** "5" becomes "5.00", "12." and "1,234.5" get what they lack. */
export const addDecimalDigi = (text: string) => formatMoney(numberIn(text.replaceAll(',', '')) || 0);

/** What a field shows once it is left with a text, and whether that was within its range. */
export function commitNumberField({ least, most, width }: NumberRule, text: string): RetirementNumberField {
  const value = numberIn(text);
  const fits = width ? value < 10 ** (width - 1) - 0.5 : value <= most;
  return { text: addDecimalDigi(fits ? text : ''), wrong: !(value >= least && value <= most) };
}
