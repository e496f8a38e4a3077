/*
 * Adds the names `step4_completed` and `verifyDocument` for pictures already in the set, plus a
 * white icon.
 */
import steps from '@/assets/pictures/steps';
import { Icon } from '../../Icon';
import { tone } from '../../theme';
import { show } from '../Picture';

export const investmentSteps = {
  ...steps,
  step4_completed: steps.step4,
  verifyDocument: steps.step3_foreign,
  info: show(Icon, { name: 'info', color: tone.white }),
};
