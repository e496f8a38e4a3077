import { purchase } from './purchase.ts';
import { sweep } from './sweep.ts';

sweep('kb', purchase('kb'));
