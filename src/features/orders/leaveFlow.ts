import { go, leave } from '@/navigation/go';
import { store } from '@/store';
import { isOpen } from '@/store/slices/navigation';

/**
 * Ends a flow where it began, whatever lies below: the settings, the portfolio, or the page of a fund, which can be told of
 * the news.
 */
export function leaveFlow(toFund = false, news?: { rspEnabled: boolean }) {
  if (toFund && isOpen(store.getState(), 'FundInfo')) go('FundInfo', news);
  else leave({ dismiss: true });
}
