import * as banks from './banks';
import { errors } from './errors';
import { fernlink } from './fernlink';
import { generic } from './generic';
import * as icons from './icons';
import { investmentSteps } from './investmentSteps';
import * as orders from './orders';
import { payment } from './payment';
import { riskQuiz } from './riskQuiz';
import { transactionHistory } from './transactionHistory';

export { DefaultImageUri } from '../defaultImage';

/** Every shared picture by area and key, for `Picture`. A page that needs one area imports that area's file alone. */
const images = {
  ...icons,
  ...banks,
  ...orders,
  errors,
  fernlink,
  generic,
  investmentSteps,
  payment,
  riskQuiz,
  transactionHistory,
};

export default images;
