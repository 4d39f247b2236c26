import { dialogue, music, soundBank } from '../../../../sound';
import { AT_THE_SCENE, IN_THE_CORRIDOR, IN_THE_EVENING } from './lines';

const SCENES = [IN_THE_EVENING, IN_THE_CORRIDOR, AT_THE_SCENE];

export const sounds = soundBank({
  背景音效: music('mystery', 1),
  ...dialogue(['man', 'villain', 'boy', 'man'], SCENES.flatMap(Object.values)),
});
