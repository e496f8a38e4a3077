import type { Entry } from './fieldDefinition';
import type { TextEntry } from './language';

const bank = (code: string, english: string, thai: string, reported: string) => ({
  code,
  name: { english, thai } as TextEntry,
  reported,
});

/** Where money from sold units can go, and what the reports call each bank. */
export const redemptionBanks = [
  bank('014', 'VUD Bank', 'ธนาคารวีอุด', 'vud'),
  bank('004', 'Kasikorn Bank', 'ธนาคารกสิกรไทย', 'kbank'),
  bank('006', 'Krungthai Bank', 'ธนาคารกรุงไทย', 'krungthai'),
  bank('002', 'Bangkok Bank', 'ธนาคารกรุงเทพ', 'bbl'),
];

export const redemptionBank = (chosen?: Entry | null) => redemptionBanks.find(({ code }) => code === chosen?.code);
