import { dialogue, music, soundBank } from '../../../../sound';
import { AT_THE_SCENE, IN_THE_CORRIDOR, IN_THE_EVENING, PROLOGUES, VERDICTS } from './lines';

const SCENES = [PROLOGUES, IN_THE_EVENING, IN_THE_CORRIDOR, AT_THE_SCENE, VERDICTS];

export const sounds = soundBank({
  背景音效: music('mystery', 1),
  ...dialogue(['man', 'villain', 'boy', 'man'], SCENES.flatMap(Object.values)),
});
