import { handingIn } from './application.ts';
import { sweep } from './sweep.ts';

sweep('an application is handed in', handingIn);
