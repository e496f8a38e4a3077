import { changing } from './credentials.ts';
import { sweep } from './sweep.ts';

sweep('another password', changing('password'));
sweep('another number', changing('mobile'));
sweep('another address', changing('email'));
