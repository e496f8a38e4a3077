import { redeeming } from './held.ts';
import { sweep } from './sweep.ts';

sweep('redeeming', redeeming);
