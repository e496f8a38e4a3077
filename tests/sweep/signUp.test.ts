import { signingUp } from './signUp.ts';
import { sweep } from './sweep.ts';

sweep('a stranger signs up', signingUp);
