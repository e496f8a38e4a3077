import type { AtsAccount } from '@/services/types';
import type { TextEntry } from '@/shared/language';

/** Which account is debited for an order, and when: see `transferDate`. */
export const debitOf = ({ BankAccountNo }: AtsAccount, date: string): TextEntry => ({
  english: `(Account Number ${BankAccountNo}\u00a0)\n(Automatic Transfer ${date ? `at ${date}` : 'on the next business day'})`,
  thai: `(เลขบัญชี ${BankAccountNo})\n(ตัดชำระเงินอัตโนมัติ${date ? ` ${date}` : 'ในวันทำการถัดไป'})`,
});
