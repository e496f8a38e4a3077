import type { Language } from '@/shared/language';
import { textTable } from '@/shared/textTable';

/** Words that number the children of a family. The Thai ones follow a label that ends in "ที่". */
export const mapOrdinalNumbers = textTable({
  first: ['First', 'หนึ่ง'],
  second: ['Second', 'สอง'],
  third: ['Third', 'สาม'],
  fourth: ['Fourth', 'สี่'],
  fifth: ['Fifth', 'ห้า'],
  sixth: ['Sixth', 'หก'],
  seventh: ['Seventh', 'เจ็ด'],
  eighth: ['Eighth', 'แปด'],
  ninth: ['Ninth', 'เก้า'],
  tenth: ['Tenth', 'สิบ'],
  eleventh: ['Eleventh', 'สิบเอ็ด'],
  twelfth: ['Twelfth', 'สิบสอง'],
  thirteenth: ['Thirteenth', 'สิบสาม'],
  fourteenth: ['Fourteenth', 'สิบสี่'],
});

const words = Object.values(mapOrdinalNumbers);

/** The ordinal of a position counted from 0. */
export function getOrdinalNumber(index: unknown, language: Language = 'english') {
  if (typeof index !== 'number') return '';
  return words[index]?.[language] ?? `${index + 1}th`;
}
