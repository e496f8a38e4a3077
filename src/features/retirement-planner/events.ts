import { activityLog, recordScreen, tapEvent } from '@/services/activity';

export type Section = 'Sunvale' | 'PVD Information' | 'Investment Information';

const screen = 'Retirement Calculator';

/** What is tapped, slid or typed in the planner. No switch of the build holds it back. */
export function plannerEvent(element: string, type: string, section: Section = 'Sunvale', event = 'tap_button') {
  tapEvent(event, { section, screen, element, type, always: true });
  activityLog(event === 'tab_slide' ? 'Sunvale: Sunvale' : `${screen}: ${element}`, '');
}

export const recordStep = (section: Section) => recordScreen(section, screen);
