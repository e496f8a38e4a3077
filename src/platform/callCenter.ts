import { config } from './config';
import { links } from './links';

/** Opens the phone's dialler with the number of the call centre. Nothing is dialled before the customer does it. */
export const callCenter = () => void links.open(`tel:${config.CALL_CENTER.replace(/[^\d+]/g, '')}`);
