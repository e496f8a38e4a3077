import { recordScreen, recordTap, type Tap } from '@/services/activity';

const section = 'kyc flow';

/** What the reports hear of one page of the account opening. */
export const recordsOf = (screen: string) => ({
  opened: () => recordScreen(section, screen),
  tapped: (element: string, more: Partial<Tap> = {}) => recordTap({ section, screen, element, ...more }),
  left: () => recordTap({ section, screen, element: 'icon chevron left', type: 'icon' }),
});
