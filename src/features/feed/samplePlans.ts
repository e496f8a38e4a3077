import { recordTap, type Tap, tapEvent } from '@/services/activity';
import type { Id } from '@/services/types';
import { formatMoney } from '@/shared/formats';
import { chartColor } from '@/ui/fund/planChartColors';
import { tone } from '@/ui/theme';

/** The sample plans as the records of visits and taps name them, by number. One without a name isn't recorded. */
export const planKeys: Readonly<Record<number, string>> = {
  1: 'income',
  2: 'balance',
  3: 'growth',
  4: 'active growth',
  5: 'global growth',
};

export const planSection = 'simple advisory section';
export const planScreen = (id: number) => planKeys[id] && `${planKeys[id]} simple advisory`;

type PlanTap = Omit<Tap, 'section' | 'screen'>;

/** An event on the page that was opened with this plan. */
export function planEvent(id: number, event: string, tap: PlanTap) {
  const screen = planScreen(id);
  if (screen) tapEvent(event, { section: planSection, screen, ...tap });
}

/** The same, also for the activity log. */
export function recordPlanTap(id: number, event: string, tap: PlanTap) {
  const screen = planScreen(id);
  if (screen) recordTap({ section: planSection, screen, ...tap }, event);
}

/** The parts of a plan in the colours of its chart, which go by their place. */
export const inPlanColors = <Part extends { ratio: Id }>(parts: readonly Part[] = []) =>
  parts.map((part, place) => ({
    ...part,
    color: chartColor[place] ?? tone.border,
    ratio: formatMoney(part.ratio || 0),
  }));
