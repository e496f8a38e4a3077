/*
 * Groups header pictures and an icon for two kinds of order.
 */
import { Icon } from '../../Icon';
import { tone } from '../../theme';
import { HeaderPicture } from '../HeaderPicture';
import { show } from '../Picture';

/**
 * Both groups below use this one, so a change of paper shows in both.
 */
const done = show(HeaderPicture, { paper: 'blue' });

/** The savings plan and the direct debit. */
export const rsp = { cancelRSPBackGround: show(HeaderPicture, { paper: 'deep' }), completeRSPBackground: done };
export const ats = { finishATSBackGround: done, setRSPButton: show(Icon, { name: 'repeat', color: tone.white }) };
