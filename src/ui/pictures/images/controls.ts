import { Icon, type IconName } from '../../Icon';
import { tone } from '../../theme';
import { show } from '../Picture';

export const icon = (name: IconName, color: string = tone.ink) => show(Icon, { name, color });

/** What the sign-in page needs as well: nothing but icons, since every start in a browser waits for them. */
export const menu = { menuBlack: icon('menu'), menuWhite: icon('menu', tone.white) };
export const security = { hideEye: icon('eye-off', tone.blue), eye: icon('eye', tone.blue) };
