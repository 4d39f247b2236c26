import { dialogue, music, soundBank } from '../../../../sound';
import { AT_HOME, AT_NIGHT, IN_THE_CELL, IN_THE_MESS } from './lines';

export const sounds = soundBank({
  背景音效: music('mystery'),
  爱与囚牢: music('romantic'),
  ...dialogue([], [IN_THE_CELL, IN_THE_MESS, AT_NIGHT, AT_HOME].flatMap(Object.values)),
});
