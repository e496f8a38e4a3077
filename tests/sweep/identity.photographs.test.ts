import { photographs } from './identity.ts';
import { sweep } from './sweep.ts';

sweep('a foreigner photographs their passport', photographs);
