import { useState } from 'react';
import { firstCalculation } from '@/services/retirementPlan';
import { store } from '@/store';

/** What the fields of a step show first: the last plan as it stood when the page opened. */
export const useLastPlan = () => useState(() => store.getState().feedReducer.lastMemberCAL || firstCalculation(''))[0];
