/*
 * Gathers the level's sounds in one bank: the spoken lines with their voices, a few effects under
 * short names, and the music.
 */
import { dialogue, effects, music, soundBank } from '../../../../sound';
import { linesOf } from '../shared';
import { LINES, RECORD } from './record';

export const sounds = soundBank({
  ...dialogue(
    ['old-man', 'old-woman', 'boy', 'man', 'loud-girl', 'villain', 'child', 'child'],
    [...Object.values(LINES), ...linesOf(RECORD)],
  ),
  掀: effects.swoosh,
  喵: effects.cat,
  鞭炮: effects.fireworks,
  喜乐: music('festive', 4),
});
