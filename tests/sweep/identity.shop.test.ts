import { atShop } from './identity.ts';
import { sweep } from './sweep.ts';

sweep('a shop verifies a newcomer', atShop);
