import type { TextEntry } from '@/shared/language';
import type { TaxResidence } from '@/shared/taxRecord';
import { textTable } from '@/shared/textTable';

/** Why somebody has no number. The second reason is told in their own words. */
export const noNumberReasons = textTable({
  1: [
    'The jurisdiction where the account\nholder is a tax resident does not issues\nTINs to its residents.',
    'ประเทศที่ผู้ถือบัญชีมีถิ่นที่อยู่ทางภาษี\nไม่ได้ออกเลขประจําตัวผู้เสียภาษีให้กับผู้อาศัย\nอยู่ในประเทศนั้น',
  ],
  2: [
    'The Account Holder is otherwise unable\nto obtain a TIN.\u200b',
    'ผู้ถือบัญชียังไม่ได้รับเลขประจําตัวผู้เสียภาษีที่\nออกโดยประเทศนั้น',
  ],
  3: ['TIN is not required.\u200b', 'ไม่จำเป็นต้องให้หรือเปิดเผยเลขประจําตัว\nผู้เสียภาษี'],
});
export type Reason = keyof typeof noNumberReasons;
export const reasons: readonly Reason[] = [1, 2, 3];

/** A residence while it is being filled in. */
export interface TaxEntry {
  /** As in "TH". */
  country: string;
  hasNumber?: boolean;
  number: string;
  reason?: Reason;
  explanation: string;
}
export const noEntry: TaxEntry = { country: '', number: '', explanation: '' };

export const withoutBlanks = (number: string) => number.replace(/\s/g, '');
/** The same rule for every country. */
export const isTaxNumber = (number: string) => /^[A-Za-z0-9]+$/.test(withoutBlanks(number));

type Translate = (text: TextEntry) => string;
const described = (reason: Reason, t: Translate) => t(noNumberReasons[reason]).replaceAll('\n', '');

export function isComplete({ country, hasNumber, number, reason, explanation }: TaxEntry) {
  if (!country || hasNumber === undefined) return false;
  if (hasNumber) return isTaxNumber(number);
  return reason === 2 ? explanation.trim() !== '' : reason !== undefined;
}

/** The words of a reason in another language count as the customer's own. */
export function entryOf(residence: TaxResidence, t: Translate): TaxEntry {
  const { CRS_Tax_Country: country, CRS_TIN: number, CRS_No_TIN_Reason, CRS_No_TIN_Desc } = residence;
  const entry = { ...noEntry, country, number };
  if (CRS_No_TIN_Reason === 'A') return { ...entry, hasNumber: true };
  const reason = reasons.find((each) => described(each, t) === CRS_No_TIN_Desc);
  return { ...entry, hasNumber: false, reason: reason ?? 2, explanation: reason ? '' : CRS_No_TIN_Desc };
}

export function residenceOf({ country, hasNumber, number, reason, explanation }: TaxEntry, t: Translate): TaxResidence {
  const why = reason === 2 ? explanation.trim() : reason ? described(reason, t) : '';
  return {
    CRS_Tax_Country: country,
    CRS_TIN: hasNumber ? withoutBlanks(number) : '',
    CRS_No_TIN_Reason: hasNumber ? 'A' : 'B',
    CRS_No_TIN_Desc: hasNumber ? '' : why,
  };
}
