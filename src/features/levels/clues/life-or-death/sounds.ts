import { dialogue, soundBank } from '../../../../sound';
import { effects } from '../../../../sound/effects';
import { AT_HOME, IN_THE_CELLAR, THE_GAME } from './lines';

export const sounds = soundBank({
  进入场景一最开始播一次: effects.shatter,
  ...dialogue(['woman', 'man'], [AT_HOME, IN_THE_CELLAR, THE_GAME].flatMap(Object.values)),
});
