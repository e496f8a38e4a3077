/*
 * Takes the quantity of a switch in units, not in baht.
 */
import { switchStep } from './amount';

export default switchStep(true);
