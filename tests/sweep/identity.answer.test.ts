import { bankAnswers } from './identity.ts';
import { sweep } from './sweep.ts';

sweep('a bank vouches for its customer', bankAnswers);
