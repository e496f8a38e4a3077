import { purchase } from './purchase.ts';
import { sweep } from './sweep.ts';

sweep('vud', purchase('vud'));
