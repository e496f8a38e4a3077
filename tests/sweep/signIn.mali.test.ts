import { signingIn } from './signIn.ts';
import { sweep } from './sweep.ts';

sweep('mali', signingIn('mali'), [0, 3]);
