/*
 * Names the room's sounds; the spoken one takes its text from `CALL`.
 */
import { effects, music, soundBank, speech } from '../../../../sound';
import { CALL } from './record';

export const sounds = soundBank({
  niangzi: speech(CALL.str, 'man'),
  kaimen1: effects.door,
  枕头: effects.swoosh,
  开锁: effects.snap,
  锣: effects.gong,
  夜半: music('mystery', 3),
});
