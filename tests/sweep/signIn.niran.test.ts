import { signingIn } from './signIn.ts';
import { sweep } from './sweep.ts';

sweep('niran', signingIn('niran'), [2, 3]);
