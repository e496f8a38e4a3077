import { useState } from 'react';
import type { RouteName } from '@/navigation/pages';
import { startPlan } from '@/services/startPlan';
import type { Fund } from '@/services/types';
import { useFelt } from '../useFelt';

/** Leads from a held fund to a savings plan for it. `waits` while it isn't known yet where that begins. */
export function usePlanStart(fund: Fund, backScreen: RouteName) {
  const [isStarting, setStarting] = useState(false);
  const start = async () => {
    setStarting(true);
    await startPlan(fund, backScreen);
    setStarting(false);
  };
  return { start, waits: useFelt(isStarting) };
}
