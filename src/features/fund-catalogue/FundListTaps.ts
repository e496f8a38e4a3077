/*
 * Turns taps on the tabs and cards of the fund list into activity events. Modes and periods arrive
 * as numbers counted from 1 and are sent as names; a fund is first given a status, which decides
 * whether its tap is sent at all.
 */
import { tapEvent } from '@/services/activity';
import type { Fund } from '@/services/types';
import { isRecommended } from '@/store/fundOrder';

const page = { section: 'fund section', screen: 'fund listing' };

const modes = ['all', 'recommend', 'fund classified by risk level'];
const periods = ['ytd', '1y', '3y', '5y', 'since inception'];

const recordTab = (element = '', tab_name: string) =>
  tapEvent('tap_tab', { ...page, element, type: 'tab', more: { tab_name } });
/**
 * Counted from 1: mode 3 reads modes[2]. A number outside the list sends an empty element.
 */
export const recordMode = (mode: number) => recordTab(modes[mode - 1], 'fund list type');
export const recordPeriod = (period: number) => recordTab(periods[period - 1], 'past performance');

/** Nothing is recorded of a fund that is neither special nor known to be ordinary. */
function statusOf({ ipo_status, recommend, ...fund }: Fund) {
  const recommended = isRecommended({ ...fund, recommend });
  // The status 1 goes first, so a fund that is also recommended becomes 'ipo recommend' and not
  // just 'recommend'.
  if (ipo_status === 1) return recommended ? 'ipo recommend' : 'ipo';
  if (recommended) return 'recommend';
  return ipo_status == null && Number(recommend) === 0 ? 'default' : undefined;
}
export function recordCard(fund: Fund) {
  const status = statusOf(fund);
  if (status) tapEvent('tap_card', { ...page, element: fund.FundCode ?? '', type: 'fund card', status });
}
