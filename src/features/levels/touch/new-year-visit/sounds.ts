/*
 * Gives each line a voice by speaker number, and names the music and effect that the level asks
 * for.
 */
import { dialogue, effects, music, soundBank } from '../../../../sound';
import { LINES, REFUSAL, WELCOME } from './lines';

export const sounds = soundBank({
  ...dialogue(['loud-girl', 'man'], LINES),
  ...dialogue(['old-woman'], [WELCOME, REFUSAL]),
  背景音: music('bustle', 1),
  结局背景音: music('festive'),
  雾气: effects.swoosh,
});
