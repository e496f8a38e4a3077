import { go } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { store } from '@/store';
import { isFund } from '@/store/slices/dashboard';

/** Opens the page of a fund, which knows what the cart holds of it. */
export function openFund(fund: Fund) {
  const isIt = isFund(fund.fund_no);
  const item = store.getState().dashboardReducer.selectedFunds.find(({ fund_no }) => isIt(fund_no));
  go('FundInfo', { fund, isSelected: Boolean(item), amount: item?.amount ?? 0 });
}
