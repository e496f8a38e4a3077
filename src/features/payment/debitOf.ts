import type { AtsAccount } from '@/services/types';
import type { TextEntry } from '@/shared/language';

/** Which account is debited for an order, and when. */
export const debitOf = ({ BankAccountNo }: AtsAccount, date: string): TextEntry => ({
  english: `(Account Number ${BankAccountNo}\u00a0)\n(Automatic Transfer at ${date})`,
  thai: `(เลขบัญชี ${BankAccountNo})\n(ตัดชำระเงินอัตโนมัติ ${date})`,
});
