/*
 * Gives every line in LINES and THANKS its voice, in speaker order, beside two effects that the
 * level plays by name.
 */
import { dialogue, effects, soundBank } from '../../../../sound';
import { LINES, THANKS } from './lines';

export const sounds = soundBank({
  焕然一新: effects.sparkle,
  喝彩: effects.applause,
  ...dialogue(
    ['old-man', 'dry-woman', 'old-woman', 'child', 'man'],
    [LINES, THANKS].flatMap(Object.values),
  ),
});
