import { switching } from './held.ts';
import { sweep } from './sweep.ts';

sweep('switching', switching);
