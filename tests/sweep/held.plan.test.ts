import { saving } from './held.ts';
import { sweep } from './sweep.ts';

sweep('saving', saving);
