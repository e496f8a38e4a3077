import { asksBank } from './identity.ts';
import { sweep } from './sweep.ts';

sweep('a newcomer asks a bank to vouch for them', asksBank);
