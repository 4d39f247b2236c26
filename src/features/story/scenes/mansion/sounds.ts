import { dialogue, music, soundBank } from '../../../../sound';
import { AT_THE_DOOR, IN_THE_HALL } from './lines';

export const sounds = soundBank({
  场景1背景: music('tense'),
  第二幕背景: music('sad'),
  ...dialogue(['woman', 'boy', 'man', 'old-woman'], Object.values(IN_THE_HALL)),
  ...dialogue(['man', 'woman', 'woman'], Object.values(AT_THE_DOOR)),
});
