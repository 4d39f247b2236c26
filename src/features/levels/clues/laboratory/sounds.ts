import { dialogue, effects, music, soundBank } from '../../../../sound';
import { AT_THE_GATE, IN_THE_LAB, IN_THE_YARD, THE_DIRECTOR, zombieLog } from './lines';

const SCENES = [AT_THE_GATE, IN_THE_YARD, zombieLog, IN_THE_LAB, THE_DIRECTOR];

export const sounds = soundBank({
  场景一: music('mystery', 2),
  场景二三: music('tense', 1),
  开门: effects.door,
  扎针: effects.scream,
  ...dialogue(['woman', 'dry-woman'], SCENES.flatMap(Object.values)),
});
