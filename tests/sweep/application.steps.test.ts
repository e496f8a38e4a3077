import { fillingIn } from './application.ts';
import { sweep } from './sweep.ts';

sweep('an application is filled in', fillingIn);
