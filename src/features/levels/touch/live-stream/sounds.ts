import { dialogue, effect, effects, music, noise, soundBank } from '../../../../sound';
import { linesOf } from '../shared';
import { OPENING, STEPS } from './lines';

export const sounds = soundBank({
  ...dialogue(['loud-girl'], [OPENING, ...linesOf(STEPS)]),
  背景音: music('arcade', 1),
  火箭: effect(0.4, noise(300, 0.7, { to: 3000, attack: 0.15 })),
  唰: effects.swoosh,
  喝彩: effects.applause,
});
