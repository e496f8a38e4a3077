import torvikLogo from '@/assets/pictures/wordmark';
import { Icon } from '../../Icon';
import { tone } from '../../theme';
import { show } from '../Picture';

export const generic = { torvikLogo, toolTipWhite: show(Icon, { name: 'tip', color: tone.white }) };
