import { signingIn } from './signIn.ts';
import { sweep } from './sweep.ts';

sweep('ploy', signingIn('ploy'), [1, 3]);
