import defaultFund from '@/assets/photos/default-fund.jpg';
import userBlack from '@/assets/photos/user-black.png';
import userBlue from '@/assets/photos/user-blue.png';
import userWhite from '@/assets/photos/user-white.png';
import watermarkFile from '@/assets/photos/watermark.png';
import { Colors, tone } from '../../theme';
import { Flag } from '../Flag';
import { Photo } from '../Photo';
import { show } from '../Picture';
import { icon, menu } from './controls';

export { security } from './controls';

/** The areas that hold icons and files only; any page may load them. Areas with drawings have files of their own. */
export const arrows = { down: icon('down'), right: icon('right', tone.blue) };
export const biometrics = { face: icon('face'), touch: icon('finger') };
export const topPanel = {
  ...menu,
  userImageNoneBlack: show(Photo, { source: userBlack }),
  userImageNoneWhite: show(Photo, { source: userWhite }),
  userImageBlue: show(Photo, { source: userBlue }),
  cartWhite: icon('cart', tone.white),
  cartBlack: icon('cart'),
  bell: icon('bell'),
};
export const resetPassword = { resendOTP: icon('refresh', tone.white) };
export const faq = { search: icon('search'), close: icon('x') };
/** A tab that is open has the key with "White": the blue icon. */
export const mainTabBar = {
  feed: icon('home', Colors.black10),
  feedWhite: icon('home', tone.blue),
  funds: icon('trend', Colors.black10),
  fundsWhite: icon('trend', tone.blue),
  dashboard: icon('pie', Colors.black10),
  dashboardWhite: icon('pie', tone.blue),
  cart: icon('cart', Colors.black10),
  cartWhite: icon('cart', tone.blue),
  menu: icon('menu', Colors.black10),
  menuWhite: icon('menu', tone.blue),
};
export const fundInfo = { cartWhite: mainTabBar.cartWhite, menuWhite: topPanel.menuWhite };
export const funds = {
  slider: icon('sliders'),
  document: icon('paper', tone.blue),
  defaultImage: show(Photo, { source: defaultFund, ratio: 390 / 235 }),
  indicatorOn: icon('ring-on', tone.blue),
  indicatorOff: icon('ring', tone.border),
  rsp: icon('repeat', tone.blue),
  userInCircle: icon('user-ring', tone.blue),
  cycleDollar: icon('baht', tone.blue),
};
export const alert = { tickWhite: icon('tick', tone.white) };
export const privacy_policy = { shield: icon('shield-tick', tone.blue) };
export const settings = {
  payments: icon('card'),
  faq: icon('help'),
  contact: icon('headset'),
  feedback: icon('chat'),
  history: icon('history'),
  about: icon('info'),
  settings: icon('gear'),
  language: icon('globe'),
  engFlag: show(Flag, { of: 'en' }),
  thaiFlag: show(Flag, { of: 'th' }),
  creditCard: icon('card'),
  new_camera: icon('camera', tone.white),
};
export const icons = {
  arrow_back: icon('left', tone.white),
  radio_active: icon('ring-on', tone.blue),
  radio_inactive: icon('ring', tone.border),
};
export const watermark = show(Photo, { source: watermarkFile, ratio: 1504 / 712 });
