import type { Entry } from '@/shared/fieldDefinition';
import { isSameBank } from '@/shared/isSameBank';
import { redemptionBank } from '@/shared/redemptionBanks';
import { useAppSelector, useText } from '@/store/hooks';

/** What the bank of an account is called. It may be one that nobody can choose here any more: the service names that. */
export function useBankName() {
  const t = useText();
  const banks = useAppSelector(({ editReducer }) => editReducer.banks);
  return (bank?: Entry | null) => {
    const own = redemptionBank(bank)?.name;
    return own ? t(own) : banks.find(({ code }) => isSameBank(code, bank?.code))?.name || bank?.value;
  };
}
