import { purchase } from './purchase.ts';
import { sweep } from './sweep.ts';

sweep('ats', purchase('ats'));
