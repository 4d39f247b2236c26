/*
 * Gives the level's voices, music and noises the names it plays them by.
 */
import { dialogue, effects, music, soundBank } from '../../../../sound';
import { LINES } from './lines';

export const sounds = soundBank({
  ...dialogue(['woman', 'man'], LINES),
  背景音: music('calm', 3),
  打呼: effects.snore,
  踢飞: effects.fall,
});
