import { toppingUp } from './held.ts';
import { sweep } from './sweep.ts';

sweep('toppingUp', toppingUp);
