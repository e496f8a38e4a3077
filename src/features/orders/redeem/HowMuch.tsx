/*
 * Takes the quantity of a redemption in baht, not in units.
 */
import { redemptionStep } from './amount';

export default redemptionStep(false);
