import { go } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { useAppSelector, useLanguage } from '@/store/hooks';

/** Leads to the amount for more of the fund, with the accounts that it can be bought for. */
export function useFundBuying(fund: Fund) {
  const selectedLanguage = useLanguage();
  const accounts = useAppSelector((state) => state.atsReducer.atsList);
  const unitholderId = useAppSelector((state) => state.profileReducer.unitholderId);
  const fromWebPlatform = useAppSelector((state) => state.fernlinkReducer.userDetails_Fernlink !== null);
  const riskLevel = useAppSelector((state) => state.reducerRiskQuiz.result);
  return () => {
    const known = accounts.flatMap((account) => account.UnitholderId ?? []);
    // Without direct debit there is no such list, but the customer still has an account.
    const unitholder = [...new Set(known.length ? known : [unitholderId])];
    go('SpecifyAmount', {
      selectedLanguage,
      fund,
      title: fund.fund_name,
      category: fund.fund_category,
      riskLevel,
      ...(fromWebPlatform ? { unitholder: unitholderId } : { unitholder, items: { holderID: unitholder[0] } }),
    });
  };
}
