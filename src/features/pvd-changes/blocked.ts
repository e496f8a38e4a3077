import type { Next, RouteName } from '@/navigation/pages';
import type { ChosenTransfer, Leaving } from './transfers';
import { afterChoice, type Choices, type Fund, type PlanChoice, type Way, ways } from './ways';

/** Everything that was chosen before an earlier order was in the way. */
export interface Continuation extends Partial<ChosenTransfer> {
  /** What was chosen about the plan of a fund. */
  message2?: PlanChoice;
  /** What the second step of a transfer is opened with. */
  infoToContinue?: Leaving;
  [chosen: string]: unknown;
}

interface Onward {
  /** The page that met the order: the way back ends there. */
  met: RouteName;
  next?: (chosen: Continuation) => Next | Promise<Next>;
}

const plan = (way: Way, fund: Fund): Onward => ({
  met: ways[way].plan[fund],
  next: ({ message2 = 'Use the current plan', ...split }) => afterChoice(way, fund, message2, split as Choices),
});

/** How a wizard goes on once the order that was in its way is cancelled, by the name under which that was met. */
export const blocked: Readonly<Record<string, Onward>> = {
  [ways.allocation.plan.A]: plan('allocation', 'A'),
  [ways.allocation.plan.B]: plan('allocation', 'B'),
  [ways.transfer.plan.A]: plan('transfer', 'A'),
  [ways.transfer.plan.B]: plan('transfer', 'B'),
  PVD_Change_Investment_Transfer_step_1: { met: 'PVD_Change_Investment_Transfer_step_1' },
  PVD_Change_Investment_Transfer_step_1_inquiryRebalanceAndReallocate_Pending: {
    met: 'PVD_Change_Investment_Transfer_step_1',
    next: ({ infoToContinue }) => ['PVD_Change_Investment_Transfer_step_2', infoToContinue],
  },
  PVD_Change_Investment_Transfer_step_4_contribution_allocation: {
    met: 'PVD_Change_Investment_Transfer_step_4_contribution_allocation',
    next: (chosen) => ['PVD_Change_Investment_Transfer_step_4_specify_proportion', chosen],
  },
};
