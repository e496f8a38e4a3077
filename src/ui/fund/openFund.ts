import { go } from '@/navigation/go';
import type { Fund } from '@/services/types';
import { store } from '@/store';

/** Opens the page of a fund, which knows what the cart holds of it. */
export function openFund(fund: Fund) {
  const item = store.getState().dashboardReducer.selectedFunds.find(({ fund_no }) => fund_no === fund.fund_no);
  go('FundInfo', { fund, isSelected: Boolean(item), amount: item?.amount ?? 0 });
}
