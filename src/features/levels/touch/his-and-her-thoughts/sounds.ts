/*
 * Makes the sound bank from the spoken lines and one effect.
 */
import { dialogue, effects, soundBank } from '../../../../sound';
import { LINES } from './lines';

export const sounds = soundBank({
  ...dialogue(['man', 'woman'], Object.values(LINES)),
  想到一块: effects.sparkle,
});
