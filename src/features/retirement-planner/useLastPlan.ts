import { useState } from 'react';
import { firstCalculation, inputOf } from '@/services/retirementPlan';
import type { RetirementCalculationInput } from '@/services/types';
import { store } from '@/store';

/** The plan that a step changes: the one it was given, else the last one as it stood when the page opened. */
export const useLastPlan = (given?: RetirementCalculationInput) =>
  useState(() => given ?? inputOf(store.getState().feedReducer.lastMemberCAL || firstCalculation('')))[0];
