import { dialogue, effects, music, soundBank, speech } from '../../../../sound';
import { linesOf } from '../shared';
import { LINES, RECORD } from './record';

export const sounds = soundBank({
  ...dialogue(
    ['old-man', 'woman', 'man', 'boy', 'child', 'boy', 'child', 'loud-girl'],
    [...Object.values(LINES), ...linesOf(RECORD)],
  ),
  niangzi: speech(LINES.call.str, 'man'),
  kaimen1: effects.door,
  枕头: effects.swoosh,
  开锁: effects.snap,
  锣: effects.gong,
  夜半: music('mystery', 3),
});
