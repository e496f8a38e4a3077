import { back, goToTab } from '@/navigation/go';
import type { Id, RateSchedule } from '@/services/types';

/** Where the history was opened from, and what the page of the rate needs to open again. */
export interface Origin {
  fromPage: string;
  otherData: RateSchedule;
}

/** After a change there is no page to go back to. */
export const leaveHistory = (fromPage?: string) =>
  fromPage === 'PVD_deposit_rate' ? () => goToTab('Portfolio') : back;

export const inPercent = (rate?: Id) => `${rate || '0.00'}%`;
