import type { Fund } from '@/services/types';
import { isRecommended, type ReturnField } from '@/store/fundOrder';
import { useAppSelector } from '@/store/hooks';
import { isFund } from '@/store/slices/dashboard';
import { FundCard } from '@/ui/fund/FundCard';
import { openFund } from '@/ui/fund/openFund';
import { recordCard } from './FundListTaps';

function openListed(fund: Fund) {
  recordCard(fund);
  openFund(fund);
}

/** A change of the cart draws only the card that it concerns. */
function useCartMarks({ fund_no: no }: Fund) {
  const isIt = isFund(no);
  return {
    chosen: useAppSelector(({ dashboardReducer }) =>
      dashboardReducer.selectedFunds.some(({ fund_no }) => isIt(fund_no)),
    ),
    busy: useAppSelector(({ dashboardReducer }) => dashboardReducer.cartLoading.some(isIt)),
  };
}

/** A fund of the list, with its return of the period where the list has one. */
export const FundListItem = ({ fund, period }: { fund: Fund; period?: ReturnField }) => (
  <FundCard fund={fund} period={period} zero="+0%" {...useCartMarks(fund)} onPress={openListed} />
);

/** A fund that was found. Here a recommendation takes the place of the return. */
export const FoundFund = ({ fund, term }: { fund: Fund; term: string }) => (
  <FundCard
    fund={fund}
    period={isRecommended(fund) ? undefined : 'return03y'}
    sign=""
    mark={term}
    {...useCartMarks(fund)}
    onPress={openFund}
  />
);
