import { registering } from './held.ts';
import { sweep } from './sweep.ts';

sweep('registering', registering);
