import risk from '@/assets/pictures/risk';
import { Icon } from '../../Icon';
import { tone } from '../../theme';
import { HeaderPicture } from '../HeaderPicture';
import { show } from '../Picture';

/** The levels 1 to 5 are keys, too. */
export const riskQuiz = {
  ...risk,
  quizHeader: show(HeaderPicture, { paper: 'blue' }),
  resultHeader: show(HeaderPicture, { paper: 'deep' }),
  checkIcon: show(Icon, { name: 'tick', color: tone.white }),
  redoQuizIcon: show(Icon, { name: 'refresh', color: tone.blue }),
};
