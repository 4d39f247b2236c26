/*
 * Gives the level script its named sound cues, with dialogue made from every value of `LINES`.
 */
import { dialogue, effects, music, soundBank } from '../../../../sound';
import { LINES } from './lines';

export const sounds = soundBank({
  背景音暧昧: music('romantic', 1),
  换装: effects.sparkle,
  出丑: effects.wrong,
  现形: effects.gong,
  掀起: effects.swoosh,
  ...dialogue(['woman', 'villain'], Object.values(LINES)),
});
