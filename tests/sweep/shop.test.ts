import { provingAtShop } from './shop.ts';
import { sweep } from './sweep.ts';

sweep('a shop verifies a newcomer', provingAtShop);
